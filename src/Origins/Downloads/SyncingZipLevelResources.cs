/*
 * Brings the family's content up to date, one block of five grades after another. Sync works out
 * which blocks are missing and FetchAfter gets each block's archives through Fetch, which repeats
 * a failed download by way of Insist. The counters fetched and archives feed Percent, which Report
 * watches in a routine beside the downloads to tell the server and to put up a notice when nothing
 * moves. The family's ResourceDownloadLevel is the lasting mark of progress, moved on after each
 * whole block.
 */
using System.Text.Json.Nodes;
using Corvanta.Bundles;
using Corvanta.Look.Widgets;
using Corvanta.Onboarding.AppFlow.Controller;
using Corvanta.ServerSystem;
using Zadarid.Managers.GameTable;

namespace Corvanta.Core;

/// <summary>Fetches archives of pictures and sounds, five grades each, up to the grade of the family's furthest child.</summary>
public sealed partial class SyncingZipLevelResources(CogMachine machine) : Component, IConnectionPopupListener
{
    const int GradesOfAnArchive = ZipMakerForCurriculum.GradesOfAnArchive;
    /// <summary>
    /// Two factoids for each of the five grades of an archive.
    /// </summary>
    const int FactoidsOfAnArchive = 10;
    const int ChunksOfFactoids = 5;
    const int SecondsBetweenReports = 10;
    const int SecondsToTheAlert = 60;
    const int SecondsToTheNotice = 90;

    NoticeCard? notice;
    int archives;
    int fetched;

    /// <summary>The child sees how far it is.</summary>
    public bool LoadingStatus => machine.Object.IsOn;

    /// <summary>
    /// Zero until Sync has counted the archives, which also avoids a division by zero. Whole
    /// numbers: 1 of 12 gives 8.
    /// </summary>
    public int Percent => archives == 0 ? 0 : 100 * fetched / archives;

    static UserData Family => ModuleRegistry.Instance.GetModule<IUserDataService>().UserData;

    static string Host => GameSettings.Current.ContentHost;

    static string Folder => Path.Combine(Folders.Data, "ResourceDirectory");

    public void EnableLoading(bool enable) => machine.Object.IsOn = enable;

    /// <summary>It ends when all is there. What an earlier run has fetched is not fetched again.</summary>
    public async Task Sync()
    {
        var reports = StartRoutine(Report());
        await ModuleRegistry.Instance.GetModule<IGameTableManager>().FetchTables();
        // Needs at least one child profile, as Max throws on an empty sequence of numbers.
        var highest = Math.Min(Constants.MAX_NO_OF_LEVEL, Family.AllChildProfiles.Max(DataSystem.GradeOf));
        List<int> missing = [];
        // With level 5 stored and a highest grade of 12, this adds 5 and 10, the blocks of grades
        // 6 to 10 and 11 to 15. With a highest grade of 10 it adds just 5.
        for (var level = Family.ResourceDownloadLevel; level < highest; level += GradesOfAnArchive)
            missing.Add(level);
        // One archive of media for a block, and five chunks more where it has factoids: two such
        // blocks make 12.
        archives = missing.Sum(level => 1 + (HasFactoids(level) ? ChunksOfFactoids : 0));
        // One after another and in rising order, because each block moves the stored level past
        // itself.
        foreach (var level in missing)
            await FetchAfter(level);
        reports.Stop();
        await ProfileHandlingBackendMethods.PostLoadingDataToServer((int)Clock.Time, 100, 0);
    }

    public void OnPopupShown() => machine.Stall();

    public void OnTryingAgain() => machine.Run();

    public void OnGivenUp() =>
        ModuleRegistry
            .Instance.GetModule<ISceneManager>()
            .LoadSceneAsyncWithFadeIn(ChildProfileSelectionStateController.SceneName);

    /// <summary>
    /// Two to a grade, counted from 1: level 0 begins at 1, level 5 at 11.
    /// </summary>
    static int FirstFactoid(int level) => 2 * level + 1;

    static bool HasFactoids(int level) => FirstFactoid(level) <= GameConstantsTrainer.MAX_FACTOIDS;

