/*
 * Makes stage objects answer to a press: a lantern that swings and an actor that waves, each with
 * a sound. Neither can be dragged.
 */
using Sounds = Corvanta.Dovodizudud.RoboRepeat.RoboRepeatAudioDB.Clips;

namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>It swings when it is touched.</summary>
sealed class Lantern : InteractableObject
{
    readonly Springy spring = new();

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        // Each press nudges this same spring, so it must be on the object before the first one.
        Object.Add(spring);
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge();
        Sounds.SFX_ScaleUp.Play();
    }
}

/// <summary>Whoever leads through the game waves back.</summary>
sealed class Greeter : InteractableObject
{
    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
    }

    protected override void OnStartPointerDown()
    {
        Sounds.SFX_Tap.Play();
        Object.Need<Actor>().Play("wave");
    }
}
