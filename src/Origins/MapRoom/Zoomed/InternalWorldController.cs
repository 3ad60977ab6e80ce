namespace Corvanta.MapRoom;

/// <summary>
/// A world on the map of its country. A tap sends Pellix there. While it is closed it stands in the dusk, and a tap tells
/// when it opens.
/// </summary>
sealed class InternalWorldController(MapRoomHandler room, GlobeLocation country, string locationName)
    : Component,
        IDestination,
        IPressed
{
    static readonly Rgba dusk = new(0.6f, 0.56f, 0.72f);

    readonly SpriteRenderer location = new(CountryScenery.PinOf(locationName));
    readonly SpriteRenderer pellix = new(MapRoomScenery.FlyingBox[0]);
    int lockedSubLocationTapCount;
    bool isWiggling;
    bool isAwaited;

    public string LocationName => locationName;

    public bool IsLocked => DataSystem.IsLocationLocked(locationName, exact: true);

    public bool IsElsewhere => !IsLocked && MapRoomHandler.Here != locationName;

    public bool IsUp => room.Mask.HasSettled;

    public int Appeal => MapRoom.Appeal.Of(locationName);

    /// <summary>It has just been earned, and the child has not seen it open yet.</summary>
    bool IsOpeningNow => MapRoomHandler.World.IsNewLocationUnlocked && DataSystem.IsCurrentWorldToUnlock(locationName);

    public void OnPressed(Pointer pointer)
    {
        if (!Choose())
            pointer.Sparkle();
    }

    /// <summary>Off to this world, or it tells when it opens. False if it is not the time for either.</summary>
    public bool Choose()
    {
        if (!IsUp || room.IsLeaving || isWiggling)
            return false;
        if (IsLocked)
        {
            StartRoutine(TellWhenItOpens());
            return true;
        }
        if (IsOpeningNow)
        {
            // Off as soon as the clouds have parted.
            isAwaited = true;
            location.PunchScale(0.1f, 0.4f);
            return true;
        }
        SFXPlayer.Play("Tap");
        location.PunchScale(0.2f, 0.4f);
        room.SelectWorld(country, locationName);
        return true;
    }

    public void Show()
    {
        location.Colour = IsLocked || IsOpeningNow ? dusk : Rgba.White;
        pellix.Object.IsOn = MapRoomHandler.Here == locationName;
        location.Object.LocalScale = new Vector3(0, 0, 1);
        location.ScaleTo(1, 0.35f).Eased(Ease.OutBack);
        SFXPlayer.Play("DotAppear");
        if (IsOpeningNow)
            StartRoutine(Open());
    }

    public void Hide() => location.ScaleTo(0, 0.3f).Eased(Ease.InBack);

    public void PlayScaffolding()
    {
        if (IsLocked)
            return;
        location.JumpTo(Vector2.Zero, 0.4f, 0.5f, hops: 2, local: true);
        SFXPlayer.Play("DotScaf");
    }

    protected override void OnCreated()
    {
        Object.Put("Pellix", pellix, new Vector2(-1.6f, 0.5f)).Object.IsOn = false;
        Object.Put("Picture", location).Object.LocalScale = new Vector3(0, 0, 1);
        Object.Add(new BoxCollider(1.7f, 2.1f) { Offset = new(0, 1) });
        Object.Add(Cue.Tap()).While(() => IsUp && !room.IsLeaving && room.Means(this));
    }

    Story Open()
    {
        room.Mask.IsHeldOpen = true;
        var clouds = Object.Put("Clouds", new LockedClouds(room, isOpening: true), new Vector2(0, 0.7f));
        yield return Wait.Seconds(1);
        yield return Wait.Seconds(DialoguePlayer.Say($"PellixNewLocation_{Chance.Range(0, 6)}"));
        location.TintTo(Rgba.White, 0.6f);
        yield return Wait.For(clouds.Disappear());
        PlayScaffolding();
        room.Mask.IsHeldOpen = false;
        room.NoteLocationSeen(locationName);
        if (isAwaited)
            Choose();
    }

    Story TellWhenItOpens()
    {
        isWiggling = true;
        SFXPlayer.Play("LockedLocationTapped");
        yield return location.Punch(new Vector2(0.25f, 0), 0.75f);
        yield return Wait.While(() => DialoguePlayer.Instance?.IsPlaying == true);
        if (lockedSubLocationTapCount++ % 2 == 0)
            yield return Wait.Seconds(
                DialoguePlayer.Say($"PellixLockedSubLocationTap{(lockedSubLocationTapCount % 4 == 1 ? 1 : 2)}")
            );
        isWiggling = false;
    }
}
