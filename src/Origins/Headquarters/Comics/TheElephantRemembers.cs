using Corvanta.Look.Cast;

namespace Corvanta.Zadarid.LostCompass;

[Scene("StoryComic4")]
public sealed class TheElephantRemembers() : StoryComic(4, ComicPlaces.Savanna, ComicPlaces.Egypt)
{
    protected override Story Tell()
    {
        NewPicture(ComicPlaces.Savanna);
        var elephant = PutElephant(1180, 1060, 1.7f);
        yield return Wait.For(Pull());
        StartRoutine(Nod(elephant));
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Savanna, 1.35f, 700);
        elephant = PutElephant(1220, 1100, 2.2f);
        var pellix = PutPellix(500, 1110, 1.4f);
        yield return Wait.For(Pull());
        pellix.Play("point");
        yield return Wait.For(Say());

        StartRoutine(Nod(elephant));
        var wind = PutThing(ComicParts.Wind, 500, 330, 0.8f);
        var compass = PutCompass(760, 330, 0.55f);
        wind.MoveBy(new Vector2(15, 1), 4).Eased(Ease.InOutSine);
        compass.MoveBy(new Vector2(15, 1), 4).Eased(Ease.InOutSine);
        Sound("whoosh-up");
        yield return Wait.For(Say());

        elephant.Play("hop");
        Sound("elephant-toot");
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Egypt);
        elephant = PutElephant(330, 850, 1.25f);
        pellix = PutPellix(300, 640, 0.8f);
        yield return Wait.For(Pull());
        yield return Wait.For(Await(elephant));
        pellix.Play("cheer");
        foreach (var rider in (Actor[])[elephant, pellix])
            rider
                .JumpTo(rider.Object.Position.AsVector2() + new Vector2(6.6f, 0), 0.18f, 3.4f, hops: 7)
                .Eased(Ease.Linear);
        Sound("elephant-trumpet");
        yield return Wait.For(Say());
    }

    Actor PutElephant(float x, float y, float size)
    {
        var elephant = PutActor(Friends.Elephant, x, y, size, "Elephant");
        elephant.FacesLeft = size > 2;
        return elephant;
    }

    static Story Nod(Actor elephant)
    {
        yield return Wait.Seconds(0.4f);
        elephant.PunchTurn(3, 1.6f, vibrato: 3);
    }
}
