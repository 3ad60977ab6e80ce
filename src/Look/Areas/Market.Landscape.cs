/*
 * Paints the backdrop of the market square in layers, from the sky and a ring of arcaded houses to
 * the cobbles, the pavement and the leafy border, and adds small extras through Bit. The layers
 * are meant to go on in that order, as nearer ones overlap the feet of those behind. x is the
 * position of the view and w its width; Frame takes no x, so the border stands still while the
 * square moves past.
 */
using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

public static partial class Market
{
    static void Sky(SKCanvas c, float x, float w)
    {
        SkyPaper(c, w, "#F4C766", "#FCEBBE", "#4B4A8C", "#A989B4", null, 640);
        Heaven(c, x, w, 300, 300, 74, Colour.Cream, 29, 240);
    }

    /// <summary>Arcades around the square.</summary>
    static void Hills(SKCanvas c, float x, float w)
    {
        // g shares one Round among the houses. The arches below sit at fixed steps up to 282, so
        // more houses would make the walls narrower but leave the arches where they are.
        const int houses = 8;
        const float g = Round / houses;
        string[] col = ["#E8C79A", "#D9C9AE", "#E6BFA0", "#CFC8B0"];
        // The far ridge gets .7 of x, so it moves less than the houses and seems farther away.
        c.TornWide(Ridge(x * .7f, w, 500, 90, 3, 300), "#E5CFA6", 7, 7);
        foreach (var (i, u) in Along(x, w, houses))
        {
            // The height comes from the house number and not from x, so a house keeps its shape
            // while the view moves.
            float h = 330 + 90 * Rise(i * 433, 1, 6, 300);
            // Four kinds of house repeat. Kind 1 gets a gable and kind 3 a domed tower, while odd
            // and even kinds differ in wall and roof. i must not be negative, since % would then
            // give a negative index.
            int m = i % 4;
            string a = col[m];
            string r = m % 2 == 0 ? "#C98A6A" : "#8FA99A";
            using var _ = c.At(u, 812);
            c.Cut(
                Box(-2, -h, g + 4, h + 20, 0),
                a,
                7,
                m % 2 == 0 ? Stripes(Colour.Cream, 6, 30, 0, .25f) : SmallBricks(Colour.Cream, 50, 24, .3f)
            );
            if (m == 1)
                c.Cut(Poly(5, 30, -h + 4, g / 2, -h - 110, g - 30, -h + 4), Tone(a, .1f), 5);
            if (m == 3)
            {
                c.Cut(Box(g / 2 - 50, -h - 110, 100, 120, 3), a, 6);
                c.Cut(D($"M{g / 2 - 66} {-h - 106} Q{g / 2} {-h - 190} {g / 2 + 66} {-h - 106}Z"), r, 5);
            }
            // The roof follows the gable and the tower because it covers their feet, which reach
            // down past the top of the wall.
            c.Cut(
                D($"M-16 {-h + 26} L8 {-h - 18} H{g - 8} L{g + 16} {-h + 26}Z"),
                r,
                6,
                RoofTiles(Tone(r, -.2f), 26, .4f)
            );
            for (int j = 0; j < 3; j++)
            {
                var p = Arch(58 + j * 112, -h + 136, 50, 84);
                if (Night)
                    Lit(c, p, "#FFE3A0", 1, .8f);
                else
                    c.Cut(p, "#FBE9C4", 1.5f);
                c.Hole(Arch(58 + j * 112, 8, 88, 158), "#B58A78", 5);
            }
        }
    }

    static void Mid(SKCanvas c, float x, float w)
    {
        c.Cut(
            Box(-40, 806, w + 80, 520, 0),
            "#EBCF9C",
            8,
            (p, b) =>
            {
                for (int j = 0; j < 13; j++)
                {
                    // The rows drift apart towards the viewer: the first three lie at 812, 829.1
                    // and 852.4. Stones widen by 9 a row to match.
                    float v = 812 + j * j * 3.1f + j * 14;
                    float g = 60 + j * 9;
                    // The remainder of x makes the row wrap after one stone, and odd rows start
                    // half a stone later, as in a laid pavement. As g is a multiple of 3, colour
                    // runs along a row: at x = 0 even rows are Kraft and odd ones Cream.
                    for (float u = -60 - x % g + j % 2 * g / 2; u < w + g; u += g)
                        p.Fill(
                            Oval(u + g / 2, v + 10 + j, g * .43f, 8 + j * 1.3f),
                            (int)(u * 7 + x + j * 3) % 3 == 0 ? Colour.Kraft : Colour.Cream,
                            .3f
                        );
                }
            },
            0,
            0
        );
    }

    static void Land(SKCanvas c, float x, float w)
    {
        c.Cut(Box(-40, 1092, w + 80, 240, 0), "#DDAA78", 9, SmallBricks(Colour.Cream, 96, 36, .34f), 0, 0);
        // The kerb spans 1080 to 1098 and so covers the seam at 1092, where the bricks begin.
        c.Cut(Box(-40, 1080, w + 80, 18, 4), Colour.Cream, 5);
    }

    static void Frame(SKCanvas c, float w)
    {
        foreach (
            var (u, v, a, b, k, s) in new[]
            {
                (20f, 1200f, 130f, 80f, "#2A2A4C", 6),
                (w - 30, 1196f, 150f, 92f, "#2A2A4C", 4),
            }
        )
        {
            c.Cut(Leafy(u, v, a, b, 10, s), k, 14, Leaves(Tone(k, .3f), 40, .4f));
        }
        // The count follows the width, one for each full 128, so w = 1280 gives 10.
        Props.Valance(c, w, 74, "#1F3F4A", (int)(w / 128));
    }

    static void Bit(SKCanvas c, int i)
    {
        // Numbers from 100 give a fruit tree in a tub, smaller ones a bird, a crate or a pot.
        if (i >= 100)
        {
            Props.Tree(c, 0, -34, .84f, i % 2 == 0 ? Colour.Moss : Tone(Colour.Leaf, -.1f), 0);
            // The remainder scatters the fruit without chance: the offsets are 0, 37, 14, 51, 28
            // and 5, the same on each drawing.
            for (int j = 0; j < 6; j++)
                c.Cut(Oval(-56 + j * 23, -200 - j * 37 % 60, 11), Colour.Coral, 3);
            c.Cut(
                Poly(6, -54, -48, 54, -48, 42, 4, -42, 4),
                i % 2 == 0 ? Colour.Teal : Colour.Coral,
                6,
                Stripes(Colour.Cream, 6, 22, 0, .6f)
            );
            return;
        }
        // Kind goes by threes and colour or facing by twos, so the bird and the crate repeat after
        // six numbers.
        switch (i % 3)
        {
            case 0:
                Bird(c, 0, 0, i % 2 == 0 ? .9f : -.9f, "#9A9CC0");
                break;
            case 1:
                c.Ground(0, 0, 90);
                c.Cut(
                    Join(Oval(-20, -44, 16), Oval(6, -48, 17), Oval(28, -42, 14)),
                    i % 2 == 0 ? Colour.Leaf : Colour.Coral,
                    3
                );
                c.Cut(Poly(4, -44, -40, 44, -40, 38, 0, -38, 0), Colour.Kraft, 5, Wood(Colour.Bark, 12, .45f));
                break;
            default:
                Pot(c, 0, 0, 1, Colour.Coral, Colour.Cream);
                break;
        }
    }
}
