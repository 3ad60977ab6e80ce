namespace Corvanta.Games.Castle;

/// <summary>A place in a row that has to be put in order. It can tell what belongs there.</summary>
sealed class Gap(StandardCurriculumData part, Sprite empty, Sprite shining, int order, CardCut cut, bool isFrame = true)
    : Place(empty, shining, order, isFrame)
{
    const float Faint = 0.55f;

    Renderer hint = null!;

    /// <summary>A finger has come down on it.</summary>
    public event Action? Touched;

    public StandardCurriculumData Part => part;

    public bool IsRight => Piece?.Says(part) == true;

    public Tween Pulse() => this.PunchScale(0.12f, 0.5f, vibrato: 4);

    /// <summary>For a moment, or until the right piece lies there.</summary>
    public void Tell(bool stays)
    {
        var telling = hint.FadeTo(Faint, 0.25f);
        if (!stays)
            telling.Then(hint.FadeTo(0, 0.4f).After(0.5f));
    }

    public void Keep() => hint.FadeTo(0, 0.1f);

    protected override void OnCreated()
    {
        base.OnCreated();
        hint = part.Image == null ? PutLetters() : Object.PutPicture(part.Image, cut.Room.Y * 1.3f);
        hint.Order = Depth;
        hint.Colour = hint.Colour with { A = 0 };
        Object.Add(new Tappable()).Tapped.Add(Answer);
    }

    void Answer()
    {
        Pulse();
        Touched?.Invoke();
    }

    TextRenderer PutLetters()
    {
        var letters = Object.Put("Hint", Lettering.In(cut.Room, cut.Letters), cut.At);
        (letters.Text, letters.Colour) = (part.Text, Colour.Cream);
        return letters;
    }
}
