using Sounds = Corvanta.Dovodizudud.JurassicRace.JurassicRaceAudioDB.Clips;

namespace Corvanta.Dovodizudud.JurassicRace;

// Tilda calls a word, and three rocks are in the way. The dinosaur leaps over the one that has it.
public sealed partial class DinosaurRace
{
    const string Stumbling = "Stumbles";
    const float BetweenReadings = 1;
    const float BetweenSounds = 0.5f;
    const float LeapSpeed = 4.7f;

    // Small hands let go on their way to another lane, and take it again.
    const float InNewLane = 1;

    // Who taps more of them tries them all, and has chosen none.
    const int MostRocks = 2;

    // From its nose to the rocks, while it waits for the child.
    const float Distance = 1.6f;

    readonly List<Rock> rocks = [];

    // Tapped for this word, since the child has last taken the dinosaur.
    readonly HashSet<Rock> tried = [];
    Question? asked;
    Routine? telling;
    bool isTaken;
    bool isDecided;

    Rock RightRock => rocks.Find(rock => IsRight(rock) && rock.Lane == Own.Lane) ?? rocks.Find(IsRight)!;

    /// <summary>What is in its way, unless it has been there before.</summary>
    Rock? NextRock => rocks.Find(rock => rock.Lane == Own.Lane && !rock.IsOut);

    /// <summary>Blends are called sound by sound, and heard as a word only once they are found.</summary>
    bool IsSpelled => Lesson.Game.Competency.Contains("phoneme", StringComparison.OrdinalIgnoreCase);

    Story FindRock(Question question)
    {
        var isFirst = asked == null;
        (asked, isTaken, isDecided) = (question, false, false);
        tried.Clear();
        foreach (var (i, rival) in Rivals.Index())
            rival.Berth = Places.Runner - 3.4f - 1.4f * i;
        yield return FlyTilda(Places.Caller);
        dark.ShowDarkBackground();
        Guide.IsHeldBack = false;
        yield return isFirst ? Guide.Say(Moment.Task) : Say(Sounds.Dialogues_AreYouReady);
        yield return Wait.For(Call());
        dark.HideDarkBackground();

        PutRocks(isFirst);
        telling = StartRoutine(CallAgain());
        Own.ForgetPush();
        Own.Released += Decide;
        Own.Role = CueRole.Wanted;
        // Tapped after it, a rock has it come, if that is right, and a lane in any case.
        Own.OtherPlaces = [.. rocks.Select(rock => rock.Object), .. lanes];
        Own.RightPlaces = [.. rocks.FindAll(IsRight).Select(rock => rock.Object)];
        StartRoutine(Seek());
        yield return Offer(question.Wanted, rocks, Own.Pulse, () => Push(RightRock.Lane));
        Own.Released -= Decide;
        (Own.Goal, Own.Role, Own.OtherPlaces, Own.RightPlaces) = (null, CueRole.Toy, [], null);
    }

    // While the rocks come closer.
    Story CallAgain()
    {
        yield return Wait.Seconds(BetweenReadings);
        if (!isDecided)
            yield return Wait.For(Call());
    }

    Story Call()
    {
        // Nobody talks between two sounds of a word.
        Guide.IsHeldBack = true;
        Sounds.SFX_AssistantListen.Play();
        tilda.Play("listen");
        if (IsSpelled && asked!.Parts.Count > 0)
            foreach (var sound in asked.Parts.TakeWhile(_ => !isDecided))
                yield return Wait.Seconds(sound.Audio.PlayCurriculum() + BetweenSounds);
        else
            yield return Wait.Seconds(asked!.Wanted.Audio.PlayCurriculum());
        Guide.IsHeldBack = false;
        Sounds.SFX_WingDown.Play();
        tilda.Play("idle");
    }

    void RepeatWord()
    {
        if (asked == null || rocks.Count == 0 || telling is { IsOver: false })
            tilda.Play("cheer");
        else
            telling = StartRoutine(Call());
    }

    // At first, the dinosaur has to be pushed.
    void PutRocks(bool isFirst)
    {
        Sounds.SFX_WordSlideIn.Play();
        var free = GameUtils.ShuffleList(Enumerable.Range(0, Places.Lanes.Length));
        if (isFirst)
            free = [.. free.OrderBy(lane => lane == Own.Lane)];
        var others = asked!.Others.Count > 0 ? asked.Others : [asked.Wanted];
        foreach (var (i, lane) in free.Index())
        {
            var word = i == 0 ? asked.Wanted : others[i % others.Count];
            var rock = track.Mark("Rock", Places.Ahead, Places.Lanes[lane]).Add(new Rock(word, lane, colours));
            rock.Touched += () => Send(rock);
            rocks.Add(rock);
        }
    }

