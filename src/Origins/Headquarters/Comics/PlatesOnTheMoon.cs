using Corvanta.Look.Cast;

namespace Corvanta.Zadarid.LostCompass;

[Scene("StoryComic7")]
public sealed class PlatesOnTheMoon() : StoryComic(7, ComicPlaces.Moon, ComicPlaces.Sky, ComicPlaces.Morning)
{
    protected override Story Tell()
    {
        NewPicture(ComicPlaces.Moon);
        var mice = ((float[])[560, 960, 1360]).Select(x => PutMouse(x, 1030, 1.2f)).ToList();
        PutThing(ComicParts.Table, 960, 1120);
        var plates = ((float[])[720, 1200]).Select(x => PutThing(ComicParts.Plate, x, 920)).ToList();
        PutCompass(960, 900, 0.55f);
        yield return Wait.For(Pull());
        var telling = Telling();
        foreach (var (i, plate) in plates.Index())
        {
            Sound("munch");
            mice[2 * i].Play("cheer");
            yield return plate.PunchScale(0.2f, 1, vibrato: 4);
        }
        yield return telling;

        // One of them wants to eat it, too.
        NewPicture(ComicPlaces.Moon, 1.4f);
        var left = PutMouse(260, 1120, 1.9f);
        var right = PutMouse(1660, 1120, 1.9f);
        right.FacesLeft = true;
        PutThing(ComicParts.Table, 960, 1330, 1.5f);
        var compass = PutCompass(960, 960, 1.3f, 60);
        yield return Wait.For(Pull());
        telling = Telling();
        left.Play("surprise");
        yield return right.JumpTo(Screen.Spot(1420, 1120), 0.4f, 0.5f);
        Sound("tin-clatter");
        compass.PunchTurn(12, 0.9f, vibrato: 6);
        compass.Child(0).TurnBy(400, 1.8f).Eased(Ease.OutBack);
        yield return right.JumpTo(Screen.Spot(1640, 1120), 0.6f, 0.6f);
        right.Play("surprise");
        Sound("celesta-note");
        yield return left.JumpTo(Screen.Spot(480, 1120), 0.4f, 0.6f);
        left.Play("point");
        yield return telling;

        NewPicture(ComicPlaces.Moon, 1.2f);
        var mouse = PutMouse(1080, 1090, 1.6f);
        mouse.FacesLeft = true;
        compass = Hang(PutCompass(505, 790, 0.8f, -40));
        var earth = Hang(PutThing(ComicParts.Earth, 290, 330));
        yield return Wait.For(Pull());
        telling = Telling();
        mouse.Play("point");
        earth.PunchScale(0.12f, 1.4f, vibrato: 3);
        yield return telling;
        yield return Wait.For(Await(compass));
        Sound("whee-short");
        mouse.Play("cheer");
        yield return compass.JumpTo(Screen.Spot(290, 360), 1.4f, 1.5f);
        compass.Destroy();

        NewPicture(ComicPlaces.Sky);
        var wind = PutThing(ComicParts.Wind, 1500, 300);
        compass = PutCompass(1620, 330, 0.7f);
        compass.SetParent(wind);
        yield return Wait.For(Pull());
        telling = Telling();
        Sound("whoosh-up");
        foreach (var (x, y) in new[] { (1000, 520), (1350, 700), (520, 860) })
            yield return wind.MoveTo(Screen.Spot(x, y), 1.1f).Eased(Ease.InOutSine);
        compass.SetParent(Picture);
        yield return compass.JumpTo(Screen.Spot(760, 1060), 0.5f, 0.5f);
        wind.MoveTo(Screen.Spot(-700, 500), 1).Eased(Ease.InSine);
        yield return telling;

        NewPicture(ComicPlaces.Morning);
        var pellix = PutPellix(520, 1110, 1.7f);
        var vodo = PutActor(Friends.Vodo, 1330, 1110, 1.6f);
        yield return Wait.For(Pull());
        telling = Telling();
        pellix.Play("surprise");
        yield return Wait.Seconds(1.4f);
        pellix.Play("hop");
        vodo.Play("cheer");
        yield return telling;
        yield return pellix.JumpTo(Screen.Spot(900, 1110), 1, 0.9f, hops: 2);
    }

    Actor PutMouse(float x, float y, float size) => PutActor(Friends.Mouse, x, y, size, "Mouse");
}
