using Corvanta.Look.Cast;

namespace Corvanta.Zadarid.LostCompass;

[Scene("StoryComic7")]
public sealed class PlatesOnTheMoon() : StoryComic(7, ComicPlaces.Moon, ComicPlaces.Night)
{
    protected override Story Tell()
    {
        NewPicture(ComicPlaces.Moon);
        var mice = PutMice(1, 1090);
        PutThing(ComicParts.Table, 960, 1120);
        foreach (var x in (float[])[720, 1200])
            PutThing(ComicParts.Plate, x, 920);
        PutCompass(960, 900, 0.55f);
        yield return Wait.For(Pull());
        Sound("munch");
        mice[0].Play("cheer");
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Moon, 1.4f);
        PutThing(ComicParts.Table, 960, 1330, 1.5f);
        var compass = PutCompass(960, 900, 1.5f, 60);
        yield return Wait.For(Pull());
        compass.Child(0).TurnTo(-40, 1.6f).Eased(Ease.OutBack);
        Sound("celesta-note");
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Moon, 1.2f);
        var mouse = PutActor(Friends.Mouse, 1150, 1090, 1.6f, "Mouse");
        compass = PutCompass(760, 880, 0.8f, -40);
        yield return Wait.For(Pull());
        mouse.Play("point");
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Night);
        var wind = PutThing(ComicParts.Wind, 1300, 420);
        compass = PutCompass(1180, 420, 0.7f);
        yield return Wait.For(Pull());
        Sound("whoosh-up");
        wind.TurnBy(-14, 0.8f).ThereAndBack();
        wind.MoveTo(Screen.Spot(520, 780), 3.2f).Eased(Ease.InOutSine).After(0.8f);
        compass.MoveTo(Screen.Spot(420, 900), 3.2f).Eased(Ease.InOutSine).After(0.8f);
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Night, 1.3f);
        var pellix = PutPellix(960, 1110, 1.7f);
        yield return Wait.For(Pull());
        pellix.Play("hop");
        yield return Wait.For(Say());
        yield return pellix.Play("cheer");
    }

    Actor[] PutMice(float size, float y) =>
        [.. ((float[])[560, 960, 1360]).Select(x => PutActor(Friends.Mouse, x, y - 60, size * 1.2f, "Mouse"))];
}
