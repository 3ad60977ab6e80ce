/*
 * Draws the passport's artwork in code and says where things lie on it. Static fields register
 * drawing methods by name on one of two sheets and keep the resulting sprites, so callers have
 * nothing to set up first. PassportBook assembles the cover, pages and prints, and asks PlaceOf
 * where a stamp goes. The book's drawings share one frame, with x = 0 at the spine and y = 0
 * halfway up, so a change to the page's size touches PlaceOf and the book's movements too.
 */
using Corvanta.Look.Paper;
using Corvanta.Look.Worlds.Travel;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Zadarid.Passport;

/// <summary>The book, whose place is the middle of its spine, and all stamps.</summary>
static class PassportParts
{
    /// <summary>
    /// PlaceOf knows two columns and two rows: a fifth place, number 4, would land on place 2.
    /// </summary>
    public const int OnAPage = 4;

    /// <summary>
    /// From the spine outwards. Half of it, 345, is written out in PlaceOf and in PassportBook's
    /// closed position, and does not follow a change here.
    /// </summary>
    const float Width = 690;
    const float Height = 900;

    /// <summary>
    /// Static fields initialise from top to bottom, so both sheets must stand above the sprites
    /// that are added to them.
    /// </summary>
    public static readonly Sheet Sheet = new("passport");
    public static readonly Sheet Stamps = new("passport stamps") { Zoom = 1.5f };

    public static readonly Sprite Desk = Sheet.Add("desk", DrawDesk, area: Sheet.WholeScreen);

    /// <summary>Shut, it lies to the right of the spine.</summary>
    public static readonly Sprite Cover = Sheet.Add("cover", DrawCover, lift: 12);

    public static readonly Sprite RightPage = Sheet.Add("right page", c => DrawPage(c, 1), lift: 4);
    public static readonly Sprite LeftPage = Sheet.Add("left page", c => DrawPage(c, -1), lift: 4);

    /// <summary>Where a stamp belongs that the child does not have yet.</summary>
    public static readonly Sprite Print = Sheet.Add("print", DrawPrint);

    /// <summary>Leads to the next country.</summary>
    public static readonly Sprite Ticket = Sheet.Add("ticket", DrawTicket, lift: 8);

    /// <summary>A single page, for the stamp that has just been given.</summary>
    public static readonly Sprite Certificate = Sheet.Add("certificate", DrawCertificate, lift: 14);

    /// <summary>
    /// Keyed by the names the controller looks up. A name listed twice would throw here and leave
    /// the whole class unusable.
    /// </summary>
    static readonly Dictionary<string, Sprite> stamps = GameConstantsTrainer.COUNTRY_ORDER.ToDictionary(
        world => world,
        world => Stamps.Add(world, c => PassportPictures.Stamp(c, world), lift: 4)
    );

    /// <summary>None for a name that no world has.</summary>
    public static Sprite? StampOf(string world) => stamps.GetValueOrDefault(world);

    /// <summary>Of the four places on a page, in units.</summary>
    /// <param name="side">1 for the right page, -1 for the left one.</param>
    public static Vector2 PlaceOf(int place, int side) =>
        new Vector2(side * 345 + (place % 2 == 0 ? -145 : 145), place < 2 ? 230 : -165) / Screen.PixelsPerUnit;

    /// <summary>Whose passport it is, on the cover above the compass.</summary>
    public static readonly Vector2 PlaceOfName = new Vector2(370, 320) / Screen.PixelsPerUnit;

    static void DrawDesk(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#D99A5B", 0, Wood(Colour.Bark, 34, .35f), 0);
        for (var i = 1; i < 5; i++)
            c.Ink(Line(-20, i * 250, 1960, i * 250 + 8), Colour.Bark, 6, .5f);
        // Moves the origin to the middle of the screen for the chart only; the glow after it needs
        // screen coordinates again.
        using (c.At(960, 600, rot: -2))
            DrawChart(c);
        c.LampGlow(Screen.Width, Screen.Height, .34f, .2f);
    }

    // Journeys are planned on it. Whatever lies on the desk leaves its margins to be seen.
    static void DrawChart(SKCanvas c)
    {
        c.Cut(Box(-862, -540, 1724, 1080, 12), "#F0D8A6", 7, (k, _) => DrawSeas(k));
        // Quarters the chart's width: 1724 / 4 = 431.
        foreach (var x in (int[])[-431, 0, 431])
            c.Ink(Line(x, -536, x + 3, 536), Colour.Kraft, 4, .45f);
        c.Ink(Line(-858, 0, 858, 3), Colour.Kraft, 4, .45f);
        GameParts.Dashes(
            c,
            Line("-790 -330, -690 -120, -740 120, -640 330, -380 470, 0 486, 400 470"),
            Colour.Coral,
            9
        );
        c.Cut(Strip(D("M440 440 L490 494 M490 440 L440 494"), 13), Colour.Coral, 1);
    }

