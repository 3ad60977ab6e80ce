namespace Corvanta.Dovodizudud;

/// <summary>Calls for later that die with their component.</summary>
public static class BehaviourExtensions
{
    public static Routine Invoke(this Component behaviour, Action action, float delay)
    {
        return behaviour.StartRoutine(Later());

        Story Later()
        {
            yield return delay.AsDelay();
            action();
        }
    }
}
