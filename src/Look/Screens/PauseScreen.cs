namespace Corvanta.Look.Screens;

/// <summary>Curtains close over the darkened game.</summary>
public static class PauseScreen
{
    /// <summary>Stage curtain, hanging from (side, 0); `open` = width that stays covered at the top.</summary>
    public static void Curtain(SKCanvas c, bool right, float w, string col, float tie = 700)
    {
        c.Save();
        if (right)
        {
            c.Translate(1920, 0);
            c.Scale(-1, 1);
        }
        for (int i = 4; i >= 0; i--)
        {
            float a = w * (i + 1) / 5f;
            float b = a * (.52f + i * .012f);
            float e = a * .78f;
            c.Cut(
                D(
                    $"M-60 -40 H{a} C{a + 6} {tie * .45f} {b + 60} {tie * .8f} {b} {tie} C{b + 24} {tie + 150} {e} {tie + 330} {e + 8} 1240 H-60Z"
                ),
                Tone(col, i % 2 == 0 ? 0 : -.13f),
                12,
                Stripes(Tone(col, -.28f), 6, 34, 3, .35f)
            );
        }
        c.Cut(
            D(
                $"M-40 {tie - 30} Q{w * .3f} {tie + 26} {w * .56f} {tie - 22} L{w * .56f} {tie + 22} Q{w * .3f} {tie + 76} -40 {tie + 22}Z"
            ),
            Colour.Marigold,
            9,
            Stripes(Tone(Colour.Marigold, -.25f), 5, 18, 0, .5f)
        );
        c.Restore();
    }
}
