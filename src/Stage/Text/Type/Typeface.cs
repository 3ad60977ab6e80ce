namespace Corvanta.Stage;

/// <summary>Andika, which was drawn for beginning readers. Its measures are shares of a text's size.</summary>
public sealed class Typeface
{
    /// <summary>From the baseline to the top of a capital.</summary>
    public const float CapHeight = 0.725f;

    /// <summary>From the baseline to the top of a line's box.</summary>
    public const float Ascent = 0.95f;

    /// <summary>From the baseline to the bottom of a line's box.</summary>
    public const float Descent = 0.3f;

    readonly Lock turn = new();
    readonly Dictionary<int, Glyph> glyphs = [];
    readonly string path;
    FontFile? file;
    Glyph? emptyBox;
    bool isBroken;

    internal Typeface(string path) => this.path = path;

    public static Typeface Regular { get; } = new(ContentFolder.PathOf("Fonts/Andika-Regular.ttf"));
    public static Typeface Bold { get; } = new(ContentFolder.PathOf("Fonts/Andika-Bold.ttf"));

    /// <summary>Nothing in it would be an empty box, on this machine.</summary>
    public bool CanWrite(string text) =>
        !new Galley(new Markup(text, hasTags: false), this, spacing: 0).Glyphs.Contains(emptyBox);

    internal Glyph GlyphOf(int character)
    {
        lock (turn)
        {
            if (!glyphs.TryGetValue(character, out var glyph))
                glyphs[character] = glyph = Read(character);
            return glyph;
        }
    }

    Glyph Read(int character)
    {
        try
        {
            if (isBroken)
                return Glyph.StandIn;
            file ??= new FontFile(File.ReadAllBytes(path));
            return file.Has(character)
                ? file.Read(character)
                : SystemFonts.Read(character, isBold: this == Bold) ?? (emptyBox ??= file.Read(character));
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            isBroken = true;
            Log.Warning($"The font {Path.GetFileName(path)} cannot be read: {error.Message}");
            return Glyph.StandIn;
        }
    }
}
