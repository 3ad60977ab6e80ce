using Sounds = Corvanta.Games.Monsters.JumpingJelliesGame.JumpingJelliesAudioDB.NAME;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>
/// It wipes wherever it is moved, by a child or by itself. Who rubs the jelly with a mere finger has it come there.
/// </summary>
sealed class Sponge(ScreenSplat splat) : InteractableObject
{
    const int Order = ScreenSplat.InFront + 20;
    const float Growth = 1.16f;
    const float LargestReach = 2.6f;
    const float Haste = 14;

    readonly Particles foam = new(ParticleKind.Bubbles with { Rate = 16, Gravity = -1.5f, Duration = 600 })
    {
        Order = Order - 1,
        Rate = 0,
    };

    bool isHeld;
    bool isCalled;

    /// <summary>At the end of each stroke.</summary>
    public event Action? Rubbed;

    /// <summary>In rows over the whole screen.</summary>
    public Story WipeByItself()
    {
        using var closed = InputController.Disabled;
        Rub(true);
        var rows = Route.Through(
            new(-7, 3.6f, 0),
            new(7, 3.2f, 0),
            new(7, 1.2f, 0),
            new(-7, 0.8f, 0),
            new(-7, -1.2f, 0),
            new(7, -1.6f, 0),
            new(7, -3.6f, 0),
            new(-7, -3.8f, 0)
        );
        yield return this.MoveTo(rows.At(0).AsVector2(), 0.4f);
        yield return Tween.Over(this, 3.2f, share => WipeAt(rows.At(share).AsVector2())).Eased(Ease.InOutSine);
        Rub(false);
    }

    /// <summary>Its work is done, and it slips out of the hand that still rubs.</summary>
    public Beat Leave()
    {
        ResetCurrentObject();
        Rub(false);
        Draggable = false;
        return this.JumpTo(new Vector2(6, -7), 2, 0.6f);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        AutoReturn = false;
        Object.Add(new SpriteRenderer(Pieces.Sponge) { Order = Order });
        Object.Add(foam);
        DropTarget = splat.Dirt;
    }

    protected override void OnStartPointerDown()
    {
        isHeld = true;
        Rub(true);
    }

    protected override Vector3 OnPostDrag(Vector3 position)
    {
        splat.WipeTo(position.AsVector2());
        return base.OnPostDrag(position);
    }

    protected override void OnStartPointerUp()
    {
        isHeld = false;
        EndStroke(Dragged);
    }

    protected override void OnHoldInterrupted()
    {
        isHeld = false;
        Rub(false);
    }

    // Where it would lie under a button, a child could not take it again.
    protected override void OnDragComplete() =>
        this.MoveTo(Room.BelowButtons(Object.Position.AsVector2(), OriginalSize.Y), 0.3f).Named(this);

    protected override void Update()
    {
        var isRubbed = Draggable && !isHeld && InputController.InputAvailable && Input.IsPressed;
        if (isRubbed)
        {
            if (!isCalled)
                Rub(true);
            var finger = Room.BelowButtons(Input.InWorld, OriginalSize.Y);
            WipeAt(Vector2.Lerp(Object.Position.AsVector2(), finger, 1 - MathF.Exp(-Haste * Clock.Delta)));
        }
        else if (isCalled)
            EndStroke(hasWiped: true);
        isCalled = isRubbed;
    }

    // It has soaked up some jelly, and wipes the more with the next stroke.
    void EndStroke(bool hasWiped)
    {
        splat.Lift();
        Rubbed?.Invoke();
        Cue.Renew();
        if (hasWiped && splat.Reach < LargestReach)
        {
            splat.Reach *= Growth;
            OriginalSize *= Growth;
        }
        Rub(false);
    }

    void WipeAt(Vector2 place)
    {
        Object.Position = new Vector3(place, Object.Position.Z);
        splat.WipeTo(place);
    }

    void Rub(bool isMoving)
    {
        foam.Rate = isMoving ? foam.Kind.Rate : 0;
        if (isMoving)
            Sounds.SFX_SpongeMove.Play();
        else
            Sounds.SFX_SpongeMove.Stop();
    }
}
