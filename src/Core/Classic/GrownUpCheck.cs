namespace Corvanta.Core;

/// <summary>Sent on the bus when the grown-up check has been passed. Whoever asked for the check acts on it.</summary>
public sealed class GrownUpPopupSubmitEvent : IEvent
{
    public EventID GetEventID() => new(nameof(GrownUpPopupSubmitEvent));
}

/// <summary>The grown-up check, as those see it who asked for it.</summary>
public interface IGrownUpPopupView
{
    void Close();
}

/// <summary>A component that has held something back for a grown-up check.</summary>
public interface IGrownUpCheckListener
{
    /// <summary>The check was given up, or could not be opened.</summary>
    /// <param name="state">What it would have led to.</param>
    void OnGrownUpCheckCancelled(int state);
}
