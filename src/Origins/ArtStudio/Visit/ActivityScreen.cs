/*
 * Shows the easels of one course and waits for the child to choose. Cast builds the park, the
 * easels and the buttons; Play then shows a newly hung picture, uncovers a new easel, and from
 * there on keeps inviting whenever it has been quiet. The taps set up in Cast lead to the methods
 * that change the scene, and they raise isLeaving, which Play's waiting also watches. One class
 * serves all the scenes listed on it, and the name it was opened under tells the course.
 */
using Corvanta.Look.Widgets;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.ArtApp;

/// <summary>Five easels in the park, with the pictures of a course. What was begun stands there as it was left.</summary>
[Scene("_ActivityScreen_AUS_Dot")]
[Scene("_ActivityScreen_Brazil_Shapes")]
[Scene("_ActivityScreen_Canada_Tissue")]
[Scene("_ActivityScreen_India_Mandala")]
[Scene("_ActivityScreen_Mexico_Skull")]
[Scene("_ActivityScreen_UK_Found")]
[Scene("_ActivityScreen_UND_Mud")]
[Scene("_ActivityScreen_USA_Graffiti")]
[Scene("_ActivityScreen_SA_Dolls")]
[Scene("_ActivityScreen_China_Umbrella")]
[Scene("_ActivityScreen_Egypt_Papyrus")]
[NeedsArtist]
public sealed partial class ActivityScreen : Room
{
    const float SecondsToLookAtIt = 1.6f;
    const int ControlsOrder = 30;

    internal static readonly SoundTable Lines = SoundTable.Named($"ArtApp.{nameof(ActivityScreen)}");

    /// <summary>
    /// Activity n stands at place n - 1, so there must be at least as many places as
    /// Sketches.Count. The last two are smaller and higher up, which makes them look farther away.
    /// </summary>
    static readonly (Vector2 Foot, float Size)[] places =
    [
        (Screen.Spot(300, 1130), 1),
        (Screen.Spot(800, 1150), 1),
        (Screen.Spot(1290, 1130), 1),
        (Screen.Spot(1330, 640), 0.62f),
        (Screen.Spot(1690, 650), 0.62f),
    ];

    static readonly Vector2 besideEasels = Screen.Spot(1690, 1130);
    /// <summary>
    /// The same numbers as the gallery button in Cast. Move both together, or the picture flies to
    /// the wrong spot.
    /// </summary>
    static readonly Vector2 placeOfGallery = Screen.Spot(1800, 126);

    readonly List<EaselInPark> easels = [];
    SFXHolder sounds = null!;
    MsRidav davev = null!;
    FUEHand hand = null!;
    Button gallery = null!;
    Button home = null!;
    OldOrNew choice = null!;
    Silence silence = null!;
    bool isLeaving;

    protected override IEnumerable<Asset> Needs =>
        [
            Park.Sheet,
            Course.Sketches.Small,
            ArtSigns.Sheet,
            Widget.Kit,
            FUEHand.Template,
            .. MsRidav.Needs,
            .. SFXHolder.Needs,
        ];

    /// <summary>The child's own, which hangs in the gallery. It has not seen yet where that is.</summary>
    public static string NewPicture
    {
        get => Settings.GetText(NewPictureKey);
        // Keeps only the name of the file, without its folder, and Play compares it with names cut
        // the same way. The key holds the child's profile, so each child has its own.
        set => Settings.SetText(NewPictureKey, Path.GetFileName(value));
    }

    static string NewPictureKey => $"{Constants.USER_CHILD_PROFILE_ID}_ScreenshotTaken";

    // Who comes back from a picture or from the gallery is shown the way home, and not asked to paint all evening.
    bool HasPainted => SceneBefore.Name == Course.Name || SceneBefore.Name == Gallery.SceneName;

    /// <summary>
    /// Every scene name on this class must belong to a course, as nothing here handles a missing
    /// one.
    /// </summary>
    Course Course => Course.Find(OpenedAs)!;

    protected override void Cast()
    {
        Put("Park", new SpriteRenderer(Park.Meadow), Screen.Spot(0, 0));
        Put("Volumes", new ChildsVolumes());
        Put("Music", ArtRoom.NewMusic());
        sounds = Put("Sounds", new SFXHolder());
        // Counts down, so the small easels at the back are put before the large ones in front. The
        // list easels is therefore in reverse, and must be searched by Activity, not by position.
        for (var activity = Sketches.Count; activity >= 1; activity--)
            PutEasel(activity);
        davev = Put("Davev", new MsRidav(besideEasels));
        hand = FUEHand.Create();
        hand.Speaks = false;
        // Needs davev and hand, so it comes after both.
        choice = Put("Choice", new OldOrNew(Course, davev, hand));
        var controls = Put("Controls", new Canvas { Camera = Camera.Main, Order = ControlsOrder });
        home = controls.PutRoundButton(Sign.Home, Canvas.Spot(104, 116));
        home.Clicked.Add(GoToMenu);
        gallery = controls.PutRoundButton(ArtSigns.Picture, Canvas.Spot(1800, 126), Colour.Plum, CueRole.Toy, 88);
        gallery.Clicked.Add(GoToGallery);
        PutSwitch(controls, Sign.Note, SoundSwitches.MusicKey, Mixer.Music, 1580);
        PutSwitch(controls, Sign.Speaker, SoundSwitches.EffectsKey, Mixer.Effects, 1420);
    }

