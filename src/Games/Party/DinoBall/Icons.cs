using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>The badges of both looks.</summary>
static class Icons
{
    [BuiltIn("Game Icons/Dino Ball.png")]
    public static GameIcon DinoBall { get; } = new("Dino Ball", Colour.Coral, "#F4E3A8", DrawDinosaur);

    [BuiltIn("Game Icons/Moon Ball.png")]
    public static GameIcon MoonBall { get; } = new("Moon Ball", Colour.Egg, "#39427C", DrawCow);

    static void DrawDinosaur(SKCanvas c)
    {
        DinoPuppet.Spiky.Draw(c, 20, 164, .68f, Faces.Mood("happy", "open"));
        BallParts.Ball(c, 84, 84, 50, "", Colour.Coral);
    }

    static void DrawCow(SKCanvas c)
    {
        c.Cut(Oval(10, -10, 124), "#F7E2A8", 5);
        CowPuppet.Side.Draw(c, -30, 128, .58f, Faces.Mood("happy", "open"), tilt: -14);
    }
}
