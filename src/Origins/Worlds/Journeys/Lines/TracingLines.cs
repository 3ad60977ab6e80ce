namespace Corvanta.LoadingScreens;

/// <summary>
/// A night in which everything sleeps. Where the hero is led he leaves a row of lights, and whoever it passes wakes up.
/// In the end he slurps the whole row like a noodle, and that is heard by all.
/// </summary>
[Scene("TracingLines")]
public sealed class TracingLines() : Journey("PellixMove")
{
    const float SecondsToTheMiddle = 1;
    const float SecondsToSlurp = 1.7f;
    const float SecondsToLeave = 4.5f;

    static readonly SoundClip slurp = SoundClip.At("Effects/slurp.ogg");
    static readonly SoundClip burp = SoundClip.At("Effects/burp-tiny.ogg");

    static readonly Vector2[] demonstration = [new(-4, -1), new(-2, 2), new(1, 0), new(3.5f, 2)];

    readonly BoxTraveller hero = new();
    readonly Trail trailRenderer = new(0.28f, seconds: 0.5f) { Colour = Colour.Marigold };
    readonly List<Sleeper> sleepers = [];
    PellixMove move = null!;
    LightLine lights = null!;

    protected override IEnumerable<Asset> Needs =>
        [.. BoxTraveller.Needs, .. PellixMove.Needs, NightScenery.Sheet, .. Sleeper.Needs, slurp, burp];

    protected override void Cast()
    {
        Put("Night", new SpriteRenderer(NightScenery.Sky), Screen.Spot(0, 0));
        var air = Put("Air", new BoxCollider(16, 10)).Object;
        lights = air.Put("Lights", new LightLine());
        foreach (var (i, place) in NightScenery.Beds.Index())
            sleepers.Add(air.Put($"Sleeper {i}", new Sleeper(i), place));
        air.Put("Pellix", hero, new Vector2(-5, -1.5f));
        hero.Object.Add(new BoxCollider(1.8f, 2));
        hero.Object.Add(trailRenderer);
        move = air.Add(new PellixMove(hero) { Moved = lights.GoOnTo });
        air.Add(Cue.Trace(Loops()).While(() => move.canMove));
        Put("Meadow", new SpriteRenderer(NightScenery.Meadow), Screen.Spot(0, 0));
    }

    protected override Beat ShowHow() => Hand.Trace(move, demonstration);

    protected override Story Leave()
    {
        move.Stop();
        trailRenderer.IsDrawing = false;
        yield return hero.MoveTo(Vector2.Zero, SecondsToTheMiddle);

        SFXMan.Instance?.Play(slurp);
        hero.Pellix.Play("surprise");
        hero.ScaleTo(new Vector2(1.35f, 1.15f), SecondsToSlurp);
        yield return lights.SlurpInto(hero.Pellix, SecondsToSlurp);
        SFXMan.Instance?.Play(burp);
        Particles.Burst(ParticleKind.Stars with { Burst = 26 }, hero.Pellix.PlaceOf("mouth"));
        sleepers.ForEach(sleeper => sleeper.WakeUp());
        hero.ScaleTo(1, 0.2f);
        hero.Pellix.Play("cheer");
        yield return Wait.Seconds(0.3f);

        Sound("acPellixMoveOut");
        yield return hero.MoveTo(new Vector2(15, 0), SecondsToLeave);
    }

    // A stroke that visits them all.
    static Vector2[] Loops() =>
        [
            .. Enumerable
                .Range(0, 160)
                .Select(i => new Vector2(-5 + i * 0.065f, -0.4f + 2.6f * MathF.Sin(i * 0.12f) * MathF.Cos(i * 0.01f))),
        ];
}
