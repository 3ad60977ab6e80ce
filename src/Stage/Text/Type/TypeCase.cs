/*
 * StampOf looks up a glyph with its cut; on a miss, Cut measures it, FindRoom reserves a place and
 * the glyph is drawn there. Each request marks the page with the current frame, and Tidy, called
 * at the Sweep stage, drops pages by that mark, together with their stamps. A stamp that is kept
 * without asking again does not keep its page alive.
 */
using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>
/// The stamps that texts are printed with, cut at first use. They are white and share pages, so letters are drawn like
/// any sprites, in any colour. Pages that nobody prints from are thrown away.
/// </summary>
sealed class TypeCase : IDisposable
{
    const int PageSize = 512;
    const int FramesKept = 5 * Clock.FramesPerSecond;

    readonly Dictionary<(Glyph, StampCut), Stamp> stamps = [];
    readonly List<TypePage> pages = [];
    readonly Timekeeper time = Theatre.Current.Time;
    TypePage? open;

    public TypeCase() => Theatre.Current.On(FrameStage.Sweep, Tidy);

    public int Stamps => stamps.Count;

    public Stamp StampOf(Glyph glyph, StampCut cut)
    {
        if (!stamps.TryGetValue((glyph, cut), out var stamp))
            stamps[(glyph, cut)] = stamp = Cut(glyph, cut);
        stamp.Page.UsedAt = time.Frame;
        return stamp;
    }

    public void Dispose() => pages.ForEach(page => page.Texture.Dispose());

    Stamp Cut(Glyph glyph, StampCut cut)
    {
        var pixels = cut.PixelsOf(glyph);
        var (page, place) = FindRoom(pixels.Size);
        page.Texture.Draw(canvas =>
        {
            canvas.ClipRect(place);
            canvas.Translate(place.Left - pixels.Left, place.Top - pixels.Top);
            cut.Draw(glyph, canvas);
        });
        // Pixels count y downwards and the box upwards, so top and bottom swap with their signs:
        // rows -30 to 10 become -10 to 30.
        var (low, high) = (new Vector2(pixels.Left, -pixels.Bottom), new Vector2(pixels.Right, -pixels.Top));
        return new Stamp(page, place, new Box(low / cut.Pixels, high / cut.Pixels));
    }

    (TypePage, SKRectI) FindRoom(SKSizeI size)
    {
        // With a side over 256 pixels it gets a page of exactly its size, and the open page stays
        // open for smaller ones.
        var isLarge = Math.Max(size.Width, size.Height) > PageSize / 2;
        if (!isLarge && open?.Reserve(size) is { } place)
            return (open, place);
        var page = isLarge ? new TypePage(size.Width, size.Height) : open = new TypePage(PageSize, PageSize);
        pages.Add(page);
        return (page, page.Reserve(size)!.Value);
    }

    void Tidy()
    {
        // Backwards, because ThrowAway takes pages out of this list.
        for (var i = pages.Count - 1; i >= 0; i--)
            if (time.Frame - pages[i].UsedAt > FramesKept)
                ThrowAway(pages[i]);
    }

    void ThrowAway(TypePage page)
    {
        foreach (var (key, stamp) in stamps)
            if (stamp.Page == page)
                stamps.Remove(key);
        pages.Remove(page);
        page.Texture.Dispose();
        // Otherwise FindRoom would go on reserving places on a disposed texture.
        if (open == page)
            open = null;
    }
}
