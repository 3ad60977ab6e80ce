namespace Corvanta.LoadingScreens;

/// <summary>
/// Stars fall, and whatever meets the hero stays on his hat, and is counted there. With a whole tower of them, he flies.
/// </summary>
[Scene("CollectingStars")]
public sealed class CollectingStars() : Journey("GameDB_CollectingStar")
{
    const float starGenerationRate = 0.42f;
    const float starMoveSpeedMin = 2.6f;
    const float starMoveSpeedMax = 4.2f;
    const float Ground = -3.87f;
    const float HatsWidth = 1.8f;
    const float WalkingSpeed = 0.6f;
    const float SecondsOfFarewell = 3.2f;
    const float SecondsBetweenLastStars = 0.4f;

    static readonly SoundTable numbers = SoundTable.Named("EPCurriculumAudio.Curriculum");

    static readonly SoundClip upAndAway = SoundClip.At("Effects/whoosh-up.ogg");
    static readonly SoundClip whee = SoundClip.At("Effects/whee-long.ogg");

    static readonly Vector2 topLeft = new(-7, 5.4f);
    static readonly Vector2 bottomRight = new(7, 4.2f);
    static readonly Vector2[] demonstration = [new(-3, Ground + 2.2f), new(3, Ground + 2.2f), new(-1, Ground + 2.2f)];

    readonly Actor pellix = new Actor(Pellix.Front).SpeaksAs("Pellix");
    readonly StarTower tower = new();
    readonly SoundSource voice = new();
    PellixMove move = null!;
    StageObject goStarParent = null!;
    Counter counter = null!;
    int collected;
    int counted;

    protected override IEnumerable<Asset> Needs =>
        [
            JourneyParts.Sheet,
            Pellix.Front,
            StarScenery.Sheet,
            .. PellixMove.Needs,
            .. StarTower.Needs,
            upAndAway,
            whee,
            .. Enumerable.Range(1, StarTower.Highest).Select(number => NameOf(number)!.Clip),
        ];

    protected override void Cast()
    {
        Put("Sky", new SpriteRenderer(StarScenery.Sky), Screen.Spot(0, 0));
        var field = Put("Field", new BoxCollider(16, 10)).Object;
        field.Put("Hill", new SpriteRenderer(StarScenery.Hill), Screen.Spot(0, 0));
        var hero = field.Put("Pellix", pellix, new Vector2(0, Ground)).Object;
        hero.Add(new BoxCollider(1.7f, 2) { Offset = new(0, 1.4f) });
        goStarParent = new StageObject("Stars", field);
        move = field.Add(new PellixMove(pellix) { lockY = true });
        counter = Put("Counter", new Counter(StarScenery.Stars[0], 0.6f), Counter.Place);
        Put("Voice", voice);
        tower.Changed = Count;
        Put("Front", new SpriteRenderer(StarScenery.Front), Screen.Spot(0, 0));
    }

    // He is whole by now.
    protected override void OnCreated() => pellix.Pin("hat").Add(tower);

    protected override Story Travel()
    {
        // They fall until the very end.
        while (true)
        {
            var star = new Star(Chance.Pick(StarScenery.Stars), Chance.Range(starMoveSpeedMin, starMoveSpeedMax));
            star.Met += Catch;
            var x = Chance.Range(topLeft.X, bottomRight.X);
            // It falls beside him until somebody leads him.
            if (IsUntouched && Math.Abs(x - pellix.Object.Position.X) < HatsWidth)
                x += x > 0 ? -2 * HatsWidth : 2 * HatsWidth;
            goStarParent.Put("Star", star, new Vector2(x, Chance.Range(bottomRight.Y, topLeft.Y)));
            yield return Wait.Seconds(starGenerationRate);
        }
    }

    protected override Beat ShowHow() => Hand.Trace(move, demonstration);

    /// <summary>Those that are still falling come too. So the hat is full, as he says, and together they lift him up.</summary>
    protected override Story Leave()
    {
        var leaves = Clock.Time + SecondsOfFarewell;
        move.Stop();
        tower.Holds = true;
        pellix.Play("surprise");
        while (!tower.IsHigh && goStarParent.AllInChildren<Star>().MaxBy(star => star.Object.Scale.X) is { } star)
        {
            Collect(star);
            yield return Wait.Seconds(SecondsBetweenLastStars);
        }
        yield return Wait.Until(() => Clock.Time >= leaves);
        SFXMan.Instance?.Play(upAndAway);
        SFXMan.Instance?.Play(whee);
        pellix.Play("cheer");
        pellix.TurnTo(9, 0.4f).Then(pellix.TurnTo(-9, 0.8f)).Then(pellix.TurnTo(6, 0.8f));
        yield return pellix.MoveYTo(7, 2.3f).Eased(Ease.InQuad);
    }

    protected override void Update()
    {
        if (Input.PressBegan)
            Sound("acTap");
        var speed = move.Speed.X;
        tower.Push = speed;
        if (Math.Abs(speed) > WalkingSpeed)
        {
            pellix.FacesLeft = speed < 0;
            if (pellix.Doing != "walk")
                pellix.Play("walk");
        }
        else if (pellix.Doing == "walk")
            pellix.Play("idle");
        CountOn();
    }

    // A full hat holds no more.
    void Catch(Star star)
    {
        if (!tower.IsHigh)
            Collect(star);
    }

    static Take? NameOf(int number) => numbers.Find($"{number}")?.Takes[0].InAccent(Accents.Current);

    void Count(int stars)
    {
        counter.Show(stars);
        (collected, counted) = (stars, Math.Min(counted, stars));
    }

    // From one, also if somebody was speaking when the first ones came.
    void CountOn()
    {
        if (counted < collected && !IsUntouched && !Ducking.IsAnyoneHeard() && NameOf(++counted) is { } name)
            voice.Play(name);
    }

    void Collect(Star star)
    {
        Sound("acStar");
        tower.Add(star.Picture, star.Object.Position.AsVector2());
        star.Object.Destroy();
    }
}
