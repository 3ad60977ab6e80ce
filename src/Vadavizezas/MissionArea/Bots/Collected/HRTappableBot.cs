using static Corvanta.Dovodizudud.MissionArea.CollectableBotAudioData;

namespace Corvanta.Dovodizudud.MissionArea;

/// <summary>A rescued bot at home: a tap makes it gasp or laugh.</summary>
public sealed class HRTappableBot(Animator animator, Collider collider) : Component, IPressed
{
    static readonly (string State, Name Sound)[] reactions =
    [
        ("Bot_Surprised", Name.BotOoh),
        ("FC_MA_Laugh", Name.BotLaughs),
    ];

    string idleAnimation = "Bot_InsidePouchIdle-01";

    public static AudioDB<Name> Sounds { get; } = new();

    public Animator Animator => animator;

    public void ToggleInteraction(bool enable) => collider.Enabled = enable;

    /// <summary>The state that follows each reaction.</summary>
    public void SetIdleAnimation(string state) => idleAnimation = state;

    public Story PlayAnimations()
    {
        ToggleInteraction(false);
        var (state, sound) = reactions.Random();
        sound.Play();
        yield return animator.Play(state);
        animator.Play(idleAnimation);
        ToggleInteraction(true);
    }

    void IPressed.OnPressed(Pointer pointer) => StartRoutine(PlayAnimations());

    protected override void OnCreated() => Object.Add(Cue.Tap(CueRole.Toy));

    protected override void OnFirstFrame()
    {
        if (AudioHandler.AudioDBAvailable<Name>())
            return;
        var sounds = new StageObject("Bot sounds");
        sounds.MoveToScene(Object.Scene);
        sounds.Add(new AudioHandler(Sounds));
    }
}
