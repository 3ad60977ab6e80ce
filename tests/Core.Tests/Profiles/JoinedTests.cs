using System.Text.Json.Nodes;
using Corvanta.Backend.Progress;
using Mirolune.FileIO;
using Mirolune.LocalDataStore.Impl;
using Mirolune.ProfileSystem.GameDataService;
using Mirolune.ProfileSystem.GameDataService.Impl;
using Service = Mirolune.ProfileSystem.GameDataService.Impl.GameDataService;

namespace Corvanta.Core.Tests.Profiles;

/// <summary>The laws by which a child's records are joined, and stories of a few devices and a server that live by them.</summary>
public sealed class JoinedTests : IDisposable
{
    const string FirstDay = "OpeningExperienceSaveData";
    const string Curriculum = "CurriculumState";
    const string Bots = "CollectedScatterbotsData";
    const string Levels = "ChildProgress";
    const string Place = "WorldData";

    static readonly string[] keys = [FirstDay, Curriculum, Bots, Levels, Place];

    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void Copies_join_in_any_order_and_as_often_as_they_like()
    {
        var chance = new Random(1);
        for (var time = 0; time < 20_000; time++)
        {
            var key = keys[chance.Next(keys.Length)];
            var (a, b, c) = (Any(key), Any(key), Any(key));
            Assert.Equal(Joined.Of(key, a, b), Joined.Of(key, b, a));
            Assert.Equal(Joined.Of(key, Joined.Of(key, a, b), c), Joined.Of(key, a, Joined.Of(key, b, c)));
            Assert.Equal(Joined.Of(key, a, b), Joined.Of(key, Joined.Of(key, a, b), b));
        }

        string Any(string key) =>
            chance.Next(12) switch
            {
                0 => "",
                1 => "null",
                2 => """{"Deeds":3}""",
                3 => $"{chance.Next(12)}",
                _ => Joined.After(
                    key,
                    $$"""{"Deeds":{{chance.Next(3)}}}""",
                    Record(key, chance.Next(4), chance.Next(4), chance.Next(2))
                ),
            };
    }

    [Fact]
    public void Nothing_that_was_reached_is_lost_and_in_the_end_all_agree()
    {
        for (var seed = 0; seed < 3000; seed++)
            new Story(seed).Tell();
    }

    /// <summary>Or who only looks in would overrule whoever has chosen something else meanwhile.</summary>
    [Fact]
    public void What_is_saved_unchanged_is_no_deed()
    {
        var place = Joined.After(Place, null, Record(Place, 1, 0));
        Assert.Equal(place, Joined.After(Place, place, Record(Place, 1, 0)));
        Assert.NotEqual(place, Joined.After(Place, place, Record(Place, 2, 0)));
        Assert.Equal("""{"Deeds":1}""", Joined.After(Place, "{}", "{}"));
    }

    [Fact]
    public void An_older_game_has_the_last_word_in_all_but_what_was_reached()
    {
        var (far, near) = (Joined.After(FirstDay, null, Record(FirstDay, 38, 0)), Record(FirstDay, 12, 0));
        Assert.Equal(far, Joined.With(FirstDay, far, near));
        Assert.Contains(":40", Joined.With(FirstDay, far, Record(FirstDay, 40, 0)));
        var place = Joined.After(Place, """{"Deeds":7}""", Record(Place, 1, 0));
        Assert.Equal("""{"Location":"2 0","Deeds":9}""", Joined.With(Place, place, Record(Place, 2, 0)));
    }

    static string Record(string key, int one, int other, int deed = 0) =>
        key switch
        {
            FirstDay => $$"""{"checkPoint":{{one + other}},"Toy":"{{deed}}"}""",
            Curriculum => $$"""{"TotalGamesCompleted":{{one + other}},"Toy":"{{deed}}"}""",
            Bots => $$"""
                {"CollectedScatterBotsData":[{"Type":"Fluffy","Count":{{one}}},{"Type":"Round","Count":{{other}}}]}
                """,
            Levels => $$"""{"level":{{one}},"world_level":{{other}}}""",
            _ => $$"""{"Location":"{{one}} {{other}}"}""",
        };

    /// <summary>Four devices play, drop out, start anew and send when they can; the server is set back to last night's copy.</summary>
    sealed class Story(int seed) : IGameDataApiService
    {
        readonly Random chance = new(seed);
        readonly Dictionary<(string Key, string What), int> reached = [];
        readonly HashSet<string> outdated = [];
        Dictionary<string, string> server = [];
        Dictionary<string, string> copy = [];
        int faults;
        int posts;

