namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>What the jellies have said, as large as can be, on the jelly that covers the screen.</summary>
sealed class BigLetter(StandardCurriculumData item, LetterColours colours) : Component
{
    const float Radius = 2.1f;

    readonly TextRenderer text = new(item.Text, 3.4f)
    {
        Area = new Vector2(1.6f, 2.4f) * Radius,
        AutoSize = (0.5f, 3.4f),
        Wraps = false,
        Colour = colours.TextNormalColor,
        Order = ScreenSplat.InFront + 2,
    };

    /// <summary>Until it has been said.</summary>
    public Beat Read() =>
        this.DoAudioHighlight(item.Audio, text, colours.TextHighlightColor, colours.StrokeHighlightColor, scale: 1.2f);

    public Beat SlideOff() => this.MoveYTo(-9, 1.6f).Eased(Ease.InCubic).Then(Object.Destroy);

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(Pieces.BigDisc) { Order = ScreenSplat.InFront + 1 });
        Object.Put("Text", text);
        Object.LocalScale = default;
        this.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
    }
}
