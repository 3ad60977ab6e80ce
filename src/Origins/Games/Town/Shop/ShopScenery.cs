/*
 * Holds the pictures of the shop, the orders in which things cover each other, and the places
 * where they stand. Pictures are drawn in pixels with y growing downwards, and are added to one
 * sheet. Places are in the units of the stage, mostly turned from pixels by Screen.Spot.
 * InsideCart fills rows of four from the left: place 5 is the second in the second row, at -72 and
 * 202 pixels from Cart.
 */
using Corvanta.Look.Classic.WordShop;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.Shop;

/// <summary>The shop: shelves on the left, the till one screen to the right of them, and the street beyond.</summary>
static class ShopScenery
{
    /// <summary>Orders, back to front.</summary>
    public const int BehindCounter = 5;
    /// <summary>
    /// The gaps between the orders are in use: ShelfStrip puts price tags at 2 and amounts at 3
    /// above this one.
    /// </summary>
    public const int OnShelf = 10;
    public const int InCart = 40;
    /// <summary>
    /// Goods in the cart have 40 to 44 to themselves; from 45 on they would no longer be behind the
    /// wire.
    /// </summary>
    public const int CartFront = 45;
    public const int OnPaper = 60;
    /// <summary>
    /// Covers all the orders above, so whatever should stay bright has to go to InHand, as
    /// Good.Rise does.
    /// </summary>
    public const int Dark = 80;
    public const int InHand = 90;

    /// <summary>Behind whatever takes what the child is carrying.</summary>
    public const string Light = "#FFE9A6";

    /// <summary>
    /// Has to come before the sprites, which are added to it as the static fields are filled in the
    /// order they are written.
    /// </summary>
    public static readonly Sheet Sheet = new("town shop") { Zoom = 1.1f };

    public static readonly Sprite Shelves = Sheet.Add("shelves", DrawShelves, area: Sheet.WholeScreen);
    public static readonly Sprite CartBack = Sheet.Add("cart's back", DrawCartBack);
    public static readonly Sprite CartFrontSprite = Sheet.Add("cart's front", DrawCartFront);
    /// <summary>
    /// Wider than the basket in DrawCartBack, so that a rim shows around it: 42 at each upper
    /// corner, 36 above and 34 below.
    /// </summary>
    public static readonly Sprite CartLight = Sheet.Add(
        "cart's light",
        c => c.Cut(D("M-262 -346 H266 L206 -84 H-200Z"), Light, 4)
    );
    public static readonly Sprite Wallet = Sheet.Add("wallet", DrawWallet, lift: 9);
    public static readonly Sprite Bar = Sheet.Add("bar", c => DrawBar(c, Colour.Leaf));
    /// <summary>
    /// As long as Bar in spite of its name; only the colour differs.
    /// </summary>
    public static readonly Sprite ShortBar = Sheet.Add("short bar", c => DrawBar(c, Colour.Coral));
    public static readonly Sprite Thought = Sheet.Add("thought", DrawThought, lift: 8);
    public static readonly Sprite PriceTag = Sheet.Add("price tag", DrawPriceTag, lift: 4);
    public static readonly Sprite List = Sheet.Add("list", DrawList, lift: 10);
    /// <summary>
    /// Craft is spelled out because Box alone would mean this sprite, here and in the drawing
    /// methods below.
    /// </summary>
    public static readonly Sprite Box = Sheet.Add("box", c => c.Cut(Craft.Box(-20, -20, 40, 40, 9), Colour.Sand, 1.5f));
    public static readonly Sprite Tick = Sheet.Add(
        "tick",
        c => c.Cut(Strip(D("M-15 0 L-4 14 L19 -19"), 11), Colour.Leaf, 3),
        lift: 3
    );
    public static readonly Sprite Arrow = Sheet.Add(
        "arrow",
        c => c.Button(0, 0, 52, Colour.Marigold, Signs.Next),
        lift: 8
    );
    public static readonly Sprite Flyer = Sheet.Add("flyer", DrawFlyer, lift: 14);

