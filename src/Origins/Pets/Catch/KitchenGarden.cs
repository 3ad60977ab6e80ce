using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.CatchThePet;

/// <summary>The kitchen garden: what is drawn, and where everybody hides.</summary>
static class KitchenGarden
{
    /// <summary>The orders of who stands before all beds.</summary>
    public const int InFront = 100;
    const int BetweenRows = 20;

    const string Soil = "#8A4F55";

    public static readonly Sheet Sheet = new("kitchen garden") { Zoom = 1.2f };

    public static readonly Sprite Beds = Sheet.Add("beds", DrawBeds, area: Sheet.WholeScreen);
    public static readonly Sprite Corners = Sheet.Add("corners", DrawCorners, area: Sheet.WholeScreen);

    static readonly Hideout eggCabbage = Cabbage("egg cabbage", Colour.Egg);
    public static readonly Hideout GreenCabbage = Cabbage("green cabbage", Colour.Leaf);
    static readonly Hideout goldPumpkin = Pumpkin("gold pumpkin", Colour.Marigold);
    static readonly Hideout redPumpkin = Pumpkin("red pumpkin", Colour.Coral);
    static readonly Hideout pot = new(Sheet.Add("pot's place", DrawHollow), Sheet.Add("pot", DrawPot, lift: 8), Lip: 4)
    {
        IsLid = true,
        Rim = Sheet.Add("pot's rim", DrawPotsRim, lift: 4),
    };
    static readonly Hideout carrots = new(
        Sheet.Add("carrots' back", c => DrawGreens(c, -34)),
        Sheet.Add("carrots", DrawCarrots, lift: 5),
        Lip: 62
    );

    /// <summary>With their feet at the origin.</summary>
    public static readonly Sprite[] Pumpkins = [goldPumpkin.Front, redPumpkin.Front];

    /// <summary>Where the bunny runs to first.</summary>
    public static readonly Hideout Burrow = new(
        Sheet.Add("burrow", DrawBurrow),
        Sheet.Add("burrow's rim", DrawRim, lift: 5),
        Lip: 14
    );

    /// <summary>Back to front, with who lives there.</summary>
    public static readonly IReadOnlyList<(
        Hideout Hideout,
        Vector2 Foot,
        float Size,
        int Order,
        Sprite Dweller
    )> Places =
    [
        (eggCabbage, Screen.Spot(340, 660), 0.9f, BetweenRows, Dweller("hedgehog", Zoo.Hedgehog)),
        (carrots, Screen.Spot(780, 664), 0.9f, BetweenRows, Dweller("squirrel", Zoo.Squirrel)),
        (goldPumpkin, Screen.Spot(1210, 664), 0.9f, BetweenRows, Dweller("cat", Zoo.Cat)),
        (pot, Screen.Spot(1620, 668), 0.95f, BetweenRows, Dweller("mole", Zoo.Mole)),
        (redPumpkin, Screen.Spot(560, 900), 1.1f, 2 * BetweenRows, Dweller("badger", Zoo.Badger)),
        (GreenCabbage, Screen.Spot(1400, 906), 1.25f, 2 * BetweenRows, Dweller("otter", Zoo.Otter)),
    ];

    public static readonly Vector2 BurrowPlace = Screen.Spot(980, 1090);
    public const float BurrowSize = 1.2f;
    public const int BurrowOrder = 3 * BetweenRows;

    /// <summary>Between the beds, where the bunny dances before it notices anybody.</summary>
    public static readonly Vector2 Path = Screen.Spot(1000, 905);

    /// <summary>So near to the child that its feet are out of sight.</summary>
    public static readonly Vector2 Nearest = Screen.Spot(960, 1290);
    public static readonly Vector2 DanceFloor = Screen.Spot(960, 1120);
    public static readonly Vector2 BesideBeds = Screen.Spot(190, 1160);

    static Sprite Dweller(string name, Fur fur) =>
        Sheet.Add(name, c => c.OffTheGround(canvas => Zoo.Sit(canvas, 0, 0, 1, fur, t: 1)), lift: 4);

    static Hideout Cabbage(string name, string colour) =>
        new(
            Sheet.Add($"{name}'s heart", c => DrawHeart(c, colour)),
            Sheet.Add(name, c => DrawLeaves(c, colour), lift: 6),
            Lip: 44
        );

