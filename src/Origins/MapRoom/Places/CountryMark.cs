namespace Corvanta.MapRoom;

/// <summary>What stands on the globe for a country, and opens it.</summary>
abstract class CountryMark(MapRoomHandler room, GlobeLocation location) : GlobeMark(room), IDestination
{
    public GlobeLocation Location => location;

    /// <summary>It stands on the globe, turned to the child.</summary>
    public bool IsUp => Object.Need<Standing>().IsUp;

    public bool IsElsewhere => location.OtherWorlds.Any();

    public int Appeal => location.OtherWorlds.Max(MapRoom.Appeal.Of);

    protected SpriteRenderer Picture { get; } = new();

    public override void OnPressed(Pointer pointer)
    {
        base.OnPressed(pointer);
        Picture.PunchScale(-0.12f, 0.25f);
    }

    protected override void OnTapped(Pointer pointer) => Room.SelectCountry(location);

    /// <summary>Hops up.</summary>
    public void PlayScaffolding()
    {
        Picture.JumpTo(Vector2.Zero, 0.45f, 0.5f, hops: 2, local: true);
        SFXPlayer.Play("DotScaf");
    }

    protected override void OnCreated()
    {
        Object.Put("Picture", Picture);
        Object.Add(Cue.Tap().While(() => Room.IsOpenToTaps && IsUp && Room.Means(this)));
    }
}
