using Corvanta.Dovodizudud.BotSystem;
using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.Dovodizudud.MissionArea.Pouch;

/// <summary>A rescued bot cheers, comes out of a puff in its new costume, dances, and jumps into the pouch.</summary>
static class BotCollectedTimeline
{
    public const float JumpTime = .6f;
    public const float JumpsUp = 4;

    /// <summary>How far below its place the pouch waits.</summary>
    public const float PouchDrop = 6.5f;

    const float WindsUp = 1.1f;
    const float Changes = 2.1f;
    const float JumpsIn = 4.7f;
    const float Lands = JumpsIn + JumpTime;
    const float Ends = 7f;

    static readonly KeyedClip rosette = new KeyedClip("Shine")
        .Scale((0, 0), (.5f, 1, Ease.OutBack), (JumpsUp - .1f, 1), (JumpsUp + .2f, 0, Ease.InBack))
        .Turn((0, 0), (JumpsUp + .2f, -110, Ease.Linear));

    static readonly KeyedClip puff = new KeyedClip("Puff")
        .Scale((0, 0), (.18f, 1.4f, Ease.OutQuad), (.36f, 1.5f), (.56f, 0, Ease.InQuad))
        .Turn((0, 0), (.56f, 120, Ease.Linear));

    static readonly KeyedClip popUp = new KeyedClip("Pop up").Y((0, -PouchDrop), (.5f, 0, Ease.OutBack));

    static readonly KeyedClip gulp = new KeyedClip("Gulp")
        .ScaleY((0, 1), (.1f, .88f), (.28f, 1.06f), (.45f, .98f), (.6f, 1))
        .ScaleX((0, 1), (.1f, 1.07f), (.28f, .97f), (.45f, 1.01f), (.6f, 1));

    static readonly KeyedClip turnAway = new KeyedClip("Turn away").ScaleX((0, 1), (.15f, 0, Ease.InQuad));
    static readonly KeyedClip turnUp = new KeyedClip("Turn up").ScaleX((0, 0), (.3f, 1, Ease.OutBack));

    public static Timeline For(MAPouchTimelineController signals) =>
        new("Bot collected", atLeast: Ends)
        {
            new AnimationTrack("BotAnimator")
            {
                { 0, BotFigure.Clip("hello") },
                { WindsUp, BotFigure.Clip("wind-up"), 1.2f },
                { Changes + .2f, BotFigure.Clip("dance"), JumpsUp - Changes - .2f },
                { JumpsUp, BotFigure.Clip("fly"), Lands - JumpsUp },
                { Lands, BotFigure.Clip("land") },
            },
            new AnimationTrack("BotGlowAnimator", "Glow") { { 0, rosette } },
            new AnimationTrack("BotWhiteAnimator", "White") { { Changes - .25f, puff } },
            new AnimationTrack("PouchRootAnimator") { { JumpsUp + .1f, popUp } },
            new AnimationTrack("PouchAnimator") { { Lands, gulp } },
            new AnimationTrack("BotNumberAnimator0") { { Lands + .15f, turnUp } },
            new AnimationTrack("BotNumberAnimator1") { { Lands, turnAway } },
            new ControlTrack("BotParticles") { { Lands, "NewBotParticle", null, .5f } },
            new SignalTrack("Signals")
            {
                { 0, signals.MoveCameraToBot },
                { Changes, signals.TransformBot },
                { JumpsUp, signals.BotJumpUp },
                { JumpsUp, signals.MoveCameraBack },
                { JumpsIn, signals.BotJumpIntoPouch },
                { Lands + .5f, signals.TransitionToHomeRoom },
            },
            new SignalTrack("Sounds")
            {
                { .1f, () => Sound.BotTrusty.Play() },
                { WindsUp, () => Sound.PowerUp.Play() },
                { Changes, () => Sound.Detected.Play() },
                { JumpsUp, () => Sound.BotJump.Play() },
                { JumpsUp + .15f, () => Sound.PopUp.Play() },
                { JumpsIn, () => Sound.Jump.Play() },
                { Lands, () => Sound.LockIn.Play() },
            },
        };
}
