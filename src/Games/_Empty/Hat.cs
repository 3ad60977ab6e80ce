using Sounds = Corvanta.Games.Empty.EmptyGameAudioDB;

namespace Corvanta.Games.Empty;

/// <summary>It stays where it is until the story asks for it. Let go in the wrong place, it glides home.</summary>
sealed class Hat : InteractableObject
{
    public Hat() => (Draggable, InteractionScale) = (false, 1.15f);

    public event Action? Lifted;

    public event Action? Missed;

    /// <summary>Where a finger takes it: its own place is that of its brim.</summary>
    public StageObject Middle => field ??= new("Middle", Object) { LocalPosition = new Vector3(0, 0.25f, 0) };

    protected override void OnStartPointerDown()
    {
        Sounds.Drag.Play();
        if (Draggable)
            Lifted?.Invoke();
        else
            Object.Need<Springy>().Nudge();
    }

    protected override void OnDragComplete()
    {
        base.OnDragComplete();
        Sounds.Drop.Play();
        if (InteractionResults.Count == 0)
            Missed?.Invoke();
    }

    protected override void Initialize() => Object.Add(new Springy());
}
