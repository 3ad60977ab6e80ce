/*
 * Shows a closed egg that can be tapped but not dragged, and breaks it open when Hatch is run.
 * Whoever is inside exists from the start but stays switched off until Break. Shell, lid and young
 * are chosen by the same kind, so their colours agree.
 */
using Sounds = Corvanta.Games.Monsters.MonsterEggGame.MonsterEggAudioDB;

namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>An egg in the big nest, and later whoever was in it.</summary>
sealed class Hatchling(int kind, StandardCurriculumData part, EggPaper paper) : InteractableObject
{
    readonly SortingGroup group = new();
    readonly Springy spring = new();
    readonly SpriteRenderer shell = new(paper.Whole(kind)) { Order = 1 };
    readonly SpriteRenderer lid = new(paper.Lid(kind)) { Order = 2 };

    public int Order
    {
        get => group.Order;
        set => group.Order = value;
    }

    public Young Young { get; } = new(part, paper.Young(kind));

    public Tween Hop(float height, float after) =>
        this.JumpUp(height, 0.9f, hops: 2, local: true).After(after).Eased(Ease.Linear);

    /// <summary>It rocks, the lid flies off, and somebody looks out.</summary>
    public Story Hatch()
    {
        Sounds.EggLock.Play();
        // Two pushes in opposite directions, 0.34 seconds in all, before the shell gives way.
        foreach (var push in new[] { 160, -220 })
        {
            spring.Nudge(push);
            yield return Wait.Seconds(0.17f);
        }
        // Only starts its tweens, so the story ends while the lid is still in the air.
        Break();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(group);
        Object.Add(spring);
        Object.Put("Young", Young, new Vector2(0, 0.2f)).Object.IsOn = false;
        Object.Put("Shell", shell);
        // Hidden at first, since the whole shell already shows its top.
        Object.Put("Lid", lid).Object.IsOn = false;
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge();
        Sounds.EggHappy.Play();
    }

    /// <summary>
    /// The cup has to be in place before the touch area is measured, as the bounds are read from
    /// the shell's current sprite.
    /// </summary>
    void Break()
    {
        Sounds.EggIntro.Play();
        Particles.Burst(ParticleKind.Stars, Object.Position.AsVector2() + Vector2.UnitY);
        (shell.Sprite, lid.Object.IsOn, Young.Object.IsOn) = (paper.Cup(kind), true, true);
        // Little is left of the egg, and a finger may mean whoever stands behind it.
        if (Object.Get<BoxCollider>() is { } touch)
            (touch.Size, touch.Offset) = (shell.LocalBounds.Size, shell.LocalBounds.Centre);
        lid.TurnTo(Chance.Range(-200f, 200f), 0.9f);
        // Takes 0.9 seconds like the turn, so the lid vanishes just as both are done.
        lid.JumpTo(new Vector2(Chance.Range(-2.4f, 2.4f), -3), 3.2f, 0.9f, local: true)
            .Eased(Ease.Linear)
            .Then(() => lid.Object.IsOn = false);
        Young.Sized(0.5f).ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        // From 0.2 it comes to rest at 0.95 above the egg's foot, growing to full size meanwhile.
        Young.MoveBy(new Vector2(0, 0.75f), 0.4f, local: true).Eased(Ease.OutBack);
    }
}
