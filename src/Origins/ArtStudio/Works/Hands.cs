namespace Corvanta.ArtApp;

/// <summary>The fingers on a picture, each with its stroke.</summary>
public sealed class Hands
{
    readonly List<(Touch Finger, Stroke Stroke)> strokes = [];

    public bool AreBusy => strokes.Count > 0;

    /// <param name="pixelOf">Leads from the screen to the picture.</param>
    public void Begin(Touch finger, Stroke stroke, Func<Vector2, Vector2> pixelOf)
    {
        strokes.Add((finger, stroke));
        stroke.MoveTo(pixelOf(finger.Start));
    }

    /// <summary>Leads every stroke on, once a frame. Answers whether one has ended.</summary>
    public bool Follow(Func<Vector2, Vector2> pixelOf)
    {
        foreach (var (finger, stroke) in strokes)
        {
            for (var i = 1; i < finger.Path.Count; i++)
                stroke.MoveTo(pixelOf(finger.Path[i]));
            if (finger.Phase == TouchPhase.Ended)
                stroke.End(pixelOf(finger.Position));
            else
                stroke.Rest();
        }
        return strokes.RemoveAll(static each => each.Finger.Phase == TouchPhase.Ended) > 0;
    }
}
