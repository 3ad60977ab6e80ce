using Corvanta.Look.Cast;

namespace Corvanta.Zadarid.LostCompass;

[Scene("StoryComic6")]
public sealed class ALetterFromTheReef() : StoryComic(6, ComicPlaces.Reef, ComicPlaces.Island, ComicPlaces.Night)
{
    static readonly Vector2 moon = Screen.Spot(1540, 260);

    protected override Story Tell()
    {
        NewPicture(ComicPlaces.Reef);
        var shelly = PutShelly(420, 640, 0.9f);
        Hold(shelly, PutThing(ComicParts.Letter, 0, 0, 0.8f, 8), new Vector2(1.5f, -0.4f), "head");
        yield return Wait.For(Pull());
        Sound("swim-near");
        shelly.MoveTo(Screen.Spot(1150, 560), 4.6f).Eased(Ease.InOutSine);
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Reef, 1.4f);
        shelly = PutShelly(760, 720, 1.5f);
        var letter = Hold(shelly, PutThing(ComicParts.Letter, 0, 0, 1, 8), new Vector2(1.7f, -0.5f), "head");
        yield return Wait.For(Pull());
        yield return Wait.For(Await(letter));
        Sound("paper-unfold");
        letter.PunchScale(0.25f, 0.8f, vibrato: 3);
        shelly.MoveBy(new Vector2(1.2f, 0.2f), 3.6f).Eased(Ease.InOutSine);
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Island, 1.35f, y: 1200);
        shelly = PutShelly(1900, 870, 1);
        shelly.FacesLeft = true;
        var pellix = PutPellix(480, 1100, 1.4f);
        letter = Hold(pellix, PutThing(ComicParts.Letter, 0, 0, 0.8f, -6), new Vector2(0.2f, -0.6f));
        yield return Wait.For(Pull());
        shelly.MoveTo(Screen.Spot(1400, 870), 1.6f).Eased(Ease.OutSine);
        pellix.Play("surprise");
        yield return Wait.For(Say());

        var telling = Telling();
        var wave = PutThing(ComicParts.Wave, 1080, 1500);
        var compass = PutCompass(1080, 1400, 0.6f);
        yield return Wait.Seconds(0.7f);
        Sound("splash-big");
        wave.MoveTo(Screen.Spot(1080, 900), 0.7f).Eased(Ease.OutBack).Then(wave.MoveTo(Screen.Spot(1080, 1600), 0.9f));
        yield return compass.MoveTo(Screen.Spot(1080, 640), 0.7f).Eased(Ease.OutSine);
        pellix.LookAt(Screen.Spot(1080, 0));
        compass.TurnBy(720, 1.6f);
        compass.MoveTo(Screen.Spot(1180, -260), 1.4f).Eased(Ease.InSine);
        pellix.Play("hop");
        yield return telling;

        NewPicture(ComicPlaces.Night);
        pellix = PutPellix(620, 1110, 1.4f);
        shelly = PutShelly(1150, 1010, 0.8f);
        compass = PutCompass(900, 760, 0.5f);
        pellix.LookAt(moon);
        yield return Wait.For(Pull());
        telling = Telling();
        compass.TurnBy(900, 2.2f);
        compass.ScaleTo(0.12f, 2.2f).Eased(Ease.OutSine);
        yield return compass.JumpTo(moon, 1.2f, 2.2f).Eased(Ease.OutSine);
        compass.Destroy();
        Sound("star");
        Particles.Burst(ParticleKind.Sparkles with { Rate = 0, Burst = 20 }, moon);
        var face = PutThing(ComicParts.MoonAwake, 1540, 260);
        yield return Wait.For(Await(face));
        face.Need<SpriteRenderer>().Sprite = ComicParts.MoonWinks;
        pellix.Play("wave");
        yield return Wait.Seconds(0.7f);
        face.Need<SpriteRenderer>().Sprite = ComicParts.MoonAwake;
        yield return telling;
    }

    Actor PutShelly(float x, float y, float size)
    {
        var shelly = PutActor(Friends.Shelly, x, y, size, "Shelly");
        shelly.HasShadow = false;
        Sway(shelly.Object, 5, 1.4f);
        return shelly;
    }
}
