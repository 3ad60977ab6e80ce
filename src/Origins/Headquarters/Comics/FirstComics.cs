using Corvanta.Look.Cast;
using Corvanta.ProgressionSystem.LostCompass;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Zadarid.LostCompass;

/// <summary>After the very first points.</summary>
[Scene(ProfileSceneSelector.FirstZoreStory)]
public sealed class FirstZoreComic() : PictureStory("FirstZoreComic")
{
    protected override IEnumerable<Asset> Needs =>
        [.. base.Needs, HQ.HQScenery.Sheet, KeyHangerScenery.Sheet, .. ProgressionSystem.LostCompass.Key.Needs];

    protected override Story Tell()
    {
        NewPicture(HQ.HQScenery.Room);
        var pellix = PutPellix(760, 1110, 1.2f);
        yield return Wait.For(Pull());
        var zore = PutZore(1, 1500, 420, 0, 0)[0];
        zore.MoveTo(Screen.Spot(900, 560), 3.4f).Eased(Ease.InOutSine);
        pellix.Gaze = new Vector2(1, 0.6f);
        yield return Wait.For(Say());

        NewPicture(HQ.HQScenery.Room, 1.4f);
        pellix = PutPellix(900, 1130, 1.9f);
        zore = PutZore(1, 1100, 240, 0, 0)[0];
        yield return Wait.For(Pull());
        Tweens.Of(zore).Kill();
        yield return zore.MoveTo(Screen.Spot(955, 770), 0.8f).Eased(Ease.InSine);
        pellix.Play("surprise");
        StartRoutine(Sneeze(pellix, zore));
        yield return Wait.For(Say());

        NewPicture(HQ.HQScenery.Room);
        pellix = PutPellix(760, 1110, 1.2f);
        var swarm = PutZore(26, 960, 560, 1700, 800);
        yield return Wait.For(Pull());
        Sound("glitter-loop");
        pellix.Play("cheer");
        yield return Wait.For(Say());

        var vodo = PutActor(Friends.Vodo, 1260, 1110, 1.5f);
        yield return Wait.For(Await(vodo));
        Sound("open");
        vodo.Play("surprise");
        foreach (var (i, one) in swarm.Index())
        {
            Tweens.Of(one).Kill();
            one.JumpTo(Screen.Spot(1260, 990), 1, 0.9f).After(0.6f + i * 0.05f).Then(one.Destroy);
        }
        yield return Wait.For(Say());

        NewPicture(KeyHangerScenery.Garden);
        Picture.Put("Key", new ProgressionSystem.LostCompass.Key(KeyBitLevelInfo.Usual), KeyHangerScenery.Key);
        pellix = PutPellix(1500, 1130, 1.4f);
        yield return Wait.For(Pull());
        pellix.FacesLeft = true;
        pellix.Play("point");
        yield return Wait.For(Say());
    }

    protected override void GoOn()
    {
        var isFromProfile = Rewards.Stories.IsFirstZoreStoryComingFromMapRoom;
        Rewards.Stories.MarkFirstZoreStoryComplete();
        if (isFromProfile)
            ProfileSceneSelector.LaunchProfileScene();
        else
            LoadNextSceneWithCanvasFade(PreviousWorldSceneLoader.SceneName, BLUE);
    }

    Story Sneeze(Actor pellix, StageObject zore)
    {
        yield return Wait.Seconds(2.1f);
        Sound("bunny-silly");
        pellix.PunchScale(new Vector2(0.1f, -0.14f), 0.5f);
        zore.MoveTo(Screen.Spot(2100, 300), 0.7f).Eased(Ease.OutSine);
    }
}

/// <summary>After the first full bit.</summary>
[Scene("FirstKeyBitComic")]
public sealed class FirstKeyBitComic() : PictureStory("FirstKeyBitComic", ComicPlaces.Island)
{
    protected override IEnumerable<Asset> Needs =>
        [.. base.Needs, KeyHangerScenery.Sheet, .. ProgressionSystem.LostCompass.Key.Needs];

    protected override Story Tell()
    {
        NewPicture(KeyHangerScenery.Hedge, 1.4f, 900, 500);
        var bit = PutBit(960, 640, 2.6f);
        yield return Wait.For(Pull());
        Sound("coin-down");
        bit.PunchScale(0.2f, 1, vibrato: 4);
        Particles.Burst(ParticleKind.Stars with { Burst = 20 }, Screen.Spot(960, 640));
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Island, light: "#CDC8F0");
        var bunnies = ((float[])[420, 960, 1500]).Select(x => PutActor(Friends.Bunny, x, 1090, 1.3f)).ToList();
        bunnies.ForEach(bunny => bunny.Play("sleep"));
        yield return Wait.For(Pull());
        yield return Wait.Seconds(0.5f);
        bunnies.ForEach(bunny => bunny.Play("wake"));
        Sound("sparkle");
        yield return Wait.For(Say());

        NewPicture(KeyHangerScenery.Hedge, 1.3f, 1700, 1000);
        PutDoor();
        var pellix = PutPellix(820, 1130, 1.5f);
        bit = PutBit(1080, 850, 1);
        yield return Wait.For(Pull());
        bit.MoveTo(Screen.Spot(1560, 850), 0.6f).ThereAndBack().Times(4);
        Sound("locked");
        pellix.Play("point");
        yield return Wait.For(Say());

        NewPicture(KeyHangerScenery.Garden);
        var key = Picture.Put(
            "Key",
            new ProgressionSystem.LostCompass.Key(KeyBitLevelInfo.Usual),
            KeyHangerScenery.Key
        );
        PutDoor();
        pellix = PutPellix(1400, 1160, 1);
        bit = PutBit(1330, 700, 1);
        yield return Wait.For(Pull());
        yield return Wait.For(Await(bit));
        var place = key.KeySections[0].KeyBits[0];
        yield return bit.JumpTo(place.Object.Position.AsVector2(), 0.8f, 0.6f);
        bit.Destroy();
        key.Show(1);
        place.PunchScale(0.4f, 0.6f);
        Sound("drop-fits");
        pellix.Play("cheer");
        yield return Wait.For(Say());
    }

    protected override void GoOn() => ProfileSceneSelector.LaunchProfileScene();

    void PutDoor() => Picture.Put("Door", new KeyHangerDoor(), KeyHangerScenery.Door);

    StageObject PutBit(float x, float y, float size)
    {
        var bit = Picture.Put("Bit", new KeyBit(1, 1), Screen.Spot(x, y)).Object;
        bit.LocalScale = new Vector3(size, size, 1);
        return bit;
    }
}
