using System.Runtime.InteropServices;
using Corvanta.PictureBooks;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>
/// The pages of an open book, and the leaf that is being turned. Its front is the right half of one double page, its
/// back the left half of the next.
/// </summary>
public sealed class OpenBook : Renderer
{
    const int SlicesOfRoll = 14;
    const float WidthOfGutter = 0.1f;
    const float DarkestGutter = 0.36f;
    const float WidthOfShadow = 0.9f;
    const int LayersOfShadow = 12;
    const float Softness = 0.014f;

    // Of a half, while it wobbles.
    const int Columns = 16;
    const int Rows = 20;

    static readonly Rgba shade = "#3B2148";
    static readonly Vector2 page = new(BookPage.Size.X / 2, BookPage.Size.Y);

    readonly List<MeshCorner> corners = [];
    readonly List<ushort> triangles = [];

    /// <summary>At rest, both halves of the same.</summary>
    public Sprite? Left { get; set; }

    public Sprite? Right { get; set; }

    /// <summary>The two double pages between which a leaf is turning.</summary>
    public (Sprite Front, Sprite Back)? Leaf { get; set; }

    /// <summary>At which height the leaf is held by its edge...</summary>
    public float Grip { get; set; }

    /// <summary>...and where that is now.</summary>
    public Vector2 Tip { get; set; }

    internal Jelly Jelly { get; } = new();

    public static Vector2 Page => page;

    public override Box LocalBounds => Box.Around(Vector2.Zero, BookPage.Size).Grown(1);

    protected override void Draw(Batch batch)
    {
        DrawHalf(batch, Left, -1);
        DrawHalf(batch, Right, 1);
        if (Leaf is { } leaf)
            DrawLeaf(batch, leaf, new Fold(page, Grip, Tip));
    }

    static Vector2[] Half(int side, float width) =>
        [new(0, page.Y / 2), new(side * width, page.Y / 2), new(side * width, -page.Y / 2), new(0, -page.Y / 2)];

    void DrawHalf(Batch batch, Sprite? picture, int side)
    {
        if (picture == null)
            return;
        if (Jelly.IsStill)
            Add(Half(side, page.X), place => place, place => place, _ => Rgba.White);
        else
            AddWobbling(side);
        Flush(batch, picture);
        Add(Half(side, WidthOfGutter * page.X), place => place, place => place, Gutter);
        Flush(batch, null);
    }

    void AddWobbling(int side)
    {
        var cell = new Vector2(side * page.X / Columns, -page.Y / Rows);
        for (var column = 0; column < Columns; column++)
        for (var row = 0; row < Rows; row++)
        {
            var corner = new Vector2(0, page.Y / 2) + new Vector2(column, row) * cell;
            Add(
                [corner, corner + new Vector2(cell.X, 0), corner + cell, corner + new Vector2(0, cell.Y)],
                place => Jelly.Bent(place, BookPage.Size),
                place => place,
                _ => Rgba.White
            );
        }
    }

    static Rgba Gutter(Vector2 place)
    {
        var depth = 1 - Math.Min(1, Math.Abs(place.X) / (WidthOfGutter * page.X));
        return shade with { A = DarkestGutter * depth * depth };
    }

    void DrawLeaf(Batch batch, (Sprite Front, Sprite Back) leaf, Fold fold)
    {
        ShadeWhatIsRevealed(batch, fold);
        CastShadow(batch, fold);
        // From the binding outwards, so that what lies higher comes later.
        var from = float.NegativeInfinity;
        for (var slice = 0; slice <= SlicesOfRoll + 1; slice++)
        {
            var to =
                slice > SlicesOfRoll
                    ? float.PositiveInfinity
                    : float.Lerp(fold.Start, fold.End, (float)slice / SlicesOfRoll);
            var isFront = slice <= SlicesOfRoll / 2;
            DrawBand(batch, isFront ? leaf.Front : leaf.Back, isFront, fold, from, to);
            from = to;
        }
    }

