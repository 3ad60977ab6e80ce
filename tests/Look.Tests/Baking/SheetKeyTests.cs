/*
 * Checks that the key of a sheet changes with whatever its drawings reach and with nothing else.
 * Each entry pairs two drawings that differ in what its name tells, and KeyOf puts each into a
 * sheet to get its key. Before and After supply the two states of code and data outside the
 * lambdas.
 */
namespace Corvanta.Look.Tests;

public sealed class SheetKeyTests
{
    /// <summary>
    /// Even the pair "nothing" consists of two lambdas that call two types, so the key must not
    /// depend on where equal code stands.
    /// </summary>
    static readonly Dictionary<string, (Action<SKCanvas> Before, Action<SKCanvas> After)> edits = new()
    {
        ["nothing"] = (c => Twice(() => Before.Plain(c)), c => Twice(() => After.Plain(c))),
        ["a number"] = (c => c.Scale(5), c => c.Scale(6)),
        ["a colour"] = (c => c.DrawColor(Craft.Rgb("#E25A3E")), c => c.DrawColor(Craft.Rgb("#2F8B8B"))),
        ["an overload"] = (c => c.Scale(MathF.Round(2.5f)), c => c.Scale(MathF.Round(2.5f, default(MidpointRounding)))),
        ["a captured number"] = (Scaled(5), Scaled(6)),
        ["a captured drawing"] = (Framed(c => c.Scale(5)), Framed(c => c.Scale(6))),
        ["a captured object"] = (new Brush { Widths = [1, 5] }.Paint, new Brush { Widths = [1, 6] }.Paint),
        ["a far call"] = (c => Twice(() => Before.Turn(c)), c => Twice(() => After.Turn(c))),
        ["which of two is called"] = (c => Before.Choose(c), c => After.Choose(c)),
        ["a table"] = (c => c.Scale(Before.Steps[2]), c => c.Scale(After.Steps[2])),
        ["a list that a neighbour fills"] = (c => c.Scale(Before.Filled[0]), c => c.Scale(After.Filled[0])),
        ["an override"] = (c => c.Scale(Before.Shape.Size), c => c.Scale(After.Shape.Size)),
        ["a type argument"] = (c => c.Scale(SizeOf<Before.Small>()), c => c.Scale(SizeOf<After.Small>())),
        ["an iterator"] = (c => c.Scale(Before.Sizes().Last()), c => c.Scale(After.Sizes().Last())),
        ["a value's name"] = (c => Sticker(c, default(Before.Mood)), c => Sticker(c, default(After.Mood))),
    };

    public static TheoryData<string> Edits => [.. edits.Keys];

    [Theory]
    [MemberData(nameof(Edits))]
    public void A_sheet_is_baked_anew_only_after_an_edit_that_its_drawings_reach(string edit)
    {
        var (before, after) = edits[edit];

        // Checks both ways: an edit that the key misses fails, and so does a key that changes
        // without one.
        Assert.Equal(edit == "nothing", KeyOf(before) == KeyOf(after));
    }

    static string KeyOf(Action<SKCanvas> drawing)
    {
        // Both sheets and drawings bear the same names, so different keys can come from the
        // delegate alone.
        var sheet = new Sheet("edited");
        sheet.Add("drawing", drawing);
        return SheetKey.Of(sheet);
    }

    static void Twice(Action draw)
    {
        draw();
        draw();
    }

    /// <summary>
    /// The code is the same for 5 and 6; the number is found in what the lambda captured.
    /// </summary>
    static Action<SKCanvas> Scaled(float size) => c => c.Scale(size);

    /// <summary>
    /// What is captured here is a delegate, so the key has to follow it into its own code.
    /// </summary>
    static Action<SKCanvas> Framed(Action<SKCanvas> draw) => c => Twice(() => draw(c));

    static float SizeOf<T>()
        where T : ISized, new() => new T().Size;

    /// <summary>
    /// The text is what formatting the value gives, so renaming an enum member changes the picture
    /// though its number stays.
    /// </summary>
    static void Sticker<T>(SKCanvas c, T name) => c.Sticker($"{name}", 0, 0, 9);

    sealed class Brush
    {
        public required float[] Widths { get; init; }

        public void Paint(SKCanvas c) => c.Scale(Widths[1]);
    }
}
