/*
 * Holds, by role, the nodes of a window that a theme dresses; AutoAssignElements can find part of
 * them by name below a root. ThemedWindow hands the whole set to GUITheme.ApplyTheme when it is
 * enabled, but not while the theme's name equals the last one applied. The elements therefore have
 * to be filled before that first call, or they wait for a theme of another name.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>The nodes that a window lets the theme dress.</summary>
public sealed class ThemedWindowElements
{
    public Picture[] imageBackground = [];
    public Picture[] imageBorder = [];
    public WindowHeaderInstance[] windowHeaders = [];
    public StyledImage dialogBackground = new();
    public StyledImage dialogHeaderBackground = new();
    public StyledText dialogHeaderText = new();
    public StyledImage dialogHeaderBorder = new();
    public StyledImage dialogBorder = new();
    public List<Picture> imageAvatarBackground = [];
    public List<Picture> imageAvatarBorder = [];
    public List<ThemedText> textAvatarHeader = [];
    public List<ThemedText> textAvatarLevel = [];
    public List<Picture> imageItemBackground = [];
    public List<Picture> imageItemQuality = [];
    public List<Picture> imageItemFrame = [];
    public List<ThemedText> textItemLevel = [];
    public List<ThemedText> textItemQuality = [];
    public List<ThemedText> textItemQuantity = [];
    public List<ThemedText> textItemName = [];
    public List<Picture> imageXPBar = [];
    public List<Picture> imageXPBarBackground = [];
    public List<Picture> imageXPBarFrame = [];
    public List<ThemedText> textXPBar = [];
    public Picture[] imageHPBar = [];
    public Picture[] imageHPBarBackground = [];
    public Picture[] imageHPBarFrame = [];
    public ThemedText[] textHPBar = [];
    public Picture[] imageCraftingBar = [];
    public Picture[] imageCraftingBarBackground = [];
    public Picture[] imageCraftingBarFrame = [];
    public ThemedText[] textCraftingBar = [];
    public ThemedText[] textCraftingItemHeader = [];
    public Picture? imageHelp;
    public Picture? imageJournal;
    public Picture? imageOptions;

    /// <summary>Fills the elements from the names of the nodes below a window.</summary>
    public void AutoAssignElements(Node root)
    {
        Log.Info($"ThemedWindowElements(AutoAssignElements): Attempting auto-assign for window '{root.Name}'");
        // Through nameof, a field's name is also the name of the node it looks for, so renaming
        // the field alone breaks the match.
        dialogHeaderBackground = Styled(nameof(dialogHeaderBackground));
        dialogBackground = Styled(nameof(dialogBackground));
        dialogBorder = Styled(nameof(dialogBorder));
        dialogHeaderBorder = Styled(nameof(dialogHeaderBorder));
        dialogHeaderText = new(Texts(nameof(dialogHeaderText)).FirstOrDefault());
        // The effects are looked up from the text just found, so this has to follow the line that
        // replaces dialogHeaderText.
        dialogHeaderText.text.AssignShadowAndOutline(out dialogHeaderText.shadow, out dialogHeaderText.outline);

        // From here on a role takes all its matches, not just the first, and the new list replaces
        // the old one. Avatars, window headers, health and crafting bars are not searched for and
        // keep what they held.
        imageItemBackground = Pictures(nameof(imageItemBackground));
        imageItemFrame = Pictures(nameof(imageItemFrame));
        imageItemQuality = Pictures(nameof(imageItemQuality));
        textItemLevel = Texts(nameof(textItemLevel));
        textItemQuality = Texts(nameof(textItemQuality));
        textItemQuantity = Texts(nameof(textItemQuantity));
        textItemName = Texts(nameof(textItemName));
        // The names cross over here: a node called imageXPBar is the bar's background, and the
        // moving part is imageXPFiller.
        imageXPBar = Pictures("imageXPFiller");
        imageXPBarBackground = Pictures("imageXPBar");
        imageXPBarFrame = Pictures("imageXPFrame");
        textXPBar = Texts(nameof(textXPBar));

        List<Picture> Pictures(string name) => root.FindChildrenRecursive<Picture>(name);

        List<ThemedText> Texts(string name) => root.FindChildrenRecursive<ThemedText>(name);

        StyledImage Styled(string name)
        {
            // With no node of that name, FirstOrDefault gives null and the styled image is built
            // around null.
            var styled = new StyledImage(Pictures(name).FirstOrDefault());
            styled.image.AssignShadowAndOutline(out styled.shadow, out styled.outline);
            return styled;
        }
    }
}
