using System.Net.Sockets;
using System.Runtime.InteropServices;
using Microsoft.Data.Sqlite;

namespace Corvanta.Backend;

/// <summary>The back end alone, until it is told to stop; or its packer, for the build.</summary>
static class Program
{
    const string Usage = """
        Usage: --urls http://HOST:PORT[;...] --data DIR [--content DIR] [--sources DIR] [--sign-ups N]
           or: --data DIR --backup FILE
           or: --pack SOURCES --into CONTENT
        """;

    static async Task<int> Main(string[] arguments)
    {
        switch (arguments)
        {
            case ["--pack", var sources, "--into", var content]:
                ContentHost.Packer.Pack(sources, content);
                return 0;
            case ["--data", var data, "--backup", var copy]:
                return BackUp(new ServerOptions(data).DatabaseFile, copy);
            default:
                return await Serve(arguments);
        }
    }

    static int BackUp(string database, string copy)
    {
        try
        {
            if (!File.Exists(database))
                throw new FileNotFoundException($"There is no {database}.");
            if (Storage.Database.Copy(database, copy) is not { } fault)
                return 0;
            Console.Error.WriteLine($"The database is damaged, and {copy} is as it was. {fault}");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or SqliteException)
        {
            Console.Error.WriteLine($"The database cannot be copied. {fault.Message}");
        }
        return 1;
    }

    static async Task<int> Serve(string[] arguments)
    {
        var words = arguments.Chunk(2).ToLookup(pair => pair[0], pair => pair.ElementAtOrDefault(1));
        if (
            words.Any(word =>
                word.Key is not ("--urls" or "--data" or "--content" or "--sources" or "--sign-ups")
                || word.Contains(null)
            )
            || words["--urls"].LastOrDefault() is not { } urls
            || !urls.Split(';').All(url => url.StartsWith("http://"))
            || words["--data"].LastOrDefault() is not { } dataFolder
            || !int.TryParse(words["--sign-ups"].LastOrDefault() ?? $"{ServerOptions.UsualSignUps}", out var signUps)
        )
        {
            Console.Error.WriteLine(Usage);
            return 2;
        }

        // Keys come from the environment because every user of a machine can read a command line.
        var options = new ServerOptions(dataFolder)
        {
            ContentFolder = words["--content"].LastOrDefault(),
            PackageSources = words["--sources"].LastOrDefault(),
            SignUpsInAnHour = signUps,
            Reserve = 100 << 20,
            AnalyticsKey = Environment.GetEnvironmentVariable("CORVANTA_ANALYTICS_KEY"),
            AlertCredential = Environment.GetEnvironmentVariable("CORVANTA_ALERT_CREDENTIAL"),
            Log = Say,
        };
        try
        {
            await using var server = await LocalServer.ListenAsync(options, urls.Split(';'));
            CheckDatabase(server);
            await UntilStopped();
            return 0;
        }
        catch (Exception fault) when (IsBadAddress(fault))
        {
            Console.Error.WriteLine($"Cannot listen on {urls}: {fault.Message}");
            return 1;
        }
    }

    // What is wrong with it, it says itself. A full disk keeps nobody from reading.
    static void CheckDatabase(LocalServer server)
    {
        try
        {
            server.Database.Check();
        }
        catch (Exception fault)
        {
            Say($"The database cannot be checked. {fault.Message}");
        }
    }

    // The log may lie on a full disk, and must not take the answers down with it.
    static void Say(string line)
    {
        try
        {
            Console.WriteLine($"{DateTime.UtcNow:u} {line}");
        }
        catch (IOException) { }
    }

    static bool IsBadAddress(Exception fault) =>
        fault is IOException or SocketException or FormatException or ArgumentException or InvalidOperationException;

    static async Task UntilStopped()
    {
        var stopped = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
        await stopped.Task;

        void Stop(PosixSignalContext signal)
        {
            signal.Cancel = true;
            stopped.TrySetResult();
        }
    }
}
