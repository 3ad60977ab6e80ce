namespace Corvanta.Look.Cast;

/// <summary>Every puppet, on three shelves, goes through all motions; the sign names them. A tapped one cheers.</summary>
[Scene("Cast")]
public sealed class CastParade : Storyboard
{
    const float ActSeconds = 2.6f;

    readonly List<Actor> cast = [];
    SpriteRenderer sign = null!;

    protected override IEnumerable<Asset> Needs => [CastShelves.Sheet, .. CastShelves.Puppets];

    protected override void Cast()
    {
        foreach (var (shelf, places) in CastShelves.All)
        {
            Put(shelf, new SpriteRenderer(CastShelves.Sheet[shelf]), Screen.Spot(0, 0));
            cast.AddRange(places.Select(Stand));
        }
        sign = Put("Sign", new SpriteRenderer(), Screen.Spot(960, 96));
        sign.Object.Add(new Springy());
    }

    protected override Story Play()
    {
        while (true)
        {
            foreach (var act in CastShelves.Acts)
            {
                sign.Sprite = CastShelves.Sheet[act];
                sign.Object.Need<Springy>().Nudge();
                yield return Wait.All([Wait.Seconds(ActSeconds), .. cast.Select(actor => Show(actor, act))]);
            }
            if (Object.Get<Cue>() == null)
                Object.Add(Cue.End());
        }
    }

    static Story Talk(Actor actor)
    {
        for (var time = 0f; time < ActSeconds; time += Clock.Delta)
        {
            var babble = time + actor.Object.Position.X;
            actor.Loudness = (MathF.Sin(babble * 19) + MathF.Sin(babble * 7.3f)) / 2 + .25f;
            yield return Wait.Frame;
        }
        actor.Loudness = 0;
    }

    static Story Stroll(Actor actor)
    {
        var home = actor.Object.Position.AsVector2();
        yield return actor.WalkTo(home + new Vector2(actor.Object.Scale.Y, 0));
        yield return actor.WalkTo(home - new Vector2(actor.Object.Scale.Y / 2, 0));
        yield return actor.WalkTo(home);
    }

    Beat Show(Actor actor, string act) =>
        act switch
        {
            "talk" => StartRoutine(Talk(actor)),
            "walk" => StartRoutine(Stroll(actor)),
            _ => actor.Play(act),
        };

    Actor Stand(CastShelves.Place place)
    {
        var actor = Put(place.Puppet.Name, new Actor(place.Puppet), Screen.Spot(place.X, place.Y)).Wear(place.Wears);
        actor.Object.LocalScale = new Vector3(place.Scale);
        actor.HasShadow = !place.Flies;
        actor.Object.Add(new Tappable { Tapped = { () => actor.Play("cheer") } });
        return actor;
    }
}
