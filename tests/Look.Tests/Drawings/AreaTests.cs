using Corvanta.Look.Areas;

namespace Corvanta.Look.Tests;

public sealed class AreaTests
{
    const int Screens = 11;

    public static TheoryData<string> Areas => [.. AreaPlan.All.Select(area => area.Name)];

    [Theory]
    [MemberData(nameof(Areas))]
    public void Wherever_an_area_is_scrolled_it_has_no_gap_and_no_hiding_place_twice(string name)
    {
        var area = AreaPlan.All.Single(each => each.Name == name);
        foreach (var plan in Enumerable.Range(1, 5).Select(seed => AreaPlan.Plan(area, Screens, seed)))
            for (var scroll = 0; scroll <= (Screens - 1) * Screen.Width; scroll += 240)
            {
                var seen = InView(area, plan, scroll);
                var hidingPlaces = seen.FindAll(each => area.Pieces.Contains(each.Piece));
                Assert.NotEmpty(hidingPlaces);
                Assert.Distinct(
                    hidingPlaces.Where(each => each is { Left: > -40, Right: < 1960 }).Select(each => each.Piece)
                );
                Assert.InRange(WidestGap(seen), 0, 160);
            }
    }

    [Theory(Explicit = true)]
    [MemberData(nameof(Areas))]
    public void A_hiding_place_in_two_layers_with_a_bot_between_looks_as_if_drawn_in_one(string name)
    {
        const int x = 350;
        const int y = 620;
        var look = AreaParts.Peek(Colour.Coral);
        foreach (var piece in AreaPlan.All.Single(each => each.Name == name).Pieces)
        {
            HidingPlace place = null!;
            var inOne = PixelsOf(canvas => place = piece(canvas, x, y, 1, look));
            var (whole, front) = AreaParts.Bake(piece, 2 * x, 2 * x, x, y, 1, look);
            var layered = PixelsOf(canvas =>
            {
                canvas.DrawImage(whole, 0, 0, SKSamplingOptions.Default);
                DrawPeeking(canvas, place, look.Bot!);
                canvas.DrawImage(front, 0, 0, SKSamplingOptions.Default);
            });
            var different = inOne.Zip(layered, Distance).Count(distance => distance > 120);
            Assert.True(different <= 700, $"{AreaSheets.Name(piece)} differs in {different} pixels");
        }
    }

    static List<Sighted> InView(AreaTheme area, List<AreaPlan.PlacedPiece> plan, float scroll) =>
        plan.ConvertAll(placed =>
            {
                var size = area.Pieces.Contains(placed.Piece)
                    ? AreaSheets.Size(placed.Piece)
                    : new SKRect(-90, -80, 90, 0);
                var x = placed.X - (placed.Y >= 1000 ? scroll : scroll / 2);
                var (one, other) = (x + size.Left * placed.S, x + size.Right * placed.S);
                return new Sighted(placed.Piece, Math.Min(one, other), Math.Max(one, other));
            })
            .FindAll(each => each is { Right: > 0, Left: < Screen.Width });

    static float WidestGap(List<Sighted> seen)
    {
        var (widest, end) = (0f, 0f);
        foreach (var (_, left, right) in seen.OrderBy(each => each.Left))
            (widest, end) = (Math.Max(widest, left - end), Math.Max(end, right));
        return Math.Max(widest, Screen.Width - end);
    }

    static void DrawPeeking(SKCanvas canvas, HidingPlace place, Pose pose)
    {
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, Screen.Width, place.Floor));
        if (place.Window != null)
            canvas.ClipPath(place.Window, antialias: true);
        Bots.Front.Draw(canvas, place.Peek.X, place.Peek.Y, place.Size, pose, tilt: place.Lean);
        canvas.Restore();
    }

    static SKColor[] PixelsOf(Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(700, 700);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.White);
        draw(canvas);
        return bitmap.Pixels;
    }

    static int Distance(SKColor a, SKColor b) =>
        Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue);

    sealed record Sighted(Piece Piece, float Left, float Right);
}
