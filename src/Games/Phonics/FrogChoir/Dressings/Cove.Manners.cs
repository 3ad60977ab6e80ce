using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// Crabs carry the pirates off, and in the end a treasure comes ashore.
sealed partial class Cove
{
    public override Beat Settle(FrogChoirManager game) =>
        Wait.Seconds(0.5f + game.VariableSettings.DelayBeforePirateBlending_PlacedIceBlock);

    public override Story Recall(FrogChoirManager game, bool isForgotten)
    {
        yield return Wait.For(game.Choir.phonemeAwareness());
        yield return game.Presenter.SetState(SealState.SealWave);
    }

    public override Story Rejoice(Choir choir)
    {
        Sounds.CrabUp.Play();
        var crabs = choir.Blocks.ConvertAll(block =>
        {
            block.MoveYTo(Crab.Height, 0.4f, local: true).Eased(Ease.OutBack);
            return block.Object.Parent!.Put("Crab", new Crab(), Places.Foot);
        });
        yield return Wait.Seconds(1.35f);
        Sounds.CrabWalk.Play();
        crabs.ForEach(crab => crab.IsWalking = true);
    }

    public override Story End(FrogChoirManager game)
    {
        yield return Wait.For(game.HandleTransition());
        var beach = Places.InRow(0, 1, 0) + Places.Foot;
        var cask = game.Props.Put(
            "Cask",
            new SpriteRenderer(Cask) { Order = Depth.Silhouette },
            beach with
            {
                X = -10,
            }
        );
        Sounds.iceBlockSlide.Play();
        yield return cask.JumpTo(beach, height: 1, seconds: 1.4f, hops: 3);
        Sounds.MechanicalShake.Play();
        yield return cask.ShakeTurn(9, 1.2f);

        Sounds.BarrelBreak.Play();
        cask.Sprite = Treasure;
        Particles.Burst(ParticleKind.Stars, beach - Places.Foot);
        yield return cask.PunchScale(0.25f, 0.6f, vibrato: 5);
        cask.ScaleTo(new Vector2(0.97f, 1.05f), Tune.SecondsPerBeat / 2).Eased(Ease.InOutSine).ThereAndBack().Forever();
        FrogChoirManager.OnTap(cask, Sounds.CatOutro, () => cask.PunchTurn(5, 0.5f, vibrato: 3));
        Sounds.CatOutro.Play();
        yield return Wait.For(GatherRound(game.Choir));
        yield return Wait.For(game.TakeABow(stepForward: false));
    }

    static Story GatherRound(Choir choir)
    {
        var left = choir.Blocks.Count / 2;
        foreach (var (part, block) in choir.Blocks.Index())
        {
            var seat = part < left ? part - left : part - left + 1;
            block.Object.Parent!.MoveXTo(seat * 2.3f + Math.Sign(seat) * 0.9f, local: true, seconds: 1);
        }
        Sounds.CrabWalk.Play();
        yield return choir.MoveXTo(0, FrogChoirManager.SlideSeconds).Eased(Ease.OutSine);
    }
}
