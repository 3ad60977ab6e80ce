/*
 * Checks what Handwriting makes of drawn strokes, both the plain patterns and shaky copies of
 * them. The patterns of letters, digits and shapes lie in one dictionary by name, and the tests
 * cut, shift, scale or join them, or hand them to SmallHand to be written badly. Read is given a
 * drawing as a whole, ReadLatest one whose last strokes may stand over older ones. Some tests
 * expect an exact reading, while Measure, ShareRead and the test of missing thirds count over many
 * drawings and give a share. Seeds come from the character or number, so the same drawings return
 * on a rerun.
 */
using Corvanta.Look.Strokes;

namespace Corvanta.Kit.Tests;

public sealed class HandwritingTests(ITestOutputHelper output)
{
    // What nobody can tell apart by its shape alone.
    static readonly string[] alike =
    [
        "c C",
        "k K",
        "o O 0",
        "p P",
        "s S",
        "u U",
        "v V",
        "w W",
        "x X",
        "z Z",
        "l I 1",
        "circle oval",
        "square rectangle",
    ];

    /// <summary>
    /// The key is the character itself or the name of the shape. Two equal keys make ToDictionary
    /// throw, which fails the whole class because the field is static. KindOf sorts by the length
    /// of these keys, so a shape needs a name of more than one character.
    /// </summary>
    static readonly Dictionary<string, Vector2[][]> patterns = Letter
        .All.Values.Select(letter => (Name: $"{letter.Character}", Lines: letter.Pattern()))
        .Concat(Shape.All.Values.Select(shape => (shape.Name, Lines: shape.Pattern())))
        .ToDictionary(pattern => pattern.Name, pattern => pattern.Lines);

    [Theory]
    [InlineData("letters")]
    [InlineData("digits")]
    [InlineData("shapes")]
    public void What_small_children_write_is_read(string kind)
    {
        // For the ten digits this makes 100 drawings, of which at most 5 may be misread. Each is
        // also held against 3 other digits, so at most 6 of those 300 questions may be answered
        // with yes.
        var (right, others, _) = Measure(kind, writings: 10);

        Assert.InRange(right, 0.95, 1);
        Assert.InRange(others, 0, 0.02);
    }

    /// <summary>Then nobody takes it apart to find in it what was asked for.</summary>
    [Theory]
    [InlineData("4", "1")]
    [InlineData("7", "1")]
    [InlineData("5", "7")]
    public void A_whole_digit_is_read_as_itself(string written, string wanted) =>
        Assert.Equal(new Reading(written, false, IsOther: true), Handwriting.Read(patterns[written], wanted));

    [Theory]
    [InlineData("0")]
    [InlineData("3")]
    [InlineData("7")]
    public void A_plain_stroke_is_a_1_whatever_was_asked(string wanted) =>
        Assert.Equal("1", Handwriting.Read(patterns["l"], wanted).Text);

    /// <summary>Who is told that it should be another letter writes that right over the wrong one.</summary>
    [Theory]
    [InlineData("abcdefghijklmnopqrstuvwxyz")]
    [InlineData("0123456789")]
    [InlineData("BbAaEeGgHhQqRr")]
    public void What_is_written_over_something_else_counts_alone(string characters)
    {
        // The points carry no time, so the order in the list alone tells what is newer: the wrong
        // character goes first, the wanted one last, both in the same place and size. Ten digits
        // make 90 ordered pairs, and a failure names each refused one, as "3 over 8".
        var refused =
            from before in characters
            from wanted in characters
            where before != wanted
            where !Handwriting.ReadLatest([.. patterns[$"{before}"], .. patterns[$"{wanted}"]], $"{wanted}").IsRight
            select $"{wanted} over {before}";

        Assert.Empty(refused);
    }

    /// <summary>Nor is it a new beginning beside what was wrong.</summary>
    [Theory]
    [InlineData("1")]
    [InlineData("l")]
    [InlineData("o")]
    [InlineData("i")]
    public void A_tap_that_slips_is_no_letter_and_a_small_letter_is_one(string wanted)
    {
        const float shortest = 0.2f;
        // The pattern shrinks to a twentieth for the slip and to a half for the small letter, on
        // either side of the limit of 0.2.
        var (wrong, tap, small) = (patterns["8"], Sized(0.05f), Sized(0.5f));

        Assert.False(Handwriting.ReadLatest([.. wrong, .. tap], wanted, shortest).IsRight);
        // A slip alone gives the empty reading, not a wrong one. In the next check the same slip
        // comes before a real letter and must not spoil it.
        Assert.Equal(default, Handwriting.ReadLatest(tap, wanted, shortest));
        Assert.Equal(new Reading(wanted, true), Handwriting.ReadLatest([.. tap, .. small], wanted, shortest));

        // Scaling is about the origin, so the strokes also draw closer to that corner and do not
        // stay in the middle of the 8.
        Vector2[][] Sized(float size) =>
            Array.ConvertAll(patterns[wanted], line => Array.ConvertAll(line, place => place * size));
    }

