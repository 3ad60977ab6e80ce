using Corvanta.Dovodizudud.HomeRoom;

namespace Corvanta.MissionArea;

/// <summary>The areas that a child has been to.</summary>
public class ListingData : VadavizezasProgressionBase
{
    public int SelectedAreaCapacity = 30;

    /// <summary>The newest first.</summary>
    public List<int> PreviouslySelectedAreas = [];

    public int CurrentArea;
}

/// <summary>Says which area comes next: none comes twice before all have come.</summary>
public sealed class AreaListing
{
    public static IReadOnlyList<string> AreaNames { get; } = [.. Atlas.Areas.Select(area => area.Name)];

    public ListingData ListingData { get; private set; } = new();

    /// <summary>The one that was loaded last.</summary>
    public GeneratedAreaData? CurrentGeneratedData { get; private set; }

    /// <summary>The area that was chosen last, in the light of this run.</summary>
    public StoredArea Current
    {
        get
        {
            EnsureListingData();
            return At(ListingData.CurrentArea);
        }
    }

    public void EnsureListingData() => ListingData = VadavizezasProgressionDataUtility.Load<ListingData>();

    public Task<GeneratedAreaData> SelectArea() => LoadAreaDataAsync(ChooseNext());

    public Task<GeneratedAreaData> GetCurrentArea() => Load(Current);

    public Task<GeneratedAreaData> LoadAreaDataAsync(int index) => Load(At(index));

    /// <summary>Chooses and remembers, and loads nothing.</summary>
    public int ChooseNext()
    {
        EnsureListingData();
        var settings = VadavizezasProgressionDataUtility.Load<MissionAreaSettings>();
        var capacity = Math.Clamp(ListingData.SelectedAreaCapacity, 1, AreaNames.Count);
        var seen = ListingData.PreviouslySelectedAreas;
        if (seen.Count >= capacity)
            seen.Clear();
        var isForced =
            settings is { ForceSelectArea: true, SelectedAreaIndex: >= 0 } && settings.SelectedAreaIndex < capacity;
        ListingData.CurrentArea = isForced
            ? settings.SelectedAreaIndex
            : Enumerable.Range(0, capacity).Except(seen).ToList().Random();
        seen.Insert(0, ListingData.CurrentArea);
        VadavizezasProgressionDataUtility.Save(ListingData);
        return ListingData.CurrentArea;
    }

    // A record may name an area that this version does not have.
    static StoredArea At(int index) =>
        new(index >= 0 && index < AreaNames.Count ? index : 0, EnvironmentHandler.IsNight());

    async Task<GeneratedAreaData> Load(StoredArea area) => CurrentGeneratedData = await Workers.Run(() => area.Data);
}
