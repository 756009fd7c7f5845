/*
 * Provides the texts and the picture settings with which an item kind is shown. Most members are
 * computed from the template's fields on each read, so they follow changes at once, and
 * randomComment may differ from one read to the next. Names gain marks, articles or quantities
 * here, while descriptions have their line-break markers replaced on the way out.
 */
namespace Brindlemark.Game.Model.Items;

public partial class ItemTemplate
{
    public string displayName => itemName;
    public string displayNamePlural => itemNamePlural;

    /// <summary>
    /// One effect of any of the three sorts is enough for the asterisk. Even without marks,
    /// WithMarks adds a space and an empty colour tag, so the result never equals itemName and is
    /// no use as a key.
    /// </summary>
    public string displayNameWithSymbols =>
        WithMarks(itemName, equipEffects.Count + attackEffects.Count + consumeEffects.Count > 0, hasUseRestrictions);

    /// <summary>
    /// The setter stores the text as given and the getter replaces the markers, so the field keeps
    /// "%CRLF%" while readers see line breaks. Writing back a text that was read stores real line
    /// breaks instead.
    /// </summary>
    public string description { get => WithLineBreaks(_description); set => _description = value; }
    public string shortDescription { get => WithLineBreaks(_shortDescription); set => _shortDescription = value; }

    public string displayDescription =>
        WithLineBreaks(BaseItem.GetComparisonDisplayDetails(ItemInstance.dummyItem, false, true));

    /// <summary>The subtype in words ("Bladed Weapon"), or the type when there is none.</summary>
    public string displayableItemType => itemSubtype switch
    {
        ItemSubtype.NoSubtype => itemType.ToString().Replace('_', ' '),
        ItemSubtype.Solid_Food or ItemSubtype.Liquid_Food or ItemSubtype.Flowering_Plant =>
            itemSubtype.ToString().Replace('_', ' '),
        _ => itemSubtype.ToString().Replace('_', ' ').TransposeWords(),
    };

    /// <summary>Now and then a remark to append to the description; mostly empty.</summary>
    public string randomComment => randomComments.Count > 0 && randomCommentChance >= Chance.Range(0, 101)
        ? $"\n\n<i>{randomComments[Chance.Range(0, randomComments.Count)]}</i>"
        : "";

    /// <summary>
    /// Empty when no class is listed, so a caller that puts a heading before it should check first.
    /// </summary>
    public string usableBy => string.Join(", ", allowedClasses);
    public string notUsableBy => string.Join(", ", prohibitedHeroClasses);

    public Sprite? sprite { get => _sprite; set => _sprite = value; }
    public SKColor spriteColor { get => _spriteColor; set => _spriteColor = value; }
    public Vector2 minOffset { get => _minOffset; set => _minOffset = value; }
    public Vector2 maxOffset { get => _maxOffset; set => _maxOffset = value; }
    public Vector3 spriteScale { get => _spriteScale; set => _spriteScale = value; }
    public Vector3 spriteRotation { get => _spriteRotation; set => _spriteRotation = value; }
    public Vector2 outlineEffectDistance { get => _outlineEffectDistance; set => _outlineEffectDistance = value; }
    public SKColor outlineEffectColor { get => _outlineEffectColor; set => _outlineEffectColor = value; }

    /// <summary>
    /// Builds a new object on each read from the backing fields. Setting its members does not
    /// change the template, and one that was kept does not follow later changes to the template's
    /// colours, offsets or scale.
    /// </summary>
    public DisplaySprite displaySprite => new()
    {
        sprite = _sprite,
        spriteColor = _spriteColor,
        rotation = _spriteRotation,
        scale = _spriteScale,
        minOffset = _minOffset,
        maxOffset = _maxOffset,
        outlineColor = _outlineEffectColor,
        outlineDistance = _outlineEffectDistance,
    };

    /// <summary>A name followed by the marks for "has effects" and "not for everybody".</summary>
    public static string WithMarks(string name, bool hasEffects, bool isRestricted) =>
        $"{name} <color=yellow>{(hasEffects ? ASTERISK_SYMBOL : "")}{(isRestricted ? DAGGER_SYMBOL : "")}</color>";

    /// <summary>
    /// Everything below 2 takes the singular, zero included: 0 gives "0x Eel Pie" in
    /// displayNameForQuantity, and 2 switches to itemNamePlural.
    /// </summary>
    public string NameFor(int quantity) => quantity < 2 ? itemName : itemNamePlural;

    public string displayNameForQuantity(int quantity) => $"{quantity}x {NameFor(quantity)}";

    /// <summary>
    /// "a Tana Extract" and "an Eel Pie", but "some Tana Leaves" and "some Birch Paper", whose plural is the same or
    /// only adds a measure.
    /// </summary>
    public string nameWithArticle =>
        (itemNamePlural.EndsWith(itemName, StringComparison.Ordinal) ? "some "
            : itemName is ['A' or 'E' or 'I' or 'O' or 'U', ..] ? "an "
            : "a ") + itemName;

    /// <summary>
    /// Authored texts carry the marker "%CRLF%" for a line break: "Sharp.%CRLF%Light." comes out as
    /// two lines. The match is exact, so a marker in lower case stays visible. A null text would
    /// throw here.
    /// </summary>
    private static string WithLineBreaks(string text) => text.Replace("%CRLF%", "\n");
}
