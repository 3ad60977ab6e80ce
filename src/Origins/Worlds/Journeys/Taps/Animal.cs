namespace Corvanta.LoadingScreens;

/// <summary>Runs on the spot, dashes ahead when tapped, does what only it can do, and falls back into the herd.</summary>
/// <param name="targetPos">Where it has room for that.</param>
/// <param name="act">Its sound.</param>
sealed class Animal(AnimalProps props, Vector2 targetPos, Action act) : Component, IPressed
{
    /// <summary>The order of whoever dashes.</summary>
    public const int InFront = 10;

    const float movingTowardTargetSpeed = 15;
    const float retractingSpeed = 5;
    const float SecondsBeforeAct = 0.5f;
    const float Near = 0.1f;
    const float WayOut = 19;
    const float SecondsToLeave = 2.2f;

    readonly SortingGroup place = new();
    readonly Gallop gallop = new(props);
    static readonly Vector2 besideTheNeck = new(-0.65f, 0.05f);

    Vector2 initialPos;

    public enum MovementStates
    {
        Idle,
        MoveTowardTarget,
        ComeBackToInitialPos,
    }

    public MovementStates thisAnimalStates { get; private set; }

    /// <summary>Where somebody has room on it.</summary>
    public Vector2 Back => gallop.Torso.ToWorld(new Vector3(props.Shoulder + besideTheNeck, 0)).AsVector2();

    /// <summary>Stays where it is until it runs off.</summary>
    public void StandBy()
    {
        StopAllRoutines();
        (thisAnimalStates, gallop.Pace, place.Order) = (MovementStates.MoveTowardTarget, 1, InFront);
    }

    public void Carry(Actor rider) => rider.Object.SetParent(gallop.Torso);

    /// <summary>Out of sight, and this time it does not come back.</summary>
    public void RunOff()
    {
        StandBy();
        gallop.Pace = 1.6f;
        this.MoveBy(new Vector2(WayOut, 0), SecondsToLeave).Eased(Ease.InQuad);
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        if (thisAnimalStates == MovementStates.Idle)
            StartRoutine(Dash());
        else
            gallop.Object.PunchScale(0.08f, 0.3f);
    }

    protected override void OnCreated()
    {
        initialPos = Object.Position.AsVector2();
        Object.Add(place);
        Object.Add(new BoxCollider(props.animalWidth * props.scale, 2.6f) { Offset = new(0, 1.3f) });
        Object.Add(Cue.Tap().While(() => thisAnimalStates == MovementStates.Idle));
        Object.Put("Dust", new Particles(HerdScenery.Dust) { PlaysByItself = true }, new(-0.6f, 0));
        Object.Put(props.name, gallop).Object.LocalScale = new Vector3(props.scale, props.scale, 1);
    }

    Story Dash()
    {
        thisAnimalStates = MovementStates.MoveTowardTarget;
        place.Order = InFront;
        gallop.Pace = 2;
        yield return Wait.For(Go(targetPos, movingTowardTargetSpeed));

        gallop.Pace = 0;
        CallAfter(nameof(Sound), SecondsBeforeAct / 2);
        yield return gallop.Act();
        thisAnimalStates = MovementStates.ComeBackToInitialPos;
        gallop.Pace = 0.7f;
        yield return Wait.For(Go(initialPos, retractingSpeed));

        (gallop.Pace, place.Order, thisAnimalStates) = (1, 0, MovementStates.Idle);
    }

    Story Go(Vector2 goal, float speed)
    {
        for (Vector2 way; (way = goal - Object.Position.AsVector2()).Length() > Near; )
        {
            var step = Math.Min(speed * Clock.Delta, way.Length());
            Object.Position += new Vector3(step * Vector2.Normalize(way), 0);
            yield return Wait.Frame;
        }
        Object.Position = new Vector3(goal, Object.Position.Z);
    }

    [Operation]
    void Sound() => act();
}

/// <param name="animalWidth">In units, at scale 1.</param>
/// <param name="Trick">What it shows when it has room.</param>
sealed record AnimalProps(string name, float animalWidth, Func<Gallop, Beat> Trick)
{
    public float scale { get; init; } = 1;

    public required Sprite Body { get; init; }

    public required Sprite Leg { get; init; }

    /// <summary>With the neck, if it has one; its pivot is where that begins.</summary>
    public required Sprite Head { get; init; }

    public required Vector2 Shoulder { get; init; }

    /// <summary>Where its legs begin, from the last one to the first.</summary>
    public required Vector2[] Hips { get; init; }
}
