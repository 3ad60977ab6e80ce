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
    const string Home = "CollectedScatterbotsData";
    const string Pouch = "PouchData";
    const string Levels = "ChildProgress";
    const string Place = "WorldData";

    static readonly string[] places = [FirstDay, Curriculum, Levels, Place];
    static readonly string[] keys = [.. places, Home, Pouch];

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
                3 when key is not (Home or Pouch) => $"{chance.Next(12)}",
                _ => Joined.Of(key, "", Joined.After(key, $$"""{"Deeds":{{chance.Next(3)}}}""", Saved(key))),
            };

        // Emptied now and then, and by one of three devices.
        string Saved(string key) =>
            Enumerable
                .Range(0, 3)
                .Aggregate(
                    "",
                    (known, _) =>
                    {
                        var record = Record(key, chance.Next(4), chance.Next(4), chance.Next(2));
                        return Bots.AreIn(key) ? Bots.Saved(key, known, record, $"{chance.Next(3)}") : record;
                    }
                );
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
        // But not from long ago.
        var won = Joined.After(Pouch, """{"Deeds":7}""", Bots.Saved(Pouch, "", Record(Pouch, 3, 0), "A"));
        Assert.Equal(won, Joined.With(Pouch, won, Joined.After(Pouch, null, Record(Pouch, 1, 0))));
    }

    static string Record(string key, int one, int other, int deed = 0) =>
        key switch
        {
            FirstDay => $$"""{"checkPoint":{{one + other}},"Toy":"{{deed}}"}""",
            Curriculum => $$"""{"TotalGamesCompleted":{{one + other}},"Toy":"{{deed}}"}""",
            Home or Pouch => $$"""
                {"CollectedScatterBotsData":[{"Type":"Fluffy","Count":{{one}}},{"Type":"Round","Count":{{other}}}]}
                """,
            Levels => $$"""{"level":{{one}},"world_level":{{other}}}""",
            _ => $$"""{"Location":"{{one}} {{other}}"}""",
        };

    /// <summary>
    /// Four devices play, drop out, start anew and send when they can, and a fifth is not updated before the end. The server
    /// is set back to last night's copy, and a device to an old one of its own or to another's.
    /// </summary>
    sealed class Story(int seed) : IGameDataApiService
    {
        readonly Random chance = new(seed);
        readonly Dictionary<(string Key, string What), int> reached = [];
        readonly HashSet<string> outdated = [];
        readonly Dictionary<(Service Device, string Key), int[]> bots = [];
        readonly int[] rescued = [0, 0];
        readonly Disk older = new();
        Dictionary<string, string> server = [];
        Dictionary<string, string> copy = [];
        int faults;
        int posts;

        public void Tell()
        {
            var disks = Enumerable.Range(0, seed % 4 == 0 ? 1 : 4).Select(_ => new Disk()).ToArray();
            if (seed % 3 == 0)
                ComeFromOlderGame([.. disks, older]);
            var devices = Array.ConvertAll(disks, Start);
            for (var step = chance.Next(5, 50); step > 0; step--)
            {
                var device = chance.Next(devices.Length);
                faults = chance.Next(3);
                switch (chance.Next(18))
                {
                    case 0:
                        disks[device].OldFiles = new(disks[device].Files);
                        devices[device] = Start(disks[device]);
                        break;
                    case 1:
                        copy = new(server);
                        break;
                    case 2:
                        server = new(copy);
                        break;
                    case 3:
                        Clock.Skip(TimeSpan.FromDays(chance.Next(-900, 900)));
                        break;
                    case 4 or 5 or 6:
                        Assert.True(devices[device].Initialize().IsCompletedSuccessfully);
                        break;
                    case 7:
                        faults = 0;
                        devices[device].Initialize();
                        disks[device].Files = new(disks[chance.Next(disks.Length)].OldFiles);
                        devices[device] = Start(disks[device]);
                        copy = new(server);
                        break;
                    case 8 or 17:
                        PlayOlderGame(disks, devices);
                        break;
                    case 9 or 10 or 11:
                        PlayBots(devices[device]);
                        break;
                    default:
                        Play(devices[device]);
                        break;
                }
            }
            faults = 0;
            (disks, devices) = ([.. disks, older], [.. devices, Start(older)]);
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
            var (pouch, home) = (BotsIn(server.GetValueOrDefault(Pouch)), BotsIn(server.GetValueOrDefault(Home)));
            Assert.Equal((seed, rescued[0], rescued[1]), (seed, pouch[0] + home[0], pouch[1] + home[1]));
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

        static Dictionary<string, int> Heights(string key, string? record) =>
            key == Place || JsonNode.Parse(record ?? "null") is not JsonObject known
                ? []
                : known
                    .Where(member => member.Key is not ("Deeds" or "Toy"))
                    .ToDictionary(member => member.Key, member => (int)member.Value!);

        static int[] BotsIn(string? record) =>
            JsonNode.Parse(record ?? "null")?["CollectedScatterBotsData"] is JsonArray kinds
                ? [.. kinds.Select(kind => (int)kind!["Count"]!)]
                : [0, 0];

        Service Start(Disk disk)
        {
            var store = new LocalDataStoreService(disk, "");
            return new(store, this, "mila", new PreferLastUpdatedDataStrategy(store)) { DeviceId = disk.Id };
        }

        bool IsHeard() => faults == 0 || chance.Next(2) == 0;

        void Play(Service device)
        {
            var key = places[chance.Next(places.Length)];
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

        // All have only counted so far. The last bot that came home is known to nobody but the server.
        void ComeFromOlderGame(Disk[] disks)
        {
            var pouch = Joined.After(Pouch, """{"Deeds":6}""", Record(Pouch, 1, 2));
            server = new() { [Pouch] = pouch, [Home] = Joined.After(Home, null, Record(Home, 4, 3)) };
            copy = new(server);
            (rescued[0], rescued[1]) = (5, 5);
            foreach (var disk in disks)
            {
                (disk[Pouch], disk[Home]) = (pouch, Joined.After(Home, null, Record(Home, 3, 3)));
                disk.OldFiles = new(disk.Files);
            }
        }

        // It joins, counts and sends as it always did. When it brings bots home, all others are there and see it.
        void PlayOlderGame(Disk[] disks, Service[] devices)
        {
            faults = 0;
            var goesHome = chance.Next(2) == 0;
            if (goesHome)
                Meet();
            var (pouch, home) = (Fetch(Pouch), Fetch(Home));
            pouch[0]++;
            rescued[0]++;
            if (goesHome)
            {
                Save(Home, [home[0] + pouch[0], home[1] + pouch[1]]);
                pouch = [0, 0];
            }
            Save(Pouch, pouch);
            if (goesHome)
                Meet();
            copy = new(server);

            void Meet()
            {
                foreach (var device in devices.Concat(devices))
                    device.Initialize();
                Array.ForEach(disks, disk => disk.OldFiles = new(disk.Files));
                bots.Clear();
            }

            int[] Fetch(string key)
            {
                var (ours, theirs) = (older[key] ?? "", server.GetValueOrDefault(key, ""));
                var joined = key == Home ? Joined.Highest(ours, theirs) : Joined.Further(ours, theirs);
                if (joined == "")
                    return [0, 0];
                older[key] = joined;
                if (joined != theirs)
                    server[key] = Joined.With(key, server.GetValueOrDefault(key), joined);
                return BotsIn(joined);
            }

            void Save(string key, int[] kinds)
            {
                older[key] = Joined.After(key, older[key], Record(key, kinds[0], kinds[1]));
                server[key] = Joined.With(key, server.GetValueOrDefault(key), older[key]!);
            }
        }

        // Won into the pouch, and carried home from there. What others have done since the child came in is not seen.
        void PlayBots(Service device)
        {
            if (chance.Next(3) == 0)
                bots.Clear();
            var (pouch, home) = (Load(Pouch), Load(Home));
            if (chance.Next(3) is < 2 and var kind)
            {
                pouch[kind]++;
                rescued[kind]++;
            }
            else
            {
                (home[0], home[1]) = (home[0] + pouch[0], home[1] + pouch[1]);
                Array.Clear(pouch);
                Save(Home, home);
            }
            Save(Pouch, pouch);

            int[] Load(string key) =>
                bots.TryGetValue((device, key), out var known)
                    ? known
                    : bots[(device, key)] = BotsIn(GeneralJson.Write(device.Get<object>(key).Obj));

            void Save(string key, int[] kinds) =>
                device.Save(key, GeneralJson.Read<object>(Record(key, kinds[0], kinds[1]))).Wait();
        }
    }

    sealed class Disk : IFileIOService
    {
        public string Id { get; } = $"{Guid.NewGuid():N}";

        public Dictionary<string, string> Files { get; set; } = [];

        public Dictionary<string, string> OldFiles { get; set; } = [];

        public string? this[string key]
        {
            get => Files.GetValueOrDefault(PathOf(key));
            set => Files[PathOf(key)] = value!;
        }

        public Task<FileWriteResponse> Write(string text, string filePath)
        {
            Files[filePath] = text;
            return Task.FromResult(new FileWriteResponse { Status = true });
        }

        public Task<FileReadResponse> ReadAsync(string filePath) => Task.FromResult(Read(filePath));

        public FileReadResponse Read(string filePath) =>
            Files.TryGetValue(filePath, out var text) ? new() { Value = text, Status = true } : new();

        public void Delete(string filePath) => Files.Remove(filePath);

        static string PathOf(string key) => Folders.Inside(Folders.Data, "GameData", "mila", $"{key}.json");
    }
}
