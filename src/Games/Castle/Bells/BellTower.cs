namespace Corvanta.Games.Castle.BellsGame;

/// <summary>One of the two castles. The first bells that fill one decide which word lives there.</summary>
sealed class BellTower(int number, int arches, LetterColours colours) : Component
{
    const int Order = 2;
    const float HighestLeap = 12;
    const float OwlFliesHigher = 1.7f;

    // From its foot.
    static readonly Box outline = new(new Vector2(-2.2f, 0), new Vector2(2.2f, 6.4f));

    static readonly Rgba evening = new(0.8f, 0.76f, 0.86f);

    readonly SpriteRenderer walls = new(Castles.KeepOf(number, arches)) { Order = Order };
    readonly SpriteRenderer banner = new(Castles.BannerOf(number)) { Order = Order + 4 };
    readonly CastleBody body = new(number, Order);
    readonly Lettering name = new(colours, 1, new Vector2(2.4f, 1));
    readonly Tappable touch = new();
    Actor? owl;
    bool isBarred;

    public List<Place> Hooks { get; } = [];

    /// <summary>None before it has been decided.</summary>
    public Item? Word { get; private set; }

    /// <summary>It has been heard that all its bells ring the same word.</summary>
    public bool IsDone { get; private set; }

    public string Roof => Castles.Roofs[number];

    public IEnumerable<WordBell> Bells => Hooks.Select(hook => hook.Piece).OfType<WordBell>();

    public bool IsFull => Hooks.TrueForAll(hook => !hook.IsFree);

    /// <summary>Full, and of one word.</summary>
    public bool IsRight => IsFull && Word != null && Bells.All(bell => bell.Says(Word));

    /// <summary>For the next bell.</summary>
    public Place? FreeHook => IsDone || isBarred ? null : Hooks.Find(hook => hook.IsFree);

    /// <summary>For a bell that is let go there, wherever on the castle.</summary>
    public Place? HookFor(Vector2 finger) => outline.Contains(finger - Object.Position.AsVector2()) ? FreeHook : null;

    public Vector2 Top => Object.Position.AsVector2() + Castles.Banner;

    public void Call(Item word)
    {
        if (Word == word)
            return;
        Word = word;
        name.Write(word.Text, taught: "");
        name.PunchScale(0.3f, 0.6f, vibrato: 4);
    }

    public Beat Read() => name.Read(Word?.Audio);

    public void Shine(bool isOn) => Hooks.ForEach(hook => hook.Shines = isOn && !IsDone && !isBarred);

    public void Close()
    {
        IsDone = true;
        foreach (var bell in Bells)
            bell.Draggable = false;
    }

    /// <summary>One that is full rests until the other one is full, too.</summary>
    public void Rest(bool isResting)
    {
        walls.TintTo(isResting ? evening : Rgba.White, 0.5f);
        body.IsAsleep = isResting;
    }

    /// <summary>Out of the way for a child that mixes the two up: it sleeps, and neither takes nor gives a bell.</summary>
    public void Bar(bool isShut)
    {
        isBarred = isShut;
        foreach (var hook in Hooks)
            hook.SlotActive = !isShut && hook.IsFree;
        foreach (var bell in Bells)
            bell.Draggable = !isShut && !IsDone;
        Rest(isShut);
    }

    /// <summary>The more bells hang in it, the more awake it is.</summary>
    public void Wake() => body.Wake(Bells.Count());

    /// <summary>Grows out of the meadow, or sinks back.</summary>
    public Tween Unfold(bool isUp) => this.ScaleYTo(isUp ? 1 : 0, 0.7f).Eased(isUp ? Ease.OutBack : Ease.InBack);

    /// <summary>Until its next tap. It is only a toy.</summary>
    public Beat Tap() => touch.Tap(CueRole.Toy);

    /// <summary>Castles are heavier than they think, and whoever rides on one flies higher than the castle.</summary>
    public Beat Hop(float lean, float height = 0.5f)
    {
        var seconds = 0.3f + 0.2f * height;
        body.Stamp();
        this.PunchScale(new Vector2(0.04f, -0.07f), 0.6f, vibrato: 4);
        this.PunchTurn(lean, 0.6f, vibrato: 3);
        owl?.JumpUp(OwlFliesHigher * height, 1.2f * seconds, local: true);
        return this.JumpUp(height, seconds);
    }

    public Beat Mount(Actor rider)
    {
        owl = rider;
        rider.HasShadow = false;
        rider.Play("hop");
        return rider.JumpTo(Top + Castles.OnBanner, 1.6f, 0.8f).Then(() => rider.Object.SetParent(Object));
    }

    /// <summary>It is ticklish, as far as it is awake.</summary>
    void Giggle()
    {
        BellsAudioDB.General_Popup.Play();
        body.Stamp();
        this.PunchScale(new Vector2(0.02f, -0.03f), 0.5f, vibrato: 4);
    }

    /// <summary>So high that nobody is in the way, and down again with a thump.</summary>
    public Tween LeapTo(Vector2 foot, float seconds) => this.JumpTo(foot, HighestLeap, seconds).Then(() => Hop(0));

    /// <summary>From one foot to the other.</summary>
    public Tween WaddleTo(Vector2 foot, float seconds)
    {
        const int steps = 6;
        this.TurnTo(3, seconds / steps / 2).Eased(Ease.InOutSine).ThereAndBack().Times(steps);
        return this.JumpTo(foot, 0.25f, seconds, steps).Eased(Ease.Linear);
    }

    protected override void OnCreated()
    {
        Object.LocalScale = new Vector3(1, 0, 1);
        Object.Add(walls);
        Object.Put("Body", body);
        for (var i = 0; i < arches; i++)
            Hooks.Add(
                Object.Put(
                    $"Hook {i}",
                    new Place(Castles.Hook, Castles.ShiningHook, Order + 1),
                    Castles.Beam(i, arches)
                )
            );
        Object.Add(new BoxCollider { Size = outline.Size, Offset = outline.Centre });
        Object.Add(touch).Tapped.Add(Giggle);
        Object.Put("Banner", banner);
        Object.Put("Name", name, Castles.Banner);
        name.Order = banner.Order + 1;
    }
}
