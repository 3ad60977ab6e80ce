namespace Corvanta.MissionArea;

/// <summary>The size of one screen of the area. The stage shows the same virtual screen in every window.</summary>
public sealed class SegmenterArea : Component
{
    static readonly Vector2 designedSize = new(2 * Camera.UsualSize * 1880 / 1200, 2 * Camera.UsualSize);

    public SegmenterArea() => UpdateArea(Screen.Size);

    public Vector2 DesignedScreenResolution { get; } = new(1880, 1200);

    /// <summary>It only measures: touches pass through.</summary>
    public BoxCollider InteractionCollider { get; } = new() { Enabled = false };

    public void UpdateArea(Vector2 pixels)
    {
        var stretch = DesignedScreenResolution.Y / DesignedScreenResolution.X * pixels.X / pixels.Y;
        InteractionCollider.Size = designedSize with { X = designedSize.X * stretch };
    }

    protected override void OnCreated() => Object.Add(InteractionCollider);
}
