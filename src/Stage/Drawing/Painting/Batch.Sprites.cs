/*
 * Turns a sprite into quads, with its shadow before it. Both public overloads look up the cutout
 * and end in AddSprite, which draws the shadow and then chooses between slices, tiles, coverage
 * cells and a single picture. SourceOf gives slices, tiles and cells their part of the texture.
 * Coverage cells also tell the list which rectangles are opaque. While a pixel is sought,
 * AddSprite notes the latest sprite that has paper there.
 */
using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>How a sprite fills a rectangle of another size.</summary>
public enum SpriteFill
{
    Stretched,

    /// <summary>Its borders keep their size and the middle stretches.</summary>
    Sliced,

    /// <summary>It is repeated from the lower left.</summary>
    Tiled,
}

// Sprites: their shadows, their slices and tiles, and large ones in cells.
public sealed partial class Batch
{
    /// <summary>
    /// In window pixels, so y points down. Its length is almost 1, so a lift of 10 pixels moves a
    /// shadow about 10 pixels.
    /// </summary>
    static readonly Vector2 awayFromLamp = new(0.52f, 0.85f);
    static readonly Vector4 shade = new Vector4(35, 22, 58, 118) / 255;

    /// <summary>The colour of every shadow.</summary>
    internal static Rgba Shade => new(shade.X, shade.Y, shade.Z, shade.W);

    /// <summary>A sprite and, before it, its shadow: to the lower right of the screen, however it is turned.</summary>
    /// <param name="lift">Multiplies the sprite's own.</param>
    public void Sprite(Sprite sprite, in Matrix3x2 place, Rgba colour, float lift = 1)
    {
        if (CutoutOf(sprite) is { } cutout)
            AddSprite(sprite, cutout, cutout.Bounds, SpriteFill.Stretched, place * View, Tinted(colour), lift);
    }

    /// <summary>A sprite that fills a rectangle. Borders and tiles have the size of the sprite's own units.</summary>
    public void Sprite(Sprite sprite, Box area, SpriteFill fill, in Matrix3x2 place, Rgba colour, float lift = 1)
    {
        // A side of zero would be divided by later on; a negative one is let through.
        if (CutoutOf(sprite) is { } cutout && area.Width != 0 && area.Height != 0)
            AddSprite(sprite, cutout, area, fill, place * View, Tinted(colour), lift);
    }

    /// <summary>How many window pixels one unit of a place comes to.</summary>
    internal float PixelsPerUnit(in Matrix3x2 place) => ScaleOf(place * View);

    internal bool Shows(Box area, in Matrix3x2 place) => area.Transformed(place * View).Overlaps(visible);

    /// <summary>The place of the shadow of something that floats so many of its own units high.</summary>
    internal Matrix3x2 Fallen(Matrix3x2 place, float lift)
    {
        // The shift is known in window pixels but a place leads to the world, so it is taken back
        // through the view, as a direction without the view's own translation. If the view has no
        // inverse, the place is returned unshifted.
        if (Matrix3x2.Invert(View, out var back))
            place.Translation += Vector2.TransformNormal(awayFromLamp * (lift * PixelsPerUnit(place)), back);
        return place;
    }

    /// <summary>The window pixel at which somebody looks for a sprite.</summary>
    internal Vector2? Sought { get; set; }

    /// <summary>The last that had paper there, which covers all before it.</summary>
    internal Sprite? Found { get; private set; }

    /// <summary>Who has drawn that.</summary>
    internal Renderer? FoundIn { get; private set; }

    Cutout? CutoutOf(Sprite sprite)
    {
        var cutout = sprite.Cutout;
        // NoteMiss is asked only when the cutout is missing, and its answer decides whether there
        // is a warning.
        if (cutout == null && sprite.NoteMiss())
            Log.Warning(
                $"The sprite \"{sprite.Name}\" is not loaded. Name its sheet among the scene's needs.",
                Renderer
            );
        return cutout;
    }

