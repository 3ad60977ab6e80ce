using Corvanta.Look.Paper;
using SkiaSharp;

namespace Corvanta.Dovodizudud;

/// <summary>
/// Dims the lamp for all that lies behind its <see cref="Sprite"/>:
/// <c>door.LayerInFront(dark.Sprite); yield return dark.PoolAt(door).ShowDarkBackground();</c>.
/// </summary>
public sealed class DarkBackground(int order = 100) : Component
{
    public const string FadeSpeed = "FadeSpeed";

    const string Darken = "Darken";
    const string Brighten = "Brighten";
    const float Seconds = 0.45f;
    const int PoolPixels = 128;

    static readonly Sprite dusk = Stage.Sprite.Of(Texture.Drawn(4, 4, canvas => canvas.Clear(SKColors.White), "dusk"));
    static readonly Sprite light = Stage.Sprite.Of(Texture.Drawn(PoolPixels, PoolPixels, DrawPool, "pool"));

    static readonly StateChart chart = new StateChart()
        .State("Bright")
        .Triggered(Dimming(Darken, dusk: 0.68f, pool: 0.8f))
        .PacedBy(FadeSpeed)
        .Triggered(Dimming(Brighten, dusk: 0, pool: 0))
        .PacedBy(FadeSpeed);

    readonly SpriteRenderer pool = new(light)
    {
        Colour = Rgba.White with { A = 0 },
        Size = Vector2.Zero,
        IsLit = false,
    };

    public Animator Animator { get; } = new(chart);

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

    /// <summary>Leaves a pool of warm light in the dark, so many units across, behind whatever stands there.</summary>
    public DarkBackground PoolAt(Vector2 place, float width = 7)
    {
        (pool.Size, pool.Order, pool.SortingLayer) = (new Vector2(width), Sprite.Order, Sprite.SortingLayer);
        pool.Object.Position = new Vector3(place, Object.Position.Z);
        return this;
    }

    /// <inheritdoc cref="PoolAt(Vector2, float)"/>
    public DarkBackground PoolAt(IPlaced thing, float width = 7) => PoolAt(thing.Object.Position.AsVector2(), width);

    protected override void OnCreated()
    {
        Object.Put("Dusk", Sprite);
        Object.Put("Pool", pool);
        Object.Add(Animator);
    }

    static KeyedClip Dimming(string name, float dusk, float pool) =>
        new KeyedClip(name)
            .Part("Pool")
            .Fade((Seconds, pool))
            .Part("Dusk")
            .Fade((Seconds, dusk))
            .Steps<SpriteRenderer, bool>((sheet, isOn) => sheet.Enabled = isOn, (0, true), (Seconds, dusk > 0));

    static void DrawPool(SKCanvas canvas)
    {
        const float Middle = PoolPixels / 2f;
        var colours = new[] { 1, 0.85f, 0.4f, 0.1f, 0 }.Select(alpha => Craft.Faint("#FFE1A0", alpha)).ToArray();
        using var glow = SKShader.CreateRadialGradient(new(Middle, Middle), Middle, colours, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = glow };
        canvas.DrawPaint(paint);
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
