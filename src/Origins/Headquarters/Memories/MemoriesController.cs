using Corvanta.Look.Widgets;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.HQ.Memories;

/// <summary>All parts of the story on a wall, for hearing them again. The newest one calls now and then.</summary>
[Scene(SceneName)]
[NeedsTraveller(14)]
public sealed class MemoriesController : Storyboard
{
    public const string SceneName = "Memories";

    const float SecondsToTheCall = 15;
    const int InARow = 6;
    const float Size = 1.34f;

    readonly List<ComicThumbnailButton> open = [];

    /// <summary>The child has come from here, and expects to come back.</summary>
    public static bool IsLastScene =>
        ModuleRegistry.Instance.GetModuleOrNull<ISceneHistory>()?.GetHistoryStack() is [.., SceneName, _];

    protected override IEnumerable<Asset> Needs => [Memory.Sheet, Widget.Kit, SoundTable.Named("HQ.sounds")];

    public static void Return() => LoadNextSceneWithCanvasFade(SceneName, BLUE);

    protected override void Cast()
    {
        if (!Progression.IsInitialized || !Progression.HasLoadedData || !Progression.IsStarted)
            throw new InvalidOperationException("ProgressionSystem is not ready to be used!");
        Put("Wall", new SpriteRenderer(Memory.Wall), Screen.Spot(0, 0));
        Put("Volumes", new ChildsVolumes());
        Put("Music", new SoundSource()).Play(HQRotationController.Music);
        UnlockComicThumbnails(Progression.CurrentLevel);
        var buttons = Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder });
        buttons.PutRoundButton(Sign.Home, Canvas.Spot(104, 108), radius: 62).Clicked.Add(Leave);
    }

    protected override Story Play()
    {
        while (true)
        {
            yield return Wait.RealSeconds(SecondsToTheCall);
            if (open.Count > 0)
                open[^1].PlayAttentionAnimation();
        }
    }

    void UnlockComicThumbnails(int level)
    {
        foreach (var (index, memory) in Memory.All.Index())
        {
            var place = Screen.Spot(210 + index % InARow * 300, 400 + index / InARow * 400 + (index % 2 == 0 ? 0 : 16));
            var thumbnail = Put(memory.Scene, new ComicThumbnailButton(memory, level >= memory.ProgressLevel), place);
            thumbnail.Object.LocalScale = new Vector3(Size, Size, 1);
            thumbnail.Tapped += comic => LoadNextSceneWithCanvasFade(comic.Scene, BLUE);
            if (level >= memory.ProgressLevel)
                open.Add(thumbnail);
        }
    }

    static void Leave() => LoadNextSceneWithCanvasFade(ProfileSceneSelector.HQ, BLUE);
}
