using static Corvanta.Games.Words.Wormy.OriginAudioDataWormy;

namespace Corvanta.Games.Words.Wormy;

/// <summary>
/// What has been spelt sits on the worm's back from then on, and is thrown up by every bump. Tapped, it says its word.
/// </summary>
/// <param name="ahead">Who sits nearer to its head.</param>
sealed class Rider(Worm worm, Item word, IReadOnlyList<Rider> ahead) : Component, IClicked
{
    const float Size = 1.3f;
    const int FirstSeat = 2;
    const int FoldsOfSeat = 3;

    // Before the folds, and behind the head.
    const int Above = 3;
    const float BobsASecond = 7;

    const float Apart = 0.7f;
    const float FromHead = 1;
    const float ClimbsASecond = 4;

    static readonly Vector2 onBack = new(0, 0.62f);

    // Where the worm lies over itself, there are two rows of them, one above the other or side by side. Where it crawls up,
    // the first one leans out from behind its head.
    static readonly Vector2[] rows = [Vector2.Zero, new(0, 0.85f), new(1.05f, 0), new(-1.05f, 0)];

    readonly SortingGroup layer = new();
    StageObject figure = null!;
    Vector2 seat;
    Vector2 aside;
    bool isRiding = true;

    public Item Word => word;

    /// <summary>In one leap, from wherever it was shown.</summary>
    public void HopOn(Vector2 from)
    {
        Follow();
        figure.Position = new Vector3(from, 0);
        figure.JumpTo(Vector2.Zero, 2, 0.9f, local: true);
    }

    /// <summary>Whee!</summary>
    public void FlyUp()
    {
        figure.JumpTo(Vector2.Zero, Chance.Range(0.7f, 1.5f), 0.6f, local: true);
        figure.TurnBy(ahead.Count % 2 == 0 ? 360 : -360, 0.6f).Then(() => figure.LocalAngle = 0);
    }

    /// <summary>For good.</summary>
    public Tween LeapOff(Vector2 place, float size, int order)
    {
        (isRiding, layer.Order) = (false, order);
        figure.ScaleTo(size / Size, 0.7f);
        return this.JumpTo(place, 1.5f, 0.7f);
    }

    protected override void OnCreated()
    {
        Object.Add(layer);
        figure = new StageObject("Figure", Object);
        figure.PutItem(word, Size);
        figure.Add(new BoxCollider { Size = new(Size) });
        figure.Add(new Toy(static () => Step.Play()));
    }

    // Whoever pulls at it means the worm.
    void IClicked.OnClicked(Pointer pointer)
    {
        if (!pointer.IsDragging && InputController.InputAvailable)
            word.Audio.PlayAside();
    }

    protected override void LateUpdate()
    {
        if (isRiding)
            Follow();
    }

    void Follow()
    {
        var fold = worm.Folds[FirstSeat + FoldsOfSeat * ahead.Count];
        figure.IsOn = fold.Object.IsOn;
        layer.Order = fold.Order + Above;
        var bob = worm.IsCrawling ? 0.08f * MathF.Abs(MathF.Sin(BobsASecond * (float)Clock.Time - ahead.Count)) : 0;
        var place = fold.Object.Position.AsVector2();
        var row = rows.FirstOrDefault(row =>
            ahead.All(other => Vector2.Distance(other.seat, place + row) > Apart)
            && Vector2.Distance(worm.Place, place + row + onBack) > FromHead
        );
        seat = place + row;
        var climb = new Vector2(ClimbsASecond * Clock.Delta);
        aside = figure.IsOn ? aside + Vector2.Clamp(row - aside, -climb, climb) : Vector2.Zero;
        Object.Position = new Vector3(place + onBack + aside + new Vector2(0, bob), 0);
    }
}
