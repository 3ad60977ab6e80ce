/*
 * Draws the stage of the syllable drum and fixes the sizes and places that the drum, the bots, the
 * notes and the music sheet use. The static fields are filled from top to bottom, so Paper,
 * barArea and barBorders must stay above the sprites that need them. SkinRadius is the measure
 * behind the skin, the rim, the ring and DrumRadius, which Drum also takes for its collider and
 * for its turning when it rolls out.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>What is drawn for the drum's stage, and where things stand.</summary>
static class Bandstand
{
    const float SkinRadius = 292;
    const float HoopRadius = SkinRadius * 1.2f;
    const float PodiumY = 1040;

    static readonly int[] sides = [-1, 1];
    static readonly SKRect barArea = new(-70, -28, 70, 28);
    /// <summary>
    /// The 26 at each end takes in the margin of 4 and the corner of 18 of the bar, 22 together, so
    /// only straight edge lies between the borders.
    /// </summary>
    static readonly Borders barBorders = new(26, 0, 26, 0);

    public static readonly Sheet Paper = new("syllable-bandstand");

    public static readonly Sprite Scenery = Paper.Add("scenery", DrawScenery, area: Sheet.WholeScreen);
    public static readonly Sprite Rim = Paper.Add("rim", DrawRim, lift: 14);
    public static readonly Sprite Skin = Paper.Add("skin", DrawSkin);
    /// <summary>
    /// White, because Drum.Ring sets its colour for a beat. It has the radius of the hoop, about
    /// 350, so at scale .5 it stays within the hoop, and at 1.16 it stands out to about 406.
    /// </summary>
    public static readonly Sprite Ring = Paper.Add(
        "ring",
        c => c.Cut(Scallop(0, 0, HoopRadius, 18, .06f), "#FFFFFF", 6)
    );
    public static readonly Sprite Music = Paper.Add("music", DrawMusic);
    public static readonly Sprite Bar = Paper.Add(
        "bar",
        c => c.Cut(Box(-66, -22, 132, 44, 18), "#FFFFFF", 4),
        area: barArea,
        borders: barBorders
    );
    public static readonly Sprite Cymbal = Paper.Add("cymbal", c => DrumParts.Cymbals(c, 0, 0, .8f), lift: 5);
    public static readonly Sprite Note = Paper.Add("note", DrawNote, lift: 6);

    public const float DrumRadius = HoopRadius / Screen.PixelsPerUnit;

    /// <summary>From beyond the left edge to its stand, and how far it turns on the way.</summary>
    public const float RollingWay = 10;
    /// <summary>
    /// Rolling without slipping: the way divided by the radius is the angle in radians, and 57.3
    /// turns it into degrees. Drum.RollIn starts at this angle and turns back by the same, so the
    /// drum comes to rest at 0.
    /// </summary>
    public const float RollingAngle = RollingWay / DrumRadius * 57.3f;

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 DrumPlace = Screen.Spot(660, 672);
    public static readonly Vector2 SheetPlace = Screen.Spot(1400, 380);
    public static readonly Vector2 TockPlace = Screen.Spot(1176, 1126);
    public static readonly Vector2 FirstBot = Screen.Spot(1424, 1126);
    public static readonly Vector2 SecondBot = Screen.Spot(1694, 1120);
    /// <summary>
    /// The origin of a note is the upper end of its thread, here 20 above the screen; the note
    /// itself is drawn 400 further down.
    /// </summary>
    public static readonly Vector2[] NotePlaces = [Screen.Spot(236, -20), Screen.Spot(130, -20)];

    static void DrawScenery(SKCanvas c)
    {
        // The 660 and 672 here and below repeat DrumPlace as plain numbers, so a drum that is
        // moved needs them changed too.
        Backdrop.Sky(c, "#A8443A", "#BE5A44", 900, Prints.Rays(660, 672, "#D9795A", 18, .45f, 5));
        c.Cut(D("M-40 1010 Q960 930 1960 1010 V1260 H-40Z"), "#7C3440", 10, Prints.Boards("#5B2740"));
        Props.Bunting(c, 300, 60, 1080, 40, 46, 12, 1.1f);
        c.Ground(660, 1130, 1000);
        DrumParts.Podium(c, 660, PodiumY, 860, 120, Colour.Cream, Tone(Colour.Kraft, .2f));
        // The legs belong to the scenery, so they stand still while the drum rolls.
        foreach (var side in sides)
        {
            c.Ground(660 + side * 228, PodiumY + 12, 130);
            c.Cut(
                Strip(D($"M{660 + side * 130} 880 L{660 + side * 232} {PodiumY + 6}"), 32),
                Colour.Bark,
                7,
                Wood(Colour.Ink, 8, .3f, true)
            );
        }
    }

    static void DrawRim(SKCanvas c)
    {
        c.Cut(
            Scallop(0, 0, HoopRadius, 24, .015f),
            Colour.Marigold,
            0,
            Stripes(Tone(Colour.Marigold, -.22f), 6, 26, 0, .4f)
        );
        c.Cut(Oval(0, 0, SkinRadius * 1.1f), Colour.Teal, 4);
        // Each plate is drawn as if at the top, from 307 to 339 out, with its brad midway at 323.
        // The using undoes the turn each time, so the plates sit at 15, 45 and so on up to 345
        // degrees.
        for (var lug = 0; lug < 12; lug++)
            using (c.At(0, 0, rot: lug * 30 + 15))
            {
                c.Cut(
                    Poly(
                        5,
                        -22,
                        -SkinRadius * 1.05f,
                        22,
                        -SkinRadius * 1.05f,
                        15,
                        -SkinRadius * 1.16f,
                        -15,
                        -SkinRadius * 1.16f
                    ),
                    Colour.Cream,
                    4
                );
                c.Brad(0, -SkinRadius * 1.105f, 6);
            }
    }

    static void DrawSkin(SKCanvas c)
    {
        using var _ = c.InHole(Oval(0, 0, SkinRadius), "#FFF0D2", 9);
        // The rings have radii of about 143, 199 and 254.
        for (var ring = 1; ring < 4; ring++)
            c.Ink(Oval(0, 0, SkinRadius * (.3f + ring * .19f)), Colour.Kraft, 5, .24f);
    }

    static void DrawMusic(SKCanvas c) =>
        GameParts.PaperScroll(
            c,
            0,
            0,
            620,
            340,
            () =>
            {
                for (var line = 0; line < 5; line++)
                    c.Ink(
                        Line($"-290 {62 + line * 19}, 0 {64 + line * 19}, 290 {62 + line * 19}"),
                        Colour.Kraft,
                        3,
                        .4f
                    );
            },
            top: -1000
        );

    // It hangs on a thread from above the stage.
    static void DrawNote(SKCanvas c)
    {
        // The thread ends at 330, behind the tip of the note at 400 - 60 * 1.6 = 304, so no gap
        // shows.
        c.Thread(16, 0, 330);
        using var _ = c.At(0, 400, 1.6f);
        c.Cut(
            Join(Oval(0, 0, 17, 13), Strip(D("M14 -2 V-56"), 7), D("M11 -60 Q38 -48 34 -18 Q28 -36 11 -36Z")),
            Colour.Cream,
            5
        );
    }
}
