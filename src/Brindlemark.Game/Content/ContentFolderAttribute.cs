namespace Brindlemark.Game.Content;

/// <summary>Says that the files in this folder of the content hold records of this class or its kinds.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ContentFolderAttribute(string folder) : Attribute
{
    public string Folder => folder;
}
