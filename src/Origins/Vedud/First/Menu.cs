using Corvanta.Look.Widgets;
using Corvanta.Onboarding.AppFlow.Controller;
using Corvanta.Origin.VedudRedo;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.HearMeVedud;

/// <summary>For testers: the way to Vedud's tower that does not lead through the map room. A child goes straight on.</summary>
[Scene("VedudMenu")]
[NeedsClassicChild]
[Habits(Habit.ServesTesters)]
public sealed class Menu : Storyboard
{
    const string StopsHere = "VedudDebug";

    static readonly SoundTable lines = SoundTable.Named("VedudRedo.Dialogues");

    readonly Actor vedud = new(VedudPuppet.Front) { Order = Tower.Vedud };
    readonly SoundSource horns = new();

    protected override IEnumerable<Asset> Needs => [Tower.Sheet, VedudPuppet.Front, Widget.Kit, lines];

    protected override void Cast()
    {
        Tower.Put(Object);
        Put("Vedud", vedud.SpeaksAs("Vedud"), Tower.PlaceOf(0)).With(horns).With(new Toy(OnPlay));
        var canvas = Put("Buttons", new Canvas());
        canvas.PutRoundButton(Sign.Play, Canvas.Spot(1180, 1000), radius: 120).Clicked.Add(OnPlay);
        canvas.PutRoundButton(Sign.Back, Canvas.Spot(104, 108), radius: 62).Clicked.Add(OnBack);
    }

    protected override Story Play()
    {
        if (Settings.GetInt(StopsHere, 1) == 0)
        {
            OnPlay();
            yield break;
        }
        Object.Add(Cue.End());
        vedud.Play("wave");
        yield return horns.Play(lines["MakeFriends"]);
    }

    static void OnPlay()
    {
        Settings.SetInt(Constants.VEDUD_COMING_FROM_MAPROOM, 0);
        LoadNextSceneWithCanvasFade("VedudRedoGame", BLUE);
    }

    static void OnBack()
    {
        Settings.SetInt(StopsHere, 0);
        Constants.LAUNCH_ONLY_PROFILE_SELECTION = true;
        LoadNextSceneWithCanvasFade(ChildProfileSelectionStateController.SceneName, BLUE);
    }
}
