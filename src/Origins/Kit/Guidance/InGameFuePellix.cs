namespace Corvanta.Utilities.FuePellix;

/// <summary>
/// Pellix pops up in a classic game, says one line and goes. A game that calls him names the two templates of
/// <see cref="GuidingPellix"/> among its needs.
/// </summary>
/// <param name="pellixSFX">He comes with the third and goes with the second; at the end, with the first and the third.</param>
public sealed class InGameFuePellix(IReadOnlyList<(SoundClip Clip, float Volume)> pellixSFX) : Component
{
    public const int PELLIX_STATE_START_FUE = 0;
    public const int PELLIX_STATE_END_FUE = 1;

    const float PoppingSeconds = 1;

    /// <summary>The state that was last asked for.</summary>
    public static ref int m_pellixState => ref Kept.Of(-1);

    public static ref SoundClip? m_PellixInGameDialog => ref Kept.Of<SoundClip?>(null);

    /// <summary>The figure, while it is on the screen.</summary>
    public static StageObject? pellixInGame => Kept.Figure.OrNone();

    public static PellixPSBAnimators? PellixPsbAnimators => pellixInGame?.Get<PellixPSBAnimators>();

    static State Kept => Theatre.Keep<State>();

    /// <summary>There is only one of him: a second request shows nothing, and is called back when the first has gone.</summary>
    /// <param name="fadedBackground">The game lies in the dark meanwhile, and takes no touches.</param>
    /// <param name="host">If it goes first, he goes with it and nobody is called back.</param>
    /// <param name="words">What the log has him say, rather than the clip's name.</param>
    public static void ShowInGamePellix(
        int state,
        SoundClip dialogue,
        bool fadedBackground,
        Vector3 position,
        float scale,
        Component host,
        Action? callback = null,
        string? words = null
    )
    {
        host.StartRoutine(Show());

        Story Show()
        {
            m_pellixState = state;
            if (pellixInGame != null || state is not (PELLIX_STATE_START_FUE or PELLIX_STATE_END_FUE))
            {
                yield return Wait.While(() => pellixInGame != null);
                callback?.Invoke();
                yield break;
            }
            var config = ModuleRegistry.Instance.GetModule<IGlobalConfigProvider>().GetConfig<GlobalConfigData>()!;
            var isStart = state == PELLIX_STATE_START_FUE;
            var figure = Kept.Figure = (isStart ? config.PellixStartFuePrefab : config.PellixEndFuePrefab).Copy();
            (figure.Position, figure.LocalScale) = (position, new Vector3(scale, scale, 1));
            m_PellixInGameDialog = dialogue;
            try
            {
                yield return Wait.For(figure.Need<InGameFuePellix>().Speak(isStart, dialogue, fadedBackground, words));
                callback?.Invoke();
            }
            finally
            {
                figure.Destroy();
            }
        }
    }

    /// <summary>Like <see cref="ShowInGamePellix"/>, wherever the camera is.</summary>
    public static void ShowFuePellix(
        int state,
        SoundClip dialogue,
        bool fadedBackground,
        float zAxisLayer,
        float scale,
        Component host,
        Action? callback = null,
        string? words = null
    ) =>
        ShowInGamePellix(
            state,
            dialogue,
            fadedBackground,
            Camera.Main.Object.Position with
            {
                Z = zAxisLayer,
            },
            scale,
            host,
            callback,
            words
        );

    Story Speak(bool isStart, SoundClip dialogue, bool fadedBackground, string? words)
    {
        var animators = Object.Need<PellixPSBAnimators>();
        var background = Object.Child("FadedBG")!;
        Object.Hold(dialogue);
        Play(pellixSFX[isStart ? 2 : 0]);
        if (fadedBackground)
            background.Need<Animator>().Set("FadeState", 1);
        else
            background.Need<BoxCollider>().Enabled = false;
        yield return Wait.Seconds(PoppingSeconds);

        animators.PellixPsbMouthAnimator.Set("HappyTalk", true);
        animators.PellixPsbMouthAnimator.Set("Talking", 1f);
        Log.Info($"{Clock.Time:0.0} s Pellix: {words ?? dialogue.Name}");
        var voice = Object.Need<SoundSource>();
        Ducking.UnderSpeech(voice, voice.Play(dialogue));
        yield return Wait.Seconds(dialogue.Length);

        animators.PellixPsbMouthAnimator.Set("HappyTalk", false);
        animators.PellixPsbAnimator.Fire("PopOut");
        Play(pellixSFX[isStart ? 1 : 2]);
        background.Need<Animator>().Set("FadeState", 2);
        yield return Wait.Seconds(PoppingSeconds);
    }

    void Play((SoundClip Clip, float Volume) effect)
    {
        var source = Object.Need<SoundSource>();
        source.Volume = effect.Volume;
        source.Play(effect.Clip);
    }

    sealed class State : Pigeonholes
    {
        public StageObject? Figure { get; set; }
    }
}
