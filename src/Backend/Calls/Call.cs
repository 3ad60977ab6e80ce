namespace Corvanta.Backend.Calls;

/// <summary>A request that has arrived whole, with the <paramref name="Steps"/> of its path.</summary>
sealed record Call(HttpRequest Request, string[] Steps, RequestBody Body)
{
    /// <summary>What the caller says: the query of a GET, else the body.</summary>
    public Fields Fields => field ??= Request.Method is "GET" or "HEAD" ? QueryFields() : Body.Fields;

    Fields QueryFields() => new(Request.Query.Select(pair => (pair.Key, pair.Value.ToString())));
}
