using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

// From the chosen stone to the written word.
public abstract partial class DoorGame
{
    const float SlateSeconds = 0.5f;

    static readonly Vector2 SlatePlace = Screen.Spot(1010, 740);
    static readonly Vector2 SlateBelow = Screen.Spot(1010, 2000);

    readonly Slate slate = new();
    readonly DarkBackground dark = new(order: Slate.Order - 10);
    readonly HashSet<Sounds> explained = [];
    Clue? clue;
    int lettersLeft;

    Story Write(Stone stone)
    {
        // Who has tapped it in the middle of the welcome need not be told to.
        Guide.Note(Moment.First);
        // Nor does it hear any more what another stone wanted to say.
        hearing?.Stop();
        AudioHandler.StopCurriculum();
        var question = stone.Question;
        var steps = StepsOf(question);
        var home = stone.Object.Position.AsVector2();
        var written = WrittenOf(question);
        slate.Expect(steps[written].Text);
        slate.Shine((float)written / steps.Count);
        using (InputController.Disabled)
            yield return Wait.For(BringSlate(stone, steps, written));
        Begin(question);
        StartRoutine(Explain(question, clue!));
        foreach (var (i, step) in steps.Index().Skip(written))
        {
            clue!.Mark(i);
            slate.Expect(step.Text);
            slate.IsOpen = true;
            yield return Ask(slate.Written(), () => StartRoutine(slate.Pulse()), () => StartRoutine(CallAndWrite()));
            Hit();
            Note(DeedOf(question, i), slate.Crayon.ToHtml());
            if (i == steps.Count - 1)
                CompleteQuestion();
            using (InputController.Disabled)
            {
                slate.Shine((i + 1f) / steps.Count);
                yield return Wait.For(Admire(step, i, stone));
            }
        }
        using (InputController.Disabled)
        {
            yield return Wait.For(clue!.Finish());
            yield return Wait.For(SendSlateAway(stone, home));
        }
        // Meanwhile the child may choose the next one.
        dressing.IsHurried = false;
        yield return Wait.For(stone.Wake());
    }

    void CompleteQuestion()
    {
        if (!stones.Exists(each => each.IsAwake))
            Analytics.RecordTapsForScreen1();
        Right();
    }

    List<Step> StepsOf(Question question) => Step.Of(question, isWord: Lesson.Game.Skill == "Word Copying");

    Story BringSlate(Stone stone, List<Step> steps, int written)
    {
        var question = stone.Question;
        dressing.Raise(Slate.Order + 5);
        clue = slate.Object.Put("Clue", dressing.ClueFor(question, steps));
        for (var letter = 0; letter < written; letter++)
            clue.Fill(letter);
        if (dressing.CloseUp is { } middle)
            yield return Wait.For(TurnIntoSlate(stone, middle));
        else
        {
            dark.ShowDarkBackground();
            dressing.Arrival.Play();
            yield return slate.MoveTo(SlatePlace, SlateSeconds).Eased(Ease.OutBack);
        }
        yield return Wait.For(clue.Appear());
        Sounds.SFX_Rune_Light.Play();
    }

    // In a dark moment all are gone, and the slate unfolds where it was.
    Story TurnIntoSlate(Stone stone, Vector2 middle)
    {
        Sounds.SFX_EnergyBallZoomIn.Play();
        yield return Wait.All(
            stone.Object.MoveTo(middle, 0.6f).Eased(Ease.InOutSine),
            stone.Object.ScaleTo(1.6f, 0.6f)
        );
        dressing.Arrival.Play();
        yield return dark.ShowDarkBackground();
        slate.Object.Position = new Vector3(SlatePlace, 0);
        slate.Object.LocalScale = new Vector3(0, 0, 1);
        stones.ForEach(each => each.Object.IsOn = false);
        dark.HideDarkBackground();
        yield return slate.ScaleTo(1, SlateSeconds).Eased(Ease.OutBack);
    }

    // The other way round.
    Story TurnIntoStone(Stone stone, Vector2 home)
    {
        yield return Wait.All(dark.ShowDarkBackground(), slate.ScaleTo(0, 0.4f).Eased(Ease.InBack));
        slate.Object.Position = new Vector3(SlateBelow, 0);
        slate.Object.LocalScale = Vector3.One;
        stones.ForEach(each => each.Object.IsOn = true);
        Sounds.SFX_EnergyBallZoomOut.Play();
        yield return Wait.All(
            dark.HideDarkBackground(),
            stone.Object.MoveTo(home, SlateSeconds).Eased(Ease.InOutSine),
            stone.Object.ScaleTo(1, SlateSeconds)
        );
    }

    // Before a letter even a child that mostly watches thinks for a moment, and may be about to begin.
    Story CallAndWrite()
    {
        var atWork = Wait.Until(() => !Hand.Acts && !slate.HasDrawing && Input.IsDragging);
        yield return Wait.Any(StartRoutine(slate.Pulse()), atWork);
        if (atWork.IsOver)
            yield break;
        yield return Wait.For(slate.WriteBy(Hand));
        // What it has only shown stays there, to be written over.
        if (!slate.IsRight)
            slate.ShowModel(withDots: MissesNow > 1);
    }

    // Who begins to write needs to be told no more. A letter is soon over, and is heard again.
    Story Explain(Question question, Clue mine)
    {
        if (explained.Add(dressing.Instruction(question)))
            yield return Say(dressing.Instruction(question), insteadOf: Moment.Task);
        else
            Guide.Say(Moment.Task);
        for (var heard = 0; heard < mine.Hearings; heard++)
        {
            yield return Guide.Finishes();
            if (slate.HasInk || mine.IsDestroyed || Ducking.IsAnyoneHeard())
                yield break;
            yield return Wait.For(mine.Say());
            yield return Wait.Seconds(0.4f);
        }
    }

    Story Admire(Step step, int number, Stone stone)
    {
        Sounds.SFX_MagicComplete.Play();
        slate.Glow();
        if (!slate.IsByHand)
            dressing.Host.Play("cheer");
        yield return Wait.Seconds(0.5f);
        yield return Guide.Finishes();
        yield return Wait.Seconds(step.Sound.PlayCurriculum());
        var place = clue!.PlaceOf(number);
        yield return Wait.For(slate.FlyTo(place ?? stone.Object.Position.AsVector2(), size: 0.25f));
        clue.Fill(number);
        dressing.Receive(slate.Crayon, --lettersLeft);
    }

    Story SendSlateAway(Stone stone, Vector2 home)
    {
        slate.IsOpen = false;
        if (dressing.CloseUp != null)
            yield return Wait.For(TurnIntoStone(stone, home));
        else
        {
            Sounds.SFX_GestureRuneDown.Play();
            dark.HideDarkBackground();
            yield return slate.MoveTo(SlateBelow, SlateSeconds).Eased(Ease.InBack);
        }
        dressing.Raise(Dressing.HostOrder);
        clue!.Object.Destroy();
    }
}
