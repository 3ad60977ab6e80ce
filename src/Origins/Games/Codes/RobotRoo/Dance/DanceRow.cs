namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>A wooden rack. The blocks that lie ready stand on it, and duck behind it while the robot dances.</summary>
sealed class DanceRow(CodeQuestion question, Puppet? dancer) : CodeRow(question)
{
    const float Above = 1.78f;

    readonly List<SpriteRenderer> panes = [];

    /// <summary>Cellophane keeps the child's code safe. What was out of place is left open.</summary>
    public void Cover()
    {
        foreach (var place in Places)
            Cover(place);
    }

    /// <summary>Whoever was called away finds it so.</summary>
    public void CoverRight()
    {
        foreach (var place in Places.Where(static place => place.Block is { IsRight: true }))
            Cover(place);
    }

    public void Uncover(Place place)
    {
        var pane = panes[place.Index];
        pane.ScaleYTo(0, 0.3f).Then(() => pane.Object.IsOn = false);
    }

    public Beat Duck(bool isDown) =>
        Wait.All([
            .. Spares.Select(block =>
                block.MoveYTo(isDown ? 0 : Above, 0.3f, local: true).Eased(isDown ? Ease.InBack : Ease.OutBack)
            ),
        ]);

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(Outback.Racks[Code.Count - 2]) { Order = Board });
        base.OnCreated();
        foreach (var place in Places)
        {
            panes.Add(
                Object.Put("Pane", new SpriteRenderer(Outback.Pane) { Order = Held - 1 }, SpotOfPlace(place.Index))
            );
            panes[^1].Object.IsOn = false;
        }
    }

    protected override Vector2 SpotOfPlace(int index) => new(Across(index, Code.Count), 0);

    protected override Vector2 SpotOfHome(int index) => new(Across(index, Offered), Above);

    protected override Place MakePlace(int index) => new(index, Outback.Hollow);

    protected override Block MakeBlock(int number, StageObject home) => new DanceBlock(number, home, dancer);

    void Cover(Place place)
    {
        var pane = panes[place.Index];
        if (pane.Object.IsOn)
            return;
        pane.Object.IsOn = true;
        pane.Object.LocalScale = new Vector3(1, 0.01f, 1);
        pane.ScaleYTo(1, 0.3f);
    }

    static float Across(int index, int count) => (index - (count - 1) / 2f) * Outback.Gap;
}
