using Corvanta.Look.Classic.WordShop;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.Shop;

/// <summary>The shop: shelves on the left, the till one screen to the right of them, and the street beyond.</summary>
static class ShopScenery
{
    /// <summary>Orders, back to front.</summary>
    public const int BehindCounter = 5;
    public const int OnShelf = 10;
    public const int InCart = 40;
    public const int CartFront = 45;
    public const int OnPaper = 60;
    public const int Dark = 80;
    public const int InHand = 90;

    public static readonly Sheet Sheet = new("town shop") { Zoom = 1.1f };
    public static readonly Sheet GoodsSheet = new("town shop goods") { Zoom = 1.8f };

    public static readonly Sprite Shelves = Sheet.Add("shelves", DrawShelves, area: Sheet.WholeScreen);
    public static readonly Sprite Checkout = Sheet.Add("checkout", DrawCheckout, area: Sheet.WholeScreen);
    public static readonly Sprite Counter = Sheet.Add("counter", DrawCounter, area: Sheet.WholeScreen);

    public static readonly Sprite CartBack = Sheet.Add("cart's back", DrawCartBack);
    public static readonly Sprite CartFrontSprite = Sheet.Add("cart's front", DrawCartFront);
    public static readonly Sprite Wallet = Sheet.Add("wallet", DrawWallet, lift: 9);
    public static readonly Sprite Bar = Sheet.Add("bar", c => DrawBar(c, Colour.Leaf));
    public static readonly Sprite ShortBar = Sheet.Add("short bar", c => DrawBar(c, Colour.Coral));
    public static readonly Sprite Thought = Sheet.Add("thought", DrawThought, lift: 8);
    public static readonly Sprite Glow = Sheet.Add(
        "glow",
        c => Cut(c, Star(0, 0, 112, 20, .86f, -84, 5), "#FFF3CF", 4)
    );
    public static readonly Sprite PriceTag = Sheet.Add("price tag", DrawPriceTag, lift: 4);
    public static readonly Sprite List = Sheet.Add("list", DrawList, lift: 10);
    public static readonly Sprite Box = Sheet.Add(
        "box",
        c => Cut(c, Craft.Box(-20, -20, 40, 40, 9), Colour.Sand, 1.5f)
    );
    public static readonly Sprite Tick = Sheet.Add(
        "tick",
        c => Cut(c, Strip(D("M-15 0 L-4 14 L19 -19"), 11), Colour.Leaf, 3),
        lift: 3
    );
    public static readonly Sprite Arrow = Sheet.Add(
        "arrow",
        c => Button(c, 0, 0, 52, Colour.Marigold, Signs.Next),
        lift: 8
    );
    public static readonly Sprite Scanner = Sheet.Add("scanner", c => ShopParts.Scanner(c, 0, 0, 1, false, "#3A3A6A"));
    public static readonly Sprite ScannerLit = Sheet.Add(
        "scanner lit",
        c => ShopParts.Scanner(c, 0, 0, 1, true, "#3A3A6A")
    );
    public static readonly Sprite Till = Sheet.Add("till", c => ShopParts.Till(c, 0, 0, 1.08f, "", "#2F8B8B"));
    public static readonly Sprite Drawer = Sheet.Add("drawer", DrawDrawer, lift: 8);
    public static readonly Sprite BagBack = Sheet.Add("bag's back", DrawBagBack);
    public static readonly Sprite Bag = Sheet.Add(
        "bag",
        c => OffTheGround(c, canvas => ShopParts.Bag(canvas, 0, 0, .96f)),
        lift: 8
    );
    public static readonly Sprite Tray = Sheet.Add("tray", c => ShopParts.Tray(c, 0, 0, 760, 280, "#4A2C4E"));
    public static readonly Sprite Unit = Sheet.Add("unit", c => Cut(c, Craft.Box(-25, -20, 50, 40, 10), "#E8B0A0", 2));
    public static readonly Sprite UnitPaid = Sheet.Add(
        "paid unit",
        c => Cut(c, Craft.Box(-25, -20, 50, 40, 10), Colour.Leaf, 3)
    );
    public static readonly Sprite Slip = Sheet.Add("slip", DrawSlip, lift: 6);
    public static readonly Sprite Stamp = Sheet.Add("stamp", DrawStamp);
    public static readonly Sprite Purse = Sheet.Add("purse", DrawPurse, lift: 9);
    public static readonly Sprite Flyer = Sheet.Add("flyer", DrawFlyer, lift: 14);

