using Corvanta.Look.Cast;
using Corvanta.ProgressionSystem.LostCompass;
using Key = Corvanta.ProgressionSystem.LostCompass.Key;

namespace Corvanta.Zadarid.LostCompass;

[Scene("StoryComic8")]
public sealed class EverybodyComes() : StoryComic(8, ComicPlaces.Night)
{
    const string Dusk = "#A9A6D8";

    protected override IEnumerable<Asset> Needs => [.. base.Needs, KeyHangerScenery.Sheet, .. Key.Needs];

    protected override Story Tell()
    {
        NewPicture(KeyHangerScenery.Garden, light: Dusk);
        Picture
            .Put("Key", new Key(KeyBitLevelInfo.Usual), KeyHangerScenery.Key)
            .Show(KeyBitLevelInfo.Usual.TotalBitCount - 1);
        var pellix = PutPellix(1560, 1130);
        yield return Wait.For(Pull());
        pellix.Play("point");
        yield return Wait.For(Say());

        NewPicture(KeyHangerScenery.Garden, 1.3f, 1500, 1000, Dusk);
        var guests = new[]
        {
            PutActor(Friends.Barbara, -300, 1110, 1.2f),
            PutActor(Animals.Frog, -300, 1120, 1.2f),
            PutActor(Animals.Cat, -300, 1110, 1.2f),
        };
        yield return Wait.For(Pull());
        Sound("door-knock");
        foreach (var (i, guest) in guests.Index())
            guest.JumpTo(Screen.Spot(1080 - i * 380, 1110), 0.5f, 1.5f, hops: 3).After(0.8f + i * 1.1f);
        yield return Wait.For(Say());

        Sound("points-fly-in");
        foreach (var (i, zore) in PutZore(18, 700, 620, 1300, 420).Index())
        {
            zore.LocalScale = new Vector3(0, 0, 1);
            zore.ScaleTo(0.8f, 0.4f).Eased(Ease.OutBack).After(i * 0.08f);
        }
        foreach (var guest in guests)
            guest.Play("cheer");
        yield return Wait.For(Say());

        NewPicture(KeyHangerScenery.Garden, 1.45f, 1500, 1000, Dusk);
        PutZore(7, 900, 420, 1200, 300);
        pellix = PutPellix(1000, 1120, 1.5f);
        yield return Wait.For(Pull());
        pellix.Shake(0.03f, 2.5f);
        yield return Wait.For(Say());

        var vodo = PutActor(Friends.Vodo, 200, 1120, 1.5f);
        Sound("shy-beep");
        yield return vodo.MoveTo(Screen.Spot(620, 1120), 1).Eased(Ease.OutSine);
        vodo.Play("wave");
        yield return Wait.For(Say());
        yield return pellix.Play("cheer");
    }
}
