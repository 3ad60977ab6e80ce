using Corvanta.ServerSystem;

namespace Corvanta.Core;

/// <summary>
/// Numbers of a child that only rise until they begin anew. They lie in a record of their own, which the devices and the
/// server join like all others. The server's list of children repeats them for letters and for older games, and is told
/// when it is wrong.
/// </summary>
public static class ChildProgress
{
    public const int GradeAfterTheLast = 2;

    /// <summary>Whoever begins anew counts on from the next thousand, and so is never behind.</summary>
    const int Round = 1000;

    /// <summary>First: what a new child has. Anew: what tells the server that the number may fall.</summary>
    static readonly (
        string Member,
        int First,
        int Anew,
        Func<ChildProfileData, int> Get,
        Action<ChildProfileData, int> Set
    )[] members =
    [
        (nameof(ChildProfileData.level), 1, GradeAfterTheLast, child => child.level, (child, to) => child.level = to),
        (nameof(ChildProfileData.world_level), 0, 0, child => child.world_level, (child, to) => child.world_level = to),
        (
            nameof(ChildProfileData.progression_level),
            -1,
            -1,
            child => child.progression_level,
            (child, to) => child.progression_level = to
        ),
    ];

    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    /// <param name="member">The name of the number in the <see cref="ChildProfileData"/>.</param>
    public static Task Raise(string childId, string member, int value)
    {
        Note(childId, member, value);
        return Tell(childId, member, value);
    }

    /// <summary>The same where the server knows it already.</summary>
    public static void Note(string childId, string member, int value)
    {
        var (_, first, _, get, set) = Array.Find(members, each => each.Member == member);
        var (record, child) = (
            RecordOf(childId),
            Family.UserData.AllChildProfiles.Find(each => each.profID == childId)
        );
        var before = record.GetValueOrDefault(member);
        var height = before / Round * Round + value - first;
        record[member] = child != null && value < get(child) ? height + Round : Math.Max(height, before);
        if (record[member] != before)
            ProfileSystem.SaveGameDataForKey(childId, nameof(ChildProgress), record).Forget();
        if (child == null)
            return;
        set(child, value);
        Family.OnChildDataUpdated();
    }

    /// <summary>Brings a child whose records have just been fetched to where it really is.</summary>
    internal static void Catch(ChildProfileData child)
    {
        foreach (var (member, first, anew, get, set) in members)
        {
            // Earlier versions kept here what the server had missed.
            var untold = $"Untold_{member}_{child.profID}";
            var listed = Math.Max(get(child), Settings.GetInt(untold, -1));
            Settings.Delete(untold);
            var (round, height) = Math.DivRem(RecordOf(child.profID).GetValueOrDefault(member), Round);
            if (listed > first + height && round == 0)
                Note(child.profID, member, listed);
            else if (listed != first + height)
            {
                set(child, first + height);
                Tell(child.profID, member, first + height, listed > first + height ? anew : null).Forget();
            }
        }
    }

    static Dictionary<string, int> RecordOf(string childId) =>
        ProfileSystem.GetGameDataForKey<Dictionary<string, int>>(childId, nameof(ChildProgress))?.Obj ?? [];

    static async Task Tell(string childId, string member, int value, int? first = null)
    {
        var path =
            member == nameof(ChildProfileData.level) ? ServerAPI.UpdateCurrentLevelData : ServerAPI.editChildProfile;
        foreach (var number in new[] { first ?? value, value }.Distinct())
            await ProfileHandlingBackendMethods.PostInSession(path, ("profID", childId), (member, $"{number}"));
    }
}
