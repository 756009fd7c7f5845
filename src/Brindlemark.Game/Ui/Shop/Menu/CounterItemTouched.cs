namespace Brindlemark.Game.Ui.Shop;

/// <summary>A thing on the counter that answers a touch with a wobble and a sound.</summary>
public sealed class CounterItemTouched : Picture
{
    public Action? PointerDownActions;

    public CounterItemTouched(string name, Sprite sprite, string sound, Place place)
    {
        Name = name;
        Sprite = sprite;
        Place = place;
        Pivot = new(.5f, 1);
        PointerDownActions = () =>
        {
            SoundManager.instance.PlaySoundEffect(SoundLibrary.Find(sound), Chance.Range(0.94f, 1.06f));
            this.ShakeRotation(7, .7f);
            this.Pop(1.12f);
        };
        Pointer.OnPress = _ => PointerDownActions();
    }
}
