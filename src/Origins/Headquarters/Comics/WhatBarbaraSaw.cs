using Corvanta.Look.Cast;

namespace Corvanta.Zadarid.LostCompass;

[Scene("StoryComic2")]
public sealed class WhatBarbaraSaw() : StoryComic(2, ComicPlaces.Canada)
{
    static readonly Vector2 inWing = new(0.2f, -0.6f);
    static readonly Vector2 inPaw = new(0, -0.55f);

    protected override Story Tell()
    {
        NewPicture(ComicPlaces.Canada, 1.1f);
        PutThing(ComicParts.Lodge, 1280, 1010);
        var barbara = PutActor(Friends.Barbara, 640, 1090, 1.25f, "Barbara");
        yield return Wait.For(Pull());
        var building = Telling();
        foreach (var (x, y) in new[] { (1195, 790), (1365, 790), (1280, 746) })
        {
            barbara.Play("point");
            yield return PutThing(ComicParts.Stick, 730, 1010, 0.8f).JumpTo(Screen.Spot(x, y), 2, 0.8f);
            Sound("wood-knock");
        }
        yield return building;

        NewPicture(ComicPlaces.Canada, 1.4f, 700);
        barbara = PutActor(Friends.Barbara, 1330, 1120, 1.5f, "Barbara");
        var pellix = PutPellix(560, 1110, 1.5f);
        yield return Wait.For(Pull());
        pellix.Play("point");
        yield return Wait.For(Say());

        barbara.Play("point");
        var memory = PutCompass(1050, 380, 0.7f);
        memory.MoveTo(Screen.Spot(240, 240), 3.2f).Eased(Ease.InOutSine);
        memory.TurnBy(720, 3.2f);
        Sound("whoosh-up");
        yield return Wait.For(Say());

        memory.Destroy();
        var stick = Hold(pellix, PutThing(ComicParts.Stick, 0, 0, 0.9f), inWing);
        pellix.Play("cheer");
        var telling = Telling();
        yield return Wait.For(Await(stick));
        stick.SetParent(Picture);
        yield return stick.JumpTo(barbara.Pin("armL").ToWorld(new Vector3(inPaw, 0)), 1.2f, 0.8f);
        Hold(barbara, stick, inPaw, "armL");
        barbara.Play("hop");
        yield return telling;

        NewPicture(ComicPlaces.Canada, 1.1f);
        PutThing(ComicParts.Lodge, 1000, 1010, 1.1f);
        barbara = PutActor(Friends.Barbara, 1480, 1100, 1.2f, "Barbara");
        pellix = PutPellix(420, 1100, 1.2f);
        stick = Hold(barbara, PutThing(ComicParts.Stick, 0, 0, 0.9f), inPaw, "armL");
        yield return Wait.For(Pull());
        yield return Wait.For(Await(stick));
        stick.SetParent(Picture);
        stick.TurnTo(0, 0.9f);
        stick.JumpTo(Screen.Spot(1000, 732), 1.2f, 0.9f).Then(() => Sound("wood-knock"));
        barbara.Play("cheer");
        pellix.Play("wave");
        yield return Wait.For(Say());
    }
}
