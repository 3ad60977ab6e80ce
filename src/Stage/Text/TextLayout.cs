/*
 * Turns a setting into the places of its characters, all within the constructor, whose steps build
 * on each other. It picks the size, has the Galley break the lines for it, cuts them off if asked
 * to, places the characters with the first baseline at height 0, and then raises them to where the
 * level wants them. The Galley measures at size 1, so its widths and steps are multiplied by Size
 * on the way.
 */
namespace Corvanta.Stage;

/// <summary>All that decides where the characters of a text stand.</summary>
readonly record struct TextSetting(
    Markup Markup,
    Typeface Face,
    float Size,
    (float Least, float Most)? AutoSize,
    Box? Box,
    Align Align,
    Level Level,
    bool Wraps,
    bool HasEllipsis,
    float Spacing,
    float LineSpacing
);

/// <summary>A text, laid out once.</summary>
sealed class TextLayout
{
    const float LineHeight = Typeface.Ascent + Typeface.Descent;
    const float AccentGap = 0.06f;
    const int Halvings = 14;

    readonly Galley galley;
    readonly Vector2 room;
    readonly Glyph? ellipsis;

    public TextLayout(in TextSetting setting)
    {
        Setting = setting;
        galley = new Galley(setting.Markup, setting.Face, setting.Spacing);
        // Without a box the room is endless: any size fits, so AutoSize yields its upper limit and
        // nothing is cut off.
        room = setting.Box?.Size ?? new Vector2(float.PositiveInfinity);
        Size = setting.AutoSize is var (least, most) ? LargestThatFits(least, most) : setting.Size;
        Lines = Break(Size, out _);
        if (setting.HasEllipsis && !Holds(Lines, Size))
            ellipsis = CutOff();
        Extent = ExtentOf(Lines) * Size;
        Characters = new PlacedCharacter[galley.Glyphs.Length + (ellipsis == null ? 0 : 1)];
        // What is cut off belongs to no line, so Place does not reach it and it stays blank on
        // line -1.
        Array.Fill(Characters, new PlacedCharacter { Line = -1, Glyph = Glyph.None });
        for (var line = 0; line < Lines.Count; line++)
            Place(line);
        Raise(FirstBaseline());
        Ink = InkAround();
    }

    /// <summary>
    /// TextRenderer keeps a layout while this equals its present setting, so whatever decides a
    /// place must be part of it.
    /// </summary>
    public TextSetting Setting { get; }
    public float Size { get; }
    public List<TextLine> Lines { get; }
    public Vector2 Extent { get; }
    public Box Ink { get; }

    /// <summary>One for each of the text's, and after them the ellipsis if there is one.</summary>
    public PlacedCharacter[] Characters { get; }

    float LineStep => LineHeight * Setting.LineSpacing;

    List<TextLine> Break(float size, out bool splitsWord) =>
        galley.Break(Setting.Wraps ? room.X / size : float.PositiveInfinity, out splitsWord);

    Vector2 ExtentOf(List<TextLine> lines) =>
        new(lines.Max(line => line.Width), LineHeight + (lines.Count - 1) * LineStep);

    /// <summary>
    /// The small excess forgives rounding, as Break divides by the size and this multiplies by it.
    /// </summary>
    bool Holds(List<TextLine> lines, float size) => Vector2.LessThanOrEqualAll(ExtentOf(lines) * size, room * 1.0001f);

    /// <summary>
    /// Halves the span again and again: from 10 to 50 it tries 30 first, and after 14 halvings 40 /
    /// 16384 is left, about 0.002. If no size tried fits, the lower limit comes back untested.
    /// </summary>
    float LargestThatFits(float least, float most)
    {
        if (Fits(most))
            return most;
        for (var i = 0; i < Halvings; i++)
            if ((least + most) / 2 is var middle && Fits(middle))
                least = middle;
            else
                most = middle;
        return least;

        bool Fits(float size) => Holds(Break(size, out var splitsWord), size) && !splitsWord;
    }

