using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>A parrot on the ice says a number, and gets as many fish. Then they are counted together.</summary>
[Scene("Polly Arctic"), NeedsLesson, Habits(Habit.TellsMore, Habit.CountsAlong)]
public sealed partial class PollyArctic() : ParrotGame(Colour.Lilac)
{
    readonly List<Fish> line = [];
    CountTray tray = null!;
    NumberSign sign = null!;

    /// <summary>As far as it can count.</summary>
    public override IEnumerable<Question> Taught =>
        base.Taught.Where(question => question.Parts.Count is > 0 and <= CountTray.Most);

    protected override IEnumerable<Asset> Needs => [Ice.Sheet, Pole.Sheet, Burp.Sheet, .. ParrotPuppet.Skaters];

    private protected override Puppet[] Parrots => ParrotPuppet.Skaters;

    private protected override (Vector2 Place, float Size) Perch => (Ice.Perch, 1.3f);

    private protected override void PutScenery(StageObject stage) => Ice.PutOn(stage);

    protected override void Cast()
    {
        base.Cast();
        sign = Put("Sign", new NumberSign(Colours), Ice.Sign);
        tray = Put("Tray", new CountTray(), Ice.Tray);
        Guide.Add(Moment.Again, "AgainPull", () => tray.Count == 0);
        Guide.Add(Moment.Again, "AgainChoose", () => !IsExact);
        Guide.Add(Moment.Again, "AgainCaught", () => tray.Count > 0);
    }

    protected override float? Share(Question question) => IsPractice ? null : base.Share(question);

    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        tray.Numbers = lesson.Numbers;
        if (IsChosen)
            tray.SlideIn();
        while (HasDone(Feeding(tray.Count + 1)))
        {
            tray.PutNext();
            Polly.Swallow();
        }
    }

    protected override Story Play()
    {
        Sounds.Music.Play();
        yield return Enter();
        if (!Taught.Any())
        {
            Log.Warning("There is no number to feed.");
            Back.OnBackToMissionArea();
            yield break;
        }
        if (!IsChosen)
        {
            yield return Wait.For(Choose());
            Sounds.FishSlideIn.Play();
            tray.SlideIn();
        }

        Polly.Asked += Explain;
        // Its mouth is full, or "three" would be heard between the fish that are counted.
        Polly.Answers = () => IsEating ? Polly.Wonder() : Polly.AskAgain();
        foreach (var (number, question) in NumberedQuestions)
        {
            yield return Wait.For(Feed(question));
            if (number == 0)
                Analytics.RecordTapsForScreen1();
        }

        Complete();
        yield return Wait.For(FallAsleep());
        Finish();
    }
}