    static readonly Dictionary<string, Sprite> goods = Goods
        .All.Concat(FrozenGoods.All)
        .ToDictionary(
            good => good.Key,
            good => GoodsSheet.Add(good.Key, c => OffTheGround(c, canvas => good.Value(canvas)), lift: 5)
        );
    static readonly Dictionary<string, Sprite> badges = new()
    {
        ["fancy"] = Sheet.Add("ribbon", DrawRibbon, lift: 3),
        ["local"] = Sheet.Add("little house", DrawHouse, lift: 3),
        ["imported"] = Sheet.Add("little ship", DrawShip, lift: 3),
        ["highq"] = Sheet.Add("little star", c => Cut(c, Star(0, 0, 24), Colour.Marigold, 3), lift: 3),
    };

    /// <summary>Where the cart stands, and its good things lie.</summary>
    public static readonly Vector2 Cart = Screen.Spot(1570, 1185);
    public static readonly Vector2 DogBesideFlyer = Screen.Spot(1490, 1150);
    public static readonly Vector2 DogInCart = Cart + new Vector2(1, 1.45f);
    public static readonly Vector2 WishPlace = DogInCart + new Vector2(-0.2f, 3.6f);
    public static readonly Vector2 WalletPlace = Screen.Spot(216, 1105);
    public static readonly Vector2 ListPlace = Screen.Spot(215, 235);
    public static readonly Vector2 CabinetPlace = Screen.Spot(870, 1050);
    public static readonly Vector2 AboveStage = new(0, 7);
    public static readonly Vector2 FlyerPlace = Screen.Spot(870, 640);

    public const float KeepersSize = 1.16f;
    public static readonly Vector2 Keeper = AtTill(960, 700);
    public static readonly Vector2 ScannerPlace = AtTill(500, 712);
    public static readonly Vector2 BillPlace = AtTill(752, 700);
    public static readonly Vector2 BagPlace = AtTill(1290, 716);
    public static readonly Vector2 TillPlace = AtTill(1640, 714);
    public static readonly Vector2 TrayPlace = AtTill(1180, 970);
    public static readonly Vector2 PursePlace = AtTill(410, 985);
    public static readonly Vector2 DogAtTill = AtTill(1750, 1185);

    public static Vector2 AtTill(float x, float y) => Screen.Spot(x + Screen.Width, y);

    /// <summary>On one line, however long it is.</summary>
    public static TextRenderer NewAmount(float size, float width, int order, string text = "") =>
        new(text, size)
        {
            Order = order,
            Area = new(width, size * 1.2f),
            AutoSize = (0.12f, size),
            Wraps = false,
        };

    public static Sprite PictureOf(string kind) => goods[kind];

    public static Sprite? BadgeOf(string tag) => badges.GetValueOrDefault(tag);

    /// <summary>Some lie on the floor of the cart, and others on top of them.</summary>
    public static Vector2 InsideCart(int place) =>
        Cart + new Vector2(-150 + place % 4 * 78, 128 + place / 4 * 74) / Screen.PixelsPerUnit;

    static void DrawShelves(SKCanvas c)
    {
        Backdrop.Wall(c, "#F3B9B4", Both(Stripes("#F8CFC6", 60, 130, 0, .7f), Dots(Colour.Cream, 5, 65, .5f)));
        Cut(c, Craft.Box(-20, 1010, 1960, 240, 0), "#E9D8C4", 9, Prints.FloorTiles("#D3AFA0", 150, 6, .7f));
        Cut(c, Craft.Box(-20, 992, 1960, 26, 4), Colour.Cream, 6);
        Props.Bunting(c, 180, 20, 1760, 10, 50, 17, .9f);
    }

