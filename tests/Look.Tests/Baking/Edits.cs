/*
 * Two static classes offer members of the same names, so that drawings can reach the one or the
 * other. Plain and what it uses are equal in both; elsewhere a number, a call or a name differs,
 * sometimes only behind a member whose own text is the same, as with Turn, Shape and Count. An
 * edit to one class therefore has to keep its counterpart in mind.
 */
namespace Corvanta.Look.Tests;

interface ISized
{
    float Size { get; }
}

/// <summary>What the drawings of <see cref="SheetKeyTests"/> reach.</summary>
static class Before
{
    public static readonly float[] Steps = [1, 2, 5, 4];
    public static readonly List<int> Filled = [];
    public static readonly ISized Shape = new Round();
    /// <summary>
    /// Has to stand below Filled, as static fields are set in the order of the text. Count is 1 in
    /// both classes; only the number put into the list differs.
    /// </summary>
    public static readonly int Count = Fill(Filled);

    public static void Plain(SKCanvas c)
    {
        // Comes to Scale(8, 7), the 7 being read through Shade when the lambda runs.
        Action<float> stretch = size => c.Scale(size, Shade);
        stretch(Same[1]);
    }

    public static void Turn(SKCanvas c) => Turn(c, count: 1);

    public static void Choose(SKCanvas c)
    {
        Action left = () => c.Translate(-1, 0);
        Action right = () => c.Translate(1, 0);
        left();
        right();
        left();
    }

    public static IEnumerable<float> Sizes()
    {
        yield return 5;
    }

    static float Shade => Same[0];
    static readonly float[] Same = [7, 8];

    static void Turn(SKCanvas c, int count) => c.RotateDegrees(5 * count);

    static int Fill(List<int> list)
    {
        list.Add(5);
        return list.Count;
    }

    public enum Mood
    {
        Merry,
    }

    public struct Small : ISized
    {
        public readonly float Size => 5;
    }

    sealed class Round : ISized
    {
        public float Size => 5;
    }
}

/// <summary>The same after some edits. All is numbered anew by the newcomers on top, and only "Plain" is as it was.</summary>
static class After
{
    static readonly Action<SKCanvas> newcomer = c => c.Scale(9);

    /// <summary>
    /// Calls newcomer first, then scales by size.
    /// </summary>
    public static Action<SKCanvas> Another(float size) => newcomer + (c => c.Scale(size));

    public static readonly float[] Steps = [1, 2, 6, 4];
    public static readonly List<int> Filled = [];
    public static readonly ISized Shape = new Round();
    public static readonly int Count = Fill(Filled);

    public static void Plain(SKCanvas c)
    {
        Action<float> stretch = size => c.Scale(size, Shade);
        stretch(Same[1]);
    }

    public static void Turn(SKCanvas c) => Turn(c, count: 1);

    public static void Choose(SKCanvas c)
    {
        Action left = () => c.Translate(-1, 0);
        Action right = () => c.Translate(1, 0);
        left();
        right();
        // The lambdas are those of Before, and only this last call differs: the steps add up to 1
        // instead of -1.
        right();
    }

    public static IEnumerable<float> Sizes()
    {
        yield return 6;
    }

    static float Shade => Same[0];
    static readonly float[] Same = [7, 8];

    static void Turn(SKCanvas c, int count) => c.RotateDegrees(6 * count);

    static int Fill(List<int> list)
    {
        list.Add(6);
        return list.Count;
    }

    public enum Mood
    {
        /// <summary>
        /// Has the value 0 like Merry, so only the name differs.
        /// </summary>
        Glad,
    }

    public struct Small : ISized
    {
        public readonly float Size => 6;
    }

    sealed class Round : ISized
    {
        public float Size => 6;
    }
}
