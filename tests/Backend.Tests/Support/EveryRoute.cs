using Corvanta.Backend.Storage;

namespace Corvanta.Backend.Tests;

/// <summary>For tests that go through all routes of the server: each meets a first family with data of every kind.</summary>
public abstract class EveryRoute : IAsyncLifetime
{
    internal TestBackend Backend { get; set; } = null!;
    internal Family First { get; set; } = null!;

    public static TheoryData<string> Routes =>
        [
            .. new RouteTable(
                new("unused"),
                new Database("unused"),
                new(null, TimeProvider.System, null)
            ).Routes.Select(route => route.ToString()),
        ];

    public async ValueTask InitializeAsync()
    {
        Backend = await TestBackend.Start(options => options with { ChildrenAllowed = 100 });
        Samples.Publish(Backend);
        First = await Samples.BusyFamily(Backend, "Ada");
    }

    public async ValueTask DisposeAsync()
    {
        await Backend.DisposeAsync();
        GC.SuppressFinalize(this);
    }
}
