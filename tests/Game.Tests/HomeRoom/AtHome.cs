using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.Look;
using Corvanta.MissionArea;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Game.Tests;

/// <summary>A child who is about to come into the home room, and an ear for all that moves Robin's mouth.</summary>
sealed class AtHome : IDisposable
{
    Actor[] robins = [];

    /// <summary>Rurizu stays away unless a test asks for it.</summary>
    public AtHome(string moment = "2027-03-05T10:00")
    {
        Game = new GameRehearsal(DateTime.Parse(moment));
        GetReady();
    }

    public GameRehearsal Game { get; }

    public Rehearsal Show => Game.Show;

    /// <summary>In the order in which they began.</summary>
    public List<SoundClip> Heard { get; } = [];

    public static HomeRoomBindings Room => Find.First<HomeRoomBindings>()!;

    public static bool IsDoorThere => Room.missionAreaDoorHandler.IsMissionAreaDoorShowing();

    /// <summary>The names of the lines of Robin's table that were heard.</summary>
    public List<string> Said =>
        [
            .. Heard.SelectMany(clip =>
                SoundTable
                    .Named("PellixRobinAudioDB")
                    .Entries.Where(entry => ClipsOf(entry).Contains(clip))
                    .Select(entry => entry.Name)
            ),
        ];

    public static IEnumerable<SoundClip> ClipsOf(SoundEntry entry) =>
        entry.Takes.Select(take => take.InAccent(Accents.Current).Clip);

    public static void Tune(Func<HomeRoomSettings, HomeRoomSettings> change) =>
        HomeRoomSettings.Usual = change(HomeRoomSettings.Usual);

    /// <summary>Fills the records as a trip does on which these games were won.</summary>
    public static void Win(params string[] games)
    {
        var played = games
            .CountBy(game => game)
            .Select(each => new GamePlayedCount { Game = each.Key, PlayedCount = each.Value });
        Store.Save(new GamePlayedCountData { GamesPlayed = [.. played] });
        Array.ForEach(games, game => PouchData.Rescue(ScatterbotType.Round, game));
    }

    public void StartAgain(TimeSpan later)
    {
        Game.Restart(later);
        GetReady();
    }

    public void ComeIn()
    {
        Show.Open(HomeRoomScene.SceneName);
        WaitForTheChildsTurn();
    }

    /// <summary>Opens the room beside the mission area, as the way home does.</summary>
    public void ComeBack()
    {
        var outdoors = Scenes.CreateEmpty(MissionAreaManager.SceneName);
        Scenes.Active = outdoors;
        Scenes.All.Where(scene => scene != outdoors).ToList().ForEach(scene => Scenes.Unload(scene));
        Show.Finish(DataSystem.InitializeDummyUser());
        Show.Open(HomeRoomScene.SceneName, LoadMode.Additive);
        Scenes.Unload(outdoors);
        HomeRoomPortal.Events.Raise(nameof(HomeRoomPortal.OnTransitionToHomeRoom));
    }

    public void WaitForTheChildsTurn()
    {
        Show.PlayUntil(() => !InputController.InputAvailable);
        Show.PlayUntil(() => InputController.InputAvailable);
        Show.Step();
    }

    /// <summary>What begins before the condition holds.</summary>
    public List<SoundClip> ListenUntil(Func<bool> condition)
    {
        var before = Heard.Count;
        Show.PlayUntil(condition);
        return Heard[before..];
    }

    public void Tap(Aim aim) => new Finger(Show).Tap(aim);

    public void ZoomIn<TFeature>()
        where TFeature : HomeRoomFeature
    {
        Show.PlayUntil(() => FamilyHome.IsAtHome);
        Tap(Find.First<TFeature>()!);
        Show.Play(1.5f);
    }

    public void PressBack() => Tap(Room.backButtons.worldSpaceBackButton);

    public void BringTheDoor()
    {
        Tap(Room.robinHandler.interactable);
        WaitForTheChildsTurn();
    }

    public void Dispose() => Game.Dispose();

    void GetReady()
    {
        Show.Finish(Scenes.Prepare(HomeRoomScene.SceneName));
        Tune(settings => settings with { PercentChanceOfRurizuEvent = 0 });
        // Always the same area, so that only one is baked.
        Store.Save(new MissionAreaSettings { ForceSelectArea = true });
        Scenes.Loaded += _ =>
            robins = [.. Find.All<Actor>(includeInactive: true).Where(actor => actor.Puppet == Look.Cast.Robin.Front)];
        Theatre.Current.On(FrameStage.Settle, Listen);
    }

    void Listen()
    {
        foreach (var robin in robins)
            if (
                robin is { IsRunning: true, Voice: { IsPlaying: true, Clip: { } clip } }
                && Heard.LastOrDefault() != clip
            )
                Heard.Add(clip);
    }
}
