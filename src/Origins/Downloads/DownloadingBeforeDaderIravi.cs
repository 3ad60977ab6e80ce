/*
 * Runs the waiting scene from the first check to the scene that follows. Cast builds the cog
 * machine, the strip of news and the syncing component, which shares the machine so that it can
 * move its bar and stall it. Play preloads the dependencies, asks whether anything is missing,
 * syncs if so, then celebrates and leaves. Three scene names open this storyboard, and the one it
 * was opened as decides where it goes next.
 */
using Corvanta.AddressablesImplementation;
using Corvanta.Dovodizudud.Addressables;
using Corvanta.LoadingScreens;
using Corvanta.Look.Widgets;

namespace Corvanta.Core;

/// <summary>
/// Where a child waits, and pushes the cogs, while classic content is fetched. All of it comes with the game up to the
/// last grade, so nobody is sent here yet.
/// </summary>
[Scene("OriginCogsScreen"), Scene("ResourceCheckBeforeMapRoom"), Scene(BeforeTheFirstGame)]
[NeedsClassicChild]
public sealed class DownloadingBeforeDaderIravi : Storyboard
{
    const string BeforeTheFirstGame = "DaderIraviResourceCheck";
    const string FirstGame = "GameDaderIravi";

    const float SecondsToTheNews = 6;

    static readonly SoundTable words = SoundTable.Named("SmallScenes");
    static readonly Sheet sheet = new("cogs-news");
    static readonly Sprite strip = sheet.Add("strip", c => c.Cut(Craft.Box(-660, -46, 1320, 92, 22), Colour.Cream, 9));

    readonly SoundSource voice = new();
    readonly CogMachine machine = new();
    readonly AddressablesDependencyPreloader preloader = new();
    SyncingZipLevelResources sync = null!;

    protected override IEnumerable<Asset> Needs =>
        [.. CogMachine.Needs, VadavizezasCogsScreenViewManager.Spark, Widget.Kit, sheet, words];

    protected override void Cast()
    {
        Put("Machine", machine);
        machine.Object.Add(new BoxCollider(16, 10));
        machine.Object.Add(new VadavizezasCogsScreenViewManager(machine));
        machine.Object.Add(Cue.Tap(CueRole.Toy));
        // The canvas takes no input, so the strip does not catch taps meant for the machine.
        var board = Put("News", new Canvas { TakesInput = false });
        board.PutPaper("Strip", strip, Canvas.Spot(960, 1116));
        var news = board.PutLabel("", Canvas.Spot(960, 1116), size: 50);
        news.Object.Add(new CogsScreenMessageHandler(news));
        Object.Add(preloader);
        Object.Add(voice);
        sync = Put("SyncingUpdatingFolder(Clone)", new SyncingZipLevelResources(machine));
    }

    /// <summary>
    /// Runs beside the sync. If that ends within six seconds, Play stops this story before a word
    /// is spoken.
    /// </summary>
    Story TellWhoWaits()
    {
        yield return Wait.Seconds(SecondsToTheNews);
        yield return voice.Play(words["DialogueDelayerForDownloadingScreen"]);
    }

    protected override Story Play()
    {
        yield return Wait.For(preloader.PreloadDependencies(null));
        var isMissing = DataSystem.ShouldDownloadResourceForBucketGrading();
        // Reported whether or not something is missing; the two download reports below frame a
        // real sync.
        AnalyticsSystemManager.LogAnalyticsPropertiesCogScreen?.Invoke(isMissing);
        if (isMissing)
        {
            AnalyticsSystemManager.LogAnalyticsPropertiesDownloads?.Invoke("cogscreen", false, 0);
            // Started as a routine of its own, because waiting for it here would hold back the
            // sync.
            var telling = StartRoutine(TellWhoWaits());
            yield return Wait.For(sync.Sync());
            telling.Stop();
            AnalyticsSystemManager.LogAnalyticsPropertiesDownloads?.Invoke("cogscreen", true, 1);
        }
        machine.Celebrate();
        Object.Add(Cue.End());
        if (OpenedAs != BeforeTheFirstGame)
            ProfileToGameFlow.ProfileToGameFlow.LaunchOrigins();
        else
        {
            // The inner assignment sets the global scene name and passes the same value on, so
            // both agree before the game scene loads.
            DataSystem.SetCurrentGameData(Constants.CURRENT_GAME_SCENE = FirstGame);
            Scenes.Load(FirstGame);
        }
    }
}
