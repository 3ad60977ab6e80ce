using System.Collections.Concurrent;
using System.Net;

namespace Corvanta.Stage;

/// <summary>Requests to servers. They never throw: whatever went wrong stands in the answer.</summary>
public static class Web
{
    // Many short calls at once would else open a connection each, and hold it for a minute.
    const int MostConnections = 16;

    // The longest real answer, all records of a child, has a few.
    const int LargestAnswer = 32 << 20;

    /// <summary>What carries the requests. A test puts its own in; certificates are checked the standard way.</summary>
    public static HttpMessageHandler Carrier
    {
        get => Theatre.Keep<Line>().Carrier.Value;
        set => Theatre.Keep<Line>().Carrier = new(value);
    }

    /// <summary>
    /// The answer arrives on the game thread. Whoever tells a server something has first all on the disk that the same frame
    /// changes: after a pulled plug, no server knows more than this device.
    /// </summary>
    public static async Task<WebAnswer> Send(WebRequest request)
    {
        var line = Theatre.Keep<Line>();
        var carrier = line.Carrier;
        var saved = Task.CompletedTask;
        if (request.Body != null)
        {
            await Wait.EndOfFrame;
            // Settings and records are saved after it.
            await Task.Yield();
            saved = Theatre.Current.Scribe.Last;
        }
        return await Workers.Run(async () =>
        {
            await saved;
            return await Exchange(request, line, carrier);
        });
    }

    public static Task<WebAnswer> Get(string address) => Send(new WebRequest(HttpMethod.Get, address));

    public static Task<WebAnswer> Post(string address, WebBody body) =>
        Send(new WebRequest(HttpMethod.Post, address) { Body = body });

    /// <summary>Fills a file up to its known size, going on behind what it holds already.</summary>
    public static WebDownload Download(string address, string path, long size)
    {
        var line = Theatre.Keep<Line>();
        return new WebDownload(address, path, size, line.Carrier, line.Closing.Token);
    }

    static async Task<WebAnswer> Exchange(
        WebRequest request,
        Line line,
        Lazy<HttpMessageHandler> carrier,
        bool isLed = false
    )
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(request.TimeLimit));
        try
        {
            var address = line.WayTo(new Uri(request.Address));
            if (address.IsFile && request.Method == HttpMethod.Get)
                return File.Exists(address.LocalPath)
                    ? WebAnswer.From(HttpStatusCode.OK, await File.ReadAllBytesAsync(address.LocalPath, patience.Token))
                    : WebAnswer.From(HttpStatusCode.NotFound, []);
            using var client = new HttpMessageInvoker(carrier.Value, disposeHandler: false);
            using var message = request.ToMessage(address);
            using var response = await client.SendAsync(message, patience.Token);
            // Wherever a server leads on to, .NET leaves the session behind, and often asks for a page instead of telling
            // anything.
            var isWhole = message.Method == request.Method && !request.Headers.ContainsKey("Authorization");
            if (!isLed && !isWhole && message.RequestUri is { } place && place != address && MayHearAll(address, place))
            {
                line.Remember(address, place);
                return await Exchange(request with { Address = place.AbsoluteUri }, line, carrier, isLed: true);
            }
            await response.Content.LoadIntoBufferAsync(LargestAnswer, patience.Token);
            var answer = WebAnswer.From(
                response.StatusCode,
                await response.Content.ReadAsByteArrayAsync(patience.Token)
            );
            foreach (var (name, values) in response.Headers.Concat(response.Content.Headers))
                answer.Headers[name] = string.Join(", ", values);
            return answer;
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            return WebAnswer.From(error);
        }
    }

    // No other host does, and none on the way to which everybody could read it.
    static bool MayHearAll(Uri from, Uri to) =>
        to.Host == from.Host && (to.Scheme == Uri.UriSchemeHttps || to.Scheme == from.Scheme);

    // The first use of the network costs a frame or two, so the carrier is made by the first worker that needs it.
    sealed class Line : IDisposable
    {
        public Lazy<HttpMessageHandler> Carrier { get; set; } =
            new(() =>
                new SocketsHttpHandler { Proxy = new NotForLoopback(), MaxConnectionsPerServer = MostConnections }
            );

        public CancellationTokenSource Closing { get; } = new();

        readonly ConcurrentDictionary<string, string> moved = [];

        /// <summary>Where a server has led on from http to https, all goes there at once from then on.</summary>
        public Uri WayTo(Uri address) =>
            !address.IsFile && moved.TryGetValue(address.GetLeftPart(UriPartial.Authority), out var home)
                ? new(home + address.PathAndQuery)
                : address;

        public void Remember(Uri from, Uri to)
        {
            if (from.PathAndQuery == to.PathAndQuery)
                moved[from.GetLeftPart(UriPartial.Authority)] = to.GetLeftPart(UriPartial.Authority);
        }

        public void Dispose()
        {
            Closing.Cancel();
            if (Carrier.IsValueCreated)
                Carrier.Value.Dispose();
        }
    }

    // A school's proxy cannot reach the back end inside the game, and must not see what is said to it.
    sealed class NotForLoopback : IWebProxy
    {
        public ICredentials? Credentials
        {
            get => HttpClient.DefaultProxy.Credentials;
            set => HttpClient.DefaultProxy.Credentials = value;
        }

        public Uri? GetProxy(Uri destination) => HttpClient.DefaultProxy.GetProxy(destination);

        public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
    }
}
