namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>Whom she has swum to comes along: from clam to clam, and to the party.</summary>
sealed class Friends(Turtle turtle) : Component
{
    const float Soonest = 0.45f;
    const float Later = 0.13f;

    // Around her back, where no bubble rises.
    static readonly Vector2[] places =
    [
        new(-2.5f, 1.5f),
        new(-3, -1.1f),
        new(-1, 2.2f),
        new(-4, 0.4f),
        new(-1.3f, -2),
        new(-4.2f, 2.2f),
    ];

    readonly List<Creature> all = [];

    public IReadOnlyList<Creature> All => all;

    /// <summary>Where there is no room left, the one that has been with her for longest swims home.</summary>
    public void Join(Creature friend)
    {
        Particles.Burst(ParticleKind.Hearts with { Burst = 4 }, friend.Place);
        all.Add(friend);
        friend.Object.Need<SpriteRenderer>().FlipX ^= true;
        if (all.Count <= places.Length)
            return;
        (all[0].Goal, all[0].Pace) = (null, new Vector2(-3, 1.2f));
        all.RemoveAt(0);
    }

    protected override void Update()
    {
        foreach (var (number, friend) in all.Index())
            (friend.Goal, friend.Lag) = (turtle.Object.Position.AsVector2() + places[number], Soonest + Later * number);
    }
}
