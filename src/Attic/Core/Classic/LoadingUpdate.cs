namespace Corvanta.Core;

/// <summary>Lets its object's <see cref="Panel"/>, a mask, grow from nothing to the height it was given.</summary>
public sealed class LoadingUpdate : Component
{
    Vector2 m_LoadingImageDimensions;

    /// <param name="value">From 0 to 100.</param>
    public void SetLoadingMaskPercentage(float value)
    {
        var mask = this.Panel();
        if (m_LoadingImageDimensions == Vector2.Zero)
            m_LoadingImageDimensions = mask.Size;
        mask.Size = m_LoadingImageDimensions * new Vector2(1, value / 100);
    }

    protected override void OnFirstFrame()
    {
        if (m_LoadingImageDimensions == Vector2.Zero)
            SetLoadingMaskPercentage(0);
    }
}
