namespace Corvanta.Games.Runners.JumpRun;

/// <summary>
/// One layer of scenery that never ends. Its pieces lie side by side; one that has left the stage joins the row again at
/// its other end.
/// </summary>
/// <param name="pieces">Drawn from their left edge, as far down the screen as they are to be seen.</param>
/// <param name="length">From one piece to the next. Whatever is drawn beyond overlaps the neighbour.</param>
/// <param name="share">Of the track's speed. What is far away goes slowly.</param>
sealed class Strip(Track track, Sprite[] pieces, float length, float share, int order) : Component
{
    /// <summary>So far beyond its edges a piece may still be seen.</summary>
    public const float Overhang = 3;

    readonly List<StageObject> row = [];

    float LeftEnd => Screen.Spot(0, 0).X - length - Overhang;

    protected override void OnCreated()
    {
        var needed = (Screen.Spot(Screen.Width, 0).X + Overhang - LeftEnd) / length;
        var rounds = (int)MathF.Ceiling(needed / pieces.Length);
        for (var i = 0; i < rounds * pieces.Length; i++)
            row.Add(Object.Put("Piece", new SpriteRenderer(pieces[i % pieces.Length]) { Order = order }).Object);
        Arrange();
    }

    protected override void LateUpdate() => Arrange();

    void Arrange()
    {
        var whole = row.Count * length;
        foreach (var (i, piece) in row.Index())
        {
            var along = (i * length - track.Distance * share) % whole;
            piece.LocalPosition = new Vector3(LeftEnd + (along < 0 ? along + whole : along), Screen.Spot(0, 0).Y, 0);
        }
    }
}
