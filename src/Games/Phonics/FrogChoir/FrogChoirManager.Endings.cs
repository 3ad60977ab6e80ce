using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// How a word leaves the stage, and how each dressing takes its bow.
public sealed partial class FrogChoirManager
{
    const float SlideSeconds = 2;
    const float BowSeconds = 3.5f;
    const float CurtsySeconds = 1.4f;

    static readonly ParticleKind confetti = ParticleKind.Confetti with { Speed = (4, 15), Direction = (30, 150) };

    public static void FadeOutBGM(float seconds = 1) => Sounds.BGM.FadeOut(seconds);

    public static void ResetTransformPosition(StageObject thing) => thing.LocalPosition = Vector3.Zero;

    public void EndGame() => Back.OnBackToMissionArea();

    Story HandleTransition()
    {
        Choir.SetState(SealState.SealTransition);
        Sounds.SealCheer.Play();
        var crabs = GameType == GameTypes.PIRATES ? CallCrabs() : [];
        yield return Wait.Seconds(GameType == GameTypes.F_AND_F ? 2 : 1.35f);

        if (crabs.Count > 0)
            Sounds.CrabWalk.Play();
        crabs.ForEach(crab => crab.IsWalking = true);
        Sounds.Transition.Play();
        Choir.Blocks.ForEach(block => block.Lean(90));
        yield return Choir.MoveXTo(-0.5f, 0.3f).Eased(Ease.OutSine);
        yield return Choir.MoveXTo(Places.Away, SlideSeconds).Eased(Ease.InOutSine);
    }

    List<Crab> CallCrabs()
    {
        Sounds.CrabUp.Play();
        return Choir.Blocks.ConvertAll(block =>
        {
            block.MoveYTo(Crab.Height, 0.4f, local: true).Eased(Ease.OutBack);
            return block.Object.Parent!.Put("Crab", new Crab(), Places.Foot);
        });
    }

    Story HandleEnding() =>
        GameType switch
        {
            GameTypes.Arctic => SealsDance(),
            GameTypes.F_AND_F => FrogsTurnIntoPrinces(),
            GameTypes.PIRATES => PiratesFindTreasure(),
            _ => RobotsComeBack(),
        };

    Story SealsDance()
    {
        Sounds.SealDancing.Play();
        FadeOutBGM();
        Sounds.Victory.Play();
        return Celebrate(Sounds.Victory.GetClipLength());
    }

    Story FrogsTurnIntoPrinces()
    {
        foreach (var frog in Choir.Blocks.Select(block => block.Seal))
        {
            EndingAudioEvent.PlayEndingSFX();
            frog.Actor.Play("hop");
            yield return Wait.Seconds(0.48f);
            frog.Actor.Wear("prince");
            Sounds.CorrectArctic.Play();
            Particles.Burst(ParticleKind.Stars, frog.Actor.PlaceOf("eyes"));
            yield return Wait.Seconds(0.3f);
        }
        yield return Wait.For(TakeABow());
    }

    Story PiratesFindTreasure()
    {
        yield return Wait.For(HandleTransition());
        var beach = Places.InRow(0, 1, 0) + Places.Foot;
        var cask = Put("Cask", new SpriteRenderer(Cove.Cask) { Order = Depth.Silhouette }, beach with { X = -10 });
        Sounds.iceBlockSlide.Play();
        yield return cask.JumpTo(beach, height: 1, seconds: 1.4f, hops: 3);
        Sounds.MechanicalShake.Play();
        yield return cask.ShakeTurn(9, 1.2f);

        Sounds.BarrelBreak.Play();
        cask.Sprite = Cove.Treasure;
        Particles.Burst(ParticleKind.Stars, beach - Places.Foot);
        yield return cask.PunchScale(0.25f, 0.6f, vibrato: 5);
        cask.ScaleTo(new Vector2(0.97f, 1.05f), Tune.SecondsPerBeat / 2).Eased(Ease.InOutSine).ThereAndBack().Forever();
        Sounds.CatOutro.Play();
        yield return Wait.For(PiratesGatherRound());
        yield return Wait.For(TakeABow());
    }

    Story PiratesGatherRound()
    {
        var left = Choir.Blocks.Count / 2;
        foreach (var (part, block) in Choir.Blocks.Index())
        {
            var seat = part < left ? part - left : part - left + 1;
            block.Object.Parent!.MoveXTo(seat * 2.3f + Math.Sign(seat) * 0.9f, local: true, seconds: 1);
        }
        Sounds.CrabWalk.Play();
        yield return Choir.MoveXTo(0, SlideSeconds).Eased(Ease.OutSine);
    }

    Story RobotsComeBack()
    {
        var leaving = StartRoutine(HandleTransition());
        yield return Wait.Seconds(SlideSeconds + 0.8f);
        var board = Put(
            "Billboard",
            new SpriteRenderer(RobotHall.Billboard) { Order = Depth.Beam },
            Screen.Spot(960, -200)
        );
        Sounds.BillBoardDown.Play();
        board.MoveTo(Screen.Spot(960, 190), 1).Eased(Ease.OutBack);
        yield return leaving;
        Choir.Object.Position = new Vector3(-Places.Away, 0, 0);
        yield return Choir.MoveXTo(0, SlideSeconds).Eased(Ease.OutCubic);
        yield return Wait.For(TakeABow());
    }

    Story TakeABow()
    {
        Sounds.Cheer.Play();
        FadeOutBGM(BowSeconds);
        return Celebrate(BowSeconds);
    }

    // They step up to the footlights, dance, and bow.
    Story Celebrate(float seconds)
    {
        var end = Wait.Seconds(seconds - CurtsySeconds);
        Choir.SetState(SealState.SealEnding2);
        hangings.ForEach(spring => spring.Nudge());
        if (Lesson.IsBlending)
            presenter.Return();
        if (GameType != GameTypes.PIRATES)
            Choir.StepForward();
        for (var turn = 0; !end.IsOver; turn++)
        {
            if (turn < Choir.Blocks.Count)
                Sounds.Burst.Play();
            if (turn % 4 == 0)
                conductor.Play("cheer");
            var kind = turn % 8 < Choir.Blocks.Count ? confetti : ParticleKind.Stars;
            var singer = Choir.Blocks[turn % Choir.Blocks.Count].Seal.Actor;
            Particles.Burst(kind, singer.PlaceOf("eyes") + Vector2.UnitY);
            yield return Wait.Any(end, Wait.Seconds(Tune.SecondsPerBeat));
        }
        conductor.Play("wave");
        Choir.SetState(SealState.SealIdle);
        Choir.Blocks.ForEach(block => block.Seal.Actor.Play("bow"));
        yield return Wait.Seconds(CurtsySeconds);
    }
}
