namespace Corvanta.ArtApp;

/// <summary>The fingers on a picture, each with its stroke.</summary>
public sealed class Hands(PaintLayer page)
{
    readonly List<(Touch Finger, Stroke Stroke)> strokes = [];

    public bool AreBusy => strokes.Count > 0;

    /// <summary>One of them paints, and doesn't only rest there while the other hand plays.</summary>
    public bool ArePainting => strokes.Exists(static each => !each.Finger.HasOnlyRested);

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

    public void LetGo()
    {
        var ended = strokes.ToArray();
        strokes.Clear();
        foreach (var (finger, stroke) in ended)
            stroke.End(PixelAt(finger.Position));
    }

    /// <summary>
    /// Leads every stroke on, once a frame. That of a hand which rests ends as soon as another one paints. Answers whether one
    /// has ended.
    /// </summary>
    public bool Follow()
    {
        var (arePainting, hasEnded) = (ArePainting, false);
        foreach (var hand in strokes.ToArray())
        {
            var (finger, stroke) = hand;
            var isOver = finger.Phase == TouchPhase.Ended || arePainting && finger.HasOnlyRested;
            // Before its end: if that fails, the others go on.
            if (isOver)
                hasEnded = strokes.Remove(hand);
            for (var i = 1; i < finger.Path.Count; i++)
                stroke.MoveTo(PixelAt(finger.Path[i]));
            if (isOver)
                stroke.End(PixelAt(finger.Position));
            else
                stroke.Rest();
        }
        return hasEnded;
    }
}
