namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>
/// The board with the child's code: a row of places, and the blocks that lie ready for them. Each game draws its own, and
/// says where things are on it.
/// </summary>
abstract class CodeRow(CodeQuestion question) : Component
{
    /// <summary>Orders, back to front. What lies ready can hide behind the board.</summary>
    public const int Ready = 60;
    public const int Board = 62;
    public const int Hollows = 64;
    public const int InPlace = 70;
    public const int Held = 90;

    const float Reach = 1.3f;

    // Where a code is kept, after what the performance has judged.
    const char Judged = '!';

    readonly List<Place> places = [];
    readonly List<Block> blocks = [];

    // Where the block lay that is being carried. If it lay ready, there is none.
    Place? left;

    public IReadOnlyList<Place> Places => places;

    public IReadOnlyList<int> Code => question.Code;

    /// <summary>Of its question.</summary>
    public string Mark => question.Mark;

    protected int Offered => question.Blocks.Count;

    internal bool HasTakenReadyOne => left == null;

    // Tapped, it waits for the place that is tapped next.
    Block? Chosen
    {
        get;
        set
        {
            field?.IsChosen = false;
            field = value;
            value?.IsChosen = true;
            Light(value != null);
        }
    }

    // What has been shown to be right stays where it is.
    IEnumerable<Place> Free => places.Where(static place => place.Block is not { IsRight: true });

    /// <summary>Counts what the child has laid down and taken away.</summary>
    public int Changes { get; private set; }

    /// <summary>From so many misses on, the block that is wanted next calls.</summary>
    public bool PointsOut
    {
        get;
        set
        {
            field = value;
            Expect();
        }
    }

    /// <summary>There is a block in each place, and none that has just been tried there.</summary>
    public bool IsReady => places.TrueForAll(place => !place.IsOpen);

    /// <summary>Something lies where it has just been tried in vain.</summary>
    public bool HasWrong => places.Exists(place => place.Block is { IsWrong: true });

    public bool IsEmpty => places.TrueForAll(place => place.Block == null);

    public bool IsSolved => places.TrueForAll(IsRight);

    /// <summary>The next place to be filled, and what belongs there.</summary>
    public (Block Block, Place Place)? Next =>
        places.Find(place => place.IsOpen) is { } place && Spare(question.Code[place.Index]) is { } block
            ? (block, place)
            : null;

    /// <summary>The code has been performed, and was right.</summary>
    public bool IsClosed { get; private set; }

    /// <summary>
    /// What the child has laid, from left to right, to be kept and to be laid again. What was judged stays so.
    /// </summary>
    public string Kept
    {
        get => string.Join(',', places.Select(static place => Describe(place.Block)));
        set
        {
            foreach (var (place, block) in places.Zip(value.Split(',')))
                Lay(place, block);
        }
    }

    /// <summary>The same, for who is called away while a wrong code is performed: what is right stays.</summary>
    public string KeptAsJudged =>
        string.Join(',', places.Select(place => IsRight(place) ? $"{place.Block!.Number}{Judged}" : ""));

    /// <summary>Where blocks of this number lie ready.</summary>
    public StageObject HomeOf(int number) => blocks.Find(block => block.Number == number)!.Home;

    /// <summary>The child has laid something down, or taken it away.</summary>
    public Action? Changed { get; set; }

    /// <summary>What a block stands for was asked.</summary>
    public Action? Tried { get; set; }

    public Action<Block>? BlockTouched { get; set; }

    public Action<Place>? PlaceTouched { get; set; }

    public Action<Block>? Laid { get; set; }

    /// <summary>Let go beside every place. It is on its way back.</summary>
    public Action<Block>? Strayed { get; set; }

    public bool IsRight(Place place) => place.Block?.Number == question.Code[place.Index];

    /// <summary>Those that lie ready, from left to right.</summary>
    public IEnumerable<Block> Spares =>
        blocks.Where(block => block.Place == null).OrderBy(block => block.Home.Position.X);

    public void Light(bool isOn)
    {
        foreach (var place in places)
            place.IsLit = isOn && place.IsOpen;
    }

    /// <summary>For who starts too soon, or asks somebody what to do.</summary>
    public void ShowOpenPlaces()
    {
        foreach (var place in places)
            if (place.IsOpen)
                place.Blink(times: 2);
    }

    /// <summary>What lies ready stirs, one after the other, from left to right: the child can begin.</summary>
    public void Pulse()
    {
        foreach (var (index, block) in Spares.Index())
            block.ScaleTo(1.12f, 0.15f).ThereAndBack().After(0.3f * index);
    }

    /// <summary>Where it lies ready, also while what it lies on is still bouncing.</summary>
    public Vector3 RestOf(Block block) => Object.ToWorld(new Vector3(RestOf(block.Number), 0));

    /// <summary>Nothing is carried any more. What is touched still does what it stands for.</summary>
    public void Close()
    {
        IsClosed = true;
        Chosen = null;
        PlaceTouched = null;
        Strayed = null;
        foreach (var block in blocks)
            block.Draggable = false;
    }

    /// <summary>What does not belong where it is goes home.</summary>
    public void SendHome(Block block)
    {
        block.Place?.Block = null;
        block.FlyHome();
        Expect();
    }

    /// <summary>What is wanted next goes where it belongs, and stays there.</summary>
    public void LayNext()
    {
        if (Next is not var (block, place))
            return;
        block.IsRight = true;
        Exchange(place, block);
    }

