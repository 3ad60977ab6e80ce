using Corvanta.Look.Cast;
using Corvanta.ProgressionSystem.LostCompass;

namespace Corvanta.Zadarid.LostCompass;

/// <summary>
/// The whole key turns in the lock, and the compass shows friends. They all come to a feast, at which the child lights the
/// fireworks. A tap on the flying box, or a little while, lets the story begin anew.
/// </summary>
[Scene(ProfileSceneSelector.StoryEnd)]
public sealed class LostCompassStoryEnding()
    : Film("LostCompassStoryEnding", ComicPlaces.BehindTheDoor, ComicPlaces.Nest, ComicPlaces.Feast)
{
    const float SecondsOfTheFeast = 24;
    const float SecondsBetweenRockets = 1.3f;
    const float SecondsBetweenCalls = 8;

    protected override IEnumerable<Asset> Needs => [.. base.Needs, KeyHangerScenery.Sheet, Friends.Wren, Animals.Frog];

    protected override void Report(bool hasEnded)
    {
        if (!hasEnded)
            AnalyticsSystemManager.LogAnalyticsPropertiesPlatform?.Invoke("origins_ended");
        base.Report(hasEnded);
    }

    protected override Story Tell()
    {
        NewPicture(KeyHangerScenery.Hedge, 1.35f, 1700, 1000);
        var door = Picture.Put("Door", new KeyHangerDoor(), KeyHangerScenery.Door);
        var pellix = PutPellix(1130, 1140, 1.4f);
        yield return Wait.For(Pull());
        var telling = Telling();
        Sound("lock-open");
        pellix.Play("hop");
        yield return Wait.Seconds(1.6f);
        door.Open();
        pellix.Play("surprise");
        yield return telling;

        NewPicture(ComicPlaces.BehindTheDoor);
        var compass = PutCompass(960, 790, 1.5f, 10);
        pellix = PutPellix(-220, 1130, 1.5f);
        yield return Wait.For(Pull());
        telling = Telling();
        Sound("sparkle");
        compass.PunchScale(0.08f, 1);
        yield return pellix.JumpTo(Screen.Spot(480, 1130), 0.4f, 1.5f, hops: 3);
        pellix.Play("cheer");
        yield return telling;

        NewPicture(ComicPlaces.Nest);
        var vodo = PutActor(Friends.Vodo, 330, 1090, 1.5f);
        var wren = PutActor(Friends.Wren, 1590, 1060, 1.5f);
        pellix = PutPellix(960, 1130, 1.2f);
        compass = Hang(PutCompass(960, 420, 1.3f));
        yield return Wait.For(Pull());
        compass.Child(0).TurnTo(132, 1.2f).Eased(Ease.OutBack);
        vodo.Play("surprise");
        yield return Wait.For(Say());

        compass.Child(0).TurnTo(-130, 1.4f).Eased(Ease.OutBack);
        wren.JumpUp(0.6f, 0.7f).After(1);
        yield return Wait.For(Say());

        // Out of the picture, to whoever is looking at it.
        compass.Child(0).TurnBy(670, 2.4f).Eased(Ease.InOutCubic);
        compass.ScaleTo(1.75f, 2.4f).Eased(Ease.InOutSine);
        Sound("rainbow-unroll");
        yield return Wait.For(Say());

        telling = Telling();
        wren.PunchTurn(6, 1.6f, vibrato: 4);
        yield return Wait.Seconds(2.4f);
        vodo.Play("cheer");
        pellix.Play("hop");
        yield return telling;

        yield return Wait.For(Celebrate());
    }

    protected override void GoOn()
    {
        LostCompassEvents.InitiateReplay();
        ProfileSceneSelector.LaunchProfileScene();
    }

    // Whom the two have met on their way, in a long row.
    Story Celebrate()
    {
        NewPicture(ComicPlaces.Feast);
        var shelly = PutActor(Friends.Shelly, 1660, 560, 0.7f);
        shelly.HasShadow = false;
        Sway(Hang(PutThing(ComicParts.Letter, 500, 470, 0.5f)), 8);
        (Puppet Guest, float X, float Y, float Size)[] list =
        [
            (Friends.Elephant, 330, 1010, 1.2f),
            (Friends.Wren, 1610, 1000, 1.2f),
            (Friends.Barbara, 610, 1060, 1.1f),
            (Animals.Cat, 1340, 1070, 1.1f),
            (Friends.Mouse, 160, 1130, 1),
            (Animals.Frog, 430, 1150, 1),
            (Friends.Bunny, 1500, 1150, 1),
            (Friends.Vodo, 1190, 1140, 1.1f),
        ];
        var guests = list.Select(one => PutActor(one.Guest, one.X < 960 ? -300 : 2220, one.Y, one.Size)).ToList();
        var pellix = PutPellix(860, 1140, 1.6f);
        yield return Wait.For(Pull());
        var telling = Telling();
        Fire(new Vector2(0, 1.5f));
        pellix.Play("cheer");
        foreach (var (i, guest) in guests.Index())
            guest.JumpTo(Screen.Spot(list[i].X, list[i].Y), 0.6f, 1.5f, hops: 3).After(0.22f * i);
        yield return telling;
        yield return Wait.Seconds(2);

        var box = Hang(PutThing(ComicParts.Box, 1190, 430, 0.62f));
        Sway(box, 6);
        var start = box.Add(new Tappable { Role = CueRole.Wanted });
        telling = Telling();
        StartRoutine(Dance([.. guests, pellix]));
        yield return telling;
        yield return Wait.Any(start.Tap(), StartRoutine(Fireworks(box)));
        yield return pellix.JumpTo(box.Position.AsVector2(), 1, 0.8f);
        pellix.Object.Destroy();
        box.Destroy();
        Sound("paper-wings");
        yield return PutFlyingBox(1190, 500, 0.7f).MoveTo(Screen.Spot(2300, -200), 1.6f).Eased(Ease.InBack);
    }

    static Story Dance(List<Actor> dancers)
    {
        for (var beat = 0; ; beat++)
        {
            foreach (var (i, dancer) in dancers.Index())
                if ((i + beat) % 3 == 0)
                    dancer.JumpUp(0.5f, 0.5f);
            yield return Wait.Seconds(0.55f);
        }
    }

    // They rise where the child taps, and now and then by themselves. Meanwhile the box calls.
    Story Fireworks(StageObject box)
    {
        var nextCall = Clock.Time;
        box.Add(Cue.Hint());
        var last = Clock.Time;
        for (var end = last + SecondsOfTheFeast; Clock.Time < end; )
        {
            if (Clock.Time >= nextCall)
            {
                nextCall += SecondsBetweenCalls;
                box.PunchScale(0.15f, 1.2f, vibrato: 4);
            }
            if (Input.PressBegan)
                Fire(Input.InWorld);
            else if (Clock.Time - last < SecondsBetweenRockets)
            {
                yield return Wait.Frame;
                continue;
            }
            else
                Fire(new Vector2(Chance.Range(-6.5f, 6.5f), Chance.Range(1.5f, 4)));
            last = Clock.Time;
            yield return Wait.Frame;
        }
    }

    void Fire(Vector2 at)
    {
        Sound("fireworks");
        Particles.Burst(ParticleKind.Stars with { Burst = 22 }, at);
        Particles.Burst(ParticleKind.Confetti with { Burst = 26 }, at);
    }
}
