namespace Brindlemark.Testing;

// Controls are found by name; "Card/Button" is the Button somewhere inside the Card.
public sealed partial class TestGame
{
    private const int DRAG_STEPS = 6;

    /// <summary>Every shown node of that name, from the back to the front.</summary>
    public IEnumerable<Node> FindAll(string name)
    {
        Stage.UpdateLayout();
        return name.Split('/').Aggregate((IEnumerable<Node>)[Stage.Root], (within, step) =>
            within.SelectMany(node => node.Branch()).Where(node => node.Name == step).Distinct());
    }

    public bool IsShown(string name) => FindAll(name).Any();

    /// <summary>The first shown node of that name, preferring one that is not covered.</summary>
    public Node Find(string name) => FindAll(name).FirstOrDefault(IsReachable) ?? FindAll(name).FirstOrDefault()
        ?? throw new VisitException(Stage.Root.Find(name, includeInactive: true) is null
            ? $"Nothing called '{name}' is shown{Spelling.Hint(name, Stage.Root.Branch().Select(node => node.Name))}"
            : $"'{name}' is not shown now.");

    /// <summary>All that can be read on a node, without tags, a line for each text.</summary>
    public string Text(string name) => Text(Find(name));

    public string Text(Node node) => string.Join(
        '\n', node.Branch().OfType<Label>().Select(label => Markup.Strip(label.Text)).Where(text => text.Length > 0));

    /// <summary>Whether these words stand anywhere on the screen.</summary>
    public bool Shows(string words) => Text(Stage.Root).Contains(words, StringComparison.Ordinal);

    public void Click(string name) => Click(Find(name));

    /// <summary>Never the second half of a double click, as <see cref="ClickAt"/> can be.</summary>
    public void Click(Node node) => ClickAt(PlaceOf(node));

    public void DoubleClick(string name)
    {
        var place = PlaceOf(Find(name));
        ClickAt(place);
        ClickAt(place);
    }

    /// <summary>Presses the frontmost uncovered text that contains these words.</summary>
    public void ClickText(string words) => Click(
        Stage.Root.Branch().OfType<Label>()
            .LastOrDefault(label => Markup.Strip(label.Text).Contains(words) && IsReachable(label))
        ?? throw new VisitException($"No text with '{words}' can be pressed."));

    public void ClickAt(Vector2 point) => PressAt(point, FRAME);

    public void Hold(string name, float seconds) => PressAt(PlaceOf(Find(name)), seconds);

    public void Drag(string from, string to) => Drag(PlaceOf(Find(from)), Find(to).WorldCentre);

    public void Drag(Vector2 from, Vector2 to)
    {
        Stage.Pointer.Press(from);
        for (var i = 1; i <= DRAG_STEPS; i++)
        {
            RunFrame();
            Stage.Pointer.Move(Vector2.Lerp(from, to, i / (float)DRAG_STEPS));
        }
        Stage.Pointer.Release(to);
        RunFrame();
    }

    /// <summary>Presses a slider at a share of its track.</summary>
    public void Slide(string name, float share)
    {
        var slider = Find(name).Find<Slider>() ?? throw new VisitException($"'{name}' holds no slider.");
        PlaceOf(slider);
        var onTrack = float.Lerp(slider.TrackInset, slider.Size.X - slider.TrackInset, share);
        var x = Math.Clamp(onTrack, .01f, slider.Size.X - .01f);
        ClickAt(slider.LocalToWorld(new(x, slider.Size.Y / 2)));
    }

    public void PressKey(Key key)
    {
        Stage.PressKey(key);
        RunFrame();
    }

    /// <summary>Replaces the text of a field and ends with Enter.</summary>
    public void Type(string fieldName, string text)
    {
        Click(fieldName);
        Stage.PressKey(Key.SelectAll);
        Stage.Type(text);
        PressKey(Key.Enter);
    }

    private void PressAt(Vector2 point, float seconds)
    {
        Stage.Pointer.Press(point);
        RunFor(seconds);
        Stage.Pointer.Release(point);
        RunFrame();
    }

    /// <summary>Where to press a node, after scrolling to it as a player would.</summary>
    private Vector2 PlaceOf(Node node)
    {
        Stage.Pointer.LeaveWindow();
        if (!IsReachable(node))
            node.Parent?.Lineage().OfType<ScrollView>().FirstOrDefault()?.Reveal(node);
        return IsReachable(node)
            ? node.WorldCentre
            : throw new VisitException(
                $"'{node}' cannot be pressed: the pointer meets '{Stage.Pointer.NodeAt(node.WorldCentre)}'.");
    }

    public bool IsReachable(Node node) =>
        node.IsShown
        && SKRect.Create(Stage.Size.X, Stage.Size.Y).Contains(node.WorldCentre)
        && Stage.Pointer.NodeAt(node.WorldCentre) is { } met
        && (met.Lineage().Contains(node) || (node is not Control && node.Lineage().Contains(met)));
}
