using Corvanta.ProgressionSystem.Schema;

namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>What the child's newest level has brought, and where the key leads next. None if it has brought nothing to see.</summary>
public static class RewardReference
{
    public static Reward? Reward
    {
        get => Theatre.Keep<State>().Reward;
        set => Theatre.Keep<State>().Reward = value;
    }

    sealed class State
    {
        public Reward? Reward { get; set; }
    }
}
