/*
 * Shows one letter and keeps count of its present stroke. OnCreated digs the grooves and adds an
 * empty line with marks for each segment; current then picks the segment, its line and its dots,
 * which all stand in the same order. For a step forward the caller advances the segment and then
 * calls Draw with the former Done, whereas TakeBack moves segment and line together. After Next,
 * ShowDots is due, which lays the new stroke's dots or brightens them.
 */
using Corvanta.Look.Paper;
using Corvanta.Look.Strokes;

namespace Corvanta.PerfectTracingTool;

/// <summary>One letter of a traced word: a groove, the dots in it, and the line that the finger leaves.</summary>
sealed class TracedLetter(IReadOnlyList<SegmentTrace> segments, SoundClip? sound, float width, TracingAssets look)
    : Component
{
    const float DotSize = 0.46f;
    const float Apart = 1.15f;
    const float Pale = 0.5f;

    readonly List<PaperLine> lines = [];
    /// <summary>
    /// One list for each segment, sorted by distance, as Draw takes passed dots from the front.
    /// </summary>
    readonly List<(SpriteRenderer Sprite, float Distance)>[] dots =
    [
        .. segments.Select(_ => new List<(SpriteRenderer, float)>()),
    ];
    int current;

    public SoundClip? Sound => sound;

    public IReadOnlyList<SegmentTrace> Segments => segments;

    /// <summary>The one whose turn it is; none if all are done.</summary>
    public SegmentTrace? Segment => current < segments.Count ? segments[current] : null;

    List<(SpriteRenderer Sprite, float Distance)> Ahead => current < dots.Length ? dots[current] : [];

    /// <summary>
    /// Relies on OnCreated, which makes the paper before the object gets any other child.
    /// </summary>
    StageObject Paper => Object.Child(0);

    /// <summary>Lays out the dots of the present stroke, one after another, or only the one at its end.</summary>
    public void ShowDots(TraceDots which)
    {
        var last = which == TraceDots.OfLetter ? segments.Count - 1 : Math.Min(current, segments.Count - 1);
        // Strokes that have dots are passed over, so this may be called at each stroke: with
        // OfLetter, later ones are laid once, pale, and only brightened when their turn comes.
        for (var i = current; i <= last; i++)
            if (dots[i].Count == 0)
                Lay(i, which == TraceDots.None ? segments[i].Length : Apart * width);
        foreach (var (dot, _) in Ahead.Where(dot => dot.Sprite.Colour.A < 1))
            dot.FadeTo(1, 0.2f);
    }

    void Lay(int stroke, float apart)
    {
        var segment = segments[stroke];
        foreach (var (i, distance) in Stops(segment, apart).Index())
        {
            // The exact comparison holds because Stops gives the last dot segment.Length itself.
            var sprite = distance == segment.Length ? TracingDots.Start : look.Dot;
            var size = DotSize * width * (distance == segment.Length ? 1.25f : 1);
            var dot = Paper.Put("Dot", new SpriteRenderer(sprite) { Order = 30 }, segment.PointAt(distance));
            dot.Object.LocalScale = Vector3.UnitZ;
            dot.ScaleTo(size, 0.25f).Eased(Ease.OutBack).After(0.04f * i);
            dot.Colour = dot.Colour with { A = stroke == current ? 1 : Pale };
            dots[stroke].Add((dot, distance));
        }
    }

    /// <summary>Draws the line as far as the finger has come, and takes the dots that it has passed.</summary>
    public void Draw(float from)
    {
        if (Segment is not { } segment)
            return;
        var line = lines[current];
        if (line.Points.Count == 0)
            line.Add(segment.PointAt(0));
        // Points in between keep the line on the curve when a finger is fast: with width 0.5,
        // going from 1 to 1.25 adds 1.1 and 1.2, then the tip.
        for (var distance = from + 0.2f * width; distance < segment.Done; distance += 0.2f * width)
            line.Add(segment.PointAt(distance));
        line.Add(segment.Tip);
        // The first dot still ahead ends the loop, as those behind it are further on.
        while (Ahead is [var (dot, at), ..] && at <= segment.Done)
        {
            // It leaves the list at once but is destroyed only when shrunk, so the next Draw does
            // not start on it again.
            dot.ScaleTo(0, 0.15f).Eased(Ease.InBack).Then(dot.Object.Destroy);
            Ahead.RemoveAt(0);
        }
    }

    /// <summary>Winds the line back by so much.</summary>
    public void TakeBack(float way)
    {
        Segment?.Advance(-way);
        lines[current].TakeBack(way);
    }

    public void Clear(TraceDots which)
    {
        // Dots left over must go too: ShowDots lays a stroke's dots only if its list is empty.
        Ahead.ForEach(dot => dot.Sprite.Object.Destroy());
        Ahead.Clear();
        lines[current].Clear();
        ShowDots(which);
    }

    /// <summary>The present stroke is done.</summary>
    public void Next() => current++;

    /// <summary>It was traced before.</summary>
    public void Finish()
    {
        for (; Segment is { } segment; Next())
        {
            // Advance stops at the end, so the full length completes the stroke from wherever it
            // was.
            segment.Advance(segment.Length);
            Draw(from: 0);
        }
    }

    /// <summary>The dots that are left swell one after another.</summary>
    public void WaveDots()
    {
        // Half of its own scale, so large and small dots swell by the same share.
        foreach (var (i, (dot, _)) in Ahead.Index())
            dot.PunchScale(0.5f * dot.Object.LocalScale.X, 0.35f, vibrato: 2).After(0.08f * i);
    }

    protected override void OnCreated()
    {
        // The strokes are in the word's units, while the letter stands at its own middle to scale
        // around it. Shifting the paper back makes both fit: for a letter at (2, 0), the point
        // (2.5, 0) lies 0.5 beside its middle.
        var paper = new StageObject("Paper", Object) { LocalPosition = -Object.LocalPosition };
        foreach (var segment in segments)
        {
            // The wider groove lies beneath, so a rim of it shows around the narrower one, which
            // is shifted a little.
            Dig(paper, segment, Rgba.Lerp(look.Groove, Colour.Bark, 0.5f), order: 0, width, default);
            Dig(paper, segment, look.Groove, order: 1, 0.94f * width, new Vector2(0.025f, -0.035f));
        }
        foreach (var (i, segment) in segments.Index())
        {
            // Each stroke takes two orders, line and then marks: 2 and 3, then 4 and 5. A later
            // stroke so covers an earlier one where they cross.
            lines.Add(paper.Put("Line", new PaperLine(0.86f * width) { Colour = look.Line, Order = 2 + 2 * i }));
            paper.Put("Marks", new TraceMarks(segment, 0.86f * width, look.Grain) { Order = 3 + 2 * i });
        }
    }

    static void Dig(StageObject paper, SegmentTrace segment, Rgba colour, int order, float width, Vector2 aside)
    {
        var groove = new PaperLine(width)
        {
            Colour = colour,
            Order = order,
            Lift = 0,
        };
        foreach (var point in segment.Line)
            groove.Add(point);
        paper.Put("Groove", groove, aside);
    }

    static IEnumerable<float> Stops(SegmentTrace segment, float apart)
    {
        // Rounded, so the dots are evenly spread: length 3 with 1.15 apart gives three, at 1, 2
        // and 3. If apart is the whole length, only the end is left.
        var count = Math.Max(1, (int)MathF.Round(segment.Length / apart));
        return Enumerable.Range(1, count).Select(i => i == count ? segment.Length : segment.Length * i / count);
    }
}
