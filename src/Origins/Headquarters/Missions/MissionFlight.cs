using Corvanta.Zadarid.Passport;
using Corvanta.Zadarid.Worlds;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Zadarid.MiniMission;

/// <summary>The child pulls the lever, and Pellix's box sets off for the country on the ticket.</summary>
[Scene("FlightToAustralia", "Australia")]
[Scene("FlightToCanada", "Canada")]
[Scene("FlightToBrazil", "Brazil")]
[Scene("FlightToUK", "UK")]
public sealed class MissionFlight(string country) : TimeTravel
{
    const float Upright = 25;
    const float Pulled = -58;

    static readonly Vector2 leverPlace = Screen.Spot(1600, 850);
    static readonly SoundTable lines = SoundTable.Named("PellixFinchDialogue.NAME");
    static readonly SoundClip clunk = SoundClip.At("Effects/switch-on.ogg");

    readonly Mission mission = Mission.Of(country);
    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    StageObject lever = null!;
    Tappable knob = null!;

    protected override IEnumerable<Asset> Needs => [.. base.Needs, lines, clunk, FUEHand.Template];

    protected override string Goal => country;

    protected override bool IsLevelUp => false;

    protected override string Start => Mission.All.TakeWhile(other => other != mission).LastOrDefault()?.World ?? Home;

    protected override void Cast()
    {
        base.Cast();
        Object.Add(voice);
        Object.Add(effects);
        lever = Put("Lever", new SpriteRenderer(TravelScenery.Lever), leverPlace).Object;
        lever.LocalAngle = Upright;
        lever.Add(new BoxCollider(2.4f, 4.4f) { Offset = new(0, 1.7f) });
        knob = lever.Add(new Tappable { Role = CueRole.Wanted });
        Put("Lever stand", new SpriteRenderer(TravelScenery.LeverStand), leverPlace);
    }

    protected override Story TakeOff()
    {
        var pulled = knob.Tap();
        Box.MoveTo(Screen.Spot(620, 660), 2).Eased(Ease.OutCubic);
        yield return Wait.Any(pulled, voice.Play(lines[$"PellixFinch_{mission.Flight.Ready}"]));
        var hand = FUEHand.Create();
        hand.Speaks = false;
        var grip = lever.Need<BoxCollider>().Bounds.Centre;
        if (!pulled.IsOver)
            yield return Wait.For(
                new Waiting(() => hand.IsShowing || Ducking.IsAnyoneHeard()).For(
                    pulled,
                    () => voice.Play(lines["PellixFinch_LeverAgain"]),
                    // It only shows how: a finger that came down would pull the lever.
                    () => hand.Trace(knob, [grip, grip + new Vector2(1.6f, -1.4f)], _ => { }, HandMoves.Drag)
                )
            );
        hand.Object.Destroy();
        knob.Destroy();
        effects.Play(clunk);
        yield return lever.TurnTo(Pulled, 0.4f).Eased(Ease.OutBack);
        voice.Play(lines[$"PellixFinch_{mission.Flight.Off}"]);
    }

    protected override void TurnBack() => LoadNextSceneWithCanvasFade(PassportScene.SceneName, BLUE);

    protected override void Arrive() => Intermission.GoOnTo(mission.WorldScene);
}
