namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>The bolt of a door, with a place for each stone, and a tray of stones that comes down on ropes.</summary>
sealed class TempleRow(CodeQuestion question) : CodeRow(question)
{
    const float OutOfSight = 9.5f;
    const float Above = 1.6f;

    readonly SpriteRenderer tray = new(TempleParts.Tray) { Order = Ready - 2 };

    /// <summary>Where a stone is shown that belongs in a place.</summary>
    public static Vector2 Over(Place place) =>
        place.Object.Position.AsVector2() + new Vector2(0, Above) * place.Object.Scale.Y;

    public void Raise(float seconds = 0.5f)
    {
        tray.MoveYTo(OutOfSight - TempleParts.Depth, seconds, local: true).Eased(Ease.InBack);
        foreach (var block in Spares)
            block.MoveYTo(OutOfSight - TempleParts.Depth, seconds, local: true).Eased(Ease.InBack);
    }

    public Beat Lower()
    {
        // Who is quick may take one out of the air.
        foreach (var block in Spares)
            block.MoveYTo(-TempleParts.Depth, 0.6f, local: true).Eased(Ease.OutBack).Named(block);
        return tray.MoveYTo(-TempleParts.Depth, 0.6f, local: true).Eased(Ease.OutBack);
    }

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(TempleParts.Bolts[Code.Count - 2]) { Order = Ready - 6 });
        Object.Put("Tray", tray, new(0, -TempleParts.Depth));
        base.OnCreated();
    }

    protected override Vector2 SpotOfPlace(int index) => new(Across(index, Code.Count), 0);

    protected override Vector2 SpotOfHome(int index) => new(Across(index, Offered), -TempleParts.Depth);

    protected override Place MakePlace(int index) => new(index, TempleParts.Hollow);

    protected override Block MakeBlock(int number, StageObject home) => new StoneBlock(number, home);

    static float Across(int index, int count) => (index - (count - 1) / 2f) * TempleParts.Gap;
}
