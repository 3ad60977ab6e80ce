using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>Seven bats. Their wings are sheets of their own, so that they flap.</summary>
static class BatParts
{
    /// <summary>From a bat's feet to the middle of its body.</summary>
    public const float Middle = 96;

    /// <summary>Where a wing is fixed, from the middle of the body.</summary>
    public static readonly SKPoint Shoulder = new(44, 14);

    static readonly Coat[] coats =
    [
        new("#8A5A9C", Colour.Coral, Ears.Pointed, Dress.None),
        new(Colour.Teal, Colour.Marigold, Ears.Round, Dress.Scarf),
        new("#B4556A", Colour.Rose, Ears.Long, Dress.Flower),
        new(Colour.Kraft, Colour.Teal, Ears.Pointed, Dress.Hat),
        new(Colour.Lilac, Colour.Plum, Ears.Round, Dress.Scarf),
        new(Colour.Moss, Colour.Leaf, Ears.Long, Dress.Hat),
        new("#6E7BA8", Colour.Egg, Ears.Pointed, Dress.Flower),
    ];

    enum Ears
    {
        Pointed,
        Round,
        Long,
    }

    enum Dress
    {
        None,
        Scarf,
        Flower,
        Hat,
    }

    public static int Count => coats.Length;

    /// <summary>The right one, from its shoulder. 200 × 130.</summary>
    public static void DrawWing(SKCanvas c, int bat)
    {
        var coat = coats[bat];
        c.Cut(
            D(
                "M0 -14 C40 -70 110 -92 182 -72 C176 -34 184 -8 196 20 C172 10 150 16 138 40 C118 20 94 24 80 50 C62 30 34 30 8 46Z"
            ),
            coat.Wing,
            0
        );
        foreach (var fold in (string[])["M0 0 L138 40", "M0 0 L80 50", "M0 -4 L196 20"])
            c.Ink(D(fold), Tone(coat.Wing, -.25f), 5, .5f);
        c.Cut(Strip(D("M0 -10 C40 -66 110 -88 180 -70"), 13), Tone(coat.Fur, -.1f), 4);
        c.Brad(4, 0, 6);
    }

    /// <summary>On its feet. 190 × 250.</summary>
    public static void DrawBody(SKCanvas c, int bat, Pose pose)
    {
        var coat = coats[bat];
        c.Translate(0, -Middle);
        foreach (var side in (int[])[-1, 1])
        {
            c.Cut(Strip(Line(side * 20, 70, side * 22, 96), 10), Tone(coat.Fur, -.25f), 3);
            DrawEar(c, coat, side);
        }
        c.Cut(
            Blob(0, -92, 62, -78, 86, -20, 66, 48, 0, 82, -66, 48, -86, -20, -62, -78),
            coat.Fur,
            8,
            Leaves(Tone(coat.Fur, -.2f), 26, .35f)
        );
        c.Cut(Blob(0, 18, 34, 24, 34, 56, 0, 72, -34, 56, -34, 24), Tone(coat.Fur, .5f), 3);
        Faces.Face(c, 0, -26, 17, pose, 1.9f, 1.75f);
        DrawDress(c, coat.Dress);
    }

    static void DrawEar(SKCanvas c, Coat coat, int side)
    {
        var (outer, inner) = coat.Ears switch
        {
            Ears.Pointed => (
                Poly(9, side * 18, -62, side * 84, -64, side * 78, -142),
                Poly(6, side * 34, -70, side * 70, -72, side * 70, -116)
            ),
            Ears.Round => (Oval(side * 60, -88, 38, 40), Oval(side * 62, -86, 22, 24)),
            _ => (
                D(
                    $"M{side * 14} -60 C{side * 10} -120 {side * 40} -160 {side * 62} -158 C{side * 84} -130 {side * 80} -90 {side * 70} -52Z"
                ),
                D(
                    $"M{side * 30} -72 C{side * 30} -110 {side * 46} -134 {side * 58} -134 C{side * 70} -112 {side * 66} -90 {side * 62} -68Z"
                )
            ),
        };
        c.Cut(outer, coat.Fur, 5);
        c.Cut(inner, Colour.Rose, 2);
    }

    static void DrawDress(SKCanvas c, Dress dress)
    {
        switch (dress)
        {
            case Dress.Scarf:
                c.Cut(
                    D("M-56 40 Q0 70 56 40 L48 66 Q0 92 -48 66Z"),
                    Colour.Coral,
                    4,
                    Stripes(Colour.Cream, 6, 18, 0, .7f)
                );
                break;
            case Dress.Flower:
                c.Cut(Scallop(48, -74, 20, 6, .2f), Colour.Marigold, 4);
                c.Cut(Oval(48, -74, 7), Colour.Coral, 1);
                break;
            case Dress.Hat:
                c.Cut(Poly(5, 0, -150, 30, -84, -30, -84), Colour.Marigold, 5, Stripes(Colour.Cream, 6, 18, 60, .7f));
                c.Cut(Oval(0, -150, 9), Colour.Coral, 2);
                break;
        }
    }

    sealed record Coat(string Fur, string Wing, Ears Ears, Dress Dress);
}
