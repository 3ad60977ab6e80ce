namespace Corvanta.Stage;

/// <summary>One character of a text where it was laid out, in the space of the text's object.</summary>
public readonly record struct PlacedCharacter
{
    /// <summary>Counted from 0; -1 if an ellipsis stands for it.</summary>
    public int Line { get; internal init; }

    /// <summary>Its left end on the baseline.</summary>
    public Vector2 Origin { get; internal init; }

    /// <summary>The room it takes, as high as its line.</summary>
    public Box Box => new(Origin - new Vector2(0, Typeface.Descent) * Size, Origin + Reach * Size);

    /// <summary>Close around what is seen of it.</summary>
    public Box Ink => new(Origin + Glyph.Ink.Min * Size, Origin + Glyph.Ink.Max * Size);

    /// <summary>False for a blank, and for what is cut off.</summary>
    public bool IsVisible => Glyph.HasInk;

    internal Glyph Glyph { get; init; }

    internal float Size { get; init; }

    Vector2 Reach => new(Glyph.Advance, Typeface.Ascent);
}
