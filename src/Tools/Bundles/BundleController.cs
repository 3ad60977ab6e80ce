/*
 * Shows what the bundles behind each label weigh, downloads or clears them, and prints their load
 * times. The dropdown's choice, read through Label, steers Fetch, Download and ClearCache, while
 * BundleDetails goes through the whole list. Sizes are awaited in the background, so the text
 * fields fill in later than the call returns. OnCreated has to run first, because it fills the
 * dropdown and sees to the analytics object that BundleAnalytics reads.
 */
namespace Corvanta.Bundles;

/// <summary>Lets a tester measure, download and clear each label, and read the load times.</summary>
/// <param name="percentageText">The long report.</param>
public sealed class BundleController(DropDown ddLabel, TextRenderer downloadSizeText, TextRenderer percentageText)
    : Component
{
    readonly DownloadSystem downloadSystem = new();

    string Label => ddLabel.Options[ddLabel.Index];

    public static void GoToQAScreen()
    {
        Log.Info("QA Screen Pressed");
        SceneManager.LoadScene("QAScreen");
    }

    public static void GoToVadavizeza() => Dovodizudud.OriginsTransitions.LaunchVadavizezas();

    public void OnLabelChange() => Log.Info(Label);

    public void Fetch()
    {
        // The scene list below appears at once, and the size follows when its task ends.
        ShowSize().Forget(this);
        percentageText.Text = string.Concat(
            SceneDB.Current.GetScensByLabel(Label).Select((scene, i) => $"{i + 1}.{scene}\n")
        );

        async Task ShowSize() => downloadSizeText.Text = await SizeOf(Label);
    }

    public void Download()
    {
        Log.Info($"Download bundles for {Label}");
        downloadSystem.Download(Label).Forget(this);
    }

    public void ClearCache()
    {
        Log.Info("Clearing cache...");
        Log.Info($"Shipped {ContentFolder.Root}, packed {ContentFolder.Packed}, downloaded {Packages.CacheFolder}");
        Packages.Clear(Label).Forget(this);
    }

    public void BundleDetails()
    {
        List().Forget(this);

        async Task List()
        {
            var (report, number) = ("", 0);
            foreach (var label in ddLabel.Options)
            {
                report += Heading(label);
                // A label without scenes is measured under its own name. The number runs on across
                // labels: two scenes under the first and none under the second give 1, 2 and then
                // 3. The text is set after each size, so the report grows on the screen while
                // later sizes are still awaited.
                foreach (var key in SceneDB.Current.GetScensByLabel(label).DefaultIfEmpty(label))
                    percentageText.Text = report += $"{++number}.{key} - {await SizeOf(key)}\n";
            }
        }
    }

    public void BundleAnalytics() =>
        percentageText.Text = string.Concat(
            Find.First<BundleAnalytics>()!
                .Analytics.bundleLoadTime.Select(each =>
                    $"{Heading(each.scene)}Min time {each.minTime}\nMax time {each.maxTime}\n"
                )
        );

    protected override void OnCreated()
    {
        ddLabel.Options = Enum.GetNames<LABEL>();
        // Set quietly, and before the handler is attached, so the first choice is not logged as a
        // change.
        ddLabel.SetQuietly(0);
        ddLabel.Changed += _ => OnLabelChange();
        ServerSystem.ServerConfig.Current.InitConfig(downloadBundles: false).Forget(this);
        if (Find.First<BundleAnalytics>() == null)
            new StageObject(nameof(BundleAnalytics)).Add(new BundleAnalytics());
    }

    protected override void Update()
    {
        // While a download has a handle, its fraction overwrites this text each frame, including a
        // size that Fetch has just written there.
        if (DownloadSystem.Handle is { } download)
            downloadSizeText.Text = $"{download.Fraction}";
    }

    static string Heading(string name) => $"\n<color=red>{name}</color>\n";

    async Task<string> SizeOf(string key) =>
        DownloadSystem.LongToString(await downloadSystem.GetDownloadSizeAsync(key));
}