    [Theory]
    [InlineData("4")]
    [InlineData("5")]
    [InlineData("t")]
    [InlineData("p")]
    [InlineData("i")]
    [InlineData("A")]
    public void Whoever_has_still_a_stroke_to_write_is_not_done(string wanted)
    {
        var whole = patterns[wanted];

        // Cuts the pattern after its first stroke, after its second and so on, but leaves out the
        // full count: three strokes are tried with one and with two. The whole is checked below,
        // where it has to be right.
        Assert.All(
            Enumerable.Range(1, whole.Length - 1),
            strokes => Assert.True(Handwriting.Read(whole[..strokes], wanted).IsUnfinished)
        );
        Assert.Equal(new Reading(wanted, true), Handwriting.Read(whole, wanted));
    }

    [Fact]
    public void Nothing_whole_is_taken_apart()
    {
        // Read sees the whole and refuses it, so ReadLatest must not accept it by looking at its
        // last strokes only. With a 4 written and a 1 wanted, for instance, no single stroke of
        // the 4 may pass as the 1.
        var mistaken =
            from written in patterns.Keys
            from wanted in patterns.Keys
            where KindOf(written) == KindOf(wanted) && !Handwriting.Read(patterns[written], wanted).IsRight
            where Handwriting.ReadLatest(patterns[written], wanted).IsRight
            select $"{written} for {wanted}";

        Assert.Empty(mistaken);
    }

    [Fact]
    public void Nothing_that_is_written_well_is_taken_for_something_else()
    {
        // Pairs from the alike sets are left out, since their shapes cannot decide between them.
        // Kinds are not mixed either, so an o is never held against a 0 or a circle here.
        var mistaken =
            from written in patterns.Keys
            from wanted in patterns.Keys
            where written != wanted && KindOf(written) == KindOf(wanted) && !AreAlike(written, wanted)
            where Handwriting.Read(patterns[written], wanted).IsRight
            select $"{written} for {wanted}";

        Assert.Empty(mistaken);
    }

    [Theory]
    [InlineData(1, 1, "0")]
    [InlineData(2, 1, "0")]
    [InlineData(4, 1, "")]
    [InlineData(4, 0.2f, "")]
    public void Who_goes_round_and_round_has_written_nothing(int rounds, float inwards, string text)
    {
        // Each round has 40 steps, and one more point closes the last: 41 points for one round,
        // 161 for four. The factor shrinks evenly from 1 to inwards, so 0.2 makes a spiral that
        // ends at a fifth of its size.
        var scribble = Enumerable
            .Range(0, 40 * rounds + 1)
            .Select(step =>
            {
                var (sin, cos) = MathF.SinCos(step * MathF.Tau / 40);
                return new Vector2(0.7f * sin, cos) * float.Lerp(1, inwards, step / (40f * rounds));
            })
            .ToList();

        foreach (var wanted in (string[])["0", "9", "6"])
            Assert.Equal(text, Handwriting.Read([scribble], wanted).Text);
    }

    /// <summary>In the square from 0 to 100, corner by corner.</summary>
    [Theory]
    [InlineData("0", "10 90 10 40 30 5 60 5 80 40 80 90")]
    [InlineData("1", "20 85 45 95", "20 5 70 5")]
    [InlineData("1", "20 85 45 95 45 70")]
    [InlineData("1", "45 95 40 5 55 95 35 5 60 90")]
    [InlineData("4", "60 95 10 30", "60 85 60 5")]
    public void What_lacks_a_piece_or_is_scribbled_is_no_digit(string wanted, params string[] strokes)
    {
        var lines = Array.ConvertAll(strokes, Draw);

        // Being right is allowed as long as the reading also says that something is still missing;
        // only a finished, right digit fails.
        Assert.False(Handwriting.Read(lines, wanted) is { IsRight: true, IsUnfinished: false });

        static Vector2[] Draw(string corners)
        {
            // The numbers are taken in pairs as x and y, then the line gets 41 points at equal
            // distances. "20 5 70 5" is 50 long, so a point falls on every 1.25.
            var line = new MeasuredLine(
                corners.Split(' ').Select(float.Parse).Chunk(2).Select(place => new Vector2(place[0], place[1]))
            );
            return [.. Enumerable.Range(0, 41).Select(i => line.At(line.Length * i / 40))];
        }
    }

