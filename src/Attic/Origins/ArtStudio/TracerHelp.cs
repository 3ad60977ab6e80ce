namespace Corvanta.ArtApp;

/// <summary>A hand that runs ahead along the figure whenever the finger has rested, and is gone while it paints.</summary>
/// <param name="hand">Stands on the figure's object, its fingertip at its place.</param>
public sealed class TracerHelp(TraceFigure figure, PaintLayer page, SpriteRenderer hand) : Component
{
    /// <summary>So long the finger rests before.</summary>
    public float helpWaitTime { get; init; } = Patience.Reading;

    /// <summary>The seconds of one pass.</summary>
    public float speed { get; init; } = 2;

    protected override void OnFirstFrame() => Restart();

    protected override void Update()
    {
        if (Input.PressEnded)
            Restart();
        else if (Input.IsPressed)
        {
            StopAllRoutines();
            hand.Enabled = false;
        }
    }

    void Restart()
    {
        StopAllRoutines();
        hand.Enabled = false;
        StartRoutine(ShowHelp());
    }

    Story ShowHelp()
    {
        while (!figure.IsComplete)
        {
            yield return Wait.Seconds(helpWaitTime);
            var way = figure.WayAhead.Select(page.PlaceOf).ToList();
            hand.Object.LocalPosition = new Vector3(way[0], 0);
            hand.Enabled = true;
            foreach (var place in way.Skip(1))
                yield return hand.MoveTo(place, speed / (way.Count - 1), local: true);
            hand.Enabled = false;
        }
    }
}
