using Corvanta.ProgressionSystem.Impl;
using Zadarid.GameData.WorldData;
using Sounds = Corvanta.Zadarid.Platform.OX.OpeningAudioDB;

namespace Corvanta.Zadarid.Platform.OX;

/// <summary>The first place of the world: the child finds out that everything here answers, and that finding out brings zore.</summary>
[Scene("WorldAustraliaReef_OX")]
public sealed class FirstIsland() : StoryScene(StoryScenery.ReefIsland, Sounds.Reef), ITimeOutHost
{
    const string Country = "Australia";
    const string Glitter = "factoid";

    static readonly Vector2 besideBox = Screen.Spot(500, 606);
    static readonly Vector2 sand = Screen.Spot(690, 576);
    static readonly SoundTable facts = SoundTable.Named("Factoids.AustraliaReef_OX");

    readonly TravelBox box = new(new Actor(Pellix.Front));
    readonly Actor vodo = new(Friends.Vodo) { Order = 2 };
    readonly SoundSource voice = new();

    // It is told to its end, which is near.
    bool ITimeOutHost.TimeOutCanBeShown => false;

    protected override IReadOnlyList<Func<Story>> Chapters => [LookingAround, FindingOut, FlyingHome];

    protected override IEnumerable<Asset> Needs => [.. ApplyZorePFXToSprite.Needs, facts, Friends.Vodo];

    protected override void Cast()
    {
        Island.Put("Box", box, sand).With(voice);
        box.TieCarrots();
        Island.Put("Vodo", vodo, besideBox).Sized(0.6f).With(new Toy(() => Sounds.Beep.Play()));
        GameConstantsTrainer.CURRENT_WORLD_NAME = Country;
        Put("Reports", new AnalyticsWorldEvents());
        var records = ModuleRegistry.Instance.GetModule<IGameDataService>();
        records.Save(new WorldData { Location = "AustraliaReef_OX", CurrentWorld = Country });
    }

    protected override void GoOnFrom(int chapter) { }

    Story LookingAround()
    {
        box.Pellix.Play("wave");
        Say(Sounds.LookAround);
        yield return Offer(AnyTap(), () => PointAt("dolphin"));
        yield return Wait.Seconds(1.6f);
        box.Pellix.Play("cheer");
        Say(Sounds.ItMoved);
        yield return Offer(AnyTap(), () => PointAt("octopus"));
        yield return Wait.Seconds(1.6f);
    }

    Beat AnyTap() =>
        Wait.Any([
            .. Things.Select(thing => thing.Object.Get<Tappable>()).OfType<Tappable>().Select(thing => thing.Tap()),
        ]);

    Beat PointAt(string thing) => Hand.Tap(this[thing], at: this[thing].Flipbook.Middle);

    // The dolphin shows what it is about.
    Story FindingOut()
    {
        var glitter = this[Glitter].Object;
        var paper = glitter.GetInChildren<SpriteRenderer>()!;
        var zore = glitter.Add(new ApplyZorePFXToSprite(paper) { Density = 2 });
        zore.Initialize();
        // There is much room between its specks.
        var bounds = paper.LocalBounds;
        paper.Object.Add(new BoxCollider { Size = bounds.Size, Offset = bounds.Centre });
        var spot = glitter.Add(new Toy(() => Sounds.Zore.Play()));
        yield return Wait.For(AskToTap(spot, Sounds.Glitters, Sounds.Glitters));
        zore.BlowAway();
        this[Glitter].Flipbook.TurnTo(1);
        this["dolphin"].Flipbook.Turn(rest: 3);
        yield return voice.Play(facts.Entries[0]);
        ActivityProgressRecorder.RecordFactoidCompletion(facts.Entries[0].Name);
        AnalyticsSystemManager.LogAnalyticsPropertiesFactoidInteracted?.Invoke(facts.Entries[0].Name);
        Particles.Burst(ParticleKind.Stars, box.Pellix.Bounds.Centre);
        box.Pellix.Play("cheer");
        yield return Say(Sounds.ZoreCome);
    }

    Story FlyingHome()
    {
        yield return Wait.For(AskToTap(box.Tappable, Sounds.TheyLikeYou, Sounds.TravelBox));
        yield return vodo.JumpTo(sand + new Vector2(0.2f, 1), 1.6f, 0.5f);
        vodo.Object.Destroy();
        box.Flap();
        box.Pellix.Play("cheer");
        Sounds.Gust.Play();
        var telling = Say(Sounds.HoldTight);
        yield return box.MoveBy(new Vector2(0, 0.8f), 0.8f).Eased(Ease.InOutSine);
        yield return box.MoveTo(Screen.Spot(1700, -500), 1.8f).Eased(Ease.InCubic);
        yield return telling;
    }

    protected override void OnCompleted()
    {
        new OpeningExperienceServices().CompleteAndReport();
        base.OnCompleted();
    }
}
