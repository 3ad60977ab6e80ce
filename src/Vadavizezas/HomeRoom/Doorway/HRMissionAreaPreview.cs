using Corvanta.Look;
using Corvanta.Look.Screens;
using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Chooses where the next trip goes, and shows that place through the door.</summary>
public sealed class HRMissionAreaPreview(Doorway doorway) : Component
{
    const int Unforced = -1;

    /// <summary>For testers: the number of the area that comes next.</summary>
    public int ForceShowArea { get; set; } = Unforced;

    public AreaListing AreaListing { get; } = new();

    /// <summary>None until it is baked. So long the door shows a path over the hills.</summary>
    public StageObject? View { get; private set; }

    /// <summary>The choice is made and saved inside the call.</summary>
    public async Task SelectAndLoadArea()
    {
        if (ForceShowArea != Unforced)
            ForceSelectArea();
        var area = await AreaListing.SelectArea();
        await LoadMissionAreaView(area);
        // Until the door opens, there is time for the rest of it.
        Bakery.Shared.BakeAhead(area.Sheets.Append<Asset>(area.Moves));
    }

    public void ForceSelectArea()
    {
        var settings = VadavizezasProgressionDataUtility.Load<MissionAreaSettings>();
        (settings.ForceSelectArea, settings.SelectedAreaIndex) = (true, ForceShowArea);
        VadavizezasProgressionDataUtility.Save(settings);
    }

    public void DestroyCurrentArea()
    {
        View?.Destroy();
        View = null;
    }

    public async Task LoadMissionAreaView(GeneratedAreaData area)
    {
        var postcard = new Template("Preview", view => Pin(view, area.Postcard), area.Preview);
        if (await postcard.CopyWhenReady(() => !IsDestroyed) is not { } copy)
            return;
        DestroyCurrentArea();
        (View = copy).SetParent(doorway.Opening, keepWorldPlace: false);
    }

    static void Pin(StageObject view, Sprite postcard) =>
        view.Put("Postcard", new SpriteRenderer(postcard) { Order = Doorway.PreviewOrder }, Doorway.Middle)
            .Sized(DoorwayScenery.Size.Y / postcard.Bounds.Size.Y * 1.02f);
}
