namespace Corvanta.MapRoom;

/// <summary>
/// What stands on the globe for a country. A finger that sets out from it to turn the globe does not open it; one that only
/// trembles does.
/// </summary>
abstract class CountryMark(MapRoomHandler room, GlobeLocation location) : Component, IDestination, IPressed, IReleased
{
    const float Tremble = 45;

    public GlobeLocation Location => location;

    /// <summary>It stands on the globe, turned to the child.</summary>
    public bool IsUp => Object.Need<Standing>().IsUp;

    public bool IsElsewhere => location.OtherWorlds.Any();

    public int Appeal => location.OtherWorlds.Max(MapRoom.Appeal.Of);

    protected SpriteRenderer Picture { get; } = new();

    public void OnPressed(Pointer pointer)
    {
        room.Globe.OnPressed(pointer);
        Picture.PunchScale(-0.12f, 0.25f);
    }

    public void OnReleased(Pointer pointer)
    {
        room.Globe.LetGo(pointer);
        if (pointer.Touch is { WasInterrupted: false } touch && Vector2.Distance(touch.Start, touch.Position) < Tremble)
            room.SelectCountry(location);
    }

    /// <summary>Hops up.</summary>
    public void PlayScaffolding()
    {
        Picture.JumpTo(Vector2.Zero, 0.45f, 0.5f, hops: 2, local: true);
        SFXPlayer.Play("DotScaf");
    }

    protected override void OnCreated()
    {
        Object.Put("Picture", Picture);
        Object.Add(Cue.Tap().While(() => room.IsOpenToTaps && IsUp && room.Means(this)));
    }
}
