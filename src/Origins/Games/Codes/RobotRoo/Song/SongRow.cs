namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>A marimba, with a block on each bar, and below it the board for the child's song, if there is one to lay.</summary>
sealed class SongRow(CodeQuestion question) : CodeRow(question)
{
    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(Savanna.Frames[Offered - 2]) { Order = Ready - 4 });
        if (Code.Count > 0)
            Object.Put(
                "Board",
                new SpriteRenderer(Savanna.Boards[Code.Count - 2]) { Order = Board },
                new(0, -Savanna.Depth)
            );
        base.OnCreated();
    }

    public static float Across(int index, int count) => (index - (count - 1) / 2f) * Savanna.Gap;

    protected override Vector2 SpotOfPlace(int index) => new(Across(index, Code.Count), -Savanna.Depth);

    protected override Vector2 SpotOfHome(int index) => new(Across(index, Offered), 0);

    protected override Place MakePlace(int index) => new(index, Savanna.Hollow);

    protected override Block MakeBlock(int number, StageObject home) => new SongBlock(number, home);

    protected override void Furnish(StageObject home, int number) =>
        home.Add(new SpriteRenderer(Savanna.Bars[number]) { Order = Ready - 2 });
}
