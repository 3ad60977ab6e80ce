using Corvanta.MissionArea;

namespace Corvanta.Show;

/// <summary>The mission areas as the generator lays them out.</summary>
static class AreaSheet
{
    const int Columns = 5;
    const int CellWidth = 480;
    const int PictureHeight = 300;
    const int CellHeight = PictureHeight + 28;
    const float ScreenWidth = Screen.Width / Screen.PixelsPerUnit;

    /// <summary>One screen of each area, on one sheet by day and one by night.</summary>
    public static void WriteAll()
    {
        foreach (var isNight in new[] { false, true })
            Write(
                $"areas/all-{(isNight ? "night" : "day")}.jpg",
                [.. Atlas.Areas.Select((area, i) => (new StoredArea(i, isNight), 0f, $"{i} {area.Name}"))]
            );
    }

    /// <summary>All eleven screens of one area.</summary>
    public static void WriteOne(int index) =>
        Write(
            $"areas/area-{index}.jpg",
            [
                .. Enumerable
                    .Range(-5, 11)
                    .Select(screen => (new StoredArea(index, false), screen * ScreenWidth, $"{screen}")),
            ]
        );

    static void Write(string file, (StoredArea Area, float X, string Caption)[] views)
    {
        var pictures = views.AsParallel().AsOrdered().Select(view => Draw(view.Area.Data, view.X)).ToArray();
        var rows = (views.Length + Columns - 1) / Columns;
        using var surface = SKSurface.Create(new SKImageInfo(Columns * CellWidth, rows * CellHeight));
        surface.Canvas.Clear(Craft.Rgb(Colour.Cream));
        for (var i = 0; i < views.Length; i++)
        {
            using var picture = pictures[i];
            var (x, y) = (i % Columns * CellWidth, i / Columns * CellHeight);
            surface.Canvas.DrawImage(picture, x + 2, y, SKSamplingOptions.Default);
            Out.Caption(surface.Canvas, views[i].Caption, x + 6, y + PictureHeight + 19);
        }
        Out.Save(surface, file);
    }

    static SKImage Draw(GeneratedAreaData area, float x)
    {
        using var surface = SKSurface.Create(new SKImageInfo(CellWidth - 4, PictureHeight));
        surface.Canvas.Translate(CellWidth / 2f - 2, PictureHeight / 2f);
        surface.Canvas.Scale((float)PictureHeight / Screen.Height);
        area.Paint(surface.Canvas, x, ScreenWidth);
        return surface.Snapshot();
    }
}
