using Sounds = Corvanta.Games.Monsters.JumpingJelliesGame.JumpingJelliesAudioDB.NAME;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>It wipes wherever it is moved, by a child or by itself.</summary>
sealed class Sponge(ScreenSplat splat) : InteractableObject
{
    const int Order = ScreenSplat.InFront + 20;
    const float Growth = 1.1f;
    const float LargestReach = 2.6f;

    readonly Particles foam = new(ParticleKind.Bubbles with { Rate = 16, Gravity = -1.5f, Duration = 600 })
    {
        Order = Order - 1,
        Rate = 0,
    };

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

    /// <summary>Its work is done.</summary>
    public Beat Leave()
    {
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

    protected override void OnStartPointerDown() => Rub(true);

    protected override Vector3 OnPostDrag(Vector3 position)
    {
        splat.WipeTo(position.AsVector2());
        return base.OnPostDrag(position);
    }

    // It has soaked up some jelly, and wipes the more with the next stroke.
    protected override void OnStartPointerUp()
    {
        splat.Lift();
        Rubbed?.Invoke();
        Cue.Renew();
        if (Dragged && splat.Reach < LargestReach)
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
