namespace Brindlemark.Game.Model.Effects;

/// <summary>A boost of the saved game. It runs while its seconds are above 0 and is kept afterwards.</summary>
public sealed class GlobalBoostInstance(string boostUID, int amount, int secondsRemaining)
{
    public string boostUID = boostUID;
    public int amount = amount;
    public int secondsRemaining = secondsRemaining;

    private GlobalBoostInstance()
        : this("", 0, 0)
    {
    }
}
