/*
 * Holds the pictures, the cloud puppet, the places and the flight routes of the cloud lesson, and
 * works out where each star goes. The static fields are filled from top to bottom, so Paper must
 * stay above the sprites that are added to it, and a named spot above the route that passes
 * through it. StarOf picks the paper for a cloud's stars, while SizeOfStars and StarPlace set out
 * the stars of one number in rows. SkyPlace spreads them from right to left at five heights in
 * turn, and its Math.Max keeps a single star from dividing by zero.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>What is drawn for the cloud's sky, and where things are.</summary>
static class CloudSky
{
    const int InRow = 6;
    const float SunX = 1180;
    const float SunY = 850;
    const float BetweenStars = 1.7f;
    const float MostSpread = 1.25f;
    const float BetweenRows = 1.45f;

    public static readonly Sheet Paper = new("cloud-count");

    public static readonly Sprite Scenery = Paper.Add("scenery", DrawScenery, area: Sheet.WholeScreen);
    /// <summary>
    /// The area has to hold the highest puff of DrawBanks, which reaches up to 1120 - 130 = 990.
    /// </summary>
    public static readonly Sprite Banks = Paper.Add("banks", DrawBanks, area: new SKRect(0, 940, 1920, 1200));
    /// <summary>
    /// A top of 1 lies below the middle at 0, so CountStar draws no thread. CountedStar adds the
    /// number as a text of its own, so one paper serves for every count.
    /// </summary>
    static readonly Sprite[] starPapers =
    [
        .. new[] { Colour.Marigold, Colour.Rose, Colour.Egg, Colour.Lilac, Colour.Leaf }.Select(
            (colour, i) =>
                Paper.Add($"star {i}", c => CloudParts.CountStar(c, 0, 0, 72, "", top: 1, colour: colour), lift: 7)
        ),
    ];

    /// <summary>
    /// With a radius of 80 against the 72 of the star papers, the hole of 80 * .92, about 74, is
    /// just larger than the coloured part of a star.
    /// </summary>
    public static readonly Sprite Hollow = Paper.Add(
        "hollow",
        c => CloudParts.CountStar(c, 0, 0, 80, "", lit: false, top: -900, "#7FAEB8")
    );

    /// <summary>
    /// The names body, eyes and mouth are those of the parts of Cloud below, so a part renamed
    /// there must be renamed here.
    /// </summary>
    const string CloudMotions = """
        giggle .5s
          body.squash  .08:.93 .2:1.05 .34:.98 .5:1
          eyes         .02:happy .42:open
          mouth        .02:open .42:smile

        sneeze 1.6s
          body.squash  .06:1 .38:1.08 .66:1.02 1.16:1.18 1.36:.78! 1.6:1
          eyes         .1:wide .8:shut
          mouth        .05:o 1.36:open
        """;

    /// <summary>
    /// The body is drawn with the mood "none" because eyes and mouth are parts of their own, which
    /// the motions can change. The place (6, 98) and the numbers 62 and 17 repeat what NumberCloud
    /// passes to WideFace, so they should change together.
    /// </summary>
    public static readonly Puppet Cloud = new Puppet("Number cloud", Puppet.NewSheet("Number cloud"))
        .Knowing(CloudMotions)
        .Part("root")
        .Part(
            "body",
            "root",
            (0, 0),
            0,
            (c, _) => CloudParts.NumberCloud(c, 0, 0, 1, "", Faces.Mood("none", "none"), top: -1000),
            lift: 2
        )
        .Part("face", "body", (6, 98), 1, limit: (-8, 8), soft: true)
        .Part("eyes", "face", (0, 0), 1, Faces.Pair(62, 17), Faces.Eyes, lift: 0, soft: true)
        .Part("mouth", "face", (0, 18), 1, Faces.Mouth(17), Faces.Mouths, lift: 0, soft: true);

    static readonly Vector2 farWings = Screen.Spot(-420, 500);

    public static readonly Rgba[] Rainbow =
    [
        Crayon.Red,
        Crayon.Orange,
        Crayon.Yellow,
        Crayon.Green,
        Crayon.Blue,
        Crayon.Purple,
    ];

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 CloudPlace = Screen.Spot(900, 760);
    public static readonly Vector2 BotPlace = Screen.Spot(250, 1096);
    public static readonly Vector2 Wings = Screen.Spot(2300, 700);
    public static readonly Vector2 Perch = Screen.Spot(1600, 960);

    /// <summary>From the perch up on the right, and below the stars out to the left.</summary>
    public static readonly Route WayAlongTheStars = Route.Through([
        .. new[] { Perch, Screen.Spot(1760, 760), Screen.Spot(1500, 600), Screen.Spot(900, 580), farWings }.Select(
            spot => new Vector3(spot, 0)
        ),
    ]);

    /// <summary>So low that a rainbow begins out of sight.</summary>
    public static readonly Vector2 BehindTheBanks = Screen.Spot(1720, 1290);

    /// <summary>From there through the whole sky, and back to the middle.</summary>
    public static readonly Route Round = Route.Through([
        .. new[]
        {
            BehindTheBanks,
            Screen.Spot(1620, 860),
            Screen.Spot(1200, 610),
            Screen.Spot(640, 600),
            Screen.Spot(330, 740),
            Screen.Spot(580, 950),
            Screen.Spot(1200, 960),
        }.Select(spot => new Vector3(spot, 0)),
    ]);

    static readonly Vector2 stars = Screen.Spot(940, 150);

    /// <summary>Those of each cloud have a colour of their own.</summary>
    public static Sprite StarOf(int cloud) => starPapers[cloud % starPapers.Length];

    /// <summary>Where the stars of a number come to rest: six in a row, and the rest below.</summary>
    public static Vector2 StarPlace(int star, int of)
    {
        var row = star / InRow;
        // The last row may be shorter and is centred by itself: of 9 stars, star 6 begins a row of
        // 3 and stands at (0 - 1) * 1.7 = -1.7 from the middle.
        var inThisRow = Math.Min(of - row * InRow, InRow);
        // Large stars move apart, but small ones do not move closer: 5 stars have size 1.5, held
        // to 1.25, and stand 2.125 apart; 16 have size 0.5, raised to 1, and stand 1.7 apart.
        var apart = BetweenStars * Math.Clamp(SizeOfStars(of), 1, MostSpread);
        return stars + new Vector2((star % InRow - (inThisRow - 1) / 2f) * apart, -row * BetweenRows);
    }

    /// <summary>Few are large, and many are small.</summary>
    public static float SizeOfStars(int of) => Math.Clamp(8f / of, 0.5f, 1.5f);

    /// <summary>Where all stars shine in the end, from right to left.</summary>
    public static Vector2 SkyPlace(int star, int of) =>
        Screen.Spot(1640 - 1360f * star / Math.Max(of - 1, 1), 240 + 190 * (star * 2 % 5) / 2f);

    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#8FCBD8", "#F8E6C4", 1000, Prints.Sunburst(SunX, SunY, Colour.Cream, 16, .4f));
        // The disc shares its centre with the rays in the sky. The hills are drawn last, so that
        // they lie over its foot.
        c.Cut(Oval(SunX, SunY, 250), "#FBE3A6", 8, Dots("#F6D486", 6, 44, .6f));
        c.Fill(
            Blob(-100, 500, 500, 380, 1100, 470, 2000, 300, 2000, 520, 1200, 640, 500, 560, -100, 680),
            Colour.Cream,
            .3f,
            30
        );
        Backdrop.Hills(c, "#D5CBE2", 8, 8, null, 930, 860, 900, 840, 900, 870, 930, 850, 900);
    }

    static void DrawBanks(SKCanvas c)
    {
        // Read by Puffs in fours: x, y and the two radii. The count must stay a multiple of four,
        // or the last puff runs past the end of its chunk.
        float[] far =
        [
            60,
            1130,
            200,
            110,
            330,
            1160,
            190,
            90,
            600,
            1180,
            220,
            84,
            900,
            1190,
            240,
            70,
            1190,
            1170,
            210,
            90,
            1480,
            1150,
            200,
            100,
            1760,
            1120,
            230,
            130,
        ];
        float[] near = [-20, 1200, 200, 90, 250, 1220, 170, 70, 1560, 1220, 180, 74, 1850, 1190, 220, 96];
        // The box closes the far bank below its puffs from edge to edge. The near bank has none,
        // so the far one shows between its puffs, from about 420 to 1380.
        c.Cut(Join([.. Puffs(far), Box(-60, 1150, 2040, 140, 10)]), Tone(Colour.Egg, .5f), 12);
        c.Cut(Join([.. Puffs(near)]), Colour.Cream, 9);
    }

    static IEnumerable<SKPath> Puffs(float[] ovals) =>
        ovals.Chunk(4).Select(puff => Oval(puff[0], puff[1], puff[2], puff[3]));
}
