using Corvanta.Utilities.FuePellix;

namespace Corvanta.Zadarid;

/// <summary>
/// The storyboard of a game of the classic half: a <see cref="PlayedGame"/> behind clouds, with the words of the child's
/// grade and its saved game. Its story begins with <see cref="Enter"/>, asks the <see cref="Questions"/>, and ends with
/// <see cref="PlayedGame.Finish"/>.
/// </summary>
/// <param name="name">Its saved game is called after it: "GameSavedDataWormy.xml".</param>
/// <param name="sounds">Its table, as in <c>new AudioDB&lt;WormyAudioDB&gt;()</c>.</param>
/// <param name="table">
/// Where its questions stand. Most games share theirs; one that asks no words has none, and says what is
/// <see cref="Taught"/>: each a <see cref="LevelQuestion"/>.
/// </param>
[NeedsClassicChild]
public abstract partial class InGame(string name, BaseAudioContainer? sounds = null, string? table = WordLevel.Shared)
    : PlayedGame(sounds)
{
    const float SecondsBeforeReport = 2;

    static readonly SoundTable closeToEnd = SoundTable.Named("CorrectResultObj");
    static readonly SoundTable praise = SoundTable.Named("CorrectResultObj.correctDialogues");
    static readonly SoundTable comfort = SoundTable.Named("WrongResultObj");

    CloudTransitionHandlerInUICanvas clouds = null!;
    WordLevel? level;

    /// <summary>All that is asked in the child's grade. It is there before anybody is put on stage.</summary>
    public WordLevel Level =>
        level ??= new(table ?? WordLevel.Shared, DataSystemUtility.LoadGameData(OpenedAs).CurrentGrade);

    public BackToWorld Back { get; private set; } = null!;

    public GetSavedXmlData SavedGame { get; private set; } = null!;

    /// <summary>Nobody has shown the child yet how this game is played.</summary>
    public static bool IsFirstVisit => Constants.LAUNCH_FUE;

    /// <summary>The child's grade, counted from 1.</summary>
    public static int Grade => Constants.CURRENT_LEVEL;

    /// <summary>So many of the grade's questions make a level.</summary>
    protected virtual int LevelLength => table == null ? Agenda.Count : Level.Questions.Count;

    public override IEnumerable<Question> Taught => table == null ? [] : Level.Questions.Take(LevelLength);

    protected sealed override IEnumerable<Asset> CommonNeeds =>
        [
            // They take longest.
            .. table == null ? [] : (Asset[])[Level],
            .. base.CommonNeeds,
            .. CloudTransitionHandlerInUICanvas.Needs,
            closeToEnd,
            praise,
            comfort,
        ];

    protected sealed override SoundEntry? SpareLine(Moment moment) =>
        moment switch
        {
            Moment.Right => Chance.Pick(praise.Entries),
            Moment.Miss => comfort.Entries[0],
            _ => null,
        };

    protected sealed override WayOut CastHalf(Canvas buttons)
    {
        Constants.CURRENT_GAME_SCENE = OpenedAs;
        DataSystem.CURRENT_ACTIVITY = DataSystem.ACTIVITY_GAME;
        DataSystem.SetCurrentGameData(OpenedAs);
        SavedGame = new($"GameSavedData{name}.xml");
        Constants.LAUNCH_FUE = Constants.SHOW_FUE && !SavedGame.GetFueStatus();
        TakeUpLevel();
        Put("Volumes", new ChildsVolumes());
        clouds = Put("Clouds", new CloudTransitionHandlerInUICanvas());
        return Back = BackToWorld.PutOn(buttons, clouds);
    }

    /// <summary>The clouds drift away. Without anything to ask they stay, and the child is taken back.</summary>
    protected Beat Enter() => StartRoutine(Entering());

    /// <summary>For a child that plays this game for the first time: shows it how. The clouds have just gone.</summary>
    protected virtual Story Introduce()
    {
        yield break;
    }

    /// <summary>
    /// Pellix comes up from below, says a line of the game, and goes. The game names <see cref="GuidingPellix.AtStart"/>
    /// among its needs, or AtEnd.
    /// </summary>
    /// <param name="state">Waving, or <see cref="InGameFuePellix.PELLIX_STATE_END_FUE"/>: cheering.</param>
    protected Beat ShowFuePellix<T>(T line, int state = InGameFuePellix.PELLIX_STATE_START_FUE)
        where T : struct, Enum
    {
        if (line.GetConfig() is not { audio: { } clip } take)
            return Say(line);
        var hasGone = false;
        InGameFuePellix.ShowFuePellix(state, clip, true, 0, 1, this, () => hasGone = true, take.Words);
        return Wait.Until(() => hasGone);
    }

    /// <summary>The child knows by now how the game is played.</summary>
    protected void UpdateFueStatus()
    {
        Constants.LAUNCH_FUE = false;
        SavedGame.SetString("1", GetSavedXmlData.FUE_STATUS);
    }

    protected override void OnCreated()
    {
        clouds.TakeOver();
        CallAfter(nameof(ReportStart), SecondsBeforeReport);
    }

    protected override void OnDestroyed() => AnalyticsSystemManager.LogAnalyticsPropertiesGameEnded?.Invoke();

    protected sealed override void OnMissed(Question question)
    {
        if (!MissesCountOnce)
            JsonParser.UpdateAnswer((LevelQuestion)question, right: false, !ReportsItself);
    }

    /// <summary>A question is answered in several steps, and is one wrong answer however many of them went wrong.</summary>
    protected virtual bool MissesCountOnce => false;

    /// <summary>It tells the server in words of its own how the child has answered, or tells it nothing.</summary>
    protected virtual bool ReportsItself => false;

    /// <summary>An answered question as the analytics call it; none where the game tells of its steps itself.</summary>
    protected virtual string? StepOf(LevelQuestion question) => question.Id;

    /// <summary>For a game that tells the analytics of its steps itself.</summary>
    protected static void ReportStep(string step) =>
        AnalyticsSystemManager.LogAnalyticsPropertiesGameStepCompleted?.Invoke(step);

    /// <summary>To the analytics, a song is a film.</summary>
    protected static void ReportSong(string song, string world, bool hasEnded) =>
        AnalyticsSystemManager.LogAnalyticsPropertiesVideoEvents?.Invoke(song, hasEnded, 0, world);

    // Some games put several at once, and count them one after the other.
    protected override void OnAsked(Question question)
    {
        if (IsLastOne())
            Guide.Say(closeToEnd.Entries[0], Moment.Right, IsLastOne);

        bool IsLastOne() => Answered > 0 && Answered == LevelLength - 1;
    }

    protected sealed override void OnAnswered(Question question, float? share)
    {
        var answered = (LevelQuestion)question;
        // What somebody else has done was not known at the first try.
        if (share < 1 && (MissesCountOnce || !IsMissKept))
            JsonParser.UpdateAnswer(answered, right: false, !ReportsItself);
        JsonParser.UpdateAnswer(answered, right: true, !ReportsItself);
        if (StepOf(answered) is { } step)
            ReportStep(step);
        if (Answered >= LevelLength)
            Complete();
    }

    protected override void OnUnderstood() =>
        AnalyticsSystemManager.LogAnalyticsPropertiesGameMechanicsUnderstood?.Invoke();

    protected sealed override void OnCompleted() => Win();

    Story Entering()
    {
        if (LevelLength == 0)
        {
            Log.Warning($"{OpenedAs} has no questions.");
            Back.Leave();
            yield return Wait.Until(() => false);
        }
        yield return clouds.ClearCloud();
        if (IsFirstVisit)
            yield return Wait.For(Introduce());
    }

    [Operation]
    static void ReportStart() => AnalyticsSystemManager.LogAnalyticsPropertiesGameStarted?.Invoke();
}
