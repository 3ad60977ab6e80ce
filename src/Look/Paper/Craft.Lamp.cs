namespace Corvanta.Look.Paper;

// The lamp at the upper left.
public static partial class Craft
{
    /// <summary>
    /// Last call of a live backdrop: the lamp's pool of light. The dark far corner comes from the stage, for
    /// everything alike.
    /// </summary>
    public static void LampGlow(this SKCanvas c, float w, float h, float x = .3f, float y = .16f, float k = 1)
    {
        using var a = SKShader.CreateRadialGradient(
            new(w * x, h * y),
            w * .62f,
            [
                new SKColor(255, 226, 160, (byte)(105 * k)),
                new SKColor(255, 214, 150, (byte)(34 * k)),
                new SKColor(255, 214, 150, 0),
            ],
            [0, .5f, 1],
            SKShaderTileMode.Clamp
        );
        using var pa = new SKPaint { Shader = a, BlendMode = SKBlendMode.SoftLight };
        c.DrawRect(0, 0, w, h, pa);
        c.DrawRect(0, 0, w, h, pa);
    }

    /// <summary>Last call of each still picture: the lamp's pool of light and the dark far corner.</summary>
    public static void LampLight(this SKCanvas c, float w, float h, float x = .3f, float y = .16f, float k = 1)
    {
        c.LampGlow(w, h, x, y, k);
        c.FarCorner(w, h, x, y);
    }

    /// <summary>The plum dusk that grows with the distance from the lamp.</summary>
    public static void FarCorner(this SKCanvas c, float w, float h, float x = .3f, float y = .16f)
    {
        using var dusk = SKShader.CreateRadialGradient(
            new(w * (x + .12f), h * (y + .24f)),
            w * .82f,
            [new SKColor(255, 255, 255), new SKColor(253, 246, 244), new SKColor(184, 160, 196)],
            [0, .52f, 1],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { Shader = dusk, BlendMode = SKBlendMode.Multiply };
        c.DrawRect(0, 0, w, h, paint);
    }
}
