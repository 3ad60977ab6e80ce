/*
 * Draws the paper cloud and the star of the counting game, each layer over the one before, so the
 * order of the calls decides what stays visible. CloudSky makes sprites of both: NumberCloud
 * becomes the body of its puppet, and CountStar becomes the coloured stars and the hollow place.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>Number clouds, counting stars and the winged horse.</summary>
static class CloudParts
{
    /// <summary>
    /// k widens the first five puffs about fixed centres, while the last oval and the box keep
    /// their size. The first puff has a half width of 135 at 1.04 and of 126 at .97.
    /// </summary>
    static SKPath Puffs(float k) =>
        Join(
            Oval(-230, 40, 130 * k, 112 * k),
            Oval(-120, -90, 150 * k, 142 * k),
            Oval(60, -130, 170 * k, 158 * k),
            Oval(210, -20, 150 * k, 128 * k),
            Oval(270, 80, 90 * k, 78 * k),
            Oval(10, 20, 230, 140),
            Box(-330, 30, 670, 150, 74)
        );

    /// <summary>
    /// The cloud that wants to be tapped `num` times; (x, y) = middle, 700 wide. It shrinks to .8 with the last
    /// tap. 750 × 490.
    /// </summary>
    public static void NumberCloud(
        SKCanvas c,
        float x,
        float y,
        float s,
        string num,
        Pose p,
        string col = Colour.Cream,
        float top = -40
    )
    {
        // The threads come before c.At and so use the caller's coordinates, with s multiplied in
        // by hand. What follows is in the cloud's own.
        c.Thread(x - 150 * s, top, y - 190 * s);
        c.Thread(x + 130 * s, top, y - 240 * s);
        using var _ = c.At(x, y, s);
        c.Cut(Move(Puffs(1.04f), 26, -16), Tone(Colour.Lilac, .45f), 13);
        c.Cut(Puffs(.97f), col, 9, Dots(Tone(Colour.Egg, .3f), 7, 60, .3f));
        c.Cut(
            Join(
                Oval(-190, 96, 104, 66),
                Oval(-60, 84, 100, 62),
                Oval(90, 100, 120, 66),
                Oval(230, 106, 92, 56),
                Oval(20, 110, 220, 50),
                Box(-280, 102, 590, 64, 32)
            ),
            Tone(col, .4f),
            4
        );
        c.Word(num, 10, 48, 330, Colour.Coral, lift: 7);
        Faces.WideFace(c, 6, 98, 17, p, 62, 1.1f, 1);
    }

    /// <summary>A counted star: lit with its number, or an empty place in the sky.</summary>
    public static void CountStar(
        SKCanvas c,
        float x,
        float y,
        float r,
        string num,
        bool lit = true,
        float top = -40,
        string hole = "#8FB7C0",
        string colour = Colour.Marigold
    )
    {
        // A top that is not above the middle means no thread: the star papers pass top 1 with y 0.
        if (top < y)
            c.Thread(x, top, y - r * .8f);
        // An empty place returns before num and colour are used.
        if (!lit)
        {
            c.Cut(Star(x, y, r * 1.12f, 5, .56f, -90, 12), Colour.Cream, 4);
            c.Hole(Star(x, y, r * .92f, 5, .56f, -90, 9), hole, 6);
            return;
        }
        c.Cut(Star(x, y, r * 1.2f, 5, .58f, -84, 14), Colour.Cream, 7);
        c.Cut(Star(x, y, r, 5, .58f, -84, 12), colour, 4, Dots(Tone(colour, .4f), 4, 20, .5f));
        c.Word(num, x, y + r * .32f, r * .86f);
    }
}
