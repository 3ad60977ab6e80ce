/*
 * Describes the robot hall as one shared Dressing, with its drawings on a single sheet. Look fills
 * the slots that the common code reads, while the lift, wheels, levers and billboard are separate
 * fields, since the overrides in this class put them into the scene themselves. Water, Seat and
 * Podium stay empty, and dust as Spray makes IsAtSea false. The fields depend on their order:
 * sheet, then robot, then Look, because static fields are set from top to bottom.
 */
using Corvanta.Look.Games.LetterChoir;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Block robots come up by lift and leave on a belt. Robin conducts; the picture comes in a box.</summary>
sealed partial class RobotHall : Dressing
{
    const string Hollow = "#7B679A";
    /// <summary>
    /// Shared by the floor and, darkened, by the strip at the lower edge, so the two keep matching.
    /// </summary>
    const string Floor = "#5E4A74";

    static readonly Sheet sheet = Puppet.NewSheet("choir-robots");
    static readonly Puppet robot = SingerPuppets.Robot(sheet);

    public static readonly Sprite Lift = sheet.Add("lift", c => BlockRobot.Lift(c, 0, 250, 340, 250, n: 2));
    public static readonly Sprite[] Wheels =
    [
        sheet.Add("yellow wheel", c => BlockRobot.Wheel(c, 0, 0, Colour.Marigold, lift: 0), lift: 4),
        sheet.Add("pale wheel", c => BlockRobot.Wheel(c, 0, 0, Colour.Egg, lift: 0), lift: 4),
    ];
    /// <summary>
    /// The order counts: 0 is at rest and 1 is pulled, and a tap compares the sprite shown with the
    /// first to choose the next.
    /// </summary>
    public static readonly Sprite[] Levers =
    [
        sheet.Add("lever", c => BlockRobot.Lever(c, 0, 0, 1, -16)),
        sheet.Add("pulled lever", c => BlockRobot.Lever(c, 0, 0, 1, 24)),
    ];
    public static readonly Sprite Billboard = sheet.Add("billboard", DrawBillboard, lift: 10);

    public static readonly Dressing Look = new RobotHall
    {
        Sheet = sheet,
        Scenery = sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen),
        Movers =
        [
            Cog(960, 250, 200, 18, Tone(Colour.Lilac, .28f), 1),
            Cog(1250, 150, 115, 11, "#E9C9B8", -1),
            Cog(680, 150, 100, 10, Tone(Colour.Egg, .2f), -1),
            Cog(130, 470, 120, 11, "#E9C9B8", 1),
            Cog(1810, 450, 135, 12, Tone(Colour.Egg, .2f), -1),
            new(sheet.Add("toy blocks", c => Props.Blocks(c, 0, 0, .8f)), Screen.Spot(1740, 1124), 3) { Swing = 0.5f },
        ],
        Shore = sheet.Add(
            "edge",
            c => c.Cut(Box(-60, 1172, 2040, 80, 0), Tone(Floor, -.3f), 6, Stripes(Colour.Ink, 14, 60, 30, .4f)),
            area: ShoreArea
        ),
        Hangings =
        [
            (sheet.AddNote(Colour.Plum, 1, 220), Screen.Spot(380, -20)),
            (sheet.AddNote(Colour.Teal, 0, 250), Screen.Spot(1570, -20)),
        ],
        Singer = robot,
        SeatFront = sheet.Add("card", c => c.Cut(Poly(12, -82, -160, 82, -160, 80, -25, -80, -25), Colour.Cream, 4)),
        LetterAt = Places.Step(0, -96),
        Width = 2.05f,
        Silhouette = sheet.AddSilhouette(Hollow, glows: false, DrawBlock),
        Highlight = sheet.AddSilhouette(Hollow, glows: true, DrawBlock),
        Presenter = PresenterPuppets.PictureBox(sheet),
        PresenterAt = Screen.Spot(960, 1190),
        PictureSize = 2.1f,
        Shutter = sheet.Add(
            "shutter",
            c => c.Cut(Box(-140, -6, 280, 264, 12), Colour.Marigold, 3, Stripes(Colour.Kraft, 6, 30, 90, .7f))
        ),
        Conductor = Robin.Front,
        ConductorSize = 0.72f,
        BatonAt = Places.Step(0, 22),
        Spray = ParticleKind.Dust,
        BuildsInSeries = true,
        Hiders = 2,
        PictureLeaves = Sounds.LargeBoxDown,
    };

    // One tooth a beat, so that they mesh.
    static Mover Cog(float x, float y, float radius, int teeth, string colour, int turns) =>
        new(
            sheet.Add($"cog {radius}", c => GameParts.Cog(c, 0, 0, radius, teeth, colour, lift: 0), lift: 8),
            Screen.Spot(x, y),
            2 * teeth * Tune.SecondsPerBeat
        )
        {
            // A turn lasts two beats a tooth, 36 for 18 teeth and 22 for 11, so neighbours pass
            // teeth at the same rate. They must also turn opposite ways: the middle cog has 1,
            // those beside it -1. The radius alone names the sprite, so another cog of the same
            // radius would need a different name.
            Turns = turns,
        };

    /// <summary>
    /// The robot alone makes the outline, as there is no seat; it stands at the origin because
    /// SingerAt is left at zero.
    /// </summary>
    static void DrawBlock(SKCanvas c) => robot.Draw(c, 0, 0, 1, new Pose());

    static void DrawBillboard(SKCanvas c)
    {
        // The threads reach 300 above the middle. With the board at rest at 190 they end at -110,
        // beyond the upper edge of the screen.
        c.Thread(-220, -300, -80);
        c.Thread(220, -300, -80);
        c.Cut(Poly(18, -310, -100, 310, -104, 304, 104, -306, 100), Colour.Teal, 10, Dots(Colour.Egg, 4, 36, .4f));
        foreach (var (x, radius) in new[] { (-180, 62), (0, 84), (180, 62) })
            c.Cut(Star(x, 4, radius), x == 0 ? Colour.Marigold : Colour.Cream, 5);
    }

    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#C3B2D6", "#D8C8DE", 900, Prints.PegHoles());
        c.Cut(
            Box(-20, 880, 1960, 340, 0),
            Floor,
            10,
            Both(Stripes(Colour.Ink, 4, 150, 0, .25f), Flecks(Colour.Lilac, 60, 5, 2))
        );
        // Covers the seam where the wall meets the floor at 880, from 868 to 892.
        c.Cut(Box(-20, 868, 1960, 24, 4), Colour.Cream, 6);
        // Drawn without wheels, because Enliven adds them as separate sprites that can turn and be
        // pushed. Their row at 786 has to move along with the belt.
        BlockRobot.Belt(c, 960, 746, 2040, 940, wheels: false);
        c.LampGlow(Screen.Width, Screen.Height, .34f, .2f, .85f);
    }
}
