using Corvanta.ServerSystem;

namespace Corvanta.Core;

/// <summary>
/// Numbers of a child that only rise, but for the grade: after the last one it begins anew. Until the server has heard of
/// it the device remembers it, so that no older list of children takes it back, and tells it again with every list that
/// comes.
/// </summary>
public static class ChildProgress
{
    public const int GradeAfterTheLast = 2;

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
        {
            var (_, get, set) = Array.Find(members, each => each.Member == member);
            if (value < get(child))
                Settings.SetInt(Summit(member, childId), get(child));
            set(child, value);
        }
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

    /// <summary>Brings a child that the server has just sent to where it really is.</summary>
    internal static void Catch(ChildProfileData child)
    {
        foreach (var (member, get, set) in members)
            if (Settings.GetInt(Key(member, child.profID)) is > 0 and var owed)
                if (owed > get(child) || HasBegunAnew(member, child.profID, from: get(child)))
                {
                    set(child, owed);
                    Tell(child.profID, member, owed).Forget();
                }
                else
                    Settle(member, child.profID);
    }

    static string Key(string member, string childId) => $"Untold_{member}_{childId}";

    // From where the child has begun anew without the server's knowing.
    static string Summit(string member, string childId) => $"UntoldSummit_{member}_{childId}";

    static bool HasBegunAnew(string member, string childId, int from) =>
        Settings.GetInt(Summit(member, childId)) is > 0 and var summit && from >= summit;

    static void Settle(string member, string childId)
    {
        Settings.Delete(Key(member, childId));
        Settings.Delete(Summit(member, childId));
    }

    static async Task Tell(string childId, string member, int value)
    {
        // The server takes back no grade unless the child begins anew.
        if (value > GradeAfterTheLast && Settings.Has(Summit(member, childId)))
            if (!await Post(childId, member, GradeAfterTheLast))
                return;
        if (await Post(childId, member, value) && Settings.GetInt(Key(member, childId)) == value)
            Settle(member, childId);
    }

    static async Task<bool> Post(string childId, string member, int value)
    {
        var path =
            member == nameof(ChildProfileData.level) ? ServerAPI.UpdateCurrentLevelData : ServerAPI.editChildProfile;
        var answer = await ProfileHandlingBackendMethods.PostInSession(path, ("profID", childId), (member, $"{value}"));
        return answer.Succeeded;
    }
}
