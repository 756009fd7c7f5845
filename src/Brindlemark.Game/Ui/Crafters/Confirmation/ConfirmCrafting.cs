using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Crafters;

/// <summary>Shows a drafted job with its figures, lets the player change it, and hands it over once paid for.</summary>
public sealed partial class ConfirmCrafting : InitializeableComponent, IBarScreen
{
    public const string CRAFTINGERROR_NO_SPACE_IN_INVENTORY = "No Space in Inventory";
    public const string CRAFTINGERROR_MISSING_INGREDIENTS = "Missing Ingredients";
    public const string CRAFTINGERROR_CANNOT_USE_SAME_INGREDIENT = "Cannot use same stack twice!";
    public const string CRAFTINGERROR_CRAFTER_IS_CRAFTING = "Crafter is busy";
    public const string CRAFTINGERROR_MISSING_SKILL = "Missing Skill - {0}";
    public const string CRAFTING_PROFIT = "Profit: {0}gp";
    public const string CRAFTINGLIMIT_RANK = "Quality limited by Rank";

    /// <summary>Below this many, plus and minus are quicker than a slider.</summary>
    private const int LEAST_FOR_SLIDER = 4;

    /// <summary>The start action gives the job to the crafter and closes the screens that its caller opened.</summary>
    public delegate void CraftingOffer(CrafterData crafter, ItemTemplate template, Action<CraftingRequest> startAction,
        Action? cancelAction);

    public static CraftingOffer? RequestCrafting;

    private CraftingDraft draft = null!;
    private Action<CraftingRequest>? callbackStartCrafting;

    BarOffer IBarScreen.Offer =>
        new(NavigateBack, draft.canBegin ? BeginCrafting : null, NavigationPanel.FORWARDCAPTION_Craft);

    public override void Init()
    {
        IsActive = false;
        BuildTree();
        RequestCrafting += RequestCraftItem;
        StateKeeper.Keep(this, [GameState.ConfirmCraftingQuantity], DisplayCraftingQuantityAndDetails);
    }

    /// <summary>Going back only returns to the state below, so the cancel action is never needed.</summary>
    public void RequestCraftItem(
        CrafterData crafter, ItemTemplate template, Action<CraftingRequest> startAction, Action? cancelAction)
    {
        (draft, callbackStartCrafting) = (new CraftingDraft(crafter, template), startAction);
        MoveToFront();
        IsActive = true;
        ingredientsView.ScrollToTop();
        DisplayCraftingQuantityAndDetails();
        GameManager.instance.PushGameStateToStack(GameState.ConfirmCraftingQuantity);
    }

    public void NavigateBack()
    {
        IsActive = false;
        GameManager.instance.PopGameStateFromStack();
    }

    public void BeginCrafting()
    {
        if (callbackStartCrafting is not { } start || draft.Pay() is not { } job)
            return;
        (IsActive, callbackStartCrafting) = (false, null);
        SoundManager.instance.StartCraftingGenericSound();
        draft.crafter.CheckIdleStatus();
        start(job);
        Crafter.RequestCheckNonCraftingCrafter?.Invoke();
        draft.crafter.CheckIdleStatus();
    }

    public void IncreaseQuantity() => StepQuantity(1);

    public void DecreaseQuantity() => StepQuantity(-1);

    /// <summary>Sets the quantity to a share, from 0 to 1, of the most that can be made.</summary>
    public void SetRelativeQuantity(float amount)
    {
        var isChanged = draft.SetQuantity(Maths.RoundToInt(draft.maxQuantity * amount));
        DisplayCraftingQuantityAndDetails();
        if (!isChanged || SoundManager.instance.effectsArePlaying)
            return;
        SoundManager.instance.ChangeEffectPitch(Maths.Lerp(.9f, 1.1f, amount));
        SoundManager.instance.DoButtonClick();
    }

    public void TutorialSetQuantityToOne()
    {
        draft.SetQuantity(1);
        DisplayCraftingQuantityAndDetails();
    }

    public void IncrementRecipe() => StepRecipe(1);

    public void DecrementRecipe() => StepRecipe(-1);

    public void CheckMaxCraftable()
    {
        draft.CheckMaxCraftable();
        DisplayCraftingQuantityAndDetails();
    }

    public void ShowQuickViewForCurrentPreviewItem()
    {
        if (draft.request.craftingRecipe is not null)
            QuickView.instance.Show(draft.request);
    }

    /// <summary>A text takes the place of the costs and of the quantity; an empty one gives it back.</summary>
    public void ShowCraftingError(string text)
    {
        (errorLine.Text, errorLine.IsActive) = (text, text != "");
        costFigures.IsActive = text == "" && draft.maxQuantity > 0;
        quantityControls.IsActive = costFigures.IsActive && draft.template.isGeneric;
        returnFigures.Columns = quantityControls.IsActive ? 3 : 2;
        quantitySlider.IsActive = quantityControls.IsActive && draft.maxQuantity >= LEAST_FOR_SLIDER;
    }

    private void StepQuantity(int direction)
    {
        if (!draft.StepQuantity(direction))
        {
            SoundManager.instance.DoInvalidActionBeep();
            return;
        }
        SoundManager.instance.DoButtonClick();
        DisplayCraftingQuantityAndDetails();
        textQuantity.Pop();
    }

    private void StepRecipe(int direction)
    {
        if (!draft.StepRecipe(direction))
            return;
        SoundManager.instance.ChangeCraftingRecipeSound();
        DisplayCraftingQuantityAndDetails();
    }
}
