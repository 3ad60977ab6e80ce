namespace Corvanta.Zadarid;

/// <summary>Bunny Island has no screen of its own: whoever lands there is in the bunnies' garden, and whoever leaves that is off the island.</summary>
[Scene("WorldBunnyIsland")]
[NeedsClassicChild]
public sealed class WorldBunnyIsland : Storyboard, ITimeOutHost
{
    const string Garden = "GameDaderIravi";
    const string MapRoom = Data.Headquarters;

    /// <summary>The garden shows how Pellix and the child land.</summary>
    public static bool SHOW_LANDING_AFTER_OUT_OF_FUEL
    {
        get => Theatre.Keep<Landing>().IsShown;
        set => Theatre.Keep<Landing>().IsShown = value;
    }

    // Night falls where a child stays.
    bool ITimeOutHost.TimeOutCanBeShown => false;

    protected override void Cast() => Object.Add(new Intermission());

    protected override Story Play()
    {
        var isLeaving = Constants.LAUNCH_WORLD_SCREEN && Constants.CURRENT_GAME_SCENE == Garden;
        Constants.LAUNCH_WORLD_SCREEN = false;
        if (isLeaving)
            Constants.CURRENT_GAME_SCENE = "";
        else
        {
            Constants.CURRENT_SELECTED_WORLD = GameConstantsTrainer.COUNTRY_ORDER.ToList().IndexOf("BunnyIsland");
            Constants.CURRENT_GAME_SCENE = Garden;
            DataSystem.SetCurrentGameData(Garden);
            SHOW_LANDING_AFTER_OUT_OF_FUEL = true;
        }
        yield return Wait.Frame;
        Intermission.GoOnTo(isLeaving ? MapRoom : Garden);
    }

    sealed class Landing
    {
        public bool IsShown { get; set; }
    }
}
