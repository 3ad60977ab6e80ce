namespace Corvanta.MapRoom;

/// <summary>The name of a country, which stands below its pin while that is in the middle. A tap says it.</summary>
sealed class LocationTextController(MapRoomHandler room, GlobeLocation location) : Component, IPressed
{
    readonly SpriteRenderer card = new(MapRoomScenery.NameOf(location));

    public void OnPressed(Pointer pointer)
    {
        if (!room.IsOpenToTaps)
        {
            pointer.Sparkle();
            return;
        }
        room.Globe.Stop();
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
        Object.Add(Cue.Tap(CueRole.Toy).While(() => room.IsOpenToTaps && Object.Need<Standing>().IsUp));
    }

    protected override void OnFirstFrame() => Object.EnsureCollider();
}
