using Corvanta.Look.Games.SpaceRockets;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.BellsGame;

/// <summary>A landing place on Mars: saucers hang over it on threads, and Martians wait below.</summary>
static class Mars
{
    const float MartianSize = 1.2f;
    const float SaucerSize = 1.06f;
    const float BetweenSeats = 290 * SaucerSize;

    // Its rim hides the feet of those who sit in it, and not their words. It is higher at its ends.
    const float SeatBelowRim = 54;
    const float HigherAtEnds = 24;
    const string Rust = "#A9472F";

    public static readonly Sheet Sheet = new("martian-bells");

    public static readonly Sprite Landscape = Sheet.Add("landscape", DrawLandscape, area: Sheet.WholeScreen);
    public static readonly Sprite Moon = Sheet.Add("moon", DrawMoon, lift: 8);
    public static readonly Sprite Rocks = Sheet.Add("rocks", DrawRocks, area: new SKRect(0, 1000, 1920, 1200));
    public static readonly Sprite Ray = Sheet.Add("ray", DrawRay);
    public static readonly Sprite Thread = Sheet.Add("thread", c => c.Thread(0, -2200, 0));
    static readonly Sprite Label = Sheet.Add("label", DrawLabel, lift: 4);
    public static readonly Sprite Seat = Sheet.Add("seat", c => DrawSeat(c, glow: 0));
    public static readonly Sprite ShiningSeat = Sheet.Add("shining seat", c => DrawSeat(c, glow: 9));

    /// <summary>The far side and the near side of each saucer's hull.</summary>
    public static readonly (Sprite Back, Sprite Front)[] Hulls =
    [
        Hull("teal", Colour.Cream, Colour.Teal),
        Hull("plum", Colour.Egg, Colour.Plum),
        Hull("coral", Colour.Sand, Colour.Coral),
    ];

    public static readonly BellCut Martian = new(
        MartianSize,
        Stands: true,
        Label,
        LabelAt: new Vector2(0, 0.23f),
        Letters: 0.74f,
        Room: new Vector2(1.12f, 0.72f)
    );

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 MoonHook = Screen.Spot(330, -20);
    public static readonly Vector2 Platform = Screen.Spot(226, 1096);
    public static readonly Vector2 Berth = Screen.Spot(1100, 520);
    public static readonly Vector2 RightWings = Berth + new Vector2(15, 1);

    /// <summary>To where the conductor hurries after them, and from where he is fetched.</summary>
    public static readonly Vector2 Forgotten = Screen.Spot(960, 1096);
    public static readonly Vector2 AboveHim = Screen.Spot(960, 330);

    public static readonly Vector2 LeftWings = Berth - new Vector2(18, -3);

    /// <summary>Where those who may be taken along stand: in a row that is centred below the saucer.</summary>
    public static Vector2 Waiting(int number, int of) =>
        Screen.Spot(1100 + (number - (of - 1) / 2f) * (of > 4 ? 340 : 420), 1096 + number % 2 * 26);

    public const int MostOnCap = 1;

    /// <summary>On the cap of the conductor, or so many storeys higher.</summary>
    public static Vector2 OnCap(Vector2 cap, float storey) => cap + new Vector2(0, 0.5f + 2.05f * storey);

    /// <summary>A saucer hangs on two threads, so far from its middle.</summary>
    public const float ThreadAt = 2.9f;

    /// <summary>From the middle of a saucer.</summary>
    public static Vector2 SeatPlace(int number, int of)
    {
        var aside = number - (of - 1) / 2f;
        return new Vector2(aside * BetweenSeats, aside * aside * HigherAtEnds - SeatBelowRim) / Screen.PixelsPerUnit;
    }

    /// <summary>For the take-off all saucers hang beside one another.</summary>
    public static Vector2 InFleet(int number, int of) =>
        Screen.Spot(1000 + (number - (of - 1) / 2f) * 570, number % 2 == 0 ? 480 : 360);

