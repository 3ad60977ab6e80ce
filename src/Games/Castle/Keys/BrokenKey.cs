namespace Corvanta.Games.Castle.KeysGame;

/// <summary>Comes down on its board, and falls into the sounds of a word or the numbers of a row.</summary>
sealed class BrokenKey(Lair lair, Chest chest, List<Item> parts, List<Rgba?> inks, LetterColours colours) : Component
{
    const int Order = 27;

    readonly SpriteRenderer board = new(lair.Board) { Order = Order };
    StageObject metal = null!;

    /// <summary>The child has touched its head.</summary>
    public event Action? Asked;

    public List<Gap> Gaps { get; } = [];

    public List<Card> Pieces { get; } = [];

    public bool IsWhole => Gaps.TrueForAll(gap => gap.IsRight);

    public IEnumerable<Card> Loose => Pieces.Where(piece => piece.Place == null && piece.Draggable);

    public Gap? GapFor(Piece piece) => Gaps.Find(gap => gap.IsFree && piece.Says(gap.Part));

    /// <summary>The pieces are read from the first to the last.</summary>
    public Story ReadOut()
    {
        foreach (var gap in Gaps)
        {
            if (gap.Piece is Card piece)
                yield return piece.Speak();
            yield return Wait.Seconds(0.08f);
        }
    }

    /// <summary>Each piece jumps off to a place of its own.</summary>
    public Beat Burst(List<Card> except)
    {
        List<Vector2> places = [.. Lair.Scattered.Take(Math.Max(4, Pieces.Count))];
        places.Shuffle();
        foreach (var (piece, place) in Pieces.Zip(places))
            piece.Home = place;
        return Wait.All([.. Pieces.Except(except).Select(piece => piece.FlyHome())]);
    }

    /// <summary>It leaves its board and turns in the lock.</summary>
    public Story FlyIntoLock()
    {
        const float InLock = 0.26f;

        metal.SetParent(null);
        board.MoveTo(Lair.BoardUp, 0.7f).Eased(Ease.InBack);
        yield return metal.PunchScale(0.12f, 0.6f, vibrato: 4);
        metal.ScaleTo(InLock, 0.9f).Eased(Ease.InOutSine);
        metal.TurnBy(-180, 0.9f).Eased(Ease.InOutSine);
        yield return metal.JumpTo(chest.Lock + new Vector2(0.5f, 0), 1.2f, 0.9f);
        yield return metal.PunchScale(new Vector2(0, -0.9f), 0.9f, vibrato: 5);
    }

    public void Vanish()
    {
        metal.Destroy();
        Object.Destroy();
    }

    protected override void OnCreated()
    {
        Object.Add(board);
        metal = new StageObject("Metal", Object) { LocalScale = new Vector3(Lair.KeySize, Lair.KeySize, 1) };
        var head = metal.Put("Head", new SpriteRenderer(lair.Head) { Order = Order + 1 }, Lair.HeadOfKey(parts.Count));
        head.With(new Toy(() => Asked?.Invoke()));
        PutSign(head.Object.Put("Eye", new SpriteRenderer(lair.Eye) { Order = Order + 2 }, Lair.EyeOfKey).Object);
        metal.Put("Tail", new SpriteRenderer(lair.Tail) { Order = Order + 1 }, Lair.TailOfKey(parts.Count));
        foreach (var (i, part) in parts.Index())
        {
            var gap = new Gap(part, lair.Gap, lair.ShiningGap, Order + 1, lair.Piece, isFrame: false);
            Gaps.Add(metal.Put($"Gap {i}", gap, Lair.OnKey(i, parts.Count)));
            var piece = new Card(part, lair.Piece, inks.ElementAtOrDefault(i), colours, gap.Middle);
            Pieces.Add(new StageObject($"Piece {part.Text}").Add(piece));
            piece.PutInto(gap);
        }
    }

    // A picture of its word looks out of the heart, or the sign of its chest.
    void PutSign(StageObject eye)
    {
        if (chest.Question.Wanted.Image is { } picture)
            eye.PutPicture(picture, size: 0.7f, order: Order + 3);
        else
            eye.Put("Sign", new SpriteRenderer(chest.Sign) { Order = Order + 3 }).Sized(0.62f);
    }
}
