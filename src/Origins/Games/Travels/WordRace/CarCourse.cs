/*
 * Draws the scenery of the canyon course and gathers it in Look, the one member other code reads.
 * Building Look registers drawing functions with the shared sheet under a name and stores the
 * sprites that come back. The cars come from Cars.All, and the wall, inside and finish are
 * CourseParts drawings given this course's colours. Road and garage count pixels from the top left
 * corner, while the smaller things stand on y = 0 and rise into negative y.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>An ochre canyon with a violet road, and seven things from the kitchen and the toy box on wheels.</summary>
static class CarCourse
{
    const string Land = "#E2B25F";
    const string Asphalt = "#7A6C93";
    const string Brick = "#B3574A";

    /// <summary>
    /// Static fields are set in the order they are written, so this must stay above Look, whose
    /// initialiser already calls sheet.Add.
    /// </summary>
    static readonly Sheet sheet = new("word race canyon");

    public static readonly RaceLook Look = new("Car")
    {
        Sheet = sheet,
        Ground = sheet.Add("road", DrawRoad, area: CourseParts.Stretch),
        Garage = sheet.Add("garage", DrawGarage, area: Sheet.WholeScreen),
        Wall = sheet.Add("wall", c => CourseParts.DrawWall(c, Brick, "#CC7763")),
        Inside = sheet.Add("inside", c => CourseParts.DrawInside(c, "#3A2540", "#6C5688")),
        Finish = sheet.Add("finish", c => CourseParts.DrawFinish(c, Colour.Ink, Colour.Cream)),
        Racers = [.. Cars.All.Select(car => new Entrant(new(Waiting(car)), new(Racing(car))))],
        Tree = sheet.Add("tree", c => Props.Tree(c, 0, 0, 0.8f, "#D9743C", 0)),
        Animal = sheet.Add("sheep", DrawSheep),
        Puddle = sheet.Add("puddle", DrawPuddle),
        Ramp = sheet.Add("ramp", DrawRamp),
        Cone = sheet.Add("cone", DrawCone),
    };

    static Sprite Waiting(Car car) =>
        sheet.Add($"{car.Name} from the front", c => car.Draw(c, 1.5f, isFromBehind: false));

    static Sprite Racing(Car car) => sheet.Add($"{car.Name} from behind", c => car.Draw(c, 0.78f, isFromBehind: true));

    // It meets its own mirror image at both ends.
    static void DrawRoad(SKCanvas c)
    {
        // Land and road run far past the 0 to 1920 by -3 to 1203 area that is kept, so their cut
        // edges never show.
        c.Cut(Box(-200, -400, 2320, 2000, 0), Land, 0, null, 0, .6f);
        foreach (var (x, y, r) in new[] { (90f, 210f, 46f), (210f, 760f, 34f), (1800f, 420f, 40f), (1700f, 960f, 48f) })
            c.Cut(Leafy(x, y, r, r * .5f), Tone(Land, -.14f), 2);
        // Without a second argument the verge reaches in to the middle of the road, so the asphalt
        // must be laid after it. What stays visible is a strip of 46 pixels, give or take the
        // wave.
        foreach (var side in (int[])[-1, 1])
            c.Cut(CourseParts.Verge(side), Tone(Land, .4f), 5);
        c.Cut(Box(960 - CourseParts.Width / 2, -400, CourseParts.Width, 2000, 0), Asphalt, 4);
        // One dash ends at -117 + 84 = -33 and the next starts at 33, so y = 0 halves a gap. The
        // same happens at 1200 (1167 and 1233), which keeps the rhythm where two stretches meet.
        foreach (var side in (int[])[-1, 1])
            for (float y = -267; y < 1500; y += 150)
                c.Cut(Box(960 + side * CourseParts.Lane / 2 - 9, y, 18, 84, 6), Colour.Cream, 1.5f);
    }

    static void DrawPuddle(SKCanvas c)
    {
        c.Cut(Blob(-560, 0, -300, -62, 60, -44, 380, -70, 580, -6, 330, 54, -40, 40, -340, 60), "#8EC7DA", 1);
        c.Cut(Blob(-380, -6, -200, -34, -20, -10, -210, 12), Tone("#8EC7DA", .5f), 1);
    }

    /// <summary>
    /// Seven arrowheads point up, the way the race goes. The outermost reach x = 526, inside the
    /// board's narrower top edge at 560.
    /// </summary>
    static void DrawRamp(SKCanvas c)
    {
        c.Ground(0, 20, 1240);
        c.Cut(Poly(10, -600, 20, 600, 20, 560, -110, -560, -110), Colour.Marigold, 8);
        for (var x = -480; x <= 480; x += 160)
            c.Cut(Poly(5, x - 46, 0, x, -50, x + 46, 0, x + 46, -36, x, -86, x - 46, -36), Colour.Coral, 2);
    }

    static void DrawCone(SKCanvas c)
    {
        c.Ground(0, 0, 130, .4f);
        c.Cut(Box(-62, -20, 124, 24, 9), Tone(Colour.Coral, -.2f), 5);
        c.Cut(Poly(9, -12, -150, 12, -150, 44, -14, -44, -14), Colour.Coral, 6);
        // The band follows the cone's slant: at y = -76 the side is about 29 from the middle, just
        // where the band's lower corners lie.
        c.Cut(Poly(3, -20, -112, 20, -112, 29, -76, -29, -76), Colour.Cream, 2);
    }

    static void DrawSheep(SKCanvas c)
    {
        var dark = Tone(Colour.Ink, .2f);
        c.Scale(1.1f);
        c.Ground(0, 0, 150, .42f);
        foreach (var leg in (float[])[-40, -14, 22, 46])
            c.Cut(Strip(Line(leg, -34, leg, 0), 13), Colour.Ink, 3);
        c.Cut(Leafy(6, -76, 84, 62, 11, 4), Colour.Cream, 7, Dots(Colour.Sand, 6, 24, .7f));
        // From here on the head has its own x = 0. The shift is not taken back, so body and legs
        // have to be drawn before it.
        c.Translate(-60, 0);
        foreach (var side in (int[])[-1, 1])
            c.Cut(Move(Oval(0, 0, 24, 12), side * 40, -104, 1, side * 24), Tone(Colour.Ink, .25f), 3);
        c.Cut(Blob(0, -136, 32, -122, 36, -84, 18, -58, 0, -54, -18, -58, -36, -84, -32, -122), dark, 5);
        c.Cut(Leafy(0, -134, 34, 20, 7, 8), Colour.Cream, 4);
        foreach (var side in (int[])[-1, 1])
        {
            c.Fill(Oval(side * 16, -98, 9, 10), Colour.Cream);
            c.Fill(Oval(side * 16, -97, 5, 6), Colour.Ink);
            Faces.Blush(c, side * 26, -80, 8);
        }
        Faces.Lips(c, 0, -74, 8, "smile");
    }

    static void DrawGarage(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#2E5F69", 0, Stripes("#28545E", 4, 120, 90, .6f), 0, .6f);
        c.Cut(Box(-20, 150, 1960, 34, 4), Colour.Marigold, 6, Stripes("#2B2340", 26, 60, 45, .8f));
        // The beam ends at 1010, but the floor laid later covers it from 860 down.
        c.Fill(D("M840 150 L470 1010 H1450 L1080 150Z"), "#FFE6A8", .2f, 26);
        c.Thread(960, -40, 80);
        c.Cut(D("M838 168 Q850 66 960 60 Q1070 66 1082 168 Q960 146 838 168Z"), Colour.Coral, 13);
        c.Cut(Box(-20, 860, 1960, 400, 0), "#8C5A55", 10, Check("#C98F78", 150, .25f));
        // The dark oval sits 18 pixels lower than the next one, and that sliver gives the platform
        // its thickness.
        c.Cut(Oval(960, 1012, 430, 96), Colour.Ink, 12);
        c.Cut(Oval(960, 994, 430, 96), Colour.Marigold, 6);
        c.Cut(Oval(960, 990, 356, 72), Colour.Cream, 4);
    }
}
