using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>What the boards of all three games have.</summary>
static class BoardParts
{
    const float StartRadius = 104;

    public static readonly Sheet Sheet = new("code boards");

    public static readonly Sprite Asleep = Sheet.Add(
        "start asleep",
        c => GameParts.PlayButton(c, 0, 0, StartRadius, ready: false)
    );
    public static readonly Sprite Awake = Sheet.Add("start", c => GameParts.PlayButton(c, 0, 0, StartRadius));

    /// <summary>Behind a block that has been shown to be right.</summary>
    public static readonly Sprite Halo = Sheet.Add("halo", c => c.Cut(Star(0, 0, 118, 20, .86f, -84, 5), "#FFE6A8", 4));

    /// <summary>Over a place that calls.</summary>
    public static readonly Sprite Glow = Sheet.Add(
        "glow",
        c => c.Cut(Minus(Box(-98, -98, 196, 196, 26), Box(-80, -80, 160, 160, 16)), "#FFE6A8", 3)
    );
}