    static void DrawCheckout(SKCanvas c)
    {
        Backdrop.Wall(c, "#F6D58A", Prints.FloorTiles("#FBE8B8", 120, 7, .9f));
        Cut(c, Craft.Box(-20, 300, 1960, 26, 5), "#C98A4C", 9, Wood(Colour.Bark, 8, .4f));
        string[] behind = ["tea", "jam", "honey", "pasta", "cereal", "cocoa", "rice", "soup"];
        foreach (var (i, kind) in behind.Index())
            Goods.Draw(c, kind, 290 + i * 110 + (i > 3 ? 620 : 0), 302, 1);
    }

    static void DrawCounter(SKCanvas c)
    {
        Cut(c, Craft.Box(-40, 690, 2000, 90, 10), "#3C5F86", 14, Stripes("#54789E", 10, 60, 20, .6f));
        for (var i = 0; i < 24; i++)
            Cut(c, Craft.Box(-30 + i * 84, 700, 70, 26, 8), "#2C4668", 2);
        Cut(c, Craft.Box(-40, 770, 2000, 480, 0), "#B8473F", 9, Stripes("#D0675A", 44, 120, 0, .5f));
        Cut(c, Craft.Box(-40, 764, 2000, 30, 5), Colour.Cream, 7);
    }

    static void DrawCartBack(SKCanvas c)
    {
        Ground(c, 0, 0, 430);
        foreach (var x in (int[])[-130, 120])
        {
            Cut(c, Oval(x, -30, 30), Colour.Ink, 5);
            Cut(c, Oval(x, -30, 13), Colour.Cream, 2);
        }
        Cut(c, Strip(D("M-150 -62 H140 L170 -120"), 15), Tone("#3F6DA8", -.3f), 5);
        Cut(c, D("M-220 -310 H224 L176 -118 H-170Z"), Tone("#3F6DA8", -.45f), 5);
    }

    static void DrawCartFront(SKCanvas c)
    {
        const string wire = "#3F6DA8";
        for (var i = 0; i < 8; i++)
            Cut(c, Strip(Line(-206 + i * 59, -300, -160 + i * 46.6f, -124), 11), Tone(wire, .08f), 4);
        for (var i = 0; i < 3; i++)
            Cut(c, Strip(Line(-220 + i * 24, -304 + i * 91, 224 - i * 24, -304 + i * 91), i == 0 ? 22 : 13), wire, 5);
        Cut(c, Strip(D("M218 -304 L262 -348 H290"), 17), wire, 6);
        Cut(c, Craft.Box(262, -362, 60, 28, 13), Colour.Coral, 5);
    }

    static void DrawWallet(SKCanvas c)
    {
        const string leather = "#8C3F58";
        Cut(c, Craft.Box(-170, -74, 340, 150, 36), leather, 11, Dots(Tone(leather, .25f), 4, 30, .5f));
        Cut(
            c,
            D("M-170 -30 V-46 Q-170 -74 -140 -74 H140 Q170 -74 170 -46 V-30 Q0 22 -170 -30Z"),
            Tone(leather, .14f),
            6
        );
        Cut(c, Oval(0, 0, 17), Colour.Marigold, 4);
        Hole(c, Craft.Box(-142, 30, 284, 32, 15), Tone(leather, -.5f), 4);
        Cut(c, Scallop(128, -70, 66, 14, .04f), Colour.Cream, 6);
    }

    // Its left end is on (0, 0).
    static void DrawBar(SKCanvas c, string colour) => Cut(c, Craft.Box(0, -14, 274, 28, 13), colour, 2);

