/*
 * Describes the pond as one shared Dressing, whose drawings all go onto a single sheet when the
 * class is first used. Look ties the drawing methods to the slots of the base class; what it
 * leaves out keeps the default there, such as the splash that makes IsAtSea true. The lower
 * methods paint around a local origin or straight in screen coordinates, depending on whether the
 * piece is placed later or fills the background. Several numbers occur both in Look and in a
 * drawing, and have to change together.
 */
using Corvanta.Look.Games.LetterChoir;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Frogs on lily pads under the full moon; an otter brings the picture. In the end they are princes.</summary>
sealed partial class Pond : Dressing
{
    const string Hollow = "#12333D";
    const string Moonlight = "#F3D58E";

    /// <summary>
    /// Static fields are set from top to bottom, so the sheet must stand before whatever is added
    /// to it, and the frog and the glow-worm before Look, which uses both.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("choir-pond");
    static readonly Puppet frog = SingerPuppets.Frog(sheet);
    static readonly Sprite glowWorm = sheet.Add("glow-worm", DrawGlowWorm, lift: 4);

    public static readonly Dressing Look = new Pond
    {
        Sheet = sheet,
        Scenery = sheet.Add("scenery", DrawScenery, area: AboveWater),
        Movers =
        [
            new(sheet.Add("glimmer", DrawGlimmer), Screen.Spot(960, 612), 1.6f) { Stretch = 1.16f },
            new(sheet.Add("reeds", c => ChoirParts.Reeds(c, 0, 0, .62f, "#2A6670")), Screen.Spot(130, 770), 2.6f)
            {
                // Sways from -2 to 2 degrees in 2.6 s and back. A swing also makes GivesWay true,
                // so the reeds answer a finger, while the glimmer, which only stretches, does not.
                Swing = 2,
            },
        ],
        Water = sheet.Add("water", DrawWater, area: WaterArea),
        Podium = sheet.Add("podium", c => Singers.LilyPad(c, 0, 10, .9f, Colour.Moss)),
        Shore = sheet.Add("shore", c => Wave(c, 1160, "#1B4852", 300, 60), area: ShoreArea),
        Hangings =
        [
            (glowWorm, Screen.Spot(340, -30)),
            (glowWorm, Screen.Spot(560, -130)),
            (glowWorm, Screen.Spot(1380, -90)),
            (glowWorm, Screen.Spot(1600, -10)),
        ],
        Singer = frog,
        SingerAt = Places.Step(0, -64),
        Seat = sheet.Add("pad", DrawPad, lift: 9),
        SeatFront = sheet.Add("lotus", DrawLotus),
        LetterAt = Places.Step(0, -26),
        Width = 2.3f,
        Silhouette = sheet.AddSilhouette(Hollow, glows: false, DrawBlock),
        Highlight = sheet.AddSilhouette(Hollow, glows: true, DrawBlock),
        Presenter = PresenterPuppets.Otter(sheet),
        PresenterAt = Screen.Spot(1610, 1138),
        PictureSize = 1.55f,
        ConductorWears = "coral party",
        SwellsToSing = false,
        Surprise = "hop",
        Lifted = null,
        PictureLeaves = Sounds.BoardDown,
    };

    static void DrawPad(SKCanvas c) => Singers.LilyPad(c, 0, -34, 1);

    static void DrawLotus(SKCanvas c)
    {
        Singers.Lotus(c, 0, -44, 1.1f, "");
        // The disc's middle, 26 below the origin, is also LetterAt; move one without the other and
        // the letter leaves its disc.
        GameParts.LetterDisc(c, "", 0, -26, 66);
    }

    /// <summary>
    /// Paints a whole block, back to front, for the silhouette and the highlight. The frog's -64
    /// repeats SingerAt, so that the outline fits the block put together from separate sprites.
    /// </summary>
    static void DrawBlock(SKCanvas c)
    {
        DrawPad(c);
        frog.Draw(c, 0, -64, 1, new Pose());
        DrawLotus(c);
    }

    /// <summary>
    /// Drawn downwards from the hook at the origin. The thread ends at 270, inside the body around
    /// 280, so no gap shows; a hook at -130 puts the light at 150 on the screen.
    /// </summary>
    static void DrawGlowWorm(SKCanvas c)
    {
        c.Thread(0, 0, 270);
        c.Cut(Oval(0, 280, 18), "#FFE9B0", 3);
        c.Cut(Oval(0, 280, 9), Colour.Marigold, 1, null, 0);
    }

    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#1F3F4A", "#3F7A6C", 560, Flecks(Colour.Sand, 70, 5, 8));
        c.Thread(880, -40, 60);
        c.Thread(1040, -40, 60);
        // Painted after its two threads, which end at 60, just within the disc: 80 to either side
        // of the middle its rim is at about 50. The glimmer in the water shares the x of 960.
        c.Cut(Oval(960, 250, 215), Moonlight, 10, Dots(Colour.Marigold, 22, 130, .35f));
        foreach (var (x, size) in new[] { (430, 1f), (620, .7f), (1300, .72f), (1480, 1.05f) })
            Props.Tree(c, x, 450, size, size < 1 ? "#3A7A6C" : "#2E6660", 1, "#3B3350");
        Backdrop.Hills(c, "#2F6A56", 10, 7, Leaves("#3F8064", 56, .4f), 420, 400, 430, 456, 464, 456, 430, 400, 420);
        Props.Mushroom(c, 170, 500, 1.25f, Colour.Coral);
        Props.Mushroom(c, 1760, 504, 1.35f, "#A85A78");
        Wave(c, 490, "#4A9190", 260, 30);
        c.LampGlow(Screen.Width, Screen.Height, .5f, .26f, .8f);
    }

    // The moon in the water.
    static void DrawGlimmer(SKCanvas c) =>
        c.Fill(Blob(-160, -92, 0, -100, 160, -92, 100, 8, 150, 108, 0, 168, -140, 108, -90, 8), Moonlight, .3f, 16);

    /// <summary>
    /// Goes from back to front, so each later wave lies over what floats behind it. The first edge
    /// is at 800 while the scenery is cut off at 850; an edge lower than that would uncover the
    /// cut.
    /// </summary>
    static void DrawWater(SKCanvas c)
    {
        Wave(c, 800, "#2F7378", 280, 150);
        Singers.LilyPad(c, 1500, 916, .4f, Colour.Moss);
        Singers.LilyPad(c, 380, 906, .46f, Colour.Leaf);
        Singers.Lotus(c, 380, 878, .34f, "");
        Wave(c, 968, "#235B64", 300, 40);
        ChoirParts.Reeds(c, 1860, 1230, 1.2f, "#173640", true);
    }

    static void Wave(SKCanvas c, float y, string colour, float length, float phase) =>
        Backdrop.WaveEdge(c, y, colour, length, 9, phase, 8, Prints.Ripples(Colour.Egg, 70, .3f));
}
