using System.Text;
using System.Text.Json;

namespace Mirolune.AnalyticsSystem;

/// <summary>What goes to the server in one request, and into the cache's file as one line.</summary>
sealed class Parcel(List<AnalyticsEvent> events, bool isBatch)
{
    public List<AnalyticsEvent> Events => events;

    public bool IsBatch => isBatch;

    public AnalyticsEvent First => events[0];

    /// <summary>How often the server has turned it down.</summary>
    public int RetryCount { get; set; }

    /// <summary>The real time before which it is not posted again in this run.</summary>
    public double RestsUntil { get; set; }

    /// <summary>None for what an earlier run has left.</summary>
    public AnalyticsSystem? Sender { get; init; }

    // Made once, by a worker: the file is written whole many times.
    byte[] StoredEvents => field ??= Encoding.UTF8.GetBytes(EventJson.Write(events.Select(EventJson.Stored)));

    /// <summary>None if the line is damaged.</summary>
    public static Parcel? FromLine(string line)
    {
        try
        {
            if (GeneralJson.Read<Line>(line) is not { Events: [_, ..] } read || read.Events.Contains(null))
                return null;
            var parcel = new Parcel(read.Events.ConvertAll(each => each!.ToEvent()), read.IsBatch)
            {
                RetryCount = Math.Max(0, read.RetryCount),
            };
            parcel.First.Id = read.Id;
            return read.Id == Guid.Empty ? null : parcel;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or ArgumentException)
        {
            return null;
        }
    }

    public byte[][] ToLine() =>
        [
            Encoding.UTF8.GetBytes(
                $$"""{"Id":"{{First.Id}}","IsBatch":{{(isBatch ? "true" : "false")}},"RetryCount":{{RetryCount}},"Events":"""
            ),
            StoredEvents,
            "}\n"u8.ToArray(),
        ];

    sealed record Line(Guid Id, bool IsBatch, int RetryCount, List<StoredEvent?>? Events);
}
