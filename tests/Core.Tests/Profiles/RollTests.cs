using Corvanta.Backend.Children;

namespace Corvanta.Core.Tests.Profiles;

/// <summary>The law by which all who know a family come to agree about who belongs to it, and stories of chance that live by it.</summary>
public sealed class RollTests
{
    [Fact]
    public void No_child_is_lost_nobody_who_has_left_comes_back_and_in_the_end_all_agree()
    {
        for (var seed = 0; seed < 5000; seed++)
            new Story(seed).Tell();
    }

    /// <summary>
    /// Four devices add and delete children while answers get lost. Now and then one of them or the server is set back to an
    /// older copy, or has an empty disk.
    /// </summary>
    sealed class Story(int seed)
    {
        const int Room = 8;

        readonly Random chance = new(seed);
        readonly Disk[] devices = [.. Enumerable.Range(0, 4).Select(_ => new Disk())];
        readonly Disk server = new();

        int faults;
        int born;

        public void Tell()
        {
            for (var step = chance.Next(5, 80); step > 0; step--)
            {
                faults = chance.Next(3);
                Step();
            }
            faults = 0;
            Disk[] disks = [.. devices, server];
            var left = disks.SelectMany(disk => disk.Roll.Farewells).ToHashSet();
            var known = disks
                .SelectMany(disk => disk.Known)
                .Where(id => !left.Contains(Roll.FarewellTo(id)))
                .ToHashSet();
            MeetAll();
            while (Array.Find(devices, device => device.Roll.Children.Count > Room) is { } crowded)
            {
                var leaver = crowded.Roll.Children.First();
                known.Remove(leaver);
                Delete(crowded, leaver);
                MeetAll();
            }
            MeetAll();

            var all = server.Roll.Children;
            Assert.All(devices, device => Assert.True(all.SetEquals(device.Roll.Children), $"Story {seed}: no end."));
            Assert.True(known.IsSubsetOf(all), $"Story {seed} has lost a child.");
            Assert.False(all.Select(Roll.FarewellTo).Any(left.Contains), $"Story {seed}: somebody is back.");
        }

        void Step()
        {
            var device = devices[chance.Next(devices.Length)];
            switch (chance.Next(16))
            {
                case 0:
                    server.Copy = server.Roll;
                    break;
                case 1:
                    server.GoBack();
                    break;
                case 2 when chance.Next(3) == 0:
                    server.Empty();
                    break;
                case 3:
                    device.Copy = device.Roll;
                    break;
                case 4 when chance.Next(3) == 0:
                    device.GoBack();
                    break;
                case 5 when chance.Next(3) == 0:
                    device.Empty();
                    break;
                case 6 or 7 or 8:
                    Create($"{++born}");
                    Meet(device);
                    break;
                case 9 or 10 when device.Roll.Children.Count > 0:
                    Delete(device, device.Roll.Children.ElementAt(chance.Next(device.Roll.Children.Count)));
                    break;
                default:
                    Meet(device);
                    break;
            }
        }

        void MeetAll() => Array.ForEach(devices, Meet);

        // As the game does it. Others may do something between the server's answer and what it hears then.
        void Meet(Disk device)
        {
            var there = server.Roll;
            if (!IsHeard())
                return;
            var both = device.Roll.With(there);
            if (faults > 0 && chance.Next(8) == 0)
                Step();
            var (farewells, children) = both.NewsFor(there);
            farewells.FindAll(_ => IsHeard()).ForEach(Part);
            children.FindAll(_ => IsHeard()).ForEach(Create);
            device.Learn(device.Roll.With(both));
        }

        void Delete(Disk device, string id)
        {
            if (IsHeard())
                Part(Roll.FarewellTo(id));
            Meet(device);
        }

        // As the back end does it.
        void Create(string id)
        {
            if (server.Roll.Children.Count < Room && !server.Roll.Farewells.Contains(Roll.FarewellTo(id)))
                server.Learn(server.Roll.With(new([id], [])));
        }

        void Part(string farewell) => server.Learn(server.Roll.With(new([], [farewell])));

        bool IsHeard() => faults == 0 || chance.Next(3) > 0;
    }

    sealed class Disk
    {
        public Roll Roll { get; private set; } = new([], []);

        public Roll Copy { get; set; } = new([], []);

        /// <summary>All whom it has ever known, but for what was lost with the disk.</summary>
        public HashSet<string> Known { get; private set; } = [];

        public void Learn(Roll roll)
        {
            Roll = roll;
            Known.UnionWith(roll.Children);
        }

        public void GoBack() => (Roll, Known) = (Copy, [.. Copy.Children]);

        public void Empty() => (Roll, Known) = (new([], []), []);
    }
}
