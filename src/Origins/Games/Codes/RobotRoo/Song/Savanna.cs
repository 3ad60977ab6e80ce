/*
 * Draws the scenery, marimba, boards, blocks and notes with code, and holds the spots where they
 * stand. The static fields register their drawings with one Sheet and keep the sprites that come
 * back. Fields are set from top to bottom, so Sheet has to stand above the sprites, and a spot
 * above those reckoned from it. Notes are indices from 0 to Composer.Notes - 1, used alike for
 * tones, signs, bars, tiles and coloured notes. Drawings are measured in pixels with y growing
 * downwards, while Gap and Depth are in units and are multiplied by Screen.PixelsPerUnit where a
 * drawing needs them.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>The savanna where a bird and a chameleon make music: scenery, marimba, blocks and notes.</summary>
static class Savanna
{
    /// <summary>Between the middles of two bars, and of two places.</summary>
    public const float Gap = 1.55f;

    /// <summary>From the middle of the marimba down to the child's song.</summary>
    public const float Depth = 2.62f;

    /// <summary>Of the notes, from low to high.</summary>
    public static readonly string[] Tones =
    [
        Colour.Plum,
        Colour.Teal,
        Colour.Leaf,
        Colour.Marigold,
        "#EE8A4A",
        Colour.Coral,
        Colour.Rose,
    ];

    /// <summary>
    /// The y of the lowest of five lines, in pixels from the top. The others lie above it, at 252,
    /// 212, 172 and 132. DrawScenery and OnLines share this number, so that notes and lines move
    /// together.
    /// </summary>
    const float LowestLine = 292;
    /// <summary>
    /// A note rises by half of this, 20 pixels. Note 1 sits on the lowest line at 292, note 0 hangs
    /// below it at 312, note 2 lies between two lines at 272, and note 6 reaches 192.
    /// </summary>
    const float BetweenLines = 40;

    /// <summary>
    /// One sign for each note, in the order of Tones, drawn around the middle of the tile. DrawTile
    /// takes it by index, so a marimba with more notes needs more signs here, or the drawing would
    /// fail.
    /// </summary>
    static readonly Action<SKCanvas>[] signs =
    [
        c => c.Cut(Minus(Oval(0, 0, 44), Oval(22, -13, 35)), Colour.Cream, 4),
        c =>
            c.Cut(
                Move(
                    D(
                        "M0 -110 C40 -50 74 -14 74 30 C74 74 40 100 0 100 C-40 100 -74 74 -74 30 C-74 -14 -40 -50 0 -110Z"
                    ),
                    0,
                    0,
                    .42f
                ),
                Colour.Cream,
                4
            ),
        c =>
            c.Cut(
                Move(D("M-80 80 C-100 -40 -10 -100 90 -90 C100 20 40 100 -60 70 L-84 96Z"), 0, 0, .44f),
                Colour.Cream,
                4
            ),
        c => c.Cut(Star(0, 0, 48, 9, .66f, -90, 4), Colour.Cream, 4),
        c =>
            c.Cut(
                Move(
                    D(
                        "M0 90 L-96 -10 Q-104 -54 -66 -64 Q-50 -96 -20 -84 Q0 -108 20 -84 Q50 -96 66 -64 Q104 -54 96 -10Z"
                    ),
                    0,
                    0,
                    .45f
                ),
                Colour.Cream,
                4
            ),
        c =>
            c.Cut(
                Move(
                    D(
                        "M0 88 C-60 40 -104 6 -100 -40 C-96 -92 -28 -100 0 -46 C28 -100 96 -92 100 -40 C104 6 60 40 0 88Z"
                    ),
                    0,
                    3,
                    .45f
                ),
                Colour.Cream,
                4
            ),
        c => c.Cut(Star(0, 3, 50, 5, .52f, -90, 5), Colour.Cream, 4),
    ];

    /// <summary>
    /// It must stay above the sprites: their initialisers call Add on it, and it would still be
    /// null if it came later.
    /// </summary>
    public static readonly Sheet Sheet = new("savanna");

    public static readonly Sprite Scenery = Sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen);
    public static readonly Sprite Branch = Sheet.Add("branch", DrawBranch, area: new(-60, -190, 760, 200));
    public static readonly Sprite Baobab = Sheet.Add("baobab", DrawBaobab, lift: 6);
    /// <summary>
    /// For 2 to 7 bars, so the index is the number of bars less 2: a marimba of five bars is
    /// Frames[3].
    /// </summary>
    public static readonly IReadOnlyList<Sprite> Frames =
    [
        .. Enumerable
            .Range(2, Composer.Notes - 1)
            .Select(bars => Sheet.Add($"marimba {bars}", c => DrawFrame(c, bars), lift: 8)),
    ];
    /// <summary>
    /// For 2 to 6 places, again with the index 2 lower: the board of four places is Boards[2].
    /// </summary>
    public static readonly IReadOnlyList<Sprite> Boards =
    [
        .. Enumerable.Range(2, 5).Select(places => Sheet.Add($"board {places}", c => DrawBoard(c, places), lift: 12)),
    ];
    public static readonly Sprite Hollow = Sheet.Add(
        "hollow",
        c => GameParts.Slot(c, 0, 0, 160, 160, "#2F1C3A", r: 38)
    );
    /// <summary>
    /// The index is the note itself, here and in the two lists below.
    /// </summary>
    public static readonly IReadOnlyList<Sprite> Bars = OfEachNote("bar", DrawBar, lift: 9);
    public static readonly IReadOnlyList<Sprite> Tiles = OfEachNote("tile", DrawTile, lift: 8);
    public static readonly IReadOnlyList<Sprite> NotesInColour = OfEachNote(
        "note",
        (c, note) => DrawNote(c, Tones[note]),
        lift: 5
    );
    /// <summary>
    /// OfEachNote puts a number behind its names, such as "note 3", so this plain "note" has a name
    /// of its own on the sheet.
    /// </summary>
    public static readonly Sprite Note = Sheet.Add("note", c => DrawNote(c, Colour.Ink), lift: 5);

    /// <summary>
    /// In units, from the same half that DrawBar uses, so the told height fits the drawn bar: 296
    /// pixels for note 0, and 200 for note 6.
    /// </summary>
    public static float HeightOfBar(int note) => 2 * HalfOfBar(note) / Screen.PixelsPerUnit;

    /// <summary>Over the scenery while a note is looked into.</summary>
    public static readonly Rgba Doubt = "#C9B3C4";

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    /// <summary>
    /// BesideStage is reckoned from this spot and must stay below it; set earlier, it would start
    /// from (0, 0).
    /// </summary>
    public static readonly Vector2 Perch = Screen.Spot(330, 476);

    /// <summary>From here the bird comes to its perch, below the button.</summary>
    public static readonly Vector2 BesideStage = Perch + new Vector2(-5, -0.6f);

    public static readonly Vector2 BehindBird = Screen.Spot(0, 486);
    /// <summary>
    /// Shares its x with Below and Player, so a way between these spots is straight up or down.
    /// Whoever moves one sideways must move the others too.
    /// </summary>
    public static readonly Vector2 Marimba = Screen.Spot(940, 730);
    public static readonly Vector2 Below = Screen.Spot(940, 1500);
    public static readonly Vector2 Player = Screen.Spot(940, 612);
    public static readonly Vector2 BesideBranch = Screen.Spot(700, 612);
    public static readonly Vector2 Concert = Screen.Spot(1010, 730);
    public static readonly Vector2 Start = Screen.Spot(1745, 1030);
    public static readonly IReadOnlyList<Vector2> Trees = [Screen.Spot(1560, 716), Screen.Spot(1792, 760)];

    /// <summary>On the lines of the sky, as high as it sounds.</summary>
    public static Vector2 OnLines(float x, int note) =>
        new(x, Screen.Spot(0, LowestLine - BetweenLines / 2 * (note - 1)).Y);

    /// <summary>
    /// The list is built at once, so the sprites are registered while the fields are being set.
    /// Each drawing keeps its own note, because the note is the parameter of the lambda and not a
    /// shared counter.
    /// </summary>
    static List<Sprite> OfEachNote(string name, Action<SKCanvas, int> draw, float lift) =>
        [.. Enumerable.Range(0, Composer.Notes).Select(note => Sheet.Add($"{name} {note}", c => draw(c, note), lift))];

    /// <summary>
    /// Painted from back to front: sky, far hills, lines, near hills and leaves. The lines come
    /// before the near hills, so that these would cover them where they meet.
    /// </summary>
    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#F8D98C", "#FBEBC0", 900, Prints.Rays(1080, 480, "#FFF1C8", 18, .5f));
        Backdrop.Hills(c, "#E8B96A", 8, 7, Craft.Leaves("#D49C50", 54, .4f), 640, 600, 620, 560, 590, 640, 600);
        for (var line = 0; line < 5; line++)
        {
            // Subtracting moves up, since y grows downwards.
            var y = LowestLine - line * BetweenLines;
            c.Ink(D($"M470 {y} H1990"), "#8E5A62", 4, .55f);
        }
        Backdrop.Hills(c, "#8E5A62", 12, 8, Dots("#A87078", 6, 64, .5f), 800, 780, 770, 780, 770, 780, 810);
        Backdrop.LeafCorners(c, "#4F2F4C", "#3A2440", "bl br", .6f);
    }

    static void DrawBranch(SKCanvas c)
    {
        var branch = D("M-40 -16 Q200 14 420 -46 Q560 -76 660 -36 L664 -16 Q560 -40 440 -6 Q240 74 -40 74Z");
        c.Cut(branch, "#6C4560", 12, Wood(Colour.Ink, 14, .3f));
        // The first leaf is written in floats, which makes the whole array one of floats; the
        // others may then be whole numbers. A turn over 100 also chooses the lighter name of the
        // two greens, Leaf, so 150 and 170 get it and the rest get Moss.
        foreach (
            var (x, y, turn) in new[]
            {
                (130f, -6f, 150f),
                (60, 54, -30),
                (600, -54, 170),
                (560, -30, 20),
                (230, 54, 10),
            }
        )
            c.Cut(Move(Faces.Feather(86, 26), x, y, 1, turn), turn > 100 ? Colour.Leaf : Colour.Moss, 6);
    }

    static void DrawBaobab(SKCanvas c)
    {
        const string bark = "#C08448";
        // Seven twigs fan out from the top of the trunk. The middle one ends at y -330, the
        // outermost at x 132 to either side and 60 pixels lower.
        for (var twig = -3; twig <= 3; twig++)
            c.Cut(Strip(D($"M0 -220 Q{twig * 22} -270 {twig * 44} {-330 + Math.Abs(twig) * 20}"), 11), bark, 3);
        // The trunk comes after the twigs and hides where they begin.
        c.Cut(D("M-40 0 Q-60 -170 -26 -230 H26 Q64 -170 42 0Z"), bark, 6, Wood(Tone(bark, -.3f), 12, .25f, true));
        // The crowns follow the same arch as the twigs and are drawn last, over their tips.
        for (var twig = -3; twig <= 3; twig++)
            c.Cut(Oval(twig * 46, -336 + Math.Abs(twig) * 20, 36, 23), Mix(bark, Colour.Leaf, .55f), 4);
    }

    // Gourds hang below the bars, and make them sound.
    static void DrawFrame(SKCanvas c, int bars)
    {
        const string wood = Colour.Bark;
        // Gap is also the distance between the bars when they are laid on the frame, so it is
        // converted here instead of being written again in pixels.
        var gap = Gap * Screen.PixelsPerUnit;
        var half = bars * gap / 2;
        // The feet stand 1.08 times as far out as the tops, so the legs spread.
        foreach (var side in (int[])[-1, 1])
            c.Cut(
                Poly(
                    8,
                    side * half - 18,
                    0,
                    side * half + 18,
                    0,
                    side * half * 1.08f + 18,
                    420,
                    side * half * 1.08f - 18,
                    420
                ),
                Tone(wood, -.2f),
                8,
                Wood(Colour.Ink, 9, .3f, true)
            );
        for (var bar = 0; bar < bars; bar++)
        {
            // Centres the row on 0: three bars give -1, 0 and 1 gaps, four give -1.5, -0.5, 0.5
            // and 1.5.
            var x = (bar - (bars - 1) / 2f) * gap;
            // The gourds shrink to the right, as the bars do. The first reaches down to 192 and is
            // 50 wide to each side; the seventh reaches 144 and is 38 wide.
            var gourd = Blob(
                x,
                36,
                x + 36,
                60,
                x + 50 - bar * 2,
                140 - bar * 5,
                x,
                192 - bar * 8,
                x - 50 + bar * 2,
                140 - bar * 5,
                x - 36,
                60
            );
            c.Cut(gourd, Tone(Colour.Kraft, bar % 2 * -.14f), 7, Craft.Leaves(Colour.Bark, 30, .35f));
        }
        // The two beams come after the gourds and cover their upper parts. They draw closer
        // together to the right, where the bars are shorter.
        c.Cut(
            Poly(14, -half - 40, -86, half + 40, -60, half + 36, -30, -half - 36, -46),
            Tone(wood, -.1f),
            8,
            Wood(Colour.Ink, 9, .3f)
        );
        c.Cut(
            Poly(14, -half - 40, 60, half + 40, 30, half + 36, 62, -half - 36, 100),
            Tone(wood, .05f),
            8,
            Wood(Colour.Ink, 9, .3f)
        );
    }

    static void DrawBoard(SKCanvas c, int places)
    {
        // The 60 pixels leave a margin of 30 at each end beyond the places.
        var width = places * Gap * Screen.PixelsPerUnit + 60;
        c.Cut(Box(-width / 2, -104, width, 208, 34), "#5A3656", 14, Wood(Colour.Ink, 20, .3f));
        foreach (var side in (int[])[-1, 1])
            c.Brad(side * (width / 2 - 20), -80, 8);
    }

    /// <summary>
    /// From 148 for the lowest note to 100 for the highest: lower notes have longer bars. DrawBar
    /// and HeightOfBar both depend on it.
    /// </summary>
    static float HalfOfBar(int note) => 148 - note * 8;

    static void DrawBar(SKCanvas c, int note)
    {
        var half = HalfOfBar(note);
        c.Cut(
            Box(-80, -half, 160, 2 * half, 22),
            Tone(Tones[note], -.12f),
            0,
            Wood(Tone(Tones[note], -.45f), 15, .35f, true)
        );
        foreach (var end in (int[])[-1, 1])
            c.Brad(0, end * (half - 17), 7);
    }

    static void DrawTile(SKCanvas c, int note)
    {
        var colour = Tones[note];
        c.Cut(Box(-74, -74, 148, 148, 34), colour, 0, Wood(Tone(colour, -.3f), 15, .3f));
        c.Cut(Box(-60, -60, 120, 120, 26), Tone(colour, .16f), 1.5f);
        // The sign goes on last, over the lighter panel. It relies on the drawing being centred on
        // the tile.
        signs[note](c);
    }

    static void DrawNote(SKCanvas c, string colour)
    {
        // Head, stem and flag are joined before they are cut, so they make one piece of paper
        // without seams. The head is centred on the origin, and the stem rises from it.
        var note = Join(Oval(0, 0, 23, 18), Strip(D("M19 -2 V-78"), 9), D("M15 -84 Q52 -66 47 -26 Q38 -50 15 -50Z"));
        c.Cut(note, colour, 0, null, .3f);
    }
}
