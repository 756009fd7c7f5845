/*
 * Shows a preview of the current shopkeeper and, below it, the controls for that gender: colour
 * swatches and eye buttons for her, names and faces for him. A control never changes the preview
 * directly; it hands the choice to FemaleShopkeeperFigure or MaleShopkeepController. Refresh reads
 * the result back when the chooser is enabled and whenever ShopKeeper.OnLooksChanged is raised.
 * Both sets of controls are built once in the constructor, and Refresh only decides which of them
 * is active.
 */
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Shop;

/// <summary>A mirror for the chosen shopkeeper, with her colours or his name to pick below it.</summary>
public sealed class ShopkeeperChooser : Column
{
    private const float MIRROR_HEIGHT = 650;

    /// <summary>
    /// Scaled about the middle of its lower edge, so the smaller figure keeps its foot where it
    /// was.
    /// </summary>
    private readonly ShopkeeperFigure figure = new() { Pivot = new(.5f, 1), Scale = .6f };
    private readonly ThemedText nameLabel = new()
    {
        Name = "ShopkeeperName", Style = TextStyle.Title, Align = Alignment.Centre, Grow = 1,
    };

    /// <summary>
    /// The position in this list equals the avatarId given in Setup and the index in
    /// MaleShopkeepController.Shopkeepers.
    /// </summary>
    private readonly List<SelectableAvatar> men = [];
    private readonly Node hers;
    private readonly Node his;

    public ShopkeeperChooser()
    {
        Gap = 36;
        Children =
        [
            new Node
            {
                Height = MIRROR_HEIGHT,
                Children = [new Drawing(typeof(ShopkeeperChooser), PaintView) { Overhang = 12 }, figure, Sill()],
            },
            hers = Colours(),
            his = new Column { Children = [Names(), Faces()] },
        ];
    }

    protected override void HandleEnabled()
    {
        // Changes made while the chooser was disabled raised no call here, so enabling has to
        // refresh as well as subscribe.
        ShopKeeper.OnLooksChanged += Refresh;
        Refresh();
    }

    /// <summary>
    /// OnLooksChanged is static and would otherwise keep this chooser referenced and refreshing
    /// after it is disabled.
    /// </summary>
    protected override void HandleDisabled() => ShopKeeper.OnLooksChanged -= Refresh;

    private static void PaintView(Painter painter, SKRect box)
    {
        using var view = Shapes.Round(box, 36);
        painter.Clipped(view, () => painter.Town(box));
        painter.Rim(view, Tone.Wood, 12);
    }

    private static Drawing Sill() => new("sill", (painter, box) => painter.Beam(box))
    {
        Place = Place.Bottom(30, -22, -14), Overhang = 30,
    };

    private static Column Colours()
    {
        var picker = new ColourPickerPanel();
        var skin = Swatch("SkinSwatch", FemaleShopkeeperFigure.SkinTone, FemaleShopkeeperFigure.SetSkinTone);
        var hair = Swatch("HairSwatch", FemaleShopkeeperFigure.Hair, FemaleShopkeeperFigure.SetHair);
        var outfit = Swatch("OutfitSwatch", FemaleShopkeeperFigure.Outfit, FemaleShopkeeperFigure.SetOutfitColor);
        // The three swatches share one picker, so one of them has to be current from the start.
        skin.SetCurrent();
        return new Column
        {
            Gap = 36,
            Children =
            [
                new Row
                {
                    Gap = 70, Justify = Alignment.Centre,
                    Children = [Captioned("Skin", skin), Captioned("Hair", hair), Captioned("Outfit", outfit)],
                },
                picker,
                Captioned("Eyes", Eyes()),
            ],
        };

        HSVPickerController Swatch(string name, SKColor colour, Action<SKColor> choose)
        {
            // The tuple is assigned from left to right, so the starting colour is in place before
            // the listener is attached and cannot be reported as a choice.
            var swatch = picker.NewSwatch(name);
            (swatch.imageSelectedValue.Colour, swatch.colorChangeListeners) = (colour, choose);
            return swatch;
        }
    }

    private static ToggleButtonGroup Eyes()
    {
        var colours = FemaleShopkeeperFigure.eyeColors;
        var group = new ToggleButtonGroup
        {
            Name = "Eyes", buttonCount = colours.Count, OnSelected = FemaleShopkeeperFigure.SetEyes,
        };
        // The buttons must exist before a value is selected and before they are coloured below.
        group.CreateButtons();
        group.SetInitialValue(FemaleShopkeeperFigure.Eyes);
        // Each buttonId is used as an index into eyeColors, which works because buttonCount is the
        // length of the same list.
        group.toggleChildButtons.ForEach(button => button.buttonImage.Colour = colours[button.buttonId]);
        return group;
    }

    private static Row Captioned(string caption, Node control) => new()
    {
        Gap = 28, Justify = Alignment.Centre,
        Children = [new ThemedText { Text = caption, Style = TextStyle.Caption }, control],
    };

    private Row Names() => new()
    {
        Padding = (120, 6, 120, 26),
        Children =
        [
            new RoundButton { Name = "PreviousShopkeeper", Mark = "back", OnClick = MaleShopkeepController.GoBackward },
            nameLabel,
            new RoundButton { Name = "NextShopkeeper", Mark = "next", OnClick = MaleShopkeepController.GoForward },
        ],
    };

    private Grid Faces()
    {
        var grid = new Grid { Columns = 3, CellSize = new(220, 244), Gap = new(70, 26) };
        foreach (var (index, man) in MaleShopkeepController.Shopkeepers.Index())
        {
            // The avatar is added before it is read back by index, which keeps men in step with
            // the loop.
            men.Add(grid.Add(new SelectableAvatar { Name = $"Shopkeeper_{index}" }));
            men[index].Setup(
                index, new PortraitSprite(man.Looks), chosen => MaleShopkeepController.ChangeTexture(chosen.avatarId));
        }
        return grid;
    }

    private void Refresh()
    {
        // Set first, because the next line reads it. Assigning even the same gender makes the
        // figure refresh.
        figure.Gender = ShopKeeper.ChosenGender;
        (his.IsActive, hers.IsActive) = (figure.Gender == ShopKeeper.MALE, figure.Gender != ShopKeeper.MALE);
        // Filled in for her as well, but the label sits inside his controls and is hidden with
        // them.
        nameLabel.Text = MaleShopkeepController.Shopkeepers[MaleShopkeepController.currentSkin].Name;
        // Comparing each avatar with currentSkin also clears the one that was selected before.
        men.ForEach(man => man.isSelected = man.avatarId == MaleShopkeepController.currentSkin);
    }
}
