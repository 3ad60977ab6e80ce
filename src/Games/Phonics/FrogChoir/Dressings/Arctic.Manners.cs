using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// The seals keep their song for the last of them, unless the word is to be heard growing, and dance to a tune of their own.
sealed partial class Arctic
{
    const float InTheAir = 1.2f;

    static readonly Vector2 aboveNose = new(0, 1);

    public override Story Answer(Choir choir) =>
        choir.HasGrowingWords ? base.Answer(choir) : choir.numberOrdering(forcePlay: false);

    public override Story End(FrogChoirManager game)
    {
        Sounds.SealDancing.Play();
        FrogChoirManager.FadeOutBGM();
        Sounds.Victory.Play();
        game.Choir.StepForward();
        var seconds = Sounds.Victory.GetClipLength();
        game.StartRoutine(PlayBall(game, seconds - InTheAir));
        return game.Celebrate(seconds);
    }

    // From nose to nose, and at last to whoever is watching.
    static Story PlayBall(FrogChoirManager game, float seconds)
    {
        var end = Wait.Seconds(seconds);
        var seals = game.Choir.Blocks.ConvertAll(block => block.Seal.Actor);
        var beachBall = game.Props.Put("Ball", new SpriteRenderer(ball) { Order = Depth.Waiting }, Places.BelowLift);
        for (var (at, way) = (0, 1); !end.IsOver; at += way)
        {
            beachBall.TurnBy(way * -150, Tune.SecondsPerBeat);
            yield return beachBall.JumpTo(seals[at].PlaceOf("eyes") + aboveNose, 0.8f, Tune.SecondsPerBeat);
            Sounds.Bounce.Play();
            beachBall.ScaleYTo(0.75f, 0.07f).ThereAndBack();
            if (at + way < 0 || at + way >= seals.Count)
                way = -way;
            if (seals.Count == 1)
                way = 0;
        }
        beachBall.Order = Depth.Dark;
        beachBall.ScaleTo(7, InTheAir).Eased(Ease.InQuad);
        yield return beachBall.JumpTo(Places.BelowLift, 5, InTheAir);
        beachBall.Object.Destroy();
    }

    protected override Beat Present(Presenter presenter) => presenter.SetState(SealState.SealWave);
}
