namespace Corvanta.LoadingScreens;

/// <summary>Each tap takes the hero to another scenery, and puts another hat on him. In the end he wears them all.</summary>
public abstract class BackgroundChange() : Journey("GameDB_BackgroundChange")
{
    const float SecondsAHat = 0.5f;
    const float SecondsToBeProud = 0.9f;
    const float SecondsToLeave = 8;

    static readonly SoundClip[] notes =
    [
        .. Enumerable.Range(1, 4).Select(i => SoundClip.At($"Effects/string-pluck-{i}.ogg")),
    ];

    static readonly Vector2 middle = new(0, -0.2f);

    readonly List<StageObject> scrollingList = [];
    readonly List<Particles> bits = [];
    readonly Tappable touch = new() { Role = CueRole.Wanted };
    bool canTap = true;

    private protected BoxTraveller Hero { get; private set; } = null!;

    int curBackgroundIndex;

    protected override IEnumerable<Asset> Needs => [.. BoxTraveller.Needs, HatScenery.Sheet, .. notes];

    private protected abstract IReadOnlyList<Scenery> Sceneries { get; }

    protected abstract Vector2 Exit { get; }

    /// <summary>What passes by in a scenery, as children of its object.</summary>
    private protected abstract void Build(StageObject root, Scenery scenery);

    protected override void Cast()
    {
        foreach (var scenery in Sceneries)
        {
            var root = Put(scenery.Name);
            Build(root, scenery);
            root.IsOn = scrollingList.Count == 0;
            scrollingList.Add(root);
        }
        var air = Put("Air", new BoxCollider(16, 10)).Object;
        air.Add(touch).Tapped.Add(ChangeBackground);
        // Behind him, so that his new hat is seen.
        foreach (var scenery in Sceneries)
            bits.Add(air.Put("Bits", new Particles(scenery.Bits), middle));
        Hero = air.Put("Pellix", new BoxTraveller(), middle);
    }

    protected override Story Travel()
    {
        Hero.PutOn(Sceneries[0].Hat);
        yield break;
    }

    protected override Beat ShowHow() => Hand.Tap(touch);

    protected override Story Leave()
    {
        canTap = false;
        touch.Role = CueRole.Toy;
        // The lowest first, so that the tower holds.
        foreach (var (storey, hat) in Sceneries.Select(scenery => scenery.Hat).OrderBy(hat => hat.Bounds.Max.Y).Index())
        {
            if (storey == 0)
                Hero.PutOn(hat);
            else
                Hero.PutOnTop(hat);
            SFXMan.Instance?.Play(notes[storey]);
            yield return Wait.Seconds(SecondsAHat);
        }
        Hero.Pellix.Play("cheer");
        yield return Wait.Seconds(SecondsToBeProud);
        Sound("acPellixMoveOut");
        yield return Hero.MoveTo(Exit, SecondsToLeave).Eased(Ease.InOutSine);
    }

    void ChangeBackground()
    {
        if (!canTap)
        {
            // He waves good-bye to whoever taps.
            Hero.Pellix.Play("wave");
            Particles.Burst(ParticleKind.Sparks, Input.InWorld);
            return;
        }
        Log.Info("Change background!");
        Sound("acTap");
        GoTo((curBackgroundIndex + 1) % scrollingList.Count);
    }

    protected virtual void GoTo(int index)
    {
        scrollingList[curBackgroundIndex].IsOn = false;
        curBackgroundIndex = index;
        scrollingList[curBackgroundIndex].IsOn = true;

        var scenery = Sceneries[curBackgroundIndex];
        Hero.PutOn(scenery.Hat);
        Hero.Pellix.Play("surprise");
        Hero.PunchScale(0.12f, 0.4f);
        bits[index].Play();
    }
}

/// <param name="Bits">They fly as the scenery comes.</param>
sealed record Scenery(string Name, Sprite Far, Sprite Hat, ParticleKind Bits)
{
    public Sprite? Near { get; init; }

    /// <summary>It hangs still while the land passes by.</summary>
    public Sprite? Heaven { get; init; }
}
