namespace Corvanta.Zadarid;

/// <summary>Lets a camera show a scene in the size for which it was built, and never too little of it.</summary>
public sealed class CameraBehaviour(Camera main_camera) : Component
{
    const float LeastSize = 4.5f;
    const float WideAspect = 1.6f;

    public float hor_resolution { get; init; } = 400;

    /// <summary>Width by height of what shows the scene.</summary>
    public float currentAspect { get; init; } = Screen.Size.X / Screen.Size.Y;

    /// <summary>Pixels of the scene's drawings that make half a unit, on a wide screen.</summary>
    public required float changeFactorWideScreen { get; init; }

    public required float changeFactorNormalScreen { get; init; }

    protected override void OnFirstFrame()
    {
        var changeFactor = currentAspect >= WideAspect ? changeFactorWideScreen : changeFactorNormalScreen;
        main_camera.Size = Math.Max(hor_resolution / currentAspect / changeFactor, LeastSize);
    }
}
