namespace Corvanta.Games.Travels.WordRace;

/// <summary>One of the others. It keeps as far from the child as their places are apart, and makes room for it.</summary>
/// <param name="field">All who are on the course with it.</param>
sealed class Rival(Road road, Figure look, int place, List<Rival> field) : Component
{
    const float Length = 3;

    const float Apart = 4.4f;
    const float Overtaking = 6.5f;
    const float Aside = 5;

    // Before a gate that the child has still to choose, nobody sits in one of the openings.
    const float BeforeGate = 6;

    Racer racer = null!;
    float slide;
    float ahead;
    int lane;

    public Figure Look => look;

    public int Place { get; set; } = place;

    /// <summary>The child's own place, from which it keeps its distance.</summary>
    public required Func<int> PlaceOfChild { get; init; }

    public void LineUp(int start, int lane)
    {
        (this.lane, ahead) = (lane, 2.7f * (start / 2));
        Object.Position = Course.Start.AtX(Course.MiddleOf(lane), ahead);
    }

    /// <summary>It turns up far in front, and falls behind.</summary>
    public void TurnUp(float ahead, int lane)
    {
        (this.lane, this.ahead) = (lane, ahead);
        Object.Position = Course.Start.AtX(Course.MiddleOf(lane), ahead);
    }

    /// <summary>It comes to the finish, too.</summary>
    public Tween Join(Vector2 place)
    {
        Object.Position = new Vector3(place.X, Course.Start.Y - 4, 0);
        return this.MoveTo(place, 1.1f).Eased(Ease.OutCubic).Then(() => racer.Hop());
    }

    protected override void OnCreated()
    {
        racer = Object.Add(new Racer(road, look, Course.Rival, () => slide));
        field.Add(this);
    }

    protected override void OnDestroyed() => field.Remove(this);

    protected override void Update()
    {
        if (!road.IsOpen)
            return;
        var goal = Apart * (PlaceOfChild() - Place);
        if (road.Gap < BeforeGate && Math.Abs(goal - road.Gap) < Length)
            goal = road.Gap + Length;
        ahead = Course.Approach(ahead, goal, Overtaking * Clock.Delta);
        if (Math.Abs(ahead) < Length && (Course.LaneAt(road.X) == lane || (road.Lane, lane) == (1, 1)))
            lane = lane == 1 ? (road.X > 0 ? 0 : 2) : 1;
        else if (IsLatecomer && IsTaken(lane))
            lane = Enumerable.Range(0, Course.Lanes).Where(other => !IsTaken(other)).DefaultIfEmpty(lane).First();
        var x = Object.Position.X;
        slide = Math.Clamp(6 * (Course.MiddleOf(lane) - x), -Aside, Aside);
        Object.Position = Course.Start.AtX(x + slide * Clock.Delta, ahead);
        if (IsLatecomer && ahead < -Course.Behind)
            Object.Destroy();
    }

    // It falls back through the whole field.
    bool IsLatecomer => Place > Course.Places;

    bool IsTaken(int lane) =>
        lane == Course.LaneAt(road.X)
        || field.Exists(other =>
            other.Place < Place && other.lane == lane && Math.Abs(other.ahead - ahead) < 1.5f * Length
        );
}
