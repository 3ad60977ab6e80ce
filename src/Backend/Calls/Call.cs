using System.Net;

namespace Corvanta.Backend.Calls;

/// <summary>A request that has arrived whole, with the <paramref name="Steps"/> of its path.</summary>
sealed record Call(HttpRequest Request, string[] Steps, RequestBody Body)
{
    /// <summary>What the caller says: the query of a GET, else the body.</summary>
    public Fields Fields => field ??= Request.Method is "GET" or "HEAD" ? QueryFields() : Body.Fields;

    /// <summary>Done once what the call has changed is on the disk. It cannot undo that any more.</summary>
    public Action? Afterwards { get; set; }

    /// <summary>
    /// The machine that asks. Behind a proxy, which stands on the server's own machine, it is the one that the proxy names.
    /// </summary>
    public static string CallerOf(HttpRequest request)
    {
        var caller = request.HttpContext.Connection.RemoteIpAddress;
        var named = request.Headers["X-Forwarded-For"].ToString().Split(',')[^1].Trim();
        return caller != null && IPAddress.IsLoopback(caller) && IPAddress.TryParse(named, out var behind)
            ? $"{behind}"
            : $"{caller}";
    }

    Fields QueryFields() => new(Request.Query.Select(pair => (pair.Key, pair.Value.ToString())));
}
