namespace Corvanta.Games.Codes.Rubbish;

/// <summary>Zovo's display with the child's program, and the blocks that lie ready for it.</summary>
sealed class CodeDisplay(ZovoTask task, Action<CodeBlock> touched) : Component
{
    const float Reach = 1.15f;

    readonly CodeBlock?[] program = new CodeBlock?[task.Code.Count];
    readonly List<CodeBlock> blocks = [];
    readonly List<StageObject> sockets = [];

    /// <summary>Counts what the child has laid down and taken away.</summary>
    public int Changes { get; private set; }

    /// <summary>Socket by socket.</summary>
    public IReadOnlyList<string?> Program => [.. program.Select(block => block?.Code)];

    public IEnumerable<CodeBlock> Read => program.OfType<CodeBlock>();

    /// <summary>What belongs where next.</summary>
    public (CodeBlock Block, Vector2 Socket)? Next =>
        task.Next(Program) is var (socket, code)
            ? (blocks.Find(block => block.Code == code)!, Workshop.Socket(socket, program.Length))
            : null;

    public void Leave()
    {
        blocks.ForEach(block => block.ScaleTo(0, 0.3f).Eased(Ease.InBack).Then(block.Object.Destroy));
        sockets.ForEach(socket => socket.Destroy());
        Object.Destroy();
    }

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(Workshop.Displays[program.Length]) { Order = Workshop.Display });
        Object.Position = new Vector3(Workshop.Foot, 0);
        Object.LocalScale = new Vector3(Workshop.RobotSize, Workshop.RobotSize, 1);
        for (var i = 0; i < program.Length; i++)
            sockets.Add(
                new StageObject($"Socket {i}") { Position = new Vector3(Workshop.Socket(i, program.Length), 0) }
            );
        var ready = task.Code.Where((_, i) => !task.Given.Contains(i)).Concat(task.Others).ToList();
        ready.Shuffle();
        foreach (var (i, code) in ready.Index())
            Add(code, Workshop.Ready(i, ready.Count));
        foreach (var i in task.Given)
        {
            program[i] = Add(task.Code[i], Workshop.Socket(i, program.Length));
            program[i]!.Draggable = false;
        }
        ShowRoles();
    }

    CodeBlock Add(string code, Vector2 home)
    {
        var block = new StageObject($"Block {code}").Add(
            new CodeBlock(code, home) { Touched = touched, Dropped = Drop }
        );
        blocks.Add(block);
        return block;
    }

    // A block that is in the way goes home.
    void Drop(CodeBlock block)
    {
        var old = Array.IndexOf(program, block);
        if (old >= 0)
            program[old] = null;
        var socket = Enumerable
            .Range(0, program.Length)
            .Where(i => program[i] is null or { Draggable: true })
            .Select(i => (Index: i, Place: Workshop.Socket(i, program.Length)))
            .Where(each => Vector2.Distance(each.Place, block.Place) < Reach)
            .OrderBy(each => Vector2.Distance(each.Place, block.Place))
            .FirstOrDefault((-1, default));
        if (socket.Index >= 0)
        {
            program[socket.Index]?.Settle(null);
            program[socket.Index] = block;
        }
        block.Settle(socket.Index >= 0 ? socket.Place : null);
        if (socket.Index != old)
            Changes++;
        ShowRoles();
    }

    void ShowRoles()
    {
        var next = task.Next(Program);
        foreach (var block in blocks.Where(block => block.Draggable))
        {
            block.DropTarget = next is var (socket, _) && !program.Contains(block) ? sockets[socket] : null;
            block.Role = block.DropTarget != null && block.Code != next!.Value.Block ? CueRole.Wrong : CueRole.Toy;
        }
    }
}
