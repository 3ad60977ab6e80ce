namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The paper of a door: how it comes, opens and goes.</summary>
sealed class Doorway(DoorPaper paper) : Component
{
    const float WideOpen = 106;
    const float AboveTheStage = 11;

    readonly SpriteRenderer flame = new(paper.Flame) { Order = DrawOrder.DoorInside - 1 };

    public DoorLeaf Leaf { get; } = new(paper.Leaf, paper.Opening.X / 2);

    /// <summary>In the middle of the opening, behind the leaf.</summary>
    public StageObject Inside { get; private set; } = null!;

    bool Flies => paper.Flame != null;

    public Tween Appear(float seconds)
    {
        Tweens.Of(Object).Kill();
        Leaf.Shut();
        if (!Flies)
        {
            Object.LocalScale = new Vector3(0.85f, 0, 1);
            if (paper.Body != null)
                RaiseDust();
            return this.ScaleTo(1, seconds).Eased(Ease.OutBack);
        }
        Object.LocalPosition = new Vector3(0, AboveTheStage, 0);
        flame.Object.LocalScale = Vector3.One;
        flame.ScaleYTo(0, 0.15f).After(seconds * 0.8f);
        return this.MoveYTo(0, seconds, local: true).Eased(Ease.OutCubic).Then(Land);
    }

    public Tween Away(float seconds)
    {
        Leaf.Swing(0, seconds / 3);
        if (!Flies)
            return this.ScaleTo(new Vector2(0.85f, 0), seconds).Eased(Ease.InBack);
        flame.ScaleYTo(1, seconds / 2).Eased(Ease.InQuad);
        return this.MoveYTo(AboveTheStage + 3, seconds, local: true).Eased(Ease.InCubic);
    }

    public Tween Open() => Leaf.Swing(WideOpen);

    protected override void OnCreated()
    {
        if (Flies)
            Object.Put("Flame", flame).ScaleXTo(0.85f, 0.07f).ThereAndBack().Forever();
        Object.Put("Body", new SpriteRenderer(paper.Body) { Order = DrawOrder.DoorInside });
        Inside = new StageObject("Inside", Object) { LocalPosition = new Vector3(paper.Middle, 0) };
        Object.Put("Leaf", Leaf, paper.Middle - new Vector2(paper.Opening.X / 2, 0));
        Leaf.Face.Put("Plate", new SpriteRenderer(paper.Plate) { Order = DrawOrder.DoorCover });
    }

    void RaiseDust()
    {
        var along = new Vector2(paper.Opening.X * 1.4f, 0.1f);
        Particles.Burst(ParticleKind.Dust with { Area = along }, Object.Position.AsVector2());
    }

    void Land()
    {
        RaiseDust();
        this.ScaleTo(new Vector2(1.05f, 0.94f), 0.09f).ThereAndBack();
    }
}
