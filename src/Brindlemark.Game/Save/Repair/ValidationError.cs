/*
 * Holds one finding in public fields, filled from the constructor's arguments and still open to
 * change afterwards.
 */
namespace Brindlemark.Game.Save;

/// <summary>One finding of a validation.</summary>
public sealed class ValidationError(ValidationType type, int index, string name, string message)
{
    public string errorMessage = message;
    public int itemIndex = index;
    public string itemName = name;
    public ValidationType validationType = type;
}