    Glyph? CutOff()
    {
        // The first line takes LineHeight and each further one a LineStep: with both at 1.5 and
        // room for 4, 1 + 2.5 / 1.5 gives 2 lines. One stays even if none fits.
        var kept = (int)Math.Clamp(1.0001f + (room.Y / Size - LineHeight) / LineStep, 1, Lines.Count);
        // A line that is too wide ends the text, even with room below it.
        if (Lines.FindIndex(0, kept, line => line.Width * Size > room.X * 1.0001f) is >= 0 and var tooLong)
            kept = tooLong + 1;
        else if (kept == Lines.Count)
            return null;
        var dots = Setting.Face.GlyphOf('…');
        Lines.RemoveRange(kept, Lines.Count - kept);
        var last = galley.Shorten(Lines[^1], room.X / Size - dots.Advance);
        Lines[^1] = last with { Width = last.Width + dots.Advance };
        return dots;
    }

    void Place(int number)
    {
        var (line, box) = (Lines[number], Setting.Box ?? default);
        var left = Setting.Align switch
        {
            Align.Left => box.Min.X,
            Align.Right => box.Max.X - line.Width * Size,
            _ => box.Centre.X - line.Width * Size / 2,
        };
        var pen = new Vector2(left, -number * LineStep * Size);
        for (var i = line.Start; i < line.End; pen.X += galley.StepOf(i++) * Size)
            Put(
                i,
                galley.Glyphs[i],
                galley.IsAccent(i) ? AccentOn(Characters[i - 1], galley.Glyphs[i]) : pen + Turn(i)
            );
        if (ellipsis != null && number == Lines.Count - 1)
            Put(Characters.Length - 1, ellipsis, pen with { X = left + (line.Width - ellipsis.Advance) * Size });

        Vector2 Turn(int index) => new(galley.TurnOf(index, line) * Size, 0);

        void Put(int index, Glyph glyph, Vector2 origin) =>
            Characters[index] = new PlacedCharacter
            {
                Line = number,
                Origin = origin,
                Glyph = glyph,
                Size = Size,
            };
    }

    /// <summary>
    /// Centres the accent over the ink of the character before it, which must be placed already. A
    /// second accent thus stands on the first.
    /// </summary>
    Vector2 AccentOn(PlacedCharacter letter, Glyph accent)
    {
        // With the letter's top at 0.5 and the accent's foot at 0.4, it rises by 0.16. It is not
        // lowered, and one whose ink reaches down to the baseline keeps its height.
        var rise = accent.Ink.Min.Y > 0 ? Math.Max(0, letter.Glyph.Ink.Max.Y + AccentGap - accent.Ink.Min.Y) : 0;
        return new Vector2(letter.Ink.Centre.X - accent.Ink.Centre.X * Size, letter.Origin.Y + rise * Size);
    }

    /// <summary>
    /// Must run before Raise: Midline measures the ink while the first baseline is still at 0.
    /// </summary>
    float FirstBaseline()
    {
        var box = Setting.Box ?? default;
        var belowFirst = (Lines.Count - 1) * LineStep * Size;
        return Setting.Level switch
        {
            Level.Top => box.Max.Y - Typeface.Ascent * Size,
            Level.Bottom => box.Min.Y + Typeface.Descent * Size + belowFirst,
            Level.Baseline => box.Centre.Y,
            Level.Midline => box.Centre.Y - InkAround().Centre.Y,
            Level.CapLine => box.Centre.Y + (belowFirst - Typeface.CapHeight * Size) / 2,
            _ => box.Centre.Y + Extent.Y / 2 - Typeface.Ascent * Size,
        };
    }

    void Raise(float height)
    {
        foreach (ref var character in Characters.AsSpan())
            character = character with { Origin = character.Origin + new Vector2(0, height) };
    }

    Box InkAround()
    {
        Box? all = null;
        foreach (var character in Characters)
            if (character.IsVisible)
                all = all?.Including(character.Ink) ?? character.Ink;
        return all ?? default;
    }
}
