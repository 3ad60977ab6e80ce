using Corvanta.Look.Games.LetterChoir;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.KeysGame;

/// <summary>Where the chests stand: what is drawn for it, and what hangs down with a broken key.</summary>
abstract class Lair
{
    public const float KeySize = 1.12f;

    // The first piece begins to the right of the middle, so that the key as a whole hangs there.
    const float KeyOffset = 70;

    protected Lair(string skin)
    {
        Skin = skin;
        Sheet = new Sheet($"keys {skin}") { Zoom = 1.15f };
        Room = Sheet.Add("room", DrawRoom, area: Sheet.WholeScreen);
        Front = Sheet.Add("front", DrawFront, area: new SKRect(0, 900, 1920, 1200));
        Board = Sheet.Add("board", DrawBoard, lift: 14);
        Closed = Sheet.Add("closed chest", c => KeyParts.Chest(c, 0, 0, 1, skin));
        Shining = Sheet.Add("shining chest", c => KeyParts.Chest(c, 0, 0, 1, skin, glow: true));
        Open = Sheet.Add("open chest", c => KeyParts.Chest(c, 0, 0, 1, skin, open: 1));
        OpenFront = Sheet.Add("front of a chest", DrawChestFront);
        Head = Sheet.Add("head of a key", c => KeyParts.KeyHead(c, Gold), lift: 8);
        Eye = Sheet.Add("eye of a key", c => c.Cut(Oval(0, 0, 56, 50), Colour.Cream, 3));
        Tag = Sheet.Add("tag", DrawTag, lift: 6);
        Moth = Sheet.Add("moth", DrawMoth, lift: 10);
        FoldedMoth = Sheet.Add("folded moth", DrawFoldedMoth, lift: 10);
        Signs =
        [
            Sheet.Add("star", c => c.Cut(Star(0, 0, 54), Colour.Coral, 3)),
            Sheet.Add("moon", c => c.Cut(Minus(Oval(-6, 0, 50), Oval(22, -8, 44)), Colour.Teal, 3)),
            Sheet.Add("flower", c => c.Cut(Minus(Scallop(0, 0, 46, 6, .2f), Oval(0, 0, 14)), Colour.Plum, 3)),
        ];
        Armour = [.. Enumerable.Range(0, 3).Select(i => Sheet.Add($"armour {i}", c => DrawArmour(c, i), lift: 9))];
        var piece = Sheet.Add("piece", c => KeyParts.KeyPiece(c, Gold), lift: 9);
        var glow = Sheet.Add("glow", c => KeyParts.KeyGap(c, "#FFE9B0", glow: true));
        var disc = new Vector2(KeyParts.DiscOffset / Screen.PixelsPerUnit, 0);
        Piece = new CardCut(piece, KeySize, Letters: 0.66f, Room: new Vector2(0.72f, 0.7f), disc, glow);
        Gap = Sheet.Add("gap", c => KeyParts.KeyGap(c, Hollow));
        ShiningGap = Sheet.Add("shining gap", c => KeyParts.KeyGap(c, Hollow, glow: true));
        Tail = Sheet.Add("tail of a key", c => KeyParts.KeyTail(c, Gold), lift: 8);
    }

    public Sheet Sheet { get; }
    public string Skin { get; }
    public Sprite Room { get; }
    public Sprite Front { get; }
    public Sprite Board { get; }
    public Sprite Closed { get; }
    public Sprite Shining { get; }
    public Sprite Open { get; }
    public Sprite OpenFront { get; }
    public Sprite Head { get; }
    public Sprite Eye { get; }
    public Sprite Tag { get; }
    public Sprite Moth { get; }

    /// <summary>Who makes off with pieces of the later keys: the pictures of its steps, or of its wings.</summary>
    public virtual Sprite[] Thief => [Moth, FoldedMoth];

    public virtual float ThiefSize => 1.6f;

    /// <summary>From the piece that it carries.</summary>
    public virtual Vector2 ThiefBelow => new(0, 0.8f);

    Sprite FoldedMoth { get; }

    /// <summary>Rows of numbers have no picture: their chest and its key carry the same one of these. Nobody shall read a sum.</summary>
    public Sprite[] Signs { get; }
    public Sprite[] Armour { get; }

