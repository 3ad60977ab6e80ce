using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// The stage around the choir. Whatever is touched there answers.
public sealed partial class FrogChoirManager
{
    readonly List<Springy> loose = [];

    /// <summary>Beats time while somebody sings.</summary>
    internal void Conduct(bool isOn) => conductor.Play(isOn ? "conduct" : "idle");

    /// <summary>All that is loose swings, and whoever has nothing else to do hops.</summary>
    internal void Jolt()
    {
        loose.ForEach(spring => spring.Nudge(500));
        Choir.Blocks.FindAll(block => block.IsAtRest).ForEach(block => block.Hop());
    }

    void PutScenery()
    {
        // Around its corner, so that a quarter of it is the stage: the picture may end at the water.
        Put("Scenery", new SpriteRenderer(Dressing.Scenery), Places.Corner)
            .With(new BoxCollider(32, 20))
            .With(Sparkling(Sounds.Tap));
        foreach (var mover in Dressing.Movers)
        {
            var thing = Put("Mover", new SpriteRenderer(mover.Picture), mover.At);
            mover.Begin(thing);
            if (mover.GivesWay)
                Loosen(thing, Sounds.Bounce, push: 250);
        }
        foreach (var (picture, hook) in Dressing.Hangings)
            Hang(Put("Hanging", new SpriteRenderer(picture), hook));

        Props = Put("Props");
        Dressing.Enliven(this, Put("Shore", new SpriteRenderer(Dressing.Shore) { Order = Depth.Shore }, Places.Corner));
        if (Dressing.Water is { } water)
            Dressing.Lap(
                Put("Water", new SpriteRenderer(water) { Order = Depth.Water }, Places.Corner),
                new(-0.4f, 0.05f),
                beats: 6
            );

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

    void Hang(SpriteRenderer thing)
    {
        Loosen(thing, Sounds.HighlightSilhouette, push: 90);
        thing.Object.LocalAngle = -3;
        thing.TurnTo(3, Chance.Range(1.6f, 2.4f)).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    internal void Loosen(SpriteRenderer thing, Sounds sound, float push)
    {
        var spring = thing.Object.Add(new Springy());
        loose.Add(spring);
        OnTap(thing, sound, () => spring.Nudge(push));
    }

    internal static void OnTap(Renderer thing, Sounds sound, Action answer) =>
        thing
            .Object.Add(new Tappable())
            .Tapped.Add(() =>
            {
                sound.Play();
                answer();
            });
}
