using Corvanta.Games.Party;

namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>What somebody wishes for: a letter, a word, or the outline of a treat.</summary>
sealed class Board(Sprite paper, LetterColours colours) : InteractableObject
{
    // Of the treats, so that the longest one still fits, and a short one looks short.
    const float OutlineSize = 0.54f;

    readonly Emblem emblem = new(colours, 1.6f, order: 12);

    public event Action? Touched;

    public void Show(Wish wish)
    {
        if (wish.IsWritten)
        {
            emblem.Show(wish.Item, Guise.Text, isColoured: false);
            return;
        }
        var outline = Object.Put("Outline", new SpriteRenderer(wish.Treats[0]) { Order = 12 }.AsSilhouette());
        outline.Sized(OutlineSize * wish.Size);
    }

    /// <summary>It swells while its letter or word is said.</summary>
    public Beat Read() => emblem.Read();

    public Tween PopUp() => Object.ScaleTo(1, 0.45f).Eased(Ease.OutBack);

    protected override void OnCreated()
    {
        base.OnCreated();
        (Draggable, OriginalSize, Object.LocalScale) = (false, Vector3.One, default);
        Object.Add(new SpriteRenderer(paper) { Order = 10 });
        Object.Put("Emblem", emblem);
        Object.Add(new CircleCollider { Radius = 1.1f });
    }

    protected override void OnStartPointerDown() => Touched?.Invoke();
}