    static (Sprite, Sprite) Hull(string name, string hull, string trim) =>
        (
            Sheet.Add($"{name} back", c => DrawScaled(c, () => MartianParts.SaucerBack(c, hull, trim)), lift: 9),
            Sheet.Add($"{name} front", c => DrawScaled(c, () => MartianParts.SaucerFront(c, hull, trim)), lift: 12)
        );

    static void DrawScaled(SKCanvas c, Action draw)
    {
        using var _ = c.At(0, 0, SaucerSize);
        draw();
    }

    static void DrawSeat(SKCanvas c, float glow) =>
        GameParts.Ghost(
            c,
            0,
            0,
            340,
            480,
            "#4B3058",
            k => MartianParts.Martian.Draw(k, 0, 0, MartianSize, new Pose { Costume = "2" }),
            glow,
            "#FFE9B0"
        );

    static void DrawLabel(SKCanvas c) => c.Cut(Poly(13, -76, -44, 76, -45, 74, 44, -74, 42), Colour.Cream, 4);

    // Down to the ground from a saucer as small as it is in the fleet.
    static void DrawRay(SKCanvas c)
    {
        foreach (var (top, foot) in new[] { (110, 470), (70, 330) })
            c.Fill(D($"M{-top} 20 H{top} L{foot} 1680 H{-foot}Z"), "#FFF4C2", .34f, 8);
    }

    static void DrawMoon(SKCanvas c)
    {
        c.Thread(0, -40, 230);
        c.Cut(Oval(0, 290, 62), "#FBEBCB", 8, Flecks(Colour.Kraft, 30, 10));
    }

    static void DrawRocks(SKCanvas c)
    {
        foreach (var (x, r, kind) in new[] { (-10f, 130f, 1), (1930f, 150f, 2) })
            c.Cut(
                Blob(x - r, 1240, x - r * .8f, 1120, x - r * .2f, 1060, x + r * .4f, 1100, x + r, 1240),
                "#4A2340",
                14,
                Flecks(Colour.Coral, 30, 6, kind)
            );
    }

    static void DrawLandscape(SKCanvas c)
    {
        Backdrop.Sky(c, "#F0A468", "#FCE3B2", 760, Flecks(Colour.Cream, 70, 5, 5));
        c.Thread(520, -40, 180);
        c.Cut(Oval(520, 206, 30), "#E9B79A", 6);
        Backdrop.Hills(c, "#E3A27C", 8, 8, null, 700, 560, 700, 640, 720, 600, 700, 540, 680);
        Backdrop.Hills(c, "#D07A55", 9, 8, Dots("#BC6443", 5, 60, .4f), 780, 800, 740, 790, 800, 760, 800, 770);
        DrawArch(c, 1700, 800, 1.1f);
        DrawArch(c, 130, 800, .9f);
        Backdrop.Hills(c, Rust, 13, 9, Flecks("#8E3527", 200, 8, 9), 960, 930, 912, 900, 900, 912, 930, 950);
        foreach (var (x, y, w) in new[] { (470f, 1010f, 150f), (1760f, 1010f, 170f), (980f, 985f, 120f) })
            RocketParts.Crater(c, x, y, w, "#8E3527");
    }

    static void DrawArch(SKCanvas c, float x, float y, float s)
    {
        const string Stone = "#C46C4C";
        using var _ = c.At(x, y, s);
        c.Cut(
            Minus(
                D(
                    "M-170 20 Q-120 -60 -130 -160 Q-130 -230 -40 -236 Q60 -250 130 -214 Q186 -180 150 -110 Q140 -40 190 20Z"
                ),
                D("M-70 40 Q-60 -30 -66 -90 Q-60 -150 10 -152 Q84 -150 80 -90 Q76 -20 96 40Z")
            ),
            Stone,
            8,
            Stripes(Tone(Stone, .16f), 13, 48, 87, .5f)
        );
    }
}
