using Corvanta.Look.Classic.BunnyGarden;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>What both races show.</summary>
static class RaceParts
{
    public const float SignRoom = 2.5f;

    public static readonly Sheet Sheet = new("word race");

    public static readonly Sprite Thread = Sheet.Add("thread", c => c.Thread(0, -700, -90));
    public static readonly Sprite Lit = Sheet.Add(
        "lit",
        c => c.Cut(Scallop(0, 0, 138, 16, .05f), Colour.Marigold, 0, Dots(Colour.Cream, 6, 30, .7f))
    );
    public static readonly Sprite Lamps = Sheet.Add("lamps", CourseParts.DrawLamps);
    public static readonly Sprite Plate = Sheet.Add("plate", DrawPlate, lift: 9);
    public static readonly Sprite Sign = Sheet.Add("sign", DrawSign, lift: 8);
    public static readonly Sprite Count = Sheet.Add("count", DrawCount, lift: 12);
    public static readonly IReadOnlyList<Sprite> Certificates =
    [
        .. Enumerable
            .Range(1, Course.Places)
            .Select(place => Sheet.Add($"place {place}", c => DrawCertificate(c, place), lift: 12)),
    ];

    static void DrawPlate(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 112, 16, .03f), Colour.Cream, 0);
        c.Cut(Oval(0, 0, 98), Tone(Colour.Cream, .4f), 2);
    }

    // On two sticks over the driver's head.
    static void DrawSign(SKCanvas c)
    {
        foreach (var side in (int[])[-1, 1])
            c.Cut(Box(side * 92 - 7, 40, 14, 130, 4), Colour.Bark, 4);
        c.Cut(Box(-178, -72, 356, 144, 30), Colour.Marigold, 6);
        c.Cut(Box(-164, -58, 328, 116, 20), Colour.Cream, 3);
    }

    static void DrawCount(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 190, 18, .05f), Colour.Coral, 0);
        c.Cut(Oval(0, 0, 156), Colour.Cream, 4);
    }

    // Its winner is put on it.
    static void DrawCertificate(SKCanvas c, int place)
    {
        var colour = place switch
        {
            1 => Colour.Marigold,
            2 => "#C9BFD0",
            3 => Colour.Kraft,
            _ => Colour.Teal,
        };
        c.Scale(1.5f);
        foreach (var side in (int[])[-1, 1])
            c.Cut(
                Poly(4, side * 20, 170, side * 90, 150, side * 104, 272, side * 62, 246, side * 38, 278),
                Tone(Colour.Coral, side < 0 ? 0 : -.14f),
                7
            );
        c.Cut(SoundCardParts.ScallopedPlate(0, 0, 420, 440), colour, 13, Dots(Tone(colour, .3f), 5, 30, .6f));
        c.Cut(Box(-178, -188, 356, 376, 26), Colour.Cream, 4);
        c.Cut(Scallop(0, 176, 84, 16, .04f), Colour.Coral, 9);
        c.Cut(Oval(0, 176, 66), Colour.Cream, 3);
        c.Word($"{place}", 0, 214, 110, Colour.Coral);
    }
}
