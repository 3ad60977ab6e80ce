namespace Corvanta.Look.Classic.WordWorm;

/// <summary>Worm game: concertina worm on paving slabs, letter stones, word board.</summary>
public static class WormParts
{
    /// <summary>
    /// Folded from two strips. cells = middles of its squares, head first; size = square; mood: open, asleep
    /// (eyes shut), bump (star).
    /// </summary>
    public static void Worm(
        SKCanvas c,
        (float x, float y)[] cells,
        float size,
        Pose p,
        string a = Colour.Coral,
        string b = Colour.Marigold,
        float turn = 0
    )
    {
        var pts = new List<SKPoint>();
        for (int i = cells.Length - 1; i > 0; i--)
        for (int k = 0; k < 3; k++)
        {
            float t = k / 3f;
            pts.Add(
                new(cells[i].x + (cells[i - 1].x - cells[i].x) * t, cells[i].y + (cells[i - 1].y - cells[i].y) * t)
            );
        }
        for (int i = 0; i < pts.Count; i++)
        {
            var q = pts[i];
            var n = i + 1 < pts.Count ? pts[i + 1] : new SKPoint(cells[0].x, cells[0].y);
            float r = MathF.Atan2(n.Y - q.Y, n.X - q.X) * 57.3f;
            float w = size * (.3f + .34f * MathF.Min(1, (i + 2) / 7f));
            bool odd = i % 2 == 0;
            At(
                c,
                q.X,
                q.Y,
                1,
                r + (odd ? 7 : -7),
                () =>
                {
                    Cut(
                        c,
                        Box(-w * .5f, -w * .62f, w, w * 1.24f, w * .22f),
                        odd ? a : b,
                        6,
                        odd ? Stripes(Tone(a, .2f), 4, 14, 90, .5f) : Dots(Tone(b, .4f), 4, 15, .7f)
                    );
                }
            );
        }
        At(
            c,
            cells[0].x,
            cells[0].y,
            size / 130,
            turn,
            () =>
            {
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, Strip(D($"M{k * 26} -64 Q{k * 34} -100 {k * 56} -108"), 9), Tone(a, -.2f), 3);
                    Cut(c, Oval(k * 58, -110, 13), b, 3);
                }
                Cut(
                    c,
                    Blob(0, -82, 62, -68, 86, -8, 66, 50, 0, 72, -66, 50, -86, -8, -62, -68),
                    a,
                    10,
                    Stripes(Tone(a, .16f), 6, 24, 90, .35f)
                );
                Faces.Face(c, 0, -12, 20, p, 1.75f, 1.65f, 1.2f);
                if (p.Eyes == "shut")
                    Word(c, "z z", 128, -104, 54, Colour.Plum);
            }
        );
    }

    /// <summary>
    /// Letter stone, three shapes. state 0 waiting, 1 lit (the next letter), 2 spat out. Touch target about 160.
    /// </summary>
    public static void Stone(SKCanvas c, string t, float x, float y, float r, int kind, int state = 0) =>
        At(
            c,
            x,
            y,
            r / 80,
            () =>
            {
                Ground(c, 4, 62, 170);
                string k = new[] { "#8C83A6", "#A39AB8", "#7E8C9E" }[kind % 3];
                var f =
                    kind % 3 == 0 ? Blob(-84, 14, -62, -50, 0, -74, 66, -48, 86, 18, 46, 62, -46, 62)
                    : kind % 3 == 1 ? Blob(-80, 20, -74, -34, -20, -70, 52, -66, 84, -10, 70, 52, 0, 68, -58, 58)
                    : Blob(-86, 6, -44, -60, 30, -74, 80, -32, 82, 32, 30, 66, -52, 60);
                if (state == 1)
                    Cut(c, Strip(f, 26), Colour.Marigold, 8, Dots(Colour.Cream, 4, 18, .8f));
                Cut(c, f, state == 1 ? Colour.Rose : k, 10, Flecks(Tone(k, .4f), 34, 6, kind + 2));
                Cut(c, Oval(0, -6, 54, 50), Colour.Cream, 3);
                Word(c, t, 0, 24, 92, state == 1 ? Colour.Coral : Colour.Ink, lift: 2);
            }
        );

    /// <summary>Board on two posts: picture and word; letters not yet eaten are pale. 620 × 330.</summary>
    public static void Board(SKCanvas c, string pic, string word, int got, float x, float y, float s) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                foreach (int k in new[] { -1, 1 })
                {
                    Ground(c, k * 210, 208, 90);
                    Cut(c, Box(k * 210 - 13, 60, 26, 150, 5), Colour.Bark, 6, Wood(Colour.Ink, 7, .3f, true));
                }
                Cut(c, Box(-310, -116, 620, 232, 26), Colour.Kraft, 13, Wood(Colour.Bark, 16, .4f));
                Cut(c, Box(-288, -94, 576, 188, 16), Colour.Cream, 3);
                foreach (var (a, b) in new[] { (-292f, -98f), (292f, -98f), (-292f, 98f), (292f, 98f) })
                    Brad(c, a, b, 8);
                Cut(c, Box(-272, -78, 164, 156, 14), Colour.Egg, 2);
                Sticker(c, pic, -190, 0, 138, -3, 6);
                using var f = Font(150);
                float u = 88 - f.MeasureText(word) / 2;
                for (int i = 0; i < word.Length; i++)
                {
                    string q = word[i].ToString();
                    Word(c, q, u, 50, 150, i < got ? Colour.Coral : "#D5C3A8", center: false, lift: i < got ? 3 : .6f);
                    u += f.MeasureText(q);
                }
            }
        );
}
