using System.Globalization;
using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

// What was written is something else: first comes a letter to trace, then dots to follow, and at last the hand writes it.
public abstract partial class DoorGame
{
    const int Patience = 3;
    const float DelayBeforeAutoComplete = 5;

    // Of the present letter, and of all that belongs to its stone.
    int misses;
    int allMisses;

    // Who had to be shown one letter of a word finds dots to follow for the others.
    bool needsDots;

    string Accuracy => (1 - allMisses / (allMisses + 1f)).ToString("F1", CultureInfo.InvariantCulture);

    Story Help(Reading reading, string wanted)
    {
        (misses, allMisses) = (misses + 1, allMisses + 1);
        using (InputController.Disabled)
        {
            Sounds.SFX_Wrong_Answer.Play();
            Sounds.SFX_GestureFade.Play();
            yield return Wait.For(slate.Wipe());
            if (misses < Patience)
                slate.ShowModel(withDots: needsDots || misses > 1);
        }
        var line = dressing.Correction(reading, wanted, misses);
        var saying = line is { } words && explained.Add(words) ? Say(words) : Wait.Frame;
        Miss();
        if (misses == 1)
            yield break;
        if (misses < Patience)
        {
            yield return Wait.Any(saying, Wait.Until(() => slate.HasInk));
            yield return Wait.Any(Wait.Seconds(DelayBeforeAutoComplete), Wait.Until(() => slate.HasInk));
        }
        if (slate.HasInk || slate.IsRight)
            yield break;
        using (InputController.Disabled)
            yield return Wait.For(slate.WriteBy(Hand, counts: true));
    }
}
