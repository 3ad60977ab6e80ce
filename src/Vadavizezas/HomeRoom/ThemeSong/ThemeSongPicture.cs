using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look;
using Corvanta.Look.Areas;
using Corvanta.Look.Cast;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.ThemeSong;

/// <summary>What a verse shows. It is pushed in from the right, acts to the song's time, and is pulled out to the left.</summary>
/// <param name="begins">Seconds into the song, like all times here.</param>
public abstract class ThemeSongPicture(float begins, float? ends = null) : Storyboard
{
    const float Wings = 18;

    TimelinePlayer? song;
    Actor? latecomer;
    double openedAt;

    public static Asset[] Props => [FrontDoorScenery.Sheet, ThemeSongScenery.Sheet, Pellix.Front, Bots.Front];

    protected override IEnumerable<Asset> Needs => Props;

    /// <summary>All that slides.</summary>
    protected StageObject Set { get; private set; } = null!;

    float SongTime => song?.Time ?? begins + (float)(Clock.Time - openedAt);

    public static Wayside PutLandscape(StageObject stage)
    {
        stage.PutSprite("Sky", FrontDoorScenery.Sky, FrontDoorScenery.Corner, -4);
        stage.PutSprite("Sun", FrontDoorScenery.Sun, Screen.Spot(260, 0), -3).Object.Add(new Springy());
        var cloud = stage.PutSprite("Cloud", FrontDoorScenery.Cloud, Screen.Spot(1680, -80), -3);
        cloud.MoveBy(new Vector2(-1, 0), 4.14f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        stage.PutSprite("Land", FrontDoorScenery.Land, FrontDoorScenery.Corner, -2);
        return stage.Put("Wayside", new Wayside());
    }

    protected override void CastCommon()
    {
        song = Find.First<ThemeSongHandler>()?.ThemeSongTimeline;
        openedAt = Clock.Time;
        Set = new StageObject("Set", Object) { LocalPosition = new Vector3(Wings, 0, 0) };
        if (song != null)
            return;
        PutLandscape(Object);
        var clip = SoundTable.Named(nameof(ThemeSongHandler))["ThemeSongTimeline"].Next().Clip;
        Object.Put("Song", new SoundSource(clip) { PlaysByItself = true, Time = begins });
    }

    // The song's track switches it off until its verse comes, and that ends a routine.
    protected override void OnEnabled() => StartRoutine(Perform());

    protected abstract Story Act();

    protected Beat At(float time) => Wait.Until(() => SongTime >= time);

    protected SpriteRenderer PutProp(Sprite sprite, float x, float y) =>
        Set.PutSprite(sprite.Name, sprite, Screen.Spot(x, y), 0);

    protected Actor PutPellix(float x, float y) => Set.Put("Pellix", new Actor(Pellix.Front), Screen.Spot(x, y));

    /// <summary>He hops in from the left by himself, for the picture before takes a Pellix with it.</summary>
    protected Actor PutPellixInTheWings(float y) =>
        latecomer = Object.Put("Pellix", new Actor(Pellix.Front), Screen.Spot(-160, y));

    protected Actor PutBot(string looks, float x, float y) =>
        Set.Put("Bot", new Actor(Bots.Front).Wear(looks), Screen.Spot(x, y));

    protected static Tween Leap(
        Actor actor,
        float x,
        float y,
        float seconds = 0.5f,
        float height = 0.9f,
        int hops = 1
    ) => actor.JumpTo(Screen.Spot(x, y), height, seconds, hops, local: true).Eased(Ease.Linear);

    Story Perform()
    {
        yield return At(begins);
        Set.MoveXTo(0, 0.7f).Eased(Ease.InOutSine).Then(() => latecomer?.Object.SetParent(Set));
        yield return Wait.For(Act());
        if (song == null)
            Object.Add(Cue.End());
        else if (ends is { } end)
        {
            yield return At(end);
            Set.MoveXTo(-Wings, 0.7f).Eased(Ease.InOutSine);
        }
    }
}
