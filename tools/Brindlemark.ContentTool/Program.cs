/*
 * Matches the arguments to checking, formatting or describing and returns the exit code: 0 for
 * success, 1 for mistakes in the content, 2 for wrong usage, an unknown class or a missing folder.
 * Checking and formatting go through InFolder, which finds the content folder first.
 */
using Brindlemark.ContentTool;

const string USAGE = """
    check [DIR]             lists every mistake in the content
    check --notes [DIR]     lists advice too, all but that on the numbers of recipes
    check --recipes [DIR]   lists what balancing suggests for recipes; few follow it
    format [DIR]            lays the files out: fields in the order of their class, defaults left out
    describe [CLASS]        lists the folders and their kinds, or the fields of one class
    DIR is the content folder; by default "content" here or above.
    """;
const string LAYOUT_ADVICE =
    "is not laid out as it should be; run: dotnet run --project tools/Brindlemark.ContentTool -- format";

// The arms with an option must come before the plain check, which would otherwise take "--notes"
// for the folder. Too many arguments fit no arm and end at the usage text.
return args switch
{
    ["check", "--notes", .. var rest] when rest.Length <= 1 =>
        InFolder(rest, folder => Check(folder, ContentFault.Suggestion)),
    ["check", "--recipes", .. var rest] when rest.Length <= 1 =>
        InFolder(rest, folder => Check(folder, ContentFault.RecipeSuggestion)),
    ["check", .. var rest] when rest.Length <= 1 => InFolder(rest, folder => Check(folder, null)),
    ["format", .. var rest] when rest.Length <= 1 => InFolder(rest, ContentFormatter.Format),
    ["describe"] => ContentDescriber.DescribeFolders(),
    ["describe", var name] => ContentDescriber.DescribeClass(name),
    ["--help"] => Say(Console.Out, USAGE, 0),
    _ => Say(Console.Error, USAGE, 2),
};

static int Say(TextWriter writer, string text, int exitCode)
{
    writer.WriteLine(text);
    return exitCode;
}

static int InFolder(string[] given, Func<string, int> work)
{
    var folder = given.FirstOrDefault();
    // Without a folder given, climbs from the working directory towards the root and takes the
    // first "content" it meets.
    for (var above = new DirectoryInfo("."); folder is null && above is not null; above = above.Parent)
        folder = above.EnumerateDirectories("content").FirstOrDefault()?.FullName;
    // Exists is false for null as well, so a search that found nothing also ends in the message.
    return Directory.Exists(folder)
        ? work(folder)
        : Say(Console.Error, $"No content folder '{folder ?? "content"}'.", 2);
}

static int Check(string folder, ContentFault? advice)
{
    var files = ContentLibrary.Parse(ContentFile.In(folder));
    var content = ContentLibrary.Load(files);
    // FindChanges needs files that were read without mistakes, so the layout is judged only then.
    if (!content.Report.Errors.Any())
    {
        foreach (var file in ContentFormatter.FindChanges(files))
            content.Report.Add(file, 0, ContentFault.Layout, "", LAYOUT_ADVICE);
    }
    try
    {
        DatabaseManager.Init();
    }
    catch (Exception failure)
    {
        // A failed set-up is put in the report instead of ending the run, so that the check below
        // still takes place.
        content.Report.Error(null, $"the catalogues could not be set up: {failure}");
    }
    var problems = content.Check().Problems;
    foreach (var problem in problems.Where(problem => problem.IsError || problem.Fault == advice))
        Console.WriteLine(problem);
    var errors = problems.Count(problem => problem.IsError);
    var notes = problems.Count(problem => problem.Fault == ContentFault.Suggestion);
    // The counts include problems that were not printed. The last is what remains: 10 problems
    // with 2 errors and 3 notes leave 5.
    Console.WriteLine($"{content.All<Asset>().Count} records, {errors} errors, {notes} notes, "
        + $"{problems.Count - errors - notes} recipes with other numbers than suggested");
    return errors == 0 ? 0 : 1;
}
