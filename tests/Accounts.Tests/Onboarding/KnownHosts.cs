using Corvanta.Zadarid.EmailValidaion;

namespace Corvanta.Accounts.Tests;

/// <summary>A network in which only these hosts exist.</summary>
sealed class KnownHosts(params string[] hosts) : IHostLookUp
{
    public float Delay { get; init; }

    public async Task<int?> CountAddresses(string host)
    {
        await Wait.Seconds(Delay);
        return hosts.Count(known => known == host);
    }

    public Task<long> Ping(string host) => Task.FromResult(hosts.Contains(host) ? 12L : -1);
}
