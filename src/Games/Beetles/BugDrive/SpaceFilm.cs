using Sounds = Corvanta.Games.Beetles.BugDriveGame.BugDriveAudioDB;

namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>
/// Goes with the camera, in front of the maze. It tells how a word loses its sounds, and how they bring the rocket home:
/// each clears away an asteroid, and the whole word gives the boost.
/// </summary>
sealed class SpaceFilm(Item word, IReadOnlyList<Item> sounds, float size) : Component
{
    const int Order = 52;
    const float Above = 13;
    const float BetweenAsteroids = 3.4f;
    const float SizeInWindow = 0.62f;

    public static readonly Vector2 OutOfSight = new(0, Above);

    static readonly Vector2 launchPad = new(0, -3.3f);
    static readonly Vector2 window = new(0, 1.93f);
    static readonly Vector2 flyingHigher = new(0, 0.47f);
    static readonly Vector2 tip = new(0, 3.8f);
    static readonly Vector2 home = new(-4.7f, -2.9f);
    static readonly Vector2 friendPlace = new(6, -2.2f);
    static readonly Vector2 besideFriend = new(3.9f, -2);
    static readonly Vector2 barPlace = new(0, -4.55f);

    // In the sky above the planet, with how large they are.
    static readonly (Vector2, float)[] moons =
    [
        (new(-6, 2.3f), 0.5f),
        (new(-3, 3.7f), 0.75f),
        (new(3.4f, 3.1f), 0.9f),
        (new(6.4f, 1.4f), 0.45f),
    ];

    readonly List<Bug> pair = [];

    /// <summary>A comet comes by.</summary>
    /// <param name="witness">Looks in from below.</param>
    /// <param name="tell">What it has to say about it.</param>
    public Story LoseSounds(BugKind witness, Func<Actor, Beat> tell)
    {
        var bar = Object.Put("Whole word", new SoundBar(), new Vector2(0, 0.6f));
        yield return bar.ComeDown(sounds.Count, Colour.Lilac);
        bar.Fill(sounds);
        bar.LightAll();
        yield return word.Audio.PlayInTurn();

        Sounds.SFX_ShipFly.Play();
        var comet = Object.Put("Comet", new SpriteRenderer(Space.Comet) { Order = Order + 12 }, new Vector2(-12, 5));
        var flight = comet.MoveTo(new Vector2(12, -4), 1.1f).Eased(Ease.Linear);
        yield return Wait.Seconds(0.5f);
        Sounds.SFX_ShipFly.FadeOut(0.4f);
        Sounds.SFX_LaserExplode.Play();
        Particles.Burst(ParticleKind.Stars, bar.Object.Position.AsVector2());
        bar.Scatter();
        yield return flight;

        var head = PutHead(witness, new Vector2(0, -8)).Sized(2.4f);
        yield return head.MoveYTo(-4.5f, 0.4f, local: true).Eased(Ease.OutBack);
        yield return tell(head);

        Sounds.Screen_Slide_Up.Play();
        yield return this.MoveYTo(Above, 0.8f, local: true).Eased(Ease.InSine);
        (bar.Object.IsOn, comet.Object.IsOn, head.Object.IsOn) = (false, false, false);
    }

    public Beat ComeDown()
    {
        Sounds.SFX_TransitionToEnding.Play();
        return this.MoveYTo(0, 0.8f, local: true).Eased(Ease.OutSine);
    }

    /// <param name="bar">Has all the sounds.</param>
    /// <param name="pilot">Looks out of the window.</param>
    /// <param name="friend">Is waiting on the planet.</param>
    public Story FlyHome(SoundBar bar, BugKind pilot, BugKind friend)
    {
        Sounds.Collection_UI_Slide_Center.Play();
        bar.MoveTo(barPlace, 0.7f, local: true).Eased(Ease.InOutSine);
        var asteroids = sounds.Select((_, i) => PutAsteroid(i)).ToList();
        var rocket = Object.Put(
            "Rocket",
            new SpriteRenderer(Space.Rocket) { Order = Order + 2 },
            launchPad - new Vector2(0, 8)
        );
        var face = PutHead(pilot, window, rocket.Object).Sized(SizeInWindow);
        yield return rocket.MoveTo(launchPad, 0.9f, local: true).Eased(Ease.OutBack);

        foreach (var (number, asteroid) in asteroids.Index())
            yield return Wait.For(ClearAway(asteroid, number, bar, rocket.Object));

        Sounds.SFX_LaserWin.Play();
        bar.LightAll();
        face.Play("hello");
        yield return word.Audio.PlayInTurn();
        Sounds.SFX_LaserBoost.Play();
        yield return rocket.Shake(0.08f, 0.7f);
        rocket.Sprite = Space.FlyingRocket;
        face.Object.LocalPosition = new Vector3(window + flyingHigher, 0);
        Sounds.SFX_ShipFly.Play();
        Particles.Burst(ParticleKind.Dust, rocket.Object.Position.AsVector2());
        yield return rocket.MoveYTo(Above, 1.3f, local: true).Eased(Ease.InQuad);
        yield return Wait.For(Land(rocket, face, bar, friend));
        face.Object.IsOn = false;
        var driver = PutBug(pilot, home + window);
        Sounds.SFX_BugReached.Play();
        yield return driver.JumpTo(besideFriend, 2.4f, 0.9f, local: true).Eased(Ease.Linear);
        Particles.Burst(ParticleKind.Hearts, driver.Object.Position.AsVector2() + Vector2.UnitX);
        yield return Wait.All([.. pair.Select(bug => bug.Play("hello"))]);
    }