    /// <summary>Where the cart stands, and its good things lie.</summary>
    public static readonly Vector2 Cart = Screen.Spot(1570, 1185);
    public static readonly Vector2 DogBesideFlyer = Screen.Spot(1490, 1150);
    /// <summary>
    /// Built on Cart, as WishPlace is built on this: moving the cart takes both along. They have to
    /// stay in this order, or they would be reckoned from a place that is still zero.
    /// </summary>
    public static readonly Vector2 DogInCart = Cart + new Vector2(1, 1.45f);
    public static readonly Vector2 WishPlace = DogInCart + new Vector2(-0.2f, 3.6f);
    public static readonly Vector2 WalletPlace = Screen.Spot(216, 1105);
    public static readonly Vector2 ListPlace = Screen.Spot(215, 235);
    /// <summary>
    /// ShelfStrip takes its X as the place of whichever cabinet is shown.
    /// </summary>
    public static readonly Vector2 CabinetPlace = Screen.Spot(870, 1050);
    public static readonly Vector2 AboveStage = new(0, 7);
    public static readonly Vector2 FlyerPlace = Screen.Spot(870, 640);

    /// <summary>On one line, however long it is.</summary>
    public static TextRenderer NewAmount(float size, float width, int order, string text = "") =>
        new(text, size)
        {
            Order = order,
            Area = new(width, size * 1.2f),
            AutoSize = (0.12f, size),
            Wraps = false,
        };

    /// <summary>Some lie on the floor of the cart, and others on top of them.</summary>
    public static Vector2 InsideCart(int place) =>
        Cart + new Vector2(-150 + place % 4 * 78, 128 + place / 4 * 74) / Screen.PixelsPerUnit;

    static void DrawShelves(SKCanvas c)
    {
        Backdrop.Wall(c, "#F3B9B4", Both(Stripes("#F8CFC6", 60, 130, 0, .7f), Dots(Colour.Cream, 5, 65, .5f)));
        c.Cut(Craft.Box(-20, 1010, 1960, 240, 0), "#E9D8C4", 9, Prints.FloorTiles("#D3AFA0", 150, 6, .7f));
        // The skirting reaches from 992 to 1018 and is cut after the floor, whose upper edge at
        // 1010 it hides.
        c.Cut(Craft.Box(-20, 992, 1960, 26, 4), Colour.Cream, 6);
        Props.Bunting(c, 180, 20, 1760, 10, 50, 17, .9f);
        // Two lamps, each given by its middle and the lower edge of its shade. Shade and rim are
        // cut after the bulb: with the foot at 250 the bulb reaches from 234 to 266, the rim ends
        // at 256, and only the last 10 are seen.
        foreach (var (x, foot) in ((int, int)[])[(600, 250), (1140, 214)])
        {
            Backdrop.SoftGlow(c, x, foot, 190);
            c.Thread(x, 0, foot - 96);
            c.Cut(Oval(x, foot, 30, 16), "#FFF3CF", 2);
            c.Cut(
                D($"M{x - 86} {foot} Q{x - 78} {foot - 86} {x} {foot - 92} Q{x + 78} {foot - 86} {x + 86} {foot}Z"),
                Colour.Teal,
                8
            );
            c.Cut(Craft.Box(x - 90, foot - 10, 180, 16, 7), Tone(Colour.Teal, .25f), 4);
        }
    }

    static void DrawCartBack(SKCanvas c)
    {
        c.Ground(0, 0, 430);
        // The wheels have their middle at -30 and a radius of 30, so they touch the ground at y =
        // 0. DrawCartFront counts from the same point, and both halves fit together only when they
        // are put at the same place.
        foreach (var x in (int[])[-130, 120])
        {
            c.Cut(Oval(x, -30, 30), Colour.Ink, 5);
            c.Cut(Oval(x, -30, 13), Colour.Cream, 2);
        }
        c.Cut(Strip(D("M-150 -62 H140 L170 -120"), 15), Tone("#3F6DA8", -.3f), 5);
        c.Cut(D("M-220 -310 H224 L176 -118 H-170Z"), Tone("#3F6DA8", -.45f), 5);
    }

