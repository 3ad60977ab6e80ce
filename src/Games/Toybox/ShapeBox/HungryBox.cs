namespace Corvanta.Games.Toybox.ShapeBoxGame;

/// <summary>It shows a mouth of another shape on each of its sides, and is ticklish.</summary>
sealed class HungryBox : InteractableObject
{
    const float HalfTurn = 0.22f;

    readonly Actor paper = new(BoxPuppet.Front);

    public event Action? Touched;

    public Vector2 Mouth => Object.ToWorld(new Vector3(BoxPuppet.Mouth, 0)).AsVector2();

    /// <summary>How wide its mouth is, next to a gem on its step.</summary>
    public float Appetite => Object.LocalScale.Y * BoxPuppet.Bite;

    public Beat Play(string motion) => paper.Play(motion);

    public void LookAt(Vector2 place) => paper.LookAt(place);

    public void Want(Shape shape) => paper.Wear($"{shape}");

    /// <summary>The gem stays in the mouth of that side.</summary>
    public void Keep(Shape shape) => paper.Wear($"{shape} {BoxPuppet.Fed(shape)}");

    /// <summary>It hops round to its next side, like a cube of cardboard.</summary>
    public Beat TurnRound(Action wear)
    {
        var width = Object.LocalScale.X;
        this.JumpUp(0.5f, 2 * HalfTurn);
        return this.ScaleXTo(0, HalfTurn)
            .Eased(Ease.InSine)
            .Then(wear)
            .Then(this.ScaleXTo(width, HalfTurn).Eased(Ease.OutBack));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(paper);
    }

    protected override void OnStartPointerDown()
    {
        if (paper.Doing == "idle")
            paper.Play("tickled");
        Touched?.Invoke();
    }
}
