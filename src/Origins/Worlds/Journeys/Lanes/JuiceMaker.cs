namespace Corvanta.LoadingScreens;

/// <summary>Through an orchard. Each fruit that is caught goes into the glass and dyes the juice, which then is drunk.</summary>
[Scene("JuiceMaker")]
public sealed class JuiceMaker() : LaneJourney("GameDB_AusReefTravel")
{
    const float FruitSpeed = 4.8f;
    const float SecondsToLeave = 2.8f;
    const float SecondsOfSipping = 2.6f;

    static readonly SoundTable drinking = SoundTable.Named(nameof(JuiceMaker));
    static readonly SoundClip burp = SoundClip.At("Effects/burp-small.ogg");
    static readonly SoundClip giggle = SoundClip.At("Effects/tiny-giggle.ogg");
    static readonly SoundClip whee = SoundClip.At("Effects/whee-short.ogg");

    readonly Coctail CockTail = new();

    protected override IEnumerable<Asset> Needs =>
        [.. BoxTraveller.Needs, OrchardScenery.Sheet, drinking, burp, giggle, whee];

    protected override Vector2 TopLane { get; } = new(-4, 2);

    protected override Vector2 BottomLane { get; } = new(-4, -1.8f);

    protected override float BetweenThings => 0.95f;

    protected override void Cast()
    {
        Timer.SetTimer(24, 13.5f);
        Put("Sky", new SpriteRenderer(OrchardScenery.Sky), Screen.Spot(0, 0));
        Put("Far trees", new Scrolling(Vector3.UnitX)).Add(OrchardScenery.FarTrees, OrchardScenery.Length, 1);
        Put("Trees", new Scrolling(Vector3.UnitX)).Add(OrchardScenery.Trees, OrchardScenery.Length, 2);
        CastLanes(OrchardScenery.Fruits[0], 0.45f);
        Put("Cocktail", CockTail, Coctail.Corner);
        Put("Grass", new Scrolling(Vector3.UnitX)).Add(OrchardScenery.Grass, OrchardScenery.Length, 3.6f);
    }

    private protected override Cloud NextThing()
    {
        var lane = DrawLane();
        var fruit = new Cloud(Chance.Pick(OrchardScenery.Fruits), FruitSpeed) { HasThread = true };
        return Send(fruit, new Vector2(10, lane.Y + Chance.Range(-0.4f, 0.4f)));
    }

    private protected override StageObject Target => CockTail.Object;

    private protected override void OnCaught(Cloud thing) => CockTail.Add(thing.Picture.Name);

    /// <summary>He drinks it all at once. That has consequences.</summary>
    protected override Story TakeOff()
    {
        var middle = new Vector2(-1.2f, 0.9f);
        Counter.MoveYTo(8, 0.5f).Eased(Ease.InBack);
        CockTail.BringTo(new Vector2(0.3f, -2.4f));
        Hero.SteerTo(middle, 0.7f);
        yield return Wait.Seconds(0.9f);

        SFXMan.Instance?.Play(drinking["MoveOut"].Next().Clip);
        Hero.Pellix.Gaze = Vector2.UnitX;
        Hero.ScaleTo(new Vector2(1.25f, 1.12f), SecondsOfSipping);
        yield return CockTail.Empty(SecondsOfSipping);
        Hero.Pellix.Gaze = default;
        yield return Wait.Seconds(0.6f);

        Hero.Pellix.Play("surprise");
        SFXMan.Instance?.Play(burp);
        Particles.Burst(ParticleKind.Bubbles, Hero.Object.Position.AsVector2() + new Vector2(0.3f, 1));
        Hero.ScaleTo(1, 0.15f);
        yield return Hero.MoveBy(new Vector2(-2.6f, 1), 0.35f).Eased(Ease.OutCubic);
        SFXMan.Instance?.Play(giggle);
        yield return Wait.All(Hero.Pellix.Play("cheer"), Hero.Shake(0.12f, 0.8f));

        CockTail.MoveYTo(-9, 0.6f).Eased(Ease.InBack);
        SFXMan.Instance?.Play(whee);
        Sound("acPellixMoveOut");
        // With so much juice in him he is not fast.
        yield return Hero.FlyOff(SecondsToLeave);
    }
}
