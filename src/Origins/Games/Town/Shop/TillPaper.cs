/*
 * Draws the checkout in layers and single pieces, and says where they go. The wall with its shelf
 * and the counter are two sprites as large as the screen, so that the shopkeeper can stand between
 * them. The smaller pieces are drawn around their own origin and belong to the places listed
 * below, which At moves one screen to the right. Some pieces come in pairs for two states, and
 * each pair shares its measurements so that one can take the place of the other.
 */
using Corvanta.Look.Classic.WordShop;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.Shop;

/// <summary>The counter with its scanner and its till, one screen to the right of the shelves.</summary>
static class TillPaper
{
    public static readonly Sheet Sheet = new("town shop till") { Zoom = 1.1f };

    public static readonly Sprite Checkout = Sheet.Add("checkout", DrawCheckout, area: Sheet.WholeScreen);
    public static readonly Sprite Counter = Sheet.Add("counter", DrawCounter, area: Sheet.WholeScreen);
    public static readonly Sprite Scanner = Sheet.Add("scanner", c => ShopParts.Scanner(c, 0, 0, 1, false, "#3A3A6A"));
    /// <summary>
    /// Differs from Scanner in one argument only, so swapping the two does not shift the picture.
    /// </summary>
    public static readonly Sprite ScannerLit = Sheet.Add(
        "scanner lit",
        c => ShopParts.Scanner(c, 0, 0, 1, true, "#3A3A6A")
    );
    public static readonly Sprite Till = Sheet.Add("till", c => ShopParts.Till(c, 0, 0, 1.08f, "", "#2F8B8B"));
    public static readonly Sprite Drawer = Sheet.Add("drawer", DrawDrawer, lift: 8);
    /// <summary>
    /// Apart from the front, so that something can be shown between the two.
    /// </summary>
    public static readonly Sprite BagBack = Sheet.Add("bag's back", DrawBagBack);
    public static readonly Sprite Bag = Sheet.Add(
        "bag",
        c => c.OffTheGround(canvas => ShopParts.Bag(canvas, 0, 0, .96f)),
        lift: 8
    );
    public static readonly Sprite Tray = Sheet.Add("tray", c => ShopParts.Tray(c, 0, 0, 760, 280, "#4A2C4E"));
    /// <summary>
    /// It measures 64 more than the tray's 760 by 280 in both directions. If the tray changes its
    /// size, this has to follow.
    /// </summary>
    public static readonly Sprite TrayLight = Sheet.Add(
        "tray's light",
        c => c.Cut(Box(-412, -172, 824, 344, 60), ShopScenery.Light, 4)
    );
    /// <summary>
    /// The same box as in DrawPaid, so that a unit keeps its outline when it is paid.
    /// </summary>
    public static readonly Sprite Unit = Sheet.Add("unit", c => c.Cut(Box(-25, -20, 50, 40, 10), Unpaid, 2));
    public static readonly Sprite UnitPaid = Sheet.Add("paid unit", DrawPaid);
    public static readonly Sprite Lump = Sheet.Add("lump", c => c.Cut(Oval(0, 0, 40, 30), "#9DAACB", 5), lift: 3);
    public static readonly Sprite Slip = Sheet.Add("slip", DrawSlip, lift: 6);
    public static readonly Sprite Stamp = Sheet.Add("stamp", DrawStamp);
    public static readonly Sprite Purse = Sheet.Add("purse", DrawPurse, lift: 9);

    /// <summary>Of the boxes that are still to be filled, and of the sum beside them.</summary>
    public const string Unpaid = "#E8B0A0";

    public const float KeepersSize = 1.16f;
    public static readonly Vector2 View = At(Screen.Width / 2, Screen.Height / 2);
    /// <summary>
    /// 10 below the counter's upper edge at 690, so the counter hides whatever is lower when it is
    /// drawn in front.
    /// </summary>
    public static readonly Vector2 Keeper = At(960, 700);
    public static readonly Vector2 ScannerPlace = At(500, 712);
    public static readonly Vector2 BillPlace = At(752, 700);
    public static readonly Vector2 BagPlace = At(1290, 716);
    public static readonly Vector2 TillPlace = At(1640, 714);
    public static readonly Vector2 TrayPlace = At(1180, 970);
    public static readonly Vector2 PursePlace = At(410, 985);
    public static readonly Vector2 DogAtTill = At(1750, 1185);
    public static readonly Vector2 WishAtTill = At(1720, 800);

    /// <summary>
    /// Takes the coordinates in which DrawCheckout and DrawCounter paint.
    /// </summary>
    public static Vector2 At(float x, float y) => Screen.Spot(x + Screen.Width, y);

