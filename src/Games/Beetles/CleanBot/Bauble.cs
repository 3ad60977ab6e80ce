namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>A number for the tree.</summary>
sealed class Bauble(Item number, StageObject elf, StageObject bag, Sprite paper) : Hanging(number, elf, bag)
{
    const float SizeInBag = 0.3f;
    const float SizeOnTree = 0.5f;
    const float SizeOnLine = 0.8f;

    readonly TextRenderer text = new(number.Text, number.Text.Length > 1 ? 0.95f : 1.2f) { Colour = Colour.Ink };

    /// <summary>It hangs on the tree, at this place; each time that the child hangs it anew.</summary>
    public event Action<Vector2>? Hung;

    public bool IsOnTree { get; private set; }

    public override Beat Say() => text.DoAudioHighlight(Means.Audio, text, Colour.Teal, Colour.Cream);

    /// <summary>Hops into the bag, out of sight.</summary>
    public Tween HideIn(Vector2 bag)
    {
        Keep();
        Object.ScaleTo(SizeInBag, 0.6f);
        return Object.JumpTo(bag, 2, 0.6f).Then(() => Object.IsOn = false);
    }

    /// <summary>Out of the bag and onto the line, for the child to hang on the tree wherever it likes.</summary>
    public Tween ComeOut(Vector2 line, StageObject bough, IReadOnlyList<StageObject> others)
    {
        Object.IsOn = true;
        Draggable = true;
        DropTarget = bough;
        OtherPlaces = others;
        RestAt(SizeOnLine);
        OriginalPosition = new Vector3(line, 0);
        Object.ScaleTo(SizeOnLine, 0.6f);
        return Object.JumpTo(line, 2, 0.6f);
    }

    /// <summary>In a high bow.</summary>
    public Tween FlyToTree(Vector2 place)
    {
        Object.TurnBy(-360, 0.8f);
        return HangAt(place, Object.JumpTo(PegFor(place), 2.2f, 0.8f));
    }

    protected override void OnDragComplete()
    {
        if (!IsKept || WinterRoom.NearestOnTree(Middle) is not { } place)
            base.OnDragComplete();
        else
            HangAt(place, Object.MoveTo(PegFor(place), 0.2f));
    }

    Tween HangAt(Vector2 place, Tween way)
    {
        (IsOnTree, DropTarget, OtherPlaces) = (true, null, []);
        RestAt(SizeOnTree);
        Object.ScaleTo(SizeOnTree, 0.3f);
        return way.Then(() =>
        {
            OriginalPosition = Object.Position;
            this.PunchTurn(16, 0.8f, vibrato: 4);
            Hung?.Invoke(place);
        });
    }

    // In the hand it is as large as it was made.
    void RestAt(float size) => (OriginalSize, InteractionScale) = (new Vector3(size), 1 / size);

    static Vector2 PegFor(Vector2 place) => place - SizeOnTree * FromPeg;

    protected override IEnumerable<Renderer> Build(StageObject middle)
    {
        yield return middle.Put("Paper", new SpriteRenderer(paper));
        yield return middle.Put("Number", text);
    }
}
