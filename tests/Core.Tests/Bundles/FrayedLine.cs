namespace Corvanta.Core.Tests;

/// <summary>A connection that counts the bytes of packages, and can break in the middle of one.</summary>
sealed class FrayedLine() : DelegatingHandler(new SocketsHttpHandler { UseProxy = false })
{
    public long Carried { get; private set; }

    /// <summary>It breaks when so many bytes have been carried in all.</summary>
    public long BreaksAt { get; set; } = long.MaxValue;

    /// <summary>Like a proxy that knows nothing of them.</summary>
    public bool DropsRanges { get; set; }

    protected override async Task<HttpResponseMessage> SendAsync(
        HttpRequestMessage request,
        CancellationToken cancellationToken
    )
    {
        if (DropsRanges)
            request.Headers.Range = null;
        var response = await base.SendAsync(request, cancellationToken);
        if (!request.RequestUri!.AbsolutePath.EndsWith(".package"))
            return response;
        var whole = await response.Content.ReadAsByteArrayAsync(cancellationToken);
        var count = (int)Math.Min(whole.Length, BreaksAt - Carried);
        Carried += count;
        var part = new StreamContent(new Breaking(whole[..count], breaks: count < whole.Length));
        foreach (var (name, values) in response.Content.Headers)
            part.Headers.Add(name, values);
        response.Content = part;
        return response;
    }

    sealed class Breaking(byte[] bytes, bool breaks) : MemoryStream(bytes)
    {
        public override int Read(byte[] buffer, int offset, int count) =>
            breaks && Position == Length
                ? throw new IOException("The plug was pulled.")
                : base.Read(buffer, offset, count);
    }
}
