using System.Collections.Concurrent;
using System.Net;
using System.Web;

namespace Corvanta.Rehearsing;

/// <summary>The line to the real back end. It notes what is sent, and spoils the calls that a test names.</summary>
public sealed class Wire() : DelegatingHandler(new SocketsHttpHandler { UseProxy = false })
{
    /// <summary>Nothing reaches the server.</summary>
    public const string NoAnswer = "no answer";

    /// <summary>The server does the work, and the line breaks in the middle of its answer.</summary>
    public const string HalfAnAnswer = "half an answer";

    /// <summary>What the server's clock shows, in the answers that are not its own.</summary>
    public DateTimeOffset? Date { get; set; }

    readonly ConcurrentDictionary<string, string> faults = [];
    readonly ConcurrentQueue<Call> calls = [];

    /// <summary>Hears of the path of each call before the server does, on a worker.</summary>
    public Action<string>? Passing { get; set; }

    public static Wire Lay() => (Wire)(Web.Carrier = new Wire());

    /// <param name="path">A piece of the path; the empty one means every call.</param>
    /// <param name="fault">One of the two above, a status, or else the body of a success.</param>
    public void Spoil(string path, string fault) => faults[path] = fault;

    public void Mend() => faults.Clear();

    public List<Call> To(string path) => [.. calls.Where(call => call.Address.AbsolutePath.Contains(path))];

    protected override async Task<HttpResponseMessage> SendAsync(
        HttpRequestMessage request,
        CancellationToken cancellationToken
    )
    {
        var body = request.Content == null ? "" : await request.Content.ReadAsStringAsync(cancellationToken);
        var headers = $"{request.Headers}{request.Content?.Headers}";
        Passing?.Invoke(request.RequestUri!.AbsolutePath);
        calls.Enqueue(new(request.Method.Method, request.RequestUri!, headers, body));
        switch (faults.FirstOrDefault(fault => request.RequestUri!.AbsolutePath.Contains(fault.Key)).Value)
        {
            case null:
                return await base.SendAsync(request, cancellationToken);
            case NoAnswer:
                throw new HttpRequestException();
            case HalfAnAnswer:
                (await base.SendAsync(request, cancellationToken)).Dispose();
                return new() { Content = new BrokenOff() };
            case var text:
                return int.TryParse(text, out var status)
                    ? new((HttpStatusCode)status) { Content = new StringContent("Refused.") }
                    : new() { Content = new StringContent(text), Headers = { Date = Date } };
        }
    }

    public sealed record Call(string Method, Uri Address, string Headers, string Body)
    {
        public string? this[string field] => HttpUtility.ParseQueryString(Body)[field];
    }

    sealed class BrokenOff : HttpContent
    {
        protected override async Task SerializeToStreamAsync(Stream stream, TransportContext? context)
        {
            await stream.WriteAsync("{\"data\":"u8.ToArray());
            throw new IOException();
        }

        protected override bool TryComputeLength(out long length) => (length = 100) > 0;
    }
}
