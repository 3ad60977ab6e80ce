using Corvanta.Look.Widgets;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.HQ.Memories;

/// <summary>All parts of the story on a wall, for hearing them again. The newest one calls now and then.</summary>
[Scene(SceneName)]
[NeedsTraveller(14)]
public sealed class MemoriesController : Room
{
    public const string SceneName = Data.Memories;

    const float SecondsBetweenPulses = 15;
    const int LockedInSight = 2;
    const int Many = 4;

    static readonly Vector2 besideTheWall = Screen.Spot(960, 1190);

    readonly List<ComicThumbnailButton> open = [];
    readonly PellixInHQ pellix = new();
    HQBackButton back = null!;

    protected override IEnumerable<Asset> Needs =>
        [Memory.Sheet, Memory.WallSheet, Widget.Kit, SoundTable.Named("HQ.sounds"), .. PellixInHQ.Needs];

    protected override void Cast()
    {
        if (!Progression.IsInitialized || !Progression.HasLoadedData || !Progression.IsStarted)
            throw new InvalidOperationException("ProgressionSystem is not ready to be used!");
        Put("Wall", new SpriteRenderer(Memory.Wall), Screen.Spot(0, 0));
        Put("Volumes", new ChildsVolumes());
        Put("Music", HQRotationController.NewMusic());
        UnlockComicThumbnails(Memory.CountTold);
        Put("Pellix", pellix, besideTheWall).Sized(0.7f);
        back = HQBackButton.PutOn(Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder }));
        back.OnHandleClick += Leave;
    }

    protected override Story Play()
    {
        yield return pellix.PopIn();
        yield return pellix.PlayDialog(open.Count < Many ? "First memories" : SceneName);
        StartRoutine(Pulse());
        yield return Wait.For(pellix.Call(("Newest memory", open[^1].PlayAttentionAnimation), ("Home", back.Call)));
    }

    Story Pulse()
    {
        while (true)
        {
            yield return Wait.Seconds(SecondsBetweenPulses);
            open[^1].PlayAttentionAnimation();
        }
    }

    // The fewer there are, the larger they hang. What comes later than next is nobody's memory yet.
    void UnlockComicThumbnails(int known)
    {
        var shown = Memory.All.Take(known + LockedInSight).ToList();
        var wall = MemoryWall.For(shown.Count);
        for (var row = 0; row < wall.Rows; row++)
            Put("Line", new SpriteRenderer(Memory.Line), wall.LineOf(row));
        foreach (var (index, memory) in shown.Index())
        {
            var thumbnail = Put(memory.Scene, new ComicThumbnailButton(memory, index < known), wall.PlaceOf(index));
            thumbnail.Sized(wall.Size);
            thumbnail.Tapped += comic => LoadNextSceneWithCanvasFade(comic.Scene, BLUE);
            thumbnail.Refused += () => pellix.Remark("Locked memory");
            if (index < known)
                open.Add(thumbnail);
        }
    }

    static void Leave() => LoadNextSceneWithCanvasFade(ProfileSceneSelector.HQ, BLUE);
}
