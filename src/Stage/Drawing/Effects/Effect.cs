using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>
/// A way to draw pictures, written in SkSL. Its uniforms, <c>float</c> or <c>float4</c>, are the values that a renderer
/// sets by name. It reads the picture with <c>paperAt(point)</c>; <c>pixel</c> is the size of one of the sprite's pixels.
/// </summary>
public sealed partial class Effect
{
    // Beyond its rectangle lie a sprite's neighbours on the sheet.
    const string Preamble = """
        uniform shader picture;
        uniform float4 source;
        uniform float pixel;

        half4 paperAt(float2 at) {
            float2 inside = step(source.xy, at) * step(at, source.zw);
            return picture.eval(at) * half(inside.x * inside.y);
        }

        """;

    readonly Lazy<SKRuntimeEffect?> program;
    readonly Dictionary<string, Vector4> usual;
    readonly HashSet<string> colours = [];

    /// <param name="usual">What the values are until a renderer sets them; otherwise 0.</param>
    public Effect(string name, string code, params (string Name, Vector4 Value)[] usual)
    {
        Name = name;
        this.usual = usual.ToDictionary();
        program = new Lazy<SKRuntimeEffect?>(() => Compile(code));
    }

    public string Name { get; }

    /// <summary>The value that says how many of the sprite's pixels it draws beyond the sprite.</summary>
    public string? Reach { get; init; }

    /// <summary>One of the stage's own. An unknown name gives a warning and none, which draws plainly.</summary>
    public static Effect? Named(string name)
    {
        var found = Array.Find([Outline, InnerOutline, Glow, Silhouette, Grey], effect => effect.Name == name);
        if (found == null)
            Log.Warning($"There is no effect \"{name}\": the picture is drawn plainly.");
        return found;
    }

    public override string ToString() => Name;

    internal Vector4? UsualValueOf(string name) => usual.TryGetValue(name, out var value) ? value : null;

    /// <summary>None if its code is wrong.</summary>
    internal SKShader? Shade(SKShader picture, Styling styling)
    {
        if (program.Value is not { } compiled)
            return null;
        using var uniforms = new SKRuntimeEffectUniforms(compiled);
        using var children = new SKRuntimeEffectChildren(compiled) { ["picture"] = picture };
        var source = styling.Source;
        uniforms["source"] = new[] { source.Left, source.Top, source.Right, source.Bottom };
        uniforms["pixel"] = styling.Pixel;
        foreach (var name in compiled.Uniforms.Except(["source", "pixel"]))
        {
            var value = styling.Renderer.ValueOf(name) ?? default;
            if (colours.Contains(name))
                uniforms[name] = new[] { value.X, value.Y, value.Z, value.W };
            else
                uniforms[name] = value.X;
        }
        return compiled.ToShader(uniforms, children);
    }

    SKRuntimeEffect? Compile(string code)
    {
        var compiled = SKRuntimeEffect.CreateShader(Preamble + code, out var errors);
        if (compiled == null)
            Log.Error($"The effect \"{Name}\" does not compile: {errors}");
        else
            colours.UnionWith(compiled.Uniforms.Where(name => code.Contains($"uniform float4 {name};")));
        return compiled;
    }
}

/// <summary>An effect as one renderer has set it, on one part of a texture.</summary>
/// <param name="Pixel">How many of the texture's pixels make one of the sprite's.</param>
readonly record struct Styling(Effect Effect, Renderer Renderer, int Version, SKRect Source, float Pixel)
{
    /// <summary>How many of the texture's pixels it draws beyond the source.</summary>
    public float Reach => Effect.Reach is { } name ? Math.Max(0, Renderer.ValueOf(name)?.X ?? 0) * Pixel + 1 : 0;
}
