using Corvanta.Look.Areas;

namespace Corvanta.Look.Tests;

public sealed class AreaTests
{
    static readonly AreaTheme[] areas =
    [
        Forest.World,
        Seashore.World,
        Village.World,
        SnowHills.World,
        Market.World,
        LanternGarden.World,
        Desert.World,
        Railway.World,
        Harbour.World,
        ToyMeadow.World,
    ];

    public static TheoryData<string> Areas => [.. areas.Select(area => area.Name)];

    [Theory(Explicit = true)]
    [MemberData(nameof(Areas))]
    public void A_hiding_place_in_two_layers_with_a_bot_between_looks_as_if_drawn_in_one(string name)
    {
        const int x = 350;
        const int y = 620;
        var look = AreaParts.Peek(Colour.Coral);
        foreach (var piece in areas.Single(each => each.Name == name).Pieces)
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
            Assert.True(different <= 700, $"{piece.Method.Name} differs in {different} pixels");
        }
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
}
