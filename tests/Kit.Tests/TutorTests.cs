namespace Corvanta.Kit.Tests;

/// <summary>What holds for every child, whatever it does. Thousands of them, each with habits of its own, play for five minutes.</summary>
public sealed class TutorTests : IDisposable
{
    const int Children = 20_000;
    const float Step = 0.25f;

    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void Every_child_is_shown_the_way_and_none_loses_its_turn()
    {
        var faults = new Dictionary<string, string>();
        for (var seed = 0; seed < Children; seed++)
        {
            var child = new Child(new Random(seed));
            for (var time = 0f; time < 300 && child.Fault == null; time += Step)
                child.Live();
            if (child.Fault is { } fault)
                faults.TryAdd(fault, $"{fault} Child {seed} {child}.");
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults.Values));
    }

    /// <summary>It touches, pulls, listens, errs and waits as it likes. It is one that gets nowhere, or only now and then.</summary>
    sealed class Child
    {
        // Of its own time, in which nobody speaks to it and nothing is shown.
        const float LongestWait = 90;
        const int TouchesOfTry = 8;

        readonly Random chance;
        readonly Tutor tutor;
        readonly int hints;
        readonly float thinking;
        readonly bool isTask;
        readonly float pause;
        readonly float pull;
        readonly float talk;
        readonly float show;
        readonly float errs;
        readonly float succeeds;
        readonly float rests;
        readonly int things;
        readonly Dictionary<object, int> known = [];

        // Seconds until then.
        float nextTouch;
        float letsGo;
        float silence;
        float guideSilent;
        float showOver;

        // Seconds since then.
        float untouched;
        float sign;
        float way;

        int errors;
        int touches;
        int ways;
        bool isTrying;
        bool isGone;

        public Child(Random chance)
        {
            this.chance = chance;
            (hints, things, isTask) = (chance.Next(1, 4), chance.Next(1, 12), chance.Next(5) > 0);
            thinking = Any(Patience.Thinking, Patience.Reading);
            pause = Any(0.1f, 0.5f, 1, 1.5f, 3, 5, 8, 15, 40, 1000);
            pull = Any(0.1f, 0.1f, 0.5f, 2);
            talk = Any(0, 0, 1, 2, 4);
            show = Any(0, 0, 0, 2, 4);
            errs = Any(0, 0, 0.1f, 0.5f, 1);
            succeeds = Any(0, 0, 0, 0.1f);
            rests = Any(0, 0, 0.05f);
            tutor = new Tutor(new(), hints, () => thinking, isTask ? Patience.Untouched : Patience.Favourite);
            // The task is still being said.
            silence = Any(0, 2, 6);
            nextTouch = NextPause();
        }

        public string? Fault { get; private set; }

        public override string ToString() =>
            $"touches one of {things} things every {pause} s for {pull} s, hears it for {talk} s, watches it for {show} s, errs {errs:0%}, "
            + $"succeeds {succeeds:0%}, rests {rests:0%}, has {thinking} s to think and {hints} hints{(isTask ? "" : ", and chooses")}";

        public void Live()
        {
            (silence, guideSilent, showOver) = (silence - Step, guideSilent - Step, showOver - Step);
            var wasTouching = letsGo > 0;
            letsGo -= Step;
            if (wasTouching && letsGo <= 0)
                LetGo();
            if (letsGo <= 0 && (nextTouch -= Step) <= 0)
                Touch();
            var isBusy = letsGo > 0 || guideSilent > 0;
            untouched = letsGo > 0 ? 0 : untouched + Step;
            tutor.Look(Step, new(IsShown: showOver > 0, IsTold: silence > 0, isBusy, untouched, isGone));
            if (!isBusy && showOver <= 0)
                (sign, way) = (sign + Step, way + Step);
            if (way > LongestWait && (ways == 0 || isTrying))
                Fault = "Nobody shows it the way.";
            if (!tutor.IsDue)
                return;
            if (letsGo > 0)
                Fault = "It is interrupted.";
            tutor.Climb(Take);
        }

        object? Take(Aid aid)
        {
            // There may be nothing to say.
            if (aid is Aid.Remind or Aid.Repeat && chance.Next(4) == 0)
                return null;
            var isAlone = untouched >= Patience.Untouched;
            if (aid < Aid.Deed && errors < 2 && touches < TouchesOfTry && sign < thinking)
                Fault = "It has no time to think.";
            if (aid == Aid.Deed && !isAlone && (!isTask || ways == 0 || errors + touches < 3))
                Fault = "The hand does what the child could do.";
            if (aid == Aid.Deed && isGone)
                Fault = "The hand does a second step for nobody.";
            if (aid == Aid.Hint && tutor.Hint == hints - 1)
                (way, ways, isTrying) = (0, ways + 1, false);
            sign = 0;
            guideSilent = aid == Aid.Remind ? 3 : 0;
            silence = aid == Aid.Repeat ? 1 : silence;
            showOver = aid is Aid.Hint or Aid.Deed ? 4 : 0;
            if (aid < Aid.Deed)
                return this;
            // It is done, or somebody has come back.
            (isGone, untouched) = (aid == Aid.Deed && isAlone, 0);
            GoOn();
            return this;
        }

        void Touch()
        {
            (letsGo, nextTouch, silence, isGone, isTrying) = (pull, NextPause(), talk, false, true);
            touches++;
            object thing = chance.Next(things);
            known[thing] = known.GetValueOrDefault(thing) + 1;
            // Who gets to know something is on its way.
            if (known[thing] < 3)
                way = 0;
            tutor.Touch(thing);
            showOver = showOver > 0 ? showOver : show;
        }

        void LetGo()
        {
            if (chance.NextDouble() < errs)
            {
                errors++;
                tutor.Miss();
            }
            else if (chance.NextDouble() < succeeds)
                GoOn();
        }

        void GoOn()
        {
            tutor.Advance(isRight: true);
            (errors, touches, ways, way, sign) = (0, 0, 0, 0, 0);
        }

        float NextPause() => chance.NextDouble() < rests ? 20 : pause * (0.5f + chance.NextSingle());

        float Any(params float[] all) => all[chance.Next(all.Length)];
    }
}
