/*
 * Plays one round: the parrot asks for a letter, and the round lasts until a matching fruit is
 * eaten. Feed sets asked and waits; a fruit brought to the beak arrives in Taste, and Accept ends
 * the wait by adding to eaten. Feed then clears asked and lets Munch eat the fruit kept in bite. A
 * wrong fruit goes through Refuse and GiveBack while Feed is still waiting, and repeated misses
 * bring stronger hints.
 */
using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

// One letter, until its fruit is eaten.
public sealed partial class Polly
{
    readonly List<StandardCurriculumData> eaten = [];
    /// <summary>
    /// Null between rounds; Taste then sends a fruit home without counting it as right or wrong.
    /// </summary>
    StandardCurriculumData? asked;
    Fruit? bite;
    Fruit? refused;
    Routine? refusing;

    Story Feed(StandardCurriculumData letter)
    {
        yield return Guide.Finishes();
        // A fruit that was touched just now.
        yield return Wait.While(AudioHandler.IsCurriculumPlaying);
        asked = letter;
        foreach (var fruit in fruits)
            fruit.Role = IsRight(fruit) ? CueRole.Wanted : CueRole.Wrong;
        // Learn may already have filled eaten, so the wait compares with the count at the start:
        // with two eaten before, it ends at three.
        var before = eaten.Count;
        Polly.Ask(letter, times: 3);
        yield return Ask(Wait.Until(() => eaten.Count > before), Swing, Demonstrate);
        // Cleared before the munching, so a GiveBack that is still running stops before it gives
        // any hint.
        asked = null;
        Polly.StopWishing();
        yield return Wait.For(Munch());
    }

    // A "k" is as right as a "c": the parrot says the same.
    bool IsRight(Fruit fruit) =>
        asked != null && (fruit.Letter.Text == asked.Text || DataUtility.SoundAlike(fruit.Letter.Text, asked.Text));

    // It has come to the beak.
    void Taste(Treat treat)
    {
        var fruit = (Fruit)treat;
        Polly.StopAsking();
        // It tastes one after the other.
        if (refused is { } other)
        {
            // Stopping Refuse also cuts off the GiveBack at its end, so the earlier fruit has to
            // be sent home separately.
            refusing?.Stop();
            StartRoutine(GiveBack(other));
        }
        if (asked == null)
            fruit.GoHome();
        else if (IsRight(fruit))
            Accept(fruit);
        else
            refusing = StartRoutine(Refuse(refused = fruit));
    }

    void Accept(Fruit fruit)
    {
        Hit();
        // Out of the list, the fruit is no longer dimmed, swung or dropped with the others. Munch
        // still reaches it through bite, which has to be set before Feed goes on.
        fruits.Remove(fruit);
        fruits.ForEach(other => other.Role = CueRole.Toy);
        eaten.Add(fruit.Letter);
        RightWith(fruit.Question);
        bite = fruit;
        fruit.StopGlowing();
    }

    Story Munch()
    {
        LookCloser();
        // Input stays off until the pause after the hearts is over, and comes back when the using
        // ends.
        using (InputController.Disabled)
        {
            yield return bite!.Read();
            Sounds.PollyEating.Play();
            Polly.Play("munch");
            yield return bite.VanishInto(Polly);
            bite.Object.Destroy();
            Sounds.FruitEaten.Play();
            Polly.Swallow();
            Particles.Burst(ParticleKind.Hearts, Polly.Mouth);
            yield return Wait.Seconds(1);
        }
        LookBack();
        fruits.ForEach(fruit => fruit.Dim(false));
        // Fruit that dropped as a hint is needed again for the letters to come.
        foreach (var fruit in fruits.Where(fruit => fruit.IsDropped))
        {
            Sounds.ObjectScale.Play();
            fruit.GrowAgain();
        }
    }

    // Both are heard: what the fruit says, and what was asked for.
    Story Refuse(Fruit fruit)
    {
        Miss();
        yield return fruit.Read();
        Sounds.PollyUnimpressed.Play();
        yield return Polly.Play("wonder");
        yield return Wait.For(GiveBack(fruit));
        if (asked != null)
            Polly.Ask(asked);
    }

    Story GiveBack(Fruit fruit)
    {
        refused = null;
        // The fruit may have been dropped as a hint in the meantime, and then there is nothing to
        // send home.
        if (fruit.IsDropped)
            yield break;
        Sounds.ObjectReject.Play();
        yield return fruit.BounceHome();
        fruit.Dim(true);
        if (asked == null)
            yield break;
        // The glow starts at exactly one number of misses, while the stronger hint repeats from
        // its limit on; fruits that have already dropped are skipped there.
        if (MissesNow == MissesBeforePointing)
            Glow();
        else if (MissesNow >= MissesBeforeLeavingOne)
            LeaveItAlone();
    }

    void Glow()
    {
        Sounds.FruitBigger.Play();
        Sounds.SFX_Glow.Play();
        foreach (var fruit in fruits.Where(IsRight))
            fruit.Glow();
    }

    // All the others drop.
    void LeaveItAlone()
    {
        Sounds.LettersFlyDown.Play();
        foreach (var fruit in fruits.Where(fruit => !IsRight(fruit) && !fruit.IsDropped))
            fruit.Drop();
    }

    void Follow(Treat carried)
    {
        // While the parrot gapes, further calls only turn its gaze to the fruit; the welcome and
        // the dimming of the others are for when it does not.
        if (Polly.IsDoing("gape"))
            Polly.LookAt(carried.Object.Position.AsVector2());
        else
        {
            Polly.Welcome();
            fruits.ForEach(fruit => fruit.Dim(fruit != carried));
        }
    }

    void LookUp()
    {
        Polly.LookAhead();
        Polly.Play("idle");
        fruits.ForEach(fruit => fruit.Dim(false));
    }

    Beat Swing()
    {
        Sounds.ObjectScaleTwice.Play();
        Sounds.PollyWave.Play();
        fruits.ForEach(fruit => fruit.Swing());
        return asked == null ? Wait.Frame : Polly.Ask(asked);
    }

    /// <summary>
    /// With no matching fruit in the list there is nothing to show, so it only waits a frame.
    /// </summary>
    Beat Demonstrate() => fruits.Find(IsRight) is { } fruit ? ShowFeeding(fruit) : Wait.Frame;
}
