using SkiaSharp;
using static Corvanta.ArtApp.RegionPictures;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Patterns for coloured powder, as families lay them by their doors. What mirrors itself is one region.</summary>
static class PowderSketches
{
    const string Floor = "#5C2350";
    const string Paper = "#FFF6E6";

    static readonly Region[][] pictures = [Flower(), Peacock(), Elephant(), Lamps(), Lotus()];

    public static Sketches All { get; } = new("India_Mandala", "#E8A070", Draw, DrawFaces);

    public static IReadOnlyList<Region> Regions(int activity) => pictures[activity - 1];

    static void Draw(SKCanvas c, int activity)
    {
        c.Cut(Scallop(0, 0, 492, 24, .03f), Floor, 9, Dots(Tone(Floor, .16f), 5, 46, .5f));
        if (activity is 2 or 3 or 5)
            Border(c);
        DrawEmpty(c, pictures[activity - 1], Paper);
    }

    static void DrawFaces(SKCanvas c, int activity)
    {
        if (activity == 2)
            Look.Cast.Faces.Eye(c, -16, 50, 14, "open");
        if (activity == 3)
            c.BothSides(() => Look.Cast.Faces.Eye(c, 92, 10, 17, "open"));
    }

    static void Border(SKCanvas c)
    {
        for (var i = 0; i < 40; i++)
            c.Fill(
                Oval(452 * MathF.Cos(i * MathF.Tau / 40), 452 * MathF.Sin(i * MathF.Tau / 40), i % 2 == 0 ? 9 : 5),
                Colour.Marigold,
                .8f
            );
    }

    static Region[] Flower()
    {
        var outer = D("M0 -252 C-118 -300 -134 -412 0 -476 C134 -412 118 -300 0 -252Z");
        var heart = D("M0 -290 C-56 -322 -62 -376 0 -424 C62 -376 56 -322 0 -290Z");
        var leaf = D("M0 -240 C-46 -276 -46 -322 0 -360 C46 -322 46 -276 0 -240Z");
        var tile = D("M0 -150 L-48 -216 Q0 -250 48 -216Z");
        var drop = D("M0 -54 C-48 -86 -48 -130 0 -158 C48 -130 48 -86 0 -54Z");
        return
        [
            new("petals", Ring(4, outer)),
            new("petals between", Ring(4, outer, 45)),
            new("hearts", Ring(4, heart)),
            new("hearts between", Ring(4, heart, 45)),
            new("pearls", Ring(8, Oval(0, -416, 36), 22.5f)),
            new("leaves", Ring(4, leaf, 22.5f)),
            new("leaves between", Ring(4, leaf, 67.5f)),
            new("tiles", Ring(6, tile)),
            new("tiles between", Ring(6, tile, 30)),
            new("drops", Ring(4, drop)),
            new("drops between", Ring(4, drop, 45)),
            new("middle", Scallop(0, 0, 58, 8, .09f)),
        ];
    }

    static Region[] Peacock()
    {
        var regions = new List<Region>();
        for (var i = 0; i < 5; i++)
        {
            var turn = i * 21f;
            SKPath[] feather = [.. Fan(D("M0 -150 C-62 -260 -66 -370 0 -420 C66 -370 62 -260 0 -150Z"), turn)];
            regions.Add(new($"feathers {i}", feather));
            regions.Add(new($"eyes {i}", Fan(Oval(0, -350, 30, 36), turn)));
        }
        regions.Add(new("tail", D("M-128 96 A150 150 0 0 1 128 96 L70 190 H-70Z")));
        regions.Add(new("wings", Twins("M-26 130 C-120 150 -150 250 -96 330 C-50 300 -26 220 -26 130Z")));
        regions.Add(new("body", D("M-40 60 C-96 180 -80 330 0 372 C80 330 96 180 40 60 Q30 20 0 16 Q-30 20 -40 60Z")));
        regions.Add(new("head", Oval(0, 54, 60)));
        regions.Add(new("beak", Poly(5, -50, 44, -118, 66, -48, 80)));
        regions.Add(new("crown", [.. Enumerable.Range(-1, 3).Select(k => Oval(k * 40, -44 + Math.Abs(k) * 10, 16))]));
        return [.. regions];

        static SKPath[] Fan(SKPath shape, float turn) =>
            turn == 0 ? [Move(shape, 0, 100)] : [Move(shape, 0, 100, 1, turn), Move(shape, 0, 100, 1, -turn)];
    }

