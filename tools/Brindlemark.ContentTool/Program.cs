using Brindlemark.ContentTool;

const string USAGE = """
    check [--notes] [DIR]   lists every mistake in the content; with --notes the balancing suggestions too
    format [DIR]            lays the files out: fields in the order of their class, defaults left out
    describe [CLASS]        lists the folders and their kinds, or the fields of one class
    DIR is the content folder; by default "content" here or above.
    """;

return args switch
{
    ["check", "--notes", .. var rest] when rest.Length <= 1 =>
        InFolder(rest, folder => Check(folder, showsNotes: true)),
    ["check", .. var rest] when rest.Length <= 1 => InFolder(rest, folder => Check(folder, showsNotes: false)),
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
    for (var above = new DirectoryInfo("."); folder is null && above is not null; above = above.Parent)
        folder = above.EnumerateDirectories("content").FirstOrDefault()?.FullName;
    return Directory.Exists(folder)
        ? work(folder)
        : Say(Console.Error, $"No content folder '{folder ?? "content"}'.", 2);
}

static int Check(string folder, bool showsNotes)
{
    var content = ContentLibrary.Load(ContentFile.In(folder));
    try
    {
        DatabaseManager.Init();
    }
    catch (Exception failure)
    {
        content.Report.Error(null, $"the catalogues could not be set up: {failure}");
    }
    var problems = content.Check().Problems;
    foreach (var problem in problems.Where(problem => problem.IsError || showsNotes))
        Console.WriteLine(problem);
    var errors = problems.Count(problem => problem.IsError);
    Console.WriteLine($"{content.All<Asset>().Count} records, {errors} errors, {problems.Count - errors} notes");
    return errors == 0 ? 0 : 1;
}
