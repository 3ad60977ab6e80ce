namespace Corvanta.Stage;

/// <summary>Lets pointers touch the images and controls of one canvas.</summary>
sealed class CanvasCaster(Canvas canvas) : RayCaster
{
    protected internal override void Cast(Vector2 at, List<Hit> hits)
    {
        if (!canvas.IsRunning || !canvas.TakesInput || Picking.ToWorld(at, Object) is not { } point)
            return;
        Gather(Object, point, hits);
        hits.Sort(static (a, b) => DrawOrder.Compare(b.Object, a.Object));
    }

    static void Gather(StageObject member, Vector2 point, List<Hit> hits)
    {
        if (AreaOf(member) is { } area && Holds(member, area, point) && !DrawOrder.IsClipped(member, point))
            hits.Add(new Hit(member));
        for (var i = 0; i < member.ChildCount; i++)
            if (member.Child(i) is { IsActive: true } child && child.Get<Canvas>() == null)
                Gather(child, point, hits);
    }

    static Box? AreaOf(StageObject member) =>
        member.Get<Control>()?.Reach
        ?? member.Get<ScrollView>()?.Panel().Box
        ?? (member.Get<Image>() is { IsRunning: true, Catches: true } image ? image.LocalBounds : null);

    static bool Holds(StageObject member, Box area, Vector2 point) =>
        Matrix3x2.Invert(member.LocalToPlane, out var back) && area.Contains(Vector2.Transform(point, back));
}
