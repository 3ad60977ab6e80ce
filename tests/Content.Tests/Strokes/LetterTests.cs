/*
 * Checks the strokes that Letter.All holds for writing each character, both against the glyphs of
 * the bold font and against rules of handwriting. Letters are measured in units of the font size
 * with y growing upwards, while glyph paths are in font units with y growing downwards;
 * AssertForAll converts between the two. The handwriting tests need only the strokes' points and
 * directions. The last tests give Letter.Read small tables of their own.
 */
using System.Numerics;
using Corvanta.Look.Strokes;
using Corvanta.Stage;
using SkiaSharp;

namespace Corvanta.Content.Tests.Strokes;

public sealed class LetterTests
{
    const string Characters = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789";
    const float FontSize = 1000;
    static readonly SKTypeface Bold = SKTypeface.FromFile(ContentFolder.PathOf("Fonts/Andika-Bold.ttf"));

    /// <summary>
    /// The keys are joined and compared as one string, so their order counts as well as their
    /// presence.
    /// </summary>
    [Fact]
    public void Every_letter_and_digit_can_be_written() => Assert.Equal(Characters, string.Concat(Letter.All.Keys));

    [Fact]
    public void Every_line_keeps_clear_of_the_edge_of_its_glyph()
    {
        // Stems are 0.14 wide; a straight line comes this near only to the notches of M, V and W.
        const float Clearance = .02f;
        var around = Enumerable.Range(0, 12).Select(i => MathF.SinCos(i * MathF.Tau / 12));
        var ring = around.Select(turn => new Vector2(turn.Cos, turn.Sin) * Clearance).ToArray();

        // A point on a stroke is at fault if any of the twelve points around it, .02 away, falls
        // outside the glyph.
        AssertForAll(
            (letter, inGlyph) =>
                letter
                    .Strokes.SelectMany(stroke => stroke.Points(200))
                    .Where(point => !ring.All(step => inGlyph(point + step)))
        );
    }

    [Fact]
    public void A_brush_along_the_dots_covers_the_glyph()
    {
        const float BrushRadius = .13f;
        // Runs from -.30 to 1.09 in steps of .01, which leaves room for glyph parts below the
        // baseline and left of the origin.
        var steps = Enumerable.Range(-30, 140).Select(i => i / 100f).ToArray();
        var grid = steps.SelectMany(x => steps.Select(y => new Vector2(x, y))).ToArray();

        AssertForAll(
            (letter, inGlyph) =>
            {
                var dots = letter.Strokes.SelectMany(stroke => stroke.Dots(.09f)).ToArray();
                // A place in the glyph is at fault if no dot lies within the brush's radius of it.
                // A letter without dots would fail at its first place.
                return grid.Where(inGlyph).Where(point => dots.All(dot => Vector2.Distance(dot, point) > BrushRadius));
            }
        );
    }

    [Fact]
    public void Straight_strokes_run_downwards_or_to_the_right()
    {
        // A stroke counts as straight if its ends are more than 98% of its length apart. As y
        // grows upwards, a positive way.Y is a climb and is wrong; only a level stroke is judged
        // by its x, so a slant down to the left is allowed.
        var wrongWay =
            from letter in Letter.All.Values
            from stroke in letter.Strokes
            let way = stroke.PointAt(1) - stroke.PointAt(0)
            where way.Length() > stroke.Length * .98f && (way.Y == 0 ? way.X < 0 : way.Y > 0)
            select letter.Character;

        Assert.Empty(wrongWay);
    }

    [Fact]
    public void Bars_follow_each_other_from_top_to_bottom_and_stems_from_left_to_right()
    {
        // Bars set out to the right and are ranked by falling y, stems set out downwards and are
        // ranked by x. A dot product above .99 allows about 8 degrees of slant.
        var wrongOrder = Letter.All.Values.Where(letter =>
            !IsInOrder(letter, new(1, 0), start => -start.Y) || !IsInOrder(letter, new(0, -1), start => start.X)
        );

        Assert.Empty(wrongOrder.Select(letter => letter.Character));

        static bool IsInOrder(Letter letter, Vector2 heading, Func<Vector2, float> placeOf)
        {
            var places = letter
                .Strokes.Where(stroke => Vector2.Dot(stroke.DirectionAt(0), heading) > .99f)
                .Select(stroke => placeOf(stroke.PointAt(0)))
                .ToList();
            // Equal places keep their order, so two strokes from one height or one x pass.
            return places.SequenceEqual(places.Order());
        }
    }

    [Fact]
    public void Round_letters_begin_at_the_top_and_against_the_clock() =>
        Assert.All(
            "acdfgoqsCGOQS0689",
            character =>
            {
                var first = Letter.All[character].Strokes[0];
                var (heading, later) = (first.DirectionAt(0), first.DirectionAt(.15f));
                // With y upwards, a positive cross product is a turn to the left: from heading
                // (-1, 0) to (0, -1) it is 1, which is against the clock.
                Assert.True(first.PointAt(0).Y > .35f && heading.X * later.Y - heading.Y * later.X > 0);
            }
        );

    [Fact]
    public void A_pattern_fills_the_square_one_way_and_lies_in_its_middle_the_other()
    {
        // The T is 400 wide and 800 high, so everything is divided by 800. Its width becomes .5
        // and is centred from .25 to .75, and the stem at 300 lands on (300 - 100) / 800 + .25 =
        // .5.
        var pattern = Letter.Read("T M300 900 V100\n  M100 900 H500")['T'].Pattern();

        Vector2[] ends = [pattern[0][0], pattern[0][^1], pattern[1][0], pattern[1][^1]];
        StrokeTests.AssertNear([new(.5f, 1), new(.5f, 0), new(.25f, 1), new(.75f, 1)], ends);
    }

    /// <summary>
    /// An indented line carries on the letter above it, as in the T of the pattern test, so the
    /// first table has nothing to carry on. The second writes one letter twice.
    /// </summary>
    [Theory]
    [InlineData("  M0 0 H9")]
    [InlineData("a M0 0 H9\na M0 0 V9")]
    [InlineData("a round")]
    [InlineData("a M0 0")]
    [InlineData("a M0 0 H9 H9")]
    [InlineData("a M0 0 H9 M0 5 H9")]
    [InlineData("a M0 0 A5 5 0 0 0 9 0")]
    public void A_miswritten_table_is_refused(string table) => Assert.Throws<FormatException>(() => Letter.Read(table));

    static void AssertForAll(Func<Letter, Func<Vector2, bool>, IEnumerable<Vector2>> faultyPlaces)
    {
        using var font = new SKFont(Bold, FontSize);
        List<string> faults = [];
        foreach (var letter in Letter.All.Values)
        {
            using var glyph = font.GetTextPath(letter.Character.ToString());
            // Scales the point up to the font size and turns y over, since Skia's y grows
            // downwards.
            var places = faultyPlaces(letter, point => glyph.Contains(point.X * FontSize, -point.Y * FontSize));
            // One place per letter is enough, and the lazy search stops there. AddRange runs it at
            // once, while the glyph's path is not yet disposed.
            faults.AddRange(places.Take(1).Select(place => $"{letter.Character} at {place * FontSize:F0}"));
        }
        Faults.None("Mend these letters", faults);
    }
}
