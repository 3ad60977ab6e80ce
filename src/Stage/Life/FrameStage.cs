namespace Corvanta.Stage;

/// <summary>The order of life: what happens in one frame, first to last. Drawing follows.</summary>
public enum FrameStage
{
    Input,

    /// <summary>Results of workers arrive and awaiting tasks go on.</summary>
    Tasks,

    /// <summary>Scenes that are ready open, others close.</summary>
    Scenes,

    /// <summary>Together with <see cref="Contacts"/>, once for every <see cref="Clock.FixedDelta"/> of game time.</summary>
    FixedStep,
    Contacts,

    /// <summary>Free bodies fall on, and hear what they bump into.</summary>
    Bodies,
    Pointer,
    FirstFrame,
    Update,
    DelayedCalls,
    Routines,
    Tweens,

    /// <summary>Animators and timelines.</summary>
    Animation,
    LateUpdate,

    /// <summary>What follows from this frame's moves: layout, puppets' loose parts, particles.</summary>
    Settle,
    Sound,
    EndOfFrame,

    /// <summary>What was destroyed in this frame hears of it.</summary>
    Sweep,
}
