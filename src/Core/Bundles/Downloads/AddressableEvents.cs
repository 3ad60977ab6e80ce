namespace Corvanta.Bundles;

/// <summary>What the bus hears of a download. Each comes with an <see cref="AddressableMessage{T}"/>.</summary>
public sealed class AddressableEvents : IEvent
{
    readonly EventID id;

    AddressableEvents(string name) => id = new EventID($"AddressableEvents_{name}");

    /// <summary>The bytes of the whole queue, as a float.</summary>
    public static AddressableEvents DownloadQueueSize { get; } = new(nameof(DownloadQueueSize));

    /// <summary>The bytes of the label that begins, as a float.</summary>
    public static AddressableEvents BundleSize { get; } = new(nameof(BundleSize));

    /// <summary>How far the current label is, from 0 to 1.</summary>
    public static AddressableEvents BundleDownloadProgress { get; } = new(nameof(BundleDownloadProgress));

    /// <summary>With the label's name.</summary>
    public static AddressableEvents BundleDownloadComplete { get; } = new(nameof(BundleDownloadComplete));

    /// <summary>With the label's name; <see cref="DownloadSystem.Trouble"/> says why.</summary>
    public static AddressableEvents BundleDownloadFailed { get; } = new(nameof(BundleDownloadFailed));

    public EventID GetEventID() => id;

    internal void Send<T>(T context) => EventMessagingBus.SendMessage(this, new AddressableMessage<T>(context));
}

public sealed record AddressableMessage<T>(T Context) : IMessageBlob;
