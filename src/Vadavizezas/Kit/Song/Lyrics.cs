namespace Corvanta.Dovodizudud.ABCSong;

/// <summary>When each syllable of a song is sung.</summary>
sealed class Lyrics(string song) : Asset
{
    public override string Name => song;

    /// <summary>Without their commas and hyphens.</summary>
    public IReadOnlyList<(float Time, string Text)> Syllables { get; private set; } = [];

    protected override void Load()
    {
        try
        {
            Syllables = [.. File.ReadLines(ContentFolder.PathOf($"Music/{song}.words.txt")).Select(Read)];
        }
        catch (Exception error) when (error is FormatException || Files.IsDiskTrouble(error))
        {
            Log.Warning($"The words of \"{song}\" cannot be read. {error.Message}");
        }
    }

    protected override void Unload() => Syllables = [];

    static (float, string) Read(string line) =>
        line.Split('\t') is [var time, var text]
            ? (float.Parse(time), text.TrimEnd(',', '.', '?', '-'))
            : throw new FormatException($"\"{line}\" is no syllable.");
}
