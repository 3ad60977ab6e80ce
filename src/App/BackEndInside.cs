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
    };
    LocalServer? server;

    /// <summary>On a worker.</summary>
    public async Task<Uri> Start() => (server = await LocalServer.StartAsync(options)).Address;

    public void Dispose() => server?.DisposeAsync().AsTask().Wait();
}
