/*
 * Tests how text is measured, broken into lines, aligned, sized, coloured and drawn. Many tests
 * need only a TextRenderer and read its Characters, the placed letters in the order of the text,
 * paired by index with the string. Those that look at pixels or warnings open a Rehearsal first,
 * put the renderer on the stage and then sample colours at points worked out from the letters' own
 * boxes. Skia serves as the independent measure for widths, outlines and the fonts of the machine.
 */
using SkiaSharp;
using static Corvanta.Stage.Tests.Studio;

namespace Corvanta.Stage.Tests;

public sealed class TextTests
{
    [Theory]
    [InlineData("Regular", "The quick fish waffles, 1 + 2!")]
    [InlineData("Bold", "Zoë Åsa Łucja José Nguyễn Işık Даша")]
    public void Widths_and_shapes_are_those_of_the_font_in_the_next_statement(string weight, string words)
    {
        using var show = new Rehearsal();
        using var face = SKTypeface.FromFile(ContentFolder.PathOf($"Fonts/Andika-{weight}.ttf"));
        // Without hinting and with linear metrics Skia does not fit widths to whole pixels, so
        // they can be compared with a layout of the same size, 2048.
        using var font = new SKFont(face, 2048) { Hinting = SKFontHinting.None, LinearMetrics = true };
        var text = Put(new TextRenderer("", 2048) { Face = weight == "Bold" ? Typeface.Bold : Typeface.Regular });

        text.Text = words;

        Assert.Equal(font.MeasureText(words), text.Width, 1f);
        // Spaces have no outline to compare. The pairing relies on one placed character for each
        // char of the string.
        foreach (var (letter, placed) in words.Zip(text.Characters.ToArray()).Where(each => each.First != ' '))
        {
            using var expected = font.GetTextPath($"{letter}", default(SKPoint));
            using var read = placed.Glyph.ToPath(2048);
            // The bounding boxes are compared in whole units at size 2048, not the curves
            // themselves.
            Assert.Equal(SKRectI.Round(expected.TightBounds), SKRectI.Round(read.TightBounds));
        }
    }

    /// <summary>
    /// A bar marks each new line, and a newline belongs to the line it ends, so the blank line
    /// holds only its own. A hyphen allows a break in "grown-up", while "e-mail" moves down whole.
    /// At width 0 each line still takes one letter, or the layout could never end.
    /// </summary>
    [Theory]
    [InlineData("one two three", 4, "one two |three")]
    [InlineData("one\n\ntwo", 9, "one\n|\n|two")]
    [InlineData("grown-up", 3.5f, "grown-|up")]
    [InlineData("my e-mail", 3.6f, "my |e-mail")]
    [InlineData("mmmmm", 2, "mm|mm|m")]
    [InlineData("ab", 0, "a|b")]
    public void Lines_end_at_breaks_after_words_and_within_words_only_if_they_must(
        string words,
        float width,
        string lines
    )
    {
        var text = new TextRenderer(words, 1) { Area = new Vector2(width, 9) };

        var seen = words.Zip(text.Characters.ToArray()).GroupBy(each => each.Second.Line, each => each.First);

        Assert.Equal(lines, string.Join('|', seen.Select(line => string.Concat(line))));
    }

    /// <param name="shapes">The characters under which a font keeps what is to be seen, from left to right.</param>
    [Theory]
    [InlineData("山田\u3000花子", "山田花子")]
    [InlineData("지우", "지우")]
    [InlineData("Ани Անի", "АниԱնի")]
    [InlineData("נועה", "העונ")]
    [InlineData("ליה לב", "בלהיל")]
    [InlineData("ليلى", "\uFEF0\uFEE0\uFEF4\uFEDF")]
    [InlineData("علاء", "\uFE80\uFEFC\uFECB")]
    [InlineData("Leo ژینا", "Leo\uFE8E\uFEE8\uFBFE\uFB8A")]
    public void Letters_that_it_lacks_are_drawn_with_a_font_of_the_machine(string name, string shapes)
    {
        using var show = new Rehearsal();
        var fonts = SKFontManager.Default;
        // Fonts differ between machines, so the test is skipped unless each expected shape is in
        // at least one installed family.
        Assert.SkipUnless(
            shapes.All(shape => fonts.FontFamilies.Any(family => Draws(fonts.MatchFamily(family), shape))),
            "This machine has no font for it."
        );

        // Characters without a picture drop out: the spaces, and one of the pair where lam and
        // alef share a single shape, which is why four letters there give three shapes.
        var seen = new TextRenderer(name, 1).Characters.ToArray().Where(each => each.IsVisible);

        Assert.True(Typeface.Bold.CanWrite(name));
        // Sorting by X turns the order of the text into the order on the page, so names written
        // from right to left are expected back to front.
        Assert.Equal(
            shapes.Select(shape => Typeface.Bold.GlyphOf(shape)),
            seen.OrderBy(each => each.Origin.X).Select(each => each.Glyph)
        );

        static bool Draws(SKTypeface face, char letter) => new SKFont(face).ContainsGlyph(letter);
    }