    void AddSprite(
        Sprite sprite,
        Cutout cutout,
        Box area,
        SpriteFill fill,
        in Matrix3x2 toWindow,
        Vector4 colour,
        float lift
    )
    {
        // Uses the sprite's own place, so a shadow is never found. Each later sprite replaces the
        // one before.
        if (Sought is { } spot && !IsMask && colour.W > 0 && HasPaperAt(spot, sprite, area, fill, toWindow))
            (Found, FoundIn) = (sprite, Renderer);
        var rim = sprite.Borders;
        // Borders are in the sprite's pixels and become units here; low is left and bottom, high
        // is right and top.
        var low = new Vector2(rim.Left, rim.Bottom) / sprite.PixelsPerUnit;
        var high = new Vector2(rim.Right, rim.Top) / sprite.PixelsPerUnit;
        if (cutout.Shadow is { } shadow && lift * sprite.Lift > 0 && !IsMask && fill != SpriteFill.Tiled)
        {
            var fallen = toWindow;
            // A lift of 8 at 100 pixels per unit is 0.08 units; at 50 window pixels per unit that
            // is 4 pixels, so the shadow moves by about (2.1, 3.4). It is added after the
            // transform, which keeps the direction the same for a turned sprite.
            fallen.Translation += awayFromLamp * (lift * sprite.Lift / sprite.PixelsPerUnit * ScaleOf(toWindow));
            // How far the shadow's picture reaches beyond the sprite's on each side.
            var (below, above) = (cutout.Bounds.Min - shadow.Bounds.Min, shadow.Bounds.Max - cutout.Bounds.Max);
            // A stretched sprite stretches these margins too: at three times the width, 0.1
            // becomes 0.3. A sliced one keeps them, as they are added to the borders that do not
            // stretch.
            var stretch = fill == SpriteFill.Sliced ? Vector2.One : area.Size / cutout.Bounds.Size;
            var around = new Box(area.Min - below * stretch, area.Max + above * stretch);
            // The shadow fades with the sprite but takes none of its colour.
            var tint = shade with { W = shade.W * colour.W };
            if (fill == SpriteFill.Sliced)
                AddSlices(shadow, around, low + below, high + above, fallen, tint, null);
            else
                AddQuad(shadow.Texture, shadow.Source, around, fallen, tint);
        }
        // Texels of the cutout for each of the sprite's own pixels: 50 texels across one unit of
        // 100 pixels give 0.5.
        var pixel = cutout.Source.Width / (cutout.Bounds.Width * sprite.PixelsPerUnit);
        // Cells are only for a stretched sprite without an effect that is not shown small, because
        // AddCells neither styles nor changes to a smaller texture. AddPicture does both.
        if (fill == SpriteFill.Sliced)
            AddSlices(cutout, area, low, high, toWindow, colour, StylingOf(cutout.Source, pixel));
        else if (fill == SpriteFill.Tiled)
            AddTiles(cutout, area, toWindow, colour, StylingOf(cutout.Source, pixel));
        else if (cutout.Coverage != null && Renderer?.Effect == null && !IsShownSmall(cutout.Source, area, toWindow))
            AddCells(cutout, area, toWindow, colour);
        else
            AddPicture(cutout.Texture, cutout.Source, area, toWindow, colour, pixel);
    }

    /// <summary>
    /// Takes the window pixel back into the area's space. A stretched sprite is asked at the
    /// matching spot of its own bounds: a quarter of the way across the area is a quarter across
    /// the sprite. Slices and tiles count as paper everywhere in their rectangle.
    /// </summary>
    static bool HasPaperAt(Vector2 pixel, Sprite sprite, Box area, SpriteFill fill, in Matrix3x2 toWindow)
    {
        if (!Matrix3x2.Invert(toWindow, out var back))
            return false;
        var (point, own) = (Vector2.Transform(pixel, back), sprite.Bounds);
        return fill == SpriteFill.Stretched
            ? sprite.HasPaperAt(own.Min + (point - area.Min) / area.Size * own.Size)
            : area.Contains(point);
    }

