namespace Brindlemark.Game.Content;

/// <summary>A rule that content must keep. Every class of this kind is run, after the catalogues are set up.</summary>
public interface IContentCheck
{
    void Check(ContentLibrary content, ContentReport report);
}
