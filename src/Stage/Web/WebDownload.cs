using System.Net;
using System.Net.Http.Headers;

namespace Corvanta.Stage;

/// <summary>A large file on its way to the disk. Whatever arrives is kept, and is not asked for again.</summary>
public sealed class WebDownload
{
    static readonly TimeSpan LongestSilence = TimeSpan.FromSeconds(30);

    long received;

    internal WebDownload(
        string address,
        string path,
        long size,
        Lazy<HttpMessageHandler> carrier,
        CancellationToken closing
    ) => Answer = Workers.Run(() => Run(address, path, size, carrier, closing));

    /// <summary>Has no bytes: on success the file has its full size. It fails only with the disk's troubles.</summary>
    public Task<WebAnswer> Answer { get; }

    /// <summary>By how many bytes the file has grown.</summary>
    public long Received => Math.Max(0, Interlocked.Read(ref received));

    async Task<WebAnswer> Run(
        string address,
        string path,
        long size,
        Lazy<HttpMessageHandler> carrier,
        CancellationToken closing
    )
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var file = new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.Read, bufferSize: 0);
        if (file.Seek(0, SeekOrigin.End) >= size)
            return WebAnswer.From(HttpStatusCode.OK, []);
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(closing);
        patience.CancelAfter(LongestSilence);
        var writing = false;
        try
        {
            using var client = new HttpMessageInvoker(carrier.Value, disposeHandler: false);
            using var request = new HttpRequestMessage(HttpMethod.Get, address);
            request.Headers.Range = file.Length > 0 ? new RangeHeaderValue(file.Length, null) : null;
            using var response = await client.SendAsync(request, patience.Token);
            if (Refusal(response, file, size) is { } refusal)
                return refusal;
            using var body = await response.Content.ReadAsStreamAsync(patience.Token);
            var buffer = new byte[1 << 16];
            while (file.Position < size)
            {
                var room = buffer.AsMemory(0, (int)Math.Min(buffer.Length, size - file.Position));
                var count = await body.ReadAtLeastAsync(room, 1, cancellationToken: patience.Token);
                writing = true;
                file.Write(buffer, 0, count);
                writing = false;
                Interlocked.Add(ref received, count);
                patience.CancelAfter(LongestSilence);
            }
            return WebAnswer.From(response.StatusCode, []);
        }
        catch (Exception error) when (!writing && error is not OutOfMemoryException)
        {
            return WebAnswer.From(error);
        }
    }

    // Makes the file ready for what this answer brings, or says why it is of no use.
    WebAnswer? Refusal(HttpResponseMessage response, FileStream file, long size)
    {
        if (!response.IsSuccessStatusCode)
            return WebAnswer.From(response.StatusCode, []);
        var headers = response.Content.Headers;
        var start = headers.ContentRange?.From ?? 0;
        if (start > file.Length || (headers.ContentLength is { } length && start + length != size))
            return new WebAnswer((int)response.StatusCode, [], "It is not of the size expected");
        // A server that knows no ranges sends all of it again.
        Interlocked.Add(ref received, start - file.Length);
        file.SetLength(start);
        return null;
    }
}
