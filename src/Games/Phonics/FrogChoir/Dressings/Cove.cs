using Corvanta.Look.Games.GameEndings;
using Corvanta.Look.Games.LetterChoir;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Octopus pirates float to a sandbank on barrels; their captain, a pelican, brings the picture.</summary>
sealed partial class Cove : Dressing
{
    const string Hollow = "#A9784C";

    static readonly Sheet sheet = Puppet.NewSheet("choir-cove");
    static readonly Puppet octopus = SingerPuppets.Octopus(sheet);
    static readonly Sprite cloud = sheet.Add("cloud", c => Props.Cloud(c, 0, 190, .8f, top: 0), lift: 9);

    public static readonly Sprite[] CrabSteps =
    [
        sheet.Add("crab left", c => Presenters.Crab(c, 0, 0, 1, step: 9)),
        sheet.Add("crab right", c => Presenters.Crab(c, 0, 0, 1, step: -9)),
    ];

    public static readonly Sprite Cask = sheet.Add(
        "cask",
        c => Singers.Barrel(c, 0, 0, 1.5f, "", hoop: Colour.Marigold)
    );

    public static readonly Sprite Treasure = sheet.Add(
        "treasure",
        c => Presenters.Chest(c, 0, 0, 1.5f, () => PartyParts.Cat(c, 0, -84, 1, Colour.Marigold))
    );

    public static readonly Dressing Look = new Cove
    {
        Sheet = sheet,
        Scenery = sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen),
        Movers =
        [
            new(sheet.Add("ship", DrawShip), Screen.Spot(1240, 352), 2.2f) { Swing = 2.2f, Drift = new(0.25f, 0.04f) },
            new(sheet.Add("palm", c => ChoirParts.Palm(c, 0, 0, .86f, -1)), Screen.Spot(1860, 640), 3) { Swing = 1.2f },
            new(sheet.Add("paper boat", DrawPaperBoat), Screen.Spot(430, 950), 1.9f)
            {
                Swing = 5,
                Drift = new(0.3f, 0.08f),
            },
        ],
        Podium = sheet.Add("plank", DrawPlank),
        Shore = sheet.Add("shore", c => Wave(c, 1156, "#26777C", 300, 160), area: ShoreArea),
        Hangings = [(cloud, Screen.Spot(480, -30)), (cloud, Screen.Spot(860, -100))],
        Singer = octopus,
        SingerAt = Places.Step(0, -196),
        Seat = sheet.Add("barrel", c => Singers.Barrel(c, 0, 0, 1, ""), lift: 9),
        SeatFront = sheet.Add("label", c => GameParts.LetterDisc(c, "", 0, -76, 68)),
        LetterAt = Places.Step(0, -76),
        Width = 1.95f,
        Height = 3.8f,
        Silhouette = sheet.AddSilhouette(Hollow, glows: false, DrawBlock),
        Highlight = sheet.AddSilhouette(Hollow, glows: true, DrawBlock),
        Presenter = PresenterPuppets.Pelican(sheet),
        PresenterSize = 0.9f,
        PresenterFacesLeft = true,
        PresenterAt = Screen.Spot(1640, 1400),
        PictureSize = 1.8f,
        ConductorWears = "teal sailor",
    };

    static void DrawBlock(SKCanvas c)
    {
        Singers.Barrel(c, 0, 0, 1, "");
        octopus.Draw(c, 0, -196, 1, new Pose());
    }

    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#7CC4C0", "#E4EBC8", 400);
        Backdrop.Hills(c, "#B4D6C4", 8, 8, null, 330, 310, 370, 370, 370, 300, 260, 300, 330);
        Wave(c, 330, "#6DBDB8", 230, 30);
        Wave(c, 362, "#4FAFAE", 260, 140);
        Backdrop.Hills(c, "#FBE7B8", 12, 12, Flecks(Colour.Kraft, 260, 5, 9), 560, 530, 510, 520, 506, 520, 510, 540);
        Presenters.Chest(c, 110, 620, .62f);
        c.Cut(Star(1780, 800, 36, 5, .5f, -70, 10), Colour.Rose, 6, Dots(Colour.Cream, 3, 14, .7f));
        Wave(c, 870, "#3A9C9E", 290, 60);
        c.LampGlow(Screen.Width, Screen.Height, .4f, .3f, .6f);
    }

    // It brings its own waves.
    static void DrawShip(SKCanvas c)
    {
        ChoirParts.Ship(c, 0, 0, .66f);
        c.Torn(
            D(
                "M-176 40 Q-160 8 -130 14 Q-96 30 -70 10 Q-40 26 -8 8 Q26 28 58 10 Q90 28 120 12 Q160 6 180 40 Q0 62 -176 40Z"
            ),
            "#4FAFAE",
            3,
            4
        );
    }

    static void DrawPaperBoat(SKCanvas c)
    {
        c.Cut(D("M-30 -6 L0 -66 L32 -6Z"), Tone(Colour.Cream, -.12f), 4);
        c.Cut(D("M-76 -16 L0 0 L78 -18 L46 32 H-44Z"), Colour.Cream, 5, Stripes(Colour.Coral, 5, 30, 0, .5f));
        c.Torn(D("M-82 24 Q-50 12 -20 22 Q10 34 40 20 Q62 14 84 24 L66 48 H-66Z"), "#3A9C9E", 2, 3);
    }

    static void DrawPlank(SKCanvas c) =>
        c.Cut(Poly(8, -140, -20, 140, -24, 148, 30, -146, 34), Colour.Kraft, 8, Wood(Colour.Bark, 9, .45f));

    static void Wave(SKCanvas c, float y, string colour, float length, float phase) =>
        Backdrop.WaveEdge(c, y, colour, length, 11, phase, 9, Prints.Ripples(Colour.Cream, 70, .4f));
}
