using Corvanta.Look.Cast;

namespace Corvanta.Zadarid.LostCompass;

[Scene("StoryComic1")]
public sealed class TheBoxWithWings() : StoryComic(1, ComicPlaces.Sky, ComicPlaces.Island)
{
    protected override Story Tell()
    {
        NewPicture(ComicPlaces.Sky);
        var pellix = PutPellix(620, 1040, 0.9f);
        yield return Wait.For(Pull());
        pellix.Play("flutter");
        pellix.JumpTo(Screen.Spot(860, 1040), 1.2f, 1.4f);
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Island, 1.35f, y: 1200);
        var box = PutThing(ComicParts.Box, 1180, 1010);
        pellix = PutPellix(420, 1060);
        yield return Wait.For(Pull());
        pellix.WalkTo(Screen.Spot(790, 1060));
        yield return Wait.For(Say());

        yield return Wait.For(Await(box));
        box.PunchScale(0.1f, 0.5f);
        Sound("paper-wings");
        PutWings(box);
        pellix.Play("cheer");
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Island, 1.45f, 1200, 1200);
        box = PutThing(ComicParts.Box, 1050, 1040, 1.1f);
        PutWings(box);
        pellix = PutPellix(1420, 1080);
        pellix.FacesLeft = true;
        var vodo = PutActor(Friends.Vodo, 560, 1080, 1.4f);
        yield return Wait.For(Pull());
        Sound("bot-counts");
        vodo.Play("point");
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Sky);
        var flying = PutFlyingBox(520, 960);
        yield return Wait.For(Pull());
        Sound("paper-wings");
        yield return Wait.All(StartRoutine(TryTwice(flying)), Telling());
    }

    static void PutWings(StageObject box)
    {
        foreach (var side in (int[])[-1, 1])
        {
            var wing = box.Put("Wing", new SpriteRenderer(ComicParts.Wing), new Vector2(side * 0.95f, 0.9f)).Object;
            wing.LocalScale = new Vector3(0, 0, 1);
            wing.ScaleTo(new Vector2(side * 0.9f, 0.9f), 0.5f).Eased(Ease.OutBack).Then(() => Sway(wing, 24, 0.4f));
        }
    }

    // Up, bump, and with a push up again.
    Story TryTwice(StageObject box)
    {
        yield return box.MoveTo(Screen.Spot(760, 560), 1.3f).Eased(Ease.OutSine);
        yield return box.MoveTo(Screen.Spot(880, 980), 0.7f).Eased(Ease.InCubic);
        Sound("box-thump");
        yield return box.PunchScale(new Vector2(0.15f, -0.2f), 0.4f);
        yield return Wait.For(Await(box));
        Sound("whee-short");
        yield return box.MoveTo(Screen.Spot(950, 650), 2).Eased(Ease.InOutSine);
    }
}
