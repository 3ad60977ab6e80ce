using Corvanta.Look.Areas;
using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds.Travel;

/// <summary>The travellers' headquarters: keys, memories, map room door.</summary>
public static class HeadquartersPictures
{
    /// <summary>Points: little golden paper suns.</summary>
    public static void Zore(SKCanvas c, float x, float y, float r, float lift = 4)
    {
        c.Cut(Scallop(x, y, r, 8, .14f), Colour.Marigold, lift);
        c.Cut(Oval(x, y, r * .5f), Tone(Colour.Marigold, .55f), 1.5f);
    }

    /// <summary>The compass that shows friends; the needle's turn is in degrees.</summary>
    public static void Compass(SKCanvas c, float x, float y, float r, float needle = 0)
    {
        c.Cut(Oval(x, y, r), Colour.Marigold, r / 8);
        c.Cut(Oval(x, y, r * .8f), Colour.Cream, r / 30);
        if (float.IsNaN(needle))
            return;
        using var _ = c.At(x, y, r / 96, needle);
        CompassNeedle(c);
    }

    /// <summary>Alone, to turn. 30 × 124.</summary>
    public static void CompassNeedle(SKCanvas c)
    {
        c.Cut(Poly(3, 0, -62, 15, 0, 0, 62, -15, 0), Colour.Coral, 3);
        c.Cut(Poly(2, 0, 0, 15, 0, 0, 62, -15, 0), Colour.Teal, 1);
        c.Brad(0, 0, 8);
    }

    /// <summary>
    /// Key whose bits are filled with points, one bit per level. full = finished bits plus the part of the next
    /// one. 260 × 310.
    /// </summary>
    public static void BigKey(SKCanvas c, float x, float y, float s, string col, int bits, float full, float t = 0)
    {
        using var _ = c.At(x, y, s, 6 * MathF.Sin(t * 6));
        c.Cut(
            Craft.Minus(Scallop(0, -66, 122, 7, .13f), Star(0, -66, 62, 5, .56f, -90, 9)),
            col,
            9,
            Dots(Tone(col, .3f), 5, 32, .6f)
        );
        for (int i = 0; i < 7; i++)
        {
            float a = (i * 51.43f) / 57.3f;
            c.Brad(MathF.Cos(a) * 104, -66 + MathF.Sin(a) * 104, 9);
        }
        float l = 66 + bits * 104;
        c.Cut(Box(-24, 40, 48, l, 12), col, 8, Stripes(Tone(col, -.16f), 5, 30, 90, .5f));
        c.Cut(Box(-40, 52, 80, 24, 9), Tone(col, .3f), 4);
        for (int i = 0; i < bits; i++)
        {
            float v = 102 + i * 104;
            float f = Math.Clamp(full - i, 0, 1);
            c.Cut(Box(14, v, 134, 88, 14), col, 7);
            using (c.InHole(Box(30, v + 13, 102, 62, 9), Tone(col, -.5f), 6))
            {
                int n = (int)MathF.Round(f * 12);
                for (int j = 0; j < n; j++)
                    Zore(c, 44 + j % 6 * 15.5f, v + 62 - j / 6 * 26 - j % 2 * 5, 15, 2);
            }
        }
    }

    static void HqWall(SKCanvas c, string wall, string print, string floor)
    {
        c.Cut(
            Box(-20, -20, 1960, 1000, 0),
            wall,
            0,
            (k, b) =>
            {
                for (int j = 0; j < 7; j++)
                for (int i = 0; i < 13; i++)
                {
                    float x = 60 + i * 156 + j % 2 * 78;
                    float y = 90 + j * 130;
                    k.Ink(Oval(x, y, 27), print, 3, .4f);
                    k.Fill(Star(x, y, 24, 4, .26f, -90, 1), print, .5f);
                }
            },
            0
        );
        c.Cut(
            Box(-40, 860, 2000, 400, 0),
            floor,
            10,
            (k, b) =>
            {
                Wood(Colour.Ink, 30, .16f)(k, b);
                for (int i = -4; i < 24; i++)
                    k.Ink(Line(960 + (i - 10) * 90, 860, 960 + (i - 10) * 190, 1260), Colour.Ink, 4, .22f);
            }
        );
        c.Cut(Box(-40, 832, 2000, 38, 4), Tone(floor, .35f), 6);
    }

