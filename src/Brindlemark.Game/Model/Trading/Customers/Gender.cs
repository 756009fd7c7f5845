namespace Brindlemark.Game.Model.Trading;

/// <summary>A person's gender; an authored row that is <see cref="neutral"/> suits everybody.</summary>
public enum Gender
{
    male = 0,
    female = 1,
    neutral = 2,
}
