using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>Tissue paper on a window. When it is done the room goes dark, and a lamp behind it makes a lantern of it.</summary>
sealed class TissuePaint(Course course, int activity, Stamps stamps) : DotPaint(course, activity, stamps)
{
    const float Darkness = 0.82f;
    const float Seconds = 0.7f;
    const int Flickers = 3;
    const float SunReach = 260;

    // Nothing on the trays outshines it.
    const int InFront = 27;

    // So near, one sheet lies on the other.
    const float Overlap = 1.5f;

    readonly HashSet<(Tint, Tint)> met = [];

    public required Sprite Glow { get; init; }
    public required Sprite Sun { get; init; }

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

    // Where two colours meet for the first time, the sun comes out behind them: there is a third.
    protected override void Add(DotsData piece, bool withColour = true)
    {
        var below = Pieces.LastOrDefault(other => other.col != piece.col && IsOn(piece, other));
        base.Add(piece, withColour);
        if (below != null && met.Add((below.col, piece.col)) && met.Add((piece.col, below.col)))
            StartRoutine(Shine((PlaceOf(piece) + PlaceOf(below)) / 2));
    }

    Story Shine(Vector2 place)
    {
        Sounds.Play("SFX_DoneHighlight");
        var sun = Object.Put("Sun", new SpriteRenderer(Sun), place);
        sun.Object.LocalScale = Vector3.Zero;
        yield return sun.ScaleTo(1, 0.3f).Eased(Ease.OutBack);
        yield return Wait.Seconds(0.5f);
        yield return sun.ScaleTo(0, 0.5f).Eased(Ease.InSine);
        sun.Object.Destroy();
    }

    static Vector2 PlaceOf(DotsData piece) => new(piece.pos.x, piece.pos.y);

    static bool IsOn(DotsData piece, DotsData other) => Vector2.Distance(PlaceOf(piece), PlaceOf(other)) < Overlap;

    public static void DrawSun(SKCanvas c) => Backdrop.SoftGlow(c, 0, 0, SunReach, "#FFC95A", 1);

    public static void DrawGlow(SKCanvas c)
    {
        Backdrop.SoftGlow(c, 0, 0, 640, "#FFC95A", 1);
        Backdrop.SoftGlow(c, 0, 0, 420, "#FFF3C4", 1);
    }
}
