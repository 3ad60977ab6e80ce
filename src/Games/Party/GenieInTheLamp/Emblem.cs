namespace Corvanta.Games.Party.GenieGame;

/// <summary>An item of the lesson as a word, a picture or a mere sound. It swells while it is said.</summary>
/// <param name="size">The width that it has, in units.</param>
sealed class Emblem(LetterColours colours, float size, int order) : Component
{
    readonly TextRenderer text = new("", size * 0.62f)
    {
        Align = Align.Centre,
        Level = Level.Middle,
        Area = new Vector2(size, size * 0.75f),
        AutoSize = (size * 0.15f, size * 0.62f),
        Wraps = false,
        HasTags = true,
        Order = order,
    };

    StandardCurriculumData? item;
    StageObject? picture;

    /// <summary>An item that has no picture shows its text.</summary>
    public void Show(StandardCurriculumData shown, Guise guise, bool isColoured)
    {
        Clear();
        item = shown;
        if (guise == Guise.Sound)
            picture = Object.Put("Waves", new SpriteRenderer(LampShop.Waves) { Order = order }).Object;
        else if (guise == Guise.Picture && shown.Image != null)
            picture = Object.PutPicture(shown.Image, size * 0.9f, order).Object.Parent;
        else
            text.Text = isColoured && shown.IsColored ? shown.ColoredText : shown.Text;
    }

    public void Clear()
    {
        picture?.Destroy();
        (picture, item, text.Text, text.Colour) = (null, null, "", colours.TextNormalColor);
    }

    /// <summary>Until it has been said.</summary>
    public Beat Read() =>
        this.DoAudioHighlight(item?.Audio, text, colours.TextHighlightColor, colours.StrokeHighlightColor, scale: 1.2f);

    protected override void OnCreated() => Object.Add(text);
}
