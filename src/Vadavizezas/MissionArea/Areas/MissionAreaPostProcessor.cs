namespace Corvanta.MissionArea;

/// <summary>Clears away the scenery that reaches over an end of the area, where no child could get at it.</summary>
public sealed class MissionAreaPostProcessor(MissionAreaManager manager) : Component
{
    public const string MIDGROUND = "MidGround";
    public const string MIDGROUND_EXTENDED = "MidGround Extended";

    /// <summary>The scenery is as it will stay: bots may be placed.</summary>
    public static event Action? MissionAreaPostProcessCompleted
    {
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    /// <summary>Puts a copy of each half a screen beyond the ends of the scroll.</summary>
    public void AddEdgeElements(Template left, Template right)
    {
        const float height = 0.37f;
        var (edges, half) = (manager.ScreenSegmenter.GetExtremeEdges(), manager.ScreenSegmenter.Width / 2);
        var y = Camera.Main.ToWorld(new Vector2(Screen.Width / 2f, Screen.Height * height)).Y;
        var z = manager.GroundParent.Position.Z - 0.01f;
        left.Copy(manager.midLayer.Object).LocalPosition = new Vector3(edges.X - half, y, z);
        right.Copy(manager.midLayer.Object).LocalPosition = new Vector3(edges.Y + half, y, z);
    }

    protected override void OnEnabled() => AreaLoader.OnAreaLoaded += ClearEdges;

    protected override void OnDisabled() => AreaLoader.OnAreaLoaded -= ClearEdges;

    void ClearEdges()
    {
        var (segmenter, settings) = (manager.ScreenSegmenter, manager.VariableSettings);
        var inset = (settings.PercentageEdgeAreaToClear - 0.5f) * segmenter.Width;
        var min = segmenter.GetScreenOffset((1 - settings.TotalScreenSpaces) / 2) + inset;
        var max = segmenter.GetScreenOffset(settings.TotalScreenSpaces / 2) - inset;
        foreach (var picture in manager.GetMidgroundElementsByScreenSegment().Values.SelectMany(list => list))
            if (picture.Bounds.Min.X < min || picture.Bounds.Max.X > max)
                RootOf(picture.Object).IsOn = false;
        Events.Raise(nameof(MissionAreaPostProcessCompleted));
    }

    static StageObject RootOf(StageObject part) =>
        part.Parent is null or { Name: MIDGROUND or MIDGROUND_EXTENDED } ? part : RootOf(part.Parent);

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
