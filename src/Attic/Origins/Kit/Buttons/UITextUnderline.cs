namespace Corvanta.Zadarid;

/// <summary>A line under some characters of the text on its object, wherever they go.</summary>
/// <param name="underlineStart">Its first character, counted from 0.</param>
/// <param name="underlineEnd">Its last.</param>
public sealed class UITextUnderline(int underlineStart, int underlineEnd) : Component
{
    const float ShareOfLine = 1 / 9f;

    Image line = null!;
    TextRenderer text = null!;

    public float underlineThicknessScale { get; set; } = 1;

    protected override void OnCreated()
    {
        text = Object.Need<TextRenderer>();
        line = Object.Put("Underline", new Panel(), new Image { Catches = false });
    }

    protected override void LateUpdate()
    {
        line.Object.IsOn = underlineStart < underlineEnd && underlineEnd < text.Characters.Length;
        if (!line.Object.IsOn)
            return;
        var (first, last) = (text.Characters[underlineStart].Box, text.Characters[underlineEnd].Box);
        var thickness = first.Height * ShareOfLine * underlineThicknessScale;
        line.Colour = text.Colour;
        line.Panel().Size = new Vector2(last.Max.X - first.Min.X, thickness);
        line.Object.LocalPosition = new Vector3((first.Min.X + last.Max.X) / 2, first.Min.Y + thickness / 2, 0);
    }
}
