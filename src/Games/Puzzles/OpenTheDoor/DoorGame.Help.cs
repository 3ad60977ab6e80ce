using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

// What was written is something else: first comes a letter to trace, then dots to follow, and at last the hand writes it.
public abstract partial class DoorGame
{
    Story Help(Reading reading, string wanted)
    {
        Miss(isTold: false);
        using (InputController.Disabled)
        {
            Sounds.SFX_Wrong_Answer.Play();
            Sounds.SFX_GestureFade.Play();
            yield return Wait.For(slate.Wipe());
            // Who has miscounted counts once more before the number is given away.
            if (MissesNow == 1 && clue!.IsCounted)
                clue.Invite();
            else
                slate.ShowModel(withDots: MissesNow > 1);
        }
        if (dressing.Correction(reading, wanted, MissesNow) is { } words && explained.Add(words))
            Say(words);
        else
            Guide.Say(Moment.Miss);
    }
}
