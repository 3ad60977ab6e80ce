namespace Corvanta.Games.Travels.WordRace;

/// <summary>A wall across the course with an opening for each lane. It comes back for the next word.</summary>
sealed class Gate(RaceLook look) : Component
{
    /// <summary>The middle of a card, over the foot of the wall.</summary>
    public const float CardHeight = 3.35f;

    const float Height = 5;

    // As high as its openings, and before them as high as a racer.
    static readonly (float From, float To) narrow = (-1.9f, 2.9f);

    /// <summary>So far along the course it stands.</summary>
    public float Foot { get; private set; } = -3 * Course.Behind;

    /// <summary>What the word on the child's racer belongs to.</summary>
    public int RightLane { get; set; }

    /// <summary>It lies behind the child, out of sight.</summary>
    public bool IsGone => Object.Position.Y + Height < -Course.Corner.Y;

    /// <summary>Whoever is at this height is in one of its openings.</summary>
    public bool IsNarrowAt(float y) => y - Object.Position.Y > narrow.From && y - Object.Position.Y < narrow.To;

    public void StandAt(float foot)
    {
        Foot = foot;
        Object.LocalPosition = new Vector3(0, foot, 0);
    }

    protected override void OnCreated()
    {
        Object.Put("Inside", new SpriteRenderer(look.Inside) { Order = Course.InsideGate });
        Object.Put("Wall", new SpriteRenderer(look.Wall) { Order = Course.Gate });
        StandAt(Foot);
    }
}
