using Corvanta.AddressablesImplementation;
using Corvanta.Bootstrap.Impl;
using Corvanta.MicPermission;
using Corvanta.ProfileToGameFlow;
using Corvanta.Zadarid;
using Mirolune.DebugToolkit.Runtime.Bootstrap;
using Mirolune.MRLogLibrary.Runtime.Bootloaders;
using Mirolune.RemoteConfig;
using Runner = Mirolune.Bootstrap.Runtime.Impl.Bootstrap;

namespace Corvanta.Core;

/// <summary>How the game starts: its steps, in order. A theatre starts only once.</summary>
public static class StartUp
{
    static readonly Template globalModules = new(
        "GlobalModules",
        made =>
        {
            made.Add(new AnalyticsSdkService());
            made.Add(new InternetManager());
            made.Add(new WakeLockHelper());
            made.Add(new StayAwake());
        }
    );

    /// <summary>Starts the back end inside the program and answers its address. Asked only if no server is named.</summary>
    public static Func<Task<Uri>>? BackEndInside
    {
        get => Theatre.Keep<State>().BackEndInside;
        set => Theatre.Keep<State>().BackEndInside = value;
    }

    /// <summary>
    /// Deletes those with these ids from the data of the back end inside the program, which rests while a server is named. It
    /// is called on a worker.
    /// </summary>
    public static Action<string[]>? ForgetInside
    {
        get => Theatre.Keep<State>().ForgetInside;
        set => Theatre.Keep<State>().ForgetInside = value;
    }

    /// <summary>Starts the services and then the app flow, which opens the first screen.</summary>
    public static async Task ToFirstScreen()
    {
        var state = Theatre.Keep<State>();
        if (state.Run == null)
        {
            RoomsAhead.Watch();
            await (state.Run = Run(new AppFlowBootloader()));
        }
        else if (await state.Run == ExitCode.Success)
            await new AppFlowBootloader().Load();
    }

    /// <summary>Starts the services and opens nothing.</summary>
    public static Task<ExitCode> Services() => Theatre.Keep<State>().Run ??= Run();

    static IBootloader[] StartupSteps() =>
        [
            new ConsoleLogProviderBootloader(),
            new GlobalModulesBootloader(globalModules),
            new ServiceRegisterBootloader(),
            new ProfileToGameFlowBootloader(),
        ];

    static IBootloader[] BuildSteps() =>
        [
            new CorvantaBootloader(() => Find.Objects()),
            new DebugToolsBootloader(DebugToolkitInterface.Template, WayToDrawing.Template),
        ];

    static async Task<ExitCode> Run(params IBootloader[] lastSteps)
    {
        ParentNotices.Listen();
        Guard.Run(static () => Files.Delete(MicPermissionHandler.LastRecording));
        AddressablesInitializer.OnAppStart();
        await Task.WhenAll(FindServer(), BuiltIn.Prepare());
        RemoteConfigFetcher.Instance.FetchAtAppStart();
        var run = new StageObject("Bootstrap").Add(new Runner(StartupSteps(), [.. BuildSteps(), .. lastSteps])).Run;
        // The runner logs its own failure.
        await Task.WhenAny(run);
        if (run is { IsCompletedSuccessfully: true, Result: ExitCode.Success })
            return ExitCode.Success;
        ParentNotices.Tell(Trouble.CannotStart);
        return ExitCode.Failure;
    }

    static async Task FindServer()
    {
        if (GameSettings.Current.Server == GameSettings.Nowhere && BackEndInside is { } start)
        {
            try
            {
                var address = await Workers.Run(start);
                GameSettings.Current = GameSettings.Current with
                {
                    Server = address.ToString(),
                    LetterFolder = Path.Combine(Folders.BackEnd, "Outbox"),
                };
            }
            catch (Exception error) when (error is not OutOfMemoryException)
            {
                Log.Warning($"The back end inside the game cannot start. {error.Message}");
                ParentNotices.Tell(Trouble.NoBackEnd);
            }
        }
        Settings.SetText(GameSettings.ServerKey, GameSettings.Current.Server);
    }

    sealed class State
    {
        public Func<Task<Uri>>? BackEndInside { get; set; }
        public Action<string[]>? ForgetInside { get; set; }
        public Task<ExitCode>? Run { get; set; }
    }
}
