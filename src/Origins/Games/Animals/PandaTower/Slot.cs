namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>A compartment of the shelf, with all blocks of one kind that are at home. Only the first is seen.</summary>
/// <param name="shelf">Its middle, if it had three rows.</param>
sealed class Slot(int number, Vector2 shelf) : Component
{
    const int Columns = 2;
    const float Room = 1.4f;

    static readonly Vector2 firstSlot = new(-0.89f, 2.18f);
    static readonly Vector2 between = new(1.78f, -2.117f);

    readonly List<Block> blocks = [];
    readonly TextRenderer count = new("", 0.4f) { Order = Grove.ShelfOrder + 5, Colour = Colour.Ink };

    /// <summary>What a finger can touch.</summary>
    public static Vector2 Size => new(1.6f, 1.8f);

    public Vector2 Place => shelf + firstSlot + between * new Vector2(number % Columns, number / Columns);

    public int Count => blocks.Count;

    public Block? First => blocks.Count > 0 ? blocks[^1] : null;

    public static int Rows(int kinds) => Math.Max(2, (kinds + Columns - 1) / Columns);

    /// <summary>The size of a cell at which a block fits.</summary>
    public static float Fit(BlockKind kind) => Math.Min(0.8f, Room / Math.Max(kind.Width, kind.Height));

    public void Put(Block block)
    {
        if (!blocks.Contains(block))
            blocks.Add(block);
        Show();
    }

    public void Take(Block block)
    {
        blocks.Remove(block);
        Show();
    }

    protected override void OnCreated()
    {
        Object.LocalPosition = new Vector3(Place + new Vector2(0.62f, 0.72f), 0);
        Object.Add(new SpriteRenderer(Grove.Count) { Order = Grove.ShelfOrder + 4 });
        Object.Put("Number", count);
        Show();
    }

    void Show()
    {
        count.Text = $"{blocks.Count}";
        foreach (var block in blocks)
            block.Object.IsOn = block == First;
    }
}
