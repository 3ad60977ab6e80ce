/*
 * Runs a game in which the parts of a word are brought into a row one at a time, word after word.
 * Learn passes the lesson through DataListener to PrepareCurriculum, which fills the Songbook;
 * Play then starts PlayWords, either itself or by leaving it to StartGame when a menu is up. For
 * each word PlayWords runs Build, then the reveal if the lesson blends, then the transition to the
 * next. The field verse ties these together: it says where to resume, which word is the first and
 * what place is reported.
 */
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
    /// <summary>
    /// Has to be set before Play and Build, which use it without a null check.
    /// </summary>
    Actor conductor = null!;
    Routine? playing;
    /// <summary>
    /// Index of the word in hand. It starts at Done.Count and rises only in checkNextWord, after
    /// the word is finished.
    /// </summary>
    int verse;
    /// <summary>
    /// Read only between words, so a skip never cuts off the word in hand.
    /// </summary>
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

    /// <summary>Only in <see cref="GameState.GAME_PLAY"/> is it the child's turn.</summary>
    public GameState CurrentState { get; private set; }

    /// <summary>
    /// Made once and then kept, so that the colours DataListener writes into it are still there
    /// when Play reads it.
    /// </summary>
    public VariableSettings VariableSettings => field ??= Dressing.NewSettings;

    public Songbook Songbook { get; private set; } = new(Lesson.None);

    internal Dressing Dressing { get; } = Dressing.Of(gameType);

    internal Choir Choir { get; private set; } = null!;

    internal Presenter Presenter { get; private set; } = null!;

    internal WaterBubble Bubble { get; } = new();

    /// <summary>Holds what a look puts on the stage by itself.</summary>
    internal StageObject Props { get; private set; } = null!;

    /// <summary>What a singer waits on, where it does not swim.</summary>
    internal SpriteRenderer Platform { get; } = new() { Order = Depth.Presenter };

    protected override IEnumerable<Asset> Needs => [Dressing.Sheet, Dressing.Conductor, ChoirProps.Sheet, Hum.Ooh];

    protected override float? Share(Question question) => null;

    protected override int PlaceInReport(Question question) => verse;

    public void PrepareCurriculum(Lesson lesson)
    {
        // Words that cannot be built are dropped by the Songbook first, so they get no question in
        // the analytics.
        Songbook = new Songbook(lesson);
        foreach (var word in Songbook.Words)
            Analytics.CreateQuestion(word.word, distractors: "", noOfDistractors: 0, mechanic: "drag");
    }

    /// <summary>Begins with the first word, unless it has begun.</summary>
    public void StartGame() => playing ??= StartRoutine(PlayWords());

    /// <summary>The present word is finished, and is the last.</summary>
    public void OnSkip() => skipsToEnding = true;

    // Who stands where, back to front.
    protected override void Cast()
    {
        PutScenery();
        Choir = Put("Choir", new Choir(this));
        Presenter = Put("Presenter", new Presenter(Dressing));
        Put("Bubble", Bubble, Places.Bubble).Object.IsOn = false;
        Put("Platform", Platform, Places.BelowLift);
        Put("Dark", dark);
    }

    protected override void Learn(Lesson lesson) => new DataListener(this).OnReceiveData(lesson);

    // What happens.
    protected override Story Play()
    {
        dark.UpdateFadeSpeed(VariableSettings.DarkBackgroundFadeSpeed);
        Sounds.BGM.Play();
        conductor.Play("wave");
        yield return Enter();
        // With a menu on the stage no word begins until StartGame is called from elsewhere.
        if (Find.First<Menu>() == null)
            StartGame();
    }

    protected override void OnCreated() => PauseMenuController.OnSkip += OnSkip;

    protected override void OnDestroyed() => PauseMenuController.OnSkip -= OnSkip;

    Story PlayWords()
    {
        // Leaves before Complete and EndGame are reached, as nothing was played.
        if (Songbook.Words is [])
        {
            Back.OnBackToMissionArea();
            yield break;
        }

        verse = Done.Count;
        // Index comes before Skip, so index still counts from the start of the list: with 1 of 3
        // words done, the first index is 1.
        foreach (var (index, word) in Songbook.Words.Index().Skip(verse))
        {
            yield return Wait.For(Build(word));
            if (Songbook.IsBlending)
                yield return Wait.For(HandleWordReveal());
            // Raises verse as well as answering, so it has to be called exactly once for each
            // word.
            if (!checkNextWord(index))
                break;
            yield return Wait.For(HandleTransition());
        }

        Complete();
        yield return Wait.For(Dressing.End(this));
        yield return Encore.IsOver([.. Choir.Blocks]);
        EndGame();
    }

    Story Build(WordData word)
    {
        Begin(word.Question);
        Choir.LayOut(word);
        // Only an unbroken run from the front counts: if the first and third parts are noted but
        // not the second, only the first stands in place and the other two are asked for again.
        var before = Choir.Blocks.TakeWhile(block => HasDone(DeedOf(block))).ToList();
        before.ForEach(block => block.StandInPlace());
        conductor.Play("wave");
        if (!HasBegun && verse == 0 && Songbook.IsBlending)
            yield return Say(Sounds.SecretWord);
        // Each place says what belongs there.
        yield return Wait.For(Choir.phonemeAwareness());
        foreach (var block in Choir.Blocks.Skip(before.Count))
        {
            yield return Wait.Seconds(VariableSettings.DelayBeforeDarkScreenFadesIn_IceBlockSlidesIn);
            yield return Wait.For(Introduce(block));
            yield return Wait.For(AskFor(block));
            Hit();
            Note(DeedOf(block));
            if (block == Choir.Blocks[^1])
                CompleteWord();
            yield return Wait.For(HandlePlacedIceBlock(block));
        }
    }

    /// <summary>
    /// The index keeps equal parts of one word apart, as in "cat 1". It reads the present word, so
    /// LayOut has to come first.
    /// </summary>
    string DeedOf(IceBlock block) => $"{Choir.Word.word} {block.Voice.Index}";

    void CompleteWord()
    {
        // checkNextWord has not yet raised verse here, so 0 still means the first word.
        if (verse == 0)
            Analytics.RecordTapsForScreen1();
        Right();
    }

    /// <summary>Closes this word, and answers whether another follows.</summary>
    bool checkNextWord(int index)
    {
        verse++;
        // With 3 words, indexes 0 and 1 lead on and 2 ends the loop.
        return !skipsToEnding && index < Songbook.Words.Count - 1;
    }
}
