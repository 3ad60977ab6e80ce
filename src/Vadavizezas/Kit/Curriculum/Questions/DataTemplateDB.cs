namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>The keys of each template. Games read them by position, so their order must stay.</summary>
public sealed class DataTemplateDB
{
    public List<Template> template = [];

    /// <summary>The lines of a template's list, as they stand.</summary>
    public string[] GetFile(string fileName) =>
        template.Find(entry => entry.name == fileName)?.file.Split('\n')
        ?? throw new KeyNotFoundException($"There are no keys for the template \"{fileName}\".");

    /// <summary>A template's name and its keys, one to a line.</summary>
    public sealed class Template
    {
        public string name = "";
        public string file = "";
    }
}
