/*
 * Keeps a customer's sprite name and the cached picture in step. Reading npcPortrait fills the
 * cache through FindPortrait, which may also choose a new face and store its name. Setting the
 * picture updates the name, and a changed name drops the picture.
 */
namespace Brindlemark.Game.Model.Trading;

public sealed partial class NPC
{
    private Sprite? _npcPortrait;

    public string spriteName
    {
        get => _spriteName;
        set
        {
            if (value == NPCDatabase.MISSING_SPRITE_NAME)
                Log.Warning($"NPC '{name}' Gender:{gender}  Social:{socialStatus} is being assigned missing sprite!");
            if (value != _spriteName)
                _npcPortrait = null;
            _spriteName = value;
        }
    }

    public Sprite? npcPortrait
    {
        get => _npcPortrait ??= FindPortrait();
        set
        {
            // Goes first: a changed name clears _npcPortrait, which would wipe a picture stored
            // before it.
            spriteName = value == NPCDatabase.instance.missingSprite
                ? NPCDatabase.MISSING_SPRITE_NAME
                : Sprites.NameOf(value);
            _npcPortrait = value;
        }
    }

    /// <summary>False for somebody for whom no face was left; such a customer never comes in.</summary>
    public bool hasPortrait => npcPortrait is not null && npcPortrait != NPCDatabase.instance.missingSprite;

    public void PickANewPortrait() => npcPortrait = NPCDatabase.GetRandomUnusedSprite(gender, socialStatus);

    /// <summary>
    /// Checks the gender only, so a change of social status alone does not cost the customer this
    /// face.
    /// </summary>
    private bool HasSuitablePortraitName =>
        NPCDatabase.GetGenderedSpriteByName(_spriteName) is { } row && row.gender.Suits(gender);

    private Sprite? FindPortrait()
    {
        // A particular person's template picture wins over the saved name; assigning through the
        // property replaces that name too.
        if (template is { isGeneric: false, npcPortrait: { } own })
            return npcPortrait = own;
        if (!HasSuitablePortraitName)
            PickANewPortrait();
        return NPCDatabase.GetNPCSpriteByName(_spriteName);
    }
}
