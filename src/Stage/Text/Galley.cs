using System.Globalization;
using System.Text;

namespace Corvanta.Stage;

/// <summary>The characters from one index up to another, and their width without the blanks at the end.</summary>
readonly record struct TextLine(int Start, int End, float Width);

/// <summary>A text's glyphs in one long row at size 1, ready to be broken into lines.</summary>
sealed class Galley
{
    const char DotlessI = '\u0131';
    const char WideBlank = '\u3000';
    const float Tolerance = 1e-4f;

    readonly string text;
    readonly float spacing;

    public Galley(Markup markup, Typeface face, float spacing)
    {
        (text, this.spacing) = (markup.Plain, spacing);
        Glyphs = new Glyph[text.Length];
        for (var i = 0; i < text.Length; i++)
            Glyphs[i] = GlyphAt(i, markup.Marks[i].IsBold ? Typeface.Bold : face);
    }

    public Glyph[] Glyphs { get; }

    /// <summary>One that was typed after its letter, and belongs on it.</summary>
    public bool IsAccent(int i) =>
        i > 0 && i < text.Length && char.GetUnicodeCategory(text[i]) == UnicodeCategory.NonSpacingMark;

    public float StepOf(int i) => Glyphs[i].Advance > 0 ? Glyphs[i].Advance + spacing : 0;

    /// <summary>How far it stands from where its turn would be, as it runs from right to left.</summary>
    public float TurnOf(int i, TextLine line)
    {
        if (!Leftward.IsAt(text, i, line.End))
            return 0;
        var (start, end) = (i, i + 1);
        while (start > line.Start && Leftward.IsAt(text, start - 1, line.End))
            start--;
        while (end < line.End && Leftward.IsAt(text, end, line.End))
            end++;
        return Enumerable.Range(i + 1, end - i - 1).Sum(StepOf) - Enumerable.Range(start, i - start).Sum(StepOf);
    }

    /// <summary>At line breaks, and to fit a width: after blanks and hyphens, and within words only if need be.</summary>
    public List<TextLine> Break(float width, out bool splitsWord)
    {
        var lines = new List<TextLine>();
        var (start, afterWord, used) = (0, 0, 0f);
        splitsWord = false;
        for (var i = 0; i < text.Length; i++)
        {
            var overflows = Glyphs[i] is { HasInk: true, Advance: > 0 } && used + Glyphs[i].Advance > width + Tolerance;
            if (text[i] == '\n' || (overflows && i > start))
            {
                splitsWord |= overflows && afterWord <= start;
                var end =
                    !overflows ? i + 1
                    : afterWord > start ? afterWord
                    : i;
                lines.Add(LineOf(start, end));
                (start, i, used) = (end, end - 1, 0);
                continue;
            }
            used += StepOf(i);
            if (text[i] is ' ' or '\t' || (text[i] == '-' && !FollowsLoneLetter(i)))
                afterWord = i + 1;
        }
        lines.Add(LineOf(start, text.Length));
        return lines;
    }

    // "e-mail" and "x-ray" stay whole.
    bool FollowsLoneLetter(int i) =>
        i > 0 && char.IsLetter(text[i - 1]) && (i == 1 || !char.IsLetterOrDigit(text[i - 2]));

    /// <summary>As much of a line as fits a width, without blanks at its end.</summary>
    public TextLine Shorten(TextLine line, float width)
    {
        while (line.End > line.Start && (line.Width > width || !Glyphs[line.End - 1].HasInk))
            line = LineOf(line.Start, line.End - 1);
        return line;
    }

    TextLine LineOf(int start, int end)
    {
        var (used, width) = (0f, 0f);
        for (var i = start; i < end; used += StepOf(i++))
            if (Glyphs[i] is { HasInk: true, Advance: > 0 })
                width = used + Glyphs[i].Advance;
        return new TextLine(start, end, width);
    }

    Glyph GlyphAt(int i, Typeface face) =>
        text[i] is '\t' or WideBlank ? face.GlyphOf(' ')
        : text[i] == 'i' && IsAccent(i + 1) ? face.GlyphOf(DotlessI)
        : !char.IsControl(text[i]) && Rune.TryGetRuneAt(text, i, out _) && Leftward.ShapeAt(text, i) is { } shape
            ? face.GlyphOf(shape)
        : Glyph.None;
}