    /// <summary>Prints how often a digit is taken for whole although a third of its line is missing somewhere.</summary>
    [Fact]
    public void Most_digits_that_lack_a_third_are_not_taken_for_whole()
    {
        const int writings = 6;
        const float third = 1 / 3f;
        var (taken, all) = (0, 0);
        foreach (var digit in "0123456789".Select(digit => $"{digit}"))
        {
            var hand = new SmallHand(seed: digit[0]);
            // The gap begins at 0, 1/6, 1/3, 1/2 and 2/3. The next start, 5/6, would run past the
            // end and is stopped by the inner condition, whose 1.01 leaves room for rounding at
            // 2/3 + 1/3. Five gaps, 6 writings and ten digits make 300 drawings.
            for (var gap = 0f; gap < 1; gap += (1 - third) / 4)
            for (var i = 0; i < writings && gap + third < 1.01f; i++, all++)
                taken += IsTaken(hand.Write(digit, [.. WithoutPiece(patterns[digit], gap, gap + third)])) ? 1 : 0;

            bool IsTaken(List<List<Vector2>> drawing) =>
                Handwriting.Read(drawing, digit) is { IsRight: true, IsUnfinished: false };
        }

        output.WriteLine($"{(double)taken / all:0 %}");
        Assert.InRange((double)taken / all, 0, 0.3);
    }

    /// <summary>Prints the table of the kit's README on writing.</summary>
    [Fact(Explicit = true)]
    public void The_whole_table()
    {
        foreach (var kind in new[] { "letters", "digits", "shapes" })
        {
            var (right, others, time) = Measure(kind, writings: 200);
            output.WriteLine($"| {kind} | {right:0.0 %} | {others:0.00 %} | {time.TotalMilliseconds:0.0} ms |");
            Assert.InRange(right, 0.95, 1);
        }
    }

    /// <summary>Prints the table of digits and whole numbers, by how shakily they are written.</summary>
    [Theory(Explicit = true)]
    [InlineData(1, 0.99)]
    [InlineData(2, 0.95)]
    [InlineData(3, 0.8)]
    public void Digits_and_numbers_of_a_shaky_hand(float shakiness, double least)
    {
        // Only the share of single digits has to reach the least; that of the numbers from 10 to
        // 99 is just printed.
        var digits = ShareRead(Enumerable.Range(0, 10), shakiness);
        var numbers = ShareRead(Enumerable.Range(10, 90), shakiness);

        output.WriteLine($"| {shakiness} | {digits:0.0 %} | {numbers:0.0 %} |");
        Assert.InRange(digits, least, 1);
    }

    [Theory]
    [InlineData("b", "b", "b", true)]
    [InlineData("b", "B", "b", false)]
    [InlineData("b", "d", "b", false)]
    [InlineData("s", "S", "S", true)]
    [InlineData("l", "1", "1", true)]
    [InlineData("12", "12", "12", true)]
    [InlineData("12", "21", "12", false)]
    [InlineData("17", "12", "17", false)]
    [InlineData("", "a", null, false)]
    [InlineData("a", "&", null, false)]
    public void Only_what_was_asked_for_is_right(string written, string wanted, string? text, bool isRight)
    {
        // Characters stand 0.9 apart, so the 2 of "12" begins at 0.9. An empty text gives no
        // strokes at all, for which the expected text is null.
        var lines = written.SelectMany((letter, i) => MoveRight(patterns[$"{letter}"], 0.9f * i)).ToList();

        var reading = Handwriting.Read(lines, wanted);

        Assert.Equal((text, isRight), (reading.Text, reading.IsRight));
    }

    /// <summary>
    /// An s already counts as the S that was asked for, so it is not reported as the other case,
    /// unlike b and B.
    /// </summary>
    [Theory]
    [InlineData("b", "B", true)]
    [InlineData("B", "b", true)]
    [InlineData("d", "b", false)]
    [InlineData("s", "S", false)]
    public void The_other_case_is_told_from_another_letter(string written, string wanted, bool isOtherCase) =>
        Assert.Equal(isOtherCase, Handwriting.Read(patterns[written], wanted).IsOtherCaseOf(wanted));

