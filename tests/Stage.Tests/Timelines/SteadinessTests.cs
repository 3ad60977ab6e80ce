/*
 * Checks that tweens, an animator and a timeline playing together on one object allocate nothing
 * once they are under way.
 */
namespace Corvanta.Stage.Tests;

public sealed class SteadinessTests
{
    [Fact]
    public void Running_tweens_animators_and_timelines_make_no_garbage()
    {
        using var show = new Rehearsal();
        var thing = new StageObject("thing");
        var sway = new KeyedClip("Sway").Turn((0, 0), (1, 9), (2, 0)).Looping();
        thing.Add(new Animator(new StateChart().State(sway).When("Never", true, to: "Sway")));
        thing.MoveXTo(1, 0.2f).Then(thing.Shake(1, 0.3f)).Then(thing.MoveAlong([Vector2.One], 0.2f)).Forever();
        var timeline = new Timeline("Long")
        {
            new TrackGroup("All") { new AnimationTrack("Sway", thing) { { 0, sway, 99 } } },
            new ActivationTrack("Shown", thing) { 0 },
            new MoverTrack("Carried", new StageObject("parcel")) { { 0, 99, thing } },
        };
        thing.Add(new TimelinePlayer(timeline)).Play();
        // The chain of tweens takes 0.2 + 0.3 + 0.2 = 0.7 seconds, so two seconds take it through
        // two full rounds before allocations are counted.
        show.Play(2);

        Assert.Equal(0, Garbage.Of(() => show.Play(5)));
    }
}
