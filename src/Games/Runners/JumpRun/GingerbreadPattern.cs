using Item = Corvanta.Dovodizudud.StandardCurriculumData;
using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Four parcels are caught one after another, as the tray shows them, three times over.</summary>
[Scene("Gingerbread Pattern"), NeedsLesson]
public sealed class GingerbreadPattern() : RunGame(new ShoppingStreet(), new SequencePlan(Length), Colour.Rose)
{
    const int Length = 4;
    const int Rounds = 3;

    Tray tray = null!;
    int caught;
    bool isPraised;

    private protected override bool IsDone => caught == tray.Slots.Count * Rounds;

    Slot Wanted => tray.Slots[caught % tray.Slots.Count];

    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        tray = Put("Tray", new Tray(Land, [.. lesson.Wanted.Take(Length)], Pen), Course.Tray);
    }

    private protected override Story Introduce()
    {
        Runner.Play("beckon");
        yield return Say(Sounds.GM_Intro);
        Sounds.TrayDown.Play();
        yield return tray.ComeDown();
        yield return Say(Sounds.IntroButton);
        foreach (var slot in tray.Slots)
        {
            slot.Glows = true;
            Sounds.TapOnMeSingle.Play();
            yield return slot.Say();
            slot.Glows = false;
        }
        Wanted.Glows = true;
    }

    private protected override Encounter Bring(Kind kind)
    {
        if (kind == Kind.Hurdle)
            return PutHurdle();
        var others = tray.Slots.Where(slot => slot != Wanted).Select(slot => slot.Item).ToList();
        return PutToken(kind == Kind.Other ? Chance.Pick(others) : Wanted.Item, kind);
    }

    private protected override void Keep(Token token)
    {
        var slot = Wanted;
        slot.Glows = false;
        caught++;
        Send(
            token,
            slot,
            () =>
            {
                slot.Filled = Land.Quarters;
                slot.Pulse();
            }
        );
    }

    private protected override Story GoOn()
    {
        yield return Flight;
        if (caught == 1 && !isPraised)
            yield return Say(Sounds.ButtonGoodJob);
        isPraised = caught > 0;
        if (Wanted.IsFull)
            yield return Wait.For(BeginAnew());
        Wanted.Glows = true;
    }

    private protected override Story Explain(Token token)
    {
        Sounds.TapOnMeTwice.Play();
        Wanted.Pulse();
        yield return Say(Sounds.WrongButton);
        yield return Wanted.Say();
    }

    // A whole row has been sent off.
    Story BeginAnew()
    {
        Say(caught == tray.Slots.Count ? Sounds.Distractor1 : Sounds.Distractor2);
        Sounds.TrayUp.Play();
        yield return tray.GoUp();
        foreach (var slot in tray.Slots)
            slot.Filled = 0;
        Sounds.TrayDown.Play();
        yield return tray.ComeDown();
    }

    private protected override Story Celebrate()
    {
        Runner.Play("dance");
        Sounds.Victory.Play();
        yield return Say(Sounds.GM_End);
        yield return Wait.Seconds(3);
    }
}
