using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.WordPop;

/// <summary>The players' boards and the buttons on them.</summary>
static class Boards
{
    /// <summary>The rooms inside the buttons.</summary>
    public static readonly Vector2 RoomOnTarget = new(3.1f, 1.3f);
    public static readonly Vector2 RoomOnAnswer = new(1.6f, 1.25f);

    public static readonly Sheet Sheet = new("word pop boards");

    public static readonly Sprite[] Papers =
    [
        .. new[] { "#3D7E9A", "#C8654A" }.Select(colour =>
            Sheet.Add($"board {colour}", c => DrawBoard(c, colour), lift: 14)
        ),
    ];
    public static readonly (Sprite Face, Sprite Rim) Target = Add("target", Box(-214, -86, 428, 172, 84), Colour.Coral);
    public static readonly (Sprite Face, Sprite Rim) Answer = Add("answer", Box(-136, -93, 272, 186, 38), Colour.Sand);

    /// <summary>Over an answer that sleeps.</summary>
    public static readonly Sprite Veil = Sheet.Add(
        "veil",
        c => c.Fill(Box(-122, -79, 244, 158, 26), Colour.Cream, .6f)
    );
    public static readonly (Sprite Face, Sprite Rim) Round = Add("round", Oval(0, 0, 112), Colour.Coral, DrawPaw);
    public static readonly (Sprite Face, Sprite Rim) Square = Add(
        "square",
        Box(-104, -104, 208, 208, 40),
        Colour.Marigold,
        DrawPaw
    );
    public static readonly Sprite Ear = Sheet.Add("listen", c => c.Button(0, 0, 62, Colour.Teal, Signs.Speaker, 3));
    public static readonly Sprite KeyCap = Sheet.Add("key", DrawKey, lift: 3);
    public static readonly Sprite Bolt = Sheet.Add(
        "bolt",
        c => c.Cut(BoltShape, Colour.Marigold, 4, Dots(Colour.Cream, 5, 30, .6f))
    );
    public static readonly Sprite EmptyBolt = Sheet.Add("empty bolt", c => c.Hole(BoltShape, "#4A3E6E", 7));
    public static readonly Sprite BoltPlate = Sheet.Add(
        "bolt's plate",
        c => c.Cut(Scallop(0, 0, 178, 18, .05f), Colour.Cream, 10),
        lift: 10
    );

    /// <summary>In units, from the middle to the top.</summary>
    public const float HalfBolt = 130 / Screen.PixelsPerUnit;

    static SKPath BoltShape => Poly(12, 26, -130, -70, 20, -8, 20, -30, 130, 72, -30, 8, -30);

    public static Vector2 PlaceOf(int side) => Screen.Spot(side == 0 ? 480 : 1440, 968);

    /// <summary>A word as its picture or in letters, fitting a button.</summary>
    public static Renderer Show(StageObject button, Item word, bool isWritten, Vector2 room) =>
        isWritten || word.Image == null
            ? button.Put(
                "Text",
                new TextRenderer(word.Text, 1)
                {
                    Order = 5,
                    Area = room,
                    AutoSize = (0.3f, 1),
                }
            )
            : button.PutPrint(word.Image, room.Y, order: 5);

    static (Sprite, Sprite) Add(string name, SKPath shape, string rim, Action<SKCanvas, string>? sign = null) =>
        (
            Sheet.Add(
                name,
                c =>
                {
                    DrawButton(c, shape, rim);
                    sign?.Invoke(c, rim);
                },
                lift: 9
            ),
            Sheet.Add($"{name}'s rim", c => c.Cut(Join(shape, Strip(shape, 40)), "#FFE08A", 2))
        );

    static void DrawButton(SKCanvas c, SKPath shape, string rim)
    {
        c.Cut(shape, rim, 0);
        c.Cut(Minus(shape, Strip(shape, 24)), Colour.Cream, 2, null, .5f);
    }

    // As large as a bunny's, to lay a finger on.
    static void DrawPaw(SKCanvas c, string colour)
    {
        c.Cut(Blob(-40, 18, -26, -10, 0, -18, 26, -10, 40, 18, 24, 46, 0, 40, -24, 46), colour, 3);
        foreach (var (x, y) in new[] { (-48f, -18f), (-18f, -46f), (18f, -46f), (48f, -18f) })
            c.Cut(Oval(x, y, 14), colour, 3);
    }

    static void DrawBoard(SKCanvas c, string colour)
    {
        c.Cut(Box(-462, -215, 924, 430, 52), colour, 0, Dots(Tone(colour, .2f), 5, 40, .4f));
        foreach (var side in (int[])[-1, 1])
            c.Brad(side * 424, -178, 9);
    }

    static void DrawKey(SKCanvas c)
    {
        c.Cut(Box(-25, -24, 50, 48, 11), Tone(Colour.Plum, .1f), 0);
        c.Cut(Box(-19, -21, 38, 36, 8), Colour.Sand, 1.5f);
    }
}
