/*
 * Starts a blue fade to a named scene, and keeps two values in Theatre's state that are read and
 * assigned by reference.
 */
namespace Corvanta.Core;

/// <summary>Behind the buttons of a menu that leads straight to worlds.</summary>
public sealed class NewWorldSceneLoader : Component
{
    public static ref bool SHOW_RANDOM_WORLD => ref Theatre.Keep<State>().Of(false);

    public static ref int[] FACTOID_NUMBER => ref Theatre.Keep<State>().Made<int[]>(() => [1, 2]);

    public static void LoadScene(string sceneName) =>
        LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade(sceneName, LoadSceneWithCanvasFading.BLUE);

    public static void SetRandomScene(int status) => SHOW_RANDOM_WORLD = status != 0;

    /// <summary>
    /// This can only clear the flag: a scene with "Menu" in its name makes it false, any other
    /// leaves it unchanged.
    /// </summary>
    protected override void OnFirstFrame() => SHOW_RANDOM_WORLD &= !Scenes.Active.Name.Contains("Menu");

    sealed class State : Pigeonholes;
}
