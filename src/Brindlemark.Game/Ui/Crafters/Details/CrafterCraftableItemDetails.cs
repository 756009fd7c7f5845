/*
 * Fills a list row for one template, and starts a craft or opens a container from its button.
 * Setup stores the template, the crafter and the callback, which the click handlers read later, so
 * it must run before a click. TryCrafting then either raises ConfirmCrafting.RequestCrafting,
 * whose start action hands over the job, or passes a container's slot to the crafter's template.
 * The stored callback runs once the job was handed over or the container branch is through.
 */
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Crafters;

/// <summary>One kind of item that a crafter knows, with their history of it and the button that starts a job.</summary>
public sealed class CrafterCraftableItemDetails : DescribedRow
{
    public const float HEIGHT = 316;

    /// <summary>Even a grey button opens the confirmation, which tells what is missing.</summary>
    public bool bAlwaysShowCraftingWindow = true;

    private readonly Tile imageIcon = new();
    private readonly LevelShield textLevel = new();
    private readonly ThemedText textCraftingHistory = new() { Style = TextStyle.Small, Align = Alignment.End };
    private readonly ThemedButton imageCraftButton = new() { Height = 112, IsSilent = true };
    private ItemTemplate itemTemplate = null!;
    private CrafterData crafterData = null!;
    private Action? craftingRequestCallback;

    public CrafterCraftableItemDetails()
        : base(176)
    {
        (Lead.Name, Lead.OnClick, OnClick) = ("KnownItemIcon", DoQuickView, DoQuickView);
        Lead.Add(imageIcon);
        Lead.Add(textLevel);
        Line.Padding = (24, 14, 24, 18);
        Description.Style = TextStyle.Aside with { Size = 40 };
        (Description.Height, Description.VerticalAlign) = (152, Alignment.Start);
        Texts.Add(Remark);
        Texts.Add(Description);
        Line.Add(new Column { Width = 290, Gap = 10, Children = [textCraftingHistory, imageCraftButton] });
        imageCraftButton.OnClick = TryCrafting;
    }

    /// <param name="position">Counted from 1.</param>
    public void Setup(
        int position, ItemTemplate template, CrafterTemplateHistory history, CrafterData crafter, Action callback)
    {
        itemTemplate = template;
        crafterData = crafter;
        craftingRequestCallback = callback;
        // Positions count from 1, so 2 and 4 get the odd look, as indexes 1 and 3 would.
        IsOdd = position % 2 == 0;
        (Title.Text, Remark.Text, Description.Text) =
            (template.itemName, template.displayableItemType, template.shortDescription);
        (imageIcon.Icon, textLevel.Text) = (template.displaySprite, $"{template.itemLevel}");
        textCraftingHistory.Name = $"textCraftingHistory_{position}";
        textCraftingHistory.Text =
            $"{history.craftedItemCount} Crafted\n{history.averageQuality:0.0} Avg.Qual\n" +
            $"+{history.experienceWithTemplateBoost} Exp.Boost";
        // A container is opened and not crafted, so its history is hidden, though the text is
        // still filled.
        textCraftingHistory.IsActive = !template.isContainer;
        textCraftingHistory.Colour = history.craftedItemCount > 0 ? Tone.Text : Tone.TextSoft;
        imageCraftButton.Name = $"imageCraftButton_{position}";
        imageCraftButton.Caption = template.isContainer ? "Open" : "Craft";
        imageCraftButton.Mood = CheckCanCraft() ? ButtonMood.Confirm : ButtonMood.Off;
    }

    public void DoQuickView() =>
        QuickView.instance.Show(CrafterTemplate.CreatePreviewItem(crafterData, itemTemplate), false, isPreview: true);

    public void TryCrafting()
    {
        // Worked out again at the click, because the stock or the crafter's state may have changed
        // since Setup coloured the button.
        var canCraft = CheckCanCraft();
        // The sound follows canCraft alone, so an impossible job beeps even when the confirmation
        // opens.
        if (canCraft)
            SoundManager.instance.DoButtonClick();
        else
            SoundManager.instance.DoInvalidActionBeep();

        // Copied to locals because the start action runs later, when another Setup may have given
        // this row a different crafter and callback.
        var (crafter, done) = (crafterData, craftingRequestCallback);
        if (!itemTemplate.isContainer && (canCraft || bAlwaysShowCraftingWindow))
        {
            // The crafter gets the job before the state is left and before the callback runs, so
            // whatever the callback redraws is drawn after the handover.
            ConfirmCrafting.RequestCrafting?.Invoke(crafter, itemTemplate, request =>
            {
                crafter.RequestCrafting(request);
                GameManager.instance.Leave(GameState.ConfirmCraftingQuantity);
                done?.Invoke();
            }, done);
        }
        else if (canCraft)
        {
            CraftersList.RefreshCraftersList?.Invoke(); // for the card, which a newcomer may not have yet
            if (CraftersList.GetCrafterById?.Invoke(crafter.crafterId) is { } card)
                crafter.crafterTemplate.ChooseContainer(card, crafter, FindContainer());
            done?.Invoke();
        }
    }

    /// <summary>
    /// Both searches give an index, negative for none, so one comparison serves containers and
    /// recipes alike. A busy crafter fails before either search is made.
    /// </summary>
    private bool CheckCanCraft() => !crafterData.isCrafting
        && (itemTemplate.isContainer
            ? FindContainer()
            : BrindlemarkUtils.FindFirstViableRecipeIndex(itemTemplate, crafterData, true)) >= 0;

    /// <summary>A locked one before any that is open already; -1 when there is none.</summary>
    private int FindContainer()
    {
        var profession = crafterData.crafterTemplate;
        // False sorts before true, so a locked container in slot 7 is taken before an open one in
        // slot 2. The sort is stable, so equals keep the order of OwnedContainers. The default
        // must be -1, because 0 counts as a valid slot.
        return profession.OwnedContainers()
            .Where(owned => owned.Item.itemTemplate == itemTemplate
                && profession.CrafterCanUnlock(crafterData, owned.Item))
            .OrderBy(owned => owned.Item.isUnlocked)
            .Select(owned => owned.Slot)
            .FirstOrDefault(-1);
    }
}
