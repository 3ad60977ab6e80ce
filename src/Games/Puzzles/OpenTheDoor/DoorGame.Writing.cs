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

    Story Write(Stone stone)
    {
        // Who has tapped it in the middle of the welcome need not be told to.
        Guide.Note(Moment.First);
        var question = stone.Question;
        var steps = StepsOf(question);
        slate.Expect(steps[0].Text);
        slate.Shine(0);
        using (InputController.Disabled)
            yield return Wait.For(BringSlate(question, steps));
        Begin(question);
        needsDots = false;
        foreach (var (i, step) in steps.Index())
        {
            clue!.Mark(i);
            slate.Expect(step.Text);
            slate.IsOpen = true;
            if (needsDots)
                slate.ShowModel(withDots: true);
            yield return Ask(
                slate.Written(),
                () => StartRoutine(slate.Pulse()),
                () => StartRoutine(slate.WriteBy(Hand))
            );
            needsDots |= IsHelped;
            using (InputController.Disabled)
            {
                slate.Shine((i + 1f) / steps.Count);
                yield return Wait.For(Admire(step, i, stone));
            }
        }
        if (!stones.Exists(each => each.IsAwake))
            Analytics.RecordTapsForScreen1();
        Right();
        using (InputController.Disabled)
        {
            yield return Wait.For(clue!.Finish());
            yield return Wait.For(SendSlateAway());
            yield return Wait.For(stone.Wake());
        }
    }

    List<Step> StepsOf(Question question) => Step.Of(question, isWord: Lesson.Game.Skill == "Word Copying");

    Story BringSlate(Question question, List<Step> steps)
    {
        dark.ShowDarkBackground();
        dressing.Raise(Slate.Order + 5);
        clue = slate.Object.Put("Clue", dressing.ClueFor(question, steps));
        dressing.Arrival.Play();
        yield return slate.MoveTo(SlatePlace, SlateSeconds).Eased(Ease.OutBack);
        yield return Wait.For(clue.Appear());
        var isNew = explained.Add(dressing.Instruction(question));
        if (isNew)
            yield return Say(dressing.Instruction(question), insteadOf: Moment.Task);
        yield return Guide.Finishes();
        yield return Wait.For(clue.Introduce());
        if (!isNew)
            Guide.Say(Moment.Task);
        Sounds.SFX_Rune_Light.Play();
    }

    Story Admire(Step step, int number, Stone stone)
    {
        Hit();
        Sounds.SFX_MagicComplete.Play();
        slate.Glow();
        dressing.Host.Play("cheer");
        yield return Wait.Seconds(0.5f);
        yield return Guide.Finishes();
        yield return Wait.Seconds(step.Sound.PlayCurriculum());
        var place = clue!.PlaceOf(number);
        yield return Wait.For(slate.FlyTo(place ?? stone.Object.Position.AsVector2(), size: 0.25f));
        clue.Fill(number);
    }

    Story SendSlateAway()
    {
        slate.IsOpen = false;
        Sounds.SFX_GestureRuneDown.Play();
        dark.HideDarkBackground();
        yield return slate.MoveTo(SlateBelow, SlateSeconds).Eased(Ease.InBack);
        dressing.Raise(Dressing.HostOrder);
        clue!.Object.Destroy();
    }
}
