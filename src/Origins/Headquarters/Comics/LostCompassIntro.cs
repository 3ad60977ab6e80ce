using Corvanta.Look.Cast;
using Corvanta.ProgressionSystem.LostCompass;
using Key = Corvanta.ProgressionSystem.LostCompass.Key;

namespace Corvanta.Zadarid.LostCompass;

/// <summary>How the compass was lost. A child who begins the story anew is told another one.</summary>
[Scene(ProfileSceneSelector.Introduction)]
[Scene("LostCompassIntro Replay", true)]
public sealed class LostCompassIntro(bool isReplay)
    : Film(
        isReplay ? "LostCompassIntro.Replay" : "LostCompassIntro.FirstRun",
        ComicPlaces.Sky,
        ComicPlaces.Nest,
        ComicPlaces.Morning
    )
{
    const string NightLight = "#8C8CC8";

    public LostCompassIntro()
        : this(Rewards.HasDataLoaded && Rewards.IsProgressionReplayed) { }

    protected override IEnumerable<Asset> Needs =>
        [.. base.Needs, HQ.HQScenery.Sheet, KeyHangerScenery.Sheet, Friends.Wren, .. Key.Needs, .. PetBunnies.All];

    protected override Story Tell() => isReplay ? TellAgain() : TellFirst();

    protected override void GoOn()
    {
        LostCompassEvents.IntroComplete();
        ProfileSceneSelector.LaunchProfileScene();
    }

    Story TellFirst()
    {
        NewPicture(ComicPlaces.Sky);
        var pellix = PutPellix(960, 1090, 1.7f);
        yield return Wait.For(Pull());
        pellix.Play("greet");
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Nest);
        var wren = PutActor(Friends.Wren, 1230, 1060, 1.6f);
        pellix = PutPellix(640, 1110, 1.5f);
        var compass = Hang(PutCompass(1080, 760, 0.8f));
        yield return Wait.For(Pull());
        var telling = Telling();
        wren.PunchTurn(5, 1.4f, vibrato: 3);
        yield return compass.MoveTo(Screen.Spot(790, 830), 1.2f).Eased(Ease.InOutSine);
        Sway(compass.Child(0), 60, 0.8f);
        pellix.Play("cheer");
        yield return telling;

        NewPicture(HQ.HQScenery.Room, 1.2f, light: NightLight);
        pellix = PutPellix(700, 1110, 1.3f);
        pellix.Play("sleep");
        compass = PutCompass(930, 1060, 0.6f);
        yield return Wait.For(Pull());
        // It lies on the rug.
        var wind = PutThing(ComicParts.Wind, -500, 560);
        Sound("whoosh-up");
        wind.MoveTo(Screen.Spot(1000, 620), 2.6f).Eased(Ease.OutSine);
        yield return Wait.For(Say());

        pellix.Play("surprise");
        telling = Telling();
        // The wind takes it along.
        compass.SetParent(wind);
        compass.MoveTo(new Vector2(1.6f, -0.2f), 0.7f, local: true).Eased(Ease.OutSine);
        compass.TurnBy(720, 2.8f);
        wind.MoveTo(Screen.Spot(1250, 420), 1.2f).Eased(Ease.InOutSine);
        yield return Wait.Seconds(1.2f);
        wind.MoveTo(Screen.Spot(2500, 60), 1.4f).Eased(Ease.InSine);
        pellix.JumpTo(Screen.Spot(1180, 1110), 1.2f, 1.2f, hops: 2);
        yield return telling;

        NewPicture(KeyHangerScenery.Hedge, 1.2f, 1700, 1000, NightLight);
        var door = Picture.Put("Door", new KeyHangerDoor(), KeyHangerScenery.Door);
        wind = PutThing(ComicParts.Wind, 500, 200, 0.9f);
        compass = PutCompass(700, 220, 0.6f);
        yield return Wait.For(Pull());
        telling = Telling();
        Sound("whoosh-up");
        wind.MoveTo(Screen.Spot(2400, -100), 1.6f).Eased(Ease.InSine);
        compass.TurnBy(540, 1.4f);
        yield return compass.JumpTo(Screen.Spot(1450, 1000), 0.8f, 0.9f);
        door.Open();
        Sound("ball-bounce");
        yield return compass.JumpTo(Screen.Spot(1700, 940), 1.4f, 0.7f);
        compass.ScaleTo(0, 0.4f).Eased(Ease.InSine).Then(compass.Destroy);
        yield return Wait.Seconds(0.5f);
        door.Close();
        yield return telling;

        var key = Hang(Picture.Put("Hook", new SpriteRenderer(KeyHangerScenery.Ribbon), Screen.Spot(720, 130)).Object)
            .Put("Key", new Key(KeyBitLevelInfo.Usual), new Vector2(0, -2.4f));
        pellix = PutPellix(1180, 1130, 1.2f);
        telling = Telling();
        Sound("locked");
        door.Rattle();
        pellix.Play("point");
        yield return Wait.Seconds(0.6f);
        key.Show(6);
        key.PunchTurn(8, 0.8f, vibrato: 4);
        yield return Wait.Seconds(1);
        Sound("tin-clatter");
        Scatter(key, 6);
        pellix.Play("surprise");
        yield return telling;

        NewPicture(KeyHangerScenery.Hedge, 1.4f, 900, 500, NightLight);
        var bit = Picture.Put("Empty", new SpriteRenderer(KeyParts.Empty), Screen.Spot(960, 640)).Object;
        bit.LocalScale = new Vector3(2.4f, 2.4f, 1);
        Picture
            .Put("Frame", new SpriteRenderer(KeyBitSpriteSet.OfBit(1, 1).Border), Screen.Spot(960, 640))
            .Object.LocalScale = new Vector3(2.4f, 2.4f, 1);
        yield return Wait.For(Pull());
        var zore = PutZore(16, 960, 560, 1600, 800);
        Sound("sparkle");
        yield return Wait.For(Say());

        foreach (var (i, one) in zore.Index())
        {
            Tweens.Of(one).Kill();
            one.JumpTo(Screen.Spot(900 + i % 4 * 40, 600 + i / 4 * 26), 1, 0.9f).After(i * 0.1f);
        }
        Sound("points-fly-in");
        yield return Wait.For(Say());

        yield return Wait.For(AskTheChild());
    }

    Story TellAgain()
    {
        NewPicture(KeyHangerScenery.Hedge, 1.4f, 1700, 1000);
        Picture.Put("Door", new KeyHangerDoor(), KeyHangerScenery.Door);
        yield return Wait.For(Pull());
        yield return Wait.For(Say());

        NewPicture(KeyHangerScenery.Garden, light: NightLight);
        var key = Picture.Put("Key", new Key(KeyBitLevelInfo.Usual), KeyHangerScenery.Key);
        key.Show(KeyBitLevelInfo.Usual.TotalBitCount);
        var door = Picture.Put("Door", new KeyHangerDoor(), KeyHangerScenery.Door);
        var compass = PutCompass(1150, 1060, 0.6f);
        yield return Wait.For(Pull());
        var wind = PutThing(ComicParts.Wind, -500, 560);
        Sound("whoosh-up");
        wind.MoveTo(Screen.Spot(640, 620), 2.4f).Eased(Ease.OutSine);
        yield return Wait.For(Say());

        var telling = Telling();
        door.Open();
        yield return compass.JumpTo(Screen.Spot(1700, 940), 1.8f, 1.2f);
        yield return compass.ScaleTo(0, 0.4f).Eased(Ease.InSine);
        yield return door.Close();
        Sound("tin-clatter");
        Scatter(key, KeyBitLevelInfo.Usual.TotalBitCount);
        wind.MoveTo(Screen.Spot(2400, 300), 2).Eased(Ease.InSine);
        yield return telling;

        // Each is to be found again.
        NewPicture(KeyHangerScenery.Hedge, 1.2f, 900, 1200);
        var bunnies = PetBunnies.All.Index().Select(one => PutActor(one.Item, 210 + 214 * one.Index, 1090, 1)).ToList();
        yield return Wait.For(Pull());
        telling = Telling();
        bunnies.ForEach(bunny => bunny.Play("wave"));
        yield return Wait.Seconds(1.4f);
        Sound("bunny-yoo-hoo");
        foreach (var (i, bunny) in bunnies.Index())
            bunny.JumpTo(Screen.Spot(i % 2 == 0 ? -300 : 2220, 1090), 0.6f, 1.8f, hops: 5).After(0.2f * i);
        yield return telling;

        yield return Wait.For(AskTheChild());
    }

    Story AskTheChild()
    {
        NewPicture(ComicPlaces.Morning);
        var pellix = PutPellix(960, 1120, 2);
        yield return Wait.For(Pull());
        pellix.Play("wave");
        yield return Wait.For(Say());
        yield return Wait.For(Await(pellix));

        NewPicture(ComicPlaces.Sky);
        var box = PutFlyingBox(560, 820);
        yield return Wait.For(Pull());
        Sound("paper-wings");
        box.MoveTo(Screen.Spot(950, 650), 3).Eased(Ease.InOutSine);
        yield return Wait.For(Say());
    }

    static void Scatter(Key key, int level)
    {
        foreach (var section in key.KeySections)
            section.ShowGoldenKey(false);
        foreach (var bit in key.KeySections.SelectMany(section => section.KeyBits).Take(level))
        {
            var place = Screen.Spot(Chance.Range(200f, 1450f), Chance.Range(1020f, 1130f));
            bit.JumpTo(place, Chance.Range(0.6f, 1.6f), Chance.Range(0.7f, 1.1f));
            bit.TurnBy(Chance.Range(-200f, 200f), 0.9f);
        }
    }
}
