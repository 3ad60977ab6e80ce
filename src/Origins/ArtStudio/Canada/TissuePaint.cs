using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>Tissue paper on a window. When it is done the room goes dark, and a lamp behind it makes a lantern of it.</summary>
sealed class TissuePaint(Course course, int activity, Stamps stamps) : DotPaint(course, activity, stamps)
{
    const float Darkness = 0.82f;
    const float Seconds = 0.7f;
    const int Flickers = 3;

    // Nothing on the trays outshines it.
    const int InFront = 27;

    public required Sprite Glow { get; init; }

    public override Story PlayEndAnimation()
    {
        var group = Object.Need<SortingGroup>();
        var usual = group.Order;
        group.Order = Math.Max(usual, InFront);
        var night = new StageObject("Night");
        var dusk = ArtSigns.PutDusk(night, group.Order - 1).Need<SpriteRenderer>();
        dusk.Colour = dusk.Colour with { A = 0 };
        yield return dusk.FadeTo(Darkness, Seconds);
        Sounds.Play(EndName);
        // Under the paper, and over the picture.
        var lamp = Object.Put("Lamp", new SpriteRenderer(Glow));
        lamp.Object.LocalScale = Vector3.Zero;
        yield return lamp.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        for (var flicker = 0; flicker < Flickers; flicker++)
            yield return lamp.PunchScale(0.07f, Seconds, vibrato: 3);
        yield return Wait.All(lamp.ScaleTo(0, Seconds), dusk.FadeTo(0, Seconds));
        lamp.Object.Destroy();
        night.Destroy();
        group.Order = usual;
    }

    public static void DrawGlow(SKCanvas c)
    {
        Backdrop.SoftGlow(c, 0, 0, 640, "#FFC95A", 1);
        Backdrop.SoftGlow(c, 0, 0, 420, "#FFF3C4", 1);
    }
}
