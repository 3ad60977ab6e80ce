namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>Lies on the way and says what is written on it.</summary>
sealed class Leaf(Item item, Dressing dressing, LetterColours colours) : InteractableObject, IChoice
{
    const float FullSize = 1;

    static readonly Rgba shade = new(0.66f, 0.6f, 0.72f);

    readonly SpriteRenderer paper = new(dressing.Leaf) { Order = 5 };
    readonly TextRenderer letters = new(item.Text, FullSize)
    {
        Order = 6,
        Area = new Vector2(1.8f, 1.1f),
        AutoSize = (0.3f, FullSize),
        Wraps = false,
        Colour = colours.TextNormalColor,
    };

    public Item Means => item;

    // One drives to it.
    protected override CueRole OwnRole => CueRole.Toy;

    public bool IsEaten { get; private set; }

    public Beat Say()
    {
        this.PunchScale(0.15f, 0.5f, vibrato: 4);
        return letters.DoAudioHighlight(item.Audio, letters, colours.TextHighlightColor, colours.StrokeHighlightColor);
    }

    /// <summary>The bug does not like it.</summary>
    public void Darken()
    {
        paper.TintTo(shade, 0.5f);
        letters.TintTo(Colour.Plum, 0.5f);
    }

    public void BeEaten()
    {
        IsEaten = true;
        paper.Sprite = dressing.Rest;
        letters.Object.IsOn = false;
        Particles.Burst(dressing.Crumbs, Object.Position.AsVector2());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(paper);
        Object.Add(new CircleCollider { Radius = 0.9f });
        Object.Put("Letters", letters);
    }

    protected override void OnStartPointerDown()
    {
        if (!IsEaten)
        {
            this.PunchScale(0.15f, 0.5f, vibrato: 4);
            item.Audio.PlayAside();
            return;
        }
        BugDriveAudioDB.SFX_LeafEat.Play();
        BeEaten();
    }
}