    internal void Touch(Block block)
    {
        // Whoever has asked a place, and now has an idea, is no longer asking.
        places.ForEach(static place => place.Questions = 0);
        if (block is { Place: { } place, IsRight: false } && Chosen is { } other)
        {
            Exchange(place, other);
            return;
        }
        Chosen = block.Place == null && !IsClosed && Free.Any() ? block : null;
        Tried?.Invoke();
        BlockTouched?.Invoke(block);
    }

    // Whoever taps a block, and then one that is laid, has thought again.
    void Exchange(Place place, Block other)
    {
        Chosen = null;
        place.Block?.FlyHome();
        place.Block = other;
        other.FlyTo(place);
        Laid?.Invoke(other);
        Refill(other);
        NoteChange();
    }

    // Whoever has chosen a block means it for this place, and asks nothing.
    internal void Touch(Place place)
    {
        if (Chosen == null)
            PlaceTouched?.Invoke(place);
    }

    internal void PickUp(Block block)
    {
        Chosen = null;
        Light(true);
        Refill(block);
        left = block.Place;
        if (left == null)
            return;
        (left.Block, block.Place) = (null, null);
        NoteChange();
    }

    internal void PutDown(Block block)
    {
        Light(false);
        var at = block.Object.Position.AsVector2();
        var near = Free.MinBy(Distance);
        if (near == null || Distance(near) > Reach)
        {
            Strayed?.Invoke(block);
            return;
        }
        if (near.Block is { } other)
            MakeRoom(other);
        (near.Block, block.Place) = (block, near);
        Laid?.Invoke(block);
        Refill(block);
        NoteChange();

        float Distance(Place place) => Vector2.Distance(place.Object.Position.AsVector2(), at);
    }

    // Two that are laid change places.
    void MakeRoom(Block other)
    {
        if (left == null)
        {
            other.FlyHome();
            return;
        }
        left.Block = other;
        other.FlyTo(left);
    }

    /// <summary>It has arrived. Where another lies ready already, one is enough.</summary>
    internal void Settle(Block block)
    {
        if (block.Place != null || !HasAnother(block))
            return;
        if (Chosen == block)
            Chosen = null;
        blocks.Remove(block);
        block.Object.Destroy();
        Expect();
    }

    protected abstract Vector2 SpotOfPlace(int index);

    protected abstract Vector2 SpotOfHome(int index);

    protected abstract Place MakePlace(int index);

    protected abstract Block MakeBlock(int number, StageObject home);

    protected override void OnCreated()
    {
        for (var index = 0; index < question.Code.Count; index++)
        {
            var place = MakePlace(index);
            place.Row = this;
            places.Add(Object.Put("Place", place, SpotOfPlace(index)));
        }
        foreach (var (index, number) in question.Blocks.Index())
        {
            var home = new StageObject("Home", Object) { LocalPosition = new Vector3(SpotOfHome(index), 0) };
            Furnish(home, number);
            PutReady(number, home);
        }
        Expect();
    }

    /// <summary>What a block lies on, if there is anything.</summary>
    protected virtual void Furnish(StageObject home, int number) { }

    void PutReady(int number, StageObject home)
    {
        var block = MakeBlock(number, home);
        block.Row = this;
        blocks.Add(block);
        Object.Put("Block", block, RestOf(number));
    }

    Vector2 RestOf(int number) => SpotOfHome(question.Blocks.TakeWhile(other => other != number).Count());

    static string Describe(Block? block) =>
        block == null ? ""
        : block.IsJudged ? $"{block.Number}{Judged}"
        : $"{block.Number}";

    void Lay(Place place, string laid)
    {
        if (!int.TryParse(laid.TrimEnd(Judged), out var number) || Spare(number) is not { } block)
            return;
        place.Block = block;
        block.LieIn(place);
        if (laid.EndsWith(Judged) && IsRight(place))
            block.IsRight = true;
        else if (laid.EndsWith(Judged))
            block.Reject();
        Refill(block);
    }

    // Whoever reaches for the next one finds it, also while the paper hand still carries this one about.
    void Refill(Block taken)
    {
        if (!HasAnother(taken))
            PutReady(taken.Number, taken.Home);
        Expect();
    }

    bool HasAnother(Block than) =>
        blocks.Exists(other => other != than && other.Home == than.Home && other.Place == null);

    void NoteChange()
    {
        Changes++;
        Changed?.Invoke();
        Expect();
    }

    Block? Spare(int number) => blocks.Find(block => block.Place == null && block.Number == number);

    // What has just been tried there lies over it.
    static IEnumerable<StageObject> WhereToTap(Place place) =>
        place.Block is { } tried ? [place.Object, tried.Object] : [place.Object];

    // What a child would do now that has understood, and what would be a mistake.
    void Expect()
    {
        var next = Next;
        var open = places.FindAll(place => place.IsOpen);
        foreach (var block in blocks)
        {
            var isWanted = next?.Block.Number == block.Number;
            var isOffered = next != null && block.Place == null;
            block.DropTarget = isOffered ? next!.Value.Place.Object : null;
            block.OtherPlaces = isOffered ? [.. open.SelectMany(WhereToTap)] : [];
            block.RightPlaces = block.OtherPlaces;
            block.Role =
                !isOffered ? CueRole.Toy
                : isWanted ? CueRole.Wanted
                : CueRole.Wrong;
            ((IChoice)block).Show(PointsOut && isOffered && isWanted ? Help.PointOut : Help.None);
        }
    }
}
