using Corvanta.Look.Cast;

namespace Corvanta.Zadarid.LostCompass;

[Scene("StoryComic5")]
public sealed class TheCatInThePyramid() : StoryComic(5, ComicPlaces.Pyramid, ComicPlaces.Reef)
{
    const string Dark = "#8C86B4";

    protected override Story Tell()
    {
        NewPicture(ComicPlaces.Pyramid, light: Dark);
        var vodo = PutActor(Friends.Vodo, 250, 1090, 1.2f);
        var pellix = PutPellix(520, 1090, 1.2f);
        yield return Wait.For(Pull());
        Sound("bot-careful");
        vodo.MoveBy(new Vector2(2.4f, 0), 2.6f);
        pellix.WalkTo(Screen.Spot(810, 1090));
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Pyramid, 1.5f, 960, 760, Dark);
        var eyes = PutThing(ComicParts.Eyes, 960, 660, 0.1f);
        pellix = PutPellix(440, 1130, 1.5f);
        yield return Wait.For(Pull());
        eyes.ScaleTo(1.5f, 0.4f).Eased(Ease.OutBack);
        pellix.Play("surprise");
        yield return Wait.For(Await(eyes));
        var telling = Telling();
        yield return Wait.Seconds(1.5f);
        eyes.Destroy();
        var cat = PutActor(Animals.Cat, 1100, 1090, 1.7f, "Cat");
        cat.PunchScale(0.1f, 0.5f);
        Sound("kitten-mew");
        yield return telling;

        var compass = PutCompass(1380, 1030, 0.6f);
        cat.Play("point");
        compass.MoveBy(new Vector2(5, -0.3f), 3).Eased(Ease.InQuad).After(1);
        compass.TurnBy(-720, 3).Eased(Ease.InQuad).After(1);
        yield return Wait.For(Say());

        pellix.JumpTo(Screen.Spot(690, 1130), 0.5f, 0.8f);
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Pyramid, 1.3f);
        cat = PutActor(Animals.Cat, 1240, 1090, 1.5f, "Cat");
        pellix = PutPellix(680, 1100, 1.4f);
        var fish = PutThing(ComicParts.Fish, 960, 960);
        yield return Wait.For(Pull());
        yield return Wait.For(Await(fish));
        Sound("nom");
        cat.Play("cheer");
        yield return Wait.Seconds(1.3f);
        pellix.Play("fly");
        pellix.MoveTo(Screen.Spot(1500, -150), 2.2f).Eased(Ease.InSine);
        yield return Wait.For(Say());
    }
}
