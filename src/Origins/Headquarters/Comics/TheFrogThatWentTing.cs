using Corvanta.Look.Cast;

namespace Corvanta.Zadarid.LostCompass;

[Scene("StoryComic3")]
public sealed class TheFrogThatWentTing() : StoryComic(3, ComicPlaces.Amazon)
{
    const string Dusk = "#A9B4E0";

    protected override Story Tell()
    {
        NewPicture(ComicPlaces.Amazon, light: Dusk);
        var choir = new List<Actor>();
        for (var i = 0; i < 9; i++)
            choir.Add(PutOnPad(Animals.Frog, 330 + i * 160, 820 + i % 3 * 130, 0.7f + i % 3 * 0.12f));
        yield return Wait.For(Pull());
        Sound("frog-croak");
        foreach (var (i, singer) in choir.Index())
            singer.JumpUp(0.35f, 0.5f).After(i * 0.11f).Times(3);
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Amazon, 1.45f, 1100, light: Dusk);
        PutOnPad(Animals.Frog, 420, 1100, 1.3f).Play("hop");
        var frog = PutOnPad(Animals.Frog, 960, 1080, 1.7f, "Frog");
        PutOnPad(Animals.Frog, 1520, 1100, 1.3f).Play("hop");
        yield return Wait.For(Pull());
        StartRoutine(Ting(frog));
        yield return Wait.For(Say());

        NewPicture(ComicPlaces.Amazon, 1.5f, 900, light: Dusk);
        frog = PutOnPad(Animals.Frog, 1120, 1090, 2, "Frog");
        PutPad(640, 1110, 1.5f);
        var pellix = PutPellix(640, 1110, 1.5f);
        yield return Wait.For(Pull());
        pellix.TurnTo(-14, 0.5f);
        StartRoutine(Ting(frog));
        yield return Wait.For(Say());

        // Whoever tickles it finds out why.
        yield return Wait.For(Await(frog));
        pellix.TurnTo(0, 0.3f);
        var bell = PutThing(ComicParts.Bell, 1120, 860, 0.2f);
        bell.ScaleTo(1.1f, 0.5f).Eased(Ease.OutBack);
        bell.MoveTo(Screen.Spot(1120, 500), 0.7f).Eased(Ease.OutBack).Then(() => Sway(bell, 40, 0.35f));
        PutThing(ComicParts.Thread, 1120, 0).MoveTo(Screen.Spot(1120, 436), 0.7f).Eased(Ease.OutBack);
        LetHop(bell, "bell-small");
        Sound("bell-small");
        pellix.Play("cheer");
        frog.Play("surprise");
        yield return Wait.For(Say());

        frog.Play("point");
        pellix.Play("surprise");
        yield return Wait.For(Say());
    }

    // Nobody stands on the river.
    Actor PutOnPad(Puppet puppet, float x, float y, float size, string speaksAs = "")
    {
        PutPad(x, y, size);
        return PutActor(puppet, x, y, size, speaksAs);
    }

    void PutPad(float x, float y, float size) => PutThing(ComicParts.LilyPad, x, y, 0.86f * size);

    Story Ting(Actor frog)
    {
        yield return Wait.Seconds(1.4f);
        frog.Play("surprise");
        Sound("bell-small");
        Particles.Burst(
            ParticleKind.Sparkles with
            {
                Rate = 0,
                Burst = 10,
            },
            frog.Object.Position.AsVector2() + Vector2.UnitY
        );
    }
}
