namespace Corvanta.ArtApp;

/// <summary>A tap that slips does one thing. A finger that goes on leaves nothing out.</summary>
sealed class Steady(Stroke stroke) : Stroke
{
    // In the picture's pixels: as far as a pressed pointer may wander before it drags.
    const float Slip = 34;

    readonly List<Vector2> way = [];
    int followed;

    public override void MoveTo(Vector2 place)
    {
        way.Add(place);
        if (followed == 1 && Vector2.Distance(way[0], place) < Slip)
            return;
        for (; followed < way.Count; followed++)
            stroke.MoveTo(way[followed]);
    }

    public override void Rest() => stroke.Rest();

    public override void End(Vector2 place) => stroke.End(place);
}
