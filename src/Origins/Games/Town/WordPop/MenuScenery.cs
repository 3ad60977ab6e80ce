using SkiaSharp;
using static Corvanta.Games.Town.WordPop.GameConstantsRevoVer;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.WordPop;

/// <summary>What the menu shows, and its table of sounds.</summary>
static class MenuScenery
{
    public static readonly SoundTable Sounds = SoundTable.Named("GameRevoVerMenu");

    public static readonly Sheet Sheet = new("word pop menu");

    public static readonly Sprite Card = Sheet.Add("card", DrawCard, lift: 12);
    public static readonly Sprite Tray = Sheet.Add(
        "tray",
        c => c.Cut(Box(-890, -92, 1780, 184, 60), "#4A3E7A", 10, Dots("#5D5094", 5, 44, .6f)),
        lift: 10
    );
    public static readonly Sprite Ring = Sheet.Add("ring", c => c.Cut(Scallop(0, 0, 76, 16, .06f), Colour.Marigold, 2));

    public static readonly Sprite QuestionCard = Sheet.Add(
        "question card",
        c =>
        {
            c.Cut(Box(-550, -280, 1100, 560, 60), Colour.Lilac, 0, Dots(Tone(Colour.Lilac, .3f), 6, 46, .6f));
            c.Cut(Box(-516, -246, 1032, 492, 40), Colour.Cream, 3);
        },
        lift: 12
    );

    /// <summary>Where a single child plays.</summary>
    public static readonly Sprite[] Sides =
    [
        .. new[] { -1, 1 }.Select(side => AddPlate($"side {side}", c => DrawSide(c, side))),
    ];

    /// <summary>In the order of their numbers: what is asked stands above what is answered.</summary>
    public static readonly Sprite[] Ways =
    [
        AddPlate("any way", c => c.Cut(Star(0, 0, 40), Colour.Coral, 3)),
        AddPlate("word to picture", c => DrawBoth(c, DrawLetters, DrawPicture)),
        AddPlate("picture to word", c => DrawBoth(c, DrawPicture, DrawLetters)),
        AddPlate("sound to picture", c => DrawBoth(c, DrawSound, DrawPicture)),
        AddPlate("sound to word", c => DrawBoth(c, DrawSound, DrawLetters)),
    ];

    public static readonly Sprite PractiseAgain = AddPlate(
        "practise again",
        c =>
        {
            using var _ = c.At(0, 0, .34f);
            c.Cut(Poly(12, 26, -130, -70, 20, -8, 20, -30, 130, 72, -30, 8, -30), Colour.Marigold, 4);
        }
    );
    public static readonly Sprite BeginAgain = AddPlate(
        "begin again",
        c =>
        {
            using var _ = c.At(0, 0, .62f);
            c.Button(0, 0, 62, Colour.Coral, Signs.Again, 0);
        }
    );

    static Sprite AddPlate(string name, Action<SKCanvas> sign) =>
        Sheet.Add(
            name,
            c =>
            {
                c.Cut(Oval(0, 0, 62), Colour.Egg, 0);
                c.Cut(Oval(0, 0, 53), Colour.Cream, 2);
                sign(c);
            },
            lift: 6
        );

    static void DrawBoth(SKCanvas c, Action<SKCanvas> asked, Action<SKCanvas> answered)
    {
        using (c.At(0, -20))
            asked(c);
        c.Ink(Line(-34, 2, 34, 2), Colour.Kraft, 4);
        using (c.At(0, 24))
            answered(c);
    }

    static void DrawLetters(SKCanvas c) => c.Word("ab", 0, 10, 34);

    static void DrawPicture(SKCanvas c)
    {
        c.Cut(Oval(0, 0, 13), Colour.Marigold, 2);
        for (var ray = 0; ray < 8; ray++)
            c.Ink(Move(Line(0, -16, 0, -21), 0, 0, 1, 45 * ray), Colour.Coral, 4);
    }

    static void DrawSound(SKCanvas c)
    {
        using var _ = c.At(0, 0, .5f);
        c.Button(0, 0, 42, Colour.Teal, Signs.Speaker, 0);
    }

    static void DrawSide(SKCanvas c, int side)
    {
        c.Cut(Box(-38, -26, 76, 52, 8), Tone(Colour.Egg, -.1f), 2);
        c.Cut(Box(side < 0 ? -34 : 2, 0, 32, 22, 6), Colour.Coral, 2);
    }

    static void DrawCard(SKCanvas c)
    {
        c.Cut(Box(-272, -286, 544, 572, 70), Colour.Lilac, 0, Dots(Tone(Colour.Lilac, .3f), 6, 46, .6f));
        c.Cut(Box(-236, -250, 472, 500, 50), "#4E4388", 3, Flecks(Colour.Sand, 40, 5));
        c.Cut(
            D("M-236 140 Q0 70 236 140 V200 Q236 250 186 250 H-186 Q-236 250 -236 200Z"),
            "#E6B9B4",
            4,
            Flecks("#C98F98", 20, 8)
        );
    }
}
