using Corvanta.Look.Cast;
using Corvanta.Look.Paper;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.BotReward;

/// <summary>Every hat that a bot can win, drawn around the top of its lantern.</summary>
static class BotHats
{
    static readonly Dictionary<string, Action<SKCanvas>> further = new()
    {
        ["pirate"] = Pirate,
        ["knight"] = Knight,
        ["alien"] = Alien,
        ["wizard"] = c => Pointed(c, Colour.Teal, Colour.Marigold),
        ["witch"] = c => Pointed(c, Colour.Plum, Colour.Coral),
        ["top hat"] = c => TopHat(c, Colour.Ink, Colour.Coral),
        ["leprechaun"] = c => TopHat(c, Colour.Moss, Colour.Marigold),
        ["straw"] = c => Brimmed(c, Colour.Sand, Colour.Coral, Check(Colour.Kraft, 12)),
        ["explorer"] = c => Brimmed(c, Colour.Kraft, Colour.Pine, null),
        ["spikes"] = Spikes,
        ["flowers"] = Flowers,
        ["goggles"] = c => Goggles(c, Colour.Bark),
        ["diver"] = Diver,
        ["hard hat"] = HardHat,
        ["frog"] = Frog,
        ["horns"] = Horns,
        ["beret"] = Beret,
        ["earmuffs"] = Earmuffs,
    };

    public static void Draw(SKCanvas c, string hat)
    {
        if (further.TryGetValue(hat, out var draw))
            draw(c);
        else
            Bots.Hat(c, hat);
    }

    static SKPath Dome => D("M-56 14 Q-54 -46 0 -48 Q54 -46 56 13 Q0 -4 -56 14Z");

    static void Band(SKCanvas c, string colour, float width = 14) =>
        c.Cut(Strip(D("M-52 13 Q0 -6 52 12"), width), colour, 3);

    static void Pirate(SKCanvas c)
    {
        var hat = D("M-84 4 Q-58 -8 -46 -40 Q0 -72 46 -40 Q58 -8 84 2 Q60 22 0 10 Q-60 24 -84 4Z");
        c.Cut(hat, Colour.Ink, 4);
        c.Cut(Strip(D("M-78 5 Q-56 18 0 7 Q56 17 78 3"), 7), Colour.Marigold, 2);
        c.Cut(Join(Strip(Line(-17, -38, 17, -12), 8), Strip(Line(17, -38, -17, -12), 8)), Colour.Cream, 2);
    }

    static void Knight(SKCanvas c)
    {
        c.Cut(Blob("-4 -40, -14 -74, -48 -84, -70 -58, -44 -60, -24 -44"), Colour.Coral, 3);
        c.Cut(Dome, "#C9BBD8", 4);
        c.Cut(D("M-58 16 Q-40 -24 0 -26 Q40 -24 58 15 Q0 0 -58 16Z"), Tone("#C9BBD8", -.25f), 3);
        for (var x = -24; x <= 24; x += 16)
            c.Ink(Line(x, -16, x, -2), Colour.Ink, 5, .8f);
        c.BothSides(() => c.Brad(48, 8));
    }

    static void Alien(SKCanvas c)
    {
        foreach (var (x, y) in new[] { (-46f, -44f), (-6f, -68f), (50f, -50f) })
        {
            c.Cut(Strip(Line(x * .5f, 0, x * .7f, y * .6f, x, y), 8), Colour.Moss, 2);
            c.Cut(Oval(x, y, 16), Colour.Cream, 3);
            c.Cut(Oval(x + 2, y + 2, 7), Colour.Ink, 1);
        }
        Band(c, Colour.Plum, 18);
    }

    static void Pointed(SKCanvas c, string colour, string trim)
    {
        c.Cut(
            D("M-46 4 Q-26 -50 -8 -88 Q-26 -92 -42 -84 Q-10 -120 16 -92 Q34 -50 48 2Z"),
            colour,
            4,
            Dots(trim, 3, 24)
        );
        c.Cut(Blob("-80 14, -40 -6, 40 -7, 82 10, 44 16, 0 12, -44 19"), Tone(colour, -.25f), 3);
        c.Cut(Star(4, -28, 15), trim, 2);
    }

    static void TopHat(SKCanvas c, string colour, string ribbon)
    {
        c.Cut(Poly(6, "-44 -70, 46 -74, 38 6, -38 6"), colour, 4);
        c.Cut(Poly(2, "-41 -24, 42 -25, 39 0, -39 0"), ribbon, 2);
        c.Cut(Strip(D("M-62 0 Q0 18 62 -2"), 15), Tone(colour, .14f), 3);
        c.Cut(Star(20, -13, 10), Colour.Cream, 1.5f);
    }