    /// <summary>
    /// The length of the longer of the two transformed unit axes: scaling by 3 and 4 gives 4, and
    /// turning changes nothing.
    /// </summary>
    static float ScaleOf(in Matrix3x2 matrix) =>
        MathF.Sqrt(
            Math.Max(
                matrix.M11 * matrix.M11 + matrix.M12 * matrix.M12,
                matrix.M21 * matrix.M21 + matrix.M22 * matrix.M22
            )
        );

    /// <summary>
    /// Cuts the sprite and the area at four matching places each way and draws the nine parts.
    /// Borders of 1 and 1 in an area 1.5 wide are squeezed by 0.75 and leave no middle. For an area
    /// of negative size the squeeze is negative, so the cuts still run from Min towards Max.
    /// </summary>
    void AddSlices(
        Cutout cutout,
        Box area,
        Vector2 low,
        Vector2 high,
        in Matrix3x2 toWindow,
        Vector4 colour,
        in Styling? styling
    )
    {
        // Borders that do not fit shrink together.
        var squeeze = Vector2.Clamp(area.Size / Vector2.Max(low + high, new Vector2(1e-6f)), -Vector2.One, Vector2.One);
        var own = cutout.Bounds;
        // The effect's reach in units instead of texels. It moves only the outermost cuts, so the
        // effect gets its room outside the borders.
        var reach = (styling?.Reach ?? 0) * own.Size / SizeOf(cutout.Source);
        ReadOnlySpan<Vector2> from = [own.Min - reach, own.Min + low, own.Max - high, own.Max + reach];
        ReadOnlySpan<Vector2> to =
        [
            area.Min - reach * squeeze,
            area.Min + low * squeeze,
            area.Max - high * squeeze,
            area.Max + reach * squeeze,
        ];
        // Parts without width or height, such as those of a missing border, are left out.
        for (var x = 0; x < 3; x++)
        for (var y = 0; y < 3; y++)
            if (Slice(to, x, y) is { Width: not 0, Height: not 0 } slice)
                AddQuad(
                    cutout.Texture,
                    SourceOf(cutout, Slice(from, x, y), styling?.Reach ?? 0),
                    slice,
                    toWindow,
                    colour,
                    styling
                );

        static Box Slice(ReadOnlySpan<Vector2> cuts, int x, int y) =>
            new(new Vector2(cuts[x].X, cuts[y].Y), new Vector2(cuts[x + 1].X, cuts[y + 1].Y));
    }

    void AddTiles(Cutout cutout, Box area, in Matrix3x2 toWindow, Vector4 colour, in Styling? styling)
    {
        if (!Matrix3x2.Invert(toWindow, out var back))
            return;
        var (own, seen) = (cutout.Bounds, visible.Transformed(back));
        // Only tiles in view are visited. With tiles 2 wide and 5 to 9 of the area visible, first
        // is 2 and end is 4.5, so tiles 2, 3 and 4 are drawn.
        var first = Vector2.Truncate((area.Closest(seen.Min) - area.Min) / own.Size);
        var end = (area.Closest(seen.Max) - area.Min) / own.Size;
        for (var x = first.X; x < end.X; x++)
        for (var y = first.Y; y < end.Y; y++)
        {
            var corner = area.Min + new Vector2(x, y) * own.Size;
            // The last tile ends at the area's edge, and its source is cut to the same size from
            // the lower left, so it is cropped and not squashed.
            var tile = new Box(corner, Vector2.Min(area.Min + new Vector2(x + 1, y + 1) * own.Size, area.Max));
            var source = SourceOf(cutout, new Box(own.Min, own.Min + tile.Size));
            AddQuad(cutout.Texture, source, tile, toWindow, colour, styling);
        }
    }