    void DrawBand(Batch batch, Sprite picture, bool isFront, Fold fold, float from, float to)
    {
        var piece = Band(Half(1, page.X), fold, from, to);
        Add(piece, fold.Bent, OnPicture, place => Light(fold, place, isFront));
        for (var i = 0; i < piece.Length; i++)
            if ((piece[i], piece[(i + 1) % piece.Length]) is var (a, b) && IsSeenAsEdge(fold, a, b))
                Soften(a, b, piece);
        Flush(batch, picture);
        Add(Band(Half(1, WidthOfGutter * page.X), fold, from, to), fold.Bent, place => place, Gutter);
        Flush(batch, null);

        Vector2 OnPicture(Vector2 place) => isFront ? place : place with { X = -place.X };

        // A strip as wide as a pixel or two, in which the paper fades out.
        void Soften(Vector2 a, Vector2 b, Vector2[] piece)
        {
            var (start, end) = (fold.Bent(a), fold.Bent(b));
            var aside = Vector2.Normalize(new Vector2(end.Y - start.Y, start.X - end.X)) * Softness;
            var inside = fold.Bent(piece.Aggregate((sum, each) => sum + each) / piece.Length);
            if (Vector2.Dot(inside - start, aside) > 0)
                aside = -aside;
            var first = corners.Count;
            foreach (var corner in (ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3])
                triangles.Add((ushort)(first + corner));
            foreach (
                var (flat, seen, alpha) in new[]
                {
                    (a, start, 1f),
                    (b, end, 1f),
                    (b, end + aside, 0f),
                    (a, start + aside, 0f),
                }
            )
                corners.Add(new MeshCorner(seen, OnPicture(flat), Light(fold, flat, isFront) with { A = alpha }));
        }
    }

    // The rim of the leaf, and where it turns over.
    static bool IsSeenAsEdge(Fold fold, Vector2 a, Vector2 b) =>
        a != b
        && (
            Math.Min(a.X, b.X) > page.X - 0.001f
            || Math.Abs(a.Y + b.Y) > page.Y - 0.001f
            || Math.Max(Math.Abs(fold.At(a)), Math.Abs(fold.At(b))) < 0.001f
        );

    // Darkest where it stands upright; its back catches the lamp as it comes over.
    static Rgba Light(Fold fold, Vector2 place, bool isFront)
    {
        var turn = fold.TurnAt(fold.At(place));
        var upright = MathF.Sin(turn);
        var light = 1 - (isFront ? 0.42f : 0.26f) * upright * upright;
        return new Rgba(light, light, 0.15f + 0.85f * light);
    }

    void ShadeWhatIsRevealed(Batch batch, Fold fold)
    {
        var (from, to) = (fold.Start, fold.Start + WidthOfShadow);
        Add(
            Band(Half(1, page.X), fold, from, to),
            place => place,
            place => place,
            place => shade with { A = 0.5f * (1 - Math.Clamp((fold.At(place) - from) / WidthOfShadow, 0, 1)) }
        );
        Flush(batch, null);
    }

    // Several faint ones, each a little farther away, are one soft one.
    void CastShadow(Batch batch, Fold fold)
    {
        for (var layer = 1; layer <= LayersOfShadow; layer++)
        {
            var fallen = new Vector2(0.02f, -0.018f) * layer;
            Add(
                Band(Half(1, page.X), fold, 0, float.PositiveInfinity),
                place => fold.Bent(place) + fallen,
                place => place,
                _ => shade with { A = 0.038f }
            );
            Flush(batch, null);
        }
    }

    /// <summary>What of a piece of the flat leaf lies between two distances from its middle line.</summary>
    static Vector2[] Band(Vector2[] piece, Fold fold, float from, float to) =>
        Cut(Cut(piece, place => fold.At(place) - from), place => to - fold.At(place));

    /// <summary>The part of a piece without notches for which this is above 0.</summary>
    static Vector2[] Cut(Vector2[] piece, Func<Vector2, float> measure)
    {
        List<Vector2> kept = [];
        for (var i = 0; i < piece.Length; i++)
        {
            var (a, b) = (piece[i], piece[(i + 1) % piece.Length]);
            var (inA, inB) = (measure(a), measure(b));
            if (inA >= 0)
                kept.Add(a);
            if (inA > 0 != inB > 0 && float.IsFinite(inA) && inA != inB)
                kept.Add(Vector2.Lerp(a, b, inA / (inA - inB)));
        }
        return [.. kept];
    }

    void Add(Vector2[] piece, Func<Vector2, Vector2> seen, Func<Vector2, Vector2> onPicture, Func<Vector2, Rgba> colour)
    {
        for (var i = 2; i < piece.Length; i++)
            triangles.AddRange([(ushort)corners.Count, (ushort)(corners.Count + i - 1), (ushort)(corners.Count + i)]);
        foreach (var place in piece)
            corners.Add(new MeshCorner(seen(place), onPicture(place), colour(place) * Colour));
    }

    // Until now the texels were places on the picture.
    void Flush(Batch batch, Sprite? picture)
    {
        if (picture is { Cutout: { } cutout })
            foreach (ref var corner in CollectionsMarshal.AsSpan(corners))
                corner = corner with { Texel = cutout.TexelAt(corner.Texel) };
        if (picture is null or { IsLoaded: true })
            batch.Mesh(
                picture?.Texture,
                CollectionsMarshal.AsSpan(corners),
                CollectionsMarshal.AsSpan(triangles),
                Object.LocalToPlane
            );
        corners.Clear();
        triangles.Clear();
    }
}
