namespace Corvanta.LoadingScreens;

/// <summary>A star with a nightcap. When the hero flies past, or makes a noise, it wakes up and shines.</summary>
/// <param name="number">Each has a note of its own.</param>
sealed class Sleeper(int number) : Component, ITriggerEntered
{
    const float Swing = 5;

    readonly SpriteRenderer paper = new(NightScenery.Asleep);

    public static IEnumerable<Asset> Needs => Enumerable.Range(0, 5).Select(NoteOf);

    void ITriggerEntered.OnTriggerEntered(Collider other)
    {
        if (other.Object.Name == "Pellix")
            WakeUp();
    }

    public void WakeUp()
    {
        SFXMan.Instance?.Play(NoteOf(number));
        this.PunchScale(0.3f, 0.6f);
        if (paper.Sprite == NightScenery.Awake)
            return;
        paper.Sprite = NightScenery.Awake;
        Particles.Burst(ParticleKind.Stars, Object.Position.AsVector2());
    }

    protected override void OnCreated()
    {
        Object.Put("Thread", new SpriteRenderer(JourneyParts.Thread), new(0, 0.5f));
        Object.Add(paper);
        Object.Add(new CircleCollider(0.8f) { IsTrigger = true });
    }

    protected override void Update() => Object.LocalAngle = Swing * MathF.Sin(1.3f * (float)Clock.Time + 2 * number);

    static SoundClip NoteOf(int number) => SoundClip.At($"Effects/string-pluck-{number % 5 + 1}.ogg");
}