    // Where the dinosaur stands right already, nobody need move it: its rock is tapped after it, or once more.
    void Send(Rock rock)
    {
        var isMeant = !tried.Add(rock) || isTaken;
        isDecided |= isMeant && tried.Count <= MostRocks && rock.Lane == Own.Lane && IsRight(rock);
        if (!isDecided)
            RepeatWord();
    }

    void TakeOwn()
    {
        isTaken = true;
        tried.Clear();
    }

    // Who has only touched it hears the word again, wherever it stands.
    void Decide()
    {
        isDecided |= Own.IsPushed;
        if (!isDecided)
            RepeatWord();
    }

    bool IsRight(Rock rock) => rock.Means.Text == asked!.Wanted.Text;

    Story Seek()
    {
        Own.Berth = Places.Runner;
        while (true)
        {
            yield return Wait.For(RunUp());
            var rock = NextRock!;
            if (Judge(rock))
                yield break;
            using (InputController.Disabled)
                yield return Wait.For(Stumble(rock));
            // Who knows better already need not hear it all.
            var telling = StartRoutine(Tell(rock));
            yield return Wait.Any(telling, Wait.Until(() => Own.IsHeld));
            telling.Stop();
            FallSilent();
            (isDecided, Guide.IsHeldBack) = (false, false);
        }
    }

    // It is in no hurry until the child has let go of it, in whichever lane.
    Story RunUp()
    {
        // In a lane that was tried before there is nothing to run into.
        while (
            rocks[0].Object.Position.X - Own.Object.Position.X is var ahead
            && (ahead > Places.Nose + 0.12f || NextRock == null)
        )
        {
            Own.Goal =
                Own.Lane != RightRock.Lane ? lanes[RightRock.Lane]
                : isDecided ? null
                : RightRock.Object;
            if (isDecided && !Own.IsHeld && NextRock != null && Clock.Time > Own.ShiftedAt + InNewLane)
                (track.Pace, Own.Berth) = (Hurrying, Places.Runner);
            else if (ahead > Places.Nose + Distance)
                track.Pace = Ambling;
            else
                track.Jolt();
            yield return Wait.Frame;
        }
        track.Jolt();
        // Out of the child's hand it would go back to where it was taken from.
        var lane = Own.Lane;
        InteractableObject.ResetCurrentObject();
        Own.TakeLane(lane);
        Own.LetGo();
    }

    Story Stumble(Rock rock)
    {
        Keep(Stumbling, $"{++stumbles}");
        if (Misses > 1)
            Guide.Note(Moment.Miss);
        Own.Breed.Squeak.Play();
        Particles.Burst(ParticleKind.Dust with { Burst = 18 }, rock.Object.Position.AsVector2() - 1.2f * Vector2.UnitX);
        rock.Jiggle();
        rock.Dim();
        yield return Own.Recoil(1.4f);
    }

    Story Tell(Rock rock)
    {
        yield return Guide.Finishes();
        yield return rock.Read();
        yield return Wait.For(PointOut());
        if (Misses > 1)
            yield return Say(Sounds.Dialogues_ListenCarefully);
        isDecided = false;
        yield return Wait.For(Call());
    }

    Story PointOut()
    {
        if (RightRock.Help == Help.None)
        {
            yield return FlyTilda(RightRock.Object.Position.AsVector2() + Places.BesideRock, 0.7f);
            tilda.FacesLeft = true;
            tilda.Play("point");
            yield break;
        }
        Sounds.SFX_ShowGlow.Play();
        RightRock.Shine();
        foreach (var other in rocks.Where(each => each.Help == Help.StepBack && each.Object.IsOn))
        {
            Sounds.SFX_RocksExplode.Play();
            other.Crumble();
        }
    }

    // Time is slow while it is in the air, and the volcano has seen it all.
    Story Leap()
    {
        using var closed = InputController.Disabled;
        yield return Wait.While(() => telling is { IsOver: false });
        var rock = RightRock;
        Own.TakeLane(rock.Lane, 0.1f);
        Sounds.SFX_Push.Play();
        Sounds.SFX_DinoJump.Play();
        track.Jolt(LeapSpeed);
        var leap = Own.Play("leap");
        rock.Read();
        foreach (var other in rocks.Where(each => each != rock))
            other.Crumble();
        yield return Wait.Seconds(0.45f);
        Sounds.SFX_Correct.Play();
        Erupt();
        foreach (var rival in Rivals)
            rival.Play("hop");
        yield return leap;

        Sounds.SFX_RockMove.Play();
        Particles.Burst(ParticleKind.Dust with { Burst = 16 }, Own.Object.Position.AsVector2());
        rocks.ForEach(each => each.Object.DestroyAfter(3));
        rocks.Clear();
        SendTildaAway();
        Guide.Praise();
        Guide.IsHeldBack = true;
    }

    void Erupt()
    {
        volcano.PunchScale(new Vector2(-0.06f, 0.12f), 0.8f, vibrato: 5);
        Particles.Burst(ParticleKind.Confetti, Places.Crater);
    }
}
