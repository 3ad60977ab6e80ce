/*
 * Checks a layer that is painted on in pixels: when paint shows, how long wet paint lasts, and how
 * far TakeBack leads. The tests paint rectangles through Fill, step the show and sample the world.
 * A page has 300 pixels at 50 to the unit, so it reaches from -3 to 3, and pixel row 0 is at the
 * top.
 */
using SkiaSharp;

namespace Corvanta.Stage.Tests;

public sealed class PaintLayerTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void Paint_is_seen_at_once_and_what_is_wet_only_once()
    {
        var page = Studio.Put(new PaintLayer(300, 300, 50) { IsLit = false });
        show.Step();

        Fill(page, new(0, 0, 100, 300), SKColors.Red);
        Fill(page, new(200, 0, 300, 300), SKColors.Blue, isWet: true);
        show.Step();
        Studio.Sees((-2, 0, Studio.Red), (2, 0, Studio.Blue));

        show.Step();
        Studio.Sees((-2, 0, Studio.Red), (2, 0, Studio.Bare));
        // Wet paint must have gone from the picture itself, not only from the screen.
        Assert.Equal(0, page.Picture[250, 150].A);
    }

    [Fact]
    public void One_step_leads_back_to_all_that_was_there()
    {
        var page = Studio.Put(new PaintLayer(300, 300, 50) { IsLit = false });
        Fill(page, new(0, 0, 300, 150), SKColors.Red);
        // What is there now becomes the beginning, so nothing before it can be taken back.
        page.BeginAnew();
        Assert.False(page.TakeBack());

        Fill(page, new(0, 0, 300, 300), SKColors.Blue);
        Fill(page, new(100, 100, 200, 200), SKColors.Red);
        // Remember was not called between the two fills, so they go back as one step.
        Assert.True(page.TakeBack());
        show.Step();

        // The point (-2.9, 0.2) is pixel (5, 140), outside the smaller second fill, so it shows
        // that the whole first one was undone.
        Studio.Sees((0, 2, Studio.Red), (-2.9f, 0.2f, Studio.Red), (0, -2, Studio.Bare));
    }

    [Fact]
    public void Step_by_step_it_leads_back_to_where_it_began()
    {
        var page = Studio.Put(new PaintLayer(300, 300, 50) { IsLit = false });
        Fill(page, new(0, 0, 300, 300), SKColors.Red);
        page.BeginAnew();
        Assert.False(page.HasPast);
        foreach (var right in new[] { 100, 200, 300 })
        {
            // Remember comes before the paint, so that each fill is a step of its own.
            page.Remember();
            Fill(page, new(0, 0, right, 300), SKColors.Blue);
        }

        Assert.True(page.TakeBack() && page.TakeBack());
        show.Step();
        // Two of three steps are undone, which leaves blue on the first 100 pixels, up to x = -1.
        Studio.Sees((-2, 0, Studio.Blue), (0, 0, Studio.Red));
        Assert.True(page.TakeBack());
        Assert.False(page.TakeBack());
        show.Step();
        Studio.Sees((-2, 0, Studio.Red));
    }

    static void Fill(PaintLayer page, SKRect part, SKColor colour, bool isWet = false) =>
        page.Paint(part, canvas => canvas.DrawColor(colour), isWet);
}
