namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>A part of a word on the sheet of music. Its beat draws a bar below it.</summary>
sealed class Syllable(StandardCurriculumData part, float size, Rgba colour) : Component
{
    const float BarHeight = 0.42f;
    const float BetweenBars = 0.1f;
    const float ShortestBar = 0.3f;

    // Room for the tail of a "p".
    const float BarBelow = 0.82f;

    /// <summary>With its bar, for letters of size 1.</summary>
    public const float Height = 1.38f;

    readonly TextRenderer letters = new(part.Text, size);
    SpriteRenderer bar = null!;

    public StandardCurriculumData Part => part;

    public Rgba Colour => colour;

    public float Width => letters.Width;

    /// <summary>Its letters jump out of the drum and land in their place, and the beat draws its bar.</summary>
    public Beat FlyFrom(Vector2 drum, float seconds)
    {
        var flying = new StageObject("Flying letters").Add(
            new TextRenderer(part.Text, size) { Colour = colour, Lift = 0.05f }
        );
        flying.Object.Position = new Vector3(drum, 0);
        flying.Object.LocalScale = new Vector3(1.5f, 1.5f, 1);
        flying.ScaleTo(letters.Object.Scale.AsVector2(), seconds);
        return flying.JumpTo(letters.Object.Position.AsVector2(), 1.1f, seconds).Then(Land).Then(flying.Object.Destroy);
    }

    public void Land()
    {
        letters.Colour = colour;
        bar.Object.IsOn = true;
        bar.Object.LocalScale = new Vector3(0.2f, 1, 1);
        bar.ScaleXTo(1, 0.25f).Eased(Ease.OutBack);
        Hop();
    }

    public void Hop() => letters.Punch(new Vector2(0, 0.25f), 0.4f, vibrato: 4);

    protected override void OnCreated()
    {
        Object.Put("Letters", letters);
        bar = Object.Put(
            "Bar",
            new SpriteRenderer(Bandstand.Bar)
            {
                Colour = colour,
                Fill = SpriteFill.Sliced,
                Size = new Vector2(Math.Max(Width - BetweenBars, ShortestBar), BarHeight * Math.Min(size, 1)),
            },
            new Vector2(0, -size * BarBelow)
        );
        bar.Object.IsOn = false;
    }
}
