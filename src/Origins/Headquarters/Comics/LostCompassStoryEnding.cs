using Corvanta.Look.Cast;
using Corvanta.ProgressionSystem.LostCompass;

namespace Corvanta.Zadarid.LostCompass;

/// <summary>The whole key turns in the lock. At its end a tap, or a little while, lets the story begin anew.</summary>
[Scene(ProfileSceneSelector.StoryEnd)]
public sealed class LostCompassStoryEnding() : Film("LostCompassStoryEnding", ComicPlaces.Sky)
{
    const float Patience = 5;

    protected override IEnumerable<Asset> Needs => [.. base.Needs, KeyHangerScenery.Sheet, Friends.Wren];

    protected override void Report(bool hasEnded)
    {
        if (!hasEnded)
            AnalyticsSystemManager.LogAnalyticsPropertiesPlatform?.Invoke("origins_ended");
        base.Report(hasEnded);
    }

    protected override Story Tell()
    {
        NewPicture(KeyHangerScenery.Garden, 1.35f, 1700, 1000);
        var door = Picture.Put("Door", new KeyHangerDoor(), KeyHangerScenery.Door);
        var pellix = PutPellix(1130, 1140, 1.4f);
        yield return Wait.For(Pull());
        Sound("lock-open");
        yield return Wait.Seconds(0.9f);
        door.Open();
        pellix.Play("surprise");
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Sky, 1.5f);
        var compass = PutCompass(960, 620, 2.4f, 10);
        yield return Wait.For(Pull());
        compass.PunchScale(0.06f, 1);
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Sky, 1.2f);
        var vodo = PutActor(Friends.Vodo, 330, 1090, 1.5f);
        var wren = PutActor(Friends.Wren, 1590, 1020, 1.3f);
        pellix = PutPellix(960, 1130, 1.2f);
        compass = PutCompass(960, 420, 1.3f);
        yield return Wait.For(Pull());
        compass.Child(0).TurnTo(132, 1.2f).Eased(Ease.OutBack);
        vodo.Play("surprise");
        yield return Wait.For(Say());

        compass.Child(0).TurnTo(-130, 1.4f).Eased(Ease.OutBack);
        wren.JumpTo(wren.Object.Position.AsVector2(), 0.6f, 0.7f).After(1);
        yield return Wait.For(Say());

        // Out of the picture, to whoever is looking at it.
        compass.Child(0).TurnBy(670, 2.4f).Eased(Ease.InOutCubic);
        compass.ScaleTo(1.75f, 2.4f).Eased(Ease.InOutSine);
        Sound("rainbow-unroll");
        yield return Wait.For(Say());

        wren.PunchTurn(6, 1.6f, vibrato: 4);
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Sky, 1.3f);
        pellix = PutPellix(960, 1120, 1.9f);
        compass = PutCompass(1130, 880, 0.8f);
        yield return Wait.For(Pull());
        Particles.Burst(ParticleKind.Confetti, Screen.Spot(960, 700));
        pellix.Play("cheer");
        yield return Wait.For(Say());

        pellix.Play("wave");
        yield return Wait.For(Say());
        yield return Wait.For(AwaitTap(compass));
    }

    protected override void GoOn()
    {
        LostCompassEvents.InitiateReplay();
        ProfileSceneSelector.LaunchProfileScene();
    }

    static Story AwaitTap(StageObject compass)
    {
        compass.ScaleBy(1.2f, 0.35f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        var timeOut = Wait.Seconds(Patience);
        yield return Wait.Any(timeOut, Wait.Until(() => Input.PressBegan));
    }
}
