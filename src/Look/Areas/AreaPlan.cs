using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>Lays out the pieces of an area over many screens.</summary>
public static class AreaPlan
{
    public static readonly AreaTheme[] All =
    [
        Forest.World,
        Seashore.World,
        Village.World,
        SnowHills.World,
        Market.World,
        LanternGarden.World,
        Desert.World,
        Railway.World,
        Harbour.World,
        ToyMeadow.World,
    ];

    /// <summary>One thing of a generated area.</summary>
    public sealed record PlacedPiece(Piece Piece, float X, float Y, float S, PieceLook Look);

    static readonly string[] tint =
    [
        Colour.Teal,
        Colour.Coral,
        Colour.Marigold,
        Colour.Lilac,
        Colour.Moss,
        Colour.Rose,
    ];

    /// <summary>A small group of ground things, to fill a pause.</summary>
    static Piece Clump(AreaTheme w, int i, bool near) => w.Name == "harbour" && near ? Clump(w, 50 + i) : Clump(w, i);

    static Piece Clump(AreaTheme w, int i) =>
        (c, x, y, s, q) =>
        {
            Turn(
                c,
                x,
                y,
                0,
                () =>
                {
                    w.Bit(c, -54, -12, i);
                    w.Bit(c, 50, -4, i + 1);
                    w.Bit(c, 0, 8, i + 3);
                },
                MathF.Abs(s),
                MathF.Abs(s)
            );
            return new(new(x, y), new(x, y), 0, 0, null);
        };

    /// <summary>
    /// Lays out an area: two rows; no piece returns within one screen (a clump fills the pause); spacing by real
    /// width; new colours and mirrored at every second use.
    /// </summary>
    public static List<PlacedPiece> Plan(AreaTheme w, float screens, int seed)
    {
        var r = new Random(seed);
        var o = new List<PlacedPiece>();
        int all = 0;
        foreach (bool near in new[] { false, true })
        {
            var deck = w.Pieces.Where(p => w.Stand(p.Method.Name) > 1000 == near).ToList();
            var seen = deck.ToDictionary(p => p, _ => -9999f);
            var uses = deck.ToDictionary(p => p, _ => 0);
            float x = near ? 210 : 40;
            float end = (near ? screens : screens * .5f + .5f) * 1920;
            int pause = 0;
            while (x < end)
            {
                var free = deck.Where(p => x - seen[p] > 1900).OrderBy(p => seen[p] + r.Next(1500)).ToList();
                if (free.Count == 0 || (near && free.Count < 2 && pause++ < 1))
                {
                    o.Add(
                        new(
                            Clump(w, r.Next(40), near),
                            x + 90,
                            (near ? 1110 : 900) + r.Next(-10, 11),
                            near ? 1.1f : 1.25f,
                            new()
                        )
                    );
                    x += 250;
                    continue;
                }
                if (!near && (free.Count < 2 || r.Next(100) < 25) && pause++ < 2)
                {
                    int g = 100 + r.Next(30);
                    float gy = w.Name == "harbour" ? 838 : 888 + r.Next(-10, 11);
                    o.Add(
                        new(
                            (k, u, v, z, q) =>
                            {
                                w.Bit(k, u, v, g);
                                return new(new(u, v), new(u, v), 0, 0, null);
                            },
                            x + 100,
                            gy,
                            1,
                            new()
                        )
                    );
                    x += 210 + r.Next(60);
                    continue;
                }
                pause = 0;
                var p = free[0];
                var b = AreaSheets.Size(p);
                bool hero = near && all % 4 == 3;
                bool rail = w.Stand(p.Method.Name) is 920 or 838;
                float s = (near ? .94f : .8f) * (hero ? 1.22f : .92f + .2f * r.NextSingle());
                bool flip = uses[p] % 2 == 1 && p.Method.Name is not ("Engine" or "SeashoreHut");
                x += b.Width * s / 2;
                if (x > end + 100)
                    break;
                var look = uses[p] == 0 ? new PieceLook() : new PieceLook(A: tint[(uses[p] + all) % 6]);
                if (all % 3 == 1 || hero)
                    look = Peek(
                        AreaSheets.shell[all % 5],
                        near ? 0 : .4f,
                        all % 2 == 0 ? "open" : "happy",
                        all % 2 == 0 ? "smile" : "open",
                        a: look.A
                    );
                o.Add(
                    new(
                        p,
                        x - b.MidX * (flip ? -s : s),
                        w.Stand(p.Method.Name) + (rail ? 0 : r.Next(-14, 15)),
                        flip ? -s : s,
                        look
                    )
                );
                seen[p] = x;
                uses[p]++;
                all++;
                x += b.Width * s / 2 + (near ? 110 + r.Next(170) : 20 + r.Next(130));
            }
        }
        for (int i = 0; i < o.Count; i++)
            if (
                o[i].Y < 1000
                && o[i].Look.Bot != null
                && o.Any(n => n.Y >= 1000 && MathF.Abs(n.X - o[i].X) < 250 * n.S && w.Pieces.Contains(n.Piece))
            )
                o[i] = o[i] with { Look = new PieceLook(A: o[i].Look.A) }; // nobody hides behind the front row
        return o;
    }

    /// <summary>
    /// What a child sees after scrolling by x. Background moves at 0.2, the middle row at 0.5, the front row at
    /// 1.
    /// </summary>
    public static void Stretch(SKCanvas c, AreaTheme w, float x, float width, int seed)
    {
        var plan = Plan(w, 11, seed);
        w.Sky(c, x * .1f, width);
        w.Hills(c, x * .2f, width);
        void Row(bool near, float o)
        {
            (near ? w.Land : w.Mid)(c, o, width);
            var row = plan.Where(s => s.Y >= 1000 == near && s.X > o - 600 && s.X < o + width + 600)
                .OrderBy(s => near ? s.X : s.Y)
                .ToList();
            if (near && w.Name != "harbour")
                for (int i = 0; i + 1 < row.Count; i++)
                    w.Bit(c, (row[i].X + row[i + 1].X) / 2 - o, 1120 + i * 37 % 30, i);
            foreach (var s in row)
                s.Piece(c, s.X - o, s.Y, s.S, s.Look);
        }
        Row(false, x * .5f);
        Row(true, x);
        w.Frame(c, width);
        AreaLight(c, width, 1200, .3f, .16f);
    }
}
