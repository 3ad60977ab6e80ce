using Corvanta.Onboarding.AppFlow.Controller;
using Zadarid.GameData.DaderIravi;
using Zadarid.GameData.OpeningExperience;

namespace Corvanta.Zadarid.Platform.OX;

/// <summary>How far a child has come with its first day in the classic half. The server knows it too.</summary>
public sealed class OpeningExperienceServices(IGameDataService gameDataService)
{
    /// <summary>The attribute that holds the scene in which the child goes on.</summary>
    public const string Checkpoint = "OOXCheckPoint_Scene";

    /// <summary>Where a child gets that leaves before the end.</summary>
    public const string WayOut = ChildProfileSelectionStateController.SceneName;

    static readonly string[] scenes =
    [
        ProfileToGameFlow.ProfileToGameFlow.ClassicBeginning,
        "GameDaderIravi",
        "Comic2_V1",
        "WorldAustraliaReef_OX",
    ];

    public OpeningExperienceServices()
        : this(ModuleRegistry.Instance.GetModule<IGameDataService>()) { }

    OpeningExperienceGameData Record => gameDataService.GetGameData<OpeningExperienceGameData>();

    /// <summary>What is kept on the device alone, such as how far a child has come within a scene.</summary>
    public static string Recall(string attribute) => Settings.GetText(KeyOf(attribute)) ?? "";

    /// <inheritdoc cref="Recall"/>
    public static void Note(string attribute, string value) => Settings.SetText(KeyOf(attribute), value);

    /// <summary>After the last one, the child goes home. How the compass was lost is told on the way, once.</summary>
    public static string SceneAfter(string scene) =>
        scenes.ElementAtOrDefault(Array.IndexOf(scenes, scene) + 1)
        ?? (Progression.IsStarted ? Data.Headquarters : Data.Introduction);

    public bool GetOXCompleted() => Record.IsOXCompleted;

    public void SetOXCompleted()
    {
        var record = Record;
        if (record.IsOXCompleted)
            return;
        record.IsOXCompleted = true;
        gameDataService.Save(record);
    }

    /// <summary>What is kept comes first: whoever has seen the end must not begin anew.</summary>
    public void CompleteAndReport()
    {
        SetOXCompleted();
        AnalyticsSystemManager.LogAnalyticsOXCompleted?.Invoke();
        AnalyticsScript.instance?.LogOpeningExperienceComplete();
    }

    /// <summary>Another device may have left a scene that this one does not have.</summary>
    public string GetCurrentSavedScene() =>
        Record.OxProgressionSavingAttributes?.Find(entry => entry.Name == Checkpoint)?.Value is { } saved
        && scenes.Contains(saved)
            ? saved
            : scenes[0];

    /// <summary>On the device and in the child's record.</summary>
    public void Save(string attribute, string value)
    {
        Note(attribute, value);
        var record = Record;
        var entries = record.OxProgressionSavingAttributes ??= [];
        if (entries.Find(entry => entry.Name == attribute) is { } known)
            known.Value = value;
        else
            entries.Add(new() { Name = attribute, Value = value });
        gameDataService.Save(record);
    }

    /// <summary>What the family and the server learn of a finished level of the bunny garden, on the first day and later.</summary>
    public static void ReportGarden(string scene, int grade)
    {
        var record = DataSystem.GetRecord<DaderIraviData>();
        record.IsDaderIraviCompleted = DataSystem.CurrentGrade;
        DataSystem.SaveRecord(record);
        Constants.PREVIOUS_GAME_SCENE = "PellixIntroduction";
        ProfileHandlingBackendMethods
            .PostUserAnalyticsToServer(
                ("CurrentGrade", $"{grade}"),
                ("CurrentGame", scene),
                ("CurrentGameStarted", "1"),
                ("CurrentGameCompleted", "1")
            )
            .Forget();
    }

    /// <summary>Opens the first day where the child has left it.</summary>
    public void LaunchOXScene()
    {
        (Constants.LAUNCH_WORLD_SCREEN, Constants.CURRENT_GAME_SCENE) = (false, scenes[1]);
        DataSystem.SetCurrentGameData(scenes[1]);
        LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade(
            GetCurrentSavedScene(),
            isFadeContinueUntilNextScene: true,
            fadeColor: LoadSceneWithCanvasFading.BLUE
        );
    }

    static string KeyOf(string attribute) => attribute + Constants.USER_CHILD_PROFILE_ID;
}