    public CardCut Piece { get; }
    public Sprite Gap { get; }
    public Sprite ShiningGap { get; }
    public Sprite Tail { get; }

    public abstract Puppet Hero { get; }

    public abstract (Vector2 Place, float Size) HeroStand { get; }

    public abstract (Vector2 Place, float Size)[] Chests { get; }

    protected virtual string Gold => Colour.Marigold;

    protected abstract string Hollow { get; }

    public static Vector2 Corner => Screen.Spot(0, 0);

    public static Vector2 BoardPlace => Screen.Spot(1080, 350);

    public static Vector2 BoardUp => BoardPlace + new Vector2(0, 7);

    /// <summary>Where the pieces of a key come to rest.</summary>
    public static Vector2[] Scattered { get; } =
    [
        Screen.Spot(700, 800),
        Screen.Spot(1030, 980),
        Screen.Spot(1360, 790),
        Screen.Spot(1690, 980),
        Screen.Spot(1370, 1090),
        Screen.Spot(700, 1080),
    ];

    /// <summary>Here a child can lay them out as it likes.</summary>
    public static Box Floor { get; } = new(Screen.Spot(130, 1130), Screen.Spot(1790, 640));

    /// <summary>From the middle of the board.</summary>
    public static Vector2 OnKey(int number, int of) =>
        new Vector2(KeyOffset + (number + 0.5f - of / 2f) * KeyParts.PieceWidth, 0) / Screen.PixelsPerUnit;

    public static Vector2 HeadOfKey(int of) =>
        OnKey(0, of) - new Vector2(KeyParts.PieceWidth / 2 / Screen.PixelsPerUnit, 0);

    public static Vector2 TailOfKey(int of) =>
        OnKey(of - 1, of) + new Vector2(KeyParts.PieceWidth / 2 / Screen.PixelsPerUnit, 0);

    /// <summary>The round hole in the head, which a sign fills.</summary>
    public static Vector2 EyeOfKey => new Vector2(-120, 18) / Screen.PixelsPerUnit;

    /// <summary>How it all ends, once he is dressed and has curled up.</summary>
    public abstract Story RollAway(Hero hero, IReadOnlyList<Chest> chests);

    protected static Story BounceOff(Chest chest, Hero hero)
    {
        NakedKnightAudioDB.rollOut.Play();
        yield return hero.BounceTo(chest.Rim, 1.7f, 0.75f);
        NakedKnightAudioDB.bounce.Play();
        Particles.Burst(ParticleKind.Dust, chest.Rim);
        chest.PunchScale(new Vector2(0.1f, -0.2f), 0.5f, vibrato: 5);
    }

    protected abstract void DrawRoom(SKCanvas c);

    protected abstract void DrawFront(SKCanvas c);

    /// <summary>Its middle is at (0, 0); it hangs from above.</summary>
    protected abstract void DrawBoard(SKCanvas c);

    void DrawArmour(SKCanvas c, int piece) => KnightArmour.Armour(c, piece, 0, 0, 1.3f, 0, Skin);

    // Whatever rises out of the chest comes up behind this.
    void DrawChestFront(SKCanvas c)
    {
        c.ClipRect(new SKRect(-200, -154, 200, 6));
        KeyParts.Chest(c, 0, 0, 1, Skin, open: 1);
    }

    static void DrawMoth(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Move(Faces.Feather(64, 30), 0, 4, 1, side * 118), "#D9C6E8", 4, Dots(Colour.Plum, 4, 20, .5f));
            c.Cut(Move(Faces.Feather(44, 22), 0, 8, 1, side * 62), "#C4AED8", 3);
        }
        c.Cut(Oval(0, 4, 9, 26), Colour.Plum, 3);
    }

    static void DrawFoldedMoth(SKCanvas c)
    {
        c.Scale(0.4f, 1);
        DrawMoth(c);
    }

    static void DrawTag(SKCanvas c)
    {
        c.Cut(Strip(D("M0 96 V130"), 12), Colour.Kraft, 3);
        c.Cut(Scallop(0, 0, 104, 18, .03f), Colour.Marigold, 6);
        c.Cut(Oval(0, 0, 90), Colour.Cream, 3);
    }
}
