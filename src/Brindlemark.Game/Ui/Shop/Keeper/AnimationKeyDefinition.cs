namespace Brindlemark.Game.Ui.Shop;

/// <summary>A row of a shopkeeper's animation table: the key that asks for it and the parameter that it sets.</summary>
public sealed record AnimationKeyDefinition(string keyName, string parameterName, AnimationParameterType parameterType)
{
    public bool bKeyValue { get; init; } = true;

    public float fKeyValue { get; init; }

    public int iKeyValue { get; init; }

    /// <summary>Whether the figure may do it of its own accord.</summary>
    public bool bAllowAsRandom { get; init; }

    /// <summary>Above -1 the animation is reversed after so many seconds.</summary>
    public float stopAfterSeconds { get; init; } = -1;

    /// <summary>Names of the figure's props.</summary>
    public string[] objectsToSetActive { get; init; } = [];

    public string[] objectsToSetInactive { get; init; } = [];

    public float PlayingValue => parameterType switch
    {
        AnimationParameterType.Float => fKeyValue,
        AnimationParameterType.Int => iKeyValue,
        AnimationParameterType.Bool when !bKeyValue => 0,
        _ => 1,
    };

    public float StoppedValue => parameterType == AnimationParameterType.Bool && !bKeyValue ? 1 : 0;
}
