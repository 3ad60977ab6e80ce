using Corvanta.Look.Strokes;
using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>A door is shut. What a child writes on its stones opens it.</summary>
public abstract partial class DoorGame : MiniGame
{
    const int TapTimeoutAmount = 3;

    // After a dozen, a small hand is tired.
    const int MostLetters = 12;

    readonly Dressing dressing;
    readonly List<Stone> stones = [];
    Stone? chosen;
    Routine? hearing;
    int idleTaps;

    private protected DoorGame(Dressing dressing, string look)
        : base(new AudioDB<Sounds>(look), dressing.Paper) => this.dressing = dressing;

    internal IReadOnlyList<Stone> Stones => stones;

    protected override IEnumerable<Asset> Needs =>
        [dressing.Sheet, dressing.Host.Puppet, SlatePaper.Sheet, TracingDots.Sheet];

    IEnumerable<Stone> Asleep => stones.Where(stone => !stone.IsAwake);

    protected override void Cast()
    {
        dressing.Furnish(Object);
        Put("Host", dressing.Host, dressing.HostPlace).Sized(dressing.HostSize);
        dressing.Raise(Dressing.HostOrder);
        dressing.Host.With(new Tappable { Tapped = { () => Sounds.SFX_Tap.Play(), dressing.Tickle } });
        dressing.Speaks += Explain;
        Put("Dark", dark);
        Put("Slate", slate, SlateBelow);
        if (dressing.HasCrayons)
            slate.AddCrayons();
        slate.Puzzled += (reading, wanted) => StartRoutine(Help(reading, wanted));
        slate.Busy += LeaveToWriter;
        // Who has a number to write over need not count any more.
        Guide.Add(Moment.Miss, "MissWithDots", () => MissesNow > 1, isAlone: true);
    }

    public override IEnumerable<Question> Taught => stones.Select(stone => stone.Question);

    protected override float TimeToThink => Patience.Reading;

    // Half after one miss, 0.3 after two, and nothing for what the hand has written.
    protected override float? Share(Question question) =>
        MathF.Round(StepsByChild / (float)(LettersOf(question) + Misses), 1);

    protected override void Learn(Lesson lesson)
    {
        // The reader prepares its patterns once.
        Workers.Run(() => Handwriting.Knows("a")).Forget();
        dressing.Colours.Take(lesson.Colours);
        dressing.IsFromPicture = lesson.Game.Stage == "G";
        var known = lesson.Questions.Where(CanBeWritten).ToList();
        while (known.Sum(LettersOf) > MostLetters)
        {
            Log.Info(
                $"\"{known[^1].Wanted.Text}\" would be more than {MostLetters} letters to write, and is left out."
            );
            known.RemoveAt(known.Count - 1);
        }
        foreach (var (i, question) in known.Index())
        {
            var (at, angle) = dressing.PlaceOf(i, known.Count);
            var stone = Put("Stone", new Stone(question, i, dressing), at);
            stone.Object.LocalAngle = angle;
            stone.Chosen += Choose;
            stones.Add(stone);
        }
        lettersLeft = known.Sum(LettersOf);
        foreach (var stone in stones)
        {
            if (Done.Contains(stone.Question))
                stone.StayAwake();
            else
                dressing.Dress(stone);
            for (var letter = 0; letter < WrittenOf(stone.Question); letter++)
                dressing.Receive(Recall(DeedOf(stone.Question, letter)), --lettersLeft);
        }
    }

    protected override Story Play()
    {
        Sounds.Audio_EnchantedValley.Play();
        yield return Enter();
        yield return Wait.For(dressing.Arrive());
        dressing.Host.Play(dressing.Greeting);
        // Whoever was called away from a word goes on with it.
        chosen ??= Asleep.FirstOrDefault(stone => stone.Question == LeftOpen);
        if (Done is [] && chosen == null)
            yield return Wait.For(Welcome());
        while (Asleep.Any())
        {
            if (chosen == null)
                yield return Wait.For(AskForStone());
            var stone = chosen ?? Asleep.First();
            chosen = null;
            yield return Wait.For(Write(stone));
        }
        using (InputController.Disabled)
            yield return Wait.For(dressing.Celebrate(stones));
        yield return Encore.IsOver(dressing.PlayOn(stones));
        Finish();
    }

    Story Welcome()
    {
        // Who taps a stone at once has understood.
        yield return Wait.Any(Say(Sounds.Dialogue_FairyIntro), Wait.Until(() => chosen != null));
        if (!dressing.InvitesToTap)
            yield break;
        Guide.Note(Moment.Task);
        Guide.Note(Moment.First);
    }

    Story AskForStone()
    {
        if (stones.Count(stone => stone.IsAwake) == 1 && dressing.Reminder is { } reminder)
            Say(reminder);
        Guide.Phase = Moment.First;
        yield return Offer(
            Wait.Any([.. Asleep.Select(stone => stone.Tap()), Wait.Until(() => chosen != null)]),
            () => StartRoutine(CallOut()),
            () => Hand.Tap(Asleep.First())
        );
    }

    void LeaveToWriter(bool isBusy)
    {
        Guide.IsHeldBack = isBusy;
        if (isBusy)
            FallSilent();
    }

    int LettersOf(Question question) => StepsOf(question).Count;

    // The letters of a word come one after the other.
    int WrittenOf(Question question) =>
        Done.Contains(question)
            ? LettersOf(question)
            : Enumerable.Range(0, LettersOf(question)).Count(i => HasDone(DeedOf(question, i)));

    static string DeedOf(Question question, int letter) => $"{question.Wanted.Text} {letter}";

    bool CanBeWritten(Question question)
    {
        var (text, steps) = (question.Wanted.Text, StepsOf(question));
        var isKnown = steps.Count > 0 && steps.TrueForAll(step => Handwriting.Knows(step.Text));
        if (!isKnown)
            Log.Info($"Nobody knows how \"{text}\" is written, and it is left out.");
        return isKnown;
    }

    void Choose(Stone stone)
    {
        if (stone.IsAwake)
        {
            // Of ten quick taps, the others are called by the last.
            hearing?.Stop();
            hearing = StartRoutine(Hear(stone));
        }
        else if (!slate.IsOpen)
            (chosen, idleTaps, dressing.IsHurried) = (stone, 0, true);
    }

    // And then those that still sleep.
    Story Hear(Stone stone)
    {
        yield return stone.Say();
        if (!slate.IsOpen)
            yield return Wait.For(CallOut());
    }

    // For a child that keeps touching door and fairy, a stone comes by itself.
    void Explain(Sounds line)
    {
        if (!Asleep.Any() || !Guide.HasSaid(Moment.First))
            return;
        // Ten quick taps are one, what is being said is heard to its end, and who writes is left alone.
        if (Guide.IsSpeaking || Guide.IsHeldBack || Ducking.IsAnyoneHeard())
            return;
        if (slate.IsOpen)
        {
            if (Guide.MayAnswer)
                Guide.Say(Moment.Task);
        }
        else if (++idleTaps % TapTimeoutAmount == 0)
            chosen = Asleep.First();
        else
        {
            // Whoever has heard that is told in other words.
            if (explained.Add(line))
                Say(line);
            else
                Guide.Say(Moment.First);
            StartRoutine(CallOut());
        }
    }

    Story CallOut()
    {
        foreach (var stone in Asleep.ToList())
            yield return stone.CallOut();
    }
}
