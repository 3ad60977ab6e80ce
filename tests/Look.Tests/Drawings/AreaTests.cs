/*
 * Draws each hiding place of an area twice, once whole with its bot and once in layers with the
 * bot put between, and compares the pixels. The first drawing also returns the place, which the
 * second needs to put its bot there. The test is explicit, so it runs on request.
 */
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
        var look = new PieceLook(
            Bot: new Pose { Shell = Colour.Coral }
                .Turn("armL", 18)
                .Turn("armR", -18)
        );
        foreach (var piece in areas.Single(each => each.Name == name).Pieces)
        {
            HidingPlace place = null!;
            // This has to run first: drawing the piece fills in place, which DrawPeeking reads
            // below.
            var inOne = PixelsOf(canvas => place = piece(canvas, 0, 0, 1, look));
            var layered = PixelsOf(canvas =>
            {
                AreaParts.Vacant(canvas, piece, look);
                DrawPeeking(canvas, place, look.Bot!);
                // The front is finished in a layer of its own and then laid over the bot, so
                // blending inside it does not touch the bot.
                canvas.SaveLayer();
                AreaParts.InFrontOfBot(canvas, piece, look, dusk: null);
                canvas.Restore();
            });
            // Distance goes up to 765. A pixel counts as different above 120, and 700 of the
            // 490,000 may be.
            var different = inOne.Zip(layered, Distance).Count(distance => distance > 120);
            Assert.True(different <= 700, $"{piece.Method.Name} differs in {different} pixels");
        }
    }

    static void DrawPeeking(SKCanvas canvas, HidingPlace place, Pose pose)
    {
        canvas.Save();
        // Cuts the bot off at the floor. A window narrows this further, since clips intersect, and
        // Restore lifts both.
        canvas.ClipRect(new SKRect(-Screen.Width, -Screen.Height, Screen.Width, place.Floor));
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
        // The piece is drawn at 0, 0, so this leaves 620 pixels above its origin and 80 below.
        canvas.Translate(350, 620);
        draw(canvas);
        return bitmap.Pixels;
    }

    static int Distance(SKColor a, SKColor b) =>
        Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue);
}
