using static Corvanta.Games.Animals.SeaTurtle.OriginAudioDataTurtleSwim;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>Where a finger comes down in the water, and wherever it goes, she follows. So she does when it pulls at her.</summary>
sealed class Steering(Turtle turtle, Func<bool> isHandActing, bool isOnHer = false)
    : Touchable,
        IPressed,
        IEntered,
        IDragged
{
    static readonly ParticleKind trail = ParticleKind.Bubbles with
    {
        Rate = 0,
        Burst = 3,
        Duration = 0,
        Area = new(0.4f),
    };

    StageObject? place;
    Pointer? waiting;

    /// <summary>A finger has come down there.</summary>
    public Action<Vector2>? Pressed { get; init; }

    /// <summary>Somewhere she is wanted; without one, she is led for fun.</summary>
    public StageObject? Goal
    {
        set
        {
            place = value;
            Role = value == null ? CueRole.Toy : CueRole.Wanted;
        }
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        (isOnHer ? Paddle : BubbleUp).Play();
        Particles.Burst(trail, pointer.InWorld);
        Pressed?.Invoke(pointer.InWorld);
        waiting = pointer;
        Update();
    }

    // It came down elsewhere, or on somebody who has left.
    void IEntered.OnEntered(Pointer pointer)
    {
        if (!turtle.IsLed)
            waiting = pointer;
    }

    // A finger that moves leads her again, whoever has shown her the way meanwhile.
    void IDragged.OnDragged(Pointer pointer)
    {
        if (!turtle.IsLed && !pointer.IsHelping)
            waiting = pointer;
    }

    // It may have come down before she was free.
    protected override void Update()
    {
        waiting = waiting is { Touch: null } ? null : waiting;
        if (waiting == null || !turtle.IsFree || !InputController.InputAvailable)
            return;
        turtle.Take(waiting, isOnHer, isShown: waiting.IsHelping && !isHandActing());
        waiting = null;
    }

    protected override void LateUpdate()
    {
        AskToCarry(place.OrNone());
        base.LateUpdate();
    }
}
