namespace Corvanta.MissionArea;

/// <summary>Measures the area in screens. The middle one has the index 0.</summary>
public sealed class ScreenSegmenter(MissionAreaManager manager, SegmenterArea area)
{
    const float WidestShape = 2.222f;
    const float NarrowShape = 1.5f;

    public SegmenterArea SegmenterArea => area;

    /// <summary>Shifts the two ends of the scroll. As it is, the right one stops where the left one does: at the area's edge.</summary>
    public Vector2 EdgeAdjustment { get; set; } = new(0, -0.6944f);

    /// <summary>Of one screen, in units.</summary>
    public float Width => area.InteractionCollider.Size.X;

    public float Height => area.InteractionCollider.Size.Y;

    float Origin => manager.GroundParent.Position.X;

    // Within the ground's parent: its world x would count every scroll twice.
    float BaseOffset => manager.BasePostion.X - Origin;

    int Screens => manager.VariableSettings.TotalScreenSpaces;

    public static float GetPercentageFromValue(float value, float min, float max) => (value - min) / (max - min);

    /// <summary>The world x of a screen's middle.</summary>
    public float GetScreenOffset(int screen) => Origin + Width * screen + BaseOffset;

    public int GetScreenForPosition(float x) => (int)MathF.Floor((x - Origin + Width / 2) / Width);

    /// <summary>The least and the greatest x to which the base can be scrolled.</summary>
    public Vector2 GetExtremeEdges() =>
        Width * (new Vector2(-Screens / 2, Screens / 2f) + Width / Height / WidestShape * EdgeAdjustment)
        + new Vector2(BaseOffset);

    /// <summary>Whether there is ground under all of a screen that has its middle here.</summary>
    public bool InAreaBounds(float x) =>
        MathF.Abs(x - Origin) + Width / 2 <= manager.aoBase.Object.LocalScale.X / 2 + 0.001f;

    public bool ShouldExtendBackground() => !InAreaBounds(GetScreenOffset(Screens / 2));

    public Vector2 GetExtraExtremeEdgesForLowWidthDevice() =>
        Width / Height < NarrowShape ? new Vector2(-Width / 2, Width / 2) : Vector2.Zero;
}
