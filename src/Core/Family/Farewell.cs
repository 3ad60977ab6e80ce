using Corvanta.Backend.Children;
using Corvanta.ServerSystem;

namespace Corvanta.Core;

/// <summary>
/// Sees to it that whoever was deleted stays deleted, on the server and here, also if the window is closed in that moment.
/// </summary>
public static class Farewell
{
    /// <summary>The entry of the protected store with the family whose account is being deleted.</summary>
    const string LeavingFamily = nameof(LeavingFamily);

    /// <summary>The stored setting of a farewell to a child, with the farewell after it: who has heard it.</summary>
    const string LeftChild = nameof(LeftChild);

    /// <summary>The stored setting of a parent or child whom a server has listed, with the id after it: the latest one.</summary>
    const string ListedAt = nameof(ListedAt);

    const int WrongPassword = 401;
    const int NoSession = 403;
    const int NotKnown = 404;

    /// <summary>A server that does not know the family any more has then deleted it, and not lost it.</summary>
    public static bool IsUnderWay => Leaving?.Ids.Contains(Family.UserId) == true;

    static UserData Family => ModuleRegistry.Instance.GetModule<IUserDataService>().UserData;

    static Leaver? Leaving =>
        ProtectedStore.Has(LeavingFamily) ? GeneralJson.Read<Leaver>(ProtectedStore.GetText(LeavingFamily)) : null;

    /// <summary>
    /// Has the server delete the family that is logged in. On the next way to the first screen it is taken off this device:
    /// after the logout, or at the next start if the window was closed before the server has answered.
    /// </summary>
    public static async Task<WebAnswer> ToFamily()
    {
        var leaver = Begin(Family.Password);
        var answer = await ProfileHandlingBackendMethods.PostInSession(
            ServerAPI.DeleteAccount,
            ("email", leaver.Email)
        );
        // Only its answer was lost, or another device was first: nobody is left to be deleted.
        if (answer.Status is 0 or NoSession && await LogIn(leaver) is ServerErrorResponse { ResponseCode: NotKnown })
            return answer with { Error = null };
        if (!answer.Succeeded)
            ProtectedStore.Delete(LeavingFamily);
        return answer;
    }

    /// <summary>On the way to the first screen.</summary>
    public static async Task Finish()
    {
        // This device has only heard of it, and the server may have been put back since.
        if (Leaving is { Password: "" } heard && await LeaversAmong([heard.Ids[0]]) is [])
            ProtectedStore.Delete(LeavingFamily);
        if (Leaving is not { } leaver)
        {
            AskWhoHasLeft().Forget();
            return;
        }
        if (IsUnderWay)
            ProfileHandlingBackendMethods.ForgetLogin();
        TellServer(leaver, hasAllGone: await Traces.Delete([leaver.Email, .. leaver.Ids])).Forget();
    }

    /// <summary>Somebody has logged in. If it is a family of which the server has not heard yet that it left, it stays.</summary>
    internal static void CallOff()
    {
        if (IsUnderWay)
            ProtectedStore.Delete(LeavingFamily);
    }

    /// <summary>Keeps one to a child of the family that is logged in.</summary>
    internal static void Keep(string farewell) => Settings.SetText(LeftChild + farewell, Hearer(Family.UserId));

    /// <summary>Those that this device has heard of a family's children.</summary>
    internal static IEnumerable<string> HeardBy(string parentId) => Noted(LeftChild, Hearer(parentId));

    /// <summary>
    /// This server has listed them. Whoever was listed by another one since, or where none was named, is none of its business: it may
    /// have begun as a copy of their folder.
    /// </summary>
    internal static void Note(string parentId, IEnumerable<ChildProfileData> children)
    {
        foreach (var id in children.Select(child => child.profID).Append(parentId))
            Settings.SetText(ListedAt + id, GameSettings.Current.NamedServer);
    }

    /// <summary>Keeps them, and nothing else of those who have left.</summary>
    internal static void Hear(List<string> farewells)
    {
        farewells.ForEach(Keep);
        Traces.Delete([.. Listed.Where(id => farewells.Contains(Roll.FarewellTo(id)))]).Forget();
    }