    /// <summary>They are together again. On so small a planet nobody is heavy, and each hop is higher.</summary>
    public Story Dance()
    {
        const int hops = 5;
        Sounds.SFX_Victory.Play();
        Sounds.SFX_BugDance.Play();
        Particles.Burst(ParticleKind.Confetti, pair[0].Object.Position.AsVector2());
        for (var hop = 0; hop < hops; hop++)
        {
            var bug = pair[hop % 2];
            var seconds = 0.55f + 0.12f * hop;
            bug.Play("hello");
            bug.TurnBy(hop % 2 == 0 ? 360 : -360, seconds);
            yield return bug.JumpUp(1.3f + 0.9f * hop, seconds, local: true);
        }
        foreach (var (i, bug) in pair.Index())
        {
            bug.Play("hello");
            bug.MoveBy(new Vector2(0, 0.5f), 0.3f, local: true)
                .Eased(Ease.OutQuad)
                .ThereAndBack()
                .Forever()
                .After(0.3f * i);
        }
    }

    protected override void OnCreated() =>
        Object
            .Put("Sky", new SpriteRenderer(Space.Look.Ground) { Order = Order }, Screen.Spot(0, 0) * size)
            .Sized(size);

    // A star flies up for each sound that is said.
    Story ClearAway(SpriteRenderer asteroid, int number, SoundBar bar, StageObject rocket)
    {
        bar.Light(number);
        var said = sounds[number].Audio.PlayCurriculum();
        Sounds.SFX_FireLaser.Play();
        var star = Object.Put("Star", new SpriteRenderer(Space.Star) { Order = Order + 3 });
        star.Object.Position = rocket.Position + new Vector3(tip, 0);
        star.TurnBy(360, 0.4f);
        yield return star.MoveTo(asteroid.Object.Position.AsVector2(), 0.4f).Eased(Ease.InSine);
        star.Object.Destroy();
        Sounds.SFX_LaserExplode.Play();
        Particles.Burst(ParticleKind.Stars, asteroid.Object.Position.AsVector2());
        asteroid.ScaleTo(0, 0.25f).Eased(Ease.InBack);
        Sounds.Asteroid_Collected.Play();
        yield return Wait.Seconds(Math.Max(0.5f, said - 0.2f));
    }

    Story Land(SpriteRenderer rocket, Actor face, SoundBar bar, BugKind waiting)
    {
        Sounds.Collection_UI_Slide_Up.Play();
        bar.MoveYTo(-8, 0.5f, local: true).Eased(Ease.InBack);
        foreach (var (i, (place, moonSize)) in moons.Index())
        {
            var moon = Object.Put("Moon", new SpriteRenderer(Space.Look.Hedges[i]) { Order = Order + 1 }, place);
            moon.Sized(0).ScaleTo(moonSize, 0.6f).Eased(Ease.OutBack).After(0.2f * i);
        }
        var planet = Object.Put("Home", new SpriteRenderer(Space.Home) { Order = Order + 1 }, new Vector2(0, -6));
        var friend = PutBug(waiting, friendPlace - new Vector2(0, 6));
        friend.MoveYTo(friendPlace.Y, 0.8f, local: true).Eased(Ease.OutSine);
        yield return planet.MoveYTo(0, 0.8f, local: true).Eased(Ease.OutSine);
        rocket.Object.LocalPosition = new Vector3(home.X, Above, 0);
        yield return rocket.MoveYTo(home.Y, 1.2f, local: true).Eased(Ease.OutSine);
        Sounds.SFX_ShipFly.FadeOut(0.2f);
        Sounds.SFX_ShipLand.Play();
        rocket.Sprite = Space.Rocket;
        face.Object.LocalPosition = new Vector3(window, 0);
        Particles.Burst(ParticleKind.Dust, rocket.Object.Position.AsVector2());
        rocket.PunchScale(new Vector2(0.06f, -0.08f), 0.5f, vibrato: 4);
        yield return friend.Play("hello");
    }

    SpriteRenderer PutAsteroid(int number)
    {
        var place = new Vector2((number - (sounds.Count - 1) / 2f) * BetweenAsteroids, number % 2 == 0 ? 3.3f : 2.6f);
        var paper = Space.Look.Hedges[number % Space.Look.Hedges.Length];
        var asteroid = Object.Put("Asteroid", new SpriteRenderer(paper) { Order = Order + 1 }, place);
        asteroid.Object.LocalScale = default;
        asteroid.ScaleTo(1, 0.5f).Eased(Ease.OutBack).After(0.1f * number);
        return asteroid;
    }

    Bug PutBug(BugKind kind, Vector2 place)
    {
        var bug = Object.Put($"{kind}", new Bug(kind, Space.Look) { Order = Order + 4 }, place).Sized(1.2f);
        pair.Add(bug);
        return bug;
    }

    Actor PutHead(BugKind kind, Vector2 place, StageObject? on = null) =>
        (on ?? Object).Put(
            "Head",
            new Actor(BugHead.Front) { Order = Order + 3, HasShadow = false }.Wear($"{kind}"),
            place
        );
}
