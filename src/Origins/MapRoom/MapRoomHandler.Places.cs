namespace Corvanta.MapRoom;

// The countries, each behind its pin.
public sealed partial class MapRoomHandler
{
    WorldController? openWorld;

    /// <summary>A finger has chosen a country. False if it is not the time for it.</summary>
    public bool SelectCountry(GlobeLocation country)
    {
        if (!IsOpenToTaps)
            return false;
        SFXPlayer.Play("Tap");
        if (country.IsWithoutMap)
        {
            SelectWorld(country, country.LocationName);
            return true;
        }
        Report(AnalyticsSystemEventsConstantOrigins.MapRoomLocationVisited);
        StartRoutine(ZoomInto(country));
        return true;
    }

    void SelectNearest(Vector2 pixel)
    {
        var near = dots.Where(dot => dot.IsUp)
            .MinBy(dot => Vector2.Distance(_mapCameras[0].ToScreen(dot.Object.Position), pixel));
        if (near != null)
            SelectCountry(near.Location);
    }

    /// <summary>The child has seen what it has earned.</summary>
    internal void NoteLocationSeen(string name)
    {
        Log.Info($"{name} is open.");
        World.IsNewLocationUnlocked = false;
        Records.Save(World);
        vodo.VodoIdle();
        dots.ForEach(dot => dot.ShowColour());
    }

    Story ZoomInto(GlobeLocation country, bool isForALook = false)
    {
        Globe.IsInteractive = false;
        // The little house turns into an arrow.
        if (isHomeMeant)
            DialoguePlayer.Instance!.StopDialogue();
        Globe.Show(country.Place, 0.7f);
        if (country.LocationName == GlobeLocationData.Underground && zipper != null)
            yield return Wait.For(zipper.Open());
        yield return Wait.Until(() => CountryScenery.Sheet.IsLoaded);
        foreach (var world in worldsLoaded.Values)
            world.Object.IsOn = world.Country == country;
        openWorld =
            worldsLoaded.GetValueOrDefault(country.LocationName)
            ?? (
                worldsLoaded[country.LocationName] = zoomedWorlds.Put(
                    country.LocationName,
                    new WorldController(this, country)
                )
            );
        offeredWorld = isForALook ? null : BestOf(openWorld.Worlds);
        backButton.SetBackButtonSprite();
        traveller.Disappear();
        ZoomCamera(NearFieldOfView, 0.8f);
        Mask.ZoomIn();
        foreach (var world in openWorld.Worlds.Where(world => !world.IsLocked))
            WorldSceneLoader.PrepareFor(world.LocationName);
        if (offeredWorld == null && !isForALook)
            backButton.Call();
    }

    void OnZoomOutStarted()
    {
        openWorld?.Hide();
        vodo.ResetCounter();
        ZoomCamera(FieldOfView, 0.5f);
    }

    void OnZoomOutEnded()
    {
        openWorld?.Object.IsOn = false;
        backButton.SetHQButtonSprite();
        silence.BeginAnew();
        traveller.Appear();
        Globe.IsInteractive = !IsLeaving;
        if (zipper != null)
            StartRoutine(zipper.Close());
    }

    void ZoomCamera(float degrees, float seconds)
    {
        var camera = _mapCameras[0];
        Tween.Of(camera, () => camera.FieldOfView, now => camera.FieldOfView = now, degrees, seconds);
    }
}
