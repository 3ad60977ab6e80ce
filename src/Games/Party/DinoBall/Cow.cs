/*
 * Lets the cow watch, moo, hop and at last leap over the middle. The puppet plays motions by name
 * while tweens carry the object through the scene, so the two have to keep time with each other.
 * TakeRunUp must be finished before Leap, because it leaves her crouching at the place of
 * take-off.
 */
using Sounds = Corvanta.Games.Party.DinoBallGame.DinoBallAudioDB;

namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>She stands on her hill and watches, until she takes a run-up herself.</summary>
sealed class Cow : InteractableObject
{
    const int InFrontOfMoon = 15;
    const float SizeInFront = 0.8f;
    const float LeapSeconds = 1.5f;
    const float LeapHeight = 5.4f;
    const float HopHeight = 0.8f;
    const int MostHops = 4;

    static readonly Vector2 wings = new(-11, Pitch.Ground);
    static readonly Vector2 takeOff = new(-3.9f, Pitch.Ground);
    static readonly Vector2 landing = new(3.5f, Pitch.Ground);

    readonly Actor paper = new(CowPuppet.Side);
    int hops;

    public Beat Play(string motion) => paper.Play(motion);

    public void LookAt(StageObject thing) => paper.LookAt(thing.Position.AsVector2());

    public Beat Moo()
    {
        Sounds.SFX_Moo.Play();
        return paper.Play("moo");
    }

    /// <summary>Each time higher: she has something in mind.</summary>
    public void Hop()
    {
        Sounds.SFX_CowHop.Play();
        paper.Play("hop");
        // Hops rise by 0.8 each, from 0.8 in 0.65 seconds to 3.2 in 1.1 seconds, and stay there
        // from the fourth on.
        hops = Math.Min(hops + 1, MostHops);
        Object.JumpUp(HopHeight * hops, 0.5f + 0.15f * hops).Eased(Ease.Linear);
    }

    /// <summary>Off to the side, and back at a gallop.</summary>
    public Story TakeRunUp()
    {
        Sounds.SFX_Gallop.Play();
        paper.Play("gallop");
        paper.FacesLeft = true;
        yield return Object.MoveTo(new Vector2(wings.X, Object.Position.Y), 1.5f).Eased(Ease.InQuad);
        (paper.FacesLeft, paper.Order) = (false, InFrontOfMoon);
        // She left at the height of her hill and returns on the ground, smaller and in front, so
        // place, size and order change at the far end of the run.
        Object.Position = new Vector3(wings, Object.Position.Z);
        Object.LocalScale = new Vector3(SizeInFront);
        yield return Object.MoveTo(takeOff, 1.1f).Eased(Ease.Linear);
        Sounds.SFX_Gallop.FadeOut(0.1f);
        yield return paper.Play("crouch");
    }

    /// <summary>High over whatever lies in the middle.</summary>
    public Tween Leap()
    {
        Sounds.SFX_Leap.Play();
        paper.HasShadow = false;
        paper.Play("leap");
        // The seconds match the length of the "leap" motion. Land follows only when the jump is
        // over, and gives back the shadow taken away above.
        return Object.JumpTo(landing, LeapHeight, LeapSeconds).Eased(Ease.Linear).Then(Land);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(paper);
    }

    protected override void OnStartPointerDown() => Moo();

    void Land()
    {
        Sounds.SFX_BallDropped.Play();
        Particles.Burst(ParticleKind.Dust, Object.Position.AsVector2());
        paper.HasShadow = true;
        paper.Play("idle");
        paper.Play("land");
    }
}
