using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>All eggs of one look, the hollows in which they belong, and who hatches. Their feet are at (0, 0).</summary>
sealed class EggPaper
{
    /// <summary>Of an egg as it is drawn.</summary>
    public const float Middle = 0.9f;

    const int Prints = 3;

    static readonly string[] shells = [Colour.Marigold, Colour.Rose, Colour.Leaf, Colour.Teal, Colour.Lilac];

    // Along which a shell breaks.
    static readonly string crack = "L100 -120 L66 -96 L36 -128 L4 -98 L-30 -130 L-62 -100 L-100 -124Z";

    readonly Sprite[] whole;
    readonly Sprite[] lids;
    readonly Sprite[] cups;
    readonly Sprite[] young;

    /// <param name="look">As <see cref="EggParts"/> calls it.</param>
    /// <param name="drawYoung">One of so many kinds.</param>
    public EggPaper(Sheet sheet, string look, string hollow, Action<SKCanvas, string> drawYoung)
    {
        whole = Each("egg", (c, i) => Draw(c, i));
        lids = Each("lid", (c, i) => Half(c, i, D("M-140 -300 H140 " + crack)));
        cups = Each("cup", (c, i) => Half(c, i, D("M-140 60 H140 " + crack)));
        young = Each("young", (c, i) => drawYoung(c, shells[i]));
        Hollow = sheet.Add("hollow", c => EggParts.EggPlace(c, 0, 0, 1, look, hollow));
        Lit = sheet.Add("lit hollow", c => EggParts.EggPlace(c, 0, 0, 1, look, hollow, glow: true, Colour.Marigold));

        Sprite[] Each(string name, Action<SKCanvas, int> draw) =>
            [.. shells.Select((_, i) => sheet.Add($"{name} {i}", c => draw(c, i), lift: 8))];

        void Draw(SKCanvas c, int i) => EggParts.Egg(c, 0, 0, 1, look, "", shells[i], kind: i % Prints);

        void Half(SKCanvas c, int i, SKPath part)
        {
            c.Save();
            c.ClipPath(part, antialias: true);
            Draw(c, i);
            c.Restore();
        }
    }

    public Sprite Hollow { get; }

    public Sprite Lit { get; }

    public Sprite Whole(int kind) => whole[kind % whole.Length];

    public Sprite Lid(int kind) => lids[kind % lids.Length];

    public Sprite Cup(int kind) => cups[kind % cups.Length];

    public Sprite Young(int kind) => young[kind % young.Length];
}
