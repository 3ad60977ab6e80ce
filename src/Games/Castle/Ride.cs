namespace Corvanta.Games.Castle;

/// <summary>A free piece goes along with what moves, and finds back to it.</summary>
sealed class Ride(Piece piece, Func<Vector2> seat) : Component
{
    const float Near = 1.5f;
    const float Pull = 9;

    protected override void OnCreated() => piece.Home = seat();

    protected override void Update()
    {
        piece.Home = seat();
        var here = Object.Position.AsVector2();
        if (piece.Place != null || piece.Dragged || Vector2.Distance(here, piece.Home) > Near)
            return;
        var next = Vector2.Lerp(here, piece.Home, Math.Min(1, Pull * Clock.Delta));
        Object.Position = Object.Position with { X = next.X, Y = next.Y };
    }
}
