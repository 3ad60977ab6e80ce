namespace Corvanta.Games.Town.StampingCrab;

// Not every word lies still: some swim, and some have a crab beneath them.
sealed partial class BeachWord
{
    const float CrabSize = 0.6f;

    Actor? bearer;

    public bool HasLegs => bearer != null;

    /// <summary>On the tide, each in its own time.</summary>
    public void Swim()
    {
        var seconds = Chance.Range(1.2f, 1.8f);
        (body.LocalAngle, body.LocalPosition) = (-2.5f, new Vector3(-0.25f, -0.05f, 0));
        body.TurnTo(2.5f, seconds).Eased(Ease.InOutSine).ThereAndBack().Forever();
        body.MoveTo(new Vector2(0.3f, 0.08f), 1.7f * seconds, local: true)
            .Eased(Ease.InOutSine)
            .ThereAndBack()
            .Forever();
    }

    /// <summary>A crab comes out of the sand beneath it, and can't keep still.</summary>
    public void GetLegs(string shell)
    {
        // Whoever is further down is in front.
        Layer = Beach.Words + (int)(5 - Object.Position.Y);
        bearer = new Actor(CrabPuppets.Team) { Order = -1, HasShadow = false };
        body.Put("Crab", bearer, new Vector2(0, -0.78f)).Sized(0.1f).Wear(shell).Play("scuttle");
        bearer.ScaleTo(CrabSize, 0.4f).Eased(Ease.OutBack);
        Particles.Burst(Beach.Dust, Object.Position.AsVector2() - new Vector2(0, 0.6f));
        var side = Chance.Range(0, 2) * 2 - 1;
        body.MoveXTo(0.5f * side, 0.6f, local: true)
            .Eased(Ease.InOutSine)
            .Then(() =>
                body.MoveXTo(-0.5f * side, Chance.Range(1f, 1.5f), local: true)
                    .Eased(Ease.InOutSine)
                    .ThereAndBack()
                    .Forever()
            );
    }

    /// <summary>The crab throws it up, and runs off.</summary>
    public void LoseLegs()
    {
        if (bearer is not { } crab)
            return;
        bearer = null;
        crab.Object.SetParent(null);
        crab.Order = Beach.Team;
        crab.Play("throw");
        var side = Object.Position.X >= 0 ? 1 : -1;
        crab.MoveXTo(11 * side, 1.1f).After(0.5f).Eased(Ease.InSine).Then(crab.Object.Destroy);
    }

    void KeepStill()
    {
        Tweens.Of(body).Kill();
        bearer?.Play("wonder");
    }
}
