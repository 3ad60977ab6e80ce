/*
 * Wraps two timelines as stories, one to open the pouch and one to close it. Each waits for its
 * timeline and then calls back.
 */
namespace Corvanta.Dovodizudud.Scatterbots;

/// <summary>A pouch that two timelines bring on and take off.</summary>
public sealed class ScatterbotPouch(
    StageObject inside,
    TimelinePlayer popIn,
    TimelinePlayer popOut,
    Animator? animator = null
) : Component
{
    public StageObject Inside => inside;

    public Vector3 InsidePosition => inside.Position;

    public int Layer { get; init; }

    public Story PopUpOpen(Action? callback = null) => Play(popIn, callback);

    public Story PopDownClose(Action? callback = null) => Play(popOut, callback);

    protected override void OnCreated() => animator?.Object.IsOn = false;

    /// <summary>
    /// An iterator: the timeline starts only when the story is run, not when PopUpOpen or
    /// PopDownClose is called.
    /// </summary>
    static Story Play(TimelinePlayer timeline, Action? callback)
    {
        yield return timeline.Play();
        callback?.Invoke();
    }
}
