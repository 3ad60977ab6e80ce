namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>Jelly all over the screen. Wherever it is wiped, the room can be seen again.</summary>
sealed class ScreenSplat(Sprite picture) : Component
{
    public const int Order = 200;

    const float TexelsPerUnit = 30;
    const int Columns = 8;
    const int Rows = 5;

    // Nobody has to search for the last drops.
    const float Enough = 0.85f;

    static readonly Vector2 size = Screen.Size / Screen.PixelsPerUnit;

    readonly SpriteRenderer jelly = new(picture) { Order = Order, Masking = Masking.Outside };
    readonly Brush brush = new(Box.Around(default, size), TexelsPerUnit) { Radius = 1.15f };
    readonly bool[] wiped = new bool[Columns * Rows];

    public bool IsWiped => wiped.Count(isWiped => isWiped) >= Enough * wiped.Length;

    /// <summary>An unseen thing where there is still something to wipe.</summary>
    public StageObject Dirt { get; private set; } = null!;

    public Beat Cover()
    {
        jelly.Object.LocalScale = default;
        return jelly.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
    }

    /// <summary>From wherever the last stroke has come to.</summary>
    public void WipeTo(Vector2 place)
    {
        brush.PaintTo(place);
        for (var i = 0; i < wiped.Length; i++)
            wiped[i] |= Vector2.Distance(MiddleOf(i), place) < brush.Radius;
        if (Array.IndexOf(wiped, false) is >= 0 and var next)
            Dirt.Position = new Vector3(MiddleOf(next), 0);
    }

    public void Lift() => brush.Lift();

    /// <summary>It slides off by itself.</summary>
    public Beat SlideOff() => jelly.MoveYTo(-size.Y * 1.2f, 1.4f).Eased(Ease.InCubic).Then(Object.Destroy);

    protected override void OnCreated()
    {
        Object.Add(brush);
        Object.Put("Jelly", jelly);
        var clean = Stage.Sprite.Of(brush.Picture, pixelsPerUnit: TexelsPerUnit);
        Object.Put("Clean", new Mask(clean).Covering(Order, Order));
        Dirt = new StageObject("Dirt", Object) { Position = new Vector3(MiddleOf(Columns * Rows - 1), 0) };
    }

    static Vector2 MiddleOf(int cell) =>
        (new Vector2(cell % Columns + 0.5f, cell / Columns + 0.5f) / new Vector2(Columns, Rows) - new Vector2(0.5f))
        * size;
}