    static void DrawCheckout(SKCanvas c)
    {
        Backdrop.Wall(c, "#F6D58A", Prints.FloorTiles("#FBE8B8", 120, 7, .9f));
        c.Cut(Box(-20, 300, 1960, 26, 5), "#C98A4C", 9, Wood(Colour.Bark, 8, .4f));
        string[] behind = ["tea", "jam", "honey", "pasta", "cereal", "cocoa", "rice", "soup"];
        // The first four stand at 290 to 620, and the other four, 620 further on, at 1350 to 1680.
        // The gap leaves room for the shopkeeper at 960.
        foreach (var (i, kind) in behind.Index())
            Goods.Draw(c, kind, 290 + i * 110 + (i > 3 ? 620 : 0), 302, 1);
    }

    static void DrawCounter(SKCanvas c)
    {
        c.Cut(Box(-40, 690, 2000, 90, 10), "#3C5F86", 14, Stripes("#54789E", 10, 60, 20, .6f));
        // 24 slots, 84 apart, run from -30 to 1972 and so past the right end of the counter's top.
        for (var i = 0; i < 24; i++)
            c.Cut(Box(-30 + i * 84, 700, 70, 26, 8), "#2C4668", 2);
        c.Cut(Box(-40, 770, 2000, 480, 0), "#B8473F", 9, Stripes("#D0675A", 44, 120, 0, .5f));
        // Cut last, because its 764 to 794 hide the seam where the front, from 770, overlaps the
        // top, which ends at 780.
        c.Cut(Box(-40, 764, 2000, 30, 5), Colour.Cream, 7);
    }

    static void DrawPaid(SKCanvas c)
    {
        c.Cut(Box(-25, -20, 50, 40, 10), Colour.Leaf, 3);
        // All that follows is drawn at this scale, so the box has to come first.
        c.Scale(.42f);
        Signs.Check(c);
    }

    // The till has cut it off with teeth.
    static void DrawSlip(SKCanvas c) =>
        c.Cut(
            D("M-56 6 V-180 l14 -10 l14 10 l14 -10 l14 10 l14 -10 l14 10 l14 -10 l14 10 V6Z"),
            Colour.Cream,
            6,
            (canvas, _) =>
            {
                // Each line ends 14 earlier than the one above it, at 38, 24 and 10, like the end
                // of a paragraph.
                for (var line = 0; line < 3; line++)
                    canvas.Ink(Line(-38, -76 + line * 24, 38 - line * 14, -76 + line * 24), Colour.Plum, 5, .45f);
            }
        );

    static void DrawStamp(SKCanvas c)
    {
        // The smaller oval is taken out of the scallop, which leaves a ring about 10 wide. The
        // heart is drawn in the opening.
        c.Cut(Minus(Scallop(0, 0, 44, 14, .06f), Oval(0, 0, 34)), Colour.Coral, 1.5f);
        c.Cut(D("M0 22 C-32 0 -28 -22 -12 -22 Q-2 -22 0 -10 Q2 -22 12 -22 C28 -22 32 0 0 22Z"), Colour.Coral, 1.5f);
    }

    // Open, with its money on it.
    static void DrawPurse(SKCanvas c)
    {
        const string leather = "#8C3F58";
        c.Cut(Box(-365, -150, 730, 300, 44), leather, 11, Dots(Tone(leather, .2f), 4, 30, .4f));
        c.Cut(Box(-340, -128, 680, 256, 30), Tone(leather, .3f), 3);
        // Its middle lies on the lower edge at 150, so half of the clasp sticks out.
        c.Cut(Oval(0, 150, 19), Colour.Marigold, 4);
    }

    static void DrawDrawer(SKCanvas c)
    {
        // Narrow at the back, 340, and wide in front, 392, so that one seems to look into it from
        // above. The front board is cut last and covers the lower edge.
        c.Cut(Poly(8, -170, 0, 170, 0, 196, 74, -196, 74), Tone("#2F8B8B", -.2f), 8);
        foreach (var (i, coin) in ((string[])["#E3B85A", "#C6CAD0", "#C98A5A", "#E3B85A"]).Index())
            c.Cut(Oval(-120 + i * 80, 30, 27, 13), coin, 3);
        c.Cut(Box(-200, 66, 400, 34, 9), "#2F8B8B", 6);
    }

    static void DrawBagBack(SKCanvas c)
    {
        c.Ground(0, 0, 250);
        // Only the upper part, from 220 to 130 above the foot, is drawn.
        c.Cut(Poly(4, -92, -220, 92, -220, 86, -130, -86, -130), Tone(Colour.Kraft, -.35f), 4);
    }
}
