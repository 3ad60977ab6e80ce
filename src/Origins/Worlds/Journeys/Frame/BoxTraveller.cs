namespace Corvanta.LoadingScreens;

/// <summary>Pellix in his flying box, on two threads.</summary>
sealed class BoxTraveller : Component
{
    const float Size = 0.8f;
    const float SecondsABeat = 0.42f;
    const float WingSwing = 34;
    const float Drift = 0.35f;
    const float LeanOfASpeed = 0.9f;
    const float MostLean = 16;
    const float ShareOfAStorey = 0.62f;
    const float SwayOfAHat = 5;

    readonly StageObject[] wings = new StageObject[2];
    readonly SpriteRenderer hat = new();
    readonly List<SpriteRenderer> tower = [];
    StageObject box = null!;
    Tween? steering;
    float height;

    public static Asset[] Needs => [JourneyParts.Sheet, Look.Cast.Pellix.Front];

    public Actor Pellix { get; } = new Actor(Look.Cast.Pellix.Front) { HasShadow = false }.SpeaksAs("Pellix");

    /// <summary>Where it is on its way to, or stands.</summary>
    public Vector2 Goal { get; private set; }

    public bool IsSteering => steering is { IsOver: false };

    /// <summary>Over the one he always wears.</summary>
    public void PutOn(Sprite another)
    {
        hat.Sprite = another;
        hat.Object.LocalScale = new Vector3(0.3f, 0.3f, 1);
        hat.ScaleTo(1, 0.35f).Eased(Ease.OutBack);
    }

    /// <summary>One hat more, on top of those he has on already. They sway.</summary>
    public void PutOnTop(Sprite another)
    {
        var below = tower.LastOrDefault() ?? hat;
        var storey = ShareOfAStorey * (below.Sprite?.Bounds.Max.Y ?? 0);
        tower.Add(below.Object.Put("Hat", new SpriteRenderer(another), new(0, storey)));
        tower[^1].Object.LocalScale = new Vector3(0.3f, 0.3f, 1);
        tower[^1].ScaleTo(1, 0.35f).Eased(Ease.OutBack);
    }

    /// <summary>With a lean into the curve.</summary>
    public void SteerTo(Vector2 place, float seconds)
    {
        Goal = place;
        steering?.Kill();
        steering = this.MoveTo(place, seconds).Eased(Ease.OutBack);
    }

    /// <summary>Off to the right.</summary>
    public Tween FlyOff(float seconds = 2) => this.MoveXTo(15, seconds).Eased(Ease.InSine);

    protected override void OnCreated()
    {
        Goal = Object.Position.AsVector2();
        height = Goal.Y;
        box = new StageObject("Box", Object) { LocalScale = new Vector3(Size, Size, 1) };
        foreach (var side in new[] { -0.75f, 0.75f })
            box.Put("Thread", new SpriteRenderer(JourneyParts.Thread), new(side, 0));
        wings[0] = box.Put("Left wing", new SpriteRenderer(JourneyParts.LeftWing), new(-0.87f, -0.05f)).Object;
        wings[1] = box.Put("Right wing", new SpriteRenderer(JourneyParts.RightWing), new(0.87f, -0.05f)).Object;
        box.Put("Hero", Pellix, new(0, -0.6f)).Object.LocalScale = new Vector3(0.86f, 0.86f, 1);
        Pellix.Pin("hat").Put("Hat", hat);
        box.Put("Front", new SpriteRenderer(JourneyParts.Box), new(0, -0.55f));
    }

    protected override void Update()
    {
        var time = (float)Clock.Time;
        var beat = WingSwing * MathF.Sin(MathF.Tau * time / SecondsABeat);
        (wings[0].LocalAngle, wings[1].LocalAngle) = (beat, -beat);
        var climbing = Clock.Delta > 0 ? (Object.Position.Y - height) / Clock.Delta : 0;
        height = Object.Position.Y;
        var lean = Math.Clamp(LeanOfASpeed * climbing, -MostLean, MostLean);
        box.LocalAngle = float.Lerp(Angles.Between(0, box.LocalAngle), lean, 0.25f);
        foreach (var (storey, another) in tower.Index())
            another.Object.LocalAngle = SwayOfAHat * MathF.Sin(5 * time - storey);
        box.LocalPosition = new Vector3(0, Drift * (Noise.At(time * 0.9f) - 0.5f), 0);
    }
}
