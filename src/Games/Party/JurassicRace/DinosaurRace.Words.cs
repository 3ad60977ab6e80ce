using Sounds = Corvanta.Dovodizudud.JurassicRace.JurassicRaceAudioDB.Clips;

namespace Corvanta.Dovodizudud.JurassicRace;

// Tilda calls a word, and three rocks are in the way. The dinosaur leaps over the one that has it.
public sealed partial class DinosaurRace
{
    const float BetweenReadings = 1;
    const float BetweenSounds = 0.5f;
    const float UntilItGoesByItself = 5;
    const float LeapSpeed = 4.7f;
    const int MissesBeforeGlow = 2;
    const int MissesBeforeHelp = 3;

    readonly List<Rock> rocks = [];
    Question? asked;
    Routine? telling;
    bool isDecided;
    int misses;

    Rock RightRock => rocks.Find(rock => IsRight(rock) && rock.Lane == Own.Lane) ?? rocks.Find(IsRight)!;

    /// <summary>Blends are called sound by sound, and heard as a word only once they are found.</summary>
    bool IsSpelled => Lesson.Game.Competency.Contains("phoneme", StringComparison.OrdinalIgnoreCase);

    Story FindRock(Question question)
    {
        var isFirst = asked == null;
        (asked, misses, isDecided) = (question, 0, false);
        foreach (var (i, rival) in Rivals.Index())
            rival.Berth = Places.Runner - 2.2f - 1.9f * i;
        yield return FlyTilda(Places.Caller);
        Guide.IsHeldBack = false;
        yield return isFirst ? Guide.Say(Moment.Task) : Say(Sounds.Dialogues_AreYouReady);
        yield return Wait.For(Call());

        PutRocks(isFirst);
        telling = StartRoutine(CallAgain());
        Own.Released += Decide;
        Func<Beat> firstHint = isLed ? ShowRight : Own.Pulse;
        isLed = false;
        yield return Ask(StartRoutine(Seek()), firstHint, ShowRight);
        Own.Released -= Decide;
        (Own.Goal, Guide.IsHeldBack) = (null, true);
    }

    // While the rocks come closer.
    Story CallAgain()
    {
        yield return Wait.Seconds(BetweenReadings);
        yield return Wait.For(Call());
    }

    Routine ShowRight() => Show(RightRock.Lane);

    Story Call()
    {
        Sounds.SFX_AssistantListen.Play();
        tilda.Play("listen");
        if (IsSpelled && asked!.Parts.Count > 0)
            foreach (var sound in asked.Parts)
                yield return Wait.Seconds(sound.Audio.PlayCurriculum() + BetweenSounds);
        else
            yield return Wait.Seconds(asked!.Wanted.Audio.PlayCurriculum());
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
            rock.Touched += RepeatWord;
            rocks.Add(rock);
        }
    }

    void Decide() => isDecided = true;

    bool IsRight(Rock rock) => rock.Word.Text == asked!.Wanted.Text;

    Story Seek()
    {
        while (true)
        {
            yield return Wait.For(RunUp());
            var rock = rocks.Find(each => each.Lane == Own.Lane)!;
            if (IsRight(rock))
            {
                Analytics.QuestionInteracted();
                yield break;
            }
            using (InputController.Disabled)
                yield return Wait.For(Stumble(rock));
            isDecided = false;
            var before = Own.Lane;
            var patience = misses < MissesBeforeHelp ? float.PositiveInfinity : UntilItGoesByItself;
            yield return Wait.Any(Wait.Until(() => isDecided && Own.Lane != before), Wait.Seconds(patience));
            if (Own.Lane == before)
                yield return Own.TakeLane(RightRock.Lane, 0.6f);
        }
    }

    // While the child is looking there is time; once it has let go, there is none to lose.
    Story RunUp()
    {
        Own.Berth = Places.Runner;
        while (rocks[0].Object.Position.X - Own.Object.Position.X > Places.Nose + 0.12f)
        {
            Own.Goal = IsRight(rocks.Find(rock => rock.Lane == Own.Lane)!) ? null : lanes[RightRock.Lane];
            if (rocks[0].Object.Position.X < Places.Runner + Places.Nose)
                track.Jolt();
            else
                track.Pace = isDecided && !Own.IsHeld && !Guide.IsSpeaking ? Hurrying : Ambling;
            yield return Wait.Frame;
        }
        // Whoever has not decided yet hears the word to its end.
        var isListening = !isDecided && telling is { IsOver: false };
        InteractableObject.ResetCurrentObject();
        Own.LetGo();
        if (Guide.IsSpeaking || isListening)
            track.Jolt();
        if (isListening)
            yield return telling!;
        yield return Guide.Finishes();
    }

    Story Stumble(Rock rock)
    {
        (misses, stumbles) = (misses + 1, stumbles + 1);
        telling?.Stop();
        track.Jolt();
        Own.Breed.Squeak.Play();
        Particles.Burst(ParticleKind.Dust with { Burst = 18 }, rock.Object.Position.AsVector2() - 1.2f * Vector2.UnitX);
        rock.Jiggle();
        yield return Own.Recoil(1.9f);
        yield return rock.Read();
        rock.Dim();
        if (misses == 1)
        {
            Miss();
            yield return Guide.Finishes();
        }
        else
        {
            Analytics.QuestionInteracted();
            yield return Say(Sounds.Dialogues_ListenCarefully);
        }
        yield return Wait.For(Help());
        yield return Wait.For(Call());
    }

    Story Help()
    {
        if (misses < MissesBeforeGlow)
        {
            yield return FlyTilda(RightRock.Object.Position.AsVector2() + Places.BesideRock, 0.7f);
            tilda.FacesLeft = true;
            tilda.Play("point");
        }
        else if (misses < MissesBeforeHelp)
        {
            Sounds.SFX_ShowGlow.Play();
            RightRock.Shine();
        }
        else
        {
            Sounds.SFX_RocksExplode.Play();
            foreach (var other in rocks.Where(each => !IsRight(each)))
                other.Crumble();
        }
    }

    // Time is slow while it is in the air, and the volcano has seen it all.
    Story Leap()
    {
        using var closed = InputController.Disabled;
        telling?.Stop();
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
    }

    void Erupt()
    {
        volcano.PunchScale(new Vector2(-0.06f, 0.12f), 0.8f, vibrato: 5);
        Particles.Burst(ParticleKind.Confetti, Places.Crater);
    }
}
