using Sounds = Corvanta.Dovodizudud.EnergyGirl.EnergyGirlAudioDB.Clips;

namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>
/// A girl on a kite is led round a loop of sounds, three times for each word. The sounds come closer and quicker with
/// every round, until the word is there.
/// </summary>
[Scene("Energy Girl"), NeedsLesson]
public sealed partial class GameEventManager() : MiniGame(new AudioDB<Sounds>(), Colour.Plum)
{
    // Of the three rounds.
    static readonly float[] FlySpeeds = [80, 100, 120];

    readonly Camera camera = new();
    SpriteRenderer cat = null!;
    string round = "";

    public VariableSettings VariableSettings { get; } = new();

    public EnergyGirl EnergyGirl { get; private set; } = null!;

    public GameElements GameElements { get; private set; } = null!;

    public WordReveal Reveal { get; private set; } = null!;

    /// <summary>The words that are played.</summary>
    public List<StandardCurriculumData> CurrentData { get; private set; } = [];

    // Whoever comes back finds lit what it has flown past.
    int LanternsFlown =>
        Enumerable.Range(0, GameElements.Set.Count - 1).TakeWhile(number => HasDone(Flying(number))).Count();

    protected override IEnumerable<Asset> Needs => [Evening.Sheet, LoopPaper.Sheet, KiteMoves.Puppet];

    protected override float? Share(Question question) => null;

    protected override int PlaceInReport(Question question) =>
        CurrentData.FindIndex(word => word.Text == question.Wanted.Text);

    /// <summary>Words for which there is no loop are left out.</summary>
    public void PrepareCurriculum(Lesson lesson)
    {
        CurrentData = [.. lesson.Wanted.Where(GameElements.Holds)];
        foreach (var word in lesson.Wanted.Except(CurrentData))
            Log.Warning($"There is no loop for the {word.Phonemes.Count} sounds of \"{word.Text}\".");
        GameSettings.Curriculum = lesson.Game.Competency.Contains("letter blends", StringComparison.OrdinalIgnoreCase)
            ? Curriculums.Blends
            : Curriculums.Phoneme;
        CurrentData.ForEach(word => Analytics.CreateQuestion(word.Text, "", 0, "tap"));
    }

    protected override void Cast()
    {
        Put("Camera", camera).With(new GameCamera()).Object.Tag = Camera.MainTag;
        camera.Object.LocalPosition = new Vector3(0, 0, -10);

        Put("Sky", new SpriteRenderer(Evening.Sky) { Order = Depth.Sky }, Places.Corner)
            .With(Sparkling(Sounds.SFX_Tap));
        foreach (var hook in Places.CloudHooks)
            PutToy(Evening.Cloud, hook, Sounds.SFX_Woosh)
                .TurnTo(1.5f, Chance.Range(2.2f, 3f))
                .Eased(Ease.InOutSine)
                .ThereAndBack()
                .Forever();
        cat = PutToy(Evening.Cat, Places.CatsRoof, Sounds.SFX_Cat);
        cat.ScaleYTo(1.05f, 1.1f).Eased(Ease.InOutSine).ThereAndBack().Forever();

        GameElements = Put("Path", new GameElements(VariableSettings), Places.Sun);
        Reveal = Put("Word", new WordReveal(VariableSettings));
        var flight = Put("Flight");
        GameElements.EnergyGirl = EnergyGirl = EnergyGirl.Put(
            flight,
            new(VariableSettings, GameElements),
            Places.Wings
        );
        flight.Add(new FlightCue(EnergyGirl, GameElements));
        EnergyGirl.EnergyGirlTaken += EndDemonstration;
        EnergyGirl.EnergyGirlReleased += CheckToAutoCompleteSegment;
        EnergyGirl.EnergyGirlTapped += () => StartRoutine(FlyOn());
        EnergyGirl.Misled += () => HandleVisualHint();
        EnergyGirl.SegmentComplete += HandleSegmentComplete;
    }

    protected override void Learn(Lesson lesson) => new DataListener(this).OnReceiveData(lesson);

    protected override Story Play()
    {
        InputController.DisableInput();
        yield return Enter();
        if (CurrentData is [])
        {
            Back.OnBackToMissionArea();
            yield break;
        }

        Sounds.SFX_BG.Play();
        var before = Done.Count;
        foreach (var (question, word) in CurrentData.Index().Skip(before))
        {
            if (question > before)
                yield return Wait.For(HandleTransition());
            var flown = GameElements.ElementSizes.Index().Count(round => HasDone($"{word.Text} {round.Index}"));
            round = $"{word.Text} {flown}";
            yield return Wait.For(
                HandleBeginning(word, flown, question == 0 ? Sounds.Dialogue_SetFree : Sounds.Dialogue_AnotherOne)
            );
            yield return Wait.For(HandleMagicBlast());
            Begin(Agenda.First(each => each.Wanted.Text == word.Text));

            for (var size = flown; size < GameElements.ElementSizes.Length; size++)
            {
                if (size > flown)
                    yield return Wait.For(HandleShrink(size, isNews: size == 1 && question == 0));
                var isLast = size == GameElements.ElementSizes.Length - 1;
                if (isLast)
                    StartRoutine(HangOn(question));
                (EnergyGirl.KnowsTheWay, EnergyGirl.FlySpeed) = (isLast, FlySpeeds[size]);
                round = $"{word.Text} {size}";
                yield return Wait.For(HandleFlight());
                if (isLast)
                    CompleteWord();
                else
                {
                    Note(round);
                    Jump(size);
                }
                yield return Wait.For(HandleEnergyPlayback(size));
            }
            yield return Wait.For(HandleVictory(word));
        }
        yield return Wait.For(HandleEnd());
        EndGame();
    }

    string Flying(int lantern) => $"{round} {lantern}";

    Story HandleBeginning(StandardCurriculumData word, int size, Sounds line)
    {
        GameElements.PrepareQuestion(word, size);
        GameElements.CurriculumBalls[..LanternsFlown].ForEach(ball => ball.Show(BallLook.Complete, seconds: 0));
        yield return Wait.All(GameElements.Lower(), EnergyGirl.FlyIn());
        // Who has flown it once knows what is in there.
        if (size > 0)
            yield break;
        GameElements.ShakeEnergyBall();
        EnergyGirl.SetTrigger("Determined");
        yield return line.Play();
        EnergyGirl.SetTrigger("DeterminedEnd");
    }

    Story HandleMagicBlast()
    {
        EnergyGirl.SetTrigger("Blast");
        yield return Wait.Seconds(0.5f);
        yield return GameElements.Throw(EnergyGirl.Palm, to: Places.Sun);
        Sounds.SFX_EnergyShake.Stop();
        GameElements.EnergyBlast.ScaleTo(0, 0.2f);
        yield return GameElements.Unfold();
        yield return Wait.For(EnergyGirl.MoveOnTrack());
    }

    SpriteRenderer PutToy(Sprite sprite, Vector2 at, Sounds sound)
    {
        var spring = new Springy();
        return Put(sprite.Name, new SpriteRenderer(sprite) { Order = Depth.Toys }, at)
            .With(spring)
            .With(new Tappable { Tapped = { Wobble } });

        void Wobble()
        {
            spring.Nudge();
            sound.Play();
        }
    }
}
