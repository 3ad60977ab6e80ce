using Sounds = Corvanta.Games.Toybox.ShortCircuitGame.ShortCircuitDB;

namespace Corvanta.Games.Toybox.ShortCircuitGame;

// What the robot says, and what becomes of him.
public sealed partial class ShortCircuit
{
    const int DoorOrder = 40;
    const float Closed = 1;

    // Seen from the side, and on the outside of its hinge.
    const float Open = -0.3f;

    int mended;

    Routine SayWord() => StartRoutine(SayingWord());

    Story SayingWord()
    {
        foreach (var slot in slots)
            yield return slot.Read();
    }

    void Repeat()
    {
        Sounds.Tap.Play();
        if (saying is { IsRunning: true })
            return;
        // In the end, he shakes himself loose for whoever taps him.
        if (isWhole)
        {
            saying = StartRoutine(PullHimselfTogether());
            return;
        }
        robot.Play(mended == 0 ? "yes" : Clonk.Parts[Chance.Range(0, mended)]);
        if (IsRowOpen)
            saying = StartRoutine(SayingWordAgain());
    }

    // And then what is there to choose from; a touch ends both. The child may think from the last word on.
    Story SayingWordAgain()
    {
        yield return Wait.For(SayingWord());
        if (pointedOut == null)
            Bounce();
    }

    void HushRobot()
    {
        saying?.Stop();
        bouncing?.Stop();
        Sounds.Tap.Play();
    }

    // All cogs turn, each against its neighbour, and their power runs through the cable to his chest.
    Story BringToLife(Question question)
    {
        saying?.Stop();
        var row = slots.ConvertAll(slot => slot.Cog!);
        cogs.ForEach(cog => cog.IsInTurn = true);
        yield return Guide.Say(Moment.Right);
        foreach (var (i, cog) in row.Index())
            cog.Turn(i % 2 == 0 ? 1080 : -1080, 3);
        if (IsPractice)
        {
            row.ForEach(cog => cog.ShowSkill());
            yield return Wait.Seconds(0.5f);
        }
        foreach (var cog in row)
            yield return cog.Read();
        for (var step = 0; step <= 6; step++)
        {
            Particles.Burst(ParticleKind.Sparks, Workshop.Wire.At(step / 6f).AsVector2());
            yield return Wait.Seconds(0.07f);
        }

        yield return MoveCover(isDown: true);
        robot.Wear("lit");
        var picture = robot.Pin("screen").PutPicture(question.Wanted.Image, size: 1.15f, order: 2);
        yield return MoveCover(isDown: false);
        picture.PunchScale(0.25f, 0.8f, vibrato: 4);
        yield return question.Wanted.Audio.PlayInTurn();
        cogs.ForEach(cog => cog.IsInTurn = false);
    }

    // One part for each word, which he tries out at once; what is left over holds with the last one.
    Story Mend(int number)
    {
        var isLast = number == Agenda.Count - 1;
        foreach (var part in Clonk.Parts[number..(isLast ? Clonk.Parts.Length : number + 1)])
        {
            Sounds.RoboFix.Play();
            robot.Wear("holds", on: part);
            robot.Play("surprise");
            Particles.Burst(ParticleKind.Stars, robot.PlaceOf(part));
            yield return Wait.Seconds(isLast ? 0.6f : 1.2f);
        }
        Sounds.Win.Play();
        if (!isLast)
        {
            yield return robot.Play(Clonk.Parts[mended++]);
            yield break;
        }
        robot.Play("dance");
        yield return Wait.Seconds(2.4f);
        robot.Play("idle");
    }

    Story ClearAway()
    {
        Sounds.CabinetClose.Play();
        yield return Wait.All(SetDoors(Closed, 0.4f), MoveCover(isDown: true));
        robot.Wear("waves").Pin("screen").Child("Picture")?.Destroy();
        foreach (var part in cogs.Select(cog => cog.Object).Concat(slots.Select(slot => slot.Object)))
            part.Destroy();
        cogs.Clear();
        slots.Clear();
        yield return MoveCover(isDown: false);
    }

    Beat OpenCupboard()
    {
        Sounds.CabinetOpen.Play();
        cogs.ForEach(cog => cog.Object.IsOn = true);
        return SetDoors(Open, 0.5f);
    }

    Beat SetDoors(float width, float seconds = 0) =>
        Wait.All(
            doors[0].ScaleXTo(width, seconds).Eased(Ease.OutBack),
            doors[1].ScaleXTo(-width, seconds).Eased(Ease.OutBack)
        );

    Tween MoveCover(bool isDown)
    {
        if (isDown)
            Sounds.ScreenLower.Play();
        else
            Sounds.ScreenUp.Play();
        return cover.ScaleYTo(isDown ? 1 : 0, 0.35f);
    }
}
