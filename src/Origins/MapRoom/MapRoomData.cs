using Zadarid.GameData.WorldData;

namespace Corvanta.MapRoom;

/// <summary>Lets a tester see the room as children do who are further on.</summary>
/// <param name="Level">The place reward that the child has reached.</param>
/// <param name="ShowNewLocationEvent">That reward has not been seen yet.</param>
/// <param name="ShowRevoVer">The word-popping game is due.</param>
public sealed record MapRoomData(int Level, bool ShowNewLocationEvent, bool ShowRevoVer)
{
    public void Apply()
    {
        Settings.SetInt($"FirstTime{DataSystem.ChildID}", 2);
        Rewards.Locations.TrySetLocationRewardLevel(Level);
        Rewards.ShouldTriggerRevoVer = ShowRevoVer;
        var records = ModuleRegistry.Instance.GetModule<IGameDataService>();
        var world = records.GetGameData<WorldData>();
        world.IsNewLocationUnlocked = ShowNewLocationEvent;
        records.Save(world);
    }
}