        public void Tell()
        {
            var disks = Enumerable.Range(0, 4).Select(_ => new Disk()).ToArray();
            var devices = Array.ConvertAll(disks, Start);
            for (var step = chance.Next(5, 50); step > 0; step--)
            {
                var device = chance.Next(devices.Length);
                faults = chance.Next(3);
                switch (chance.Next(12))
                {
                    case 0:
                        devices[device] = Start(disks[device]);
                        break;
                    case 1:
                        copy = new(server);
                        break;
                    case 2:
                        server = new(copy);
                        break;
                    case 3:
                        Clock.Skip(TimeSpan.FromDays(chance.Next(-900, 1000)));
                        break;
                    case 4 or 5 or 6:
                        Assert.True(devices[device].Initialize().IsCompletedSuccessfully);
                        break;
                    default:
                        Play(devices[device]);
                        break;
                }
            }
            faults = 0;
            Array.ForEach(devices, device => device.Initialize());
            var (all, sent) = (new Dictionary<string, string>(server), posts);
            Array.ForEach(devices, device => device.Initialize());

            Assert.Equal((sent, true), (posts, all.SequenceEqual(server)));
            foreach (var (key, record) in server)
                Assert.All(
                    disks,
                    disk => Assert.Equal(record, disk.Files.Single(file => file.Key.EndsWith($"/{key}.json")).Value)
                );
            foreach (var ((key, what), height) in reached)
                Assert.True(Heights(key, server[key])[what] >= height, $"Story {seed} has lost {what}.");
            Assert.DoesNotContain(server.GetValueOrDefault(Place, "\"\"\"\"").Split('"')[3], outdated);
        }

        public Task<IServerApiResponse> FetchGameDataForChildId(string childId) =>
            Answer(
                IsHeard(),
                new GetGameDataResponse
                {
                    Data = new("", [.. server.Select(record => new DataEntry(record.Key, record.Value))], default),
                }
            );

        // As the back end does it. The answer may be lost on its way, too.
        public Task<IServerApiResponse> Save(string childId, string key, string value)
        {
            posts++;
            if (!IsHeard())
                return Answer(false);
            server[key] = Joined.With(key, server.GetValueOrDefault(key), value);
            return Answer(IsHeard());
        }

        static Task<IServerApiResponse> Answer(bool arrives, IServerApiResponse? answer = null) =>
            Task.FromResult(arrives ? answer ?? new EmptyResponse() : new ServerErrorResponse("No answer", 0));

        // Bots by their kind, all else by its name.
        static Dictionary<string, int> Heights(string key, string? record) =>
            key == Place || JsonNode.Parse(record ?? "null") is not JsonObject known ? []
            : known["CollectedScatterBotsData"] is JsonArray bots
                ? bots.ToDictionary(kind => $"{kind!["Type"]}", kind => (int)kind!["Count"]!)
            : known
                .Where(member => member.Key is not ("Deeds" or "Toy"))
                .ToDictionary(member => member.Key, member => (int)member.Value!);

        Service Start(Disk disk)
        {
            var store = new LocalDataStoreService(disk, "");
            return new(store, this, "mila", new PreferLastUpdatedDataStrategy(store));
        }

        bool IsHeard() => faults == 0 || chance.Next(2) == 0;

        void Play(Service device)
        {
            var key = keys[chance.Next(keys.Length)];
            var known = GeneralJson.Write(device.Get<object>(key).Obj);
            var heights = Heights(key, known);
            var (one, other) = (heights.Values.FirstOrDefault(), heights.Values.ElementAtOrDefault(1));
            if (key == Place)
            {
                outdated.Add(known.Split('"').ElementAtOrDefault(3) ?? "");
                (one, other) = (seed, chance.Next());
            }
            // Not each deed leads further.
            else if (chance.Next(3) is > 0 and var side)
                (one, other) = (one + side % 2, other + side / 2);
            var record = Record(key, one, other, chance.Next());
            foreach (var (what, height) in Heights(key, record))
                reached[(key, what)] = Math.Max(height, reached.GetValueOrDefault((key, what)));
            device.Save(key, GeneralJson.Read<object>(record)).Wait();
        }
    }

    sealed class Disk : IFileIOService
    {
        public Dictionary<string, string> Files { get; } = [];

        public Task<FileWriteResponse> Write(string text, string filePath)
        {
            Files[filePath] = text;
            return Task.FromResult(new FileWriteResponse { Status = true });
        }

        public Task<FileReadResponse> ReadAsync(string filePath) => Task.FromResult(Read(filePath));

        public FileReadResponse Read(string filePath) =>
            Files.TryGetValue(filePath, out var text) ? new() { Value = text, Status = true } : new();

        public void Delete(string filePath) => Files.Remove(filePath);
    }
}
