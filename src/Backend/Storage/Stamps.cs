using System.Globalization;

namespace Corvanta.Backend.Storage;

/// <summary>Moments as the database keeps them and the game reads them: in UTC, and in order when sorted as text.</summary>
static class Stamps
{
    const string Written = "yyyy-MM-dd'T'HH:mm:ss.fffffff'Z'";
    const string Accepted = "yyyy-MM-dd'T'HH:mm:ss.FFFFFFF'Z'";

    public static string ToStamp(this DateTimeOffset moment) =>
        moment.UtcDateTime.ToString(Written, CultureInfo.InvariantCulture);

    public static string Stamp(this TimeProvider time) => time.GetUtcNow().ToStamp();

    public static DateTimeOffset? Read(string? stamp) =>
        DateTimeOffset.TryParseExact(
            stamp,
            Accepted,
            CultureInfo.InvariantCulture,
            DateTimeStyles.AssumeUniversal,
            out var moment
        )
            ? moment
            : null;
}
