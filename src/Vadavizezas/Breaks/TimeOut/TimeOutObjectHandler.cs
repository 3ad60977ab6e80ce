/*
 * Plays nightfall over the running scene and then goes on to the bedtime scene. Build makes the
 * object with its canvas and dusk picture; TimeOut places it from the Template and calls
 * InitTimeOutObj, which picks the messenger and the line and starts Nightfall. That routine takes
 * input away, asks the hosts to make way, darkens the room, hangs up moon and stars, lets the
 * messenger speak, and closes a paper cover before the scene changes.
 */
using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Screens;

namespace Corvanta.Vadavizeza.TimeOut;

/// <summary>Lets moon and stars down over the room, has somebody say that it is bedtime, and leads to the bedroom.</summary>
public sealed class TimeOutObjectHandler(Image dusk) : Component
{
    static readonly SoundTable outdoors = SoundTable.Named(nameof(TimeOutObjectHandler));
    static readonly SoundClip lampsOut = SoundClip.At("Effects/lamps-out.ogg");
    static readonly Vector2[] starHooks = [new(190, -60), new(470, 20), new(760, -190), new(1090, -110), new(1750, 0)];

    /// <summary>
    /// One source does both jobs: it is given to the messenger as its voice, and Nightfall plays
    /// the line on it.
    /// </summary>
    readonly SoundSource voice = new();

    [BuiltIn("TimeOutMainPrefab")]
    public static Template Template { get; } =
        new(
            "TimeOutMainPrefab",
            Build,
            BedtimeScenery.DuskSheet,
            Pellix.Front,
            Robin.Front,
            outdoors,
            Bedroom.Lines,
            lampsOut
        );

    /// <summary>Pellix comes to a mission area, Robin to every other room.</summary>
    public void InitTimeOutObj(string sceneName, bool isTimeOutAlreadyDone) =>
        StartRoutine(
            sceneName.Contains("MissionArea") && !isTimeOutAlreadyDone
                ? Nightfall(Pellix.Front, 1.5f, outdoors["timeOutMissionArea"])
                : Nightfall(Robin.Front, 1.3f, Bedroom.Lines["Timeout_HomeroomStart"])
        );

    protected override void OnCreated() => Object.Add(voice);

    static void Build(StageObject made)
    {
        var canvas = made.Add(new Canvas { Order = BreakSlot.InFront });
        // The colour ends in an alpha of 00, so the dusk is invisible until Nightfall fades it in
        // to 0.7.
        made.Add(new TimeOutObjectHandler(canvas.Put("Dusk", Panel.Whole(), new Image { Colour = "#2B1C4600" })));
    }

    Story Nightfall(Puppet messenger, float size, SoundEntry line)
    {
        // Not turned on again here: the bedtime scene does that after its opening line.
        InputController.DisableInput();
        Find.All<ITimeOutHost>().ForEach(host => host.MakeWay());
        Object.Add(new SoundSource { Group = Mixer.Effects }).Play(lampsOut);
        dusk.FadeTo(0.7f, 1.2f);
        LetDown(BedtimeScenery.Moon, new(1430, 0));
        foreach (var hook in starHooks)
            LetDown(BedtimeScenery.Star, hook);

        var actor = this.PutActor("Messenger", new Actor(messenger) { Voice = voice }, Canvas.Spot(900, 1900), size);
        yield return actor.MoveTo(Canvas.Spot(900, 1150), 0.7f, local: true).Eased(Ease.OutBack).After(0.6f);
        // Waits for both, so that a line longer than the wave is not cut short by falling asleep.
        yield return Wait.All(actor.Play("wave"), voice.Play(line));
        actor.Play("sleep");
        yield return Wait.Seconds(1.2f);

        // An object of its own, not part of this one, as it has to open again over the next scene.
        var cover = new StageObject("Cover").Add(new PaperCover(Bedroom.Paper));
        yield return cover.Close(PaperCover.Seconds);
        cover.OpenOnNextScene();
        Intermission.GoOnTo(HomeRoomTimeOutHandler.SceneName);
    }

    void LetDown(Sprite picture, Vector2 hook)
    {
        // Starts at -700, above the hooks, of which the highest is at -190, and then drops to its
        // own hook.
        var hanging = this.PutPaper(picture.Name, picture, Canvas.Spot(hook.X, -700));
        hanging.MoveTo(Canvas.Spot(hook.X, hook.Y), 0.9f, local: true).Eased(Ease.OutBack).After(Chance.Range(0, 0.6f));
        // Begins at one end of the swing, from -2 to 2. The random durations keep the pieces from
        // swinging in step.
        hanging.Object.LocalAngle = -2;
        hanging.TurnTo(2, Chance.Range(1.4f, 2)).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }
}
