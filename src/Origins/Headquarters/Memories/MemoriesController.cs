using Corvanta.Look.Widgets;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.HQ.Memories;

/// <summary>All parts of the story on a wall, for hearing them again. The newest one calls now and then.</summary>
[Scene(SceneName)]
[NeedsTraveller(14)]
public sealed class MemoriesController : Storyboard
{
    public const string SceneName = "Memories";

    const int InARow = 6;
    const float Size = 1.34f;

    static readonly Vector2 besideTheWall = Screen.Spot(960, 1355);

    readonly List<ComicThumbnailButton> open = [];
    readonly PellixInHQ pellix = new();
    HQBackButton back = null!;

    /// <summary>The child has come from here, and expects to come back.</summary>
    public static bool IsLastScene =>
        ModuleRegistry.Instance.GetModuleOrNull<ISceneHistory>()?.GetHistoryStack() is [.., SceneName, _];

    protected override IEnumerable<Asset> Needs =>
        [Memory.Sheet, Memory.WallSheet, Widget.Kit, SoundTable.Named("HQ.sounds"), .. PellixInHQ.Needs];

    public static void Return() => LoadNextSceneWithCanvasFade(SceneName, BLUE);

    protected override void Cast()
    {
        if (!Progression.IsInitialized || !Progression.HasLoadedData || !Progression.IsStarted)
            throw new InvalidOperationException("ProgressionSystem is not ready to be used!");
        Put("Wall", new SpriteRenderer(Memory.Wall), Screen.Spot(0, 0));
        Put("Volumes", new ChildsVolumes());
        Put("Music", HQRotationController.NewMusic());
        UnlockComicThumbnails(Progression.CurrentLevel);
        Put("Pellix", pellix, besideTheWall).Sized(0.8f);
        back = HQBackButton.PutOn(Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder }));
        back.OnHandleClick += Leave;
    }

    protected override Story Play()
    {
        yield return pellix.PopIn();
        yield return pellix.PlayDialog(SceneName);
        yield return Wait.For(pellix.Call(("Newest memory", open[^1].PlayAttentionAnimation), ("Home", back.Call)));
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
