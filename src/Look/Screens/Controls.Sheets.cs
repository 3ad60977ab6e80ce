namespace Corvanta.Look.Screens;

public static partial class Controls
{
    /// <summary>Popup: a framed board let down on two threads.</summary>
    public static void Popup(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string frame,
        Action inside,
        float top = -40,
        Print? pr = null
    )
    {
        c.Thread(x - w * .34f, top, y - h / 2 + 12);
        c.Thread(x + w * .34f, top, y - h / 2 + 12);
        c.Cut(Plate(x, y, w, h, 54, 34, 4), frame, 16, pr ?? Dots(Tone(frame, .3f), 4, 30, .5f));
        c.Cut(Box(x - w / 2 + 28, y - h / 2 + 28, w - 56, h - 56, 34), Colour.Cream, 4);
        c.Brad(x - w * .34f, y - h / 2 + 14, 8);
        c.Brad(x + w * .34f, y - h / 2 + 14, 8);
        using var _ = c.At(x, y);
        inside();
    }

    /// <summary>Waiting: a paper windmill. Turn it 60 degrees a quarter second.</summary>
    public static void Windmill(SKCanvas c, float x, float y, float r, float turn = 0, float stick = 0)
    {
        if (stick > 0)
            c.Cut(Box(x - r * .06f, y, r * .12f, stick, 4), Colour.Kraft, 5, Wood(Colour.Bark, 5, .4f, true));
        string[] k = [Colour.Coral, Colour.Cream, Colour.Egg, Colour.Marigold, Colour.Cream, Colour.Lilac];
        for (int i = 0; i < 6; i++)
            using (c.At(x, y, r / 100, turn + i * 60))
            {
                c.Cut(
                    D("M0 0 Q-18 -64 12 -98 Q58 -84 66 -52 Q34 -40 0 0Z"),
                    k[i],
                    5,
                    i % 2 == 1 ? Dots(Colour.Rose, 5, 22, .6f) : null
                );
                c.Cut(D("M0 0 Q34 -40 66 -52 Q44 -16 0 0Z"), Tone(k[i], -.22f), 2);
            }
        c.Brad(x, y, r * .11f);
    }
}
