namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>A letter that was eaten, and comes up again in a bubble.</summary>
sealed class Burp(StandardCurriculumData letter, LetterColours colours) : Component
{
    const int Order = 60;

    readonly TextRenderer text = new(letter.Text, 1.2f)
    {
        Align = Align.Centre,
        Level = Level.Middle,
        Area = new Vector2(1.1f, 1.8f),
        AutoSize = (0.1f, 1.2f),
        Wraps = false,
        Colour = colours.TextNormalColor,
        Order = Order + 1,
    };

    /// <summary>It is said on its way up, and pops.</summary>
    public Story Rise()
    {
        Object.LocalScale = default;
        this.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        var rising = this.MoveBy(new Vector2(Chance.Range(-0.8f, 0.8f), 2.4f), 1.3f).Eased(Ease.OutSine);
        yield return Wait.All(rising, Wait.Seconds(letter.Audio.PlayCurriculum()));
        Particles.Burst(ParticleKind.Stars, Object.Position.AsVector2());
        Object.Destroy();
    }

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(Island.Bubble) { Order = Order });
        Object.Put("Letter", text);
    }
}
