namespace Corvanta.Dovodizudud;

/// <summary>Colours for single letters of a word. They last until its text is set again.</summary>
public static class TMPColorExtension
{
    public static void ChangeChunkColor(this TextRenderer text, int startIndex, int length, Rgba colour) =>
        text.Tint(startIndex, length, colour);

    public static void ChangeColor(this TextRenderer text, Rgba colour) => text.Tint(0, text.Plain.Length, colour);
}
