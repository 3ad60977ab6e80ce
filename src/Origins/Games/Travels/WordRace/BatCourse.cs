using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>Up through the night between pointed roofs. Each gate is a storey of the great tower, with three lit windows.</summary>
static class BatCourse
{
    const string Night = "#2C3C70";
    const string Hedge = "#1F2D5A";
    const string Stone = "#5C6BA3";
    const float InGarage = 1.5f;
    const float InRace = 0.92f;

    static readonly Sheet sheet = new("word race night");

    public static readonly RaceLook Look = new("Bat")
    {
        Sheet = sheet,
        Ground = sheet.Add("sky", DrawSky, area: CourseParts.Stretch),
        Garage = sheet.Add("cave", DrawCave, area: Sheet.WholeScreen),
        Wall = sheet.Add("wall", c => CourseParts.DrawWall(c, Stone, "#7686BC")),
        Inside = sheet.Add("inside", c => CourseParts.DrawInside(c, "#F2BE68", "#C98A4E")),
        Finish = sheet.Add("finish", c => CourseParts.DrawFinish(c, Colour.Plum, Colour.Egg)),
        Racers = [.. Enumerable.Range(0, BatParts.Count).Select(Bat)],
        Tree = sheet.Add("roof", DrawRoof),
        Animal = sheet.Add("owl", DrawOwl),
        Puddle = sheet.Add("cloud", DrawCloud),
        Ramp = sheet.Add("wind", DrawWind),
        Cone = sheet.Add("lantern", DrawLantern),
        Beam = Screen.Spot(0, 330).Y,
        IsForReading = true,
    };

    static Entrant Bat(int bat)
    {
        var pose = new Pose { Eyes = "open", Mouth = "smile" };
        Sprite Body(string where, float size) =>
            sheet.Add(
                $"bat {bat} {where}",
                c =>
                {
                    using var _ = c.At(0, 0, size);
                    BatParts.DrawBody(c, bat, pose);
                }
            );
        Sprite Wing(string where, float size) =>
            sheet.Add(
                $"wing {bat} {where}",
                c =>
                {
                    using var _ = c.At(0, 0, size);
                    BatParts.DrawWing(c, bat);
                },
                lift: 6
            );
        return new(
            new(Body("in the cave", InGarage), Wing("in the cave", InGarage), ShoulderAt(InGarage)),
            new(Body("in the race", InRace), Wing("in the race", InRace), ShoulderAt(InRace))
        );
    }

    static Vector2 ShoulderAt(float size) =>
        size / 120 * new Vector2(BatParts.Shoulder.X, BatParts.Middle + BatParts.Shoulder.Y);

    // It meets its own mirror image at both ends.
    static void DrawSky(SKCanvas c)
    {
        c.Cut(Box(-200, -400, 2320, 2000, 0), Night, 0, null, 0, .6f);
        foreach (
            var (x, y, r) in new[]
            {
                (420f, 180f, 9f),
                (980f, 330f, 7f),
                (1500f, 560f, 10f),
                (620f, 760f, 8f),
                (1180f, 1010f, 9f),
            }
        )
            c.Cut(Star(x, y, r), "#C9D3EE", 1);
        foreach (var side in (int[])[-1, 1])
        {
            for (float y = -225; y < 1500; y += 150)
                c.Cut(Star(960 + side * CourseParts.Lane / 2, y, 15), Colour.Marigold, 2);
            c.Cut(CourseParts.Verge(side, from: 1100), Hedge, 6);
        }
    }

    static void DrawRoof(SKCanvas c)
    {
        c.Cut(Box(-62, -170, 124, 190, 6), "#43528A", 8, Prints.Bricks("#5C6BA3", 46, 24, .5f));
        c.Cut(Poly(6, 0, -310, 88, -160, -88, -160), Colour.Plum, 8, Stripes(Tone(Colour.Plum, .2f), 6, 26, 90, .5f));
        c.Hole(Arch(0, -50, 44, 74), "#F0B65C", 5);
    }

    static void DrawOwl(SKCanvas c)
    {
        c.Cut(Strip(D("M-120 0 Q0 -14 130 4"), 20), Colour.Bark, 6);
        c.Cut(
            Blob(0, -176, 66, -150, 70, -50, 0, -4, -70, -50, -66, -150),
            Colour.Kraft,
            7,
            Leaves(Colour.Bark, 26, .35f)
        );
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Poly(5, side * 22, -160, side * 66, -146, side * 60, -196), Colour.Kraft, 4);
            c.Cut(Oval(side * 28, -118, 28), Colour.Cream, 3);
            c.Fill(Oval(side * 26, -116, 13), Colour.Ink);
            c.Fill(Oval(side * 26 - 4, -121, 4), Colour.Cream);
        }
        c.Cut(Poly(3, -10, -100, 10, -100, 0, -78), Colour.Marigold, 2);
    }

    static void DrawCloud(SKCanvas c)
    {
        foreach (var (x, y, r) in new[] { (-380f, 0f, 90f), (-150f, -24f, 120f), (140f, -10f, 108f), (390f, 4f, 84f) })
            c.Cut(Leafy(x, y, r * 1.5f, r * .62f), "#8795C8", 4);
        c.Cut(Leafy(0, 26, 420, 48), "#A9B4DA", 3);
    }

    static void DrawWind(SKCanvas c)
    {
        foreach (var (x, y, length) in new[] { (-420f, 0f, 700f), (-180f, -60f, 640f), (-320f, -120f, 560f) })
            c.Cut(Strip(D($"M{x} {y} q{length / 4} -46 {length / 2} 0 t{length / 2} 0"), 17), Colour.Egg, 3);
    }

    static void DrawLantern(SKCanvas c)
    {
        c.Cut(Oval(0, -74, 58, 52), Colour.Coral, 6, Stripes(Colour.Marigold, 5, 22, 90, .8f));
        foreach (var y in (float[])[-126, -22])
            c.Cut(Box(-24, y - 7, 48, 14, 5), Colour.Marigold, 3);
        c.Cut(Strip(D("M0 -14 V18"), 9), Colour.Marigold, 2);
    }

    static void DrawCave(SKCanvas c)
    {
        Backdrop.Sky(c, "#1F2D5A", "#4A5C94", 1200);
        c.Cut(Oval(960, 560, 330), "#F3E3B8", 10);
        foreach (
            var (x, y, r) in new[] { (800f, 450f, 44f), (1080f, 700f, 60f), (880f, 740f, 30f), (1120f, 430f, 34f) }
        )
            c.Fill(Oval(x, y, r, r), "#D9C69C", .6f);
        c.Cut(
            Blob(-100, 900, 260, 860, 700, 930, 1200, 920, 1660, 850, 2040, 900, 2040, 1400, -100, 1400),
            "#33406F",
            12
        );
        c.Cut(Strip(D("M-40 306 Q500 340 960 320 T1960 312"), 46), Colour.Bark, 12, Wood(Colour.Ink, 11, .3f));
        foreach (var x in (float[])[210, 720, 1290, 1720])
            c.Cut(Leafy(x, 286, 74, 40), Colour.Pine, 7);
    }
}