    static Hideout Pumpkin(string name, string colour) =>
        new(
            Sheet.Add($"{name}'s place", c => c.Ground(0, 0, 270)),
            Sheet.Add(name, c => DrawPumpkin(c, colour), lift: 6),
            Lip: 96
        );

    static void DrawBeds(SKCanvas c)
    {
        Backdrop.Sky(c, "#5FA9B0", "#F7E0AE", 640);
        Props.Cloud(c, 520, 180, .9f);
        Props.Cloud(c, 1500, 240, .75f);
        c.Torn(Backdrop.HillShape(200, 420, 640, 470, 1100, 400, 1500, 460, 1800, 400), "#B9CDB0", 9, 8);
        DrawFence(c);
        for (var row = 0; row < 3; row++)
        {
            var y = 560 + row * 210;
            c.Torn(
                Backdrop.HillShape(160, y + 10, 500, y - 16, 960, y + 6, 1400, y - 18, 1800, y + 8),
                Tone(Soil, -.08f * row),
                11,
                8,
                Furrows(y, row)
            );
        }
    }

    static void DrawFence(SKCanvas c)
    {
        c.Cut(Box(-20, 470, 1960, 26, 4), "#F0D9B0", 5);
        for (var board = 0; board < 20; board++)
        {
            var (x, top) = (board * 100, 396 + board % 3 * 6);
            c.Cut(
                Poly(5, x - 24, top, x + 4, top - 30, x + 32, top, x + 32, 580, x - 24, 580),
                board % 2 == 0 ? Colour.Cream : "#F4E2C0",
                6,
                Wood(Colour.Kraft, 9, .3f, up: true)
            );
        }
    }

    static Print Furrows(float y, int row) =>
        (c, _) =>
        {
            for (var i = 0; i < 26; i++)
                c.Ink(D($"M{i * 78 - 20 + row * 30} {y + 48 + i % 3 * 26} q18 -14 38 0"), Tone(Soil, .18f), 4, .5f);
        };

    static void DrawCorners(SKCanvas c) => Backdrop.LeafCorners(c, "#2B2A50", "#1F3F4A", "bl br", .6f);

    static void DrawLeaf(SKCanvas c, float x, float angle, float tone, float size, string colour)
    {
        using var _ = c.At(x, -10, size, angle);
        c.Cut(
            Leafy(0, -74, 54, 74, 9, 5),
            Tone(colour, tone),
            6,
            (canvas, _) =>
                canvas.Ink(
                    D("M0 0 V-128 M0 -40 L-30 -70 M0 -40 L30 -72 M0 -76 L-24 -104 M0 -76 L26 -104"),
                    Tone(colour, .55f),
                    4,
                    .7f
                )
        );
    }

    static void DrawHeart(SKCanvas c, string colour)
    {
        c.Ground(0, 0, 260);
        DrawLeaf(c, -34, -22, -.22f, 1.1f, colour);
        DrawLeaf(c, 34, 22, -.16f, 1.1f, colour);
        c.Cut(
            Oval(0, -62, 62, 54),
            Tone(colour, .3f),
            5,
            (canvas, _) => canvas.Ink(D("M-40 -90 Q0 -40 44 -94 M-50 -60 Q0 -20 52 -60"), Tone(colour, -.1f), 4, .5f)
        );
    }

    static void DrawLeaves(SKCanvas c, string colour)
    {
        DrawLeaf(c, -70, -56, .04f, .86f, colour);
        DrawLeaf(c, 70, 56, -.04f, .86f, colour);
        using (c.At(-28, 0, rot: -4))
            c.Cut(
                D("M-64 0 C-66 -56 -8 -74 22 -40 Q40 -16 34 4 Q-20 10 -64 0Z"),
                Tone(colour, .1f),
                5,
                Leaves(Tone(colour, .4f), 34, .5f)
            );
        c.Cut(
            D("M-14 4 C-14 -46 40 -66 78 -34 Q98 -14 92 2 Q40 12 -14 4Z"),
            Tone(colour, .2f),
            5,
            Leaves(Tone(colour, -.2f), 34, .35f)
        );
    }

