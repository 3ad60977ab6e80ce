namespace Corvanta.ArtApp;

/// <summary>
/// The steps of a letter, which fill one after another behind a finger that slides along them. The last one can be filled
/// again and again.
/// </summary>
/// <param name="goLetterSteps">In the page's pixels.</param>
public sealed class Tracer(PaintLayer page, IReadOnlyList<Route> goLetterSteps, IPaint chalk) : Component
{
    const float Reach = 60;

    // Who is that far ahead has left out a piece.
    const float Leap = 0.2f;
    const float NearlyAll = 0.95f;

    readonly Hands hands = new(page);
    BrushStroke? filling;

    public int activeStep { get; private set; }

    /// <summary>The share of that step which is filled.</summary>
    public float progress { get; private set; }

    protected override void Update()
    {
        if (!Input.IsPressed)
            return;
        var step = goLetterSteps[activeStep];
        var finger = hands.PixelAt(Input.Position);
        var share = step.ShareNear(new Vector3(finger, 0));
        if (Vector2.Distance(At(share), finger) > Reach || share <= progress || share - progress >= Leap)
            return;
        if (filling == null)
        {
            filling = new BrushStroke(chalk, page.Paint);
            filling.MoveTo(At(0));
        }
        if (share > NearlyAll)
        {
            filling.End(At(1));
            filling = null;
            progress = 0;
            activeStep = Math.Min(activeStep + 1, goLetterSteps.Count - 1);
        }
        else
        {
            filling.MoveTo(At(share));
            filling.Rest();
            progress = share;
        }

        Vector2 At(float part) => step.At(part).AsVector2();
    }
}
