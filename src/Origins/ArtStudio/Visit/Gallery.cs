using Corvanta.Look.Widgets;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.ArtApp;

/// <summary>The finished pictures of all the family's children, six to a page, the newest first. A touched one comes close.</summary>
[Scene(SceneName)]
[NeedsArtist]
public sealed partial class Gallery : Room
{
    public const string SceneName = "_Gallery";

    const int Remarks = 2;
    const int Wall = 1;
    const int Near = 20;
    const float CloseUp = 2.5f;
    const float Seconds = 0.45f;

    static readonly SoundTable lines = SoundTable.Named($"ArtApp.{nameof(Gallery)}");
    static readonly Vector2 besidePictures = Screen.Spot(1770, 1150);
    static readonly Vector2 eyes = Screen.Spot(960, 610);

    readonly List<Exhibit> exhibits = [];
    SFXHolder sounds = null!;
    MsRidav davev = null!;
    StageObject dusk = null!;
    Button home = null!;
    Button newer = null!;
    Button older = null!;
    Button bin = null!;
    Exhibit? near;
    int page;
    Silence silence = null!;
    bool isLeaving;

    protected override IEnumerable<Asset> Needs =>
        [Museum.Sheet, ArtSigns.Sheet, Widget.Kit, lines, .. MsRidav.Needs, .. SFXHolder.Needs];

    protected override void Cast()
    {
        Put("Wall", new SpriteRenderer(Museum.Wall), Screen.Spot(0, 0));
        Put("Volumes", new ChildsVolumes());
        Put("Music", ArtRoom.NewMusic());
        sounds = Put("Sounds", new SFXHolder());
        foreach (var (frame, place) in Museum.Frames.Zip(Museum.Places))
            PutExhibit(frame, place);
        dusk = ArtSigns.PutDusk(Object, Near - 1);
        dusk.IsOn = false;
        davev = Put("Davev", new MsRidav(besidePictures));
        var controls = Put("Controls", new Canvas { Camera = Camera.Main, Order = 30 });
        home = controls.PutRoundButton(Sign.Home, Canvas.Spot(104, 116));
        home.Clicked.Add(Exit);
        newer = PutArrow(controls, Sign.Back, 120, -1);
        older = PutArrow(controls, Sign.Next, 1800, 1);
        bin = controls.PutRoundButton(ArtSigns.Bin, Canvas.Spot(1800, 1090), Colour.Plum, CueRole.GrownUp, 56);
        bin.Clicked.Add(DeleteArtWork);
        Show(0);
    }

    protected override Story Play()
    {
        yield return Wait.Seconds(0.8f);
        silence = Put("Silence", new Silence(() => davev.IsPlaying || near != null || IsAsking));
        for (var isNew = true; ; isNew = false)
        {
            var hasSeveral = exhibits[1].File != null;
            if (isNew || (hasSeveral && silence.Signs < Remarks))
                yield return davev.Say(
                    lines[
                        exhibits[0].File == null ? "Audio_Gallery_Empty"
                        : hasSeveral && isNew ? "Audio_Gallery_Look1"
                        : "Audio_Gallery_Look2"
                    ]
                );
            else
                Chance.Pick(exhibits).Object.PunchTurn(3, 0.8f, vibrato: 3);
            // Who keeps looking is not sent away, but knows the way.
            home.Object.Need<Cue>().Role = CueRole.Wanted;
            yield return Wait.For(silence.Next());
            if (isNew)
                home.Object.Add(Cue.Hint());
            home.Nod();
        }
    }

    protected override void Update()
    {
        if (Input.BackPressed && !IsAsking)
            Exit();
    }

    void PutExhibit(Sprite frame, Vector2 place)
    {
        var exhibit = Put("Exhibit", new Exhibit(frame), place);
        exhibit.Object.Add(new Tappable { Role = CueRole.Toy }).Tapped.Add(() => OnClickScreenShot(exhibit));
        exhibits.Add(exhibit);
    }

    Button PutArrow(Canvas controls, Sprite sign, float x, int step)
    {
        var arrow = controls.PutRoundButton(sign, Canvas.Spot(x, 600), role: CueRole.Toy, radius: 78);
        arrow.Clicked.Add(() => Show(page + step));
        return arrow;
    }

    void Show(int number)
    {
        var files = Exhibition.All;
        var last = Math.Max(0, (files.Count - 1) / exhibits.Count);
        page = Math.Clamp(number, 0, last);
        foreach (var (place, exhibit) in exhibits.Index())
            exhibit.Show(files.ElementAtOrDefault(page * exhibits.Count + place));
        (newer.Object.IsOn, older.Object.IsOn, bin.Object.IsOn) = (page > 0, page < last, false);
    }

    void OnClickScreenShot(Exhibit exhibit)
    {
        // The other fingers of the hand, and who taps on and on, mean the same.
        var burst = Theatre.Keep<Burst>();
        if (burst.IsSpent || exhibit != near && exhibit.Group.Order == Near)
            return;
        sounds.Play("SFX_Tap");
        if (near != null)
            HangBack();
        else if (exhibit.File == null)
        {
            exhibit.Object.PunchTurn(3, 0.8f, vibrato: 3);
            home.Nod();
            if (!davev.IsPlaying)
                davev.Say(lines["Audio_Gallery_Frame"]);
        }
        else
        {
            burst.Spend();
            Bring(exhibit);
        }
    }

    void Bring(Exhibit exhibit)
    {
        near = exhibit;
        exhibit.Group.Order = Near;
        exhibit.MoveTo(eyes, Seconds).Eased(Ease.InOutSine);
        exhibit.ScaleTo(CloseUp, Seconds).Eased(Ease.InOutSine);
        (dusk.IsOn, bin.Object.IsOn) = (true, true);
        (newer.Interactable, older.Interactable) = (false, false);
    }

    void HangBack()
    {
        var exhibit = near!;
        near = null;
        exhibit.ScaleTo(1, Seconds).Eased(Ease.InOutSine);
        exhibit
            .MoveTo(Museum.Places[exhibits.IndexOf(exhibit)], Seconds)
            .Eased(Ease.InOutSine)
            .Then(() => exhibit.Group.Order = Wall);
        (dusk.IsOn, bin.Object.IsOn) = (false, false);
        (newer.Interactable, older.Interactable) = (true, true);
    }

    void Exit()
    {
        if (near != null)
            HangBack();
        else if (!isLeaving)
        {
            isLeaving = true;
            LoadNextSceneWithCanvasFade(Course.Chosen.Easels, BLUE);
        }
    }
}
