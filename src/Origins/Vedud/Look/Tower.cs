/*
 * Draws the tower's scenery and props and says where they belong. Each drawing method is
 * registered with the one Sheet, which gives back the Sprite that others show; Put then places the
 * hall, wall, rail, sky and steps, while the remaining sprites and places are for the caller to
 * combine. Drawings count in pixels with y growing downwards, but places in the scene are units
 * with y growing upwards. Static fields are filled from top to bottom, so the colours and the
 * Sheet have to stand above the sprites made from them.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Origin.VedudRedo;

/// <summary>
/// A tower full of travellers' things. Its steps lead from the hall, left and right in turn, out through the roof to the
/// stars. Drawings count pixels from the upper left.
/// </summary>
static class Tower
{
    /// <summary>From one step to the next.</summary>
    public const float Rise = 2.3f;

    /// <summary>Orders, back to front.</summary>
    public const int Step = 10;
    public const int Gem = 20;
    public const int Vedud = 30;
    public const int Front = 60;

    const string Ivory = "#F4E6CB";
    const string Night = "#2A3A6E";
    const int Storey = 10;

    /// <summary>
    /// One colour makes one step and one gem, so the length of this list is also the height of the
    /// climb: six steps of 2.3 units end 13.8 above the hall floor. Whoever adds a colour must also
    /// move the middle in GemInRack, which is reckoned for six.
    /// </summary>
    static readonly string[] colours =
    [
        Colour.Coral,
        Colour.Marigold,
        Colour.Leaf,
        Colour.Teal,
        Colour.Lilac,
        Colour.Rose,
    ];

    public static readonly Sheet Sheet = new("vedud tower");

    public static readonly Sprite Hall = Sheet.Add("hall", DrawHall, area: Sheet.WholeScreen);
    public static readonly Sprite Wall = Sheet.Add("wall", DrawWall, area: Sheet.WholeScreen);
    public static readonly Sprite Sky = Sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    public static readonly IReadOnlyList<Sprite> Steps =
    [
        .. colours.Select((_, step) => Sheet.Add($"step {step}", c => DrawStep(c, step), lift: 9)),
    ];
    /// <summary>
    /// The spread runs the query at once, so the gems are registered here, in the order of the
    /// colours. A gem and the step of the same index therefore share their colour.
    /// </summary>
    public static readonly IReadOnlyList<Sprite> Gems =
    [
        .. colours.Select(colour => Sheet.Add($"gem {colour}", c => DrawGem(c, colour), lift: 7)),
    ];
    public static readonly Sprite Thread = Sheet.Add("thread", c => c.Thread(0, -170, -34));
    public static readonly Sprite LongThread = Sheet.Add("long thread", c => c.Thread(0, -900, -34));
    public static readonly Sprite Rail = Sheet.Add("rail", DrawRail, area: new SKRect(0, -40, 1920, 110));
    public static readonly Sprite Rack = Sheet.Add("rack", DrawRack, lift: 10);
    public static readonly Sprite Board = Sheet.Add("board", c => DrawBoard(c, Colour.Teal), lift: 11);
    public static readonly Sprite Book = Sheet.Add("book", c => DrawBoard(c, Colour.Coral), lift: 11);
    public static readonly Sprite Button = Sheet.Add("button", c => DrawButton(c, isPressed: false), lift: 12);
    public static readonly Sprite Pressed = Sheet.Add("button pressed", c => DrawButton(c, isPressed: true), lift: 5);
    public static readonly Sprite Stand = Sheet.Add("stand", DrawStand, lift: 5);
    public static readonly Sprite Link = Sheet.Add("link", DrawLink, lift: 4);
    public static readonly Sprite Plug = Sheet.Add("plug", DrawPlug, lift: 5);
    public static readonly Sprite Party = Sheet.Add("party", DrawParty);
    public static readonly Sprite Echo = Sheet.Add("echo", c => DrawBubble(c, Colour.Marigold, "”"));
    public static readonly Sprite Wonder = Sheet.Add("wonder", c => DrawBubble(c, Colour.Lilac, "?"));
    public static readonly Sprite FrogOnLog = Sheet.Add("frog on log", DrawFrogOnLog);
    public static readonly Sprite CatWithHat = Sheet.Add("cat with a hat", DrawCatWithHat);
    public static readonly Sprite BeeInTree = Sheet.Add("bee in a tree", DrawBeeInTree);
    public static readonly Sprite DayAtSea = Sheet.Add("day at the sea", DrawDayAtSea);

    /// <summary>
    /// The upper left of the hall's picture. What Put hangs higher up is measured from here, in
    /// units.
    /// </summary>
    public static readonly Vector2 Corner = Screen.Spot(0, 0);

    /// <summary>In front of the camera, beside the steps.</summary>
    public static readonly Vector2 RackPlace = Screen.Spot(960, 100);

    /// <summary>Where Vedud stands after so many steps.</summary>
    public static Vector2 PlaceOf(int step) => Screen.Spot(SideOf(step) * 205 + 960, 985) + new Vector2(0, step * Rise);

    /// <summary>-1 for left.</summary>
    public static int SideOf(int step) => step % 2 == 0 ? -1 : 1;

    /// <summary>He stands between the button and the board.</summary>
    public static Vector2 ButtonFor(int step) => Screen.Spot(960 + SideOf(step) * 640, 800);

    /// <summary>On the other side. There the wall is plain, all the way up.</summary>
    public static Vector2 BoardFor(int step) => Screen.Spot(960 - SideOf(step) * 630, 470);

    /// <summary>Puts all that stays where it is.</summary>
    public static void Put(StageObject stage)
    {
        stage.Put("Hall", new SpriteRenderer(Hall), Corner);
        // The same wallpaper as in the hall, one storey higher, so that the pattern carries on
        // behind the upper steps.
        stage.Put("Wall", new SpriteRenderer(Wall), Corner + new Vector2(0, Storey));
        stage.Put("Rail", new SpriteRenderer(Rail) { Order = 1 }, Corner);
        // Its order of 2 lets it cover the wall where the two overlap, and its lace edge then
        // shows as the end of the roof.
        stage.Put("Sky", new SpriteRenderer(Sky) { Order = 2 }, Corner + new Vector2(0, 1.45f * Storey));
        // Steps are counted from 1 because 0 is the hall floor, hence the index one lower. Order
        // falls from 9 for the first to 4 for the sixth: a lower step lies in front of the one
        // above it, and all stay in front of the sky at 2. An eighth step would share the sky's
        // order.
        for (var step = 1; step <= Steps.Count; step++)
            stage.Put($"Step {step}", new SpriteRenderer(Steps[step - 1]) { Order = Step - step }, PlaceOf(step));
    }

    static void DrawHall(SKCanvas c)
    {
        DrawWall(c);
        // The floor begins at 985, the same height from which PlaceOf counts, so at step 0 Vedud
        // stands on its edge. Carpet and cases lie lower in the picture, and so seem nearer.
        Backdrop.Floor(c, 985, "#9C6248", Wood("#6B4638", 26, .3f), Colour.Cream);
        c.Cut(Oval(960, 1110, 620, 74), Colour.Coral, 4, Dots(Colour.Marigold, 7, 40, .7f));
        foreach (var (x, size, colour) in new[] { (1560f, 1.15f, Colour.Teal), (1690f, .8f, Colour.Marigold) })
            DrawCase(c, x, 1060, size, colour);
    }

    static void DrawWall(SKCanvas c) =>
        c.Cut(
            Box(-20, -20, 1960, 1240, 0),
            Ivory,
            0,
            Both(Stripes("#EBD6B0", 42, 120, 0, .6f), Leaves("#E0C696", 120, .3f)),
            0,
            .6f
        );

    // Flags of many journeys, where one storey ends and the next begins.
    static void DrawRail(SKCanvas c)
    {
        string[] flags = [Colour.Coral, Colour.Marigold, Colour.Teal, Colour.Leaf, Colour.Lilac];
        // Flags 0 to 24 hang 80 pixels apart, from 0 to 1920, so the outermost are cut in half by
        // the edges of the sprite. Five colours against every second flag dotted means that a
        // colour is dotted in one round and plain in the next: flag 0 is coral with dots, flag 5
        // coral without.
        for (var flag = 0; flag < 25; flag++)
            c.Cut(
                Poly(4, flag * 80 - 34, 8, flag * 80 + 34, 8, flag * 80, 84),
                flags[flag % flags.Length],
                4,
                flag % 2 == 0 ? Dots(Colour.Cream, 4, 20, .7f) : null
            );
        // Drawn last, since the pole reaches down to 14 and has to hide the upper ends of the
        // flags, which begin at 8.
        c.Cut(Box(-20, -24, 1960, 38, 6), Colour.Bark, 7, Wood(Colour.Ink, 9, .3f));
    }

    static void DrawSky(SKCanvas c)
    {
        // The box ends at 1000 and the lace starts at 990. The overlap lets both join into one
        // piece of paper, without a seam or a shadow between them.
        c.Cut(Join(Box(-20, -20, 1960, 1020, 0), Backdrop.LaceEdge(-20, 1940, 990, 40)), Night, 9, null, 0, .6f);
        foreach (
            var (x, y, r) in new[]
            {
                (150f, 420f, 12f),
                (420f, 160f, 17f),
                (560f, 640f, 10f),
                (1340f, 120f, 12f),
                (1500f, 560f, 17f),
                (1790f, 330f, 12f),
                (1260f, 720f, 9f),
                (240f, 800f, 13f),
            }
        )
            c.Cut(Star(x, y, r), "#C9D3EE", 1.5f);
        Backdrop.CrescentMoon(c, 1640, 420, 80);
    }

    static void DrawCase(SKCanvas c, float x, float y, float size, string colour)
    {
        // Moves and scales the canvas until the method returns. Without the disposal, the second
        // case would be placed relative to the first.
        using var _ = c.At(x, y, size);
        c.Ground(0, 0, 220);
        // The handle comes before the case. Its opening reaches below its outer edge, which leaves
        // two legs, and their ends at -136 vanish behind the case, whose top is at -150.
        c.Cut(Minus(Box(-34, -186, 68, 50, 18), Box(-19, -172, 38, 40, 10)), Colour.Bark, 4);
        c.Cut(Box(-104, -150, 208, 150, 20), colour, 8, Stripes(Tone(colour, .14f), 8, 30, 90, .5f));
        foreach (var side in (int[])[-1, 1])
            c.Cut(Box(side * 66 - 11, -152, 22, 152, 4), Colour.Bark, 3);
    }

    // Each is another piece of luggage, on a bracket. Its pivot is where somebody stands on it.
    static void DrawStep(SKCanvas c, int step)
    {
        // Counts from 0, unlike the steps in Put, and must be a valid index into the colours.
        var colour = colours[step];
        c.Cut(Poly(6, -120, 44, 120, 44, 84, 92, -84, 92), Colour.Bark, 5, Wood(Colour.Ink, 9, .3f));
        c.Cut(
            Box(-168, 4, 336, 62, 16),
            colour,
            9,
            step % 2 == 0 ? Stripes(Tone(colour, .2f), 9, 34, 90, .5f) : Dots(Tone(colour, .3f), 6, 30, .6f)
        );
        // The lid runs from -8 to 16, across the pivot at 0, so that feet placed there stand a
        // little inside its upper edge and do not float.
        c.Cut(Box(-176, -8, 352, 24, 10), Tone(colour, .35f), 5);
        foreach (var side in (int[])[-1, 1])
            c.Cut(Box(side * 112 - 14, 10, 28, 50, 6), Colour.Bark, 3);
    }

    static void DrawGem(SKCanvas c, string colour)
    {
        c.Cut(Poly(5, -44, -14, -24, -42, 24, -42, 44, -14, 0, 46), colour, 0);
        // Three facets lie over the outline, each in another tone, so that light seems to fall
        // from the upper left. They stop a few pixels short of the edge, and the plain colour
        // remains as a rim.
        c.Fill(Poly(2, -24, -38, -40, -14, -12, -14), Tone(colour, .5f), .9f);
        c.Fill(Poly(2, -10, -38, 10, -38, 12, -14, -12, -14), Tone(colour, .3f), .9f);
        c.Fill(Poly(2, -12, -12, 12, -12, 0, 40), Tone(colour, -.12f), .8f);
    }

    static void DrawRack(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
            c.Thread(side * 180, -300, -30);
        c.Cut(Box(-270, -48, 540, 96, 24), Colour.Kraft, 0, Wood(Colour.Bark, 14, .4f));
        // The holes use GemInRack, as gems laid into them should, so the two agree. It answers in
        // units and has to be turned back into pixels here. With 2.5 as the middle of indices 0 to
        // 5, the holes run from -215 to 215 pixels, 86 apart.
        for (var gem = 0; gem < colours.Length; gem++)
            c.Hole(Oval(GemInRack(gem) * Screen.PixelsPerUnit, 0, 34), "#7A4F3A", 6);
    }

    /// <summary>From the middle of the rack.</summary>
    public static float GemInRack(int gem) => (gem - 2.5f) * 86 / Screen.PixelsPerUnit;

    static void DrawBoard(SKCanvas c, string edge)
    {
        // The threads end at -160, ten pixels below the upper edge of the sheet, which is cut
        // afterwards and covers their ends.
        foreach (var side in (int[])[-1, 1])
            c.Thread(side * 140, -700, -160);
        c.Cut(Box(-235, -170, 470, 340, 14), Colour.Cream, 0);
        c.Ink(Box(-215, -152, 430, 304, 10), edge, 5, .35f);
        foreach (var side in (int[])[-1, 1])
        {
            // A rod on each side, with a knob at both ends. The knobs sit at 192, just beyond the
            // rod's end at 186, and are drawn over it.
            c.Cut(Box(side * 235 - 20, -186, 40, 372, 18), edge, 7, Stripes(Tone(edge, .25f), 9, 30, 90, .5f));
            foreach (var end in (int[])[-1, 1])
                c.Cut(Oval(side * 235, end * 192, 20), Colour.Marigold, 5);
        }
    }

    static void DrawButton(SKCanvas c, bool isPressed)
    {
        // Pressed, the rim lights up and the red disc drops from a lift of 7 to 2. The sprites
        // themselves are registered with lifts of 12 and 5, so the whole button sinks as well.
        c.Cut(Scallop(0, 0, 134, 20, .03f), isPressed ? Colour.Marigold : Colour.Cream, 0);
        c.Cut(Oval(0, 0, 110), Colour.Coral, isPressed ? 2 : 7, Dots(Tone(Colour.Coral, .22f), 5, 28, .45f));
        // Shifted to the left because the sound waves take up room on the right only. After
        // scaling, the lips begin at about -79 and the outer wave bulges to about 78, so the whole
        // sign is centred on the disc.
        using var _ = c.At(-20, 0, 1.05f);
        c.Cut(D("M-56 -10 Q-28 -44 -2 -28 Q24 -44 50 -10 Q20 50 -2 50 Q-28 50 -56 -10Z"), Colour.Cream, 5);
        c.Cut(D("M-36 -6 Q-2 -18 32 -6 Q14 28 -2 28 Q-20 28 -36 -6Z"), "#7A2B3C", 1, null, .3f);
        c.Fill(Oval(-2, 20, 16, 8), Colour.Rose);
        // Both waves bend around a height of 4. The first runs from -18 to 26, the second from -30
        // to 38 and 20 pixels further right, as sound that spreads.
        for (var wave = 0; wave < 2; wave++)
            c.Cut(
                Strip(
                    D($"M{64 + wave * 20} {-18 - wave * 12} Q{80 + wave * 22} 4 {64 + wave * 20} {26 + wave * 12}"),
                    9
                ),
                Colour.Cream,
                3,
                null,
                .3f
            );
    }

    static void DrawStand(SKCanvas c)
    {
        c.Cut(Box(-15, 60, 30, 620, 6), Colour.Teal, 0, Stripes(Tone(Colour.Teal, .25f), 8, 24, 90, .5f));
    }

    static void DrawLink(SKCanvas c) => c.Cut(Oval(0, 0, 19), Colour.Teal, 0, Stripes(Colour.Cream, 5, 13, 30, .5f));

    static void DrawPlug(SKCanvas c)
    {
        foreach (var prong in (int[])[-1, 1])
            c.Cut(Box(20, prong * 12 - 5, 30, 10, 3), Colour.Kraft, 2);
        // Covers the first six pixels of the prongs, which start at 20 inside the body.
        c.Cut(Box(-26, -25, 52, 50, 13), Colour.Marigold, 0);
    }

    static void DrawBubble(SKCanvas c, string colour, string sign)
    {
        c.Cut(
            Join(Leafy(0, -10, 150, 110), Poly(8, -60, 70, 0, 84, -74, 150)),
            colour,
            7,
            Dots(Tone(colour, .3f), 6, 34, .6f)
        );
        // A closing quotation mark has its ink only at the top of the line, so it is set 46 pixels
        // lower than the question mark to appear in the middle.
        c.Word(sign, 0, sign == "?" ? 50 : 96, 170, Colour.Cream, lift: 4);
    }

    static void DrawFrogOnLog(SKCanvas c)
    {
        // Whatever comes later lies on top, here as in the other pictures made of stickers: the
        // frog has to follow its log.
        c.Sticker("log", 0, 66, 250);
        c.Sticker("frog", 0, -46, 190, -4);
    }

    static void DrawCatWithHat(SKCanvas c)
    {
        c.Sticker("cat", 0, 40, 220);
        c.Sticker("hat", 0, -78, 110, -8);
    }

    static void DrawBeeInTree(SKCanvas c)
    {
        c.Sticker("tree", 0, 10, 260);
        c.Sticker("bee", 10, -30, 100, 6);
    }

    static void DrawDayAtSea(SKCanvas c)
    {
        c.Cut(Box(-200, -140, 400, 280, 10), "#CDE7F2", 1);
        // Sea and sand both reach down to 140, the lower edge of the picture, and the sand covers
        // the sea. Their wavy upper edges can therefore change without opening a gap.
        c.Cut(Blob(-200, -10, -60, -26, 80, -6, 200, -22, 200, 140, -200, 140), Colour.Teal, 2);
        c.Cut(Blob(-200, 84, -60, 66, 80, 92, 200, 78, 200, 140, -200, 140), Colour.Marigold, 2);
        c.Sticker("sun", 150, -92, 76);
        c.Sticker("boat", -104, -40, 116);
        c.Sticker("whale", 84, 14, 130);
        c.Sticker("crab", -70, 96, 84);
        c.Sticker("umbrella", 140, 84, 84, 8);
    }

    // So much to tell about.
    static void DrawParty(SKCanvas c)
    {
        // The same 400 by 280 as the day at the sea, which fits inside the inked frame of a board,
        // 430 by 304.
        c.Cut(Box(-200, -140, 400, 280, 10), "#BFE3D6", 1);
        c.Cut(Blob(-200, 30, -60, 6, 80, 34, 200, 12, 200, 140, -200, 140), Colour.Leaf, 2);
        c.Sticker("tree", -150, -40, 130);
        c.Sticker("balloon", -64, -84, 84, 8);
        c.Sticker("sun", 150, -92, 76);
        c.Sticker("cake", 0, 34, 124);
        c.Sticker("present", 112, 70, 84, -6);
        c.Sticker("dog", -108, 84, 96);
    }
}
