namespace Mirolune.AnalyticsSystem;

/// <summary>A repository that outlasts the run.</summary>
public sealed class LocalStorageEventsRepository : EventsRepository
{
    public const string FILENAME = "storedEvents.dta";

    public LocalStorageEventsRepository()
    {
        if (!Files.Exists(FullFilename))
            Files.Save(FullFilename, "").Forget();
        else
            Files.Read(FullFilename, Understand)?.ForEach(EventsOnRuntime.Enqueue);
    }

    static string FullFilename => Path.Combine(Folders.Data, FILENAME);

    public static void DeleteStoredEvents() => Files.Delete(FullFilename);

    protected override void OnChanged() =>
        Files
            .Save(FullFilename, EventJson.Write(new { EventsOnStorage = EventsOnRuntime.Select(EventJson.Stored) }))
            .Forget();

    static List<AnalyticsEvent>? Understand(string text) =>
        text == ""
            ? []
            : GeneralJson
                .Read<LocalStorageEventsRepositoryData>(text)
                ?.EventsOnStorage?.ConvertAll(stored => stored.ToEvent(Device.Id));

    sealed record LocalStorageEventsRepositoryData(List<StoredEvent>? EventsOnStorage);
}
