namespace Corvanta.MapRoom;

// From the tap on a world to that world.
public sealed partial class MapRoomHandler
{
    (GlobeLocation Country, string World) destination;

    /// <summary>The country where the child is by its record.</summary>
    GlobeLocation Current => field ??= FindCurrent();

    /// <summary>A finger has chosen a world: off goes Pellix.</summary>
    public void SelectWorld(GlobeLocation country, string world)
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
        // What was played before was played elsewhere.
        (Constants.CURRENT_GAME_SCENE, Constants.IS_CURRENT_GAME_COMPLETED, Constants.CORRECT_ANSWER) = ("", false, 0);
        (Constants.LAUNCH_WORLD_SCREEN, Constants.LAUNCH_ONLY_PROFILE_SELECTION) = (true, false);
        WorldSceneLoader.LoadWorld(world);
    }

    internal static void GoToRevoVer()
    {
        DataSystem.SetCurrentGameData("GameRevoVer");
        LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade("GameRevoVerMenu", LoadSceneWithCanvasFading.BLUE);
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
        }
        else
        {
            yield return Mask.Close();
            Globe.IsInteractive = false;
            var way = SpherePathRenderer.Way(Current, country);
            yield return Wait.For(traveller.Travel(way, paths.Build(way)));
        }
    }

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
        (world.Location, world.CurrentWorld) = ("AustraliaReef", "Australia");
        Records.Save(world);
        return GlobeLocationData.GetGlobeLocation("Australia")!;
    }
}
