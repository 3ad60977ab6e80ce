/*
 * Runs a change of scene from start to end: the visual covers the screen, the scene loads, the
 * visual uncovers it, and events mark the steps. LoadSceneAsync tries the content packages with an
 * ordinary background load as fallback. A failure reported there does not throw but offers a
 * retry, so the transition still goes on to uncover the screen.
 */
using Corvanta.AddressablesImplementation;
using Corvanta.Onboarding.AppFlow.Controller;

namespace Corvanta.Core;

/// <inheritdoc cref="ISceneLoader"/>
public sealed class SceneLoader : ModuleComponent<ISceneLoader>, ISceneLoader
{
    /// <summary>
    /// A count and not a flag, because transitions may overlap: when one of two ends,
    /// IsInTransition stays true for the other.
    /// </summary>
    int running;

    public event Action? Transitioning;

    public event Action<string>? SceneLoading;

    public event Action<string>? SceneLoaded;

    public event Action? Transitioned;

    public bool IsInTransition => running > 0;

    public async Task LoadSceneWithTransition(string sceneName, ITransitionStrategy transition)
    {
        Log.Info($"[SceneLoader] Loading scene: {sceneName}");
        ISceneTransitionVisual? visual = null;
        running++;
        try
        {
            Guard.Raise(Transitioning);
            visual = transition.InstantiateVisual();
            // The visual has to outlast the old scenes, which end during the load, or nothing
            // would be left to fade out.
            visual.Object.Survive();
            await visual.FadeIn();
            Guard.Raise(SceneLoading, sceneName);
            // The load ends the old scenes itself, and only if it succeeds: there is nothing left to unload.
            await LoadSceneAsync(sceneName);
            Guard.Raise(SceneLoaded, sceneName);
            await visual.FadeOut();
        }
        finally
        {
            // Runs after an exception too, so that no cover stays behind and IsInTransition does
            // not stay true. The visual is null if making it failed.
            visual?.Object.Destroy();
            running--;
            Guard.Raise(Transitioned);
        }
        Log.Info($"[SceneLoader] Loaded scene: {sceneName}");
    }

    async Task LoadSceneAsync(string sceneName)
    {
        var hasOpened = false;
        var hasFailed = false;
        // Listens before the load starts, so that a scene which opens during it is not missed.
        Scenes.Loaded += Notice;
        await StartRoutine(
            AddressablesSceneLoadingUtility.TryLoadSceneViaAddressables(sceneName, LoadSceneFallback, null, OnError)
        );
        // A scene of the packages opens a frame after its loader has answered.
        if (!hasOpened && !hasFailed)
            await Wait.Frame;
        Scenes.Loaded -= Notice;
        // The wanted scene has not opened, and an intermission would keep the cover closed, so it
        // is sent on to profile selection instead.
        if (!hasOpened && Intermission.IsOn)
            Intermission.GoOnTo(ChildProfileSelectionStateController.SceneName);

        void Notice(Scene scene) => hasOpened |= scene.Name == sceneName;

        Story LoadSceneFallback()
        {
            yield return Scenes.LoadInBackground(sceneName);
        }

        void OnError()
        {
            hasFailed = true;
            OfferRetry(sceneName);
        }
    }

    // The popup's buttons and its resume action all lead here; only the first of them counts.
    void OfferRetry(string sceneName)
    {
        Log.Warning($"The scene \"{sceneName}\" could not be loaded from the content packages.");
        var isOpen = true;
        InternetManager.instance?.ShowInternetConnectionPopup(RetryLoadScene);
        InternetConnectionPopup.backButtonTappedOnConnectionFailPopup += RetryLoadScene;
        InternetConnectionPopup.continueButtonTappedOnConnectionFailPopup += RetryLoadScene;

        void RetryLoadScene()
        {
            InternetConnectionPopup.backButtonTappedOnConnectionFailPopup -= RetryLoadScene;
            InternetConnectionPopup.continueButtonTappedOnConnectionFailPopup -= RetryLoadScene;
            // The retry only loads: it has no cover of its own, raises no events and leaves the
            // running count alone. If it fails, OnError offers another.
            if (isOpen)
                LoadSceneAsync(sceneName).Forget(this);
            isOpen = false;
        }
    }
}
