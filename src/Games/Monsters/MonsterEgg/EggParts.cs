/*
 * Draws an egg as layers of cut paper, and the hollow that waits for one. EggPlace passes Egg to
 * GameParts.Ghost as the shape to draw, so a change to the egg's outline reaches its hollow too.
 * Neither keeps any state. In Egg the order of the cuts matters, as each one lies over those
 * before it.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>Eggs of monsters and fairies, and the places where they belong.</summary>
static class EggParts
{
    /// <summary>
    /// Look "monster" (fur tuft, horns) or "fairy" (leaf cap). (x, y) = foot; 168 wide, 210 high. 170 × 220.
    /// </summary>
    public static void Egg(
        SKCanvas c,
        float x,
        float y,
        float s,
        string look,
        string t,
        string col,
        float rot = 0,
        bool hi = false,
        float lift = 8,
        int kind = 0
    )
    {
        using var _ = c.At(x, y, s, rot);
        var e = D("M0 -214 C56 -212 86 -128 84 -78 C82 -24 46 0 0 0 C-46 0 -82 -24 -84 -78 C-86 -128 -56 -212 0 -214Z");
        if (look == "monster")
        {
            // Cut before the shell, which therefore laps over the roots of the horns. The sign k
            // mirrors one path: the tip is at x = 58 for 1 and at x = -58 for -1.
            foreach (int k in new[] { -1, 1 })
                c.Cut(
                    D($"M{k * 26} -192 Q{k * 66} -200 {k * 58} -246 Q{k * 34} -222 {k * 8} -208Z"),
                    Colour.Marigold,
                    4
                );
        }
        // Only 0 and 1 are told apart; any other kind, even a negative one, gets leaves.
        c.Cut(
            e,
            col,
            lift,
            kind switch
            {
                0 => Dots(Tone(col, .35f), 9, 44, .7f),
                1 => Stripes(Tone(col, .35f), 13, 40, 90, .6f),
                _ => Leaves(Tone(col, .4f), 40, .7f),
            }
        );
        if (look == "fairy")
        {
            // The zigzag is drawn wider than the egg, 100 to each side against some 86, and the
            // overlap with the outline trims it to the shell's curve.
            c.Cut(
                And(
                    e,
                    D(
                        "M-100 -230 H100 V-150 L74 -120 L50 -150 L26 -116 L0 -150 L-26 -116 L-50 -150 L-74 -120 L-100 -150Z"
                    )
                ),
                Colour.Moss,
                3,
                null,
                .4f
            );
            // Starts at -210, just inside the shell's top at -214, so that no gap shows under the
            // stem.
            c.Cut(Strip(D("M0 -210 Q2 -232 18 -238"), 9), Colour.Moss, 3);
        }
        if (t != "")
            GameParts.LetterDisc(c, t, 0, -82, 60, hi, 4);
    }

    /// <summary>The empty place of an egg. 180 × 220.</summary>
    public static void EggPlace(
        SKCanvas c,
        float x,
        float y,
        float s,
        string look,
        string deep,
        bool glow = false,
        string rim = "#FFE9B0"
    ) =>
        GameParts.Ghost(
            c,
            x,
            y,
            200 * s + 60,
            270 * s + 150,
            deep,
            k => Egg(k, 0, 0, s, look, "", Colour.Coral),
            glow ? 9 : 0,
            rim
        );
}
