namespace Corvanta.ArtApp;

/// <summary>The fingers on a picture, each with its stroke.</summary>
public sealed class Hands(PaintLayer page)
{
    // In seconds.
    const float LongestPause = 1;

    readonly List<(Touch Finger, Stroke Stroke)> strokes = [];

    public bool AreBusy => strokes.Count > 0;

    /// <summary>One that lies still for long only rests there, while the other plays.</summary>
    public bool AreMoving => strokes.Exists(static each => each.Finger.StillFor <= LongestPause);

    /// <summary>The pixel under the first of them.</summary>
    public Vector2? First => strokes is [var (finger, _), ..] ? PixelAt(finger.Position) : null;

    /// <summary>The picture's pixel under a place of the screen.</summary>
    public Vector2 PixelAt(Vector2 screen) =>
        page.PixelAt(page.Object.ToLocal(new Vector3(Camera.Main.ToWorld(screen), 0)).AsVector2());

    public void Begin(Touch finger, Stroke stroke)
    {
        strokes.Add((finger, stroke));
        stroke.MoveTo(PixelAt(finger.Path[0]));
    }

    /// <summary>Leads every stroke on, once a frame. Answers whether one has ended.</summary>
    public bool Follow()
    {
        foreach (var (finger, stroke) in strokes)
        {
            for (var i = 1; i < finger.Path.Count; i++)
                stroke.MoveTo(PixelAt(finger.Path[i]));
            if (finger.Phase == TouchPhase.Ended)
                stroke.End(PixelAt(finger.Position));
            else
                stroke.Rest();
        }
        return strokes.RemoveAll(static each => each.Finger.Phase == TouchPhase.Ended) > 0;
    }
}
