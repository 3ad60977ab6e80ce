namespace Corvanta;

/// <summary>Shows a text only inside, or only outside, the masks that cover it.</summary>
public sealed class TextMask : Component
{
    public enum TextMaskTypes
    {
        None,
        Visible_Inside_Mask,
        Visible_Outside_Mask,
    }

    /// <summary>Without one, that of its own object.</summary>
    public TextRenderer? Text { get; set; }

    public TextMaskTypes MaskInteraction { get; set; }

    protected override void LateUpdate() =>
        (Text ??= Object.Get<TextRenderer>())?.Masking = MaskInteraction switch
        {
            TextMaskTypes.Visible_Inside_Mask => Masking.Inside,
            TextMaskTypes.Visible_Outside_Mask => Masking.Outside,
            _ => Masking.None,
        };
}
