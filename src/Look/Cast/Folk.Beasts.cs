using static Corvanta.Look.Cast.Faces;

namespace Corvanta.Look.Cast;

public static partial class Folk
{
    static void Beast(SKCanvas c, int id, Pose p)
    {
        string[] cols =
        [
            Colour.Coral,
            Colour.Bark,
            Colour.Lilac,
            Colour.Leaf,
            Tone(Colour.Cream, -.05f),
            Grey,
            Colour.Marigold,
            Tone(Colour.Bark, -.12f),
            "#8C8296",
            Mix(Colour.Lilac, "#A79F9B", .6f),
        ];
        string[] wear =
        [
            Colour.Teal,
            Colour.Marigold,
            Colour.Plum,
            Colour.Coral,
            Colour.Leaf,
            Colour.Marigold,
            Colour.Teal,
            Colour.Moss,
            Colour.Coral,
            Colour.Marigold,
        ];
        int n = id - 8;
        string k = cols[n];
        string d = Tone(k, -.25f);
        string sh = wear[n];
        float x = p.Lx * 7;
        float y = p.Ly * 6;
        void Both(Action f)
        {
            f();
            c.Save();
            c.Scale(-1, 1);
            f();
            c.Restore();
        }
        void Eyes(float ex, float ey, float r = 12.5f)
        {
            Faces.Eye(c, x - ex, y + ey, r, p.Eyes);
            Faces.Eye(c, x + ex, y + ey, r, p.Eyes);
        }
        void Cheeks(float ex, float ey)
        {
            Blush(c, x - ex, y + ey, 11);
            Blush(c, x + ex, y + ey, 11);
        }
        c.Save();
        c.Translate(0, -118);
        switch (n)
        {
            case 0:
                Both(() =>
                {
                    c.Cut(Poly(12, -82, -98, -20, -56, -74, 0), k, 5);
                    c.Cut(Poly(8, -72, -78, -38, -52, -66, -20), Colour.Plum, 2);
                });
                break;
            case 1:
                Both(() =>
                {
                    c.Cut(Oval(-58, -56, 30), k, 5);
                    c.Cut(Oval(-58, -54, 17), Colour.Rose, 2);
                });
                break;
            case 2:
                Both(() => c.Cut(D("M-74 -30 Q-84 -76 -70 -96 Q-40 -84 -22 -62Z"), d, 5));
                break;
            case 4:
                c.Cut(D("M-54 -34 Q-72 -112 -42 -122 Q-10 -114 -14 -44Z"), k, 5);
                c.Cut(D("M-44 -46 Q-56 -100 -40 -106 Q-22 -100 -24 -46Z"), Colour.Rose, 2);
                c.Cut(D("M14 -44 Q12 -90 36 -108 Q60 -98 50 -38Z"), k, 5);
                c.Cut(D("M26 -106 Q70 -122 96 -74 Q80 -58 54 -76 Q38 -82 26 -106Z"), d, 5);
                break;
            case 5:
                Both(() =>
                {
                    c.Cut(Blob(-60, -50, -104, -62, -122, -10, -104, 40, -66, 34), k, 5);
                    c.Cut(Blob(-70, -34, -98, -42, -108, -8, -94, 24, -70, 20), Colour.Rose, 2);
                });
                break;
            case 6:
                Both(() =>
                {
                    c.Cut(Oval(-56, -56, 25), k, 5);
                    c.Cut(Oval(-56, -54, 13), Colour.Bark, 2);
                });
                break;
            case 7:
                c.Cut(Star(0, -8, 106, 19, .78f, -90, 3), k, 5, Leaves(Colour.Kraft, 26, .5f));
                c.Cut(Star(0, -2, 90, 17, .8f, -84, 3), Tone(k, .14f), 4, Leaves(Colour.Sand, 24, .4f));
                break;
            case 8:
                Both(() =>
                {
                    c.Cut(D("M-74 -24 Q-84 -86 -58 -90 Q-34 -84 -20 -56Z"), d, 5);
                    c.Cut(D("M-64 -34 Q-70 -72 -56 -74 Q-42 -70 -34 -54Z"), Colour.Cream, 2);
                });
                break;
            case 9:
                Both(() =>
                {
                    c.Cut(Leafy(-78, -34, 44, 42, 9, 3), k, 5);
                    c.Cut(Leafy(-78, -32, 24, 24, 7, 5), Colour.Rose, 2);
                });
                break;
        }
        c.Restore();
        c.Cut(D("M-76 12 Q-76 -46 -30 -56 H30 Q76 -46 76 12Z"), n == 7 ? Colour.Sand : k, 5);
        c.Cut(
            D("M-78 12 Q-78 -34 -46 -48 Q0 -20 46 -48 Q78 -34 78 12Z"),
            sh,
            4,
            n % 3 == 0 ? Stripes(Tone(sh, .45f), 8, 22, 0, .7f)
                : n % 3 == 1 ? Dots(Colour.Cream, 4, 20, .7f)
                : Check(Colour.Cream, 22, .4f)
        );
        c.Save();
        c.Translate(0, -118);
        switch (n)
        {
            case 0:
                c.Cut(Blob(0, -66, 56, -52, 78, 4, 96, 34, 44, 56, 0, 66, -44, 56, -96, 34, -78, 4, -56, -52), k, 5);
                Both(() => c.Cut(D("M0 62 Q-8 26 -30 16 Q-66 8 -92 34 Q-50 60 0 66Z"), Colour.Cream, 2));
                Cheeks(56, 34);
                Eyes(30, 4);
                c.Cut(Blob(x, y + 30, x + 13, y + 20, x, y + 14, x - 13, y + 20), Colour.Ink, 2, null, 0);
                Faces.Lips(c, x, y + 38, 11, p.Mouth);
                break;
            case 1:
                c.Cut(Blob(0, -70, 58, -52, 78, 2, 58, 52, 0, 64, -58, 52, -78, 2, -58, -52), k, 5);
                c.Cut(Oval(x, y + 32, 36, 28), Tone(Colour.Kraft, .3f), 2);
                Cheeks(54, 28);
                Eyes(30, 0);
                c.Cut(Oval(x, y + 18, 13, 9), Colour.Ink, 2, null, 0);
                Faces.Lips(c, x, y + 36, 11, p.Mouth);
                break;
            case 2:
                c.Cut(Blob(0, -66, 60, -56, 80, 0, 62, 52, 0, 66, -62, 52, -80, 0, -60, -56), k, 5, Leaves(d, 30, .5f));
                Both(() => c.Cut(Scallop(-32, 2, 39, 12, .05f), Colour.Cream, 3));
                Eyes(28, 2, 15);
                Cheeks(54, 36);
                c.Cut(Poly(5, x - 12, y + 16, x + 12, y + 16, x, y + 42), Colour.Marigold, 3);
                break;
            case 3:
                Both(() => c.Cut(Oval(-40, -48, 31), k, 5));
                c.Cut(
                    Blob(0, -50, 62, -40, 86, 8, 62, 50, 0, 62, -62, 50, -86, 8, -62, -40),
                    k,
                    5,
                    Dots(d, 5, 34, .4f)
                );
                Both(() => c.Cut(Oval(-40, -48, 22), Colour.Cream, 2));
                Eyes(39, -46, 13);
                Cheeks(58, 14);
                c.Cut(Blob(-58, 24, 0, 30, 58, 24, 42, 50, 0, 58, -42, 50), Tone(k, .45f), 2);
                c.Ink(D($"M{x - 44} {y + 14} Q{x} {y + 40} {x + 44} {y + 14}"), Colour.Ink, 4.5f);
                c.Fill(Oval(x - 7, y - 2, 3), d);
                c.Fill(Oval(x + 7, y - 2, 3), d);
                break;
            case 4:
                c.Cut(Blob(0, -62, 52, -50, 74, 6, 56, 52, 0, 62, -56, 52, -74, 6, -52, -50), k, 5);
                c.Cut(Blob(20, -40, 54, -44, 62, 4, 40, 26, 14, 4), Tone(Colour.Kraft, .42f), 1.5f);
                Cheeks(48, 30);
                Eyes(30, 4);
                c.Cut(Blob(x, y + 30, x + 10, y + 21, x, y + 17, x - 10, y + 21), Colour.Coral, 2, null, 0);
                c.Ink(
                    D($"M{x - 14} {y + 34} Q{x - 6} {y + 42} {x} {y + 32} Q{x + 6} {y + 42} {x + 14} {y + 34}"),
                    Colour.Ink,
                    3.6f
                );
                c.Cut(Box(x - 8, y + 39, 16, 12, 3), Colour.Cream, 1, null, 0);
                break;
            case 5:
                c.Cut(Blob(0, -70, 54, -56, 70, -6, 52, 44, 0, 54, -52, 44, -70, -6, -54, -56), k, 5);
                Cheeks(46, 24);
                Eyes(32, -4);
                c.Cut(
                    D(
                        $"M{x - 19} {y + 6} Q{x - 22} 60 -6 84 Q20 108 44 88 Q48 70 34 72 Q20 76 18 54 Q20 30 {x + 19} {y + 6} Q{x} {y - 6} {x - 19} {y + 6}Z"
                    ),
                    Tone(k, .1f),
                    5,
                    (q, b) =>
                    {
                        for (int i = 0; i < 5; i++)
                            q.Ink(D($"M-22 {24 + i * 13} q20 8 42 0"), d, 2.6f, .5f);
                    }
                );
                break;
            case 6:
                c.Cut(
                    Blob(0, -68, 58, -52, 80, 4, 56, 52, 0, 62, -56, 52, -80, 4, -58, -52),
                    k,
                    5,
                    (q, b) =>
                    {
                        foreach (int u in new[] { -1, 1 })
                        {
                            q.Fill(Move(D("M0 0 L34 -8 L34 8Z"), u * 82, 14, 1, u > 0 ? 180 : 0), Colour.Bark);
                            q.Fill(Move(D("M0 0 L30 -8 L30 8Z"), u * 78, -14, 1, u > 0 ? 170 : 10), Colour.Bark);
                            q.Fill(Move(D("M-7 0 L0 30 L7 0Z"), u * 20, -72), Colour.Bark);
                        }
                        q.Fill(D("M-8 -74 L0 -32 L8 -74Z"), Colour.Bark);
                    }
                );
                Both(() => c.Cut(Oval(-15, 34, 23, 19), Colour.Cream, 2));
                Cheeks(54, 34);
                Eyes(30, 2);
                c.Cut(Poly(5, x - 12, y + 16, x + 12, y + 16, x, y + 30), Colour.Rose, 2, null, 0);
                Faces.Lips(c, x, y + 38, 10, p.Mouth);
                break;
            case 7:
                c.Cut(Blob(0, -44, 34, -56, 66, -14, 60, 40, 0, 64, -60, 40, -66, -14, -34, -56), Colour.Sand, 4);
                Cheeks(44, 28);
                Eyes(27, 4);
                c.Cut(Oval(x, y + 24, 13, 11), Colour.Ink, 3, null, 0);
                c.Fill(Oval(x - 4, y + 20, 4, 3), Colour.Cream, .9f);
                Faces.Lips(c, x, y + 42, 10, p.Mouth);
                break;
            case 8:
                c.Cut(Blob(0, -66, 56, -52, 80, 4, 92, 30, 48, 54, 0, 62, -48, 54, -92, 30, -80, 4, -56, -52), k, 5);
                c.Cut(
                    Blob(0, -28, 40, -36, 84, 4, 90, 30, 48, 52, 0, 62, -48, 52, -90, 30, -84, 4, -40, -36),
                    Colour.Cream,
                    2
                );
                Both(() => c.Cut(Blob(-10, 6, -26, -22, -58, -14, -82, 24, -50, 34, -22, 26), Night, 2));
                Both(() => c.Cut(Oval(-31 - x * 0, 6, 17, 18), "#CFC4C8", 1));
                Cheeks(58, 40);
                Eyes(31, 6, 12);
                c.Cut(Oval(x, y + 28, 12, 9), Colour.Ink, 2, null, 0);
                Faces.Lips(c, x, y + 42, 10, p.Mouth);
                break;
            case 9:
                c.Cut(Blob(0, -64, 58, -50, 78, 4, 60, 50, 0, 62, -60, 50, -78, 4, -58, -50), k, 5);
                Cheeks(50, 32);
                Eyes(36, 2);
                c.Cut(
                    Blob(x, y - 8, x + 17, y + 6, x + 15, y + 30, x, y + 38, x - 15, y + 30, x - 17, y + 6),
                    Colour.Ink,
                    3,
                    null,
                    0
                );
                c.Fill(Oval(x - 5, y + 4, 5, 7), Colour.Cream, .5f);
                Faces.Lips(c, x, y + 46, 9, p.Mouth);
                break;
        }
        c.Restore();
    }
}
