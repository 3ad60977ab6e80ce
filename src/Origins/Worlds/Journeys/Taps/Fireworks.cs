namespace Corvanta.LoadingScreens;

/// <summary>Rockets cross the sky and burst when they are tapped, which the hero has to see.</summary>
public abstract class Fireworks() : Journey("GameDB_Fireworks")
{
    const float rocketGenerationRate = 0.25f;
    const float delayBetweenRocketGenerationMin = 0.2f;
    const float delayBetweenRocketGenerationMax = 0.6f;
    const float fireworksTime = 1.9f;
    const float UnfoldSeconds = 0.35f;
    const float SecondsOfFarewell = 3.5f;
    const float SecondsBeforeFinale = 2.6f;
    const float SecondsToBeTapped = 2.5f;
    const float SecondsToLeave = 3;

    readonly Actor pellix = new Actor(Pellix.Front) { HasShadow = false }.SpeaksAs("Pellix");
    StageObject rockets = null!;
    Counter counter = null!;

    protected override IEnumerable<Asset> Needs => [JourneyParts.Sheet, Pellix.Front, Bang];

    /// <summary>They point up, unless a name says that one is a comet.</summary>
    protected abstract IReadOnlyList<Sprite> Rockets { get; }

    protected abstract IReadOnlyList<Sprite> Bursts { get; }

    /// <summary>What is heard beside the paper that flies.</summary>
    protected abstract SoundClip Bang { get; }

    protected abstract ParticleKind Sparks { get; }

    /// <summary>Where the hero's feet are while he looks.</summary>
    protected abstract Vector2 Lookout { get; }

    protected abstract void CastBehindRockets();

    protected abstract void CastInFront();

    /// <summary>Out of sight.</summary>
    protected abstract Beat Go(Actor hero, float seconds);

    /// <summary>A finger that stays on them makes them grow.</summary>
    protected virtual bool Swell => false;

    /// <summary>What he has on.</summary>
    protected virtual void Dress(Actor hero) { }

    protected sealed override void Cast()
    {
        CastBehindRockets();
        rockets = Put("Rockets");
        Put("Pellix", pellix, Lookout).Object.LocalScale = new Vector3(1.25f, 1.25f, 1);
        CastInFront();
        counter = Put("Counter", new Counter(Rockets[0], 0.5f), Counter.Place);
    }

    protected override void OnCreated()
    {
        Dress(pellix);
        pellix.Play("hide");
        pellix.Play("peek");
    }

    protected sealed override Story Travel()
    {
        while (!Timer.triggered)
        {
            var (position, edge) = Rocket.RandomPosition(-1);
            var rocket = new Rocket(Chance.Pick(Rockets), edge, Swell);
            rocket.Tapped += Burst;
            rockets.Put("Rocket", rocket, position);
            yield return Wait.Seconds(
                rocketGenerationRate + Chance.Range(delayBetweenRocketGenerationMin, delayBetweenRocketGenerationMax)
            );
        }
    }

    protected sealed override bool CanShowHow => RocketInSight != null;

    Rocket? RocketInSight => rockets.AllInChildren<Rocket>().Find(rocket => rocket.IsWellInSight);

    protected sealed override Beat ShowHow()
    {
        var rocket = RocketInSight!;
        rocket.WaitFor(SecondsToBeTapped);
        return Hand.Tap(rocket);
    }

    protected sealed override Story Leave()
    {
        StartRoutine(EndInSplendour());
        yield return Wait.Seconds(SecondsOfFarewell);
        Sound("acPellixMoveOut");
        pellix.Play("wave");
        yield return Go(pellix, SecondsToLeave);
    }

    // Whatever the child has left, and a few more.
    Story EndInSplendour()
    {
        yield return Wait.Seconds(SecondsBeforeFinale);
        while (true)
        {
            var left = RocketInSight;
            Show(left?.Object.Position.AsVector2() ?? new Vector2(Chance.Range(-7f, 6), Chance.Range(-0.5f, 4)));
            left?.Object.Destroy();
            yield return Wait.Seconds(Chance.Range(0.15f, 0.35f));
        }
    }

    void Burst(Rocket rocket)
    {
        var place = rocket.Object.Position.AsVector2();
        Show(place, rocket.Size);
        rocket.Object.Destroy();
        counter.Add();
        pellix.LookAt(place);
        if (!Timer.triggered)
            pellix.Play(pellix.Doing == "peek" ? "cheer" : "peek");
    }

    void Show(Vector2 place, float size = 1)
    {
        Log.Info("Show Fireworks");
        Sound("acFireworks");
        SFXMan.Instance?.Play(Bang, 0.7f);
        Particles.Burst(Sparks, place);
        Unfold(place, size);
    }

    /// <summary>What has been in it.</summary>
    protected virtual void Unfold(Vector2 place, float size)
    {
        var picture = rockets.Put("FireWork", new SpriteRenderer(Chance.Pick(Bursts)), place);
        picture.Object.LocalScale = default;
        picture.ScaleTo(1, UnfoldSeconds).Eased(Ease.OutBack);
        picture.MoveBy(new Vector2(0, -0.7f), fireworksTime).Eased(Ease.InQuad);
        picture.ScaleTo(0, UnfoldSeconds).After(fireworksTime - UnfoldSeconds);
        picture.Object.DestroyAfter(fireworksTime);
    }
}
