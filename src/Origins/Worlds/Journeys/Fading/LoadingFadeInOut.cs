using Corvanta.AddressablesImplementation;

namespace Corvanta.LoadingScreens;

/// <summary>The sheet of the <see cref="LoadingScreen"/>.</summary>
public sealed class LoadingFadeInOut : Component
{
    const float SecondsToClose = 0.6f;
    const float SecondsToOpen = 1;

    readonly PaperCover cover = new(LoadSceneWithCanvasFading.BLUE);

    [BuiltIn("FadeInOut")]
    public static Template Template { get; } =
        new("FadeInOut", made => made.Put("Sheet", new LoadingFadeInOut()), PaperCover.Needs);

    StageObject Root => Object.Parent!;

    protected override void OnCreated()
    {
        Object.Add(cover);
        cover.Close(SecondsToClose);
        Root.Survive();
    }

    protected override void OnEnabled() => Scenes.Loaded += Leave;

    protected override void OnFirstFrame() => StartRoutine(Load());

    protected override void OnDisabled() => Scenes.Loaded -= Leave;

    static Story Load()
    {
        yield return Wait.Seconds(SecondsToClose);
        if (!LoadingScreen.IsSceneNamed)
            yield break;
        var next = LoadingScreen.LoadingSceneName;
        yield return Wait.For(
            AddressablesSceneLoadingUtility.TryLoadSceneViaAddressables(next, () => LoadPlainly(next), null, null)
        );
    }

    static Story LoadPlainly(string next)
    {
        yield return Scenes.LoadInBackground(next);
    }

    void Leave(Scene scene)
    {
        cover.Open(SecondsToOpen);
        Root.DestroyAfter(SecondsToOpen);
    }
}
