using Corvanta.ServerSystem;

namespace Corvanta.Core;

/// <summary>
/// Numbers of a child that only rise. Until the server has heard of a rise the device remembers it, so that no older
/// list of children takes it back, and tells it again with every list that comes.
/// </summary>
public static class ChildProgress
{
    static readonly (string Member, Func<ChildProfileData, int> Get, Action<ChildProfileData, int> Set)[] members =
    [
        (nameof(ChildProfileData.level), child => child.level, (child, level) => child.level = level),
        (nameof(ChildProfileData.world_level), child => child.world_level, (child, level) => child.world_level = level),
    ];

    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    /// <param name="member">The name of the number in the <see cref="ChildProfileData"/>.</param>
    public static Task Raise(string childId, string member, int value)
    {
        Settings.SetInt(Key(member, childId), value);
        if (Family.UserData.AllChildProfiles.Find(child => child.profID == childId) is { } child)
            Array.Find(members, each => each.Member == member).Set(child, value);
        Family.OnChildDataUpdated();
        return Tell(childId, member, value);
    }

    /// <summary>What a silent server has missed it hears as soon as the child plays again, before it takes up another device.</summary>
    public static void TellAgain(string childId)
    {
        foreach (var (member, _, _) in members)
            if (Settings.GetInt(Key(member, childId)) is > 0 and var owed)
                Tell(childId, member, owed).Forget();
    }

    /// <summary>Lifts a child that the server has just sent to where it really is.</summary>
    internal static void Catch(ChildProfileData child)
    {
        foreach (var (member, get, set) in members)
            if (Settings.GetInt(Key(member, child.profID)) is > 0 and var owed)
                if (owed > get(child))
                {
                    set(child, owed);
                    Tell(child.profID, member, owed).Forget();
                }
                else
                    Settings.Delete(Key(member, child.profID));
    }

    static string Key(string member, string childId) => $"Untold_{member}_{childId}";

    static async Task Tell(string childId, string member, int value)
    {
        var path =
            member == nameof(ChildProfileData.level) ? ServerAPI.UpdateCurrentLevelData : ServerAPI.editChildProfile;
        var answer = await ProfileHandlingBackendMethods.PostInSession(path, ("profID", childId), (member, $"{value}"));
        if (answer.Succeeded && Settings.GetInt(Key(member, childId)) == value)
            Settings.Delete(Key(member, childId));
    }
}