    static void DrawPumpkin(SKCanvas c, string colour)
    {
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * 78, -70, 54, 66), Tone(colour, -.2f), 6);
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * 42, -72, 54, 74), Tone(colour, -.08f), 5);
        c.Cut(Oval(0, -72, 46, 78), colour, 5, Dots(Tone(colour, .3f), 3, 24, .5f));
        c.Cut(Strip(D("M0 -142 Q2 -172 24 -180"), 19), Colour.Moss, 4);
        using var _ = c.At(6, -146, rot: -78);
        c.Cut(Backdrop.LeafShape(76, 24), Colour.Leaf, 4);
    }

    static void DrawGreens(SKCanvas c, float y)
    {
        c.Ground(0, 0, 300);
        foreach (var x in (int[])[-92, 0, 92])
            for (var frond = -2; frond < 3; frond++)
                using (c.At(x, y, .44f, frond * 19))
                    Props.Fern(c, 0, 30, .9f, 0, frond % 2 == 0 ? Colour.Moss : Colour.Leaf, 6, 6);
    }

    static void DrawCarrots(SKCanvas c)
    {
        foreach (var x in (int[])[-92, 0, 92])
        {
            for (var frond = -1; frond < 2; frond++)
                using (c.At(x, -30, .34f, frond * 34))
                    Props.Fern(c, 0, 30, .9f, 0, Colour.Leaf, 6, 6);
            c.Cut(
                D($"M{x - 32} 2 Q{x - 34} -42 {x} -46 Q{x + 34} -42 {x + 32} 2 Q{x} 12 {x - 32} 2Z"),
                Tone(Colour.Coral, .14f),
                5
            );
            c.Ink(D($"M{x - 22} -18 h16 M{x + 6} -8 h16"), Tone(Colour.Coral, -.2f), 3.4f, .6f);
        }
    }

    static void DrawHollow(SKCanvas c)
    {
        c.Ground(0, 0, 230);
        c.Cut(Oval(0, -6, 84, 20), Tone(Soil, -.5f), 0);
    }

    static void DrawPotsRim(SKCanvas c) =>
        c.Cut(
            Blob(-134, 8, -104, -16, -50, -12, 6, -20, 58, -12, 106, -16, 136, 8, 60, 26, -60, 26),
            Tone(Soil, .16f),
            4
        );

    static void DrawPot(SKCanvas c)
    {
        c.Cut(
            Poly(8, -64, -150, 64, -150, 92, 0, -92, 0),
            Colour.Teal,
            8,
            Stripes(Tone(Colour.Teal, .35f), 12, 36, 90, .5f)
        );
        c.Cut(Box(-102, -34, 204, 38, 8), Tone(Colour.Teal, -.14f), 6);
        c.Cut(Oval(0, -150, 20, 6), "#432B45", 1);
    }

    static void DrawBurrow(SKCanvas c)
    {
        c.Cut(Blob(-150, 0, -120, -46, -50, -66, 40, -68, 118, -48, 150, 0, 0, 20), Tone(Soil, .12f), 6);
        c.Cut(Oval(0, -20, 104, 32), Tone(Soil, -.62f), 0);
    }

    static void DrawRim(SKCanvas c)
    {
        c.Cut(
            D(
                "M-150 2 C-128 -18 -112 -22 -104 -20 Q-70 12 0 12 Q70 12 104 -20 C116 -22 132 -16 150 2 Q70 44 0 42 Q-70 44 -150 2Z"
            ),
            Tone(Soil, .2f),
            5
        );
        foreach (var (x, y, size) in ((float, float, float)[])[(-96, 14, 11), (-30, 26, 8), (74, 20, 13)])
            c.Cut(Oval(x, y, size, size * .7f), Tone(Soil, .38f), 2);
    }
}

/// <summary>A plant or thing to hide in: what is behind who sits in it, and what in front.</summary>
/// <param name="Lip">So many pixels above its foot somebody in it comes into sight.</param>
sealed record Hideout(Sprite Back, Sprite Front, float Lip)
{
    /// <summary>Who looks out lifts it off the ground.</summary>
    public bool IsLid { get; init; }

    /// <summary>Earth that stays before who sits there when the lid goes up.</summary>
    public Sprite? Rim { get; init; }
}
