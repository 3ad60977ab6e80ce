using System.Numerics;

namespace Corvanta.Look.Stage;

/// <summary>
/// A scene lists its sheets, builds its things when the pictures are there, and lets events happen on time.
/// </summary>
public abstract class Scene(params Sheet[] sheets)
{
    public readonly Sheet[] Sheets = sheets;
    protected readonly List<IThing> Things = [];
    readonly List<(float At, Action Do)> cues = [];
    float time;
    int next;
    protected float Repeat = 12;
    public static float High = 1200;
    public static float Top; // stage is 1920 wide; what the window shows begins at Top
    public static SKRect View => new(0, Top, 1920, Top + High);

    /// <summary>
    /// Name the largest size at which a puppet appears when it is clearly above 1: its pictures are baked for
    /// that.
    /// </summary>
    protected static Sheet Use(Puppet p, float largest = 1)
    {
        p.Sheet.Zoom = largest;
        return p.Sheet;
    }

    /// <summary>Puts everything on the stage; the sheets are loaded.</summary>
    public abstract void Build();

    protected T Add<T>(T t)
        where T : IThing
    {
        Things.Add(t);
        return t;
    }

    protected void At(float time, Action a) => cues.Add((time, a));

    /// <summary>Moves everything on by dt seconds.</summary>
    public virtual void Update(float dt)
    {
        if (time == 0)
            cues.Sort((a, b) => a.At.CompareTo(b.At));
        time += dt;
        while (next < cues.Count && cues[next].At <= time)
            cues[next++].Do();
        if (time >= Repeat)
        {
            time -= Repeat;
            next = 0;
        }
        foreach (var t in Things)
            t.Update(dt);
    }

    /// <summary>Draws everything from back to front.</summary>
    public virtual void Draw(Batch b)
    {
        foreach (var t in Things)
            t.Draw(b);
    }

    /// <summary>
    /// A still picture, 1920 × 1200, of what the stage shows after some seconds. Needs no window, no graphics
    /// card and no baked sheets.
    /// </summary>
    public void Picture(SKCanvas c, float seconds)
    {
        Build();
        for (float t = 0; t < seconds; t += 1 / 60f)
            Update(1 / 60f);
        var batch = new Batch
        {
            Width = 1920,
            Height = 1200,
            Live = true,
        };
        batch.Begin(c);
        Draw(batch);
        batch.End();
        Craft.FarCorner(c, 1920, 1200);
    }

    /// <summary>The child taps here.</summary>
    public virtual void Click(Vector2 p) { }

    /// <summary>The pointer is here.</summary>
    public virtual void Point(Vector2 p) { }

    /// <summary>What the child sees on top at this place.</summary>
    protected IThing? Front(Vector2 p)
    {
        for (int i = Things.Count - 1; i >= 0; i--)
            if (Things[i].Hit(p))
                return Things[i];
        return null;
    }

    /// <summary>Words for a talking puppet: in the game this is the loudness of the recorded voice.</summary>
    protected static float Voice(float t) =>
        MathF.Max(0, MathF.Sin(t * 19) * .5f + MathF.Sin(t * 7.3f + 1) * .5f + .25f)
        * (MathF.Sin(t * 2.1f) > -.6f ? 1 : 0);
}
