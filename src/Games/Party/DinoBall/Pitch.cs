using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>The places of the game, whatever it looks like, and what every ball has.</summary>
static class Pitch
{
    public const float BallRadius = 1;

    public static readonly Sheet Sheet = new("ball pitch");

    public static readonly Sprite Glow = Sheet.Add(
        "glow",
        c => c.Cut(Star(0, 0, 168, 16, .84f, -84, 6), Colour.Cream, 4),
        lift: 3
    );
    public static readonly Sprite Tag = Sheet.Add("tag", c => c.Cut(Oval(0, 0, 96), Colour.Cream, 3), lift: 3);
    public static readonly Sprite Shade = Sheet.Add("shade", c => c.Ground(0, 0, 210));

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 Ring = Screen.Spot(960, 480);

    /// <summary>From the ring: the board above it, and the net below.</summary>
    public static readonly Vector2 Board = new(0, 1.82f);
    public static readonly Vector2 Net = new(0, -0.6f);

    public static readonly Vector2 Wings = new(5, 0);
    public static readonly Vector2[] Players = [Screen.Spot(268, 1120), Screen.Spot(1652, 1120)];
    public static readonly Vector2[] Rests = [Screen.Spot(670, 1000), Screen.Spot(1250, 1000)];

    /// <summary>Over the head of the player to the left, 0, or to the right.</summary>
    public static Vector2 Hands(int side) => Players[side] + 3 * Vector2.UnitY;

    /// <summary>Of board and balls together, and how wide a light falls on both.</summary>
    public static readonly Vector2 Middle = Screen.Spot(960, 640);
    public const float Light = 13;

    /// <summary>From the ground to the height at which a ball is as small as it gets.</summary>
    public const float FarUp = 8;

    /// <summary>On which the balls bounce.</summary>
    public static readonly float Ground = Screen.Spot(0, 1120).Y;
}
