using Corvanta.Backend.Hearing;
using Corvanta.Backend.Outbox;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;

namespace Corvanta.Backend;

/// <summary>The running back end. It leaves the console and its signals to the program around it.</summary>
public sealed class LocalServer : IAsyncDisposable
{
    static readonly TimeSpan TimeToFinishCalls = TimeSpan.FromSeconds(2);

    // Kestrel without a host: a host and its routing would take 9 MB more of the game's memory.
    readonly KestrelServer kestrel = new(
        Options.Create(new KestrelServerOptions { AddServerHeader = false }),
        new SocketTransportFactory(Options.Create(new SocketTransportOptions()), NullLoggerFactory.Instance),
        NullLoggerFactory.Instance
    );

    readonly Recogniser recogniser;
    readonly ITimer daily;

    LocalServer(ServerOptions options)
    {
        Database = new Database(options.DatabaseFile, options.Log);
        recogniser = new Recogniser(options.SpeechModel, options.Time, options.Log);
        Routes = new RouteTable(options, Database, recogniser).Routes;
        daily = options.Time.CreateTimer(_ => Tidy(options), null, TimeSpan.FromMinutes(1), TimeSpan.FromDays(1));
    }

    /// <summary>The base address, ending in "/", of game server, analytics server and content host alike.</summary>
    public Uri Address => new(Addresses.First());

    internal Database Database { get; }

    internal IReadOnlyList<Route> Routes { get; }

    ICollection<string> Addresses => kestrel.Features.GetRequiredFeature<IServerAddressesFeature>().Addresses;

    /// <summary>Listens on loopback, on a free port. The disk is not touched before the first call needs it.</summary>
    public static Task<LocalServer> StartAsync(ServerOptions options) => ListenAsync(options, ["http://127.0.0.1:0"]);

    internal static async Task<LocalServer> ListenAsync(ServerOptions options, string[] urls)
    {
        var server = new LocalServer(options);
        foreach (var url in urls)
            server.Addresses.Add(url);
        var dispatcher = new Dispatcher(server.Routes, options.Time, options.Log);
        await server.kestrel.StartAsync(dispatcher, CancellationToken.None).ConfigureAwait(false);
        options.Log?.Invoke($"Listening on {string.Join(' ', server.Addresses)}");
        return server;
    }

    /// <summary>
    /// Deletes families from the data of a server that does not run, since the game has named another one. Whoever leaves that
    /// one is not to lie about here.
    /// </summary>
    /// <param name="leavers">The ids of parents and children. Under the same address, another family may live here.</param>
    public static void Forget(ServerOptions options, string[] leavers)
    {
        if (!File.Exists(options.DatabaseFile))
            return;
        using var database = new Database(options.DatabaseFile, options.Log);
        database.Transact(() =>
        {
            foreach (var leaver in leavers)
            {
                database.Run($"DELETE FROM parents WHERE id = {leaver}");
                database.Run($"DELETE FROM children WHERE id = {leaver}");
            }
            database.DeleteSpare(leavers[0]);
            return true;
        });
        new Postbox(database, options).Burn(letter => leavers.Any(leaver => letter.Contains($": {leaver}\n")));
    }

    public async ValueTask DisposeAsync()
    {
        using var patience = new CancellationTokenSource(TimeToFinishCalls);
        await kestrel.StopAsync(patience.Token).ConfigureAwait(false);
        kestrel.Dispose();
        daily.Dispose();
        recogniser.Dispose();
        Database.Dispose();
    }

    internal void Tidy(ServerOptions options)
    {
        try
        {
            Database.KeepSpare();
            Database.DeleteDamaged(options.Time.GetUtcNow());
            new Postbox(Database, options).Sweep();
        }
        catch (Exception fault)
        {
            options.Log?.Invoke($"What should go cannot be tidied away. {fault.Message}");
        }
    }
}
