namespace Corvanta.Core;

/// <summary>The one place where a crash reporter may listen to the log. A second one removes itself.</summary>
public sealed class CrittercismCrashHandling : Component
{
    public static CrittercismCrashHandling? Instance => Theatre.Keep<State>().Instance.OrNone();

    protected override void OnCreated()
    {
        if (Instance != null)
        {
            Object.Destroy();
            return;
        }
        Theatre.Keep<State>().Instance = this;
        Object.Survive();
    }

    sealed class State
    {
        public CrittercismCrashHandling? Instance { get; set; }
    }
}
