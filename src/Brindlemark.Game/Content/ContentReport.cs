namespace Brindlemark.Game.Content;

/// <summary>Everything that one run found wrong with the content, or would suggest.</summary>
public sealed class ContentReport
{
    private readonly List<ContentProblem> problems = [];
    private readonly Dictionary<Asset, (ContentFile File, int Offset, string Record)> origins =
        new(ReferenceEqualityComparer.Instance);

    public IReadOnlyList<ContentProblem> Problems => problems;

    public IEnumerable<ContentProblem> Errors => problems.Where(problem => problem.IsError);

    /// <summary>A record breaks a rule; without a record, the content as a whole does.</summary>
    public void Error(Asset? asset, string message) => Add(asset, ContentFault.BrokenRule, message);

    /// <summary>Advice that fails no check.</summary>
    public void Suggestion(Asset? asset, string message) => Add(asset, ContentFault.Suggestion, message);

    /// <summary>Advice on a recipe's numbers. Few recipes follow it, so it is counted and not read.</summary>
    public void RecipeSuggestion(Asset? asset, string message) => Add(asset, ContentFault.RecipeSuggestion, message);

    internal void Add(ContentFile file, int offset, ContentFault fault, string record, string message)
    {
        var (line, column) = file.PlaceOf(offset);
        problems.Add(new(file.Path, line, column, fault, record, message));
    }

    internal void NoteOrigin(Asset asset, ContentFile file, int offset, string record) =>
        origins[asset] = (file, offset, record);

    private void Add(Asset? asset, ContentFault fault, string message)
    {
        if (asset is not null && origins.TryGetValue(asset, out var origin))
            Add(origin.File, origin.Offset, fault, origin.Record, message);
        else
            problems.Add(new("content", 1, 1, fault, asset?.name ?? "", message));
    }
}
