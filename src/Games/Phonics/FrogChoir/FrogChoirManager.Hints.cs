using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// The child's turn. The block calls for attention; a child who has never placed one is then shown how.
public sealed partial class FrogChoirManager
{
    bool isShownHow;

    Story AskFor(IceBlock block)
    {
        var longing = StartRoutine(block.Yearn());
        yield return Ask(
            Wait.Until(() => block.CurrentState == IceBlockState.LOCKED),
            () => PlayIdleScaffolding(block),
            () =>
                Hand.Acts ? Hand.Drag(block, block.Goal.Object.Position.AsVector2())
                : hasPlacedOne ? PlayIdleScaffolding(block)
                : StartRoutine(MechanicScaffoldingFlow(block))
        );
        longing.Stop();
    }

    Routine PlayIdleScaffolding(IceBlock block)
    {
        conductor.Play("point");
        block.Goal.Beckon();
        return StartRoutine(block.ScaleUpAndDown());
    }

    // The singer, and then each place, until the child goes on.
    Story Compare(IceBlock block)
    {
        yield return block.Singing(Dressing.SwellsToSing);
        for (var part = Choir.Placed; part < Choir.Blocks.Count && TakesTaps; part++)
            yield return Wait.For(Choir.Read(part));
    }

    Story MechanicScaffoldingFlow(IceBlock block)
    {
        var (place, goal) = (block.Goal, block.Goal.Object.Position.AsVector2());
        SetState(GameState.SCAFFOLDING);
        place.HighlightColor();
        block.Seal.IsCarried = true;
        var showing = Hand.Drag(block, goal, seconds: 1, moved: block.CarryTo);
        yield return Wait.Until(() => showing.IsOver || IsThere());
        block.Seal.IsCarried = false;
        if (IsThere())
            yield return Wait.For(LandAndReturn());
        else
            block.FlyBack();
        SetState(GameState.GAME_PLAY);

        bool IsThere() => Vector2.Distance(block.Place, goal) < 0.01f;

        Story LandAndReturn()
        {
            yield return Wait.For(block.Land());
            place.NormalColor();
            block.Seal.Actor.Play("glad");
            var delay = VariableSettings.DelayBeforeIceBlockFades_MechanicScaffolding + 1.3f;
            yield return Wait.All(showing, Wait.Seconds(delay));
            yield return block.Resize(0, 0.5f).Eased(Ease.InBack);
            yield return Wait.All(block.Resize(1, 0.5f), Dressing.Return(this, block));
            // Shown once more, it needs no words.
            if (!isShownHow)
                Say(Sounds.YourTurn);
            isShownHow = true;
        }
    }
}
