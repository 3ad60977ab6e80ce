namespace Corvanta.Games.Words.Windows;

/// <summary>The windows of both streets, and who looks out of them.</summary>
static class WindowSprites
{
    public static readonly Sheet Sheet = new("word-windows");

    public static readonly IReadOnlyList<Design> Designs =
    [
        .. Enumerable.Range(0, WindowParts.Designs).Select(number => new Design(number)),
    ];
    public static readonly Sprite Pot = Sheet.Add("pot", WindowParts.Pot, lift: 4);
    public static readonly Sprite Card = Sheet.Add("card", WindowParts.Card, lift: 5);
    public static readonly Sprite Talk = Sheet.Add(
        "talk",
        c => GameParts.SpeechMark(c, 0, 0, 1.1f, Colour.Marigold),
        lift: 3
    );
    public static readonly Sprite Bubble = Sheet.Add("bubble", WindowParts.Bubble, lift: 8);

    /// <summary>
    /// Silent, and speaking. None is the picture of a word that is asked for here: a frog that says "hand" would be
    /// taken for the frog.
    /// </summary>
    public static readonly IReadOnlyList<(Sprite Silent, Sprite Speaking)> Neighbours =
    [
        .. new[] { 10, 4, 8, 13, 5, 15 }.Select(id =>
            (Bust($"neighbour {id}", id, "open", "smile"), Bust($"neighbour {id} speaks", id, "happy", "open"))
        ),
    ];

    static Sprite Bust(string name, int id, string eyes, string mouth) =>
        Sheet.Add(name, c => Folk.Bust(c, 0, 0, 1.25f, id, new Pose { Eyes = eyes, Mouth = mouth }));

    /// <summary>The sheets of one kind of window.</summary>
    public sealed class Design(int number)
    {
        public Sprite Glow { get; } = Sheet.Add($"glow {number}", c => WindowParts.Glow(c, number));
        public Sprite Frame { get; } = Sheet.Add($"frame {number}", c => WindowParts.Frame(c, number));
        public Sprite Sill { get; } = Sheet.Add($"sill {number}", c => WindowParts.Sill(c, number));
        public Sprite Left { get; } = Sheet.Add($"left {number}", c => WindowParts.Leaf(c, number, -1), lift: 5);
        public Sprite Right { get; } = Sheet.Add($"right {number}", c => WindowParts.Leaf(c, number, 1), lift: 5);
    }
}
