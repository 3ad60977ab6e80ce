using Sounds = Corvanta.Games.Animals.SeaTurtle.OriginAudioDataTurtleSwim;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>
/// Somebody whom she meets. It swims its way, or comes along. In the water a finger that touches it leads her, too.
/// </summary>
/// <param name="pace">In units a second.</param>
/// <param name="voice">Its answer to whoever touches it.</param>
/// <param name="met">What becomes of it, once she or a finger has reached it.</param>
sealed class Creature(Turtle turtle, Vector2 pace, float reach, Sounds voice, Action<Creature> met) : Component
{
    const float Away = 17;
    const float Sway = 0.25f;
    const float Margin = 0.15f;

    readonly float number = Chance.Range(0, 30f);
    readonly Springy spring = new();
    Vector2 velocity;
    bool isMet;

    public Vector2 Pace { get; set; } = pace;

    public Vector2 Place => Object.Position.AsVector2();

    public Sprite Look => Object.Need<SpriteRenderer>().Sprite!;

    /// <summary>Where it wants to be; without one, it goes on and away.</summary>
    public Vector2? Goal { get; set; }

    /// <summary>So many seconds it trails behind its goal.</summary>
    public float Lag { get; set; } = 0.5f;

    /// <summary>A finger there means it.</summary>
    public bool IsAt(Vector2 finger) => Object.Need<SpriteRenderer>().Bounds.Grown(Margin).Contains(finger);

    public void Answer()
    {
        voice.Play();
        spring.Nudge();
        if (!isMet)
            met(this);
        isMet = true;
    }

    protected override void OnCreated() => Object.Add(spring);

    protected override void Update()
    {
        var swaying = new Vector2(0, Sway * MathF.Sin(1.7f * (float)Clock.Time + number));
        var place = Goal is { } goal
            ? Smoothing.Step(Place, goal + swaying, ref velocity, Lag, Clock.Delta)
            : Place + Clock.Delta * (Pace + swaying);
        Object.Position = new Vector3(place, Object.Position.Z);
        if (!isMet && turtle.IsFree && Vector2.Distance(Place, turtle.Nose - new Vector2(0.4f, 0)) < reach)
            Answer();
        if (Goal == null && (Math.Abs(Place.X) > Away || Math.Abs(Place.Y) > Away))
            Object.Destroy();
    }
}
