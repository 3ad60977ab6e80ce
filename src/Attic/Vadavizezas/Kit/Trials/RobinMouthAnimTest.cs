namespace Corvanta.Vadavizeza.Trials;

/// <summary>Plays a timeline a second after it has come on stage, to see whether a mouth keeps time with its words.</summary>
public sealed class RobinMouthAnimTest(TimelinePlayer timeline) : Component
{
    protected override void OnFirstFrame() => StartRoutine(PlaySoon());

    Story PlaySoon()
    {
        yield return Wait.RealSeconds(1);
        timeline.Play();
    }
}
