namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>
/// Sheets of paper that give way like jelly: every jolt squashes and bends them, and the upper ones follow late. All have
/// their pivot at the foot.
/// </summary>
sealed class SoftPaper : Renderer
{
    const float MostSquash = 0.36f;
    const float MostLean = 0.45f;

    Spring squash = new(260, 7);
    Spring lean = new(170, 5.5f);
    Spring late = new(110, 5);

    /// <summary>Back to front. Late is 0 for what stands firmly, and above 1 for what sits loosely on top.</summary>
    public List<(Sprite Sheet, float Late)> Sheets { get; } = [];

    public override Box LocalBounds => Sheets.Count == 0 ? default : Sheets[0].Sheet.Bounds;

    /// <summary>Its body has changed its speed by so much.</summary>
    public void Feel(Vector2 jolt)
    {
        squash.Pace += jolt.Y * 0.85f;
        lean.Pace -= jolt.X * 0.7f;
    }

    /// <summary>A finger dents it, and pushes it over a little.</summary>
    public void Poke(float side)
    {
        squash.Pace += 5;
        lean.Pace -= Math.Clamp(side, -1, 1) * 5;
    }

    /// <summary>Where a point of its drawing is now, in its own space.</summary>
    public Vector2 PlaceOf(Vector2 point, float late) => Vector2.Transform(point, Shape(late));

    protected override void Update()
    {
        squash.Step(0, Clock.Delta, MostSquash);
        lean.Step(0, Clock.Delta, MostLean);
        late.Step(lean.At, Clock.Delta, MostLean);
    }

    protected override void Draw(Batch batch)
    {
        foreach (var (sheet, late) in Sheets)
            batch.Sprite(sheet, Shape(late) * Object.LocalToPlane, Colour);
    }

    // As high as it loses in width, so that it never looks thinner.
    Matrix3x2 Shape(float lateness)
    {
        var bend = float.Lerp(lean.At, late.At, lateness);
        return new(1 + squash.At, 0, bend, 1 / (1 + squash.At), 0, 0);
    }
}
