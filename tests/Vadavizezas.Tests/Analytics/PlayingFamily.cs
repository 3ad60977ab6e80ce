namespace Corvanta.Vadavizezas.Tests.Analytics;

/// <summary>A family with children of four and six, of whom the first is playing in the newer half.</summary>
public abstract class PlayingFamily : IDisposable
{
    protected PlayingFamily()
    {
        Wire = Wire.Lay();
        Game.Start().Show.Finish(TrialFamily.SignUp(4, 6));
        Choose(0);
    }

    protected static UserData Family => ModuleRegistry.Instance.GetModule<IUserDataService>().UserData;

    protected GameRehearsal Game { get; } = new();

    protected Wire Wire { get; }

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static string IdOf(int child) => Family.AllChildProfiles[child].profID;

    protected static void Choose(int child) =>
        DataSystem.SetUserData(
            SessionWeb.Query,
            Family.Username,
            IdOf(child),
            "US",
            Family.AllChildProfiles[child].name
        );
}
