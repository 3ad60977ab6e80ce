namespace Corvanta.Games.Travels.WordRace;

/// <summary>They light up round the opening into which the child's racer drives, or will drive once it is let go.</summary>
sealed class Lamps(Road road) : Component
{
    readonly SpriteRenderer paper = new(RaceParts.Lamps) { Order = Course.Gate + 1, Enabled = false };

    protected override void OnCreated() => Object.Add(paper);

    protected override void LateUpdate()
    {
        paper.Enabled = road.Goal != null;
        if (road.Goal is { } lane)
            Object.LocalPosition = new Vector3(Course.MiddleOf(lane), 0, 0);
    }
}
