namespace Corvanta.Look;

/// <summary>The texts that are built into the property room: the motions and the map.</summary>
static class Embedded
{
    public static string Text(string name)
    {
        using var reader = new StreamReader(typeof(Embedded).Assembly.GetManifestResourceStream(name)!);
        return reader.ReadToEnd();
    }
}