    static void Brimmed(SKCanvas c, string colour, string ribbon, Print? weave)
    {
        c.Cut(D("M-44 2 Q-44 -50 0 -50 Q46 -50 44 2Z"), colour, 4, weave);
        c.Cut(Strip(D("M-40 -10 Q0 -4 40 -11"), 14), ribbon, 2);
        c.Cut(Blob("-90 14, -44 -3, 44 -4, 92 8, 50 19, 0 14, -50 22"), Tone(colour, -.12f), 3, weave);
    }

    static void Spikes(SKCanvas c)
    {
        foreach (var turn in new[] { -54, -18, 18, 54 })
            c.Cut(Move(Poly(4, "-18 -44, 0 -88, 18 -44"), 0, 12, 1, turn), Colour.Coral, 3);
        c.Cut(Dome, Colour.Moss, 4, Dots(Colour.Leaf, 5, 22));
        c.Cut(Join(Poly(1, "-38 4, -20 0, -28 17"), Poly(1, "38 4, 20 0, 28 17")), Colour.Cream, 2);
    }

    static void Flowers(SKCanvas c)
    {
        Band(c, Colour.Moss, 11);
        foreach (var (x, y, colour) in new[] { (-44, 2, Colour.Cream), (44, 0, Colour.Cream), (0, -12, Colour.Coral) })
        {
            c.Cut(Scallop(x, y, x == 0 ? 27 : 21, 6, .22f), colour, 3);
            c.Cut(Oval(x, y, 8), Colour.Marigold, 2);
        }
    }

    static void Goggles(SKCanvas c, string strap)
    {
        Band(c, strap, 16);
        foreach (var x in new[] { -24, 24 })
        {
            c.Cut(Oval(x, -8, 25), Colour.Marigold, 4);
            c.Hole(Oval(x, -8, 17), Colour.Egg, 3);
        }
    }

    static void Diver(SKCanvas c)
    {
        c.Cut(Strip(D("M-58 24 Q-66 -20 -62 -52 Q-60 -68 -44 -64"), 13), Colour.Marigold, 3);
        Band(c, Colour.Pine, 14);
        c.Cut(Box(-42, -32, 84, 44, 20), Colour.Coral, 4);
        c.Hole(Box(-33, -24, 66, 28, 13), Colour.Egg, 3);
    }

    static void HardHat(SKCanvas c)
    {
        c.Cut(Dome, Colour.Marigold, 4);
        c.Cut(Box(-10, -54, 20, 54, 8), Tone(Colour.Marigold, .3f), 2);
        c.Cut(Strip(D("M-62 14 Q0 -4 62 13"), 12), Tone(Colour.Marigold, -.2f), 3);
        c.Brad(30, -14);
    }

    static void Frog(SKCanvas c)
    {
        c.Cut(
            Join(D("M-58 16 Q-54 -34 0 -34 Q54 -34 58 15 Q0 -2 -58 16Z"), Oval(-30, -36, 21), Oval(30, -36, 21)),
            Colour.Moss,
            4
        );
        foreach (var x in new[] { -30, 30 })
        {
            c.Cut(Oval(x, -37, 14), Colour.Cream, 2);
            c.Cut(Oval(x, -35, 7), Colour.Ink, 1);
        }
        c.Ink(D("M-20 -14 Q0 -2 20 -14"), Colour.Ink, 3.5f);
    }

    static void Horns(SKCanvas c)
    {
        var horn = D("M24 -8 Q50 -22 48 -64 Q84 -30 50 10Z");
        c.BothSides(() => c.Cut(horn, Colour.Cream, 3, Stripes(Colour.Kraft, 5, 15, 80)));
        c.Cut(Leafy(0, -8, 54, 24, 12, 3, .16f), Colour.Plum, 4, Dots(Colour.Lilac, 4, 20));
    }

    static void Beret(SKCanvas c)
    {
        c.Cut(Move(Faces.Feather(84, 26), -18, -18, 1, 140), Colour.Marigold, 3);
        c.Cut(Blob("-52 12, -66 -14, -20 -40, 50 -34, 76 -8, 52 12, 0 2"), Colour.Teal, 4);
        Band(c, Colour.Pine, 11);
        c.Brad(-28, -14);
    }

    static void Earmuffs(SKCanvas c)
    {
        c.Cut(Strip(D("M-66 26 Q-62 -32 0 -32 Q62 -32 66 26"), 13), Colour.Lapis, 3);
        c.BothSides(() => c.Cut(Scallop(68, 28, 25, 10, .12f), Colour.Cream, 4, Dots(Colour.Egg, 3, 14)));
    }
}
