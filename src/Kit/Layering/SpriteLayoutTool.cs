namespace Corvanta;

/// <summary>Makes copies of pictures and lays them out around its object: so many apples in a pile.</summary>
public sealed partial class SpriteLayoutTool : Component
{
    const float PixelsPerUnit = 100;

    public enum SpriteLayouts
    {
        Horizontal,
        Vertical,
        Grid,
        GridReversed,
        Diagonal,
        DiagonalReversed,
        Circle,
        Stack,
        Custom,
    }

    public enum SizeProgressions
    {
        Constant,
        Increasing,
        Decreasing,
    }

    public enum GridSorts
    {
        Horizontal,
        Vertical,
    }

    /// <summary>Of one copy, in hundredths of a unit.</summary>
    public Vector2 SpriteLayoutSize { get; set; } = new(512);

    /// <summary>Between copies, in units.</summary>
    public Vector2 Padding { get; set; }

    public SpriteLayouts Layout { get; set; }

    public SizeProgressions SizeProgression { get; set; }

    /// <summary>At 1.1 each copy differs from the one before by a tenth of the first.</summary>
    public float SizeProgressionPercentage { get; set; } = 1;

    public int AmountToGenerate { get; set; } = 5;

    /// <summary>The order of every copy.</summary>
    public int Layer { get; set; }

    /// <summary>In its object's own space. They come again from the first if there are more copies.</summary>
    public List<Vector3> CustomPositions { get; } = [];

    /// <summary>Columns and rows. Copies that do not fit are destroyed.</summary>
    public (int X, int Y) GridSize { get; set; } = (1, 1);

    public GridSorts GridSorting { get; set; }

    /// <summary>The sprites take turns.</summary>
    public List<SpriteRenderer> GenerateLayoutSprites(
        IReadOnlyList<Sprite?> sprites,
        SpriteLayouts layout,
        SizeProgressions progression
    )
    {
        (Layout, SizeProgression) = (layout, progression);
        var copies = Enumerable.Range(0, sprites.Count > 0 ? AmountToGenerate : 0).Select(Copy).ToList();
        LayoutSprites(copies);
        return copies;

        SpriteRenderer Copy(int i) =>
            Object.Put($"Layout Sprite {i + 1}", new SpriteRenderer(sprites[i % sprites.Count]) { Order = Layer });
    }

    public List<SpriteRenderer> GenerateLayoutSprites(
        IReadOnlyList<Sprite?> sprites,
        int amount,
        SpriteLayouts layout,
        SizeProgressions progression
    )
    {
        AmountToGenerate = amount;
        return GenerateLayoutSprites(sprites, layout, progression);
    }

    public List<SpriteRenderer> GenerateLayoutSprites(
        Sprite? sprite,
        int amount,
        SpriteLayouts layout,
        SizeProgressions progression
    ) => GenerateLayoutSprites([sprite], amount, layout, progression);

    public List<SpriteRenderer> GenerateLayoutSprites(
        Sprite? sprite,
        SpriteLayouts layout,
        SizeProgressions progression
    ) => GenerateLayoutSprites([sprite], layout, progression);

    public void LayoutSprites(IReadOnlyList<SpriteRenderer> copies)
    {
        var shrinking = Layout == SpriteLayouts.Stack && StackWidth > 0 ? 1.25f * StackWidth : 1;
        var (cell, gap) = (SpriteLayoutSize / PixelsPerUnit / shrinking, Padding / shrinking);
        foreach (var (i, copy) in copies.Index())
        {
            var growth = GetProgressionPercentage(i);
            Resize(copy, cell * (1 + growth));
            if (PlaceOf(new Seat(i, cell, gap, growth, copy.Object.LocalScale.AsVector2())) is { } place)
                copy.Object.Position = place;
            else
                copy.Object.Destroy();
        }
    }

    /// <summary>By which share a copy is larger than the first.</summary>
    public float GetProgressionPercentage(int index) =>
        SizeProgression switch
        {
            SizeProgressions.Increasing => (SizeProgressionPercentage - 1) * index,
            SizeProgressions.Decreasing => (1 - SizeProgressionPercentage) * index,
            _ => 0,
        };

    public void ResizeSprite(SpriteRenderer copy, float offset) =>
        Resize(copy, SpriteLayoutSize / PixelsPerUnit * (1 + offset));

    static void Resize(SpriteRenderer copy, Vector2 size)
    {
        if (copy.Sprite is { IsLoaded: true } sprite)
            copy.Object.LocalScale = new Vector3(size / sprite.Bounds.Size, 1);
    }
}
