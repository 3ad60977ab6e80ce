namespace Corvanta.Games.Town.WordPop;

/// <summary>A space rock that cracks, and is a handful of pebbles.</summary>
sealed class Asteroid(int number) : PopElement
{
    readonly (Sprite Whole, Sprite Cracked, Rgba Colour) look = Heavens.Rocks[number % Heavens.Rocks.Length];

    public override void Enter(float after)
    {
        var place = Object.Position.AsVector2();
        Object.Position += new Vector3(0, 11, 0);
        this.MoveTo(place, 0.9f).Eased(Ease.OutBack).After(after);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (Picture.Sprite, Picture.Order) = (look.Whole, Heavens.InTheWay + number);
        Hang();
    }

    protected override Story PopAnimationRoutine()
    {
        PopSounds.RockPops.Play();
        Picture.Sprite = look.Cracked;
        yield return Picture.ScaleTo(1.2f, 0.13f).Eased(Ease.OutQuad);
        Particles.Burst(
            new([PaperBits.Snippet, PaperBits.Dot], [look.Colour, Colour.Sand])
            {
                Burst = 16,
                Speed = (3, 9),
                Gravity = 9,
                Spin = 300,
            },
            Object.Position.AsVector2()
        );
        Picture.Object.IsOn = false;
        yield return Wait.Seconds(0.4f);
    }
}
