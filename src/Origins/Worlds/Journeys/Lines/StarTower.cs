namespace Corvanta.LoadingScreens;

/// <summary>
/// Stars on a hat, one on the other. It sways, and when it is too high it totters and tumbles down, unless it has to hold.
/// </summary>
sealed class StarTower : Component
{
    public const int Highest = 7;

    const float StoreyHeight = 0.52f;
    const float Stiffness = 26;
    const float Damping = 2.4f;
    const float PushOfASpeed = 1.1f;

    // Long enough to see, and to hear, how many they were.
    const float SecondsOfTottering = 0.9f;
    const float Tottering = 5;

    static readonly SoundClip tumble = SoundClip.At("Effects/tin-clatter.ogg");
    static readonly SoundClip giggle = SoundClip.At("Effects/tiny-giggle.ogg");

    readonly List<StageObject> stars = [];
    float lean;
    float leaning;

    public static Asset[] Needs => [tumble, giggle];

    /// <summary>How fast whoever wears it walks: it stays behind.</summary>
    public float Push { get; set; }

    /// <summary>Whatever comes, it does not tumble any more.</summary>
    public bool Holds { get; set; }

    public bool IsHigh => stars.Count >= Highest;

    /// <summary>So many stars are on it now.</summary>
    public Action<int>? Changed { get; set; }

    public void Add(Sprite picture, Vector2 from)
    {
        var star = Object.Put("Star", new SpriteRenderer(picture)).Object;
        star.Position = new Vector3(from, star.Position.Z);
        stars.Add(star);
        leaning += 1.2f * Math.Sign(lean + 0.01f);
        Changed?.Invoke(stars.Count);
        if (stars.Count == Highest && !Holds)
            StartRoutine(Totter());
    }

    protected override void Update()
    {
        leaning += (-Stiffness * lean - Damping * leaning - PushOfASpeed * Push) * Clock.Delta;
        lean += leaning * Clock.Delta;
        var place = new Vector2(0, 0.85f);
        foreach (var (storey, star) in stars.Index())
        {
            var at = Vector2.Lerp(star.LocalPosition.AsVector2(), place, 1 - MathF.Exp(-14 * Clock.Delta));
            star.LocalPosition = new Vector3(at, 0);
            star.LocalAngle = -30 * lean * storey / Highest;
            place += StoreyHeight * Vector2.Normalize(new Vector2(lean * (storey + 1) / 3, 1));
        }
    }

    Story Totter()
    {
        leaning += Tottering * Math.Sign(lean + 0.01f);
        yield return Wait.Seconds(SecondsOfTottering);
        if (!Holds)
            Tumble();
    }

    void Tumble()
    {
        SFXMan.Instance?.Play(tumble);
        SFXMan.Instance?.Play(giggle);
        foreach (var star in stars)
        {
            star.SetParent(null);
            var way = new Vector2(Chance.Range(-4f, 4f), -7);
            star.JumpTo(star.Position.AsVector2() + way, 2.5f, 1.1f).Eased(Ease.Linear).Then(star.Destroy);
            star.TurnBy(Chance.Range(-400f, 400f), 1.1f);
        }
        stars.Clear();
        Changed?.Invoke(0);
    }
}
