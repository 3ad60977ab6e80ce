/*
 * Lets a puppet peep over the fence and come up elsewhere when it is touched. The component's own
 * object carries the place, the clip and the collider; the actor inside it only moves up and down.
 * Hide starts ComeUpElsewhere, and isHiding keeps a second run from starting before the first has
 * ended.
 */
using Sounds = Corvanta.Games.Words.BunnyGarden.OriginAudioDataDaderIravi;

namespace Corvanta.Games.Words.BunnyGarden;

/// <summary>Somebody looks over the fence. Whoever touches it plays hide and seek.</summary>
sealed class FenceGuest((Puppet Puppet, Sounds Voice) who) : Component
{
    const float Size = 1.2f;
    const float Hidden = -2.6f;

    static readonly Vector2[] places = [.. ((int[])[1010, 740, 1230]).Select(x => Screen.Spot(x, 400))];
    static readonly Box aboveGround = new(new(-3, 0), new(3, 5));

    readonly Actor actor = new(who.Puppet) { HasShadow = false };
    int place;
    bool isHiding;

    public static Vector2 FirstPlace => places[0];

    public void Cheer() => actor.Play("cheer");

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = GardenScenery.BehindFence, Clip = aboveGround });
        Object.Put("Guest", actor).Sized(Size);
        Object.Add(new BoxCollider { Size = new(2.2f, 1.5f), Offset = new(0, 2.1f) });
        Object.Add(new Toy(Hide));
    }

    void Hide()
    {
        who.Voice.Play();
        if (!isHiding)
            StartRoutine(ComeUpElsewhere());
    }

    Story ComeUpElsewhere()
    {
        isHiding = true;
        yield return actor.MoveYTo(Hidden, 0.3f, local: true).Eased(Ease.InBack);
        yield return Wait.Seconds(Chance.Range(0.3f, 0.8f));
        // Steps begin at 1 because 0 would bring it up where it went down. From place 2, a step of
        // 1 gives 3 % 3 = 0.
        place = (place + Chance.Range(1, places.Length)) % places.Length;
        Object.LocalPosition = new Vector3(places[place], 0);
        Sounds.Dream.Play();
        yield return actor.MoveYTo(0, 0.4f, local: true).Eased(Ease.OutBack);
        isHiding = false;
    }
}
