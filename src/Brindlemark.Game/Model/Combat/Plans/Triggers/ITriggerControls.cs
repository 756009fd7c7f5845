namespace Brindlemark.Game.Model.Combat;

/// <summary>The slider and the caption with which a player sets a trigger's value.</summary>
public interface ITriggerControls
{
    Slider triggerSlider { get; }
    Label textSliderCaption { get; }
}
