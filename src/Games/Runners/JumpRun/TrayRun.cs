/*
 * Runs a game in which all wanted items are collected side by side in a hanging tray. Learn builds
 * the tray, Introduce lowers it and starts the clock, and SendOut picks what comes along next. A
 * caught token reaches Keep, while PutAway credits an item by its text alone; both raise the
 * slot's Filled by Worth. Rarest reads that count to choose the next answer, and IsDone to see
 * whether the run is over.
 */
using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Everything in the tray is looked for at once. Each is caught four times, and half as often by a child that knows it.</summary>
[Habits(Habit.SetsOff, Habit.LeavesLying)]
public abstract class TrayRun : RunGame
{
    const float LongestRun = 180;

    // Words that are to be told apart do not run into each other.
    const float BetweenWords = 0.5f;

    readonly LandWithTray land;
    Tray tray = null!;
    double began;
    bool isLate;

    private protected TrayRun(LandWithTray land, string paper)
        : base(land, new MixedPlan(), paper) => this.land = land;

    private protected Tray Tray => tray;

    /// <summary>Any of them would do; it is the one that comes.</summary>
    public override Question? AskedNow =>
        base.AskedNow is { } first ? Agenda.FirstOrDefault(question => question.Wanted == Coming) ?? first : null;

    /// <summary>
    /// Keep sets isLate, nobody watches the clock in between: once LongestRun is over, the run
    /// still goes on until the next catch.
    /// </summary>
    private protected override bool IsDone => tray.Slots.All(slot => slot.IsFull) || isLate;

    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        tray = Put("Tray", new Tray(land, [.. lesson.Wanted], Pen), Course.Tray);
    }

    private protected override Story Introduce()
    {
        Sounds.TrayDown.Play();
        yield return tray.ComeDown();
        if (!HasBegun)
        {
            yield return Say(Sounds.IntroButton);
            yield return Wait.For(SayAll());
        }
        // Taken after the tray and the words, so the introduction does not count towards
        // LongestRun.
        began = Clock.Time;
    }

    private protected override Encounter SendOut(Kind kind)
    {
        if (kind == Kind.Hurdle)
            return PutHurdle();
        // The first question's others serve the whole run. If it has none, a planned Other falls
        // through and comes as an Answer.
        var others = Lesson.Questions[0].Others;
        if (kind == Kind.Other && others.Count > 0)
            return PutToken(Chance.Pick(others), Kind.Other);
        return PutToken(Rarest(), Kind.Answer);
    }

    private protected override void Keep(Token token, bool isKnown)
    {
        // Filled rises here and not in the callback, so Rarest and IsDone count the token whenever
        // that runs. The item must have a slot: SlotOf gives null for a wrong one.
        var slot = tray.SlotOf(token.Item);
        slot.Filled += Worth(isKnown);
        isLate = Clock.Time > began + LongestRun;
        Send(
            token,
            slot,
            () =>
            {
                Show(slot);
                slot.Pulse();
                if (slot.IsFull)
                    Sounds.ButtonFilled.Play();
            }
        );
    }

    private protected override void PutAway(string item, bool isKnown)
    {
        var slot = tray.Slots.First(slot => slot.Item.Text == item);
        slot.Filled += Worth(isKnown);
        Show(slot);
    }

    // In quarters.
    static int Worth(bool isKnown) => isKnown ? 2 : 1;

    void Show(Slot slot)
    {
        slot.Show();
        if (slot.IsFull)
            Rejoice();
    }

    /// <summary>One of them has been caught often enough.</summary>
    private protected virtual void Rejoice() { }

    private protected override Story Explain(Token token)
    {
        yield return Say(Sounds.WrongButton);
        yield return Wait.For(SayAll());
    }

    private protected override Beat Remind()
    {
        Sounds.TapOnMeTwice.Play();
        return Wait.All([.. tray.Slots.Select(slot => slot.Pulse())]);
    }

    Story SayAll()
    {
        foreach (var slot in tray.Slots)
        {
            yield return slot.Say();
            yield return Wait.Seconds(BetweenWords);
        }
    }

    // Nothing runs ahead of the others.
    Item Rarest()
    {
        // With Filled at 2, 1 and 1, least is 1 and chance decides between the last two.
        var least = tray.Slots.Min(slot => slot.Filled);
        return Chance.Pick(tray.Slots.Where(slot => slot.Filled == least).ToList()).Item;
    }
}
