using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>Zovo's display with the child's program, and the blocks that lie ready for it.</summary>
sealed class CodeDisplay(ZovoTask task, Action<CodeBlock> touched) : Component
{
    const float Reach = 1.15f;
    const float Blink = 0.6f;

    readonly CodeBlock?[] program = new CodeBlock?[task.Code.Count];
    readonly List<CodeBlock> blocks = [];
    readonly List<StageObject> sockets = [];
    readonly SpriteRenderer cursor = new(Workshop.Cursor) { Order = Workshop.Display + 1 };

    /// <summary>Counts what the child has laid down and taken away.</summary>
    public int Changes { get; private set; }

    public Action? Changed { get; set; }

    /// <summary>So many blocks lie where they belong.</summary>
    public int Right { get; private set; }

    public IReadOnlyList<string> Codes => task.Code;

    /// <summary>Socket by socket.</summary>
    public IReadOnlyList<string?> Program => [.. program.Select(block => block?.Code)];

    public bool IsFull => !program.Contains(null);

    /// <summary>The same as it is kept, and laid again at the next visit.</summary>
    public string Laid
    {
        get => string.Join(',', Program);
        set
        {
            foreach (var (socket, code) in value.Split(',').Index())
                if (IsOpen(socket) && blocks.Find(block => block.Code == code && !program.Contains(block)) is { } block)
                {
                    program[socket] = block;
                    block.Settle(PlaceOf(socket));
                }
            ShowRoles();
        }
    }

    /// <summary>Row by row, with the gaps.</summary>
    public IEnumerable<CodeBlock?[]> Rows => program.Chunk(task.Columns);

    /// <summary>What belongs where next.</summary>
    public (CodeBlock Block, Vector2 Socket)? Next =>
        task.Next(Program) is var (socket, code) && Free(code) is { } block ? (block, PlaceOf(socket)) : null;

    /// <summary>The child has laid these down.</summary>
    public IEnumerable<CodeBlock> LaidDown => program.OfType<CodeBlock>().Where(block => block.Draggable);

    /// <summary>Somebody has borrowed it. The child may put another one into its place meanwhile.</summary>
    public void Lend(CodeBlock block)
    {
        block.Draggable = false;
        ShowRoles();
    }

    public void TakeBack(CodeBlock block)
    {
        block.Draggable = true;
        var socket = Array.IndexOf(program, block);
        block.Settle(socket >= 0 ? PlaceOf(socket) : null);
        ShowRoles();
    }

    /// <summary>The block that is missing shows itself, or else the one that comes next.</summary>
    public void Call(string? code) => (code == null ? Next?.Block : Free(code))?.Call();

    /// <summary>Somebody says a piece of the task: the blocks for it hop.</summary>
    public void Show(string piece)
    {
        foreach (var block in blocks.Where(block => ZovoTask.IsMeantBy(piece, block.Code)))
            block.Hop();
    }

    public void Leave()
    {
        blocks.ForEach(block => block.ScaleTo(0, 0.3f).Eased(Ease.InBack).Then(block.Object.Destroy));
        sockets.ForEach(socket => socket.Destroy());
        cursor.Object.Destroy();
        Object.Destroy();
    }

    protected override void OnCreated()
    {
        var rows = task.Rows.Count;
        Object.Add(new SpriteRenderer(Workshop.Displays[(task.Columns, rows)]) { Order = Workshop.Display });
        Object.Position = new Vector3(Workshop.Foot, 0);
        Object.LocalScale = new Vector3(Workshop.RobotSize, Workshop.RobotSize, 1);
        for (var i = 0; i < program.Length; i++)
            sockets.Add(new StageObject($"Socket {i}") { Position = new Vector3(PlaceOf(i), 0) });
        new StageObject("Cursor").Add(cursor);
        cursor.Sized(Workshop.BlockSize(rows));
        var ready = task.Code.Where((_, i) => !task.Given.Contains(i)).Concat(task.Others).ToList();
        ready.Shuffle();
        foreach (var (i, code) in ready.Index())
            Add(code, Workshop.Ready(i, ready.Count));
        foreach (var i in task.Given)
        {
            program[i] = Add(task.Code[i], PlaceOf(i));
            program[i]!.Draggable = false;
        }
        ShowRoles();
    }

    // It blinks under the first gap.
    protected override void Update()
    {
        var gap = Array.IndexOf(program, null);
        cursor.Object.IsOn = gap >= 0 && Clock.Time % (2 * Blink) < Blink;
        if (gap >= 0)
            cursor.Object.Position = new Vector3(PlaceOf(gap) - new Vector2(0, 0.4f * cursor.Object.LocalScale.Y), 0);
    }

    bool IsOpen(int socket) => !task.Given.Contains(socket);

    Vector2 PlaceOf(int socket) => Workshop.Socket(socket, task.Columns, task.Rows.Count);

    // Of two that say the same, the one that is still to be laid down, or that lies in a wrong place.
    CodeBlock? Free(string code)
    {
        var nearest = task.Nearest(Program);
        return blocks
            .FindAll(block => block.Code == code && block.Draggable)
            .Find(block => Array.IndexOf(program, block) is var socket && (socket < 0 || nearest[socket] != code));
    }

    CodeBlock Add(string code, Vector2 home)
    {
        var block = new StageObject($"Block {code}").Add(
            new CodeBlock(code, home, Workshop.BlockSize(task.Rows.Count)) { Touched = touched, Dropped = Drop }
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
            .Where(IsOpen)
            .Select(i => (Index: i, Place: PlaceOf(i)))
            .Where(each => Vector2.Distance(each.Place, block.Place) < Reach)
            .OrderBy(each => Vector2.Distance(each.Place, block.Place))
            .FirstOrDefault((-1, default));
        if (socket.Index >= 0)
        {
            Sounds.Sticks.Play();
            if (program[socket.Index] is { Draggable: true } laid)
                laid.Settle(null);
            program[socket.Index] = block;
        }
        block.Settle(socket.Index >= 0 ? socket.Place : null);
        ShowRoles();
        if (socket.Index == old)
            return;
        Changes++;
        Changed?.Invoke();
    }

    void ShowRoles()
    {
        var (next, nearest) = (task.Next(Program), task.Nearest(Program));
        Right = nearest.Zip(Program).Count(pair => pair.First == pair.Second);
        var open = Enumerable.Range(0, program.Length).Where(IsOpen).ToList();
        foreach (var block in blocks.Where(block => block.Draggable))
        {
            var isLaid = program.Contains(block);
            block.DropTarget = next is var (socket, code) && (!isLaid || Free(code) == block) ? sockets[socket] : null;
            // Who taps what is laid, block by block, is reading it.
            block.OtherPlaces = [.. open.SelectMany(i => isLaid ? [sockets[i]] : WhereToTap(i))];
            block.RightPlaces =
            [
                .. open.Where(i => nearest[i] == block.Code && program[i]?.Code != block.Code).SelectMany(WhereToTap),
            ];
            block.Role = block.DropTarget != null && block.Code != next!.Value.Block ? CueRole.Wrong : CueRole.Toy;
        }
    }

    // What the child has laid down there lies over it.
    IEnumerable<StageObject> WhereToTap(int socket) =>
        program[socket] is { Draggable: true } laid ? [sockets[socket], laid.Object] : [sockets[socket]];
}