    /// <summary>Memories hang on a line; a locked one shows a padlock.</summary>
    public static void Memory(SKCanvas c, float x, float y, float s, string? scene, string frame, float t = 0)
    {
        using var _ = c.At(x, y, s, (scene == null ? 9 : 5) * MathF.Sin(t * 12));
        if (scene == null)
            Memory(c, frame, "#8E86A0", Signs.Lock);
        else
            Memory(c, frame, WorldPlaces.Of(scene).Col, q => WorldPlaces.Icon(q, scene, 0, 0, .88f));
    }

    /// <summary>One with any picture on its paper; the peg is above it. 208 × 200.</summary>
    public static void Memory(SKCanvas c, string frame, string paper, Action<SKCanvas> picture)
    {
        var inside = Box(-86, -66, 172, 136, 6);
        c.Cut(Box(-16, -112, 32, 44, 6), Colour.Kraft, 4);
        c.Cut(Box(-104, -84, 208, 172, 12), frame, 8, Dots(Tone(frame, .3f), 3, 20, .6f));
        c.Cut(inside, paper, 2);
        c.Save();
        c.ClipPath(inside);
        picture(c);
        c.Restore();
    }

    /// <summary>The room without its things: a way to the keys, one to the maps, rug and table.</summary>
    public static void Room(SKCanvas c)
    {
        HqWall(c, "#2F6E7C", "#5B9AA4", "#8A5550");
        // way to the key hanger
        c.Cut(Craft.Arch(270, 872, 400, 560), Colour.Moss, 9, Leaves(Colour.Leaf, 36, .6f));
        using (c.InHole(Craft.Arch(270, 872, 316, 500), "#CFE6A8", 16))
        {
            c.TornWide(
                Blob(60, 800, 260, 740, 480, 800, 480, 900, 60, 900),
                Colour.Leaf,
                5,
                5,
                Leaves(Colour.Moss, 36, .4f)
            );
        }
        for (int i = 0; i < 8; i++)
            c.Cut(
                Scallop(86 + MathF.Sin(i) * 14, 560 + i * 40, 15, 6, .2f),
                i % 2 == 0 ? Colour.Cream : Colour.Rose,
                3
            );
        // way to the map room
        c.Cut(Craft.Arch(1650, 872, 410, 570), Colour.Kraft, 9, Wood(Colour.Bark, 14, .4f, true));
        using (c.InHole(Craft.Arch(1650, 872, 320, 510), "#2F2C5E", 16))
        {
            for (int i = 0; i < 9; i++)
                c.Cut(Star(1520 + i * 97 % 270, 400 + i * 53 % 180, 8 + i % 3 * 3), Colour.Marigold, 2);
            c.Cut(Poly(5, 1622, 800, 1678, 800, 1716, 872, 1584, 872), Colour.Marigold, 5);
            c.Cut(Oval(1650, 690, 134), Colour.Marigold, 6);
            Globe.Ball(c, 1650, 690, 120, 30, 15);
        }
        c.Cut(Oval(960, 1060, 560, 120), Colour.Cream, 3);
        c.Cut(Oval(960, 1060, 536, 108), Colour.Coral, 1, Stripes(Colour.Marigold, 18, 74, 0, .6f));
        c.Cut(Oval(960, 1060, 390, 74), Colour.Rose, 1);
        c.Ground(960, 1010, 440);
        c.Cut(Strip(D("M880 860 L850 1008 M1040 860 L1070 1008"), 26), Colour.Bark, 6);
        c.Cut(Oval(960, 850, 270, 44), Colour.Kraft, 9, AreaParts.Rings(Colour.Bark, 960, 850, 270, 44));
        c.Cut(
            Poly(4, 760, 846, 1160, 846, 1120, 896, 1060, 874, 1010, 904, 960, 876, 910, 904, 860, 874, 800, 896),
            "#F3D9AC",
            4,
            Dots(Colour.Teal, 5, 30, .8f)
        );
    }

