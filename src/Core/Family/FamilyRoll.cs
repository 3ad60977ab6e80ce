using Corvanta.Backend.Children;
using Corvanta.ServerSystem;
using Mirolune.ProfileSystem.SessionHandler;

namespace Corvanta.Core;

/// <summary>Brings this device and the server to the same <see cref="Roll"/>, each time that the children are listed.</summary>
static class FamilyRoll
{
    const int NotKnown = 404;

    /// <summary>
    /// The list then holds what both know. What the server does not take, such as a ninth child, stays here and is told the next
    /// time.
    /// </summary>
    public static async Task Join(GetChildProfilesResponse list, ISessionHandler session)
    {
        if (ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>() is not { } family)
            return;
        var own = family.ChildrenOf(session.UserId);
        var known = own.Concat(family.ChildrenOf(list.email)).DistinctBy(child => child.profID).ToList();
        var ids = known.ConvertAll(child => child.profID);
        var listed = list.numberofProfiles.ConvertAll(child => child.profID);
        // Whom it lacks may have left with an earlier account of this family, whose farewells are not in the list.
        var left = await Farewell.LeaversAmong(ids.Except(listed));
        var there = new Roll([.. listed], [.. list.farewells, .. left.Select(Roll.FarewellTo)]);
        var both = new Roll([.. ids], [.. Farewell.HeardBy(session.UserId)]).With(there);
        var (farewells, children) = both.NewsFor(there);
        var newcomers = known.FindAll(child => children.Contains(child.profID));
        list.farewells = [.. both.Farewells];
        list.numberofProfiles.RemoveAll(child => !both.Children.Contains(child.profID));
        Farewell.Note(session.UserId, list.numberofProfiles);
        // They are not this server's before it has taken them.
        list.numberofProfiles.AddRange(newcomers);
        foreach (var farewell in farewells)
            await Tell(ServerAPI.deleteChildProfile, session, new { farewell });
        foreach (var child in newcomers)
            // Before, the address may have been another family's.
            if (await Tell(ServerAPI.createChildProfile, session, child) == NotKnown && !own.Contains(child))
                list.numberofProfiles.Remove(child);
    }

    /// <summary>Answers the server's status.</summary>
    static async Task<int> Tell(string path, ISessionHandler session, object news)
    {
        var address = GameSettings.Current.Server + path + session.SessionId;
        var answer = await SessionWeb.SendOnce(
            new(HttpMethod.Post, address) { Body = WebBody.Json(GeneralJson.Write(news)) }
        );
        if (!answer.Succeeded)
            Log.Warning($"The server does not take what this device knows of the family. {answer}");
        return answer.Status;
    }
}