    async Task FetchAfter(int level)
    {
        var accent = Constants.SELECTED_ACCENT is "0" ? "US" : Constants.SELECTED_ACCENT.ToUpperInvariant();
        await Fetch(Host + ZipMakerForCurriculum.FolderOf(accent, level), "ResourceDirectory.zip", Folder);
        if (HasFactoids(level))
        {
            // For level 5 this is "11-20".
            var range = $"{FirstFactoid(level)}-{FirstFactoid(level) + FactoidsOfAnArchive - 1}";
            for (var chunk = 1; chunk <= ChunksOfFactoids; chunk++)
                await Fetch(
                    $"{Host}ResourceDirectory/Factoids/Factoids_v0.3_{range}/Chunk{chunk}/",
                    "Factoids.zip",
                    Path.Combine(Folder, "Factoids")
                );
        }
        // Moved on after the last archive of the block. A run that breaks off halfway begins this
        // block again but skips the finished ones.
        Family.ResourceDownloadLevel = level + GradesOfAnArchive;
        ModuleRegistry.Instance.GetModule<IUserDataService>().OnChildDataUpdated();
    }

    async Task Fetch(string address, string name, string folder)
    {
        // Comes back only on success, so fetched counts each archive once, however many tries it
        // took.
        await Insist(Download);
        machine.Bar.UpdateLoading(100 * ++fetched / archives);

        async Task<bool> Download()
        {
            var succeeded = false;
            // The last progress heard decides: anything but exactly 1 counts as a failure and
            // leads to another try.
            await Server.DownloadAndExtractZipFile(address, name, folder, progress => succeeded = progress == 1);
            return succeeded;
        }
    }

    // Whoever waits decides whether it is tried again.
    async Task Insist(Func<Task<bool>> download)
    {
        while (!await download())
        {
            // A fresh one for each failed try, since a completed source would let the next wait
            // pass at once. TrySetResult puts up with being called twice.
            var again = new TaskCompletionSource();
            if (!GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE)
                ModuleRegistry
                    .Instance.GetModule<INetworkCheckManager>()
                    .ShowInternetConnectionPopup(() => again.TrySetResult());
            else
            {
                machine.Stall();
                DownloadNotice.Show(DownloadTrouble.Refused, () => again.TrySetResult(), OnGivenUp);
            }
            await again.Task;
            machine.Run();
        }
    }

    // The notice hangs for as long as nothing moves. The download goes on behind it.
    Story Report()
    {
        // The -1 can't equal a percentage, so the first pass starts with since at 0. While the
        // percentage stays the same and the machine turns, since grows by 10 a pass: the alert
        // goes out at 60 and the notice at 90, once each, as the values are compared for equality.
        // A new percentage or a stalled machine sets it back to 0 and closes the notice.
        for (var (time, since, last) = (0, 0, -1); ; )
        {
            (since, last) = (Percent == last && machine.IsTurning ? since + SecondsBetweenReports : 0, Percent);
            if (since == 0)
                notice.OrNone()?.Close();
            else if (since == SecondsToTheAlert)
                Alert();
            else if (since == SecondsToTheNotice)
                ShowThatNothingMoves();
            // Not awaited, so a slow answer does not delay the next report.
            ProfileHandlingBackendMethods
                .PostLoadingDataToServer(time += SecondsBetweenReports, Percent, since)
                .Forget(this);
            yield return Wait.Seconds(SecondsBetweenReports);
        }
    }

    void ShowThatNothingMoves()
    {
        notice = NoticeCard.Show("This takes long", "The connection may be slow.", "Start again", "Wait");
        // Starting again opens the scene anew, and its Sync goes on from the stored level.
        notice.Confirmed.Add(LoadingFail.RestartLoading);
        ProfileHandlingBackendMethods.PostRestartLoadingDataToServer(appeared: true).Forget(this);
    }

    void Alert()
    {
        var alert = new JsonObject { ["loading_percentage"] = Percent };
        Server.SendDataToCustomerIO("loading_screen_alert", alert).Forget(this);
    }
}
