using Corvanta.Look.Classic.BunnyGarden;
using Sounds = Corvanta.Zadarid.Platform.OX.OpeningAudioDB;

namespace Corvanta.Zadarid.Platform.OX;

/// <summary>Pellix lands on Bunny Island, and somebody there is hungry.</summary>
[Scene("Comic1_Update")]
[Scene("Comic1")]
public sealed class Comic1() : StoryScene(StoryScenery.BunnyIsland, Sounds.Flying)
{
    const string Garden = "GameDaderIravi";
    const float Drift = 3.4f;
    const float Edge = 11;
    const float Storey = 10;

    static readonly Vector2 aloft = Screen.Spot(960, 800);
    static readonly Vector2 lawn = Screen.Spot(470, 1120);
    static readonly Vector2 bushPlace = Screen.Spot(1450, 1140);
    static readonly Vector2 atTheGate = Screen.Spot(1180, 1110);

    readonly TravelBox box = new(new Actor(Pellix.Front));
    readonly Actor bunny = new(GardenBunnies.Hungry[0]) { Order = 15 };
    readonly List<StageObject> clouds = [];
    StageObject sky = null!;
    Toy bush = null!;

    protected override IReadOnlyList<Func<Story>> Chapters => [Flight, Bush, Gate];

    protected override int FirstChapter { get; } = Constants.PREVIOUS_GAME_SCENE == "PellixIntroduction" ? 1 : 0;

    protected override IEnumerable<Asset> Needs => [GardenBunnies.Hungry[0]];

    protected override void Cast()
    {
        // The story introduces Pellix itself.
        Constants.LAUNCH_PELLIX_INTRODUCTION = false;
        sky = Put("Sky");
        sky.Put("High sky", new SpriteRenderer(StoryScenery.HighSky) { Order = 30 }, Screen.Spot(0, 0));
        sky.Put("Clouds", new SpriteRenderer(StoryScenery.CloudBank) { Order = 32 }, Screen.Spot(960, 1200));
        for (var i = 0; i < 5; i++)
            clouds.Add(
                sky.Put(
                    "Cloud",
                    new SpriteRenderer(StoryScenery.Cloud) { Order = 31 },
                    Screen.Spot(100 + 460 * i, 260 + i % 3 * 190)
                ).Object
            );
        Put("Box", box, aloft).Group.Order = 40;
        Island.Put("Bunny", bunny, bushPlace).With(new Toy(() => Sounds.Squeak.Play())).Object.IsOn = false;
        bush = Island
            .Put("Bush", new SpriteRenderer(StoryScenery.Bush) { Order = 20 }, bushPlace)
            .Object.Add(new Toy(() => Sounds.Rustle.Play()));
    }

    protected override void GoOnFrom(int chapter)
    {
        if (chapter == 0)
        {
            Island.Position = new Vector3(0, -Storey, 0);
            box.Sized(1.5f);
            box.Flap();
            return;
        }
        sky.Destroy();
        box.Object.Position = new Vector3(lawn, 0);
        if (chapter == 2)
            (bunny.Object.IsOn, bunny.Object.Position) = (true, new Vector3(atTheGate, 0));
    }

    protected override void Update()
    {
        if (sky.IsDestroyed)
            return;
        foreach (var cloud in clouds)
        {
            var x = cloud.LocalPosition.X - Drift * Clock.Delta;
            cloud.LocalPosition = cloud.LocalPosition with { X = x < -Edge ? x + 2 * Edge : x };
        }
    }

    Story Flight()
    {
        var hovering = box.MoveBy(new Vector2(0, 0.5f), 1.3f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        yield return Say(Sounds.HighUp);
        Sounds.Gust.Play();
        box.ShakeTurn(14, 1.6f, vibrato: 7);
        box.Pellix.Play("surprise");
        yield return Say(Sounds.HoldOn);
        box.ScaleTo(1.85f, 0.8f).Eased(Ease.InOutSine);
        box.Pellix.Play("wave");
        yield return Say(Sounds.InTheBox);
        yield return Wait.For(AskToTap(box.Tappable, Sounds.TapTheBox, Sounds.HereIsTheBox));

        hovering.Kill();
        box.ScaleTo(1, 1.6f).Eased(Ease.InOutSine);
        box.MoveTo(lawn, 1.6f).Eased(Ease.InOutSine);
        yield return Wait.All(sky.MoveYTo(Storey, 1.6f), Island.MoveYTo(0, 1.6f));
        sky.Destroy();
        Sounds.Thump.Play();
        Particles.Burst(ParticleKind.Dust with { Burst = 16 }, lawn);
        box.PunchScale(new Vector2(0.15f, -0.2f), 0.6f, vibrato: 4);
        box.Fold();
        yield return Say(Sounds.Bump);
        box.Pellix.Play("cheer");
        yield return Say(Sounds.Landed);
    }

    Story Bush()
    {
        var shaking = StartRoutine(ShakeBush());
        box.Pellix.Play("point");
        yield return Wait.For(AskToTap(bush, Sounds.BushShakes, Sounds.WhoIsThere));
        shaking.Stop();
        Sounds.Hop.Play();
        Particles.Burst(ParticleKind.Leaves with { Burst = 24 }, bushPlace + new Vector2(0, 1));
        bunny.Object.IsOn = true;
        yield return bunny.JumpTo(atTheGate, 2.4f, 0.8f);
        bunny.Play("hungry");
        Sounds.Grumble.Play();
        yield return Say(Sounds.ABunny);
    }

    Story Gate()
    {
        var gate = this["garden gate"].Object.Add(new Toy(() => Sounds.Gate.Play()));
        bunny.Play("hungry");
        box.Pellix.Play("point");
        yield return Wait.For(AskToTap(gate, Sounds.TapTheGate, Sounds.OverThere));
        bunny.Play("cheer");
        LookAt(Screen.Spot(960, 900), 2.4f, 2.2f);
        yield return this["garden gate"].Flipbook.TurnTo(1);
        yield return Wait.All(
            bunny.JumpTo(Screen.Spot(960, 1050), 1.4f, 0.7f),
            bunny.ScaleTo(0.6f, 0.7f),
            box.Pellix.Play("cheer")
        );
    }

    protected override void OnCompleted()
    {
        base.OnCompleted();
        LaunchGame(Garden, "BunnyIsland");
        Back.LeadsTo = Loading.SceneName;
    }

    static void LaunchGame(string game, string country)
    {
        (Constants.CURRENT_GAME_SCENE, Constants.LAUNCH_WORLD_SCREEN) = (game, false);
        (GameConstantsTrainer.CURRENT_WORLD_NAME, Constants.CURRENT_SELECTED_WORLD) = (country, 0);
        DataSystem.SetCurrentGameData(game);
        DataSystem.GetCurrentGameData()!.GetGradeDataForCurrentGradeIndex().Started++;
        DataSystem.SaveCurrentGameData(game);
    }

    Story ShakeBush()
    {
        while (true)
        {
            Sounds.Rustle.Play();
            bush.ShakeTurn(7, 0.7f, vibrato: 6);
            yield return Wait.Seconds(2.2f);
        }
    }
}