    /// <param name="password">None if the server is not to be told.</param>
    static Leaver Begin(string password)
    {
        var children = Family.AllChildProfiles.Select(child => child.profID);
        var leaver = new Leaver(
            Family.Username,
            password,
            GameSettings.Current.NamedServer,
            [Family.UserId, .. children.Union(Traces.ChildrenOf(Family.UserId))]
        );
        ProtectedStore.SetText(LeavingFamily, GeneralJson.Write(leaver));
        return leaver;
    }

    // They may have been deleted on another device while their family was logged out here, or with all of it.
    static async Task AskWhoHasLeft()
    {
        var left = await LeaversAmong(Listed.Append(Family.UserId));
        // With a parent would go whoever of the children has stayed at home.
        var families = ModuleRegistry.Instance.GetModule<IUserDataService>();
        left = Array.FindAll(
            left,
            id =>
                !families.ChildrenOf(id).Select(child => child.profID).Union(Traces.ChildrenOf(id)).Except(Listed).Any()
        );
        // Whoever is at play is not disturbed: it goes on the next way to the first screen.
        if (left.Contains(Family.UserId))
            Begin(password: "");
        else
            await Traces.Delete([.. left.Except(Family.AllChildProfiles.Select(child => child.profID))]);
    }

    /// <summary>Earlier versions have noted nothing.</summary>
    internal static bool HasNoted(string id) => Settings.Has(ListedAt + id);

    static IEnumerable<string> Listed => Noted(ListedAt, GameSettings.Current.NamedServer);

    // Where a child was deleted, it was deleted there alone: at the server that the device joins later, it may have gone on.
    static string Hearer(string parentId) => $"{parentId}, {GameSettings.Current.NamedServer}";

    static IEnumerable<string> Noted(string mark, string note) =>
        Settings
            .Keys.Where(key => key.StartsWith(mark) && Settings.GetText(key) == note)
            .Select(key => key[mark.Length..]);

    /// <summary>Those whom the server knows to have been deleted, of whatever family.</summary>
    internal static async Task<string[]> LeaversAmong(IEnumerable<string> ids)
    {
        var known = ids.ToLookup(Roll.FarewellTo);
        if (known.Count == 0)
            return [];
        var body = WebBody.Form(("known", string.Join(',', known.Select(one => one.Key))));
        var answer = await Web.Post(GameSettings.Current.Server + ServerAPI.Farewells, body);
        // On the way there may be somebody's login page, which repeats what was sent.
        return answer.Text.StartsWith("{\"farewells\":")
            ? [.. known.Where(one => answer.Text.Contains($"\"{one.Key}\"")).SelectMany(one => one)]
            : [];
    }

    // If it was out of reach, it has not heard yet, and may be so for days.
    static async Task TellServer(Leaver leaver, bool hasAllGone)
    {
        if (leaver.Server != GameSettings.Current.NamedServer)
            return;
        var response = await LogIn(leaver);
        // A password that was lost here, or has changed elsewhere, cannot be told.
        var isDone =
            response is ServerErrorResponse { ResponseCode: NotKnown or WrongPassword } || leaver.Password == "";
        if (response is LoginApiResponse { session_id: var session })
        {
            var address = $"{GameSettings.Current.Server}{ServerAPI.DeleteAccount}?session_id={session}";
            var body = WebBody.Form(("email", leaver.Email));
            isDone = (await SessionWeb.SendOnce(new(HttpMethod.Post, address) { Body = body })).Succeeded;
        }
        // What could not go from here goes at the next start.
        if (isDone && hasAllGone)
            ProtectedStore.Delete(LeavingFamily);
    }

    static Task<IServerApiResponse> LogIn(Leaver leaver) =>
        ProfileSystem.AskForSession(new CorvantaLoginApiRequest(leaver.Ids[0], leaver.Password));

    /// <param name="Ids">The parent's comes first.</param>
    sealed record Leaver(string Email, string Password, string Server, string[] Ids);
}