    /// <summary>
    /// The shapes run past the chart's edges, to 900 where it ends at 862, so they are drawn as the
    /// filling of its Cut.
    /// </summary>
    static void DrawSeas(SKCanvas c)
    {
        c.Fill(Blob("-900 -600, -560 -600, -610 -420, -740 -300, -700 -60, -830 60, -900 40"), Colour.Egg, .75f);
        c.Fill(Blob("-900 330, -760 300, -650 420, -420 440, -300 600, -900 600"), Colour.Egg, .75f);
        c.Fill(Blob("900 -600, 500 -600, 560 -470, 730 -420, 700 -180, 800 20, 730 260, 900 330"), Colour.Egg, .75f);
        c.Ink(Box(-836, -514, 1672, 1028, 6), Colour.Bark, 5, .4f);
    }

    static void DrawCover(SKCanvas c)
    {
        // Reaches from -14 to 716, as far out as the right page's backing, which it has to hide
        // when shut.
        c.Cut(Box(-14, -Height / 2 - 20, Width + 40, Height + 40, 34), "#A83E4A", 12, Dots("#C25A62", 5, 40, .6f));
        c.Cut(Box(-14, -Height / 2 - 20, 54, Height + 40, 10), Tone("#A83E4A", -.2f), 3);
        HeadquartersPictures.Compass(c, 370, -60, 150, 24);
        c.Word("Passport", 370, 250, 96, Colour.Cream);
        HeadquartersPictures.Zore(c, 370, 340, 30);
    }

    static void DrawPage(SKCanvas c, int side)
    {
        // A box starts at its left edge: -6 to 716 on the right, mirrored as -716 to 6 on the
        // left.
        c.Cut(Box(side > 0 ? -6 : -Width - 26, -Height / 2 - 20, Width + 32, Height + 40, 34), "#A83E4A", 9);
        // The numbers put into the path are whole, such as -450 and -466. A fraction could be
        // written with a decimal comma in some cultures.
        var page = D(
            $"M0 {-Height / 2} Q{side * 300} {-Height / 2 - 16} {side * Width} {-Height / 2} V{Height / 2} Q{side * 300} {Height / 2 - 16} 0 {Height / 2}Z"
        );
        c.Cut(page, "#FFF6E2", 3, (k, _) => DrawLines(k, side));
        c.Fill(Box(side > 0 ? 0 : -34, -Height / 2 + 6, 34, Height - 14, 10), Colour.Plum, .14f, 12);
    }

    static void DrawLines(SKCanvas c, int side)
    {
        // Twelve lines, from -400 to 414, that bend upwards like the page's edges.
        for (var y = -Height / 2 + 50; y < Height / 2; y += 74)
            c.Ink(
                D($"M{side * 30} {y} Q{side * 300} {y - 20} {side * 670} {y}"),
                side < 0 ? Colour.Egg : Colour.Rose,
                3,
                .35f
            );
    }

    static void DrawCertificate(SKCanvas c)
    {
        c.Cut(Box(-400, -440, 800, 880, 34), "#A83E4A", 12, Dots("#C25A62", 5, 40, .6f));
        c.Cut(Box(-366, -406, 732, 812, 20), "#FFF6E2", 4, Stripes(Colour.Egg, 3, 74, 0, .35f));
    }

    static void DrawTicket(SKCanvas c)
    {
        // Centred on the ticket's side edges, so that only half of each circle is bitten out.
        var holes = Join(Oval(-100, 0, 18), Oval(100, 0, 18));
        c.Cut(
            Minus(Box(-100, -112, 200, 224, 16), holes),
            Colour.Marigold,
            8,
            Stripes(Tone(Colour.Marigold, .25f), 8, 30, 40, .6f)
        );
        MapPictures.FlyingBox(c, 0, 0, .42f);
        c.Cut(Star(0, 82, 20), Colour.Coral, 3);
    }

    static void DrawPrint(SKCanvas c)
    {
        // Places lie 290 apart across and 395 down, which leaves gaps of 98 and 163 around this
        // size. The dashes below repeat the same box.
        c.Cut(Box(-96, -116, 192, 232, 14), "#FFE8C2", 1);
        GameParts.Dashes(c, Box(-96, -116, 192, 232, 14), Colour.Kraft, 6, 24);
    }
}
