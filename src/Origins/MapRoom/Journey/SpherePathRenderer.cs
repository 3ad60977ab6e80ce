namespace Corvanta.MapRoom;

/// <summary>Lays dotted ways over the globe. The last three stay, the older the fainter.</summary>
sealed class SpherePathRenderer(Sphere globe) : Component
{
    /// <summary>The order of what no way may run across.</summary>
    public const int Above = 1;

    const int MostPaths = 3;

    static readonly PathRendererSettings settings = new()
    {
        pathHeight = MapRoomScenery.GlobeRadius + 0.1f,
        minimumSegmentCount = 8,
        segmentCountModifier = 3.4f,
        restrictPoleTravel = true,
        skewType = SKEWTYPES.SINE_SINGLE,
        skewAmplitude = 6,
    };

    static readonly float[] opacities = [1, 175 / 255f, 100 / 255f];

    // The oldest first.
    readonly List<StageObject> paths = [];

    public static Vector3[] Way(GlobeLocation from, GlobeLocation to) =>
        GlobeArc.Between(from.Place.Direction, to.Place.Direction, settings);

    public void Clear()
    {
        paths.ForEach(path => path.Destroy());
        paths.Clear();
    }

    /// <summary>Ways that the child has travelled before, the newest first.</summary>
    public void ShowTravels(IEnumerable<Data.Travel> travels)
    {
        foreach (var travel in travels.Take(MostPaths))
            if (WorldLocationsDB.Find(travel.from) is { } from && WorldLocationsDB.Find(travel.to) is { } to)
                paths.Insert(0, Dotted("Previous Path", Way(from, to)).Path);
        Fade();
    }

    /// <summary>A new way. Its dots are hidden; whoever flies along it shows them one by one.</summary>
    public IReadOnlyList<StageObject> Build(Vector3[] way)
    {
        var (path, dots) = Dotted("Current Path", way);
        foreach (var dot in dots)
            dot.IsOn = false;
        paths.Add(path);
        if (paths.Count > MostPaths)
        {
            paths[0].Destroy();
            paths.RemoveAt(0);
        }
        Fade();
        return dots;
    }

    void Fade()
    {
        foreach (var (age, path) in paths.AsEnumerable().Reverse().Index())
        foreach (var dot in path.AllInChildren<SpriteRenderer>(includeInactive: true))
            dot.Colour = dot.Colour with { A = opacities[age] };
    }

    // They lie on an invisible shell above the globe, each flat on it.
    (StageObject Path, List<StageObject> Dots) Dotted(string name, Vector3[] way)
    {
        var path = new StageObject(name, globe.Ball);
        var dots = new List<StageObject>();
        foreach (var point in way)
        {
            var dot = new StageObject("Dot", path)
            {
                LocalPosition = point,
                LocalRotation = Quaternion.Inverse(GlobePlace.Of(point).InFront),
            };
            dot.Add(new SpriteRenderer(MapRoomScenery.Dot));
            dots.Add(dot);
        }
        return (path, dots);
    }
}
