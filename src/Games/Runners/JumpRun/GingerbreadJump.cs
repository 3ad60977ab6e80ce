using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A gingerbread child looks for its buttons, and wears them in the end.</summary>
[Scene("Gingerbread Jump"), NeedsLesson]
public sealed class GingerbreadJump() : TrayRun(Kitchen.Look, Colour.Rose)
{
    const float CloseUp = 3.2f;

    // On its tummy.
    static readonly Vector2[] buttonholes = [new(-0.3f, 0.98f), new(0.3f, 0.98f), new(-0.3f, 0.4f), new(0.3f, 0.4f)];

    // Where the little ones come to stand.
    static readonly float[] row = [-1.75f, 1.75f, -3.2f, 3.2f];

    readonly List<Follower> followers = [];

    // Fresh from the oven.
    private protected override Story Appear()
    {
        Runner.Object.Position += new Vector3(0, 9, 0);
        Runner.Play("fall");
        yield return Runner.MoveTo(Runner.Home, 0.55f).Eased(Ease.InQuad);
        Sounds.IntroFall.Play();
        Particles.Burst(ParticleKind.Dust, Runner.Home);
        yield return Runner.Play("land");
    }

    // The oven below has more of them, and they want to run, too.
    private protected override void Rejoice()
    {
        if (followers.Count == row.Length)
            return;
        followers.Add(Put("Little one", new Follower(Runner, Cookie.Ginger, followers.Count)));
        followers[^1].Join();
    }

    private protected override Story Celebrate()
    {
        yield return Wait.For(ComeForward());
        var little = followers.Select(Gather).ToArray();
        Sounds.CameraZoomIn.Play();
        View.LookAt(Course.Middle + new Vector2(0, 2.1f), CloseUp, 0.9f);
        foreach (var (slot, hole) in Tray.Slots.Zip(buttonholes))
            yield return Wait.For(SewOn(slot, hole));
        yield return Say(Sounds.GM_End);
        yield return Dance(little);
        foreach (var child in little)
            child.With(new Toy(() => child.Play("cheer")));
        yield return Encore.IsOver([Runner, .. little]);
    }

    // All who have run along come to dance.
    Actor Gather(Follower follower, int number)
    {
        var child = follower.Leave();
        var x = row[number];
        child
            .JumpTo(Course.Middle + x * Vector2.UnitX, 1.3f, 0.6f)
            .After(number * 0.2f)
            .Eased(Ease.Linear)
            .Then(() =>
            {
                Sounds.Land.Play();
                child.Play("idle");
                child.Play("land");
                Particles.Burst(ParticleKind.Dust, child.Object.Position.AsVector2());
            });
        return child;
    }

    Story SewOn(Slot slot, Vector2 hole)
    {
        const float seconds = 0.7f;
        var button = slot.Object;
        Sounds.ButtonFlyToCharacter.Play();
        button.SetParent(Runner.Paper.Pin("body"));
        button.ScaleTo(0.48f, seconds).Eased(Ease.InQuad);
        yield return button.MoveTo(hole, seconds, local: true).Eased(Ease.InOutSine);
        Sounds.sliding_down_buttons.Play();
        Particles.Burst(ParticleKind.Stars, button.Position.AsVector2());
        yield return slot.Say();
    }
}