    [Theory]
    [InlineData(1, 0, true)]
    [InlineData(0.85f, 0.1f, true)]
    [InlineData(0.3f, 0, false)]
    [InlineData(0.3f, 0.7f, false)]
    public void In_a_fixed_area_a_letter_has_to_fill_it(float size, float corner, bool isRight)
    {
        // Size 0.3 at corner 0.7 puts the b between 0.7 and 1. The same lines are read twice:
        // without the fixed area, size and place must not matter.
        var lines = Array.ConvertAll(
            patterns["b"],
            line => Array.ConvertAll(line, place => place * size + new Vector2(corner))
        );

        Assert.Equal(isRight, Handwriting.Read(lines, "b", fixedArea: true).IsRight);
        Assert.True(Handwriting.Read(lines, "b").IsRight);
    }

    static double ShareRead(IEnumerable<int> numbers, float shakiness)
    {
        const int writings = 60;
        // Each number is its own seed and is written 60 times by one hand. The counts are averaged
        // first and divided by 60 at the end.
        var shares = numbers.Select(number =>
        {
            var (text, hand) = ($"{number}", new SmallHand(number, shakiness));
            Vector2[][] lines = [.. text.SelectMany((digit, i) => MoveRight(patterns[$"{digit}"], 0.9f * i))];
            return Enumerable.Range(0, writings).Count(_ => Handwriting.Read(hand.Write(text, lines), text).IsRight);
        });
        return shares.Average() / writings;
    }

    // From one share of the whole line to the other.
    static IEnumerable<Vector2[]> WithoutPiece(Vector2[][] lines, float from, float to)
    {
        const int dots = 120;
        var measured = Array.ConvertAll(lines, line => new MeasuredLine(line));
        var (all, begun) = (measured.Sum(line => line.Length), 0f);
        foreach (var line in measured)
        {
            // ToLookup runs at once, while begun still holds the length of the lines before this
            // one; a lazy grouping would see it already moved on. A gap inside a line leaves two
            // groups, before and after, which become two strokes. Groups of a single point are
            // dropped.
            var left = Enumerable.Range(0, dots + 1).Select(i => line.Length * i / dots).ToLookup(IsBefore);
            foreach (var piece in left.Where(piece => piece.Key != 0 && piece.Count() > 1))
                yield return [.. piece.Select(line.At)];
            begun += line.Length;
        }

        int IsBefore(float distance) =>
            (begun + distance) / all < from ? -1
            : (begun + distance) / all > to ? 1
            : 0;
    }

    static IEnumerable<Vector2[]> MoveRight(Vector2[][] lines, float by) =>
        lines.Select(line => Array.ConvertAll(line, place => place + new Vector2(by, 0)));

    /// <summary>
    /// Meant for keys of the patterns: a number such as "12" would count as a shape.
    /// </summary>
    static string KindOf(string name) =>
        name.Length > 1 ? "shapes"
        : char.IsDigit(name[0]) ? "digits"
        : "letters";

    /// <summary>
    /// Splitting compares whole names, so "o" does not match the "oval" in another set.
    /// </summary>
    static bool AreAlike(string one, string other) =>
        Array.Exists(alike, set => set.Split(' ') is var names && names.Contains(one) && names.Contains(other));

    // How often it is right at first sight, how often another of its kind is taken for it, and the time for one reading.
    static (double Right, double Others, TimeSpan Time) Measure(string kind, int writings)
    {
        var (right, others, asked, time) = (0, 0, 0, TimeSpan.Zero);
        var names = patterns.Keys.Where(name => KindOf(name) == kind).ToList();
        foreach (var name in names)
        {
            var hand = new SmallHand(seed: name[0]);
            // May not be empty, or the remainder below divides by zero.
            var strangers = names.FindAll(other => other != name && !AreAlike(other, name));
            for (var i = 0; i < writings; i++)
            {
                var drawing = hand.Write(name, patterns[name]);
                // Only the first reading is timed, neither the writing nor the questions about
                // strangers.
                var begin = TimeProvider.System.GetTimestamp();
                right += Handwriting.Read(drawing, name) is { IsRight: true, IsUnfinished: false } ? 1 : 0;
                time += TimeProvider.System.GetElapsedTime(begin);
                // Goes on where the last writing stopped: 0 to 2, then 3 to 5, and round again.
                // Nine strangers are thus all asked after three writings.
                for (var turn = 3 * i; turn < 3 * i + 3; turn++, asked++)
                    others += Handwriting.Read(drawing, strangers[turn % strangers.Count]).IsRight ? 1 : 0;
            }
        }
        var all = writings * names.Count;
        return ((double)right / all, (double)others / asked, time / all);
    }
}
