namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>Somebody whom she meets. It swims its way, and answers fingers and turtles.</summary>
/// <param name="pace">In units a second.</param>
sealed class Creature(Turtle turtle, Vector2 pace, float reach, Action<Creature> met) : Component
{
    const float Away = 17;
    const float Sway = 0.25f;

    readonly float number = Chance.Range(0, 30f);
    bool isMet;

    public Vector2 Pace { get; set; } = pace;

    public Vector2 Place => Object.Position.AsVector2();

    protected override void OnCreated() => Object.Add(new Toy(Meet));

    protected override void Update()
    {
        var swaying = new Vector2(0, Sway * MathF.Sin(1.7f * (float)Clock.Time + number));
        Object.Position += new Vector3((Pace + swaying) * Clock.Delta, 0);
        if (!isMet && turtle.IsFree && Vector2.Distance(Place, turtle.Nose - new Vector2(0.4f, 0)) < reach)
            Meet();
        if (Math.Abs(Place.X) > Away || Math.Abs(Place.Y) > Away)
            Object.Destroy();
    }

    void Meet()
    {
        isMet = true;
        met(this);
    }
}
