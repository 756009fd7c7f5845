/*
 * Parses the whole file in the constructor, which leaves either Root or Failure set, never both;
 * Records then hides whether the root was a list.
 */
using System.Text.Json;

namespace Brindlemark.Game.Content;

/// <summary>A content file as parsed JSON: a list of records, or a single one.</summary>
internal sealed class SourceFile
{
    public SourceFile(ContentFile file)
    {
        // Utf8JsonReader rejects a byte order mark, so it is cut off, and offsets count from the
        // byte after it.
        File = file.Bytes is [0xEF, 0xBB, 0xBF, ..] ? file with { Bytes = file.Bytes[3..] } : file;
        var reader = new Utf8JsonReader(File.Bytes, new JsonReaderOptions { AllowTrailingCommas = true });
        try
        {
            reader.Read();
            var root = SourceValue.Read(ref reader, []);
            // Text after the root value throws here, before Root is set.
            reader.Read();
            Root = root;
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException)
        {
            Failure = ((int)reader.BytesConsumed, failure.Message.Split(" LineNumber:")[0]);
        }
    }

    public ContentFile File { get; }

    public SourceValue? Root { get; }

    public (int Offset, string Message)? Failure { get; }

    public IEnumerable<SourceValue> Records => Root is null ? [] : Root.IsList ? Root.Parts : [Root];
}
