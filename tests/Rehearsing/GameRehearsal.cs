using System.Reflection;
using Corvanta.Backend;

namespace Corvanta.Rehearsing;

/// <summary>
/// A <see cref="Rehearsal"/> of the real game with a real back end, and with the scenes of every project that the
/// tests refer to: <c>using var game = GameRehearsal.Started();</c>.
/// </summary>
public sealed class GameRehearsal : IDisposable
{
    static readonly Assembly[] projects =
    [
        .. Directory
            .GetFiles(AppContext.BaseDirectory, "Corvanta.*.dll")
            .Select(file => Path.GetFileNameWithoutExtension(file))
            .Where(name => !name.EndsWith(".Tests") && !name.StartsWith("Corvanta.Stage") && name != "Corvanta.Backend")
            .Select(Assembly.Load),
    ];

    // A child that touches nothing would be waited for minutes.
    const float PaceForPassiveChild = 0.2f;

    readonly ScratchFolder folder;
    int seed;
    LocalServer? server;
    bool isClosed;

    /// <summary>Nothing is started yet: there is time to damage a file, or to set <see cref="Web.Carrier"/>.</summary>
    /// <param name="found">What another run has left, in place of an empty folder. It is deleted at the end.</param>
    /// <param name="seed">As the rehearsal's.</param>
    public GameRehearsal(DateTime? startsAt = null, ScratchFolder? found = null, int seed = 1)
    {
        this.seed = seed;
        folder = found ?? new();
        Show = OpenTheatre(startsAt);
        BackEnd = new ServerOptions(Folders.BackEnd)
        {
            PasswordIterations = 10,
            ContentFolder = ContentFolder.Packed,
            PackageSources = ContentFolder.Root,
        };
    }

    /// <summary>For whoever attends all that a test project plays, set before its first test: a theatre has opened.</summary>
    public static Action? Opening { get; set; }

    /// <summary>Another one after each <see cref="Restart"/>.</summary>
    public Rehearsal Show { get; private set; }

    /// <summary>What the back end is started with; it knows the outbox.</summary>
    public ServerOptions BackEnd { get; set; }

    /// <summary>Waits as long as at home for whoever touches nothing, too.</summary>
    public bool IsUnhurried { get; set; }

    /// <summary>With all services registered and no scene open.</summary>
    public static GameRehearsal Started() => new GameRehearsal().Start();

    /// <summary>Started, with a parent logged in who has children of these ages. The first of them is selected.</summary>
    public static GameRehearsal WithFamily(params int[] ages)
    {
        var game = Started();
        game.Show.Finish(TrialFamily.SignUp(ages is [] ? [TrialFamily.Age] : ages));
        return game;
    }

    /// <summary>Starts the services and opens no scene.</summary>
    public GameRehearsal Start()
    {
        Show.Finish(StartUp.Services());
        return this;
    }

    /// <summary>Starts as a family does, and answers the name of the screen on which the curtain has opened.</summary>
    public string PlayToFirstScreen()
    {
        Show.Open(Bootstrapper.SceneName);
        Show.PlayUntil(() => FrontCurtain.IsOpen);
        return Scenes.Active.Name;
    }

    /// <summary>Opens a scene by itself, with whatever its storyboard says it needs, and plays its first frame.</summary>
    public Scene Open(string sceneName)
    {
        Show.Finish(Scenes.Prepare(sceneName));
        return Show.Open(sceneName);
    }

    /// <summary>Closes game and back end, and opens the theatre again on the same folder, with nothing started.</summary>
    public GameRehearsal Restart(TimeSpan? later = null)
    {
        var then = Clock.Now + (later ?? TimeSpan.FromMinutes(1));
        CloseTheatre();
        // No two days begin alike.
        seed++;
        Show = OpenTheatre(then);
        return this;
    }

    /// <summary>Cuts the power, and answers the game on what had reached the disk, with nothing started.</summary>
    public GameRehearsal PullPlug()
    {
        var (disk, then) = (PulledPlug.Pull(), Clock.Now.AddMinutes(1));
        Dispose();
        return new GameRehearsal(then, disk);
    }

    public void Dispose()
    {
        // What went wrong while it closed for the first time is what there is to tell.
        if (isClosed)
            return;
        isClosed = true;
        using (folder)
            CloseTheatre();
    }

    Rehearsal OpenTheatre(DateTime? startsAt)
    {
        var show = new Rehearsal(Repertoire.Of(projects), folder.Path, seed, startsAt);
        Theatre.Current.On(
            FrameStage.Input,
            () => Patience.Pace = PretendChild.IsPassive && !IsUnhurried ? PaceForPassiveChild : 1
        );
        Opening?.Invoke();
        var time = Clock.Provider;
        StartUp.BackEndInside = async () =>
            (server = await LocalServer.StartAsync(BackEnd with { Time = time })).Address;
        StartUp.ForgetInside = leavers => LocalServer.Forget(BackEnd, leavers);
        return show;
    }

    void CloseTheatre()
    {
        try
        {
            Show.Dispose();
        }
        finally
        {
            server?.DisposeAsync().AsTask().Wait();
            server = null;
        }
    }
}
