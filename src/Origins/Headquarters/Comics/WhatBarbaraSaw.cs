using Corvanta.Look.Cast;

namespace Corvanta.Zadarid.LostCompass;

[Scene("StoryComic2")]
public sealed class WhatBarbaraSaw() : StoryComic(2, ComicPlaces.Canada)
{
    protected override Story Tell()
    {
        NewPicture(ComicPlaces.Canada, 1.1f);
        PutThing(ComicParts.Lodge, 1280, 1010);
        var barbara = PutActor(Friends.Barbara, 640, 1090, 1.25f, "Barbara");
        yield return Wait.For(Pull());
        for (var log = 0; log < 3; log++)
            PutThing(ComicParts.Stick, 760, 880, 0.8f, 8)
                .JumpTo(Screen.Spot(1200 + log * 90, 760 - log * 30), 2, 0.8f)
                .After(log * 0.9f)
                .Then(() => Sound("wood-knock"));
        barbara.Play("wave");
        yield return Wait.For(Say());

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
        var stick = PutThing(ComicParts.Stick, 640, 900, 0.9f);
        pellix.Play("cheer");
        stick.JumpTo(Screen.Spot(1180, 860), 1.4f, 1.1f).After(0.8f);
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Canada, 1.1f);
        PutThing(ComicParts.Lodge, 1000, 1010, 1.1f);
        barbara = PutActor(Friends.Barbara, 1480, 1100, 1.2f, "Barbara");
        pellix = PutPellix(420, 1100, 1.2f);
        stick = PutThing(ComicParts.Stick, 1360, 880, 0.9f);
        yield return Wait.For(Pull());
        yield return Wait.For(Await(stick));
        stick.JumpTo(Screen.Spot(1000, 700), 1.2f, 0.9f).Then(() => Sound("wood-knock"));
        barbara.Play("cheer");
        pellix.Play("wave");
        yield return Wait.For(Say());
    }
}
