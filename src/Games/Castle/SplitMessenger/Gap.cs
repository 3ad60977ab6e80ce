namespace Corvanta.Games.Castle.MessengerGame;

/// <summary>A place on the banner of the queen who has to read the message. It can tell what belongs there.</summary>
sealed class Gap(StandardCurriculumData part) : Place(Court.Gap, Court.ShiningGap, order: 7, isFrame: true)
{
    const float Faint = 0.5f;

    readonly TextRenderer hint = new(part.Text, 0.74f)
    {
        Align = Align.Centre,
        Level = Level.Middle,
        Area = new Vector2(1.02f, 0.76f),
        AutoSize = (0.2f, 0.74f),
        Wraps = false,
        Order = 8,
        Colour = ((Rgba)Colour.Cream) with { A = 0 },
    };

    public StandardCurriculumData Part => part;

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
        Object.Put("Hint", hint);
    }
}