    /// <summary>An easel for the art of all worlds. 240 × 350.</summary>
    public static void Easel(SKCanvas c)
    {
        c.Ground(0, 0, 240);
        c.Cut(Strip(D("M0 -350 L-90 0 M0 -350 L90 0 M0 -340 V-20"), 15), Colour.Bark, 5);
        c.Cut(Box(-110, -300, 220, 170, 6), Colour.Cream, 8);
        c.Fill(Blob(-80, -170, -50, -240, 0, -190, 50, -260, 84, -170), Colour.Teal, .8f);
        c.Fill(Oval(56, -262, 20), Colour.Marigold);
        c.Fill(Box(-86, -174, 172, 26, 10), Colour.Leaf);
        c.Cut(Box(-120, -132, 240, 20, 6), Colour.Kraft, 5);
        for (int i = 0; i < 4; i++)
            c.Cut(
                Box(-90 + i * 46, -148, 30, 20, 4),
                new[] { Colour.Coral, Colour.Marigold, Colour.Teal, Colour.Plum }[i],
                3
            );
    }

    /// <summary>What of the bunny's basket is behind it. 272 × 110.</summary>
    public static void BasketBack(SKCanvas c)
    {
        c.Ground(0, 0, 290);
        c.Cut(Oval(0, -76, 132, 30), "#5A3B48", 2);
    }

    /// <inheritdoc cref="BasketBack"/>
    public static void BasketFront(SKCanvas c)
    {
        c.Cut(D("M-136 -80 Q0 -46 136 -80 L112 0 Q0 18 -112 0Z"), Colour.Kraft, 8, Check(Colour.Bark, 22, .45f));
        c.Cut(Strip(D("M-136 -80 Q0 -46 136 -80"), 17), Tone(Colour.Kraft, .2f), 4);
    }

    /// <summary>A hedge behind sand, with the beam from which the key hangs, or without.</summary>
    public static void KeyGarden(SKCanvas c, bool hasKey)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#4C8A5C", 0, Leaves("#6FAE74", 46, .5f), 0);
        for (int i = 0; i < 34; i++)
        {
            float x = i * 173 % 2050 - 40;
            float y = 60 + i * 97 % 900;
            c.Cut(
                Leafy(x, y, 190, 130, 11, i + 2),
                Tone(
                    i % 3 == 0 ? Colour.Moss
                        : i % 3 == 1 ? "#3F7A58"
                        : "#579A62",
                    (i % 4) * .05f - .05f
                ),
                7,
                Leaves(Colour.Leaf, 42, .4f)
            );
        }
        for (int i = 0; i < 26; i++)
        {
            int x = i * 337 % 1900 + 20;
            // Between the bits of the key, only shards of them would show.
            if (hasKey && x is > 200 and < 1450)
                continue;
            c.Cut(
                Scallop(x, 150 + i * 211 % 760, 17 + i % 3 * 5, 6, .2f),
                i % 3 == 0 ? Colour.Rose
                    : i % 3 == 1 ? Colour.Cream
                    : Colour.Marigold,
                4
            );
        }
        c.TornWide(
            Blob(-80, 1010, 400, 980, 960, 1000, 1500, 980, 2000, 1010, 2000, 1320, -80, 1320),
            "#E3C98E",
            12,
            8,
            Flecks(Colour.Kraft, 120, 6)
        );
        if (!hasKey)
            return;
        c.Cut(Box(190, 96, 1270, 62, 20), Colour.Bark, 13, Wood(Colour.Ink, 12, .35f));
        foreach (float x in new[] { 250f, 1400f })
            c.Cut(Box(x - 26, 76, 52, 1014, 12), Tone(Colour.Bark, -.1f), 10, Wood(Colour.Ink, 12, .35f, true));
    }

    /// <summary>The little door behind which the compass lies; its frame stays when it is open. 230 × 320.</summary>
    public static void StarDoorFrame(SKCanvas c)
    {
        c.Ground(0, 0, 280);
        c.Cut(Craft.Arch(0, 0, 230, 320), Colour.Cream, 8, AreaParts.SmallBricks(Colour.Sand, 40, 24, .8f));
    }

    /// <inheritdoc cref="StarDoorFrame"/>
    public static void StarDoor(SKCanvas c)
    {
        c.Cut(Craft.Arch(0, 0, 180, 284), Colour.Teal, 5, Stripes(Tone(Colour.Teal, -.2f), 5, 32, 0, .5f));
        c.Cut(Oval(44, -120, 24, 30), Colour.Marigold, 4);
        c.Cut(Join(Oval(44, -126, 8), Poly(2, 40, -126, 48, -126, 52, -104, 36, -104)), Colour.Ink, .5f, null, 0);
        c.Cut(Star(0, -206, 30), Colour.Marigold, 4);
    }
}
