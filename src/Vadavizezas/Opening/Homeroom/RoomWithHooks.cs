using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.OpeningExperience.Homeroom;

/// <summary>
/// Robin's room as a new child knows it: Pellix has come along, and where the hammock will hang, there are hooks for six
/// bots. It knows no story.
/// </summary>
sealed class RoomWithHooks
{
    const int HookOrder = Depth.Features - 2;
    const float PellixsSize = 0.95f;

    static readonly AudioDB<OEHomeroom.OEHomeroomAudioDB.Clips> music = new();

    // Keeps the cover closed behind which the child has come, until the room is ready.
    readonly Intermission? entry;

    public RoomWithHooks(StageObject stage)
    {
        Bindings = HomeRoomCast.PutOn(stage, HomeRoomSettings.Usual);
        Room.Child("Hammock")!.IsOn = false;
        Room.PutSprite("Cord", HookScenery.Cord, HomeRoomScenery.Corner, HookOrder - 1);
        foreach (var (hook, place) in HookScenery.Hooks.Zip(HookScenery.Places))
            Hooks.Add(PutHook(hook, place));
        Pellix = new Actor(Look.Cast.Pellix.Front) { Order = Depth.Floor + 10 };
        Room.Put("Pellix", Pellix, BesideTheTable).Sized(PellixsSize);
        Pellix.Object.Add(
            new Tappable { Tapped = { () => HomeroomAudioDB.NAME.Tap.Play(), () => Pellix.Play("hop") } }
        );
        Company = stage.Add(new Companions());
        Company.Add("Robin", Robin);
        Company.Add("Pellix", Pellix);
        stage.Add(new TalkingHands(Bindings.robinHandler.robinAnimator, Robin));
        if (!Scenes.IsLoaded(OEDataUtility.OE_FRONTDOOR))
            entry = stage.Put("Entry", new Intermission());
        stage.Put("Music", new AudioTool.AudioHandler(music));
        stage.Put("Gate", new InputController { AutoEnableInputOnSceneLoad = false });
    }

    public static Asset[] Needs =>
        [.. HomeRoomCast.Needs, HookScenery.Sheet, Look.Cast.Pellix.Front, Look.Cast.Rurizu.Front, music, .. Counting];

    /// <summary>A note for each hook.</summary>
    public static SoundClip[] Counting { get; } =
    [.. Enumerable.Range(1, 6).Select(number => SoundClip.At($"Effects/count-{number}.ogg"))];

    public static Vector2 BesideTheTable { get; } = Screen.Spot(1010, 1176);

    public HomeRoomBindings Bindings { get; }

    public StageObject Room => Bindings.Room;

    public Actor Robin => Bindings.robinHandler.robinAnimator.Object.Need<Actor>();

    public Actor Pellix { get; }

    public Companions Company { get; }

    public List<Springy> Hooks { get; } = [];

    /// <param name="byDay">Whatever the hour. Else the window shows the sky to which the door leads.</param>
    public Story Open(bool byDay)
    {
        var hasSounds = false;
        HomeRoomSceneTransition.LoadCommonHomeroomAssets(() => hasSounds = true);
        yield return Wait.Until(() => hasSounds);
        Room.IsOn = Bindings.BackButton.IsOn = true;
        Bindings.robinHandler.PlayIdle();
        if (byDay)
            Bindings.environmentHandler.SetDayEnvironment(force: true);
        else
            Bindings.environmentHandler.CheckDayNight();
        Bindings.environmentHandler.StartAmbient(warmUp: true);
        HomeroomAudioDB.NAME.SFX_HomeroomAmbience.Play();
        OEHomeroom.OEHomeroomAudioDB.Clips.BGM_OEHomeroom.Play();
        InputController.EnableInput();
        entry?.Object.Destroy();
    }

    public static void FadeOutSounds()
    {
        HomeroomAudioDB.NAME.SFX_HomeroomAmbience.FadeOut(0.5f);
        OEHomeroom.OEHomeroomAudioDB.Clips.BGM_OEHomeroom.FadeOut(0.5f);
    }

    /// <summary>The camera goes as near to a place as it can without looking past the edge of the room.</summary>
    public Beat Glide(Vector2 place, float size, float seconds) => Bindings.homeRoomCamera.LookAt(place, size, seconds);

    /// <summary>The board comes down. Nobody can draw on it yet.</summary>
    public void HangUpTheBoard()
    {
        HomeroomAudioDB.NAME.SFX_BlackboardFall.Play();
        Bindings.featureHandler.blackBoardFeature!.Animator.Fire(BlackBoardFeature.Down);
    }

    Springy PutHook(Sprite picture, Vector2 place)
    {
        var hook = Room.PutSprite("Hook", picture, place, HookOrder);
        var spring = hook.Object.Add(new Springy());
        hook.Object.Add(new RoomInteractable()).OnTap += () => spring.Nudge(200);
        return spring;
    }
}
