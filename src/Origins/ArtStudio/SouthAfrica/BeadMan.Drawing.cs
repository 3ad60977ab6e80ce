using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;

namespace Corvanta.ArtApp;

// How its strings look, on the doll and large.
sealed partial class BeadMan
{
    bool HasWhite(BeadRow where) =>
        Enumerable.Range(0, where.Count).Any(bead => !beads.ContainsKey(where.NameOf(bead)));

    bool HasColour(BeadRow where) =>
        Enumerable.Range(0, where.Count).Any(bead => beads.ContainsKey(where.NameOf(bead)));

    void ShowAll(IEnumerable<BeadRow> rows)
    {
        foreach (var each in rows)
            Show(each, bead => Find(each, bead));
    }

    FillInData Find(BeadRow where, int bead) => beads.GetValueOrDefault(where.NameOf(bead)) ?? white;

    void Show(BeadRow where, Func<int, FillInData> look, float size = 1)
    {
        var reach = where.Radius + 12;
        var part = new SKRect(
            -where.HalfWidth - reach,
            where.Y - reach,
            where.HalfWidth + reach,
            where.Y + BeadRow.Sag + reach
        );
        part.Offset(middle.X, middle.Y);
        Page.Paint(
            part,
            canvas =>
            {
                canvas.Clear();
                canvas.Translate(middle.X, middle.Y);
                for (var bead = 0; bead < where.Count; bead++)
                    Draw(canvas, where.PlaceOf(bead), where.Radius, look(bead), size);
            }
        );
        if (where != row)
            return;
        ShowLarge();
        ShowMark();
    }

    void ShowLarge() =>
        large.Paint(
            new(0, 0, Wide, High),
            canvas =>
            {
                canvas.Clear();
                canvas.Translate(Wide / 2f, High / 2f);
                canvas.DrawImage(tray, -Wide / 2f, -Wide / 2f, SKSamplingOptions.Default);
                for (var bead = 0; bead < row!.Count; bead++)
                    Draw(canvas, PlaceOf(row, bead), RadiusOf(row), Find(row, bead));
            }
        );

    static void DrawTray(SKCanvas canvas)
    {
        canvas.Cut(Craft.Box(-Wide / 2f + 14, -88, Wide - 28, 176, 84), "#4A2E50", 8);
        canvas.Ink(Craft.Line(-Wide / 2f + 40, 0, Wide / 2f - RoomForMark - 10, 0), Colour.Cream, 7);
    }

    static float RadiusOf(BeadRow where) => Math.Min(68, (Wide - RoomForMark - 60) / where.Count / 2 * 0.95f);

    static Vector2 PlaceOf(BeadRow where, int bead) =>
        new(-Wide / 2f + 40 + (Wide - RoomForMark - 60) * (bead + 0.5f) / where.Count, 0);

    void Draw(SKCanvas canvas, Vector2 place, float radius, FillInData bead, float size = 1)
    {
        var image = images.Get($"{bead.ridavID} {radius}", bead.col.Html, DrawBead);
        var half = size * new Vector2(image.Width, image.Height) / 2;
        var there = new SKRect(place.X - half.X, place.Y - half.Y, place.X + half.X, place.Y + half.Y);
        canvas.DrawImage(image, there, new SKSamplingOptions(SKFilterMode.Linear));

        SKImage DrawBead(string colour)
        {
            var shape = Array.IndexOf(BeadTools.Shapes, bead.ridavID);
            return Garland.Link(MathF.Ceiling(radius * 1.2f) + 8, c => ArtWorks.Bead(c, 0, 0, radius, colour, shape));
        }
    }
}
