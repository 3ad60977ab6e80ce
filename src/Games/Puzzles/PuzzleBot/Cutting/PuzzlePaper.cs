/*
 * Turns one picture into the sprites of a puzzle: the board, the whole picture and one piece for
 * each blank. Cut calls the constructor, which makes them all through Draw. The drawing methods
 * work in pixels of the board, from 0 to Blank.Board, and Draw moves the wanted area into its
 * texture. It also notes the texture in the list that Dispose empties of its resources, so the
 * sprites are of no use after that.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>A picture and its pieces, cut out for one game.</summary>
sealed class PuzzlePaper : IDisposable
{
    // As sharp as a sheet is baked for a large window.
    const float Sharpness = 1.25f;
    const float Margin = 16;
    /// <summary>
    /// The wooden frame reaches 34 beyond the picture, so 46 leaves 12 for its shadow.
    /// </summary>
    const float Rim = 46;

    readonly List<Texture> textures = [];

    PuzzlePaper(SKImage picture, PuzzleSettings settings)
    {
        // The constructor owns the picture and lets go of it at the end, even if a drawing throws.
        using (picture)
        {
            var all = new SKRect(0, 0, Blank.Board, Blank.Board);
            Board = Draw(all, Rim, c => DrawBoard(c, picture, settings));
            Whole = Draw(all, Margin, c => CutOut(c, picture, Box(0, 0, Blank.Board, Blank.Board, 6), lift: 8));
            // Spreading into a list runs the Select at once. Left lazy, it would draw from a
            // picture already disposed of.
            Pieces =
            [
                .. settings.Blanks.Select(blank =>
                    Draw(blank.Outline.TightBounds, Margin, c => DrawPiece(c, picture, blank))
                ),
            ];
        }
    }

    public Sprite Board { get; }

    /// <summary>Without a seam.</summary>
    public Sprite Whole { get; }

    /// <summary>In the order of their blanks, each about its own middle.</summary>
    public IReadOnlyList<Sprite> Pieces { get; }

    /// <summary>Takes a while, and belongs on a worker.</summary>
    public static PuzzlePaper Cut(Texture picture, PuzzleSettings settings) => new(picture.ToImage(), settings);

    public void Dispose() => textures.ForEach(texture => texture.Dispose());

    Sprite Draw(SKRect area, float margin, Action<SKCanvas> draw)
    {
        // The rectangle is a struct, so only this copy grows. For the board 720 becomes 812, and
        // the texture 1015 pixels wide.
        area.Inflate(margin, margin);
        var texture = Texture.Drawn(
            (int)MathF.Ceiling(area.Width * Sharpness),
            (int)MathF.Ceiling(area.Height * Sharpness),
            canvas =>
            {
                canvas.Scale(Sharpness);
                // Coming after Scale, the shift counts in board pixels: the board's left edge of
                // -46 lands on 0.
                canvas.Translate(-area.Left, -area.Top);
                draw(canvas);
            },
            "puzzle"
        );
        textures.Add(texture);
        // The sharpness is in both the texture and this number, so it changes the detail but not
        // the size in the scene.
        return Sprite.Of(texture, pixelsPerUnit: Screen.PixelsPerUnit * Sharpness);
    }

    static void DrawPiece(SKCanvas c, SKImage picture, Blank blank)
    {
        CutOut(c, picture, blank.Outline, lift: 6);
        c.Ink(blank.Outline, Colour.Bark, 2.2f, .4f);
        if (blank.Label != "")
            c.Label(blank.Label, blank.Outline.TightBounds.MidX, blank.Outline.TightBounds.Bottom - 60, 56);
    }

    /// <summary>
    /// Lays the whole picture at its place on the board and lets the outline cut it, so a piece
    /// shows just what belongs there.
    /// </summary>
    static void CutOut(SKCanvas c, SKImage picture, SKPath outline, float lift) =>
        c.Cut(outline, Colour.Cream, lift, (canvas, _) => Lay(canvas, picture), .25f, .6f, .7f);

    static void Lay(SKCanvas c, SKImage picture) =>
        c.DrawImage(
            picture,
            new SKRect(0, 0, Blank.Board, Blank.Board),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
        );

    static void DrawBoard(SKCanvas c, SKImage picture, PuzzleSettings settings)
    {
        var side = Blank.Board;
        c.Cut(Box(-34, -34, side + 68, side + 68, 28), Colour.Kraft, 9, Wood(Colour.Bark, 16, .35f));
        // Half of the frame's 34 pixels, which puts a brad in the middle of each corner.
        foreach (var x in new[] { -17, side + 17 })
        foreach (var y in new[] { -17, side + 17 })
            c.Brad(x, y, 7);
        using (c.InHole(Box(0, 0, side, side, 4), "#E9D9C6", 9))
            LayGround(c, picture, settings);
        // Punched holes win over drawn outlines: ShowsPlaces counts only when IsPunched is false.
        foreach (var blank in settings.Blanks)
            if (settings.IsPunched)
                using (c.InHole(blank.Outline, "#E9D9C6", 8))
                    Fade(c, picture, .45f);
            else if (settings.ShowsPlaces)
                c.Ink(blank.Outline, Colour.Bark, 3, .45f);
    }

    static void LayGround(SKCanvas c, SKImage picture, PuzzleSettings settings)
    {
        // The first match decides. Without ShowsPicture the other settings do not matter here, and
        // grey goes before punched. A punched board that is not grey keeps its full colours, and
        // only its holes are pale.
        if (!settings.ShowsPicture)
            c.Fill(Box(0, 0, Blank.Board, Blank.Board, 0), Colour.Cream, .7f);
        else if (settings.IsGrey)
            Fade(c, picture, .12f);
        else if (settings.IsPunched)
            Lay(c, picture);
        else
            Fade(c, picture, .45f);
    }

    /// <summary>
    /// One number sets both the strength of the cream laid over the picture and the fading in
    /// GameParts.
    /// </summary>
    static void Fade(SKCanvas c, SKImage picture, float paleness) =>
        GameParts.Faded(
            c,
            () =>
            {
                Lay(c, picture);
                c.Fill(Box(0, 0, Blank.Board, Blank.Board, 0), Colour.Cream, paleness);
            },
            "#CDBBC6",
            paleness
        );
}
