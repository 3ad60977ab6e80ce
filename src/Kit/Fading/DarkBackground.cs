using Corvanta.Look.Paper;
using SkiaSharp;

namespace Corvanta.Dovodizudud;

/// <summary>
/// Dims the lamp for all that lies behind its <see cref="Sprite"/>:
/// <c>door.LayerInFront(dark.Sprite); yield return dark.PoolAt(door).ShowDarkBackground();</c>.
/// </summary>
/// <param name="darkness">Its alpha where the light does not reach.</param>
public sealed class DarkBackground(int order = 100, float darkness = 0.6f) : Component
{
    public const string FadeSpeed = "FadeSpeed";

    const string Darken = "Darken";
    const string Brighten = "Brighten";
    const float Seconds = 0.45f;
    const int PoolPixels = 256;
    const int SheetPixels = 512;

    // Of the pool's width, and of the sheet that has a hole for it.
    const float Bright = 0.76f;
    const float Hole = 0.15f;
    const float Shut = 0.8f;

    static readonly Sprite dusk = Stage.Sprite.Of(Texture.Drawn(4, 4, canvas => canvas.Clear(SKColors.White), "dusk"));
    static readonly Sprite pierced = Stage.Sprite.Of(Texture.Drawn(SheetPixels, SheetPixels, DrawHole, "pierced dusk"));
    static readonly Sprite light = Stage.Sprite.Of(Texture.Drawn(PoolPixels, PoolPixels, DrawPool, "pool"));

    readonly SpriteRenderer pool = new(light)
    {
        Colour = Rgba.White with { A = 0 },
        Size = Vector2.Zero,
        IsLit = false,
    };

    public Animator Animator { get; } =
        new(
            new StateChart()
                .State("Bright")
                .Triggered(Dimming(Darken, darkness, pool: 1))
                .PacedBy(FadeSpeed)
                .Triggered(Dimming(Brighten, dusk: 0, pool: 0))
                .PacedBy(FadeSpeed)
        );

    /// <summary>Far larger than any view, so that cameras may travel under it.</summary>
    public SpriteRenderer Sprite { get; } =
        new(dusk)
        {
            Order = order,
            Size = new Vector2(200),
            Colour = (Rgba)Colour.Ink with { A = 0 },
            Enabled = false,
        };

    public Beat ShowDarkBackground(Action? callback = null) => Turn(Darken, callback);

    public Beat HideDarkBackground(Action? callback = null) => Turn(Brighten, callback);

    public void UpdateFadeSpeed(float speed) => Animator.Set(FadeSpeed, speed);

    /// <summary>
    /// Leaves a pool of lamplight in the dark, so many units across. Whatever lies there keeps its colours.
    /// </summary>
    public DarkBackground PoolAt(Vector2 place, float width = 7)
    {
        (Sprite.Sprite, Sprite.Size) = (pierced, new Vector2(width * Bright / Hole));
        Sprite.Object.Position = new Vector3(place, Object.Position.Z);
        (pool.Size, pool.Order, pool.SortingLayer) = (new Vector2(width), Sprite.Order, Sprite.SortingLayer);
        pool.Object.Position = new Vector3(place, Object.Position.Z);
        return this;
    }

    /// <inheritdoc cref="PoolAt(Vector2, float)"/>
    public DarkBackground PoolAt(IPlaced thing, float width = 7) => PoolAt(thing.Object.Position.AsVector2(), width);

    protected override void OnCreated()
    {
        foreach (var (name, sheet) in new[] { ("Dusk", Sprite), ("Pool", pool) })
            Object.Put(name, sheet).Object.LocalScale = new Vector3(Shut, Shut, 1);
        Object.Add(Animator);
    }

    static KeyedClip Dimming(string name, float dusk, float pool) =>
        new KeyedClip(name)
            .Part("Pool")
            .Fade((Seconds, pool))
            .Scale(Iris(pool))
            .Part("Dusk")
            .Fade((Seconds, dusk))
            .Scale(Iris(pool))
            .Steps<SpriteRenderer, bool>((sheet, isOn) => sheet.Enabled = isOn, (0, true), (Seconds, dusk > 0));

    static ClipKey<float>[] Iris(float pool) => [(Seconds, pool > 0 ? 1 : Shut, pool > 0 ? Ease.OutBack : Ease.InQuad)];

    static void DrawHole(SKCanvas canvas)
    {
        canvas.Clear(SKColors.White);
        using var paint = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Clear };
        canvas.DrawCircle(SheetPixels / 2f, SheetPixels / 2f, SheetPixels / 2f * Hole, paint);
    }

    static void DrawPool(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Craft.Faint("#FFE1A0", 0.1f) };
        foreach (var share in new[] { Bright + 0.12f, Bright + 0.02f })
            canvas.DrawCircle(PoolPixels / 2f, PoolPixels / 2f, PoolPixels / 2f * share, paint);
    }

    Beat Turn(string trigger, Action? callback)
    {
        if (!Object.IsActive)
        {
            Log.Warning("Dark Background object is disabled within the scene.");
            return Wait.Frame;
        }
        Animator.Withdraw(trigger == Darken ? Brighten : Darken);
        var turning = Animator.Fire(trigger);
        if (callback != null)
            StartRoutine(CallBack());
        return turning;

        Story CallBack()
        {
            yield return turning;
            callback();
        }
    }
}
