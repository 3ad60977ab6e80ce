namespace Corvanta.LoadingScreens;

/// <summary>
/// Straight down, with a drill under the box. Right in the middle the earth is made of cheese, and whoever lives there
/// comes along.
/// </summary>
[Scene("BackgroundChangeReskin")]
public sealed class ThroughTheEarth : BackgroundChange
{
    const float Speed = -3.4f;
    const float SecondsATurn = 0.09f;
    const float Rattle = 0.05f;
    const float SecondsBeforeMice = 2.6f;
    const float SecondsBetweenMice = 0.35f;
    const float SecondsASlide = 0.8f;
    const int Mice = 5;

    // From the lower end of the shaft, in units.
    const float AboveSight = 8;
    const float OnHisHats = 3.65f;
    const float MouseHeight = 0.72f;

    static readonly SoundClip squeak = SoundClip.At("Effects/toy-squeak.ogg");

    readonly DrillParticles crumbs = new(EarthScenery.Crumbs);
    SpriteRenderer shaft = null!;
    SpriteRenderer drill = null!;

    protected override IEnumerable<Asset> Needs => [.. base.Needs, EarthScenery.Sheet, squeak];

    private protected override IReadOnlyList<Scenery> Sceneries => EarthScenery.All;

    protected override Vector2 Exit { get; } = new(0, -15);

    private protected override void Build(StageObject root, Scenery scenery) =>
        root.Add(new Scrolling(Vector3.UnitY))
            .Add(scenery.Far, EarthScenery.Length, Speed)
            .Add(EarthScenery.Seam(scenery), EarthScenery.Length, Speed, new Vector2(0, EarthScenery.Length / 2));

    protected override void OnCreated()
    {
        // Both lie behind the box, which comes later.
        shaft = Hero.Object.Put("Shaft", new SpriteRenderer(EarthScenery.Shaft), new(0, -0.7f));
        drill = Hero.Object.Put("Drill", new SpriteRenderer(EarthScenery.Drill), new(0, -0.4f));
        drill.Object.Put("Crumbs", crumbs, new(0, -1.1f));
    }

    protected override void GoTo(int index)
    {
        base.GoTo(index);
        crumbs.Show(index);
    }

    protected override Story Leave()
    {
        GoTo(Sceneries.Count - 1);
        StartRoutine(SlideAlong());
        return base.Leave();
    }

    // They land on his hats, and on each other.
    Story SlideAlong()
    {
        yield return Wait.Seconds(SecondsBeforeMice);
        for (var number = 0; number < Mice; number++)
        {
            var x = number % 2 == 0 ? -0.15f : 0.15f;
            var mouse = shaft.Object.Put("Mouse", new SpriteRenderer(HatScenery.Mouse), new(x, AboveSight));
            mouse.FlipX = number % 2 == 0;
            SFXMan.Instance?.Play(squeak, 0.6f);
            mouse
                .JumpTo(new Vector2(x, OnHisHats + number * MouseHeight), 0, SecondsASlide, local: true)
                .Eased(Ease.InQuad)
                .Then(mouse.PunchScale(new Vector2(0.2f, -0.25f), 0.4f));
            yield return Wait.Seconds(SecondsBetweenMice);
        }
    }

    protected override void Update()
    {
        drill.FlipX = Clock.Time % (2 * SecondsATurn) < SecondsATurn;
        drill.Object.LocalPosition = new Vector3(Rattle * MathF.Sin(60 * (float)Clock.Time), -0.4f, 0);
    }
}
