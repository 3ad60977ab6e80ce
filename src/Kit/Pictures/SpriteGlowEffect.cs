namespace Corvanta.Vadavizeza;

/// <summary>A coloured rim on the picture of its object, for as long as it is enabled.</summary>
public sealed class SpriteGlowEffect : Component
{
    public Rgba OutlineColor
    {
        get;
        set => Change(ref field, value);
    } = Rgba.White;

    /// <summary>Multiplies all four channels of the colour.</summary>
    public float Brightness
    {
        get;
        set => Change(ref field, value);
    } = 2;

    /// <summary>In the sprite's pixels.</summary>
    public int OutlineWidth
    {
        get;
        set => Change(ref field, value);
    } = 1;

    /// <summary>Fainter pixels count as air. Much lower, and a baked shadow would get a rim too.</summary>
    public float AlphaThreshold
    {
        get;
        set => Change(ref field, value);
    } = 0.4f;

    public bool DrawOutside
    {
        get;
        set => Change(ref field, value);
    }

    [Operation]
    public void EnableOutline() => Enabled = true;

    [Operation]
    public void DisableOutline() => Enabled = false;

    [Operation]
    public void SetColor(Rgba colour) => OutlineColor = colour;

    [Operation]
    public void SetBrightness(float brightness) => Brightness = brightness;

    protected override void OnEnabled() => Show();

    protected override void OnDisabled() => Object.Get<Renderer>()?.Effect = null;

    void Change<T>(ref T setting, T value)
    {
        setting = value;
        if (IsRunning)
            Show();
    }

    void Show()
    {
        if (Object.Get<Renderer>() is not { } picture)
            return;
        picture.Effect = DrawOutside ? Effect.Outline : Effect.InnerOutline;
        picture
            .Set("_OutlineColor", OutlineColor * new Rgba(Brightness, Brightness, Brightness, Brightness))
            .Set("_OutlineSize", OutlineWidth)
            .Set("_AlphaThreshold", AlphaThreshold);
    }
}
