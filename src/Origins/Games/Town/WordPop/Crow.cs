namespace Corvanta.Games.Town.WordPop;

/// <summary>It sits on a washing line, and flies home when it is tapped or shooed.</summary>
sealed class Crow(int number) : PopElement
{
    const float FlyingSeconds = 1.5f;
    const float BetweenBeats = 0.09f;

    protected override bool IsWipedAway => true;

    bool FacesLeft => number % 2 == 1;

    public override void Enter(float after)
    {
        var place = Object.Position.AsVector2();
        Object.Position += new Vector3(FacesLeft ? 9 : -9, 7, 0);
        StartRoutine(Flap(after + 1));
        this.MoveTo(place, 1)
            .Eased(Ease.OutQuad)
            .After(after)
            .Then(() => Picture.PunchScale(new Vector2(0.12f, -0.2f), 0.5f, vibrato: 4));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Down to its feet.
        Object.Need<CircleCollider>().Radius = 1.1f;
        (Picture.Sprite, Picture.Order, Picture.FlipX) = (Heavens.Crow, Heavens.InTheWay + number, FacesLeft);
    }

    protected override Story PopAnimationRoutine()
    {
        PopSounds.CrowFlies.Play();
        yield return Picture.ScaleTo(new Vector2(1.15f, 0.72f), 0.12f).Eased(Ease.OutQuad);
        Picture.ScaleTo(1, 0.2f).Eased(Ease.OutBack);
        Particles.Burst(ParticleKind.Leaves with { Burst = 3 }, Object.Position.AsVector2());
        StartRoutine(Flap(FlyingSeconds));
        var way = new Vector2(Chance.Range(12f, 14f) * (FacesLeft ? -1 : 1), Chance.Range(8f, 10f));
        yield return this.MoveBy(way, FlyingSeconds).Eased(Ease.InSine);
    }

    Story Flap(float seconds)
    {
        for (var beat = 0; beat * BetweenBeats < seconds; beat++)
        {
            Picture.Sprite = Heavens.FlyingCrow[beat % 2];
            yield return Wait.Seconds(BetweenBeats);
        }
        Picture.Sprite = Heavens.Crow;
    }
}
