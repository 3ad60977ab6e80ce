using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Singers arrive one by one, each with a part of a word. The child puts them in a row, and they sing it.</summary>
[Scene("Seal Choir", GameTypes.Arctic)]
[Scene("Frog Choir", GameTypes.F_AND_F)]
[Scene("Pirate Choir", GameTypes.PIRATES)]
[Scene("Robot Choir", GameTypes.ROBOT)]
[NeedsLesson]
public sealed partial class FrogChoirManager(FrogChoirManager.GameTypes gameType) : MiniGame(new AudioDB<Sounds>())
{
    readonly DarkBackground dark = new(Depth.Dark);
    readonly WaterBubble bubble = new();
    Presenter presenter = null!;
    Actor conductor = null!;
    Lesson? lesson;
    Routine? playing;
    bool skipsToEnding;

    public enum GameTypes
    {
        Arctic,
        F_AND_F,
        PIRATES,
        ROBOT,
    }

    public enum GameState
    {
        START,
        GAME_PLAY,
        CHECKING,
        SCAFFOLDING,
    }

    public enum CurriculumType
    {
        PHONEMES,
        NUMBER,
        SYLLABLES,
    }

    public GameTypes GameType => gameType;

    /// <summary>Only in <see cref="GameState.GAME_PLAY"/> is it the child's turn.</summary>
    public GameState CurrentState { get; private set; }

    public VariableSettings VariableSettings { get; set; } = new();

    public new Lesson Lesson => lesson ?? throw new InvalidOperationException("The choir has no lesson yet.");

    internal Dressing Dressing { get; } = Dressing.Of(gameType);

    internal Choir Choir { get; private set; } = null!;

    protected override IEnumerable<Asset> Needs => [Dressing.Sheet, Dressing.Conductor, ChoirProps.Sheet, Hum.Ooh];

    public void PrepareCurriculum(Lesson prepared)
    {
        lesson = prepared;
        foreach (var word in prepared.Words)
            Analytics.CreateQuestion(word.word, distractors: "", noOfDistractors: 0, mechanic: "drag");
    }

    /// <summary>Begins with the first word, unless it has begun.</summary>
    public void StartGame() => playing ??= StartRoutine(PlayWords());

    /// <summary>The present word is finished, and is the last.</summary>
    public void OnSkip() => skipsToEnding = true;

    // Who stands where, back to front.
    protected override void Cast()
    {
        Object.Add(new DataListener(this));
        PutScenery();
        Choir = Put("Choir", new Choir(this));
        presenter = Put("Presenter", new Presenter(Dressing));
        Put("Bubble", bubble, Places.Bubble).Object.IsOn = false;
        if (GameType == GameTypes.ROBOT)
            Put("Lift", lift, Places.BelowLift);
        Put("Dark", dark);
    }

    // What happens.
    protected override Story Play()
    {
        dark.UpdateFadeSpeed(VariableSettings.DarkBackgroundFadeSpeed);
        Sounds.BGM.Play();
        conductor.Play("wave");
        yield return Enter();
        if (Find.First<Menu>() == null)
            StartGame();
    }

    protected override void OnCreated() => PauseMenuController.OnSkip += OnSkip;

    protected override void OnDestroyed() => PauseMenuController.OnSkip -= OnSkip;

    Story PlayWords()
    {
        if (lesson is not { Words: [_, ..] words })
        {
            EndGame();
            yield break;
        }

        foreach (var (index, word) in words.Index())
        {
            yield return Wait.For(Build(word));
            if (Lesson.IsBlending)
                yield return Wait.For(HandleWordReveal());
            if (!checkNextWord(index))
                break;
            yield return Wait.For(HandleTransition());
        }

        Analytics.CompleteGame();
        yield return Wait.For(HandleEnding());
        yield return Wait.While(() => PauseMenuController.Pause);
        EndGame();
    }

    Story Build(WordData word)
    {
        Analytics.StartQuestion();
        Choir.LayOut(word);
        conductor.Play("wave");
        foreach (var block in Choir.Blocks)
        {
            yield return Wait.Seconds(VariableSettings.DelayBeforeDarkScreenFadesIn_IceBlockSlidesIn);
            yield return Wait.For(Introduce(block));
            yield return Wait.Until(() => block.CurrentState == IceBlockState.LOCKED);
            yield return Wait.For(HandlePlacedIceBlock(block));
        }
    }

    /// <summary>Closes this word, and answers whether another follows.</summary>
    bool checkNextWord(int index)
    {
        if (index == 0)
            Analytics.RecordTapsForScreen1();
        Analytics.CompleteQuestion(index);
        return !skipsToEnding && index < Lesson.Words.Count - 1;
    }
}
