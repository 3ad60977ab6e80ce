namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>The games that testers play one after another, by their names, and how far they have come.</summary>
public sealed class SelectedGames
{
    public const string PREF_SELECTED_GAMES = "SelectedGames";
    public const string PREF_CURRENT_INDEX = "CurrentIndex";

    public List<string> games = [];

    public static int CurrentIndex
    {
        get => Settings.GetInt(PREF_CURRENT_INDEX);
        set => Settings.SetInt(PREF_CURRENT_INDEX, value);
    }

    /// <summary>At first, those that a child of the lowest level meets.</summary>
    public static SelectedGames Load() =>
        Settings.GetText(PREF_SELECTED_GAMES) is not "" and var stored
            ? RecordJson.Read<SelectedGames>(stored)!
            : new() { games = OEGameDataController.GetGamesInBucket(1).ConvertAll(row => row.Game) };

    public static void Forget() => Settings.SetText(PREF_SELECTED_GAMES, "");

    public void Save() => Settings.SetText(PREF_SELECTED_GAMES, RecordJson.Write(this));
}
