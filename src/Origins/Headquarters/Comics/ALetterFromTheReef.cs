using Corvanta.Look.Cast;

namespace Corvanta.Zadarid.LostCompass;

[Scene("StoryComic6")]
public sealed class ALetterFromTheReef() : StoryComic(6, ComicPlaces.Reef, ComicPlaces.Island, ComicPlaces.Night)
{
    protected override Story Tell()
    {
        NewPicture(ComicPlaces.Reef);
        var shelly = PutShelly(420, 640, 0.9f);
        yield return Wait.For(Pull());
        Sound("swim-near");
        shelly.MoveTo(Screen.Spot(1150, 560), 4.6f).Eased(Ease.InOutSine);
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Reef, 1.4f);
        shelly = PutShelly(820, 720, 1.4f);
        var letter = PutThing(ComicParts.Letter, 1420, 800, 1.1f, 8);
        yield return Wait.For(Pull());
        letter.PunchScale(0.15f, 0.6f);
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Island, 1.2f, 300);
        shelly = PutShelly(1400, 870, 1);
        var pellix = PutPellix(480, 1100, 1.4f);
        letter = PutThing(ComicParts.Letter, 700, 900, 0.9f, -6);
        yield return Wait.For(Pull());
        pellix.Play("surprise");
        yield return Wait.For(Say());

        var compass = PutCompass(1060, 900, 0.6f);
        Sound("splash-big");
        compass.MoveTo(Screen.Spot(1100, -200), 2.4f).Eased(Ease.OutSine).After(0.6f);
        compass.TurnBy(720, 2.4f).After(0.6f);
        shelly.PunchTurn(10, 1.2f, vibrato: 3);
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Night);
        pellix = PutPellix(760, 1110, 1.3f);
        pellix.Gaze = new Vector2(1, 1);
        yield return Wait.For(Pull());
        Particles.Burst(ParticleKind.Sparkles with { Rate = 0, Burst = 14 }, Screen.Spot(1540, 260));
        Sound("star");
        pellix.Play("wave");
        yield return Wait.For(Say());
    }

    Actor PutShelly(float x, float y, float size)
    {
        var shelly = PutActor(Friends.Shelly, x, y, size, "Shelly");
        shelly.HasShadow = false;
        Sway(shelly.Object, 5, 1.4f);
        return shelly;
    }
}
