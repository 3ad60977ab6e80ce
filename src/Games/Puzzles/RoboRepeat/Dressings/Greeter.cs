/*
 * Answers a press on the leading actor with a tap sound and a wave; it needs an Actor on the same
 * object and cannot be dragged.
 */
using Sounds = Corvanta.Dovodizudud.RoboRepeat.RoboRepeatAudioDB.Clips;

namespace Corvanta.Dovodizudud.RoboRepeat;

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
