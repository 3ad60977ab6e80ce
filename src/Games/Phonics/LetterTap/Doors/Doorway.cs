using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The paper of a door: how it comes, calls, opens and goes. It folds up from the floor.</summary>
class Doorway(DoorPaper paper) : Component
{
    const float WideOpen = 106;

    public DoorLeaf Leaf { get; } = new(paper.Leaf, paper.Opening.X / 2);

    /// <summary>In the middle of the opening, behind the leaf.</summary>
    public StageObject Inside { get; private set; } = null!;

    /// <summary>How long a small one takes to come.</summary>
    public virtual float ComesWithin => 0.45f;

    public virtual float GoesWithin => 0.55f;

    public virtual Tween Appear(float seconds)
    {
        PrepareToAppear();
        Object.LocalScale = new Vector3(0.85f, 0, 1);
        if (paper.Body != null)
            RaiseDust();
        return this.ScaleTo(1, seconds).Eased(Ease.OutBack);
    }

    public virtual Tween Away(float seconds)
    {
        Leaf.Swing(0, seconds / 3);
        return this.ScaleTo(new Vector2(0.85f, 0), seconds).Eased(Ease.InBack);
    }

    public Tween Open() => Leaf.Swing(WideOpen);

    /// <summary>A child waits: this door could be tapped.</summary>
    public virtual Beat Call(Door door) => door.Swell();

    /// <summary>The pictures behind it bow in turn, on a rising scale of notes.</summary>
    public virtual Story Present(IEnumerable<StageObject> pictures)
    {
        foreach (var (i, picture) in pictures.Index())
        {
            AudioController.PlaySFX($"LT_ScaleUp_0{i + 1}");
            yield return Bow(picture);
        }
    }

    protected static Tween Bow(StageObject picture) => picture.ScaleTo(1.15f, 0.2f).ThereAndBack();

    protected override void OnCreated()
    {
        Object.Put("Body", new SpriteRenderer(paper.Body) { Order = DrawOrder.DoorInside });
        Inside = new StageObject("Inside", Object) { LocalPosition = new Vector3(paper.Middle, 0) };
        Object.Put("Leaf", Leaf, paper.Middle - new Vector2(paper.Opening.X / 2, 0));
        Leaf.Face.Put("Plate", new SpriteRenderer(paper.Plate) { Order = DrawOrder.DoorCover });
    }

    protected void PrepareToAppear()
    {
        Tweens.Of(Object).Kill();
        Leaf.Shut();
    }

    protected void RaiseDust()
    {
        var along = new Vector2(paper.Opening.X * 1.4f, 0.1f);
        Particles.Burst(ParticleKind.Dust with { Area = along }, Object.Position.AsVector2());
    }
}
