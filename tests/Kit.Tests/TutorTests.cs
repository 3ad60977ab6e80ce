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

    /// <summary>Who looks for long and is then right has shown that it needs no help, and how long it takes.</summary>
    [Fact]
    public void Who_thinks_and_is_right_is_left_to_think_from_then_on()
    {
        for (var seed = 0; seed < Children; seed++)
        {
            var chance = new Random(seed);
            var tutor = new Tutor(new(), hints: 2, () => Patience.Thinking, Patience.Untouched);
            var thinking = 13 * chance.NextSingle();
            for (var round = 0; round < 4; round++)
            {
                for (var untouched = 0f; untouched < thinking; untouched += Step)
                {
                    tutor.Look(Step, new(IsShown: false, IsTold: false, IsBusy: false, untouched, IsGone: false));
                    if (tutor.IsDue)
                        tutor.Climb(_ =>
                            round == 0 ? "a sign" : throw new InvalidOperationException($"It thinks {thinking} s.")
                        );
                }
                tutor.Touch(round, isAnswer: true);
                tutor.Advance(isRight: true);
                tutor.End();
                tutor = tutor.Next(hints: 2, () => Patience.Thinking, Patience.Untouched, misses: 0);
            }

            // Nor is it told first what it has just done by itself.
            tutor.Look(Patience.LongestThinking, default);
            Assert.Equal(Aid.Stir, tutor.Climb(static aid => (object)aid));

            // Unless it goes on touching what leads nowhere.
            tutor = tutor.Next(hints: 2, () => Patience.Thinking, Patience.Untouched, misses: 0);
            while (!tutor.IsDue)
            {
                tutor.Touch("scenery", isAnswer: false);
                tutor.Look(Step, default);
            }
            Assert.Equal(Aid.Remind, tutor.Climb(static aid => (object)aid));
        }
    }

    [Fact]
    public void A_child_that_thinks_is_left_to_think_in_the_next_game_too_and_another_one_begins_anew()
    {
        var first = Begin();
        first.Look(12, default);
        first.Touch(this, isAnswer: true);
        first.Advance(isRight: true);

        // How this game goes it has not heard yet.
        Assert.Equal((false, Aid.Remind), (IsDueAfter(11, out var sign), sign));
        Guide.ForgetChild();
        Assert.True(IsDueAfter(11, out _));

        static Tutor Begin() => new(Pupil.Next(), hints: 2, static () => Patience.Thinking, Patience.Untouched);

        static bool IsDueAfter(float seconds, out object? sign)
        {
            var tutor = Begin();
            tutor.Look(seconds, default(Glance) with { Untouched = seconds });
            var isDue = tutor.IsDue;
            sign = tutor.Climb(static aid => (object)aid);
            return isDue;
        }
    }

    /// <summary>It touches, pulls, listens, errs and waits as it likes. It is one that gets nowhere, or only now and then.</summary>
    sealed class Child
    {
        // Of its own time, in which nobody speaks to it and nothing is shown.
        const float LongestWait = 90;
        const int TouchesOfTry = 6;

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
        static readonly object[] names = [.. Enumerable.Range(0, 12).Select(static number => $"{number}")];
        readonly Dictionary<object, int> known = [];
        readonly Dictionary<object, int> heard = [];
        readonly bool isChoice;
        readonly bool isAnswer;

        // Seconds until then.
        float nextTouch;
        float letsGo;
        float silence;
        float guideSilent;
        float showOver;
        float hintOver;

        // Seconds since then.
        float untouched;
        float sign;
        float way;
        float deed;

        int errors;
        int touches;
        int ways;
        bool isTrying;
        bool isGone;
        Aid shown;

        // Who would be right now.
        Doer doer = Doer.Hand;
        Doer next;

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
            isChoice = chance.Next(2) == 0;
            // Who compares several hears them as often as it likes.
            isAnswer = things == 1 && chance.Next(2) == 0;
            tutor = new Tutor(new(), hints, () => thinking, isTask ? Patience.Untouched : Patience.Favourite);
            // The task is still being said.
            silence = Any(0, 2, 6);
            nextTouch = NextPause();
        }

        bool IsActing => hintOver > 0 && shown == Aid.Deed;

        public string? Fault { get; private set; }

        public override string ToString() =>
            $"touches one of {things} things every {pause} s for {pull} s, hears it for {talk} s, watches it for {show} s, errs {errs:0%}, "
            + $"succeeds {succeeds:0%}, rests {rests:0%}, has {thinking} s to think and {hints} hints{(isTask ? "" : ", and chooses")}";

        public void Live()
        {
            (silence, guideSilent, showOver) = (silence - Step, guideSilent - Step, showOver - Step);
            deed += Step;
            if (hintOver > 0 && (hintOver -= Step) <= 0)
                EndHint();
            var wasTouching = letsGo > 0;
            letsGo -= Step;
            if (wasTouching && letsGo <= 0)
                LetGo();
            if (letsGo <= 0 && (nextTouch -= Step) <= 0)
                Touch();
            var isBusy = letsGo > 0 || guideSilent > 0;
            untouched = letsGo > 0 ? 0 : untouched + Step;
            tutor.Look(
                Step,
                new(IsShown: showOver > 0 || hintOver > 0, IsTold: silence > 0, isBusy, untouched, isGone)
            );
            if (!isBusy && showOver <= 0 && hintOver <= 0)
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
            (shown, hintOver) = (aid, aid is Aid.Hint or Aid.Deed ? 4 : 0);
            if (aid == Aid.Deed)
                (isGone, doer) = (isAlone, Doer.Hand);
            // Somebody has come back.
            if (aid == Aid.Doze)
            {
                (isGone, untouched) = (false, 0);
                tutor.Advance();
                GoOn();
            }
            return this;
        }

        void Touch()
        {
            (letsGo, nextTouch, silence, isGone, isTrying) = (pull, NextPause(), talk, false, true);
            touches++;
            object thing = names[chance.Next(things)];
            known[thing] = known.GetValueOrDefault(thing) + 1;
            // Who gets to know something is on its way.
            if (known[thing] < 3)
                way = 0;
            var isHinting = tutor.IsHinting;
            tutor.Touch(thing, isAnswer);
            if (isHinting && !tutor.IsHinting)
                Fault = "It chases away what it is shown.";
            heard[thing] = heard.GetValueOrDefault(thing) + (tutor.MayAnswer ? 1 : 0);
            if (heard[thing] > Patience.Remarks + 1 + deed / Patience.BetweenReminders)
                Fault = "It hears the same again and again.";
            doer = IsActing ? Doer.Hand : next;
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
                Succeed();
        }

        // What the hand does comes right most times.
        void EndHint()
        {
            if (shown == Aid.Deed && chance.Next(5) > 0)
                Succeed();
            else if (shown == Aid.Deed && deed > 4)
                next = Doer.ShownChild;
            else if (isChoice && tutor.IsLastHint)
            {
                next = Doer.ShownChild;
                tutor.Pupil.SeeWhich();
            }
            tutor.EndHint();
        }

        void Succeed()
        {
            if (tutor.Pupil.DoneBy != doer)
                Fault = $"What is done by {doer} is written down as done by {tutor.Pupil.DoneBy}.";
            tutor.Advance(isRight: true);
            // What the hand is doing is seen to its end.
            hintOver = IsActing ? hintOver : 0;
            next = Doer.Child;
            GoOn();
        }

        void GoOn()
        {
            (errors, touches, ways, way, sign, deed) = (0, 0, 0, 0, 0, 0);
            heard.Clear();
        }

        float NextPause() => chance.NextDouble() < rests ? 20 : pause * (0.5f + chance.NextSingle());

        float Any(params float[] all) => all[chance.Next(all.Length)];
    }
}
