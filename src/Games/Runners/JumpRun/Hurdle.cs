namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Gets up as the figure comes near, to be jumped over. Bumped into, it lies down for good.</summary>
/// <param name="height">As a share of its picture's.</param>
sealed class Hurdle(Sprite picture, float height) : Encounter(Kind.Hurdle)
{
    const float Near = 7;

    readonly SpriteRenderer paper = new(picture) { Order = 14 };
    bool isUp;

    public override Vector2 Top => Object.Position.AsVector2() + Vector2.UnitY;

    public override IPlaced Middle => paper;

    public void FallDown()
    {
        Rest();
        GMJumpAudioDB.NAME.ObstacleDown.Play();
        paper.ScaleYTo(0.12f, 0.25f).Eased(Ease.InQuad);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Put("Paper", paper).Object.LocalScale = new Vector3(1, 0.2f, 1);
        Object.Add(new BoxCollider(2.6f, 2.2f) { Offset = new Vector2(0, 0.8f) });
    }

    protected override void Update()
    {
        base.Update();
        if (isUp || Ahead > Near)
            return;
        isUp = true;
        GMJumpAudioDB.NAME.ObstacleUp.Play();
        paper.ScaleYTo(height, 0.4f).Eased(Ease.OutBack);
    }
}
