using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>A picture in its full size: its sketch, the child's paint, and what lies over that.</summary>
public sealed class Easel(Course course, int activity) : Component
{
    public static readonly float Side = Sketches.Side / (float)Screen.PixelsPerUnit;

    // Only what belongs to the picture is on it.
    const int Layer = 7;

    readonly Camera lens = new()
    {
        Layers = 1 << Layer,
        HasLamp = false,
        Enabled = false,
    };

    StageObject mount = null!;

    /// <summary>Who is in front of the picture.</summary>
    public SortingGroup Group { get; } = new();

    /// <summary>A square of paper lies behind it, so that a round picture fills its frame.</summary>
    public bool IsMounted
    {
        set => mount.IsOn = value;
    }

    public PaintLayer Page { get; } = new(Sketches.Side, Sketches.Side, Screen.PixelsPerUnit) { Order = 1 };

    protected override void OnCreated()
    {
        Object.Layer = Layer;
        new StageObject("Lens").Add(lens);
        Object.Add(Group);
        mount = Object
            .Put("Mount", new SpriteRenderer(ArtSigns.Paper) { Colour = course.Sketches.Mount, Order = -1 })
            .Object;
        mount.IsOn = false;
        // It may turn while its frame hangs straight.
        var paper = new StageObject("Paper", Object);
        paper.Put("Sketch", new SpriteRenderer(course.Sketches.Ground(activity)));
        paper.Put("Paint", Page);
        if (course.Sketches.Front(activity) is { } front)
            paper.Put("Front", new SpriteRenderer(front) { Order = 3 });
        Object.Add(new BoxCollider(Side, Side));
    }

    /// <summary>What is to be seen on the photograph, too.</summary>
    public void TakeOn(StageObject thing)
    {
        thing.SetParent(Object);
        foreach (var part in thing.Family())
            part.Layer = Layer;
    }

    /// <summary>Light falls on a part of it.</summary>
    public void Light(Action<SKCanvas> shine)
    {
        if (Object.GetInChildren<Glow>() == null)
            Object.Put("Glow", new Glow(shine));
    }

    /// <summary>The picture as it stands there, but for what is in front of it. It has to stand upright.</summary>
    public Texture Photograph()
    {
        var half = new Vector2(Side * Object.Scale.Y / 2);
        var middle = Object.Position.AsVector2();
        return Capture.Through(lens, new Box(Camera.Main.ToScreen(middle - half), Camera.Main.ToScreen(middle + half)));
    }
}
