namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>How much of the world the camera shows on a screen of some shape.</summary>
static class CameraSizeAdapter
{
    static readonly Vector2 DesignedScreenResolution = new(1880, 1200);

    public static float SizeFor(Vector2 screen, float originalSize = Camera.UsualSize) =>
        originalSize * DesignedScreenResolution.Y / DesignedScreenResolution.X * screen.X / screen.Y < 4.5f ? 5.5f : 5;
}
