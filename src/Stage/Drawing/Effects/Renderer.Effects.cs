namespace Corvanta.Stage;

// A renderer's effect, and the values it gives it by name.
public abstract partial class Renderer
{
    const float ComparesEqual = 3;
    const float ComparesGreater = 5;

    Dictionary<string, Vector4>? values;

    /// <summary>Changes how its pictures look. What it draws straight on the canvas stays as it is.</summary>
    public Effect? Effect { get; set; }

    /// <summary>Counts the changes to its values.</summary>
    internal int ValuesVersion { get; private set; }

    /// <summary>
    /// Gives its effect a number, as "_OutlineSize". "_Stencil" 1 with "_StencilComp" 3 or 5 is another way to say
    /// <see cref="Masking.Inside"/> or <see cref="Masking.Outside"/>.
    /// </summary>
    public Renderer Set(string name, float value)
    {
        Store(name, new Vector4(value));
        if (name is "_Stencil" or "_StencilComp")
            Masking = (ValueOf("_Stencil")?.X, ValueOf("_StencilComp")?.X) switch
            {
                (1, ComparesEqual) => Masking.Inside,
                (1, ComparesGreater) => Masking.Outside,
                _ => Masking.None,
            };
        return this;
    }

    /// <summary>Gives its effect a colour, as "_OutlineColor".</summary>
    public Renderer Set(string name, Rgba colour) => Store(name, new Vector4(colour.R, colour.G, colour.B, colour.A));

    /// <summary>"_CustomMask" is another way to say <see cref="Sortable.RevealedBy"/>.</summary>
    public Renderer Set(string name, Brush brush)
    {
        if (name == "_CustomMask")
            RevealedBy = brush;
        else
            Log.Warning($"No effect takes a brush called \"{name}\".", this);
        return this;
    }

    /// <summary>What was set under this name, or else what its effect takes by itself. A number is in all four places.</summary>
    public Vector4? ValueOf(string name) =>
        values != null && values.TryGetValue(name, out var value) ? value : Effect?.UsualValueOf(name);

    Renderer Store(string name, Vector4 value)
    {
        values ??= [];
        if (!values.TryGetValue(name, out var before) || before != value)
            ValuesVersion++;
        values[name] = value;
        return this;
    }
}
