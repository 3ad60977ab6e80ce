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

    static readonly Dictionary<string, Number> numbers = new()
    {
        [nameof(ChildProfileData.level)] = new(
            First: 1,
            Anew: GradeAfterTheLast,
            child => child.level,
            (child, to) => child.level = to
        ),
        [nameof(ChildProfileData.world_level)] = new(
            First: 0,
            Anew: 0,
            child => child.world_level,
            (child, to) => child.world_level = to
        ),
        [nameof(ChildProfileData.progression_level)] = new(
            First: -1,
            Anew: -1,
            child => child.progression_level,
            (child, to) => child.progression_level = to
        ),
    };

    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    /// <param name="member">The name of the number in the <see cref="ChildProfileData"/>.</param>
    /// <param name="value">Lower than the one before only if it begins anew.</param>
    public static Task Raise(string childId, string member, int value)
    {
        Note(childId, member, value, beginsAnew: Find(childId) is { } child && value < numbers[member].Of(child));
        return Tell(childId, member, value);
    }

    /// <summary>The same where the server knows it already. By now, another device may have brought the child further.</summary>
    public static void Note(string childId, string member, int value, bool beginsAnew)
    {
        var (record, number) = (RecordOf(childId), numbers[member]);
        var before = record.GetValueOrDefault(member);
        var round = before / Round + (beginsAnew ? 1 : 0);
        record[member] = Math.Max(before, round * Round + value - number.First);
        if (record[member] != before)
            ProfileSystem.SaveGameDataForKey(childId, nameof(ChildProgress), record).Forget();
        if (Find(childId) is not { } child)
            return;
        number.Set(child, number.First + record[member] % Round);
        Family.OnChildDataUpdated();
    }

    public static bool HasBegunAnew(string childId, string member) =>
        RecordOf(childId).GetValueOrDefault(member) >= Round;

    /// <summary>Brings a child whose records have just been fetched to where it really is.</summary>
    internal static void Catch(ChildProfileData child)
    {
        foreach (var (member, number) in numbers)
        {
            var (round, height) = Math.DivRem(RecordOf(child.profID).GetValueOrDefault(member), Round);
            // An earlier version noted here what the server had missed.
            var untold = $"Untold_{member}_{child.profID}";
            var (listed, reached) = (Math.Max(number.Of(child), Settings.GetInt(untold, -1)), number.First + height);
            Settings.Delete(untold);
            // Only an older game knows more than the record.
            if (listed > reached && round == 0)
                Note(child.profID, member, listed, beginsAnew: false);
            else if (listed != reached)
            {
                number.Set(child, reached);
                Tell(child.profID, member, reached, listed > reached ? number.Anew : null).Forget();
            }
        }
    }

    static ChildProfileData? Find(string childId) =>
        Family.UserData.AllChildProfiles.Find(child => child.profID == childId);

    static Dictionary<string, int> RecordOf(string childId) =>
        ProfileSystem.GetGameDataForKey<Dictionary<string, int>>(childId, nameof(ChildProgress))?.Obj ?? [];

    /// <param name="first">What lets the number fall at the server, if it is to fall.</param>
    static async Task Tell(string childId, string member, int value, int? first = null)
    {
        var path =
            member == nameof(ChildProfileData.level) ? ServerAPI.UpdateCurrentLevelData : ServerAPI.editChildProfile;
        foreach (var number in new[] { first ?? value, value }.Distinct())
            await ProfileHandlingBackendMethods.PostInSession(path, ("profID", childId), (member, $"{number}"));
    }

    /// <param name="First">What a new child has.</param>
    /// <param name="Anew">What tells the server that the number may fall.</param>
    sealed record Number(int First, int Anew, Func<ChildProfileData, int> Of, Action<ChildProfileData, int> Set);
}