    static Region[] Elephant() =>
        [
            new("ears", Twins("M-120 -150 C-260 -230 -390 -150 -370 10 C-356 120 -230 160 -136 90Z")),
            new("inner ears", Twins("M-150 -100 C-240 -150 -326 -100 -316 0 C-300 70 -226 90 -164 50Z")),
            new(
                "head",
                D("M-150 -120 C-130 -220 130 -220 150 -120 C180 20 150 110 84 140 H-84 C-150 110 -180 20 -150 -120Z")
            ),
            new(
                "trunk",
                D(
                    "M-66 60 C-70 190 -80 270 -60 350 C-40 412 60 420 110 370 C140 330 120 300 90 320 C60 350 20 340 24 300 C30 220 66 160 66 60Z"
                )
            ),
            new("tusks", Twins("M-104 136 C-150 190 -170 250 -130 300 C-124 250 -100 210 -74 150Z")),
            new("cloth", D("M-110 -190 Q0 -250 110 -190 L60 -60 L0 10 L-60 -60Z")),
            new("tassels", Twins(Oval(-84, -64, 19))),
            new("crown", [Scallop(0, -256, 62, 7, .13f), .. Twins(Scallop(-96, -232, 50, 7, .13f))]),
            new("crown's sides", Twins(Scallop(-170, -184, 40, 7, .13f))),
            new("crown's hearts", [Oval(0, -256, 23), .. Twins(Oval(-96, -232, 18))]),
            new("flowers", Twins(Scallop(-330, 250, 66, 7, .13f))),
            new("flowers' hearts", Twins(Oval(-330, 250, 24))),
            new("suns", Twins(Scallop(-290, -330, 52, 9, .12f))),
        ];

    static Region[] Lamps()
    {
        var bowl = D("M-74 -330 Q0 -300 74 -330 Q70 -256 0 -250 Q-70 -256 -74 -330Z");
        var flame = D("M0 -344 C-40 -372 -22 -420 0 -466 C22 -420 40 -372 0 -344Z");
        return
        [
            new("lamps", Ring(4, bowl)),
            new("lamps between", Ring(4, bowl, 45)),
            new("flames", Ring(4, flame)),
            new("flames between", Ring(4, flame, 45)),
            new("pearls", Ring(8, Oval(0, -398, 26), 22.5f)),
            new("waves", Ring(8, D("M-66 -222 Q0 -258 66 -222 Q0 -168 -66 -222Z"))),
            new("star", Star(0, 0, 178, 8, .62f)),
            new("star's heart", Star(0, 0, 112, 8, .62f)),
            new("drops", Ring(8, Oval(0, -174, 17, 24), 22.5f)),
            new("middle", Oval(0, 0, 46)),
        ];
    }

    static Region[] Lotus()
    {
        var tall = D("M0 60 C-96 -30 -96 -190 0 -300 C96 -190 96 -30 0 60Z");
        return
        [
            new("moon", Oval(0, -180, 206)),
            new("outer petals", Twins(Move(tall, -60, 60, 1, -68))),
            new("side petals", Twins(Move(tall, -40, 46, 1.08f, -42))),
            new("inner petals", Twins(Move(tall, -20, 40, 1.12f, -20))),
            new("middle petal", Move(tall, 0, 40, 1.1f)),
            new("heart", D("M0 70 C-40 20 -40 -60 0 -110 C40 -60 40 20 0 70Z")),
            new("leaves", Twins("M-30 130 C-150 60 -330 70 -400 150 C-320 220 -140 220 -30 130Z")),
            new(
                "first wave",
                D(
                    "M-390 216 Q-290 176 -195 216 T0 216 T195 216 T390 216 L372 262 Q280 230 186 262 T0 262 T-186 262 T-372 262Z"
                )
            ),
            new(
                "second wave",
                D(
                    "M-330 300 Q-250 264 -165 300 T0 300 T165 300 T330 300 L300 344 Q230 314 150 344 T0 344 T-150 344 T-300 344Z"
                )
            ),
            new("buds", Twins(Move(tall, -330, -40, .34f, -20))),
            new("bees", Twins(Oval(-250, -290, 30, 22))),
        ];
    }
}
