using System.Net;
using System.Text;

namespace Corvanta.Stage;

/// <summary>What came back.</summary>
/// <param name="Status">0 if no whole answer came.</param>
/// <param name="Error">
/// None on success. Callers search it, so it holds the status number, "Cannot resolve destination host" or
/// "Unknown Error", and no other digits.
/// </param>
public sealed record WebAnswer(int Status, byte[] Bytes, string? Error)
{
    public bool Succeeded => Error == null;

    public string Text => Encoding.UTF8.GetString(Bytes).TrimStart('\uFEFF');

    public Dictionary<string, string> Headers { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Without the body, which may hold a session: fit for the log.</summary>
    public override string ToString() => Error ?? $"{Status}, {Bytes.Length} bytes";

    internal static WebAnswer From(HttpStatusCode status, byte[] bytes) =>
        new((int)status, bytes, (int)status is >= 200 and < 300 ? null : $"HTTP {(int)status} {status}");

    internal static WebAnswer From(Exception failure) =>
        new(
            0,
            [],
            failure is HttpRequestException { HttpRequestError: HttpRequestError.NameResolutionError }
                ? "Cannot resolve destination host"
                : "Unknown Error"
        );
}
