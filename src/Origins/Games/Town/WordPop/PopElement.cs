namespace Corvanta.Games.Town.WordPop;

/// <summary>Something in Vodo's way. One tap, and it is gone.</summary>
abstract class PopElement : InteractableObject, IEntered
{
    bool isPopped;

    /// <summary>The finger is on it. The game has it <see cref="Pop"/>, and perhaps others along with it.</summary>
    public Action<PopElement>? Tapped { get; set; }

    /// <summary>A finger that sweeps over it is enough.</summary>
    protected virtual bool IsWipedAway => false;

    protected SpriteRenderer Picture { get; } = new();

    protected StageObject? Thread { get; private set; }

    protected override bool InputAvailable => base.InputAvailable && !isPopped;

    /// <summary>Comes into the way.</summary>
    public abstract void Enter(float after);

    /// <summary>Calls attention to itself.</summary>
    public void Pulse()
    {
        PopSounds.Pulse.Play();
        Picture.PunchScale(0.3f, 0.8f, vibrato: 4);
    }

    public void Pop()
    {
        if (!isPopped)
            StartRoutine(Popping());
        isPopped = true;
    }

    void IEntered.OnEntered(Pointer pointer)
    {
        if (IsWipedAway && IsReady && !pointer.IsHelping && pointer.Touch is { Phase: TouchPhase.Moved })
            Tapped?.Invoke(this);
    }

    /// <summary>How it goes.</summary>
    protected abstract Story PopAnimationRoutine();

    protected override void OnCreated()
    {
        base.OnCreated();
        (Draggable, Role) = (false, CueRole.Wanted);
        Object.Add(new CircleCollider(0.92f));
        Object.Put("Picture", Picture);
    }

    protected override void OnStartPointerDown()
    {
        Tapped?.Invoke(this);
        // The other hand need not wait until this one has left.
        ResetCurrentObject();
    }

    protected void Hang()
    {
        Thread = Object.Put("Thread", new SpriteRenderer(Heavens.Thread) { Order = Heavens.Threads }).Object;
        Picture.Object.LocalAngle = -4;
        Picture.TurnTo(4, Chance.Range(1.3f, 2.1f)).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    Story Popping()
    {
        Tweens.Of(Picture).Kill();
        Thread?.MoveBy(new Vector2(0, 12), 0.5f).Eased(Ease.InQuad);
        yield return Wait.For(PopAnimationRoutine());
        Object.Destroy();
    }
}
