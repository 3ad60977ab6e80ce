namespace Corvanta.MapRoom;

/// <summary>The name of a country, which stands below its pin while that is in the middle. A tap says it.</summary>
sealed class LocationTextController(MapRoomHandler room, GlobeLocation location) : GlobeMark(room)
{
    readonly SpriteRenderer card = new(MapRoomScenery.NameOf(location));

    protected override void OnTapped(Pointer pointer)
    {
        if (!Room.IsOpenToTaps)
        {
            pointer.Sparkle();
            return;
        }
        SFXPlayer.Play("Tap");
        card.PunchScale(0.2f, 0.4f);
        if (DialoguePlayer.Say(location.LocationName) == 0)
            pointer.Sparkle();
    }

    protected override void OnCreated()
    {
        Object.Put(
            "Card",
            card,
            new Vector2(0, location.LocationName == GlobeLocationData.Underground ? -1.2f : -0.24f)
        );
        Object.Add(Cue.Tap(CueRole.Toy).While(() => Room.IsOpenToTaps && Object.Need<Standing>().IsUp));
    }

    protected override void OnFirstFrame() => Object.EnsureCollider();
}
