using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>
/// Paint along a curve through every place at which the finger has been. Of its last bit nobody knows yet how it bends: that
/// is shown, but laid down only when the next place is known.
/// </summary>
/// <param name="lay">Paints within a part of the picture, for good or only for this frame.</param>
/// <param name="seed">Equal ones make equal strokes.</param>
public sealed class BrushStroke(IPaint paint, BrushStroke.Layer lay, int? seed = null) : Stroke
{
    readonly List<Dab> dabs = [];
    readonly int seed = seed ?? Chance.Range(0, 1 << 20);
    Walk walk;
    Vector2 bend;
    Vector2 finger;
    float pace;
    bool isBegun;

    public delegate void Layer(SKRect part, Action<SKCanvas> draw, bool isWet = false);

    public override void MoveTo(Vector2 place)
    {
        if (!isBegun)
        {
            (walk, bend, finger, isBegun) = (new Walk { At = place }, place, place, true);
            dabs.Add(new Dab(place, Vector2.UnitX, walk.Number++, seed, 0));
            return;
        }
        if (place == finger)
            return;
        pace += Vector2.Distance(finger, place);
        var half = (finger + place) / 2;
        Lead(ref walk, bend, finger, half, dabs);
        (bend, finger) = (half, place);
    }

    public override void Rest()
    {
        Lay(dabs, isWet: false);
        dabs.Clear();
        var ahead = walk;
        var tip = new List<Dab>();
        Lead(ref ahead, bend, (bend + finger) / 2, finger, tip);
        Lay(tip, isWet: true);
        pace = 0;
    }

    public override void End(Vector2 place)
    {
        Lead(ref walk, bend, (bend + finger) / 2, finger, dabs);
        Lay(dabs, isWet: false);
        dabs.Clear();
    }

    // Along a curve that begins where the last one ended, in its direction.
    void Lead(ref Walk walk, Vector2 from, Vector2 over, Vector2 to, List<Dab> found)
    {
        var length = Vector2.Distance(from, over) + Vector2.Distance(over, to);
        var steps = (int)MathF.Ceiling(length / MathF.Max(1, paint.Step / 3));
        for (var i = 1; i <= steps; i++)
        {
            var share = (float)i / steps;
            var next = Vector2.Lerp(Vector2.Lerp(from, over, share), Vector2.Lerp(over, to, share), share);
            for (var way = Vector2.Distance(walk.At, next); way >= paint.Step; way = Vector2.Distance(walk.At, next))
            {
                var heading = (next - walk.At) / way;
                walk.At += heading * paint.Step;
                found.Add(new Dab(walk.At, heading, walk.Number++, seed, pace));
            }
        }
    }

    void Lay(List<Dab> some, bool isWet)
    {
        if (some.Count == 0)
            return;
        Dab[] mine = [.. some];
        var part = new SKRect(mine[0].Place.X, mine[0].Place.Y, mine[0].Place.X, mine[0].Place.Y);
        foreach (var dab in mine)
            part.Union(new SKRect(dab.Place.X, dab.Place.Y, dab.Place.X, dab.Place.Y));
        lay(SKRect.Inflate(part, paint.Reach, paint.Reach), Draw, isWet);

        void Draw(SKCanvas canvas)
        {
            foreach (var dab in mine)
                paint.Lay(canvas, dab);
        }
    }

    struct Walk
    {
        public Vector2 At;
        public int Number;
    }
}
