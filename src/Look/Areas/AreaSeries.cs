namespace Corvanta.Look.Areas;

/// <summary>The reference pictures of the ten areas: by day, by night and as a panorama.</summary>
public static class AreaSeries
{
    const int PanoramaWidth = 3 * 1920;

    static readonly (string Name, Action<SKCanvas> Draw)[] scenes =
    [
        ("forest", AreaPictures.ForestPic),
        ("seashore", AreaPictures.SeashorePic),
        ("village", AreaPictures.VillagePic),
        ("snow", AreaPictures.SnowPic),
        ("market", AreaPictures.MarketPic),
        ("garden", AreaPictures.GardenPic),
        ("desert", AreaPictures.DesertPic),
        ("railway", AreaPictures.RailwayPic),
        ("harbour", AreaPictures.HarbourPic),
        ("toys", AreaPictures.ToyPic),
    ];

    /// <summary>All pictures of this folder.</summary>
    [PictureSeries]
    public static IEnumerable<Picture> All()
    {
        foreach (var (name, draw) in scenes)
        {
            yield return new Picture($"areas/{name}", draw);
            yield return AtNight($"areas/{name}-night", draw);
        }
        foreach (var theme in AreaPlan.All)
        {
            var name = $"areas/panorama-{theme.Name.Replace(' ', '-')}";
            yield return new Picture(name, c => AreaPlan.Stretch(c, theme, 0, PanoramaWidth, 1), PanoramaWidth);
        }
        yield return new Picture("areas/front-door", c => FrontDoor.Picture(c, 0));
        yield return AtNight("areas/front-door-night", c => FrontDoor.Picture(c, 1));
        yield return new Picture("areas/pieces", c => AreaSheets.Sheet(c, false), 3840, 2400);
        yield return new Picture("areas/surprises", c => AreaSheets.Sheet(c, true), 3840, 2400);
        yield return new Picture("areas/backdrops", AreaSheets.Backdrops, 3840, 1920);
    }

    static Picture AtNight(string name, Action<SKCanvas> draw) =>
        new(name, c => AreaParts.AtNight(c, 1920, 1200, draw));
}