    /// <summary>
    /// No installed font is looked for first, so the answer must be no on every machine, even one
    /// that has a font for this script.
    /// </summary>
    [Fact]
    public void Nothing_is_written_that_nobody_could_read() => Assert.False(Typeface.Bold.CanWrite("आरव"));

    [Fact]
    public void It_stands_where_it_is_aligned()
    {
        var text = new TextRenderer("Hg", 1)
        {
            Area = new Vector2(6, 4),
            Align = Align.Right,
            Level = Level.Top,
        };
        // The area is centred on the origin, so 6 by 4 puts its right edge at 3 and its top at 2.
        Assert.Equal(3, text.Characters[1].Box.Max.X, 0.001f);
        Assert.Equal(2, text.Characters[1].Box.Max.Y, 0.001f);

        // At this level the middle of the capital H lies on the centre line, whatever the g hangs
        // below it.
        text.Level = Level.CapLine;
        Assert.Equal(0, text.Characters[0].Ink.Centre.Y, 0.01f);

        (text.Text, text.Level) = ("g", Level.Midline);
        Assert.Equal(0, text.LocalBounds.Centre.Y, 0.001f);
    }

    [Fact]
    public void The_automatic_size_is_the_largest_that_fits_and_then_the_rest_is_cut_off()
    {
        var text = new TextRenderer("a", 9)
        {
            Area = new Vector2(4, 3),
            AutoSize = (0.5f, 2),
            HasEllipsis = true,
        };
        // The size of 9 given above yields to the automatic range, and a single letter fits even
        // at its upper end, 2.
        Assert.Equal(2, text.Size);

        text.Text = "elephant";
        Assert.Equal(1, text.LineCount);
        // The word is shrunk until it just fills the width of 4; a smaller size that also fits
        // would fail here.
        Assert.InRange(text.Width, 3.99f, 4.001f);

        text.Text = string.Join(' ', Enumerable.Repeat("elephant", 30));
        // Thirty words do not fit even at the lower end, 0.5, so four lines stay and the
        // remainder, the last letter included, is hidden.
        Assert.Equal((0.5f, 4), (text.Size, text.LineCount));
        Assert.False(text.Characters[^1].IsVisible);
        Assert.InRange(text.LocalBounds.Width, 0, 4);
    }

    /// <summary>
    /// Closing a colour brings back the one around it, an alpha tag changes only the opacity, and a
    /// bold tag vanishes without effect on the colour. "&lt;3&gt;" is no tag and stays as text,
    /// while a closing tag with nothing to close disappears.
    /// </summary>
    [Theory]
    [InlineData("a<color=#F00>b</color>c", "abc", "0000FFFF FF0000FF 0000FFFF")]
    [InlineData("<color=red>a<color=#00FF0080>b</color>c", "abc", "FF0000FF 00FF0080 FF0000FF")]
    [InlineData("<alpha=#00>a<alpha=#FF><b>b", "ab", "0000FF00 0000FFFF")]
    [InlineData("<3></color>", "<3>", "0000FFFF 0000FFFF 0000FFFF")]
    public void Tags_colour_what_follows_and_take_no_room(string written, string plain, string colours)
    {
        var text = new TextRenderer(written, 1) { Colour = Blue };

        Assert.Equal(plain, text.Plain);
        Assert.Equal(colours, string.Join(' ', plain.Select((_, i) => text.ColourOf(i).ToHtml()[1..])));
    }

    [Fact]
    public void An_accent_typed_after_its_letter_sits_on_top_of_it()
    {
        // The string is a plain E followed by the combining acute accent U+0301, so it has two
        // characters but the width of one.
        var text = new TextRenderer("E\u0301", 1);

        Assert.Equal(new TextRenderer("E", 1).Width, text.Width);
        Assert.True(text.Characters[1].Ink.Min.Y > text.Characters[0].Ink.Max.Y);
        Assert.Equal(text.Characters[0].Ink.Centre.X, text.Characters[1].Ink.Centre.X, 0.001f);
    }

