/*
 * Makes a door behave as a rocket, which comes down on a dying flame and leaves upwards on a
 * growing one. RocketPaper builds the Hatch that shows it. OnCreated sets the flame flickering in
 * width for good, while Appear and Away tween its height, so that flicker and thrust can run at
 * the same time.
 */
using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

sealed record RocketPaper(Sprite? Body, Sprite? Leaf, Sprite Plate, Vector2 Middle, Vector2 Opening, Sprite Flame)
    : DoorPaper(Body, Leaf, Plate, Middle, Opening)
{
    public override Doorway Build() => new Hatch(this);
}

/// <summary>The door of a rocket, which lands and takes off.</summary>
sealed class Hatch(RocketPaper paper) : Doorway(paper)
{
    const float AboveTheStage = 11;

    readonly SpriteRenderer flame = new(paper.Flame) { Order = DrawOrder.DoorInside - 1 };

    public override float ComesWithin => 0.6f;

    public override float GoesWithin => 0.8f;

    public override Tween Appear(float seconds)
    {
        PrepareToAppear();
        Object.LocalPosition = new Vector3(0, AboveTheStage, 0);
        flame.Object.LocalScale = Vector3.One;
        // For an Appear of 0.8 seconds the flame begins to shrink at 0.64 and is gone at 0.79,
        // just before the touchdown.
        flame.ScaleYTo(0, 0.15f).After(seconds * 0.8f);
        return this.MoveYTo(0, seconds, local: true).Eased(Ease.OutCubic).Then(Land);
    }

    public override Tween Away(float seconds)
    {
        // In an Away of 0.8 seconds the leaf is shut by 0.27 and the flame full at 0.4; InCubic
        // starts slowly, so most of the climb comes after that.
        Leaf.Swing(0, seconds / 3);
        flame.ScaleYTo(1, seconds / 2).Eased(Ease.InQuad);
        return this.MoveYTo(AboveTheStage + 3, seconds, local: true).Eased(Ease.InCubic);
    }

    public override Beat Call(Door door)
    {
        Sounds.DoorOpen.Play();
        // The hop takes 0.5 seconds, but the beat returned below ends after 0.3, so the caller
        // goes on before the door has landed.
        door.Root.JumpTo(Vector2.Zero, 0.5f, 0.5f, local: true).Finally(() => door.Root.LocalPosition = default);
        return Wait.Seconds(0.3f);
    }

    /// <summary>All at once: there is no air to carry notes.</summary>
    public override Story Present(IEnumerable<StageObject> pictures)
    {
        foreach (var picture in pictures)
            Bow(picture);
        yield break;
    }

    protected override void OnCreated()
    {
        Object.Put("Flame", flame).ScaleXTo(0.85f, 0.07f).ThereAndBack().Forever();
        base.OnCreated();
    }

    void Land()
    {
        RaiseDust();
        this.ScaleTo(new Vector2(1.05f, 0.94f), 0.09f).ThereAndBack();
    }
}
