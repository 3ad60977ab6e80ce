using Sounds = Corvanta.CatchThePet.CatchSounds;

namespace Corvanta.CatchThePet;

/// <summary>
/// Somebody lives in each, and looks out when it is tapped. That is not always the one who is looked for.
/// </summary>
sealed class HidingPlace(Hideout hideout, int order, Sprite? dweller = null) : InteractableObject
{
    const float Depth = 2.5f;
    const float LidHeight = 1.25f;

    readonly Springy spring = new();
    StageObject? inside;
    StageObject front = null!;
    Routine? looking;

    /// <summary>The bunny, if it is looking out here: whoever taps its leaves means it.</summary>
    public Func<Runaway?>? Occupant { get; set; }

    /// <summary>Who sits in it comes after its back, and before its front.</summary>
    public int Order => order + 1;

    /// <summary>Where somebody comes into sight.</summary>
    public Vector2 Lip => Object.Position.AsVector2() + new Vector2(0, LipHeight * Object.LocalScale.Y);

    float LipHeight => hideout.Lip / Screen.PixelsPerUnit;

    /// <summary>Something stirs in it.</summary>
    public void Rustle()
    {
        Sounds.ObstacleShake.Play();
        spring.Nudge(Chance.Pick([-150f, 150f]));
        Particles.Burst(ParticleKind.Leaves with { Burst = 3, Speed = (1, 2.5f) }, Lip);
    }

    /// <summary>Its own dweller shows itself for a moment.</summary>
    public void LookOut()
    {
        if (looking is { IsRunning: true } || inside == null)
            return;
        looking = StartRoutine(Look());
    }

    /// <summary>Whatever lies over who sits in it goes up, and comes down again.</summary>
    public void Lift(bool isUp, float seconds)
    {
        if (hideout.IsLid)
            front.MoveYTo(isUp ? LidHeight : 0, seconds, local: true).Eased(isUp ? Ease.OutBack : Ease.InSine);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(hideout.Back) { Order = order });
        Object.Add(new BoxCollider { Size = new(2.4f, 1.7f), Offset = new(0, 0.7f) });
        if (dweller != null)
        {
            var window = new SortingGroup { Order = Order, Clip = new Box(new(-2, 0), new(2, 4)) };
            inside = Object.Put("Window", window, new(0, LipHeight)).Object;
            inside = inside.Put("Dweller", new SpriteRenderer(dweller), new(0, -Depth)).Object;
        }
        front = Object.Put("Front", new SpriteRenderer(hideout.Front) { Order = order + 2 }).With(spring).Object;
        if (hideout.Rim is { } rim)
            Object.Put("Rim", new SpriteRenderer(rim) { Order = order + 3 });
    }

    protected override void OnStartPointerDown()
    {
        Rustle();
        if (Occupant?.Invoke() is { } bunny)
            bunny.Touched?.Invoke();
        else
            LookOut();
    }

    Story Look()
    {
        Sounds.NotMe.Play();
        Lift(isUp: true, 0.25f);
        yield return inside!.MoveYTo(-0.75f, 0.25f, local: true).Eased(Ease.OutBack);
        inside!.PunchTurn(7, 0.8f, vibrato: 3);
        yield return Wait.Seconds(0.9f);
        Lift(isUp: false, 0.2f);
        yield return inside!.MoveYTo(-Depth, 0.2f, local: true).Eased(Ease.InSine);
    }
}
