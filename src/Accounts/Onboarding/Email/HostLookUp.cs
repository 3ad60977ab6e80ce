using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;

namespace Corvanta.Zadarid.EmailValidaion;

/// <summary>The machine's resolver, asked by a worker and for a few seconds at most.</summary>
sealed class HostLookUp : IHostLookUp
{
    static readonly TimeSpan patience = TimeSpan.FromSeconds(3);

    // A back end on this machine writes its letters into a folder: it needs no internet, and reaches any address.
    static bool IsServerHere =>
        Uri.TryCreate(GameSettings.Current.Server, UriKind.Absolute, out var server) && server.IsLoopback;

    public async Task<int?> CountAddresses(string host)
    {
        if (IsServerHere)
            return null;
        try
        {
            return (await Workers.Run(() => Dns.GetHostAddressesAsync(host).WaitAsync(patience))).Length;
        }
        catch (Exception error) when (error is SocketException or TimeoutException or ArgumentException)
        {
            return error is ArgumentException or SocketException { SocketErrorCode: SocketError.HostNotFound }
                ? 0
                : null;
        }
    }

    public async Task<long> Ping(string host)
    {
        try
        {
            using var ping = new Ping();
            var reply = await Workers.Run(() => ping.SendPingAsync(host, patience));
            return reply.Status == IPStatus.Success ? reply.RoundtripTime : -1;
        }
        catch (Exception error) when (error is PingException or PlatformNotSupportedException or ArgumentException)
        {
            return -1;
        }
    }
}
