using Corvanta.Backend;

namespace Corvanta.App;

/// <summary>The back end that answers while no server is named. It stops when the theatre closes.</summary>
sealed class BackEndInside : IDisposable
{
    readonly ServerOptions options = new(Folders.BackEnd)
    {
        Time = Clock.Provider,
        ContentFolder = ContentFolder.Packed,
        PackageSources = ContentFolder.Root,
        Log = line => Log.Info($"Back end: {line}"),
    };
    LocalServer? server;

    /// <summary>On a worker.</summary>
    /// <param name="isThrownAway">No account will outlast the run, so no time is spent on guarding passwords.</param>
    public async Task<Uri> Start(bool isThrownAway)
    {
        server = await LocalServer.StartAsync(isThrownAway ? options with { PasswordIterations = 10 } : options);
        return server.Address;
    }

    /// <inheritdoc cref="StartUp.ForgetInside"/>
    public void Forget(string[] leavers) => LocalServer.Forget(options, leavers);

    public void Dispose() => server?.DisposeAsync().AsTask().Wait();
}
