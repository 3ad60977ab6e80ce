using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Corvanta.Backend.Tests;

/// <summary>A back end of its own for one test, in a scratch folder, on a clock that the test moves.</summary>
sealed class TestBackend(LocalServer server, ServerOptions options, ConcurrentQueue<string> log)
    : Caller(server.Address),
        IAsyncDisposable
{
    public LocalServer Server => server;
    public ServerOptions Options => options;
    public string Log => string.Join('\n', log);

    public string[] Outbox => Directory.Exists(options.OutboxFolder) ? Directory.GetFiles(options.OutboxFolder) : [];

    public static async Task<TestBackend> Start(Func<ServerOptions, ServerOptions>? change = null)
    {
        var folder = Directory.CreateTempSubdirectory("corvanta-").FullName;
        var log = new ConcurrentQueue<string>();
        var options = new ServerOptions(folder)
        {
            ContentFolder = Path.Combine(folder, "Content"),
            AnalyticsKey = AnalyticsKey,
            AlertCredential = AlertCredential,
            PasswordIterations = 10,
            Time = new HandClock(),
            Log = log.Enqueue,
        };
        options = change?.Invoke(options) ?? options;
        return new(await LocalServer.StartAsync(options), options, log);
    }

    public void Pass(TimeSpan time) => ((HandClock)options.Time).Now += time;

    public void Publish(string path, string text)
    {
        var file = new FileInfo(Path.Combine(options.ContentFolder!, path));
        file.Directory!.Create();
        File.WriteAllText(file.FullName, text);
    }

    public List<JsonObject> Sql(string sql) =>
        server.Database.Transact(() => server.Database.Rows(FormattableStringFactory.Create(sql)));

    /// <summary>Every row of every table, and every letter's name.</summary>
    public List<string> Dump() =>
        [
            .. Sql("SELECT name FROM sqlite_schema WHERE type = 'table'")
                .SelectMany(table => Sql($"SELECT * FROM {table["name"]}"))
                .Select(row => row.ToJsonString()),
            .. Outbox.Order(),
        ];

    public List<string> DumpOf(Family family) =>
        Dump().FindAll(row => row.Contains(family.Id) || row.Contains(family.Child));

    public string[] Letters(string kind) =>
        [.. Outbox.Where(file => file.Contains($"-{kind}-") && file.EndsWith(".txt")).Order().Select(File.ReadAllText)];

    public async ValueTask DisposeAsync()
    {
        Dispose();
        await server.DisposeAsync();
        Directory.Delete(options.DataFolder, recursive: true);
    }

    sealed class HandClock : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = new(2027, 1, 4, 8, 0, 0, TimeSpan.Zero);

        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        public override DateTimeOffset GetUtcNow() => Now;
    }
}
