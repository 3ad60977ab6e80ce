/*
 * Builds the garden and its helpers in Cast, then plays Pellix's side of the visit in Play. The
 * director and its chain of events open the door; this story watches their state through
 * AwaitsKnock, IsKnocked and the animator's DoorOpened, and fits speech, hints and gestures to it.
 * One loader serves both the director, who has the room loaded, and the flight, which has it
 * activated.
 */
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look;
using Corvanta.Look.Areas;
using Corvanta.Look.Cast;
using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;

namespace Corvanta.Dovodizudud.FrontDoor;

/// <summary>Every visit begins here: a knock, a greeting, a flight through the door, and the theme song.</summary>
[Scene(SceneName)]
[NeedsResident]
public sealed class FrontDoorScene : Storyboard
{
    public const string SceneName = "FrontDoor";

    const float SecondsToTheWords = 1;

    static readonly AudioDB<FrontDoorAudioDB.AudioClips> sounds = new();
    static readonly SoundTable lines = SoundTable.Named(nameof(FrontDoorScene));

    readonly SoundSource voice = new();

    FrontGarden garden = null!;
    FrontDoorEventHandler director = null!;
    Button back = null!;
    FUEHand hand = null!;

    protected override IEnumerable<Asset> Needs =>
        [
            FrontDoorScenery.Sheet,
            Pellix.Front,
            Robin.Front,
            Bots.Front,
            Widget.Kit,
            FUEHand.Template,
            sounds,
            lines,
            .. FrontGarden.Sounds,
            .. PaperCover.Needs,
        ];

    protected override void Cast()
    {
        // Input is not turned on with the scene, as the director does that when the intro is over.
        Put("Gate", new InputController { AutoEnableInputOnSceneLoad = false });
        Put("Sounds", new AudioTool.AudioHandler(sounds));
        garden = new FrontGarden(Put("Garden"));
        garden.PutEnvironment(Object);
        garden.Pellix.SpeaksAs("Pellix").Object.Add(voice);
        hand = FUEHand.Create();

        var loader = Object.Add(new FrontDoorSceneLoader());
        director = Object.Add(new FrontDoorEventHandler(garden.Camera, garden.Door, loader));
        Put("Flight", new FrontDoorCameraTransition(garden.Camera, loader));
        Put("Transition", new FrontDoorSceneTransition(garden.Root));

        back = Put("Buttons", new Canvas()).PutRoundButton(Sign.Family, Canvas.Spot(104, 104), Colour.Teal);
        back.TakesEscape = true;
        back.Clicked.Add(director.GoBack);
    }

    protected override Story Play()
    {
        yield return Wait.Until(() => director.AwaitsKnock);
        garden.Pellix.Play("point");
        // One wait is shared by the steps below, so a knock ends the pause or the spoken line,
        // whichever is running.
        var knock = Wait.Until(() => garden.Door.IsKnocked);
        // The child has one second to knock unasked. After that Pellix asks, and a knock cuts the
        // words short.
        yield return Wait.Any(Wait.Seconds(SecondsToTheWords), knock);
        if (!garden.Door.IsKnocked)
            yield return Wait.Any(voice.Play(lines["knock"]), knock);
        // The hand points out an untouched door, and director.Knock can press the knocker itself,
        // so the story goes on without a child.
        yield return Wait.For(
            new Waiting(() => voice.IsPlaying).For(
                () => garden.Door.IsKnocked,
                Patience.Untouched,
                director.Knock,
                ShowDoor
            )
        );
        yield return knock;
        // Robin is about to answer.
        voice.FadeTo(0, 0.4f);
        hand.Hide();
        // The way back closes with the knock, before the door is open.
        back.Interactable = false;
        yield return back.ScaleTo(0, 0.2f);

        yield return Wait.Until(() => garden.Door.Animator.Bool(DoorMoves.DoorOpened));
        garden.Robin.Play("wave");
        yield return garden.Pellix.Play("cheer");

        void ShowDoor(bool maySpeak)
        {
            hand.Speaks = maySpeak;
            hand.Tap(garden.Door.buttonAnimator);
        }
    }
}
