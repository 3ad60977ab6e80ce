using Corvanta.LoadingScreens;

namespace Corvanta.MapRoom;

// Countries, worlds, and the way there.
public sealed partial class MapRoomHandler
{
    WorldController? openWorld;

    /// <summary>The country where the child is by its record.</summary>
    GlobeLocation Current => field ??= FindCurrent();

    /// <summary>A finger has chosen a country. False if it is not the time for it.</summary>
    internal bool SelectCountry(GlobeLocation country, bool fast = false)
    {
        if (!IsOpenToTaps)
            return false;
        SFXPlayer.Play("Tap");
        Report(AnalyticsSystemEventsConstantOrigins.MapRoomLocationVisited);
        if (country.IsWithoutMap)
            SelectWorld(country, country.LocationName);
        else
            StartRoutine(ZoomInto(country, fast));
        return true;
    }

    void SelectNearest(Vector2 pixel)
    {
        var near = dots.Where(dot => dot.IsUp)
            .MinBy(dot => Vector2.Distance(_mapCameras[0].ToScreen(dot.Object.Position), pixel));
        if (near != null)
            SelectCountry(near.Location);
    }

    /// <summary>A finger has chosen a world: off goes Pellix.</summary>
    internal void SelectWorld(GlobeLocation country, string world)
    {
        if (IsLeaving)
            return;
        IsLeaving = true;
        Log.Info($"On internal Dot selected : world - {country.LocationName} : location - {world}");
        WorldSceneLoader.PrepareFor(world);
        StartRoutine(FlyTo(country, world));
    }

    internal void LoadWorld(string? world = null)
    {
        Object.Add(Cue.End());
        (Constants.LAUNCH_WORLD_SCREEN, Constants.LAUNCH_ONLY_PROFILE_SELECTION) = (true, false);
        Object.Need<WorldSceneLoader>().LoadWorld(world);
    }

    internal static void GoToRevoVer()
    {
        DataSystem.SetCurrentGameData("GameRevoVer");
        LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade("GameRevoVerMenu", LoadSceneWithCanvasFading.BLUE);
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

    Story ZoomInto(GlobeLocation country, bool fast)
    {
        Globe.IsInteractive = false;
        var turning = Globe.Show(country.Place, fast ? 0.1f : 0.7f);
        if (country.LocationName == GlobeLocationData.Underground && zipper != null)
            yield return Wait.For(zipper.Open());
        yield return turning;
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
        backButton.SetBackButtonSprite();
        traveller.Disappear();
        ZoomCamera(NearFieldOfView, 0.8f);
        Mask.ZoomIn(fast);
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
        idleSince = Clock.Time;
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

    Story FlyTo(GlobeLocation country, string world)
    {
        destination = (country, world);
        var isFirst = FirstTime == 1;
        FirstTime = 2;
        yield return Wait.Seconds(0.8f);
        if (isFirst)
            DialoguePlayer.Say("Pellix_FirstTimeMapRoom_05");
        if (country == Current)
        {
            yield return Wait.While(() => DialoguePlayer.Instance!.IsPlaying);
            SaveAndLoadWorld();
            yield break;
        }
        yield return Mask.Close();
        Globe.IsInteractive = false;
        var way = SpherePathRenderer.Way(Current, country);
        yield return Wait.For(traveller.Travel(way, paths.Build(way)));
    }

    (GlobeLocation Country, string World) destination;

    // Half-way there: from now on the child is in the other world, whatever happens.
    void SaveAndLoadWorld()
    {
        if (destination.Country != Current)
            DataSystem.AddChildTravel(Current.LocationName, destination.Country.LocationName);
        var world = World;
        (world.Location, world.CurrentWorld) = (destination.World, destination.Country.LocationName);
        world.IsNewLocationUnlocked = false;
        Records.Save(world);
        LoadWorld();
    }

    // The names are the first to come, and the pins one after the other.
    void PutNames()
    {
        foreach (var location in Shown().Where(location => !IsClosed(location)))
            Stand(location, "Name", 0.74f, mayStand: () => !Mask.IsOpen && !IsLeaving)
                .Add(new LocationTextController(this, location));
    }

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

    LockedClouds CoverWithClouds(GlobeLocation location) => Stand(location, "Clouds").Add(new LockedClouds());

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
        mark.Add(new Standing(sphere, mayStand ?? (() => !Mask.IsOpen), risesAt));
        marks.Add(mark);
        return mark;
    }

    // What opens later than next is not on the globe yet.
    static IEnumerable<GlobeLocation> Shown() =>
        GlobeLocationData.GlobeLocations.Where(location =>
            !IsClosed(location) || DataSystem.IsNextWorldToUnlocked(location.LocationName, exact: false)
        );

    static bool IsClosed(GlobeLocation location) => DataSystem.IsLocationLocked(location.LocationName, exact: false);

    void ShowWhereTheChildIs()
    {
        paths.ShowTravels(DataSystem.Travels);
        traveller.Rest(Current);
    }

    // It comes back to the country that it left for a world.
    void ReturnToCountry()
    {
        var hasMetVedud = Settings.GetInt(Constants.VEDUD_VISITED) != 0;
        Settings.SetInt(Constants.VEDUD_VISITED, 0);
        if (!hasMetVedud && !Current.IsWithoutMap)
            SelectCountry(Current, fast: true);
    }

    static bool IsBackFromBunnies()
    {
        if (World.CurrentWorld != "BunnyIsland" || !Constants.IS_CURRENT_GAME_COMPLETED)
            return false;
        Constants.IS_CURRENT_GAME_COMPLETED = false;
        Constants.CURRENT_GAME_SCENE = "";
        return true;
    }

    static GlobeLocation FindCurrent()
    {
        var world = World;
        if (WorldLocationsDB.Find(world.CurrentWorld) is { } known)
            return known;
        (world.Location, world.CurrentWorld) = ("Australia", "AustraliaReef");
        Records.Save(world);
        return GlobeLocationData.GetGlobeLocation("Australia")!;
    }
}
