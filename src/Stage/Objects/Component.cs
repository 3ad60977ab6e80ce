namespace Corvanta.Stage;

/// <summary>One ability of a <see cref="StageObject"/>. Its hooks stand here in the order in which they come.</summary>
public abstract partial class Component : IPlaced
{
    StageObject? owner;
    bool enabled = true;
    bool created;
    bool buried;

    /// <summary>The object that this was added to.</summary>
    public StageObject Object => owner ?? throw new InvalidOperationException($"{GetType().Name} is on no object yet.");

    /// <summary>Switched off, it gets no frame hooks; its routines and delayed calls go on.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            Refresh();
        }
    }

    /// <summary>Enabled and on an active object: between <see cref="OnEnabled"/> and <see cref="OnDisabled"/>.</summary>
    public bool IsRunning { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>False while it is still being described, in its constructor or initialiser.</summary>
    protected internal bool IsAttached => owner != null;

    internal bool HasStarted { get; private set; }

    /// <summary>Takes it off its object at once; <see cref="OnDestroyed"/> follows at the end of the frame.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        IsDestroyed = true;
        owner?.Drop(this);
        Refresh();
        owner?.Theatre.Life.Bury(this);
    }

    /// <summary>Like <see cref="Destroy"/>, with <see cref="OnDestroyed"/> inside the call.</summary>
    public void DestroyNow()
    {
        Destroy();
        RunDestroyed();
    }

    public override string ToString() => owner == null ? GetType().Name : $"{owner} ({GetType().Name})";

    /// <summary>
    /// What is wrong with how it was set up: a name nobody answers to, a reference left out. Asked when its scene
    /// opens or its template is copied, so that such faults never wait for play.
    /// </summary>
    protected internal virtual IEnumerable<string> CheckWiring() => [];

    /// <summary>Only of a copy, before it is created: its fields are the original's. See <see cref="StageObject.Copy"/>.</summary>
    protected virtual void OnCopied() { }

    /// <summary>Once, when its object is first active, even if the component is not enabled.</summary>
    protected virtual void OnCreated() { }

    protected virtual void OnEnabled() { }

    /// <summary>Once, before the first update, when its creator has placed it and its scene has announced itself.</summary>
    protected virtual void OnFirstFrame() { }

    /// <summary>Every <see cref="Clock.FixedDelta"/> of game time.</summary>
    protected virtual void FixedStep() { }

    protected virtual void Update() { }

    /// <summary>After routines, tweens and animators have moved things.</summary>
    protected virtual void LateUpdate() { }

    protected virtual void OnDisabled() { }

    /// <summary>Only after <see cref="OnCreated"/>.</summary>
    protected virtual void OnDestroyed() { }

    /// <summary>Inside the call that adds it, active or not: for parts of the stage that must be whole at once.</summary>
    internal virtual void OnAttached() { }

    internal void AttachTo(StageObject stageObject)
    {
        if (owner != null)
            throw new InvalidOperationException($"{this} cannot be added to a second object.");
        owner = stageObject;
    }

    /// <summary>Calls whichever hooks are due. Each of them may switch the object again, so all is asked anew.</summary>
    internal void Refresh()
    {
        if (owner == null)
            return;
        if (!created && IsOnStage)
        {
            created = true;
            Guard.Run(static self => self.OnCreated(), this, this);
        }
        if (!IsOnStage)
            routines?.StopAll();
        if (IsRunning == (enabled && IsOnStage))
            return;
        IsRunning = !IsRunning;
        if (IsRunning)
        {
            owner.Theatre.Life.Join(this);
            Guard.Run(static self => self.OnEnabled(), this, this);
        }
        else
        {
            owner.Theatre.Life.Leave(this);
            Guard.Run(static self => self.OnDisabled(), this, this);
        }
    }

    internal void RunCopied() => Guard.Run(static self => self.OnCopied(), this, this);

    internal void RunFirstFrame()
    {
        if (HasStarted || !IsRunning)
            return;
        HasStarted = true;
        Object.Theatre.Life.Join(this);
        Guard.Run(static self => self.OnFirstFrame(), this, this);
    }

    internal void RunFixedStep() => FixedStep();

    internal void RunUpdate() => Update();

    internal void RunLateUpdate() => LateUpdate();

    internal void RunDestroyed()
    {
        if (!created || buried)
            return;
        buried = true;
        Guard.Run(static self => self.OnDestroyed(), this, this);
    }

    bool IsOnStage => !IsDestroyed && owner is { IsActive: true };
}