    protected override Story Play()
    {
        DataSystem.SetCurrentActivityPerformed(DataSystem.ACTIVITY_ART);
        ArtReports.Visited();
        // While Davev talks, the hand points or the child is leaving, it does not count as
        // silence.
        silence = Put(
            "Silence",
            new Silence(() => davev.IsPlaying || hand.IsShowing || isLeaving) { IsForChoosing = true }
        );
        // After painting or a visit to the gallery the easels step back to being toys, and the way
        // home becomes what is wanted.
        if (HasPainted)
        {
            easels.ForEach(easel => easel.Object.Need<Tappable>().Role = CueRole.Toy);
            home.Object.Need<Cue>().Role = CueRole.Wanted;
            home.Object.Add(Cue.Hint());
        }
        if (Exhibition.All.Find(file => Path.GetFileName(file) == NewPicture) is { } mine)
            yield return Wait.For(ShowWhereItHangs(mine));
        // The list runs from the last activity to the first, so if several easels were new, the
        // one with the highest number would be uncovered.
        if (easels.Find(easel => easel.IsNew) is { } next)
        {
            sounds.Play("SFX_WipeUp");
            yield return Wait.All(next.Uncover(), davev.Say(Lines["Audio_ActivitySelection_Uncovered"]));
        }
        if (HasPainted)
            home.Nod();
        // Each round waits for the next silence and then repeats the open question, or else
        // invites to the easels. MaySpeak decides whether this is done with words.
        while (true)
        {
            yield return Wait.For(silence.Next());
            yield return Wait.For(choice.IsOpen ? choice.AskAgain(silence.MaySpeak) : Invite(silence.MaySpeak));
        }
    }

    protected override void Update()
    {
        if (Input.BackPressed)
            GoToMenu();
    }

    // It stands there once more, in its frame, and flies into the gallery.
    Story ShowWhereItHangs(string file)
    {
        // Overwritten before the first wait, so the picture is shown once only, even if the child
        // leaves halfway through.
        NewPicture = "";
        var picture = Put("Newest", new Exhibit(Park.Frame), Screen.Spot(960, 560));
        // Above the controls, so that it passes in front of the gallery button and not behind it.
        picture.Group.Order = ControlsOrder + 1;
        picture.ScaleTo(1.4f);
        picture.Show(file);
        var words = davev.Say(Lines["Audio_ActivitySelection_Hung"]);
        // A child who is already leaving does not have to wait out the 1.6 seconds.
        yield return Wait.Any(Wait.Seconds(SecondsToLookAtIt), Wait.Until(() => isLeaving));
        // Not waited for: shrinking and flying take the same 0.8 seconds and run side by side.
        picture.ScaleTo(0.1f, 0.8f).Eased(Ease.InSine);
        yield return picture.MoveTo(placeOfGallery, 0.8f).Eased(Ease.InOutSine);
        picture.Object.Destroy();
        sounds.Play(Lines["acHighlight"]);
        gallery.PunchScale(0.2f, 1.2f, vibrato: 4);
        // The words began before the flight. Waiting for them here keeps them from running into
        // the line about an uncovered easel.
        yield return words;
    }

    Story Invite(bool speaks)
    {
        // Looked up by its number, because the list is in reverse. Without leave to speak, the
        // nudge is all there is.
        var picture = easels.First(easel => easel.Activity == 1).Object;
        picture.PunchScale(0.06f, 0.8f, vibrato: 3);
        if (!speaks)
            yield break;
        yield return davev.Say(Line("PickAny"));
        // Needs a collider somewhere in the easel, as the hand points at its centre.
        yield return hand.Tap(picture, at: picture.GetInChildren<Collider>()!.Bounds.Centre);
    }

    void PutEasel(int activity)
    {
        var (foot, size) = places[activity - 1];
        var easel = Put($"Easel {activity}", new EaselInPark(Course, activity), foot);
        easel.ScaleTo(size);
        easel
            .Object.Add(new Tappable { Role = easel.IsLocked ? CueRole.Toy : CueRole.Wanted })
            .Tapped.Add(() => ChooseActivity(easel));
        easels.Add(easel);
    }

    /// <summary>
    /// These lines come from MsRidav, unlike those in Lines, which belong to this screen.
    /// </summary>
    static SoundEntry Line(string name) => MsRidav.LineOf($"Audio_ActivitySelection_{name}");

    static void PutSwitch(Canvas controls, Sprite sign, string key, string group, float x)
    {
        // On, unless it was switched off before. The change flips what is stored and ignores the
        // button's own value, so the two agree only if the button starts out from the stored one.
        var isOn = Settings.GetInt(SoundSwitches.KeyOf(key), 1) == 1;
        controls.PutRoundToggle(sign, isOn, Canvas.Spot(x, 116), radius: 62).Changed += _ =>
        {
            SoundSwitches.Flip(key);
            SoundSwitches.Apply(key, group);
        };
    }
}
