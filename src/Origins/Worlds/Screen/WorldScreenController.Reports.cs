using Corvanta.Look.Worlds.Travel;

namespace Corvanta.WorldScreens.Impl;

// What the screen notes of the child's visit, and what the server hears of it.
public abstract partial class WorldScreenController
{
    string PostedKey => $"AnalyticsData_{OpenedAs}_{Constants.USER_CHILD_PROFILE_ID}_{Constants.CURRENT_LEVEL}";

    public void SetPostedPedagogyFields(bool posted) => NotePosted(PostedKey, posted);

    // Before any points are shown: whom they lead away comes back to where it is now.
    void NotePlace()
    {
        var order = GameConstantsTrainer.COUNTRY_ORDER.ToList();
        var here = order.IndexOf(WorldName, 1);
        if (here > 0)
            Constants.CURRENT_SELECTED_WORLD = here;
        Constants.NEXT_WORLD_ENABLE =
            Constants.CURRENT_SELECTED_WORLD + 1 < order.Count ? Constants.CURRENT_SELECTED_WORLD + 1 : 1;
    }

    // Before its points are shown: those may lead the child away, and in a new grade.
    void ReportWonGame()
    {
        if (!Constants.LAUNCH_WORLD_SCREEN || !Constants.IS_CURRENT_GAME_COMPLETED)
            return;
        PostAnalytics(hasStarted: true, hasCompleted: true);
        PostPedagogyFieldsIfNeed().Forget(this);
    }

    void TakeNote()
    {
        Constants.CURRENT_LEVEL = Child.level;
        DataSystem.SetCurrentGameData(GameName);
        (Constants.CORRECT_ANSWER, Constants.IS_CURRENT_GAME_COMPLETED) = (0, false);
        // The library puts this country's books first.
        GameConstantsTrainer.CURRENT_WORLD_NAME =
            MapRoom.WorldLocationsDB.GetWorldName(WorldName) ?? WorldPlaces.Of(WorldName).Name;
        WorldReports.Opened("worldscreen_started");
        PostAnalytics();
        EventMessagingBus.SendMessage(new LabeledEvent("WorldScreenSelected"), SimpleMessage.Instance);
    }

    static void ReportEnd() => WorldReports.Opened("worldscreen_ended", ("duration", DataSystem.GetActivityDuration()));

    void PostAnalytics(bool hasStarted = false, bool hasCompleted = false)
    {
        hasCompleted |= HasCompletedGame;
        if (hasStarted)
            Settings.SetInt("CurrentGameStarted", 1);
        hasStarted |= hasCompleted || Settings.GetInt("CurrentGameStarted") == 1;
        ProfileHandlingBackendMethods
            .PostUserAnalyticsToServer(
                ("LoggedIn", "1"),
                ("ProfileCreated", "1"),
                ("CurrentGrade", $"{Constants.CURRENT_LEVEL}"),
                ("CurrentGame", GameName),
                ("CurrentGameStarted", hasStarted ? "1" : "0"),
                ("CurrentGameCompleted", hasCompleted ? "1" : "0")
            )
            .Forget(this);
    }

    async Task PostPedagogyFieldsIfNeed()
    {
        // The child may have risen a grade by the time the server answers.
        var key = PostedKey;
        if (WorldName != "Mexico" && Settings.GetText(key) is "" or "0")
            NotePosted(key, await Pedagogy.PostPedagogyFieldsAfterLevelEnd());
    }

    static void NotePosted(string key, bool posted) => Settings.SetText(key, posted ? "1" : "0");
}