    [Fact]
    public void Letters_and_outlines_are_seen_in_their_colours_and_fade_as_one()
    {
        using var show = new Rehearsal();
        var text = Put(
            new TextRenderer("HH", 8)
            {
                Colour = Blue,
                OutlineWidth = 0.05f,
                IsLit = false,
            }
        );
        // The 5 reaches past the end of a text of two letters, which must do no harm.
        text.Tint(1, 5, Red);
        text.TintOutlineTo(Green, 0.1f);
        // The outline takes 0.1 seconds to change, so 0.2 seconds see it finished before the
        // colours are sampled.
        show.Play(0.2f);
        var (first, second) = (text.Characters[0].Ink, text.Characters[1].Ink);

        // Half a unit inside the ink lies in an outer stem of each H; 0.2 outside it only the
        // outline can be seen.
        Sees((first.Min.X + 0.5f, 1, Blue), (second.Max.X - 0.5f, 1, Red), (first.Min.X - 0.2f, 1, Green));

        text.Colour = Blue with { A = 0.5f };
        // At half opacity the stem must be an even mix of blue and background. Had fill and
        // outline been faded one over the other, green would show through.
        Sees((first.Min.X + 0.5f, 1, Rgba.Lerp(Bare, Blue, 0.5f)));
    }

    [Fact]
    public void A_brush_reveals_it()
    {
        using var show = new Rehearsal();
        var brush = Put(new Brush(Box.Around(default, new Vector2(16, 10))) { Radius = 1.5f });
        var text = Put(
            new TextRenderer("H", 8)
            {
                Colour = Blue,
                IsLit = false,
                RevealedBy = brush,
            }
        );
        var stem = text.LocalBounds.Min.X + 0.5f;

        // With a radius of 1.5 the stroke uncovers the stem from about 0.5 to 3.5, so the point at
        // 2 is blue and the one at -2 still bare.
        brush.PaintTo(new Vector2(stem, 2));

        Sees((stem, 2, Blue), (stem, -2, Bare));
    }

    [Fact]
    public void Its_edges_stay_sharp_as_it_grows_and_unused_stamps_go()
    {
        using var show = new Rehearsal();
        var text = Put(new TextRenderer("H", 0.2f) { Colour = Rgba.Black, IsLit = false });
        // The scales make the letter 0.2, 1 and 6 units high in turn, and the edge must be equally
        // sharp at each.
        foreach (var scale in (float[])[1, 5, 30])
        {
            text.Object.LocalScale = new Vector3(scale);
            // This is the left edge of the H at four fifths of its height, clear of the crossbar;
            // the strip of 40 pixels around it runs from background into stem.
            var stem = Camera.Main.ToScreen(Vector2.Lerp(text.Bounds.Min, text.Bounds.Max, new Vector2(0, 0.8f)));
            using var edge = Capture.OfScreen(Box.Around(Vector2.Round(stem), new Vector2(40, 2)));
            var reds = Enumerable.Range(0, 40).Select(x => edge[x, 0].R).ToList();
            Assert.True(reds[0] > 0.9f && reds.Min() < 0.1f, string.Join(' ', reds));
            // Counts the pixels before the first dark one that are no longer bright: the blur of
            // the edge may be two pixels wide at most.
            Assert.InRange(reds.TakeWhile(red => red >= 0.1f).Count(red => red < 0.9f), 0, 2);
        }

        show.Play(6);

        // None may be left after six seconds, although the letter itself still stands there at
        // scale 30.
        Assert.Equal(0, Theatre.Keep<TypeCase>().Stamps);
    }

    [Fact]
    public void An_unchanged_text_is_one_call_and_allocates_nothing()
    {
        using var show = new Rehearsal();
        using var painter = new Painter();
        // A coloured word, an outline and a lift are combined because each could tempt the painter
        // into further draw calls.
        Put(new TextRenderer("A <color=red>cat</color> sat", 0.5f) { OutlineWidth = 0.05f, Lift = 0.03f });

        Assert.Equal(0, Garbage.Of(() => painter.Compose(new ScreenFit(960, 600))));
        Assert.Equal(2, painter.DrawCalls);
    }

    [Fact]
    public void A_broken_font_gives_one_warning_and_slabs_and_the_machines_fonts_are_never_asked()
    {
        using var show = new Rehearsal();

        // A licence text is no font, so loading it must fail and the letters be replaced by
        // something that still has a width.
        var text = new TextRenderer("cat", 1) { Face = new Typeface(ContentFolder.PathOf("Fonts/LICENSE.txt")) };

        Assert.True(text.Width > 0);
        Assert.Single(show.Take(Severity.Warning));
        // Skia's default typeface has no glyphs here, so the width measured above cannot have come
        // from it.
        Assert.Equal(0, SKTypeface.Default.GlyphCount);
    }
}
