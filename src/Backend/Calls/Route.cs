namespace Corvanta.Backend.Calls;

/// <summary>One call's address and its answer. A path that ends in "/*" takes all that lies below it.</summary>
sealed record Route(string Method, string Path, Func<Call, IResult> Answer)
{
    /// <summary>Refuses a caller who has no right to the call, before the body is read.</summary>
    public Action<HttpRequest>? Admit { get; init; }

    public int LargestBody { get; init; } = 1 << 20;

    /// <summary>Where a call waits for its turn that takes long to answer. It holds no thread there.</summary>
    public SemaphoreSlim? Queue { get; init; }

    public bool Takes(string[] steps) =>
        Path.EndsWith("/*")
            ? steps.Length > 1 && Path[..^2].Equals(steps[0], StringComparison.OrdinalIgnoreCase)
            : Path.Equals(string.Join('/', steps), StringComparison.OrdinalIgnoreCase);

    public override string ToString() => $"{Method} {Path}";
}
