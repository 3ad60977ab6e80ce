namespace Corvanta.Backend.Tests;

enum Reach
{
    /// <summary>Anybody may call, and names no family.</summary>
    Public,

    /// <summary>Anybody may call, and names a parent by e-mail address.</summary>
    Door,

    /// <summary>Acts on the family of the session.</summary>
    OwnFamily,

    /// <summary>Names a parent or a child, which must be the session's.</summary>
    NamedFamily,
}

/// <summary>A well-formed call as the game makes it for a family.</summary>
sealed record Sample(string Route, Reach Reach, object Fields)
{
    public string Method => Route.Split(' ')[0];
    public string Path => Route.Split(' ')[1].Replace("*", "build/release/Android/file.txt");

    /// <summary>The name of the file that goes with the fields.</summary>
    public string? File { get; init; }

    /// <summary>Whether the body is an array that holds the fields.</summary>
    public bool InList { get; init; }

    public Task<Reply> Send(Caller caller, string? session, bool asForm = false)
    {
        if (Method != "GET")
            return caller.Send(Method, Path, session, Body(asForm));
        var query = Caller.Members(Fields).Select(field => $"{field.Key}={Uri.EscapeDataString($"{field.Value}")}");
        return caller.Send(Method, $"{Path}?{string.Join('&', query)}", session);
    }

    HttpContent Body(bool asForm) =>
        File is not null ? Caller.Multipart(Fields, File, [1, 2, 3])
        : InList ? Caller.Json(new[] { Fields })
        : asForm ? Caller.Form(Fields)
        : Caller.Json(Fields);
}
