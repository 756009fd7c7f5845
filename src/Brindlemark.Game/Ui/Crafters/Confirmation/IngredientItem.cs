/*
 * Displays one ingredient and lets the player cycle through the stacks that could supply it.
 * SetItem binds the row to an IngredientChoice and redraws from it; it must run before any click,
 * because the handlers read that choice. AdvanceOrdinal changes the choice and then relies on the
 * constructor's callback for a refresh, as the row does not redraw its own texts.
 */
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Crafters;

/// <summary>
/// The row of one ingredient: the chosen stack, what the job needs of it, and the button for the next stack.
/// </summary>
public sealed class IngredientItem : Plank
{
    public const string SHOW_INGREDIENT_ORDINAL = "ShowIngredientOrdinal";

    private static readonly SKColor ErrorTint = Tone.Hex("7A2E26");

    private readonly Action ingredientSelectionChangedcallback;
    private readonly Tile tile;
    private readonly ThemedText textName;
    private readonly ThemedText textQuality;
    private readonly ThemedText textNotes;
    private readonly ThemedText textOwned;
    private readonly RoundButton nextButton;

    /// <summary>
    /// Null until the first SetItem. AdvanceOrdinal changes this same object, so whoever passed it
    /// in sees the new stack.
    /// </summary>
    private IngredientChoice choice = null!;

    public IngredientItem(Action selectionChanged)
    {
        (ingredientSelectionChangedcallback, Height) = (selectionChanged, 204);
        Add(new Pressable
        {
            Place = Place.At(24, 20, 160, 160), OnClick = ShowQuickView, Children = [tile = new Tile()],
        });
        textName = Add(new ThemedText { Style = TextStyle.Name, Place = Place.Fill(220, 34, 370, 100) });
        Add(new Row
        {
            Place = Place.Fill(220, 106, 370, 38), Gap = 28,
            Children =
            [
                textQuality = new ThemedText { Style = TextStyle.Small },
                textNotes = new ThemedText
                {
                    Name = "Notes", Style = TextStyle.Small, Colour = Tone.TextSoft, Grow = 1,
                },
            ],
        });
        textOwned = Add(new ThemedText
        {
            Style = TextStyle.Figure, Align = Alignment.End, Place = Place.Anchored(Anchor.Right, -196, 0, 170, 90),
        });
        // AdvanceOrdinal picks the sound itself, one for a change and a beep for a refusal, so the
        // button is silent.
        nextButton = Add(new RoundButton
        {
            Mark = "cycle", IsSilent = true, Place = Place.Anchored(Anchor.Right, -38, 0, 120, 130),
            OnClick = AdvanceOrdinal,
        });
    }

    /// <summary>
    /// The setting is read when a row is filled, so a row already on screen keeps its old notes
    /// until SetItem runs again.
    /// </summary>
    public static void ShowIngredientOrdinals() => Preferences.SetBool(SHOW_INGREDIENT_ORDINAL, true);

    public static void HideIngredientOrdinals() => Preferences.SetBool(SHOW_INGREDIENT_ORDINAL, false);

    public void SetItem(int recipeIngredientIndex, IngredientChoice choice, int craftQuantity)
    {
        this.choice = choice;
        // Each name carries the index, so the same part of different rows can be told apart.
        Name = $"Ingredient_{recipeIngredientIndex}";
        tile.Name = $"Ingredient_Icon_{recipeIngredientIndex}";
        nextButton.Name = $"Ingredient_OrdinalButton_{recipeIngredientIndex}";
        textName.Name = $"Ingredient_Name_{recipeIngredientIndex}";
        textQuality.Name = $"Ingredient_Quality_{recipeIngredientIndex}";
        textOwned.Name = $"Ingredient_QtyOwned_{recipeIngredientIndex}";
        (IsOdd, Colour) = (recipeIngredientIndex % 2 == 1, choice.errorFlag ? ErrorTint : null);
        DisplayForCurrentOrdinal();
        DisplayForCraftQuantity(craftQuantity);
    }

    /// <summary>
    /// The choice has already moved on when the callback runs, so the caller can recompute from it.
    /// If it cannot move on, the callback is skipped and nothing is redrawn.
    /// </summary>
    public void AdvanceOrdinal()
    {
        if (!choice.AdvanceOrdinal())
        {
            SoundManager.instance.DoInvalidActionBeep();
            return;
        }
        SoundManager.instance.ChangeCraftingComponentSound();
        ingredientSelectionChangedcallback();
        tile.Pop();
    }

    /// <summary>
    /// With no stack chosen the card shows the template's base item, so the picture can still be
    /// opened.
    /// </summary>
    public void ShowQuickView() =>
        QuickView.instance.Show(choice.chosenItem ?? choice.itemTemplate.BaseItem, true, false);

    private void DisplayForCurrentOrdinal()
    {
        // Null when no stack is enough: the quality becomes -1 and the tile turns grey, while the
        // icon comes from the template and still shows.
        var item = choice.chosenItem;
        (tile.Icon, tile.Quality, tile.IsGrey) =
            (choice.itemTemplate.displaySprite, item?.qualityBand ?? -1, item is null);
        textQuality.Text =
            item?.qualityLevel.QualityDisplay(item.itemQualityInt) ?? "<color=grey>No stack is enough</color>";
        (textNotes.Text, textOwned.Text) = (Notes(), $"x{choice.quantityOwned}");
        // With one candidate or none there is nothing to cycle to.
        nextButton.Mood = choice.possibleIngredientCount > 1 ? ButtonMood.Plain : ButtonMood.Off;
    }

    private void DisplayForCraftQuantity(int craftQuantity)
    {
        // The need of the whole batch, so 3 repetitions at 2 each read "x6". The colours below go
        // by maxCraftableItems instead, and show a loss when not even one repetition can be made.
        var quantityUsed = craftQuantity * choice.baseQuantityNeeded;
        textName.Text = $"{choice.itemTemplate.itemName} x{quantityUsed}";
        (textName.Colour, textOwned.Colour) =
            choice.maxCraftableItems > 0 ? (Tone.Text, Tone.Gain) : (Tone.Loss, Tone.Loss);
    }

    private string Notes()
    {
        // A minimum of 0 is no demand and is left out. The trailing spaces part this note from the
        // slot that may follow.
        var least = choice.minQuality == 0 ? "" : $"Min Quality {choice.minQuality}  ";
        if (!Preferences.GetBool(SHOW_INGREDIENT_ORDINAL))
            return least;
        // A negative index means that no stack is chosen. Others count from 0 and are shown from
        // 1, so index 4 reads "Slot 5".
        return least + (choice.currentInventoryIndex < 0 ? " Slot NONE" : $" Slot {choice.currentInventoryIndex + 1}");
    }
}
