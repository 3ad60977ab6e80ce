using Item = Corvanta.Dovodizudud.StandardCurriculumData;
using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Four parcels are caught one after another, as the tray shows them, three times over.</summary>
[Scene("Gingerbread Pattern"), NeedsLesson]
public sealed class GingerbreadPattern() : RunGame(ShoppingStreet.Look, new SequencePlan(Length), Colour.Rose)
{
    const int Length = 4;
    const int Rounds = 3;

    static readonly Vector2 parking = Course.Middle + new Vector2(-0.6f, 0);

    // Behind the seat, two and two.
    static readonly Vector2[] carrier = [new(-1.7f, 1.5f), new(-0.8f, 1.5f), new(-1.7f, 2.35f), new(-0.8f, 2.35f)];

    Tray tray = null!;
    int caught;

    private protected override bool IsDone => caught == tray.Slots.Count * Rounds;

    Slot Wanted => tray.Slots[caught % tray.Slots.Count];

    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        tray = Put("Tray", new Tray(ShoppingStreet.Look, [.. lesson.Wanted.Take(Length)], Pen), Course.Tray);
    }

    private protected override Story Introduce()
    {
        yield return Wait.For(Greet());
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
        return kind == Kind.Other && others.Count > 0
            ? PutToken(Chance.Pick(others), Kind.Other)
            : PutToken(Wanted.Item, Kind.Answer);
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
                slot.Filled = LandWithTray.Quarters;
                slot.Pulse();
            }
        );
    }

    private protected override Story GoOn()
    {
        yield return Flight;
        if (Wanted.IsFull)
            yield return Wait.For(BeginAnew());
        Wanted.Glows = true;
    }

    private protected override Story Explain(Token token)
    {
        yield return Say(Sounds.WrongButton);
        yield return Remind();
    }

    private protected override Beat Remind()
    {
        Sounds.TapOnMeTwice.Play();
        return Wanted.Say();
    }

    // A whole row has been sent off.
    Story BeginAnew()
    {
        var line = Say(caught == tray.Slots.Count ? Sounds.Distractor1 : Sounds.Distractor2);
        Sounds.TrayUp.Play();
        yield return tray.GoUp();
        foreach (var slot in tray.Slots)
            slot.Filled = 0;
        Sounds.TrayDown.Play();
        yield return tray.ComeDown();
        yield return line;
    }

    // Out of the bakery, already on the way.
    private protected override Story Appear()
    {
        Runner.Object.Position -= new Vector3(Course.Beyond, 0);
        Runner.Run();
        yield return Runner.MoveTo(Runner.Home, 1).Eased(Ease.OutSine);
        Runner.Stand();
    }

    // The last row goes onto a scooter, and off they ride.
    private protected override Story Celebrate()
    {
        yield return Wait.For(ComeForward());
        var scooter = Put(
            "Scooter",
            new SpriteRenderer(ShoppingStreet.Look.Scooter) { Order = Runner.Order - 2 },
            parking
        );
        scooter.Object.Position -= new Vector3(12, 0, 0);
        Sounds.CameraZoomIn.Play();
        yield return scooter.MoveTo(parking, 1.1f).Eased(Ease.OutBack);
        foreach (var (slot, place) in tray.Slots.Zip(carrier))
        {
            Sounds.ButtonFlyToCharacter.Play();
            slot.Object.SetParent(scooter.Object);
            slot.Object.ScaleTo(0.74f, 0.55f);
            yield return slot.JumpTo(place, 1, 0.55f, local: true).Eased(Ease.Linear);
            Sounds.sliding_down_buttons.Play();
            yield return slot.Say();
        }
        yield return Say(Sounds.GM_End);
        Sounds.Jump.Play();
        yield return Runner.LeapOnto(() => parking + ShoppingStreet.Footboard, 0.6f, 1.2f);
        Runner.Play("ride");
        Runner.Object.SetParent(scooter.Object);
        scooter.PunchScale(new Vector2(0.06f, -0.1f), 0.5f, vibrato: 5);
        Sounds.Victory.Play();
        Particles.Burst(ParticleKind.Confetti, parking + 3 * Vector2.UnitY);
        Track.Run();
        yield return Wait.Seconds(5);
        yield return scooter.MoveBy(new Vector2(13, 0), 1.8f).Eased(Ease.InBack);
    }
}
