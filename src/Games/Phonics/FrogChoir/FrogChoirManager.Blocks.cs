using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// How a block arrives, and what the child's deeds are answered with.
public sealed partial class FrogChoirManager
{
    readonly SpriteRenderer lift = new() { Order = Depth.Presenter };
    IceBlock? waiting;
    bool hasPlacedOne;
    bool hasTapped;

    /// <summary>A second finger must not start a song while the first holds a block.</summary>
    internal bool TakesTaps => CurrentState == GameState.GAME_PLAY && waiting?.CurrentState == IceBlockState.IDLE;

    internal void SetState(GameState state)
    {
        if (state == CurrentState)
            return;
        Log.Info($"SetState = {state}");
        CurrentState = state;
        if (state == GameState.GAME_PLAY)
            StartTimerIdle();
        else
            StopIdleTimer();
    }

    /// <summary>A placed block or an empty place was tapped: the choir sings the word as far as it is.</summary>
    internal void HandleTapOnRow()
    {
        Sounds.RoboInstruct.Stop();
        SetState(GameState.CHECKING);
        StartRoutine(Replay());

        Story Replay()
        {
            yield return Wait.For(Choir.Replay());
            SetState(GameState.GAME_PLAY);
        }
    }

    internal void RecordLegitTap()
    {
        if (!hasTapped)
            Analytics.RecordLegitimateTap();
        hasTapped = true;
    }

    Story Introduce(IceBlock block)
    {
        waiting = block;
        block.Home = GameType == GameTypes.ROBOT ? LiftTop - Places.Foot : Places.Inside(block.Voice);
        (block.Order, lift.Order) = (Depth.Arriving, Depth.Arriving - 1);
        yield return dark.PoolAt(block.Home, width: 6.4f).ShowDarkBackground();
        yield return Wait.Seconds(VariableSettings.DelayBeforeIceBlockSlidesIn_IceblockSlidesIn);
        yield return Arrive(block);
        block.Seal.Breathe();
        yield return Tune.BeatAfter(0.25f);
        yield return block.Singing(doScale: GameType != GameTypes.F_AND_F);
        yield return Wait.Seconds(VariableSettings.DelayBeforeDarkScreenFadesOut_IceblockAudio);

        Choir.Watch(null);
        conductor.Play("point");
        if (GameType == GameTypes.ROBOT && !hasPlacedOne)
            Sounds.RoboInstruct.Play();
        SetState(GameState.GAME_PLAY);
        yield return dark.HideDarkBackground();
        lift.Order = Depth.Presenter;
        if (block.CurrentState != IceBlockState.LOCKED)
            block.Order = Depth.Waiting;
    }

    Vector2 LiftTop => Places.Lift + new Vector2(0, VariableSettings.PlatformYOffset);

    Tween Arrive(IceBlock block)
    {
        block.Object.IsOn = true;
        Choir.Watch(block);
        return (GameType == GameTypes.ROBOT ? Rise(block) : SlideIn(block)).Then(block.Wobble);
    }

    Tween SlideIn(IceBlock block)
    {
        Sounds.SplashBig.Play();
        Sounds.iceBlockSlide.Play();
        block.Object.Position = new Vector3(Places.Outside(block.Voice), 0);
        block.Seal.Actor.Play("surprise");
        block.Lean(block.Home.X > block.Object.Position.X ? 110 : -110);
        var wake = block.Object.Put(
            "Wake",
            new Particles(Dressing.Spray)
            {
                Rate = 30,
                Duration = 0.9f,
                Order = 1,
            },
            Places.Foot
        );
        wake.Play();
        wake.Object.DestroyAfter(2.5f);
        return block.MoveTo(block.Home, 1).Eased(Ease.InOutSine);
    }

    Tween Rise(IceBlock block)
    {
        Sounds.LiftUp.Play();
        lift.Sprite = RobotHall.Lift;
        block.Object.Position = new Vector3(Places.BelowLift - Places.Foot, 0);
        lift.MoveTo(LiftTop, 1).Eased(Ease.OutCubic);
        return block.MoveTo(block.Home, 1).Eased(Ease.OutCubic);
    }

    Story HandlePlacedIceBlock(IceBlock block)
    {
        hasPlacedOne = true;
        conductor.Play("hop");
        yield return Wait.For(block.LockedIn());
        if (GameType == GameTypes.ROBOT)
        {
            Sounds.LiftDown.Play();
            lift.MoveTo(Places.BelowLift, 1).Eased(Ease.InOutBack);
        }
        yield return Wait.Seconds(0.5f);
        if (GameType == GameTypes.PIRATES)
            yield return Wait.Seconds(VariableSettings.DelayBeforePirateBlending_PlacedIceBlock);
        yield return Wait.For(Choir.Answer());
    }
}
