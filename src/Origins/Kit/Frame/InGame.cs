using Corvanta.Utilities.FuePellix;

namespace Corvanta.Zadarid;

/// <summary>
/// The storyboard of a game of the classic half: a <see cref="PlayedGame"/> behind clouds, with the child's saved game. Its
/// story begins with <see cref="Enter"/>, asks the <see cref="Questions"/>, and ends with <see cref="PlayedGame.Finish"/>.
/// Most are a <see cref="WordGame"/>. The others say themselves what is <see cref="PlayedGame.Taught"/>, each a
/// <see cref="LevelQuestion"/>.
/// </summary>
/// <param name="name">Its saved game is called after it: "GameSavedDataWormy.xml".</param>
/// <param name="sounds">Its table, as in <c>new AudioDB&lt;WormyAudioDB&gt;()</c>.</param>
[NeedsClassicChild]
public abstract partial class InGame(string name, BaseAudioContainer? sounds = null) : PlayedGame(sounds)
{
    const float SecondsBeforeReport = 2;

    static readonly SoundTable closeToEnd = SoundTable.Named("CorrectResultObj");
    static readonly SoundTable praise = SoundTable.Named("CorrectResultObj.correctDialogues");
    static readonly SoundTable comfort = SoundTable.Named("WrongResultObj");

    CloudTransitionHandlerInUICanvas clouds = null!;

    public BackToWorld Back { get; private set; } = null!;

    public GetSavedXmlData SavedGame { get; private set; } = null!;

    /// <summary>Nobody has shown the child yet how this game is played.</summary>
    public static bool IsFirstVisit => Constants.LAUNCH_FUE;

    /// <summary>The child's grade, counted from 1.</summary>
    public static int Grade => Constants.CURRENT_LEVEL;

    /// <summary>So many of the grade's questions make a level.</summary>
    protected virtual int LevelLength => Agenda.Count;

    protected override IEnumerable<Asset> CommonNeeds =>
        [.. base.CommonNeeds, .. CloudTransitionHandlerInUICanvas.Needs, closeToEnd, praise, comfort];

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

    protected override void OnMissed(Question question) => Write(question, isRight: false);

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
        // What somebody else has done was not known at the first try.
        if (share < 1 && !IsMissKept)
            Write(question, isRight: false);
        Write(question, isRight: true);
        if (StepOf((LevelQuestion)question) is { } step)
            ReportStep(step);
        if (Answered >= LevelLength)
            Complete();
    }

    protected override void OnUnderstood() =>
        AnalyticsSystemManager.LogAnalyticsPropertiesGameMechanicsUnderstood?.Invoke();

    protected sealed override void OnCompleted() => Win();

    void Write(Question question, bool isRight) =>
        JsonParser.UpdateAnswer((LevelQuestion)question, isRight, !ReportsItself);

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
