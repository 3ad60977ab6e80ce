using Sounds = Corvanta.Dovodizudud.RoboRepeat.RoboRepeatAudioDB.Clips;

namespace Corvanta.Dovodizudud.RoboRepeat;

// From the first one on the platform to the moment when two ride away.
public abstract partial class RepeatGame
{
    const int MostEchoes = 3;
    const float Smaller = 1.22f;

    // What is taught by listening is read, too, once both have spoken.
    bool ShowsTexts => Lesson.Game.Subject.Contains("listening", StringComparison.OrdinalIgnoreCase);

    Chatterer First => sides[0].Placed!;

    Chatterer Second => sides[1].Placed!;

    Story FindTwins()
    {
        if (Array.TrueForAll(sides, side => side.Chatterers.Count == 1))
            StartRoutine(FollowTwin());
        while (true)
        {
            yield return Wait.Until(() => Array.TrueForAll(sides, side => side.Placed is { IsSettled: true }));
            using (InputController.Disabled)
            {
                yield return Wait.For(Compare());
                if (First.SaysTheSameAs(Second))
                    yield break;
                yield return Wait.For(PartAgain());
            }
        }
    }

    // The last two have nobody else: as soon as one stands there, the other comes by itself.
    Story FollowTwin()
    {
        yield return Wait.Until(() => Array.Exists(sides, side => side.Placed is { IsSettled: true }));
        yield return Wait.Seconds(0.3f);
        if (Array.Find(sides, side => side.Placed == null) is { } late)
            late.Chatterers[0].Come();
    }

    Story Compare()
    {
        foreach (var each in new[] { First, Second })
        {
            if (ShowsTexts)
                each.ShowText(true);
            yield return each.Speak();
            yield return Wait.Seconds(0.3f);
        }
    }

    // The later one goes back, and the other says once more what it is looking for.
    Story PartAgain()
    {
        var (wrong, waiting) = First.SettledAt > Second.SettledAt ? (First, Second) : (Second, First);
        Sounds.SFX_Incorrect.Play();
        yield return Wait.All(wrong.Play("wonder"), waiting.Play("wonder"));
        Miss();
        Sounds.Robo_Repeat_CartoonFallFast.Play();
        wrong.ShowText(false);
        yield return wrong.Punch(new Vector2(-0.5f, 0), 0.8f, vibrato: 12);
        Sounds.SFX_Flyback.Play();
        yield return wrong.GoHome();
        Sounds.SFX_FadeIn.Play();
        yield return Guide.Finishes();
        yield return waiting.Speak();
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

    Story RideAway()
    {
        using var closed = InputController.Disabled;
        Chatterer[] twins = [First, Second];
        if (Misses >= MissesBeforeLeavingOne)
            Sounds.SFX_WipeDown.Play();
        Array.ForEach(sides, side => side.CallBack());
        (First.HasSecondSound ? Sounds.SFX_Correct2 : Sounds.SFX_Correct).Play();
        dressing.LightLamp();
        yield return Wait.All([.. twins.Select(twin => twin.Play("glad"))]);

        // Now it may be read, too, whatever is taught.
        yield return Guide.Finishes();
        Array.ForEach(twins, twin => twin.ShowText(true));
        yield return Wait.All([.. twins.Select(twin => twin.Speak())]);
        Right(Taught.First(question => question.Wanted == First.Item || question.Wanted == Second.Item));
        var echo = StartRoutine(Echo(First.Item));
        guests.AddRange(twins.Select(twin => twin.AsGuest(dressing.PartyHabit)));
        trapezes.Add(Put("Trapeze", new Trapeze([.. twins.Select(twin => twin.AsGuest("idle"))])));
        trapezes[^1].Lower(Places.Trapeze(trapezes.Count - 1, Taught.Count()));
        yield return Wait.All(platform.Sink(twins), echo);
        Array.ForEach(sides, side => side.Forget());
    }

    // Whoever looks on repeats it as well, each pair in a smaller voice than the one before.
    Story Echo(StandardCurriculumData item)
    {
        var voice = 1f;
        foreach (var pair in trapezes.AsEnumerable().Reverse().Take(MostEchoes).ToList())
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
