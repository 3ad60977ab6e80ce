namespace Corvanta.Look.Paper;

/// <summary>A jointed figure for pictures: parts hang on one another and are drawn anew each time.</summary>
public sealed class Figure
{
    internal sealed record Part(
        string Name,
        string? On,
        float X,
        float Y,
        int Z,
        float Rest,
        Action<SKCanvas, Pose> Draw
    );

    readonly List<Part> parts = new();

    /// <summary>A part hangs at (x, y) of the part it is jointed to; z decides who overlaps whom.</summary>
    public Figure Add(string name, string? on, float x, float y, int z, Action<SKCanvas, Pose> draw, float rest = 0)
    {
        parts.Add(new(name, on, x, y, z, rest, draw));
        return this;
    }

    /// <summary>Draws one part around its joint: this is how a puppet is made of a figure.</summary>
    public void DrawPart(SKCanvas c, string name, Pose q) => parts.First(part => part.Name == name).Draw(c, q);

    internal bool Has(string name) => parts.Exists(part => part.Name == name);

    /// <summary>Each after the one that it hangs on.</summary>
    internal IEnumerable<Part> FromTheRoot(string? on = null) =>
        parts.Where(part => part.On == on).SelectMany(part => FromTheRoot(part.Name).Prepend(part));

    SKMatrix At(Part p, Pose q)
    {
        var j = q[p.Name];
        var m = SKMatrix
            .CreateScale(j.Sx, j.Sy)
            .PostConcat(SKMatrix.CreateRotationDegrees(j.Rot + p.Rest))
            .PostConcat(SKMatrix.CreateTranslation(p.X + j.Dx, p.Y + j.Dy));
        return p.On == null ? m : m.PostConcat(At(parts.First(o => o.Name == p.On), q));
    }

    /// <summary>Draws the figure in a pose; its feet are at (x, y).</summary>
    public void Draw(SKCanvas c, float x, float y, float s, Pose q, bool flip = false, float rot = 0)
    {
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(rot);
        c.Scale(flip ? -s : s, s);
        foreach (var p in parts.OrderBy(p => p.Z))
        {
            c.Save();
            var m = At(p, q);
            c.Concat(in m);
            p.Draw(c, q);
            c.Restore();
        }
        c.Restore();
    }
}
