using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

// One number: fish by fish, until the child stops, and then the count.
public sealed partial class PollyArctic
{
    // It takes so long until a child has surely finished, and longer for one that carries slowly.
    const float Pause = 7;
    const float SlowHands = 2;
    const float LongestPointing = 30;

    // Each has its own taste.
    const int FishPerParrot = 2;

    int wanted;
    int fed;
    Question? counting;
    float held;
    Routine? bite;
    bool isByHand;
    bool goesByItself;
    bool isExplained;

    // The first fish needs no counting.
    protected override float TimeToThink => fed > 0 ? Patience.Reading : Patience.Thinking;

    /// <summary>It is answered with the last fish, and heard and seen only then.</summary>
    public override Question? AskedNow => counting ?? base.AskedNow;

    // There are just as many fish as are wanted.
    bool IsPractice => Lesson.Game.GameFunction.Equals("P");

    bool IsEating => bite is { IsOver: false };

    bool HasEnough => tray.Count >= wanted;

    // Then nobody can miscount any more.
    bool IsExact => IsPractice || Misses >= MissesBeforeLeavingOne;

    Story Feed(Question question)
    {
        (wanted, isExplained) = (question.Parts.Count, false);
        var voice = question.Wanted.Audio == null ? question.Parts[^1] : question.Wanted;
        sign.Show(voice);
        while (true)
        {
            Polly.Ask(voice);
            // Whoever was called away goes on from there.
            if (tray.Count > 0 && !HasEnough)
            {
                yield return Wait.While(() => Polly.IsAsking);
                yield return Wait.For(tray.CountTo(tray.Count));
            }
            (fed, counting, bite) = (tray.Count, question, null);
            yield return Wait.For(HangUp((IsExact ? wanted : CountTray.Most) - fed));
            if (Misses == MissesBeforePointing)
                Glow();
            yield return Offer(StartRoutine(Eating()), Swing, Help);

            yield return Wait.For(Count());
            if (tray.Count == wanted)
                break;
            Miss();
            yield return Wait.For(TryAgain());
        }
        yield return Wait.For(Rejoice(voice));
    }

    void DropFish()
    {
        line.ForEach(fish => fish.Drop().Then(fish.Object.Destroy));
        line.Clear();
    }

    Story HangUp(int count)
    {
        Sounds.ObjectScale.Play();
        var places = Ice.Places.ToList();
        places.Shuffle();
        foreach (var place in places.Take(count))
        {
            var fish = Put("Fish", new Fish(FishPerParrot * Choice + Chance.Range(0, FishPerParrot)), place);
            fish.BelongsTo(Polly);
            fish.Offered += Taste;
            fish.Carried += Follow;
            fish.LetGo += LookUp;
            fish.Grow();
            line.Add(fish);
            yield return Wait.Seconds(0.05f);
        }
    }

    // A child that has not begun has all the time in the world. Who has begun and stops has said how many it thinks.
    Story Eating()
    {
        (held, isByHand) = (0, false);
        line.ForEach(fish => fish.Role = CueRole.Wanted);
        var stopping = StartRoutine(UntilItStops());
        yield return Wait.Any(Wait.Until(() => line.Count == 0 && !IsEating), stopping);
        stopping.Stop();
        if (isByHand || IsExact)
            yield return Wait.For(FeedTheRest());
    }

    // Who practises cannot miscount, and may rest for as long as it likes.
    Story UntilItStops()
    {
        var pointing = 0f;
        for (var quiet = 0f; quiet < PauseNow || (IsPractice && !isByHand); )
        {
            yield return Wait.Frame;
            pointing += Clock.Delta;
            if (bite == null && !HasEnough || IsEating || line.Exists(fish => fish.Dragged))
                (quiet, pointing) = (0, HasEnough ? pointing : 0);
            // A finger that counts what is there has not finished. One that never rests is not waited for.
            else if (Input.IsPressed && pointing < LongestPointing)
                quiet = 0;
            else if (!Guide.IsSpeaking && !Hand.IsShowing)
                quiet += Clock.Delta;
        }
    }

