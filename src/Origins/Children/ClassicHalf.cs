using Corvanta.ProfileToGameFlow;
using Corvanta.ProgressionSystem.Impl;
using Corvanta.Zadarid;

namespace Corvanta.OriginDataSystem;

/// <summary>
/// The classic half as the hand-over knows it. The switch is a template: while one of this class is announced as
/// <c>[BuiltIn("ClassicHalf")]</c>, children who have finished the newer half are moved here. Without it, its scenes can only
/// be opened by themselves.
/// </summary>
public abstract class ClassicHalf : ModuleComponent<IClassicHalf>, IClassicHalf
{
    static bool ChildIsHere =>
        DataSystem.IsChildProfileInitialized
        && ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild?.profID
            == DataSystem.childProfileData?.ChildID
        && ModuleRegistry.Instance.GetModule<IPlatformDataService>().CurrentPlatform == Constants.PLATFORM_ORIGIN;

    /// <summary>Makes the selected child the one whose records the classic half uses.</summary>
    public static void TakeInChild(string childId, int grade)
    {
        if (ModuleRegistry.Instance.GetModuleOrNull<IClassicProgress>() == null)
            ModuleRegistry.Instance.RegisterModule<IClassicProgress>(new ProgressForAnalytics());
        DataSystem.InitDataObjects();
        ProgressionSystemSessionHandler.LoadProfileData();
        DataSystem.InitializeProfile(childId, grade);
    }

    public void LoadChild(string childId, int grade) => TakeInChild(childId, grade);

    public bool ShouldDownloadResourceForBucketGrading() => DataSystem.ShouldDownloadResourceForBucketGrading();

    public void SetCurrentGameData(string sceneName) => DataSystem.SetCurrentGameData(sceneName);

    public abstract bool GetOXCompleted();

    public abstract void LaunchOXScene();

    public abstract void LaunchProfileScene();

    protected override void OnCreated()
    {
        base.OnCreated();
        Scenes.Loaded += Visit;
    }

    protected override void OnDestroyed()
    {
        Scenes.Loaded -= Visit;
        base.OnDestroyed();
    }

    static void Visit(Scene scene)
    {
        if (!ChildIsHere)
            return;
        if (!Data.AvoidSceneForLoggingAnalytics.Contains(scene.Name))
            DataSystem.LogActivity(scene.Name);
        if (!Data.AvoidSceneForPostingAnalytics.Contains(scene.Name))
            DataSystem.PostAnalyticsToServer().Forget();
    }

    sealed class ProgressForAnalytics : IClassicProgress
    {
        public bool HasLoadedData => Progression.HasLoadedData;

        public bool IsStarted => Progression.IsStarted;

        public int CurrentPoints => Progression.CurrentPoints;

        public int CurrentLevel => Progression.CurrentLevel;

        public bool IsCurrentGradeCompleted =>
            DataSystem.currentGameData?.GetGradeDataForCurrentGradeIndex().Completed > 0;
    }
}
