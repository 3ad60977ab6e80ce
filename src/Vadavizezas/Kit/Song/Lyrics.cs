namespace Corvanta.Dovodizudud.ABCSong;

/// <summary>When each syllable of a song is sung.</summary>
public sealed class Lyrics(string song) : Asset
{
    public override string Name => song;

    /// <summary>Without their commas and hyphens.</summary>
    public IReadOnlyList<(float Time, string Text)> Syllables { get; private set; } = [];

    /// <summary>As they are written: a hyphen ties a syllable to the next.</summary>
    public IReadOnlyList<(float Time, string Text)> Written { get; private set; } = [];

    protected override void Load()
    {
        try
        {
            Written = [.. File.ReadLines(ContentFolder.PathOf($"Music/{song}.words.txt")).Select(Read)];
            Syllables = [.. Written.Select(each => (each.Time, each.Text.TrimEnd(',', '.', '?', '-')))];
        }
        catch (Exception error) when (error is FormatException || Files.IsDiskTrouble(error))
        {
            Log.Warning($"The words of \"{song}\" cannot be read. {error.Message}");
        }
    }

    protected override void Unload() => Syllables = Written = [];

    static (float, string) Read(string line) =>
        line.Split('\t') is [var time, var text]
            ? (float.Parse(time), text)
            : throw new FormatException($"\"{line}\" is no syllable.");
}
