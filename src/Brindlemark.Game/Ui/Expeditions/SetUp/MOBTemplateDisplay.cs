using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>The card of one row of monsters: their picture, their number and six of their values.</summary>
public sealed class MOBTemplateDisplay : Pressable
{
    public const float TALL_HEIGHT = 320;

    public static readonly SKColor Wood = Tone.Hex("5A2F2A");

    private static readonly SKColor FoeGround = Tone.Hex("F0CFA8");

    public string templateName = "";

    private readonly Tile imageMOBIcon = new() { Ground = FoeGround };
    private readonly ThemedText textMOBName = new() { Name = "MonsterName", Style = TextStyle.Heading, Grow = 1 };
    private readonly ThemedText remark = new() { Style = TextStyle.Aside, Colour = Tone.TextSoft };
    private readonly IconStatsDisplay[] MOBStats = [new(), new(), new(), new(), new(), new()];
    private readonly Row title;
    private readonly Grid chips;

    public MOBTemplateDisplay()
    {
        (Name, OnClick) = ("MonsterCard", DisplayQuickView);
        Children =
        [
            new Plank { Colour = Wood },
            imageMOBIcon,
            title = new Row { Gap = 20, Children = [textMOBName, remark] },
            chips = new Grid { CellSize = new(0, 88), Gap = new(10, 8), Children = MOBStats },
        ];
        IsTall = true;
    }

    /// <summary>
    /// A tall card has its values in two lines beside a large picture, a low one in one line below it.
    /// </summary>
    public bool IsTall
    {
        set
        {
            (Height, chips.Columns) = value ? (TALL_HEIGHT, 3) : (208f, 6);
            imageMOBIcon.Place = value ? Place.At(30, 38, 236, 236) : Place.At(22, 18, 76, 76);
            title.Place = value ? Place.At(300, 20, 1026, 90) : Place.At(120, 14, 1206, 88);
            chips.Place = value ? Place.At(300, 116, 1030, 184) : Place.At(18, 104, 1324, 88);
            foreach (var chip in chips.Branch().OfType<Stat>())
                (chip.Picture.Width, chip.Label.SmallestScale) = (value ? 72 : 48, .6f);
        }
    }

    public string Remark { set => remark.Text = value; }

    public void Setup(MOBTemplate mobTemplate, int quantity)
    {
        if (GameManager.isDebugging)
        {
            Log.Info($"Displaying template '{mobTemplate.MOBName}'");
            Log.Info($"Which has {mobTemplate.mobActionTemplates.Count} action templates");
        }

        var theme = GUITheme.instance;
        var critical = mobTemplate.criticalChance + mobTemplate.totalCriticalChance;   // its own and its attacks'
        (templateName, imageMOBIcon.Icon) = (mobTemplate.uid, mobTemplate.displaySprite);
        textMOBName.Text = quantity == 1 ? mobTemplate.MOBName : $"{mobTemplate.MOBNamePlural} ({quantity})";
        Fill(0, "Health", theme.spriteHealth, $"{mobTemplate.maxHealth}");
        Fill(1, "Defense", theme.spriteDefense, $"{mobTemplate.defense:0}");
        Fill(2, "Accuracy", theme.spriteAccuracy, $"{mobTemplate.accuracy}%");
        Fill(3, "Critical Chance", theme.spriteCritical, $"{critical:0.0}%");
        Fill(4, "Luck", theme.spriteLuck, $"{mobTemplate.luck:0}");
        Fill(5, "Damage", theme.spriteDamage, $"{mobTemplate.minDamagePerAttack}-{mobTemplate.maxDamagePerAttack}");
    }

    public void DisplayQuickView()
    {
        if (MOBDatabase.GetTemplateByUID(templateName) is { } kind)
            QuickView.instance.Show(kind);
    }

    private void Fill(int chip, string attribute, DisplaySprite icon, string value) => MOBStats[chip].Setup(
        attribute, icon, value, () => QuickView.instance.Show(GameAttributeDefinition.GetDefinition(attribute)!));
}
