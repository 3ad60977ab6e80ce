using Corvanta.Zadarid.LostCompass;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.CatchThePet;

/// <summary>After the first bunny was given, and before it is caught.</summary>
[Scene("FirstBunnyComic")]
public sealed class FirstBunnyComic() : PictureStory("FirstBunnyComic", ComicPlaces.Island)
{
    // Every child's first one.
    static readonly Puppet mop = PetBunnies.All[0];

    protected override IEnumerable<Asset> Needs => [.. base.Needs, KitchenGarden.Sheet, mop];

    protected override Story Tell()
    {
        NewPicture(KitchenGarden.Beds, 1.2f);
        PutThing(KitchenGarden.GreenCabbage.Back, 1000, 900, 2.4f);
        var leaves = PutThing(KitchenGarden.GreenCabbage.Front, 1000, 900, 2.4f);
        yield return Wait.For(Pull());
        Sound("paper-rustle-2");
        leaves.ShakeTurn(5, 2.5f);
        yield return Wait.For(Say());
        yield return Wait.For(Await(leaves));

        NewPicture(KitchenGarden.Beds, 1.5f, 1000, 800);
        PutThing(KitchenGarden.GreenCabbage.Back, 960, 1130, 4.4f);
        var bunny = PutActor(mop, 960, 1560, 2);
        PutThing(KitchenGarden.GreenCabbage.Front, 960, 1130, 4.4f);
        yield return Wait.For(Pull());
        bunny.MoveBy(new Vector2(0, 3), 0.7f).Eased(Ease.OutBack);
        Sound("bunny-yoo-hoo");
        yield return Wait.Seconds(0.5f);
        bunny.Play("look");
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Island, 1.35f, y: 1200, light: "#C9C4EE");
        bunny = PutActor(mop, 1040, 1090, 1.5f);
        yield return Wait.For(Pull());
        bunny.Play("dig");
        yield return Wait.For(Say());

        NewPicture(KitchenGarden.Beds, 1.1f);
        PutThing(KitchenGarden.Burrow.Back, 1420, 1010, 1.7f);
        bunny = PutActor(mop, 960, 1080, 1.5f);
        PutThing(KitchenGarden.Burrow.Front, 1420, 1010, 1.7f);
        var pellix = PutPellix(420, 1110, 1.4f);
        yield return Wait.For(Pull());
        pellix.Play("point");
        bunny.Gaze = Vector2.UnitX;
        yield return Wait.For(Say());

        bunny.Gaze = default;
        StartRoutine(HopThreeTimes(bunny));
        yield return Wait.For(Say());

        Sound("run-into-hole");
        yield return bunny.JumpTo(Screen.Spot(1420, 990), 1.6f, 0.7f).Eased(Ease.Linear);
        bunny.ScaleTo(new Vector2(0.5f, 0), 0.2f);
        pellix.Play("surprise");
        yield return Wait.For(Say());
    }

    protected override void GoOn() => LoadNextSceneWithCanvasFade("CatchThePet", BLUE);

    Story HopThreeTimes(Actor bunny)
    {
        for (var hop = 0; hop < 3; hop++)
        {
            Sound("bot-hop-2");
            yield return bunny.Play("hop");
        }
    }
}
