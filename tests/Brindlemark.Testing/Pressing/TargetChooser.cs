using Brindlemark.Game.Ui.Map;
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Testing;

/// <summary>
/// Chooses what to press: what a lesson asks for, what leads along the present route, or else what was seldom pressed
/// on this screen.
/// </summary>
internal sealed class TargetChooser(TestGame game, Generator dice, Coverage coverage)
{
    private const int TRIES_OF_A_KIND = 8;

    /// <summary>Pressed seldom, since they delete a game, heroes or crafters.</summary>
    private static readonly string[] Ruinous = ["ResetGame", "GameButton", "Dismiss", "buttonDismiss"];

    // Counted apart from the coverage, which several visits may share.
    private readonly Dictionary<string, int> presses = [];
    private Route? route;

    public void ChangeRoute() => route = Route.All.ElementAtOrDefault(dice.Range(0, Route.All.Length + 3));

    public Vector2 Anywhere() => new(dice.Range(0f, game.Stage.Size.X), dice.Range(0f, game.Stage.Size.Y));

    /// <summary>A point on a control, which is scrolled into view first, and the control's name.</summary>
    public (Vector2 Spot, string Name) ChooseNext()
    {
        game.Stage.UpdateLayout();
        var screen = Coverage.Screen;
        if (dice.Value < .04f || Choose(screen) is not { } control)
            return (Anywhere(), "anywhere");
        var kind = $"{screen}: {KindOf(control)}";
        presses[kind] = presses.GetValueOrDefault(kind) + 1;
        coverage.NotePress(kind);
        var along = control is Slider ? dice.Value : .5f;
        return (control.LocalToWorld(control.Size * new Vector2(along, .5f)), control.Name);
    }

    /// <summary>Controls of one class that run the same code are of one kind.</summary>
    private static string KindOf(Node control) => $"{control.GetType().Name} " + (control.OnClick is { } action
        ? (control is MenuDrawer ? control.Name : action.Method.Name)
        : control is Control and not WorldMapLocationView ? string.Concat(control.Name.TakeWhile(char.IsLetter))
        : "");

    private Node? Choose(string screen)
    {
        if (dice.Value < .8f && LessonSetUp.AskedFor is { } asked && game.IsReachable(asked))
            return asked;
        var controls = game.Stage.Root.Branch().Where(node => node.TakesPresses).ToList();
        var favoured = route is not null && dice.Value < .85f
            ? OneOf(controls.Where(control => route.Favours(screen, control)), _ => 1)
            : null;
        return favoured ?? OneOf(controls, control => Ruinous.Contains(control.Name) ? .05
            : .3 + 3 / Math.Sqrt(1 + presses.GetValueOrDefault($"{screen}: {KindOf(control)}")));
    }

    /// <summary>Draws the kind first, or forty slots would leave the one button beside them no chance.</summary>
    private Node? OneOf(IEnumerable<Node> controls, Func<Node, double> appeal) => controls.GroupBy(KindOf)
        .OrderBy(kind => -Math.Log(1 - dice.Value) / appeal(kind.First()))
        .SelectMany(kind => kind.OrderBy(_ => dice.Value).Take(TRIES_OF_A_KIND))
        .FirstOrDefault(CanBeMet);

    private bool CanBeMet(Node control)
    {
        if (game.IsReachable(control))
            return true;
        if (control.Parent?.Lineage().OfType<ScrollView>().FirstOrDefault() is not { } list || !game.IsReachable(list))
            return false;
        list.Reveal(control);
        return game.IsReachable(control);
    }
}
