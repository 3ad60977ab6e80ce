namespace Corvanta.Accounts;

/// <summary>The picture of the <see cref="KidsOnlyScreen"/>: a fort under twinkling lights, its guests, and two buttons.</summary>
sealed class BlanketFort
{
    static readonly SoundClip mew = SoundClip.At("Effects/kitten-mew.ogg");
    static readonly SoundClip giggle = SoundClip.At("Effects/bot-giggle-1.ogg");
    static readonly SoundClip chirp = SoundClip.At("Effects/finch-chirp.ogg");
    static readonly SoundClip knock = SoundClip.At("Effects/wood-knock.ogg");

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly Image halo;

    public BlanketFort(IPlaced page, string heading)
    {
        page.Object.Add(effects);
        page.PutScenery(FortScenery.Room);
        page.PutLabel(heading, Canvas.Spot(1070, 146), size: 60);
        PutLights(page);
        Pellix = PutGuest(page, Look.Cast.Pellix.Front, 1030, 1.12f, chirp);
        PutGuest(page, Bots.Front, 1225, .94f, giggle).Wear("leaf party");
        PutToy(page, FortScenery.Cat, Canvas.Spot(640, 1110), mew);
        PutToy(page, FortScenery.Blocks, Canvas.Spot(430, 1130), knock);
        // Grown-up and child tap it together.
        Next = page.PutRoundButton(Sign.Next, Canvas.Spot(1680, 900), role: CueRole.GrownUp, radius: 126);
        halo = Next.PutPicture("Halo", FortScenery.Halo);
        (halo.Object.SiblingIndex, halo.Object.LocalScale) = (0, new Vector3(.86f, .86f, 1));
        Back = page.PutRoundButton(Sign.Back, Canvas.Spot(1790, 150), Colour.Teal);
        Back.TakesEscape = true;
    }

    public static Asset[] Needs =>
        [FortScenery.Sheet, Look.Cast.Pellix.Front, Bots.Front, Widget.Kit, mew, giggle, chirp, knock];

    public Actor Pellix { get; }
    public Button Next { get; }
    public Button Back { get; }

    public void StartRipple()
    {
        halo.Object.Add(Cue.Hint());
        halo.ScaleTo(1.06f, .6f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        Pellix.Play("point");
    }

    public void StopRipple() => Tweens.Of(halo.Object).Kill();

    static void PutLights(IPlaced page)
    {
        var lights = page.Object.Put("Lights", new FairyLights { twinkDelay = .9f });
        foreach (var (i, place) in FortScenery.BulbPlaces.Index())
        {
            var bulb = lights.PutPicture("Bulb", FortScenery.DarkBulb, at: Canvas.Spot(place.X, place.Y));
            bulb.Object.Add(new Bulb(bulb.PutPicture("Lit", FortScenery.LitBulb)) { isOn = i % 2 == 0 });
        }
    }

    Actor PutGuest(IPlaced page, Puppet puppet, float x, float size, SoundClip sound)
    {
        var guest = page.PutActor(puppet, Canvas.Spot(x, 1082), size);
        var reach = page.Put(
            "Reach",
            new Panel(200, 340 * size),
            new Image { Colour = default },
            Canvas.Spot(x, 1082 - 170 * size)
        );
        Answer(reach, sound, () => guest.Play("hop"));
        return guest;
    }

    void PutToy(IPlaced page, Sprite sprite, Vector2 at, SoundClip sound)
    {
        var toy = page.Object.Put(sprite.Name, new Image(sprite), at);
        var spring = toy.Object.Add(new Springy());
        Answer(toy, sound, () => spring.Nudge(140));
        toy.Object.Add(Cue.Tap(CueRole.Toy));
    }

    void Answer(Image toy, SoundClip sound, Action move) =>
        toy.Object.Add(new Poke(move + (() => effects.Play(sound))));
}
