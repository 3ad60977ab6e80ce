using Corvanta.Dovodizudud.BotSystem;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>What of the meadow fills the screen. The sky is for what hangs there.</summary>
static class MeadowView
{
    public static void ShowAll(float seconds) => Show(Vector2.Zero, Camera.UsualSize, seconds);

    /// <summary>The company, and the piece in which a bot hides.</summary>
    public static void ShowSearch(float seconds = 1.2f) => Show(new(-1.1f, -.8f), 4.2f, seconds);

    /// <summary>The company, and a bot with a badge above it.</summary>
    public static void ShowOffer() => Show(new(-.5f, .2f), 4.6f, .8f);

    /// <summary>At once.</summary>
    public static void ShowFaces() => Show(new(-2.9f, -1.8f), 3.2f, 0);

    static void Show(Vector2 centre, float size, float seconds) => BotUtils.Frame(centre, size, seconds);
}
