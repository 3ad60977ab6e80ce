using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// How a block arrives, and what the child's deeds are answered with.
public sealed partial class FrogChoirManager
{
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
    }

    internal bool SendsSingerTo(Silhouette place)
    {
        if (waiting?.Goal == place)
            return waiting.ComesToTap();
        waiting?.ShakeIfChosen();
        return false;
    }

    /// <summary>A placed block or an empty place was tapped: the choir sings the word as far as it is.</summary>
    internal void HandleTapOnRow()
    {
        if (!Guide.MayRead)
            return;
        Sounds.RoboInstruct.Stop();
        SetState(GameState.CHECKING);
        StartRoutine(Replay());

        Story Replay()
        {
            yield return Wait.For(Choir.Replay());
            SetState(GameState.GAME_PLAY);
        }
    }

    /// <summary>A singer was carried elsewhere.</summary>
    internal void CountMiss() => Miss();

    internal void RecordLegitTap()
    {
        if (!hasTapped)
            Analytics.RecordLegitimateTap();
        hasTapped = true;
    }

    Story Introduce(IceBlock block)
    {
        waiting = block;
        block.Home = Dressing.HomeOf(this, block);
        (block.Order, Platform.Order) = (Depth.Arriving, Depth.Arriving - 1);
        var hides = Hides(block);
        if (hides)
            yield return Wait.For(Seek(block));
        yield return dark.PoolAt(block.Home, width: 6.4f).ShowDarkBackground();
        Choir.Watch(block);
        if (!hides)
        {
            yield return Wait.Seconds(VariableSettings.DelayBeforeIceBlockSlidesIn_IceblockSlidesIn);
            block.Object.IsOn = true;
            yield return Dressing.Bring(this, block).Then(block.Wobble);
        }
        block.Seal.Breathe();
        yield return Tune.BeatAfter(0.25f);
        yield return block.Singing(Dressing.SwellsToSing);
        yield return Wait.Seconds(VariableSettings.DelayBeforeDarkScreenFadesOut_IceblockAudio);

        Choir.Watch(null);
        conductor.Play("point");
        if (!hasPlacedOne)
            Dressing.Instruct();
        SetState(GameState.GAME_PLAY);
        dark.HideDarkBackground(StepBack);

        void StepBack()
        {
            Platform.Order = Depth.Presenter;
            if (block.CurrentState != IceBlockState.LOCKED)
                block.Order = Depth.Waiting;
        }
    }

    Story HandlePlacedIceBlock(IceBlock block)
    {
        hasPlacedOne |= DoneBy != Doer.Hand;
        conductor.Play(Choir.Placed == Choir.Blocks.Count ? "cheer" : "hop");
        yield return Wait.For(block.LockedIn());
        yield return Dressing.Settle(this);
        yield return Guide.Finishes();
        yield return Wait.For(Choir.Answer());
    }
}
