using static Corvanta.Games.Animals.SeaTurtle.OriginAudioDataTurtleSwim;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>Where a finger comes down in the water, and wherever it goes, she follows. So she does when it pulls at her.</summary>
sealed class Steering(Turtle turtle, Func<bool> isHandActing, bool isOnHer = false)
    : Touchable,
        IPressed,
        IDragged,
        IReleased
{
    static readonly ParticleKind trail = ParticleKind.Bubbles with
    {
        Rate = 0,
        Burst = 3,
        Duration = 0,
        Area = new(0.4f),
    };

    StageObject? place;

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
        if (turtle.IsFree && InputController.InputAvailable)
            turtle.Take(pointer, isOnHer, isShown: pointer.IsHelping && !isHandActing());
    }

    void IDragged.OnDragged(Pointer pointer) => turtle.Follow(pointer);

    void IReleased.OnReleased(Pointer pointer) => turtle.LetGo(pointer);

    protected override void LateUpdate()
    {
        AskToCarry(place.OrNone());
        base.LateUpdate();
    }
}
