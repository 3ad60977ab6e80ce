using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.Hammock;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.MissionArea;

/// <summary>Makes a piece of scenery answer a tap: what is solid rattles, what grows wobbles.</summary>
public sealed class ElementInputHandler : InteractableObject
{
    const float Rattle = .25f;

    static readonly object shaking = new();

    bool isExternal;

    public ElementInputHandler() => (Draggable, AutoReturn) = (false, false);

    public static event Action<StageObject>? OnElementTapped
    {
        add => Events.Of<Action<StageObject>?>(null) += value;
        remove => Events.Of<Action<StageObject>?>(null) -= value;
    }

    public bool isInteractable { get; private set; } = true;

    StageObject Whole => Root ?? Object;

    // A first trip has no search.
    static BotConfig Tuning => Find.First<BotManager>()?.Config ?? new();

    public void OnElementTap()
    {
        if (isInteractable)
            Events.Tell<StageObject>(nameof(OnElementTapped), Object);
    }

    public void OnTap()
    {
        if (Object.Get<TagData>() is { } tags)
            OnTapBehaviour(tags);
    }

    public void ShakeSideWays(bool twice) => Shake(Whole, twice);

    /// <summary>Nothing happens while another shake of the same thing is running.</summary>
    public void Shake(StageObject thing, bool twice)
    {
        if (Tweens.Of(thing).Named(shaking) is not [])
            return;
        DisableInteraction();
        var x = thing.LocalPosition.X;
        new Sequence(thing)
            .Call(() => HammockAudioHandler.Clips.SolidMovement.Play())
            .Then(thing.MoveXTo(x - Rattle, .05f, local: true))
            .Rest(.05f)
            .Then(thing.MoveXTo(x + Rattle, .1f, local: true))
            .Rest(.1f)
            .Then(thing.MoveXTo(x, .05f, local: true))
            .Rest(.05f)
            .Times(twice ? 2 : 1)
            .Named(shaking)
            .Finally(EnableInteraction);
    }

    public void DisableInteraction() => Switch(false);

    public void DisableInteraction(StageObject tappedBot) => Switch(false);

    /// <summary>While it is held, the plain <see cref="EnableInteraction()"/> does nothing.</summary>
    public void DisableInteraction(bool hold) => isExternal = hold;

    public void EnableInteraction() => Switch(isInteractable || !isExternal);

    /// <summary>Even if it is held.</summary>
    public void EnableInteraction(bool _)
    {
        isExternal = false;
        Switch(true);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        BotEventHandler.OnTappedBot += DisableInteraction;
        BotEventHandler.OnPuzzleBotIntro += DisableInteraction;
        BotEventHandler.OnRejectionComplete += EnableInteraction;
        BotEventHandler.OnCallEyeExercises += EnableInteraction;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        BotEventHandler.OnTappedBot -= DisableInteraction;
        BotEventHandler.OnPuzzleBotIntro -= DisableInteraction;
        BotEventHandler.OnRejectionComplete -= EnableInteraction;
        BotEventHandler.OnCallEyeExercises -= EnableInteraction;
    }

    protected override void OnStartPointerDown()
    {
        // Scenery is never carried, and the finger may go on to drag the area.
        ResetCurrentObject();
        if (!isInteractable)
            return;
        SpotTheBotAudioDB.NAME.Tap.Play();
        OnElementTap();
        OnTap();
    }

    void OnTapBehaviour(TagData tags)
    {
        if (tags.IsOrganic && !tags.IsSolid)
            Wobble();
        else if (tags.IsSolid || Whole != Object)
            ShakeSideWays(twice: false);
    }

    void Wobble()
    {
        DisableInteraction();
        HammockAudioHandler.Clips.OrganicMovement.Play();
        var tuning = Tuning;
        Whole
            .ShakeScale(
                new Vector2(tuning.shakeStrength),
                tuning.shakeDuration,
                tuning.shakeVibrato,
                tuning.shakeRandomness
            )
            .Finally(EnableInteraction);
    }

    void Switch(bool on)
    {
        isInteractable = on;
        Object.Get<Collider>()?.Enabled = on;
    }

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
