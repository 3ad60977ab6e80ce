using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.ArtApp;

/// <summary>Animals and a night sky that wait for dots.</summary>
static class DotSketches
{
    const string Night = "#33203F";

    // Whatever an animal sits on or swims in, and its own colour, so dark that all paints show up on it.
    static readonly (string Ground, Print Pattern, string Skin)[] papers =
    [
        (Colour.Egg, Prints.Ripples(Colour.Cream), "#143B3A"),
        (Colour.Sand, Flecks(Colour.Kraft, 160, 7), "#41304D"),
        (Colour.Leaf, Leaves(Colour.Moss), "#4B2C22"),
        (Colour.Teal, Prints.Ripples(Colour.Egg), "#1F2E6B"),
        (Night, Flecks(Colour.Lilac, 60, 3), Night),
    ];

    // Dots are laid where these are.
    static readonly SKPath[] shapes = [Turtle(), Lizard(), Kangaroo(), TwoFish(), Sky()];

    public static Sketches All { get; } = new("AUS_Dot", Colour.Egg, Draw, DrawFaces);

    public static SKPath Inside(int activity) => shapes[activity - 1];

    static void Draw(SKCanvas c, int activity)
    {
        var (ground, pattern, skin) = papers[activity - 1];
        c.Cut(Box(-530, -530, 1060, 1060, 0), ground, 0, pattern, 0);
        if (activity == 5)
        {
            c.Fill(Oval(210, -260, 92), Colour.Cream, .95f);
            c.Torn(
                Sketches.Hill(-560, 300, -200, 210, 160, 330, 560, 240),
                "#C9603F",
                8,
                8,
                Stripes("#E08A5C", 9, 44, 6, .5f)
            );
            c.Torn(
                Sketches.Hill(-560, 420, -100, 390, 260, 440, 560, 380),
                "#8E3F34",
                8,
                8,
                Dots("#C9603F", 6, 46, .6f)
            );
            return;
        }
        c.Cut(shapes[activity - 1], skin, 12, Leaves(Tone(skin, .15f), 90, .5f), .4f);
    }

    static void DrawFaces(SKCanvas c, int activity)
    {
        switch (activity)
        {
            case 1:
                Eyes(c, 424, -34, 424, 34, 18);
                break;
            case 2:
                Eyes(c, 268, -352, 336, -302, 18);
                break;
            case 3:
                Eyes(c, 236, -338, 236, -338, 21);
                break;
            case 4:
                Eyes(c, 262, -208, -262, 232, 21);
                break;
        }

        static void Eyes(SKCanvas c, float x, float y, float x2, float y2, float r)
        {
            c.Fill(Oval(x, y, r * 1.5f), Colour.Cream);
            c.Fill(Oval(x2, y2, r * 1.5f), Colour.Cream);
            Look.Cast.Faces.Eye(c, x, y, r, "open");
            Look.Cast.Faces.Eye(c, x2, y2, r, "open");
        }
    }

    static SKPath Turtle()
    {
        var flipper = D("M-60 60 C-86 -70 -40 -190 26 -216 C92 -166 78 -30 60 60Z");
        return Join(
            Blob(-344, 0, -236, -206, 0, -262, 230, -206, 322, 0, 230, 206, 0, 262, -236, 206),
            Oval(404, 0, 98, 88),
            Box(280, -56, 90, 112, 10),
            Poly(14, -320, -40, -452, 0, -320, 40),
            Move(flipper, -232, -176, 1.05f, -46),
            Move(flipper, -232, 176, 1.05f, -134),
            Move(flipper, 186, -196, 1.1f, 28),
            Move(flipper, 186, 196, 1.1f, 152)
        );
    }

    static SKPath Lizard() =>
        Join(
            Strip(D("M230 -230 C120 -110 60 -70 -30 30 C-90 100 -90 170 -150 220"), 214),
            Strip(D("M-140 210 C-200 300 -330 330 -410 220"), 104),
            Strip(D("M-380 260 C-430 180 -410 110 -350 110"), 74),
            Move(Oval(0, 0, 150, 116), 286, -306, 1, -44),
            Strip(D("M150 -150 C250 -120 300 -60 380 -70"), 82),
            Strip(D("M70 -70 C0 -160 -40 -230 -20 -330"), 82),
            Strip(D("M-50 130 C60 200 110 270 210 280"), 82),
            Strip(D("M-110 60 C-210 20 -260 -50 -360 -50"), 82)
        );

    static SKPath Kangaroo() =>
        Join(
            Blob(-150, -40, -30, -130, 110, -60, 140, 110, 60, 270, -110, 290, -210, 150),
            Strip(D("M70 -30 C130 -130 170 -190 190 -270"), 138),
            Move(Oval(0, 0, 128, 84), 238, -318, 1, 14),
            Move(Oval(0, 0, 36, 94), 168, -424, 1, -12),
            Move(Oval(0, 0, 34, 88), 236, -428, 1, 14),
            Strip(D("M-120 210 C-230 320 -330 320 -440 250"), 106),
            Strip(D("M10 250 C-30 330 -40 380 20 410 L190 414"), 92),
            Strip(D("M120 -10 C210 40 240 70 296 60"), 78)
        );

    static SKPath TwoFish() => Join(Fish(40, -190, false), Fish(-40, 250, true));

    static SKPath Fish(float x, float y, bool isMirrored) =>
        Move(
            Join(
                D("M300 0 C210 -176 -30 -196 -190 -40 L-350 -160 Q-306 0 -350 160 L-190 40 C-30 196 210 176 300 0Z"),
                D("M-60 -130 Q60 -230 150 -116Z")
            ),
            x,
            y,
            1,
            0,
            isMirrored
        );

    static SKPath Sky() => Box(-500, -500, 1000, 858, 0);
}
