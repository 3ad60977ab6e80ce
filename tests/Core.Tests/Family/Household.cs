namespace Corvanta.Core.Tests;

/// <summary>The game's services, started without a server, and a family that logs in to them.</summary>
static class Household
{
    public const string Password = "marigold";
    public const string Session = "5e55101d";

    public static IUserDataService Login => Module<IUserDataService>();

    public static string UserFile => Path.Combine(Folders.Data, "LocalStorage", "UserData.json");

    public static T Module<T>() => ModuleRegistry.Instance.GetModule<T>();

    public static Rehearsal Start(string? stateFolder = null)
    {
        var show = new Rehearsal(stateFolder: stateFolder);
        Assert.Equal(ExitCode.Success, show.Finish(StartUp.Services()));
        if (Login.IsLoggedIn)
            Login.LoadSessionInfo();
        return show;
    }

    /// <summary>Each child's id is its name.</summary>
    public static void LogIn(params string[] children)
    {
        var account = new User { name = "Maya", password = Password };
        Login.OnUserLogin(
            "maya@example.org",
            Password,
            null,
            new()
            {
                uid = "u1",
                session_id = Session,
                user = account,
            }
        );
        List(children);
        Login.LoadSessionInfo();
    }

    public static void List(params string[] children) =>
        Login.OnChildDataFetched(
            new()
            {
                numberofProfiles =
                [
                    .. children.Select(child => new ChildProfileData
                    {
                        profID = child,
                        name = child,
                        CurrentPlatform = $"half of {child}",
                    }),
                ],
            }
        );
}
