using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// The stage around the choir. Whatever is touched there answers.
public sealed partial class FrogChoirManager
{
    void PutScenery()
    {
        Put("Scenery", new SpriteRenderer(Dressing.Scenery), Places.Corner).With(Sparkling(Sounds.Tap));
        foreach (var (picture, hook) in Dressing.Hangings)
            Hang(Put("Hanging", new SpriteRenderer(picture), hook));

        var shore = Put("Shore", new SpriteRenderer(Dressing.Shore) { Order = Depth.Shore }, Places.Corner);
        if (GameType != GameTypes.ROBOT)
            shore
                .MoveBy(new Vector2(0.4f, -0.06f), 4 * Tune.SecondsPerBeat)
                .Eased(Ease.InOutSine)
                .ThereAndBack()
                .Forever();

        conductor = Put("Conductor", new Actor(Dressing.Conductor) { Order = Depth.Conductor }, Places.Conductor);
        conductor.Wear(Dressing.ConductorWears).SpeaksAs("Robin").Sized(Dressing.ConductorSize);
        OnTap(conductor, Sounds.CrabUp, () => conductor.Play("hop"));
    }

    static void Hang(SpriteRenderer thing)
    {
        var spring = thing.Object.Add(new Springy());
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
