/*
 * Carries a letter up the screen in a bubble, says it and bursts. OnCreated lays the text over the
 * bubble; Rise then plays the rest of its life, and ends by destroying the object.
 */
using Corvanta.Look.Games.OceanBubbles;

namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>What was eaten comes up again in a bubble.</summary>
sealed class Burp(StandardCurriculumData letter, LetterColours colours) : Component
{
    const int Order = 60;

    public static readonly Sheet Sheet = new("polly-burp");

    static readonly Sprite bubble = Sheet.Add("bubble", c => SeaParts.Bubble(c, 0, 0, 92, () => { }), lift: 5);

    readonly TextRenderer text = new(letter.Text, 1.2f)
    {
        Area = new Vector2(1.1f, 1.8f),
        AutoSize = (0.1f, 1.2f),
        Wraps = false,
        Colour = colours.TextNormalColor,
        Order = Order + 1,
    };

    /// <summary>It is said on its way up, unless it was just heard, and pops.</summary>
    public Story Rise(Vector2 way, float size = 1, bool isSaid = true)
    {
        Object.LocalScale = default;
        this.ScaleTo(size, 0.5f).Eased(Ease.OutBack);
        var rising = this.MoveBy(way, 1.3f).Eased(Ease.OutSine);
        // Waits for whichever takes longer, the climb of 1.3 seconds or the sound. With a sound of
        // 2 seconds it pops after 2; if isSaid is false nothing is played, and it pops after 1.3.
        yield return Wait.All(rising, Wait.Seconds(isSaid ? letter.Audio.PlayCurriculum() : 0));
        Particles.Burst(ParticleKind.Stars, Object.Position.AsVector2());
        Object.Destroy();
    }

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(bubble) { Order = Order });
        Object.Put("Letter", text);
    }
}
