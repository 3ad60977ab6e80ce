using Sounds = Corvanta.Dovodizudud.RoboRepeat.RoboRepeatAudioDB.Clips;

namespace Corvanta.Dovodizudud.RoboRepeat;

// From the first one on the platform to the moment when two ride away.
public abstract partial class RepeatGame
{
    const int MostEchoes = 3;
    const float Smaller = 1.22f;
    const float ShortestWord = 0.5f;
    const float BetweenWords = 0.3f;

    // Once both have spoken it is read, too, unless the lesson is about sounds.
    bool ShowsTexts => Lesson.Game.Subject != "Hearing";

    Chatterer First => sides[0].Placed!;

    Chatterer Second => sides[1].Placed!;

    Story FindTwins()
    {
        yield return Wait.Until(() => Array.Exists(sides, IsTaken));
        // Now it is clear which two are meant.
        Begin(QuestionOf(Array.Find(sides, IsTaken)!.Placed!));
        if (DoneBy != Doer.Hand)
            OnTried();
        Advance();
        Routine? reminding = null;
        while (true)
        {
            yield return Wait.Until(() => Array.TrueForAll(sides, IsTaken));
            reminding?.Stop();
            var isPair = First.SaysTheSameAs(Second);
            if (isPair)
            {
                Hit();
                Right();
            }
            using (InputController.Disabled)
            {
                yield return Wait.For(Compare());
                if (isPair)
                    yield break;
                var waiting = First.SettledAt > Second.SettledAt ? Second : First;
                yield return Wait.For(PartAgain(waiting));
                reminding = StartRoutine(Remind(waiting));
            }
        }

        static bool IsTaken(Side side) => side.Placed is { IsSettled: true };
    }

    Story Compare()
    {
        foreach (var each in new[] { First, Second })
        {
            if (ShowsTexts)
                each.ShowText(true);
            each.Speak();
            yield return Wait.Seconds(Math.Max(ShortestWord, each.Item.Audio?.Length ?? 0) + BetweenWords);
        }
    }

    // The later one goes back.
    Story PartAgain(Chatterer waiting)
    {
        var wrong = waiting.Side.Other.Placed!;
        Sounds.SFX_Incorrect.Play();
        yield return Wait.All(wrong.Play("wonder"), waiting.Play("wonder"));
        Miss();
        Sounds.Robo_Repeat_CartoonFallFast.Play();
        wrong.ShowText(false);
        yield return wrong.Punch(new Vector2(-0.5f, 0), 0.8f, vibrato: 12);
        Sounds.SFX_Flyback.Play();
        yield return wrong.GoHome();
        Sounds.SFX_FadeIn.Play();
        wrong.Fade(true);
        var twin = wrong.Side.TwinOf(waiting);
        if (Misses < MissesBeforePointing)
            waiting.ShowText(false);
        else
            twin.Call(withText: ShowsTexts);
        if (Misses < MissesBeforeLeavingOne)
            yield break;
        Sounds.SFX_WipeUp.Play();
        Array.ForEach(sides, side => side.SendAway(except: twin));
    }

    // The other says once more what it is looking for, unless the child has gone on.
    Story Remind(Chatterer waiting)
    {
        var touched = Touched();
        yield return Wait.Any(touched, Guide.Finishes());
        if (!touched.IsOver)
            yield return waiting.Speak();
    }

    static Beat Touched()
    {
        var before = Input.Presses;
        return Wait.Until(() => Input.Presses > before);
    }

    // They are glad for as long as nobody goes on to the next.
    Story RideAway()
    {
        Chatterer[] twins = [First, Second];
        var touched = Touched();
        if (Misses >= MissesBeforeLeavingOne)
            Sounds.SFX_WipeDown.Play();
        Array.ForEach(sides, side => side.CallBack());
        (First.HasSecondSound ? Sounds.SFX_Correct2 : Sounds.SFX_Correct).Play();
        dressing.LightLamp();
        dressing.RingLamps();
        yield return Wait.Any(touched, Wait.All([.. twins.Select(twin => twin.Play("glad"))]));

        // Now it may be read, too, whatever is taught.
        Array.ForEach(twins, twin => twin.ShowText(true));
        if (!touched.IsOver)
            yield return Wait.Any(touched, Wait.All([.. twins.Select(twin => twin.Speak())]));
        if (!touched.IsOver)
            StartRoutine(Echo(First.Item, touched));
        HangUp(twins).Lower();
        yield return platform.Sink(twins);
        PraiseChild();
        Array.ForEach(sides, side => side.Forget());
    }

    // They look on from above, and come back for the party.
    Trapeze HangUp(IReadOnlyList<Chatterer> twins)
    {
        guests.AddRange(twins.Select(twin => twin.AsGuest(dressing.PartyHabit)));
        var pair = trapezes.Count;
        var trapeze = new Trapeze([.. twins.Select(twin => twin.AsGuest("idle"))], Places.HangsLow(pair));
        trapezes.Add(Put("Trapeze", trapeze, Places.Trapeze(pair, Taught.Count())));
        return trapezes[^1];
    }

    // Whoever looks on repeats it as well, each pair in a smaller voice than the one before.
    Story Echo(StandardCurriculumData item, Beat touched)
    {
        var voice = 1f;
        foreach (var pair in trapezes.AsEnumerable().Reverse().Take(MostEchoes).ToList())
            if (!touched.IsOver)
                yield return Wait.For(pair.Repeat(item.Audio, voice *= Smaller));
    }

    Story PulseAll()
    {
        foreach (var each in sides.Where(side => side.Placed == null).SelectMany(side => side.Waiting).ToList())
        {
            Sounds.SFX_ScaleUp.Play();
            yield return each.Pulse();
        }
    }

    // The hand carries one up, and leaves the rest to the child.
    Beat ShowOne()
    {
        var placed = sides.Select(side => side.Placed).FirstOrDefault(each => each != null);
        var shown = placed == null ? sides[0].Waiting.First() : placed.Side.Other.TwinOf(placed);
        return Hand.Drag(shown, shown.Side.Stand.Position.AsVector2());
    }
}
