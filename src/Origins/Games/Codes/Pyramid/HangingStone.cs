using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Pyramid;

/// <summary>The stone on the crane: what there is of its number, and room for what the child carves.</summary>
sealed class HangingStone : Component
{
    const float Width = 640;
    const float Height = 460;
    const float DigitSize = 3.7f;
    const float HalfDigit = 1.24f;

    // A digit stands higher in its hollow than a text in its line.
    const float Low = -0.3f;

    public static readonly Sheet Sheet = new("hanging stone");

    static readonly Sprite stone = Sheet.Add("stone", DrawStone, lift: 18);

    readonly TextRenderer rest = new("", DigitSize) { Order = Desert.Crane + 2, Colour = "#7A4A3A" };

    public Carving Carving { get; } = new();

    /// <summary>A new block: the child carves what its row lacks.</summary>
    public void Take(BlockData data)
    {
        Object.LocalScale = Vector3.One;
        rest.Text = data.Rest;
        // What is missing stands beside what is there.
        var side =
            data.Rest == "" ? 0
            : data.TextToWriteIndex == 0 ? -1
            : 1;
        rest.Object.LocalPosition = new Vector3(-side * HalfDigit, Low, 0);
        Carving.MakeRoom(new Vector2(side * HalfDigit, Low), data.TextToWrite.Length);
        Carving.Expect(data.TextToWrite);
    }

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(stone) { Order = Desert.Crane });
        Object.Put("Rest", rest);
        Object.Put("Carving", Carving);
    }

    static void DrawStone(SKCanvas c)
    {
        const string sand = "#FBE9C2";
        foreach (var side in (int[])[-1, 1])
            c.Cut(
                Strip(D($"M{side * 230} {-Height / 2 + 20} L0 -340"), 12),
                Colour.Kraft,
                6,
                Stripes(Colour.Bark, 4, 11, 40, .6f)
            );
        c.Cut(Strip(D("M0 -340 V-760"), 12), Colour.Kraft, 6, Stripes(Colour.Bark, 4, 11, 40, .6f));
        c.Cut(Minus(Oval(0, -340, 32), Oval(0, -340, 15)), Colour.Coral, 6);
        c.Cut(
            Poly(
                16,
                -Width / 2,
                -Height / 2,
                Width / 2,
                -Height / 2 + 3,
                Width / 2 - 3,
                Height / 2,
                -Width / 2 + 3,
                Height / 2 - 2
            ),
            sand,
            0,
            Flecks(Tone(sand, -.22f), 30, 6)
        );
        c.Ink(D($"M{-Width * .46f} {Height * .4f} V{-Height * .42f} H{Width * .44f}"), Tone(sand, .55f), 5, .6f);
    }
}
