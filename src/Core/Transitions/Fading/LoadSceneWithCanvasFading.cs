namespace Corvanta.Core;

/// <summary>
/// The one call that changes the scene behind a sheet of paper. It returns at once. A request for a scene that is on
/// its way already is ignored, so that a double tap does no harm.
/// </summary>
public static class LoadSceneWithCanvasFading
{
    public const string BLUE = "#002D57";
    public const string WHITE = "#FFFFFF";
    public const string BLACK = "#000000";

    const float Speed = 2;

    static HashSet<string> Coming => Theatre.Keep<State>().Coming;

    /// <param name="isFadeContinueUntilNextScene">Has no effect; an <see cref="Intermission"/> keeps the cover closed.</param>
    /// <param name="fadeColor">White if it is no HTML colour.</param>
    public static void LoadNextSceneWithCanvasFade(
        string sceneName,
        bool isFadeContinueUntilNextScene = false,
        float delay = 0,
        string fadeColor = "",
        bool fadeAudio = false
    )
    {
        if (fadeAudio)
            AudioMixerHandler.instance.FadeAudio(FadeEffect.fadeOut, 1);
        LoadNextSceneWithCanvasFade(sceneName, Rgba.TryParse(fadeColor, out var colour) ? colour : Rgba.White, delay);
    }

    /// <param name="delay">In real seconds.</param>
    public static void LoadNextSceneWithCanvasFade(string sceneName, Rgba colour, float delay = 0)
    {
        if (Claim(sceneName))
            Change(sceneName, colour, delay).Forget();
    }

    /// <summary>False if the scene is on its way. Otherwise it is now, and a <see cref="Change"/> must follow.</summary>
    internal static bool Claim(string sceneName) => Coming.Add(sceneName);

    internal static async Task Change(string sceneName, Rgba colour, float delay)
    {
        var coming = Coming;
        try
        {
            if (delay > 0)
                await Wait.RealSeconds(delay);
            var modules = ModuleRegistry.Instance;
            var shared = modules.GetModule<ITransitionStrategyRepository>().FadingCanvasStrategy;
            await modules
                .GetModule<ISceneLoader>()
                .LoadSceneWithTransition(sceneName, shared with { Settings = new(colour, Speed) });
        }
        finally
        {
            coming.Remove(sceneName);
        }
    }

    sealed class State
    {
        public HashSet<string> Coming { get; } = [];
    }
}
