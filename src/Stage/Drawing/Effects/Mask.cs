namespace Corvanta.Stage;

/// <summary>
/// An unseen shape, inside or outside which others show as their <see cref="Sortable.Masking"/> says. It covers only
/// the sorting group it is in, and there only its range.
/// </summary>
public sealed class Mask(Sprite? sprite = null) : Component
{
    /// <summary>Without one, the shape is whatever the renderer on its object draws, enabled or not.</summary>
    public Sprite? Sprite { get; set; } = sprite;

    /// <summary>The hindmost place that it covers.</summary>
    public (SortingLayer Layer, int Order)? From { get; set; }

    /// <summary>The foremost place that it covers.</summary>
    public (SortingLayer Layer, int Order)? To { get; set; }

    /// <summary>A range of orders in the default layer, both ends included.</summary>
    public Mask Covering(int from, int to)
    {
        (From, To) = ((SortingLayer.Default, from), (SortingLayer.Default, to));
        return this;
    }

    internal bool Covers(Sortable member)
    {
        var scope = SortingGroup.Around(Object);
        while (member.Group != scope)
        {
            if (member.Group == null)
                return false;
            member = member.Group;
        }
        var place = (member.SortingLayer.Rank, member.Order);
        return member is not SortingGroup { IsOnScreen: true }
            && (From is not { } from || place.CompareTo((from.Layer.Rank, from.Order)) >= 0)
            && (To is not { } to || place.CompareTo((to.Layer.Rank, to.Order)) <= 0);
    }

    internal void Draw(Batch batch)
    {
        if (Sprite != null)
            batch.Sprite(Sprite, Object.LocalToPlane, Rgba.White);
        else
            Object.Get<Renderer>()?.Draw(batch);
    }

    protected override void OnEnabled() => Theatre.Keep<Lineup>().Masks.Add(this);

    protected override void OnDisabled() => Theatre.Keep<Lineup>().Masks.Remove(this);
}
