using static Corvanta.Games.Words.MyReved.RevedSounds;

namespace Corvanta.Games.Words.MyReved;

/// <summary>
/// A word, its picture or both, to be carried to where it belongs. It says its word when it is touched, unless that is for
/// the child to read.
/// </summary>
sealed class Card(Item means, Sprite paper) : InteractableObject, IChoice
{
    const float HomewardSeconds = 0.45f;

    public Item Means => means;

    /// <summary>Nobody asks for it any more. It may be carried there all the same.</summary>
    public bool IsForFun { get; set; }

    /// <summary>It says its word only in the paper hand.</summary>
    public bool IsToRead { get; set; }

    protected override CueRole OwnRole => IsForFun ? CueRole.Toy : base.OwnRole;

    /// <summary>Someone has taken hold of it.</summary>
    public Action? Taken { get; set; }

    /// <summary>It was carried along and is let go. Answers whether it stays there.</summary>
    public Func<Card, bool>? LetGo { get; set; }

    public Vector2 Place => Object.Position.AsVector2();

    /// <summary>With a text of this height, and a picture of this size above it; zero for none.</summary>
    public Card Show(float text, float picture = 0)
    {
        var above = text > 0 && picture > 0;
        if (picture > 0)
            Object
                .Put("Picture", new SortingGroup { Order = 1 }, above ? new(0, 0.27f) : default)
                .Object.PutItem(means, picture);
        if (text > 0)
            Object.Put("Word", new TextRenderer(means.Text, text) { Order = 2 }, above ? new(0, -0.62f) : default);
        return this;
    }

    public Beat GoHome() => this.MoveTo(OriginalPosition.AsVector2(), HomewardSeconds).Eased(Ease.InOutSine);

    /// <summary>It belongs there from now on.</summary>
    public void MoveHome(Vector3 place)
    {
        OriginalPosition = place;
        GoHome();
    }

    /// <summary>A little askew: it doesn't belong there.</summary>
    public void Wobble()
    {
        jiggle.Play();
        this.TurnTo(7, 0.12f).ThereAndBack().Times(2).Then(() => Object.LocalAngle = 0);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        InteractionScale = 1.1f;
        Object.Add(new SortingGroup { Order = GameMyReved.CardOrder });
        Object.Add(new SpriteRenderer(paper));
        Object.EnsureCollider();
    }

    protected override void OnStartPointerDown()
    {
        card_scale.Play();
        if (!IsToRead || IsShown)
            means.Audio.PlayAside();
        Taken?.Invoke();
    }

    protected override void OnDragComplete()
    {
        drop.Play();
        if (LetGo?.Invoke(this) != true)
            base.OnDragComplete();
    }
}