    static void DrawCartFront(SKCanvas c)
    {
        const string wire = "#3F6DA8";
        // Eight wires lean inwards like the basket: their upper ends go from -206 to 207, their
        // lower ones from -160 to about 166.
        for (var i = 0; i < 8; i++)
            c.Cut(Strip(Line(-206 + i * 59, -300, -160 + i * 46.6f, -124), 11), Tone(wire, .08f), 4);
        // Three rails, at -304, -213 and -122. Each is 24 shorter at both ends than the one above,
        // to follow the slope, and the top one is thicker as the basket's edge.
        for (var i = 0; i < 3; i++)
            c.Cut(Strip(Line(-220 + i * 24, -304 + i * 91, 224 - i * 24, -304 + i * 91), i == 0 ? 22 : 13), wire, 5);
        c.Cut(Strip(D("M218 -304 L262 -348 H290"), 17), wire, 6);
        c.Cut(Craft.Box(262, -362, 60, 28, 13), Colour.Coral, 5);
    }

    static void DrawWallet(SKCanvas c)
    {
        const string leather = "#8C3F58";
        c.Cut(Craft.Box(-170, -74, 340, 150, 36), leather, 11, Dots(Tone(leather, .25f), 4, 30, .5f));
        // The flap follows the upper corners of the leather, and its edge sags to -4 in the
        // middle. The button, 17 around (0, 0), therefore sits across that edge and has to be cut
        // after it.
        c.Cut(
            D("M-170 -30 V-46 Q-170 -74 -140 -74 H140 Q170 -74 170 -46 V-30 Q0 22 -170 -30Z"),
            Tone(leather, .14f),
            6
        );
        c.Cut(Oval(0, 0, 17), Colour.Marigold, 4);
        c.Hole(Craft.Box(-142, 30, 284, 32, 15), Tone(leather, -.5f), 4);
        c.Cut(Scallop(128, -70, 66, 14, .04f), Colour.Cream, 6);
    }

    // Its left end is on (0, 0).
    static void DrawBar(SKCanvas c, string colour) => c.Cut(Craft.Box(0, -14, 274, 28, 13), colour, 2);

    static void DrawThought(SKCanvas c)
    {
        c.Cut(Oval(26, 118, 17, 15), Colour.Cream, 4);
        c.Cut(Oval(40, 152, 10, 9), Colour.Cream, 3);
        // Joined into one shape first, so that the cloud is cut once and no oval shows its edge
        // inside it. The two small ones stay apart, as the trail below.
        c.Cut(
            Join(
                Oval(0, 0, 108, 84),
                Oval(-78, 26, 50, 44),
                Oval(74, 30, 54, 46),
                Oval(-46, -48, 56, 46),
                Oval(44, -54, 60, 48)
            ),
            Colour.Cream,
            8
        );
    }

    static void DrawPriceTag(SKCanvas c)
    {
        c.Cut(Poly(8, -62, 0, -48, -25, 62, -25, 62, 25, -48, 25), Colour.Cream, 4);
        // The eyelet lies near the point on the left, which is why ShelfStrip sets the amount 0.1
        // to the right of the middle.
        c.Cut(Oval(-46, 0, 6), Colour.Coral, 1.2f);
    }

    static void DrawList(SKCanvas c)
    {
        // The upper edge of the paper is at y = 0, and the thread comes down to it from above. The
        // clip is cut last and covers the thread's end at -20.
        c.Thread(0, -400, -20);
        c.Cut(
            Craft.Box(-160, 0, 320, 470, 6),
            Colour.Cream,
            11,
            (canvas, _) =>
            {
                // Ten lines, from 60 to 456, so the last is still on the paper, which ends at 470.
                // They run 10 past it on both sides.
                for (var line = 0; line < 10; line++)
                    canvas.Ink(Line(-170, 60 + line * 44, 170, 60 + line * 44), Colour.Egg, 2.4f, .5f);
            }
        );
        c.Cut(Craft.Box(-58, -24, 116, 44, 10), Colour.Coral, 6);
        c.Cut(Oval(0, -18, 15), Colour.Marigold, 3);
    }

    static void DrawFlyer(SKCanvas c)
    {
        c.Cut(
            Craft.Box(-400, -230, 800, 460, 18),
            Colour.Marigold,
            14,
            Stripes(Tone(Colour.Marigold, .2f), 16, 60, 45, .5f)
        );
        // The two fields reach from -360 to -20 and from 20 to 360, which leaves 40 between them
        // and 40 to each edge of the flyer.
        foreach (var x in (int[])[-190, 190])
            c.Cut(Craft.Box(x - 170, -190, 340, 380, 14), Colour.Cream, 5);
    }
}
