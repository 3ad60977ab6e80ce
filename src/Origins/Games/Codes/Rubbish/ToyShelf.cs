namespace Corvanta.Games.Codes.Rubbish;

/// <summary>
/// Zovo's shelf: what stands on it stays, also on later days. It hangs at the back, and comes forward to be looked at.
/// </summary>
/// <param name="asked">It was touched. Zovo says what it is, or has no time for it.</param>
sealed class ToyShelf(GameSaveData save, Func<bool> asked) : Component
{
    /// <summary>In pixels, as it is drawn.</summary>
    public const int BetweenBoards = 340;

    const int Sockets = 8;
    const int OnBoard = Sockets / 2;
    const int BetweenToys = 330;
    const float Far = 0.386f;

    static readonly Vector2 hidePosition = Screen.Spot(306, 470) + new Vector2(Workshop.Away, 0);
    static readonly Vector2 showPosition = Screen.Spot(960, 900) + new Vector2(Workshop.Away, 0);
    static readonly SoundTable noises = SoundTable.Named("AudioDatabaseZeridodoz.layers.ZovosMachinery");

    readonly SortingGroup paper = new() { Order = Workshop.Back + 1 };
    readonly SoundSource noise = new();
    int pressOfToy;

    public bool IsForward { get; private set; }

    public int Toys => save.unlockedSpecialGifts.Count;

    /// <summary>How it hangs at the back: for the film, too.</summary>
    public static (Vector2 Place, float Size) Hanging => (hidePosition, Far);

    /// <summary>Where a toy stands there.</summary>
    public static (Vector2 Place, float Size) Stand(int socket) => (hidePosition + Far * In(socket), Far);

    /// <summary>A toy that is not on the shelf yet; none if all are, or if there is no room.</summary>
    public int? GetRandomGift()
    {
        var left = Enumerable
            .Range(0, Workshop.Toys.Count)
            .Except(save.unlockedSpecialGifts.Select(gift => gift.ITEM_ID));
        return FreeSockets().Count > 0 && left.ToList() is [_, ..] toys ? Chance.Pick(toys) : null;
    }

    /// <summary>It is the child's at once, even if that leaves now.</summary>
    public Story SendGiftToGalery(int gift, IPlaced toy)
    {
        var socket = Chance.Pick(FreeSockets());
        save.unlockedSpecialGifts.Add(new() { SOCKET_ID = socket, ITEM_ID = gift });
        save.Save();
        yield return Show();
        yield return toy.JumpTo(showPosition + In(socket), 1.2f, 0.8f);
        toy.Object.Destroy();
        PutToy(socket, gift).PunchScale(0.2f, 0.7f, vibrato: 3);
        Particles.Burst(ParticleKind.Hearts, showPosition + In(socket) + Vector2.UnitY);
        yield return Wait.For(LookAt());
    }

    public Beat Show()
    {
        (IsForward, paper.Order) = (true, Workshop.Forward);
        noise.Play(noises["gallery_screen_drops_down"]);
        this.ScaleTo(1, 0.7f).Eased(Ease.OutBack);
        return this.MoveTo(showPosition, 0.7f).Eased(Ease.OutQuad);
    }

    public Beat Hide()
    {
        noise.Play(noises["gallery_screen_goes_up_back_to_main_game"]);
        this.ScaleTo(Far, 0.6f).Eased(Ease.InOutSine);
        return this.MoveTo(hidePosition, 0.6f)
            .Eased(Ease.InOutSine)
            .Then(() => (IsForward, paper.Order) = (false, Workshop.Back + 1));
    }

    protected override void OnCreated()
    {
        Object.Add(paper);
        Object.Add(noise);
        Object.Position = new Vector3(hidePosition, 0);
        Object.LocalScale = new Vector3(Far, Far, 1);
        Object.Put("Boards", new SpriteRenderer(Workshop.Shelf));
        var boards = new BoxCollider(1380 / Screen.PixelsPerUnit, 5.6f) { Offset = new Vector2(0, 2.2f) };
        Object.Add(boards);
        Object.Add(new Tappable { Tapped = { Touch } });
        var isTaken = new HashSet<int>();
        foreach (var gift in save.unlockedSpecialGifts)
            if (gift is { SOCKET_ID: >= 0 and < Sockets } && isTaken.Add(gift.SOCKET_ID))
                if (gift.ITEM_ID >= 0 && gift.ITEM_ID < Workshop.Toys.Count)
                    PutToy(gift.SOCKET_ID, gift.ITEM_ID);
    }

    static Vector2 In(int socket) =>
        new Vector2((socket % OnBoard).CenterAlign(OnBoard) * BetweenToys, socket < OnBoard ? BetweenBoards : 0)
        / Screen.PixelsPerUnit;

    List<int> FreeSockets() =>
        [.. Enumerable.Range(0, Sockets).Except(save.unlockedSpecialGifts.Select(gift => gift.SOCKET_ID))];

    Toy PutToy(int socket, int gift) =>
        Object.Put("Toy", new Toy(Play), In(socket)).With(new SpriteRenderer(Workshop.Toys[gift]) { Order = 1 });

    void Play()
    {
        pressOfToy = Input.Presses;
        if (IsForward)
            noise.Play(noises["special_item_appears"]);
        else
            Touch();
    }

    void Touch()
    {
        if (!IsForward && InputController.InputAvailable && asked())
            StartRoutine(Look());
    }

    Story Look()
    {
        yield return Show();
        yield return Wait.For(LookAt());
    }

    // Whoever touches a toy plays with it. Any other touch, or none for a while, and the shelf goes back.
    Story LookAt()
    {
        var (last, since) = (Input.Presses, Clock.Time);
        while (Clock.Time - since < Patience.Thinking)
        {
            yield return Wait.Frame;
            if (Input.Presses == last)
                continue;
            (last, since) = (Input.Presses, Clock.Time);
            yield return Wait.Frame;
            if (pressOfToy != last)
                break;
        }
        yield return Hide();
    }
}
