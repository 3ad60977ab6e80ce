using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>Something to tap with a word or a number behind it: a <see cref="WordDoor"/> or a <see cref="Wagon"/>.</summary>
abstract class Door(GameController game) : Component
{
    readonly SortingGroup group = new() { Order = DrawOrder.DoorInside };
    readonly Springy spring = new();
    readonly Tappable touch = new();
    bool disabled = true;
    Routine? answering;

    public enum State
    {
        Closed,

        /// <summary>It is saying its sound. The others may be tapped meanwhile.</summary>
        Letter,
        Opened,

        /// <summary>All is revealed; a tap says it again.</summary>
        Appear,
    }

    public State ActiveState { get; protected set; }

    public Question Level { get; private set; } = null!;

    /// <summary>What it hides.</summary>
    public StandardCurriculumData Curriculum { get; private set; } = null!;

    /// <summary>Swells with every pulse.</summary>
    public StageObject Root { get; private set; } = null!;

    /// <summary>Where the hand taps.</summary>
    public StageObject Handle { get; private set; } = null!;

    /// <summary>Of its opening, in the world.</summary>
    public abstract Vector2 Middle { get; }

    /// <summary>It is showing or saying what it holds.</summary>
    public bool IsTelling => answering is { IsRunning: true };

    /// <summary>It may be tapped, and tells nothing new.</summary>
    public bool IsReady => !disabled && !(IsTelling && ActiveState != State.Appear);

    public bool TakesTaps => !disabled && ActiveState != State.Letter && !game.DoorsInPlay.Exists(KeepsWaiting);

    protected GameController Game => game;

    protected Configuration Tuning => game.Configuration;

    public void DisableDoor() => disabled = true;

    public void EnableDoor() => disabled = false;

    /// <summary>Shuts it on a new word.</summary>
    public void Fill(Question level, StandardCurriculumData entry)
    {
        Object.IsOn = true;
        (Level, Curriculum, ActiveState) = (level, entry, State.Closed);
        Load();
    }

    /// <summary>Shuts it again on what it holds.</summary>
    public virtual void Close() => ActiveState = State.Closed;

    /// <summary>A tap. While another door has the word, it only rocks.</summary>
    public void Interact()
    {
        if (!TakesTaps)
        {
            spring.Nudge(18);
            // It may be on its way, and nothing of it to be seen.
            if (disabled)
                Particles.Burst(ParticleKind.Sparks, Input.InWorld);
            return;
        }
        game.DoorsInPlay.ForEach(door => door.BreakOff());
        game.NoteTap(this);
        Tweens.Of(Root).Kill();
        Root.ScaleTo(1, 0.1f);
        Sounds.Tap.Play();
        answering = StartRoutine(Answer());
    }

    public Tween Pulse(float size = 1.1f, float seconds = 0.2f) =>
        Root.ScaleTo(size, seconds).Then(Root.ScaleTo(1, seconds)).Named(Configuration.TweenId.General);

    /// <summary>In front of the dark, or back in its row.</summary>
    public void StandInLight(bool isLit) => group.Order = isLit ? DrawOrder.InTheLight : DrawOrder.DoorInside;

    public virtual Beat CallAttention() => Swell();

    public Beat Swell()
    {
        Sounds.ScaleUp.Play();
        return Pulse();
    }

    /// <summary>The hint's hand has tapped it.</summary>
    public abstract void AnswerHand();

    /// <summary>What is behind it cannot wait to be found. That makes no sound, and is no hint.</summary>
    public abstract void Stir();

    protected sealed override void OnCreated()
    {
        Object.Add(group);
        Root = Object.Put("Root", spring).Object;
        var size = Build();
        Handle = new StageObject("Handle", Object) { Position = new Vector3(Middle - Vector2.UnitY * 0.8f, 0) };
        Object.Add(new BoxCollider(size.X, size.Y) { Offset = new Vector2(0, size.Y / 2) });
        Object.Add(touch).Tapped.Add(Interact);
    }

    protected override void Update()
    {
        // It must not rock what is traced on it. A tap that it does not hear sparkles.
        touch.Enabled = !game.tracing;
        touch.Role = TakesTaps && ActiveState != State.Appear ? CueRole.Wanted : CueRole.Toy;
    }

    /// <summary>Puts its paper below <see cref="Root"/>, and answers how much of it can be touched.</summary>
    protected abstract Vector2 Build();

    /// <summary>Hides <see cref="Curriculum"/> behind it.</summary>
    protected abstract void Load();

    /// <summary>To a tap that counts.</summary>
    protected abstract Story Answer();

    /// <summary>It has said again what it holds, or is cut short.</summary>
    protected abstract void Calm();

    // What is still to be found need not wait until another door has said its word again.
    bool KeepsWaiting(Door other) =>
        other.IsTelling
        && (other.ActiveState == State.Opened || (other.ActiveState == State.Appear && ActiveState == State.Appear));

    void BreakOff()
    {
        if (ActiveState != State.Appear || answering is not { IsRunning: true })
            return;
        answering.Stop();
        AudioHandler.StopCurriculum();
        Calm();
    }
}