    static void DrawThought(SKCanvas c)
    {
        Cut(c, Oval(26, 118, 17, 15), Colour.Cream, 4);
        Cut(c, Oval(40, 152, 10, 9), Colour.Cream, 3);
        Cut(
            c,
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

    // The till has cut it off with teeth.
    static void DrawSlip(SKCanvas c) =>
        Cut(
            c,
            D("M-56 6 V-180 l14 -10 l14 10 l14 -10 l14 10 l14 -10 l14 10 l14 -10 l14 10 V6Z"),
            Colour.Cream,
            6,
            (canvas, _) =>
            {
                for (var line = 0; line < 3; line++)
                    Ink(canvas, Line(-38, -76 + line * 24, 38 - line * 14, -76 + line * 24), Colour.Plum, 5, .45f);
            }
        );

    static void DrawStamp(SKCanvas c)
    {
        Cut(c, Minus(Scallop(0, 0, 44, 14, .06f), Oval(0, 0, 34)), Colour.Coral, 1.5f);
        Cut(c, D("M0 22 C-32 0 -28 -22 -12 -22 Q-2 -22 0 -10 Q2 -22 12 -22 C28 -22 32 0 0 22Z"), Colour.Coral, 1.5f);
    }

    // Open, with its money on it.
    static void DrawPurse(SKCanvas c)
    {
        const string leather = "#8C3F58";
        Cut(c, Craft.Box(-365, -150, 730, 300, 44), leather, 11, Dots(Tone(leather, .2f), 4, 30, .4f));
        Cut(c, Craft.Box(-340, -128, 680, 256, 30), Tone(leather, .3f), 3);
        Cut(c, Oval(0, 150, 19), Colour.Marigold, 4);
    }

    static void DrawPriceTag(SKCanvas c)
    {
        Cut(c, Poly(8, -62, 0, -48, -25, 62, -25, 62, 25, -48, 25), Colour.Cream, 4);
        Cut(c, Oval(-46, 0, 6), Colour.Coral, 1.2f);
    }

    static void DrawList(SKCanvas c)
    {
        Thread(c, 0, -400, -20);
        Cut(
            c,
            Craft.Box(-160, 0, 320, 470, 6),
            Colour.Cream,
            11,
            (canvas, _) =>
            {
                for (var line = 0; line < 10; line++)
                    Ink(canvas, Line(-170, 60 + line * 44, 170, 60 + line * 44), Colour.Egg, 2.4f, .5f);
            }
        );
        Cut(c, Craft.Box(-58, -24, 116, 44, 10), Colour.Coral, 6);
        Cut(c, Oval(0, -18, 15), Colour.Marigold, 3);
    }

    static void DrawDrawer(SKCanvas c)
    {
        Cut(c, Poly(8, -170, 0, 170, 0, 196, 74, -196, 74), Tone("#2F8B8B", -.2f), 8);
        foreach (var (i, coin) in ((string[])["#E3B85A", "#C6CAD0", "#C98A5A", "#E3B85A"]).Index())
            Cut(c, Oval(-120 + i * 80, 30, 27, 13), coin, 3);
        Cut(c, Craft.Box(-200, 66, 400, 34, 9), "#2F8B8B", 6);
    }

    static void DrawBagBack(SKCanvas c)
    {
        Ground(c, 0, 0, 250);
        Cut(c, Poly(4, -92, -220, 92, -220, 86, -130, -86, -130), Tone(Colour.Kraft, -.35f), 4);
    }

    static void DrawFlyer(SKCanvas c)
    {
        Cut(
            c,
            Craft.Box(-400, -230, 800, 460, 18),
            Colour.Marigold,
            14,
            Stripes(Tone(Colour.Marigold, .2f), 16, 60, 45, .5f)
        );
        foreach (var x in (int[])[-190, 190])
            Cut(c, Craft.Box(x - 170, -190, 340, 380, 14), Colour.Cream, 5);
    }

    static void DrawRibbon(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
            Cut(
                c,
                D($"M0 0 C{side * 14} -26 {side * 46} -26 {side * 46} 0 C{side * 46} 24 {side * 16} 20 0 0Z"),
                Colour.Coral,
                3
            );
        Cut(c, Oval(0, 0, 9), Tone(Colour.Coral, -.2f), 2);
    }

    static void DrawHouse(SKCanvas c) =>
        Cut(c, Poly(3, -28, 0, 0, -30, 28, 0, 20, 0, 20, 26, -20, 26, -20, 0), Colour.Leaf, 3);

    static void DrawShip(SKCanvas c)
    {
        Cut(c, D("M-32 4 H32 L20 24 H-20Z"), Colour.Teal, 3);
        Cut(c, Poly(2, -2, -2, -2, -32, 22, -2), Colour.Cream, 2);
    }
}
