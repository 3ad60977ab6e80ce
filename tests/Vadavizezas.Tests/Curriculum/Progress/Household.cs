using Corvanta.Backend;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.Managers.Profile;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Vadavizezas.Tests.Curriculum;

/// <summary>One child, a real back end and two tablets that are switched on in turn.</summary>
sealed class Household : TimeProvider, IDisposable
{
    readonly ScratchFolder folder = new();
    readonly LocalServer server;
    DateTime now = new(2027, 1, 4, 10, 0, 0);

    public Household()
    {
        var options = new ServerOptions(Path.Combine(folder.Path, "server")) { PasswordIterations = 10, Time = this };
        server = Task.Run(() => LocalServer.StartAsync(options)).Result;
        var (email, password) = ("", "");
        using (var first = SwitchOn('A'))
        {
            first.Start();
            first.Show.Finish(TrialFamily.SignUp(4));
            (email, password) = (Tablet.Family.UserData.Username!, Tablet.Family.UserData.Password!);
        }
        using var second = SwitchOn('B');
        second.Start();
        Assert.True(
            second.Show.Finish(ModuleRegistry.Instance.GetModule<IProfileManager>().Login(email, password)).Status
        );
    }

    /// <summary>By how much the clock of tablet B is wrong.</summary>
    public TimeSpan ClockError { get; set; }

    public override DateTimeOffset GetUtcNow() => now.ToUniversalTime();

    public Tablet SwitchOn(char name)
    {
        now += TimeSpan.FromMinutes(10);
        return new(Path.Combine(folder.Path, $"{name}"), server.Address, name == 'B' ? now + ClockError : now);
    }

    public void Dispose()
    {
        Task.Run(() => server.DisposeAsync().AsTask()).Wait();
        folder.Dispose();
    }
}

/// <summary>One sitting at a tablet, with the calls in the order in which the game makes them.</summary>
sealed class Tablet : IDisposable
{
    public Tablet(string folder, Uri server, DateTime time)
    {
        Show = new(Repertoire.Of(typeof(StartUp).Assembly), folder, startsAt: time);
        Show.Write("Letter Doors", () => { });
        Show.Write("Letter Doors Space", () => { });
        GameSettings.Current = new() { Server = server.ToString() };
        Wire = Wire.Lay();
    }

    public static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    public Rehearsal Show { get; }

    public Wire Wire { get; }

    /// <summary>In the pouch and at home.</summary>
    public static int Bots => Store.Load<PouchData>().Count + Store.Load<CollectedScatterbotsData>().Count;

    public void Start() => Show.Finish(StartUp.Services());

    public void Enter()
    {
        Start();
        Show.Finish(ProfileSystem.GetChildProfiles());
        Store.ClearCache();
        DataSystem.SetUserData("", "", Family.UserData.AllChildProfiles[0].profID, "US", "Robin");
        var wentOn = false;
        Show.Finish(Store.SyncLocalDataWithServer(() => wentOn = true));
        Assert.True(wentOn);
        Show.Finish(DataSystem.InitializePlatformFlowData());
    }

    /// <summary>Completes games, rescues a bot for each, and perhaps brings them home, in the frame of the last one.</summary>
    public void Play(int games, bool goesHome = false)
    {
        for (var game = 0; game < games; game++)
        {
            Show.Step();
            var name = DataSystem.GetGamesToPlay().games[0].Game;
            DataSystem.OnGamePlayed(name, isPuzzleBot: false);
            DataSystem.SetGameCompleted(name);
            PouchData.Rescue(ScatterbotType.Round);
        }
        if (goesHome)
            PouchData.CarryHome();
        Show.Finish(Store.PostProgressionDataToServer());
    }

    public void Dispose()
    {
        Show.Play(1);
        Show.Dispose();
    }
}
