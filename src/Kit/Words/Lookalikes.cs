namespace Corvanta.Kit;

/// <summary>Texts that are printed like another.</summary>
public static class Lookalikes
{
    /// <summary>On no object yet, and without a box.</summary>
    public static TextRenderer Lookalike(this TextRenderer model, string text) =>
        new(text, model.Size)
        {
            Face = model.Face,
            Align = model.Align,
            Level = model.Level,
            Spacing = model.Spacing,
            Colour = model.Colour,
            OutlineColour = model.OutlineColour,
            OutlineWidth = model.OutlineWidth,
            OutlineSoftness = model.OutlineSoftness,
            Lift = model.Lift,
            SortingLayer = model.SortingLayer,
            Order = model.Order,
            Masking = model.Masking,
            IsLit = model.IsLit,
        };
}
