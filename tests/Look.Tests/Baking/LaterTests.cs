/*
 * Checks that opening a scene waits for a sheet held through Later if its pixels are in the cache,
 * and goes on without it otherwise. The scene needs a gate, which queues a wait and then holds the
 * Later, so nothing queued behind it can finish before the test opens it. Open steps the theatre
 * by hand until the load is over.
 */
namespace Corvanta.Look.Tests;

public sealed class LaterTests : Kitchen
{
    static readonly TimeSpan patience = TimeSpan.FromMinutes(2);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_scene_waits_for_what_it_shows_later_only_if_that_is_in_the_cache(bool isCached)
    {
        if (isCached)
            PixelsOf(Posts());
        // This bakery shares the folder with the one above, so the files there make the
        // difference.
        var sheet = Posts(NewBakery());
        var post = sheet.Sprites.Single();
        using var gate = new Gate(new Later(sheet));
        using var theatre = new Theatre(new TheatreOptions(Path.Combine(Folder, "theatre")));
        theatre.Options.Repertoire.Add("Street", () => new Street(gate)).Add("Nowhere", () => new Street());
        Open("Street");

        Assert.Equal(isCached, post.IsLoaded);
        gate.Open();
        Assert.True(SpinWait.SpinUntil(() => post.IsLoaded, patience));

        Open("Nowhere");
        // Nowhere needs nothing, so the gate is let go and its Unload releases the sheet.
        Assert.True(SpinWait.SpinUntil(() => !post.IsLoaded, patience));

        void Open(string scene)
        {
            var load = Scenes.Load(scene);
            Assert.True(SpinWait.SpinUntil(Opened, patience));

            bool Opened()
            {
                theatre.Step();
                return load.IsOver;
            }
        }
    }

    sealed class Street(params Asset[] needs) : Storyboard
    {
        protected override IEnumerable<Asset> Needs => needs;

        protected override void Cast() { }
    }

    // Holds up all that comes later.
    sealed class Gate(Later later) : Asset, IDisposable
    {
        readonly ManualResetEventSlim gate = new();

        public override string Name => "gate";

        public void Open() => gate.Set();

        public void Dispose() => gate.Dispose();

        protected override void Load()
        {
            // The wait has to be queued before the hold, or the sheet's own work would stand in
            // front of it.
            SceneLoad.TryPostpone(gate.Wait);
            later.Hold();
        }

        protected override void Unload() => later.Release();
    }
}
