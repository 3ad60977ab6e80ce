namespace Corvanta.Games.Toybox.TapTheHatGame;

/// <summary>A puff of paper with a letter or word on it. Tapped, it is read again.</summary>
sealed class Cloud(LetterColours colours, Sprite paper, Vector2 room) : InteractableObject
{
    const int Order = 20;

    readonly Lettering lettering = new(colours, room.Y, room);

    public SoundClip? Says { private get; set; }

    /// <param name="taught">What is to stand out in it.</param>
    public void Write(string text, string? taught = null) => lettering.Write(text, taught);

    public Beat Read(SoundClip? clip) => lettering.Read(Says = clip);

    /// <summary>Out of somebody's mouth, to its place.</summary>
    public Tween FlyTo(Vector2 place, Vector2 from)
    {
        Object.Position = new Vector3(from, 0);
        this.ScaleTo(1, 0.45f).Eased(Ease.OutBack);
        return this.MoveTo(place, 0.45f).Eased(Ease.OutBack);
    }

    public Tween FlyBack(Vector2 into)
    {
        this.ScaleTo(0, 0.3f).Eased(Ease.InBack);
        return this.MoveTo(into, 0.3f).Eased(Ease.InQuad);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(paper) { Order = Order });
        Object.Put("Text", lettering);
        lettering.Order = Order + 1;
        Object.LocalScale = default;
    }

    protected override void OnStartPointerDown()
    {
        this.PunchScale(0.08f, 0.4f, vibrato: 4);
        Says?.PlayAside();
    }
}
