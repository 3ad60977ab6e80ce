using Corvanta.Look.Cast;
using Corvanta.ProgressionSystem.LostCompass;
using Key = Corvanta.ProgressionSystem.LostCompass.Key;

namespace Corvanta.Zadarid.LostCompass;

[Scene("StoryComic8")]
public sealed class EverybodyComes() : StoryComic(8, ComicPlaces.Feast)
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
        pellix.FacesLeft = true;
        pellix.Play("point");
        yield return Wait.For(Say());

        // Each comes as it is named.
        NewPicture(ComicPlaces.Feast);
        pellix = PutPellix(1640, 1110);
        var guests = new[]
        {
            PutActor(Friends.Barbara, -260, 1110, 1.4f),
            PutActor(Animals.Frog, -260, 1120, 1.3f),
            PutActor(Animals.Cat, -260, 1110, 1.3f),
        };
        yield return Wait.For(Pull());
        var telling = Telling();
        Sound("door-knock");
        pellix.Play("surprise");
        yield return Wait.Seconds(0.8f);
        foreach (var (i, guest) in guests.Index())
        {
            guest.JumpTo(Screen.Spot(1180 - i * 390, 1110), 0.5f, 1, hops: 3);
            yield return Wait.Seconds(0.95f);
            guest.Play("wave");
        }
        yield return telling;

        telling = Telling();
        Sound("points-fly-in");
        foreach (var guest in guests)
        {
            guest.Play("cheer");
            foreach (var (i, zore) in PutZore(6, 0, 0, 300, 160).Index())
            {
                Tweens.Of(zore).Kill();
                zore.Position = guest.Object.Position + Vector3.UnitY * 1.6f;
                zore.JumpTo(pellix.Object.Position.AsVector2() + new Vector2(0.3f * i - 0.8f, 3.2f), 1.6f, 1)
                    .After(0.1f * i);
            }
            yield return Wait.Seconds(0.6f);
        }
        yield return telling;

        NewPicture(KeyHangerScenery.Hedge, 1.35f, 1700, 1000, Dusk);
        var door = Picture.Put("Door", new KeyHangerDoor(), KeyHangerScenery.Door);
        pellix = PutPellix(1035, 1120, 1.6f);
        var vodo = PutActor(Friends.Vodo, -220, 1120, 1.6f);
        yield return Wait.For(Pull());
        telling = Telling();
        pellix.Shake(0.03f, 2.5f);
        yield return Wait.Seconds(1.2f);
        door.Rattle();
        yield return telling;

        // And now with everybody.
        telling = Telling();
        Sound("shy-beep");
        yield return vodo.JumpTo(Screen.Spot(650, 1120), 0.4f, 0.9f, hops: 2);
        vodo.Play("wave");
        guests =
        [
            PutActor(Friends.Barbara, -700, 1140, 1.3f),
            PutActor(Animals.Frog, -480, 1150, 1.2f),
            PutActor(Animals.Cat, -240, 1140, 1.2f),
        ];
        foreach (var (i, guest) in guests.Index())
            guest.JumpTo(Screen.Spot(180 + i * 155, 1140), 0.5f, 1.1f, hops: 3).After(0.3f - 0.15f * i);
        yield return telling;
        foreach (var friend in guests.Append(vodo).Append(pellix))
            friend.Play("hop");
        yield return Wait.For(Await(door));
        door.Rattle();
        yield return pellix.Play("cheer");
    }
}
