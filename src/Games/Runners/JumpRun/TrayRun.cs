using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Everything in the tray is looked for at once. Each is caught four times.</summary>
public abstract class TrayRun : RunGame
{
    const float LongestRun = 180;

    readonly LandWithTray land;
    Tray tray = null!;
    double began;

    private protected TrayRun(LandWithTray land, string paper)
        : base(land, new MixedPlan(), paper) => this.land = land;

    private protected Tray Tray => tray;

    private protected override bool IsDone => tray.Slots.All(slot => slot.IsFull) || Clock.Time > began + LongestRun;

    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        tray = Put("Tray", new Tray(land, [.. lesson.Wanted], Pen), Course.Tray);
    }

    private protected override Story Introduce()
    {
        yield return Wait.For(Greet());
        Sounds.TrayDown.Play();
        yield return tray.ComeDown();
        yield return Say(Sounds.IntroButton);
        yield return Wait.For(SayAll());
        began = Clock.Time;
    }

    private protected override Encounter SendOut(Kind kind)
    {
        if (kind == Kind.Hurdle)
            return PutHurdle();
        var others = Lesson.Questions[0].Others;
        if (kind == Kind.Other && others.Count > 0)
            return PutToken(Chance.Pick(others), Kind.Other);
        return PutToken(Rarest(), Kind.Answer);
    }

    private protected override void Keep(Token token)
    {
        var slot = tray.SlotOf(token.Item);
        Send(
            token,
            slot,
            () =>
            {
                slot.Filled++;
                slot.Pulse();
                if (!slot.IsFull)
                    return;
                Sounds.ButtonFilled.Play();
                Rejoice();
            }
        );
    }

    /// <summary>One of them has been caught often enough.</summary>
    private protected virtual void Rejoice() { }

    private protected override Story GoOn()
    {
        if (tray.Slots.Sum(slot => LandWithTray.Quarters - slot.Filled) <= 2)
            yield return Flight;
    }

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
            yield return slot.Say();
    }

    // Nothing runs ahead of the others.
    Item Rarest()
    {
        var least = tray.Slots.Min(slot => slot.Filled);
        return Chance.Pick(tray.Slots.Where(slot => slot.Filled == least).ToList()).Item;
    }
}
