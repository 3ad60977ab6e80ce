using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// The stage around the choir. Whatever is touched there answers.
public sealed partial class FrogChoirManager
{
    readonly List<Springy> hangings = [];

    void PutScenery()
    {
        // Around its corner, so that a quarter of it is the stage: the picture may end at the water.
        Put("Scenery", new SpriteRenderer(Dressing.Scenery), Places.Corner)
            .With(new BoxCollider(32, 20))
            .With(Sparkling(Sounds.Tap));
        foreach (var mover in Dressing.Movers)
            mover.Begin(Put("Mover", new SpriteRenderer(mover.Picture), mover.At));
        foreach (var (picture, hook) in Dressing.Hangings)
            Hang(Put("Hanging", new SpriteRenderer(picture), hook));

        var shore = Put("Shore", new SpriteRenderer(Dressing.Shore) { Order = Depth.Shore }, Places.Corner);
        if (GameType != GameTypes.ROBOT)
            Lap(shore, new Vector2(0.4f, -0.06f), beats: 4);
        else
            PutBelt();
        if (Dressing.Water is { } water)
            Lap(Put("Water", new SpriteRenderer(water) { Order = Depth.Water }, Places.Corner), new(-0.4f, 0.05f), 6);

        if (Dressing.Podium is { } podium)
            Put("Podium", new SpriteRenderer(podium) { Order = Depth.Podium }, Places.Conductor);
        conductor = Put("Conductor", new Actor(Dressing.Conductor) { Order = Depth.Conductor }, Places.Conductor);
        conductor.Wear(Dressing.ConductorWears).SpeaksAs("Robin").Sized(Dressing.ConductorSize);
        OnTap(conductor, Sounds.CrabUp, () => conductor.Play("hop"));
        var hand = conductor.Puppet.Has("handR") ? "handR" : "armR";
        conductor
            .Pin(hand)
            .Put("Baton", new SpriteRenderer(ChoirProps.Baton) { Order = Depth.Conductor }, Dressing.BatonAt);
    }

    /// <summary>Beats time while somebody sings.</summary>
    internal void Conduct(bool isOn) => conductor.Play(isOn ? "conduct" : "idle");

    void PutBelt()
    {
        const int Wheels = 12;
        for (var i = 0; i < Wheels; i++)
            Put(
                "Wheel",
                new SpriteRenderer(RobotHall.Wheels[i % 2]),
                Screen.Spot(960 + (i - (Wheels - 1) / 2f) * 173, 786)
            )
                .Object.Add(new BeltWheel(this));
    }

    static void Lap(SpriteRenderer water, Vector2 way, int beats) =>
        water.MoveBy(way, beats * Tune.SecondsPerBeat).Eased(Ease.InOutSine).ThereAndBack().Forever();

    void Hang(SpriteRenderer thing)
    {
        var spring = thing.Object.Add(new Springy());
        hangings.Add(spring);
        OnTap(thing, Sounds.HighlightSilhouette, () => spring.Nudge());
        thing.Object.LocalAngle = -3;
        thing.TurnTo(3, Chance.Range(1.6f, 2.4f)).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    static void OnTap(Renderer thing, Sounds sound, Action answer) =>
        thing
            .Object.Add(new Tappable())
            .Tapped.Add(() =>
            {
                sound.Play();
                answer();
            });
}