    // Where nobody is there, what the hand has begun goes on by itself; and who has miscounted three times may watch.
    Story FeedTheRest()
    {
        goesByItself = Guide.LetsWatch = true;
        while (!HasEnough && line is [var next, ..])
        {
            Sounds.FishMove.Play();
            yield return next.FlyTo(Polly);
            yield return Wait.While(() => IsEating);
        }
        goesByItself = Guide.LetsWatch = false;
    }

    // Whoever has not given enough may still be counting.
    float PauseNow => isByHand ? Pause : Math.Max(HasEnough ? Pause : TimeToThink, SlowHands * held);

    void Taste(Treat fish)
    {
        if (!goesByItself)
        {
            isByHand = DoneBy == Doer.Hand;
            Hit();
        }
        Note(Feeding(++fed));
        if (IsExact && fed == wanted)
            Right();
        bite = StartRoutine(Eat((Fish)fish, before: bite));
        if (fed >= wanted)
            line.ForEach(static left => left.Role = CueRole.Toy);
    }

    Story Eat(Fish fish, Routine? before)
    {
        line.Remove(fish);
        // While its beak is still full, the next one waits in front of it.
        if (before != null)
            yield return before;
        if (fish.Flight is { } flight)
            yield return flight;
        Sounds.PollyEating.Play();
        Polly.Play("munch");
        yield return fish.VanishInto(Polly);
        fish.Object.Destroy();
        Sounds.FruitEaten.Play();
        Polly.Swallow();
        // What there is to do is heard to its end, and so is each number.
        if (tray.Count == 0)
            yield return Guide.Finishes();
        yield return Wait.While(AudioHandler.IsCurriculumPlaying);
        yield return tray.ShowNext(fish.OnTray);
    }

    string Feeding(int fish) => $"Fish {fish} of {Done.Count}";

    void Follow(Treat carried)
    {
        if (!Polly.IsDoing("gape"))
        {
            Polly.Welcome();
            held = 0;
            line.ForEach(fish => fish.Dim(fish != carried));
        }
        held += Clock.Delta;
        Polly.LookAt(carried.Object.Position.AsVector2());
    }

    void LookUp()
    {
        Polly.LookAhead();
        Polly.Play("idle");
        line.ForEach(fish => fish.Dim(false));
    }

    void Glow()
    {
        Sounds.SFX_Glow.Play();
        foreach (var fish in line.Take(wanted))
            fish.Glow();
    }

    Beat Swing()
    {
        Sounds.ObjectScaleTwice.Play();
        Sounds.PollyWave.Play();
        line.ForEach(fish => fish.Swing());
        return Polly.Play("ask");
    }

    // Who has never fed it is told how, and sees it, too.
    protected override Beat? ShowTask() =>
        IsChosen && fed == 0 && Done.Count == 0 ? StartRoutine(ShowWay()) : base.ShowTask();

    Story ShowWay()
    {
        yield return Guide.Say(Moment.Again);
        if (fed > 0 || Input.IsPressed || line.Count == 0)
            yield break;
        OnHinted();
        yield return ShowFeeding(line[0]);
        Hand.Hide();
    }

    // A new number is heard with the fish. Whoever asks again only wants to hear the number.
    void Explain()
    {
        sign.Swell();
        if (!isExplained)
            Sounds.FishPlease.Play();
        isExplained = true;
    }

    // With enough in its stomach, it only looks at what it has had.
    Beat Help()
    {
        if (!HasEnough && line.Count > 0 && !isByHand)
        {
            // Who has begun may have finished: only the child knows.
            Hand.Acts &= IsExact || tray.Count == 0;
            return ShowFeeding(line[0]);
        }
        Polly.LookAt(tray.Object.Position.AsVector2());
        return Polly.Play("wonder");
    }
}
