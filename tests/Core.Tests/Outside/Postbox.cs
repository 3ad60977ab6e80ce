using System.Net;

namespace Corvanta.Core.Tests;

/// <summary>Takes every request of the theatre in place of the network.</summary>
sealed class Postbox : HttpMessageHandler
{
    public Postbox() => Web.Carrier = this;

    public List<(string Address, string Body, string Headers)> Letters { get; } = [];

    public Func<string, HttpStatusCode> Status { get; set; } = _ => HttpStatusCode.OK;

    public string Answer { get; set; } = "";

    protected override async Task<HttpResponseMessage> SendAsync(
        HttpRequestMessage request,
        CancellationToken cancellationToken
    )
    {
        var body = request.Content == null ? "" : await request.Content.ReadAsStringAsync(cancellationToken);
        lock (Letters)
            Letters.Add(($"{request.RequestUri}", WebUtility.UrlDecode(body), $"{request.Headers}"));
        return new HttpResponseMessage(Status($"{request.RequestUri}")) { Content = new StringContent(Answer) };
    }
}
