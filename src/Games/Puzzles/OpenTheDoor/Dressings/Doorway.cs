using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>An arch with two wings that swing open, and whatever is behind them.</summary>
sealed class Doorway(Sprite left, Sprite right)
{
    public const float Radius = 318;
    public const float Height = 420;

    const int Beyond = 2;
    const int Wings = 8;
    const float Ajar = 0.16f;

    StageObject? sill;
    SpriteRenderer[] wings = [];

    /// <summary>Its outline, standing on (0, 0).</summary>
    public static SKPath Arch => D($"M{-Radius} 0 V{-Height} A{Radius} {Radius} 0 0 1 {Radius} {-Height} V0Z");

    /// <summary>Half of the arch, hinged at (0, 0).</summary>
    public static SKPath Wing(bool isLeft)
    {
        var side = isLeft ? -1 : 1;
        var half = And(Arch, Box(isLeft ? -Radius - 4 : 0, -Height - Radius - 10, Radius + 4, Height + Radius + 20, 0));
        return Move(half, -side * Radius, 0);
    }

    public void Build(StageObject stage, Vector2 at, Action rattle)
    {
        sill = new StageObject("Door", stage) { Position = new Vector3(at, 0) };
        wings =
        [
            sill.Put("Left wing", new SpriteRenderer(left) { Order = Wings }, new Vector2(-Radius / 120, 0)),
            sill.Put("Right wing", new SpriteRenderer(right) { Order = Wings }, new Vector2(Radius / 120, 0)),
        ];
        foreach (var wing in wings)
            wing.With(new Tappable { Tapped = { rattle, () => wing.ScaleXTo(0.97f, 0.08f).Times(4).ThereAndBack() } });
    }

    /// <summary>In the doorway, seen once it is open.</summary>
    public T Put<T>(string name, T thing, Vector2 at = default, int depth = 0)
        where T : Renderer
    {
        thing.Order = Beyond + depth;
        return sill!.Put(name, thing, at);
    }

    /// <summary>It is pushed from behind: it opens a crack, and falls shut again.</summary>
    public Beat Nudge(float width) =>
        Wait.All([.. wings.Select(wing => wing.ScaleXTo(1 - width, 0.25f).Eased(Ease.OutBack).ThereAndBack())]);

    public Beat Open() => Wait.All([.. wings.Select(wing => wing.ScaleXTo(Ajar, 1.1f).Eased(Ease.InOutCubic))]);
}