    // Cells also let the lamp fall off smoothly across scenery.
    void AddCells(Cutout cutout, Box area, in Matrix3x2 toWindow, Vector4 colour)
    {
        if (!area.Transformed(toWindow).Overlaps(visible))
            return;
        var cells = cutout.Coverage!;
        // Coverage of another version says nothing about the present pixels; every cell then
        // counts as partly covered and none as solid.
        var isKnown = cells.Version == cutout.Texture.Version;
        var count = new Vector2(cells.Columns, cells.Rows);
        // Solid cells go first, then partly covered ones; a known cell that is neither is not
        // drawn.
        foreach (var wanted in (ReadOnlySpan<Cover>)[Cover.Solid, Cover.Partly])
        {
            // Solid paper in a translucent colour still lets through what is behind it.
            var solid = wanted == Cover.Solid && colour.W >= 1;
            for (var y = 0; y < cells.Rows; y++)
            for (var x = 0; x < cells.Columns; x++)
            {
                // Coverage counts its rows from the top and y from the bottom: of 4 rows, y = 0 is
                // row 3.
                if ((isKnown ? cells[x, cells.Rows - 1 - y] : Cover.Partly) != wanted)
                    continue;
                var source = SourceOf(cutout, CellOf(cutout.Bounds, x, y, count));
                AddCell(cutout.Texture, source, CellOf(area, x, y, count), toWindow, colour, solid: solid);
            }
            // Under a turned place, the box around the cells would claim more than they cover.
            if (solid && isKnown && toWindow is { M12: 0, M21: 0 })
                NoteOpaque(cells, area, toWindow);
        }
    }

    // Solid cells in a row are one rectangle, and so are equal ones above each other.
    void NoteOpaque(Coverage cells, Box area, in Matrix3x2 toWindow)
    {
        var count = new Vector2(cells.Columns, cells.Rows);
        Box? pile = null;
        // The end is the first cell after the run and is known not to be solid, so the search goes
        // on behind it. Solid, solid, partly, solid gives the runs 0 to 1 and 3.
        for (var y = 0; y < cells.Rows; y++)
        for (int x = 0, end; x < cells.Columns; x = end + 1)
        {
            for (end = x; end < cells.Columns && cells[end, cells.Rows - 1 - y] == Cover.Solid; end++) { }
            if (end == x)
                continue;
            var run = new Box(CellOf(area, x, y, count).Min, CellOf(area, end - 1, y, count).Max);
            // Exact comparison works because CellOf computes a shared edge from the same numbers.
            // Only the latest run is remembered, so rows with two runs are noted in more pieces.
            if (pile is { } below && below.Max.Y == run.Min.Y && (below.Min.X, below.Max.X) == (run.Min.X, run.Max.X))
                run = new Box(below.Min, run.Max);
            else if (pile is { } done)
                list.NoteOpaque(done.Transformed(toWindow), Clip);
            pile = run;
        }
        // The last pile has no successor to note it.
        if (pile is { } last)
            list.NoteOpaque(last.Transformed(toWindow), Clip);
    }

    // Half a texel short of the sprite's neighbours on its sheet, or they would show as seams between tiles.
    static SKRect SourceOf(Cutout cutout, Box part, float reach = 0)
    {
        var (low, high, whole) = (cutout.TexelAt(part.Min), cutout.TexelAt(part.Max), cutout.Source);
        // A cutout from 10 to 20 on a shared sheet is held within 10.5 to 19.5, or within 8.5 to
        // 21.5 with a reach of 2. Cuts further inside stay where they are.
        var margin = whole == cutout.Texture.Info.Rect ? reach : reach - 0.5f;
        whole.Inflate(margin, margin);
        return new SKRect(
            Math.Max(low.X, whole.Left),
            Math.Max(high.Y, whole.Top),
            Math.Min(high.X, whole.Right),
            Math.Min(low.Y, whole.Bottom)
        );
    }
}
