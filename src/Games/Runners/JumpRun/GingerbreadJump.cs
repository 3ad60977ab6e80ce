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

    private protected override Story Celebrate()
    {
        yield return Wait.For(ComeForward());
        Sounds.CameraZoomIn.Play();
        View.LookAt(Course.Middle + new Vector2(0, 2.1f), CloseUp, 0.9f);
        foreach (var (slot, hole) in Tray.Slots.Zip(buttonholes))
            yield return Wait.For(SewOn(slot, hole));
        yield return Say(Sounds.GM_End);
        var little = row.Select(Bake).ToArray();
        yield return Wait.Seconds(1.3f);
        yield return Dance(little);
    }

    // The oven below has more of them, and they want to dance, too.
    Actor Bake(float x, int number)
    {
        var child = Put("Little one", new Actor(Cookie.Ginger) { Order = Runner.Order + 1 });
        child.Sized(0.46f).Object.Position = new Vector3(x, Course.Ground - 3, 0);
        child
            .JumpTo(Course.Middle + x * Vector2.UnitX, 1.3f, 0.6f)
            .After(number * 0.2f)
            .Eased(Ease.Linear)
            .Then(() =>
            {
                Sounds.Land.Play();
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
