namespace Corvanta.MapRoom;

// What stands on the globe.
public sealed partial class MapRoomHandler
{
    // The names are the first to come, and the pins one after the other.
    void PutNames()
    {
        named = [.. Shown().Where(location => !IsClosed(location))];
        foreach (var location in named)
            Stand(location, "Name", 0.74f, mayStand: () => MayBeNamed(location))
                .Add(new LocationTextController(this, location));
    }

    // One at a time, and none across the face of somebody who hovers before it.
    bool MayBeNamed(GlobeLocation location) =>
        !Mask.IsOpen
        && !IsLeaving
        && location == named.MinBy(each => sphere.Ball.ToWorld(each.Place.Direction).Z)
        && !traveller.Hides(location);

    Story PutDots()
    {
        foreach (var location in Shown())
        {
            if (IsClosed(location))
                CoverWithClouds(location);
            else if (location.LocationName == GlobeLocationData.Underground)
                zipper = Stand(location, "Zipper").Add(new Zipper(this, location));
            else
                dots.Add(
                    Stand(location, $"Location_{location.LocationName}").Add(new LocationDotController(this, location))
                );
            SFXPlayer.Play("DotAppear");
            yield return Wait.Seconds(0.06f);
        }
    }

    LockedClouds CoverWithClouds(GlobeLocation location, bool isOpening = false) =>
        Stand(location, "Clouds").Add(new LockedClouds(this, isOpening));

    // As nobody has seen it yet.
    void ClearGlobe()
    {
        marks.ForEach(mark => mark.Destroy());
        marks.Clear();
        dots.Clear();
        zipper = null;
        paths.Clear();
        traveller.Disappear();
        Mask.Shut();
        openWorld?.Object.IsOn = false;
        backButton.SetHQButtonSprite();
        pellix.Object.IsOn = Globe.IsInteractive = IsPellixOnScreen = IsLeaving = false;
        _mapCameras[0].FieldOfView = FieldOfView;
    }

    StageObject Stand(GlobeLocation location, string name, float risesAt = 0.4f, Func<bool>? mayStand = null)
    {
        var mark = sphere.Mark(name, location.Place, height: 0.03f);
        mark.Add(new SortingGroup { Order = SpherePathRenderer.Above });
        mark.Add(new Standing(sphere, mayStand ?? (() => !Mask.IsOpen), risesAt));
        marks.Add(mark);
        return mark;
    }

    // What opens later than next is not on the globe yet, and what opens next waits until the newest has been seen.
    static IEnumerable<GlobeLocation> Shown() =>
        GlobeLocationData.GlobeLocations.Where(location =>
            !IsClosed(location)
            || !World.IsNewLocationUnlocked && DataSystem.IsNextWorldToUnlocked(location.LocationName, exact: false)
        );

    static bool IsClosed(GlobeLocation location) => DataSystem.IsLocationLocked(location.LocationName, exact: false);

    void ShowWhereTheChildIs()
    {
        paths.ShowTravels(DataSystem.Travels);
        traveller.Rest(Current);
    }
}
