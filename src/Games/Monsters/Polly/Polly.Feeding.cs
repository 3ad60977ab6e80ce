using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

// One letter, until its fruit is eaten.
public sealed partial class Polly
{
    const int MissesUntilGlow = 2;
    const int MissesUntilAlone = 3;
    const float UntilItFliesItself = 10;
    const int TapsUntilShown = 6;

    readonly List<StandardCurriculumData> eaten = [];
    StandardCurriculumData? asked;
    Fruit? bite;
    Routine? flight;
    int taps;

    Story Feed(StandardCurriculumData letter)
    {
        yield return Guide.Finishes();
        Errors = 0;
        asked = letter;
        foreach (var fruit in fruits)
            fruit.Role = IsRight(fruit) ? CueRole.Wanted : CueRole.Wrong;
        var before = eaten.Count;
        Polly.Ask(letter, times: 3);
        yield return Ask(Wait.Until(() => eaten.Count > before), Swing, Demonstrate);
        asked = null;
        yield return Wait.For(Munch());
    }

    // A "k" is as right as a "c": the parrot says the same.
    bool IsRight(Fruit fruit) =>
        asked != null && (fruit.Letter.Text == asked.Text || DataUtility.SoundAlike(fruit.Letter.Text, asked.Text));

    // It has come to the beak.
    void Taste(Treat treat)
    {
        var fruit = (Fruit)treat;
        flight?.Stop();
        Polly.StopAsking();
        // It tastes one after the other.
        if (asked == null || fruits.Exists(other => other != fruit && other.IsOffered))
            fruit.GoHome();
        else if (IsRight(fruit))
            Accept(fruit);
        else
            StartRoutine(Refuse(fruit));
    }

    void Accept(Fruit fruit)
    {
        Analytics.QuestionInteracted();
        fruits.Remove(fruit);
        eaten.Add(fruit.Letter);
        bite = fruit;
        fruit.StopGlowing();
    }

    Story Munch()
    {
        LookCloser();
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
        Errors++;
        yield return fruit.Read();
        Sounds.PollyUnimpressed.Play();
        yield return Polly.Play("wonder");
        if (fruit.IsDropped)
            yield break;
        Sounds.ObjectReject.Play();
        yield return fruit.BounceHome();
        fruit.Dim(true);
        if (asked == null)
            yield break;
        Polly.Ask(asked);
        if (Errors == MissesUntilGlow)
            Glow();
        else if (Errors >= MissesUntilAlone)
            LeaveItAlone();
    }

    void Glow()
    {
        Sounds.FruitBigger.Play();
        Sounds.SFX_Glow.Play();
        foreach (var fruit in fruits.Where(IsRight))
            fruit.Glow();
    }

    // All the others drop. If nobody takes the last one, it comes by itself.
    void LeaveItAlone()
    {
        Sounds.LettersFlyDown.Play();
        foreach (var fruit in fruits.Where(fruit => !IsRight(fruit) && !fruit.IsDropped))
            fruit.Drop();
        FlySoon();
    }

    void FlySoon()
    {
        flight?.Stop();
        flight = StartRoutine(FlyByItself());
    }

    Story FlyByItself()
    {
        yield return Wait.Seconds(UntilItFliesItself);
        yield return fruits.Find(IsRight)?.FlyTo(Polly) ?? Wait.Frame;
    }

    void Follow(Treat carried)
    {
        flight?.Stop();
        taps = 0;
        if (Polly.IsDoing("gape"))
            Polly.LookAt(carried.Object.Position.AsVector2());
        else
        {
            Sounds.PollyInterested.Play();
            Polly.StopAsking();
            Polly.Play("gape");
            fruits.ForEach(fruit => fruit.Dim(fruit != carried));
        }
    }

    void LookUp()
    {
        if (asked != null && Errors >= MissesUntilAlone)
            FlySoon();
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

    // Whoever only ever taps fruit never seems to wait for help.
    void CountTap()
    {
        if (++taps == TapsUntilShown && eaten.Count == 0)
            StartRoutine(ShowCarrying());
    }

    Story ShowCarrying()
    {
        yield return Wait.While(() => Input.IsPressed);
        OnHinted();
        yield return Wait.Any(Wait.Until(() => Input.IsPressed), Demonstrate());
        Hand.Hide();
    }

    Beat Demonstrate() => fruits.Find(IsRight) is { } fruit ? StartRoutine(Show(fruit)) : Wait.Frame;

    // Only as far as the beak: the child feeds it.
    Story Show(Fruit fruit)
    {
        Polly.Play("gape");
        var way = Vector2.Normalize(fruit.Home - Polly.Mouth);
        yield return Hand.Drag(fruit, Polly.Mouth + 1.3f * way, moved: fruit.CarryTo);
        Polly.Play("idle");
        if (!fruit.IsOffered && !fruit.Dragged)
            fruit.GoHome();
    }
}
