using Corvanta.Dovodizudud.PellixRobin.Button;

namespace Corvanta.MissionArea.FIMA;

/// <summary>Whether a child has been shown Robin's button.</summary>
public class FIMASaveData : VadavizezasProgressionBase
{
    public bool FIMAShown;
}

/// <summary>Introduces Robin's button in three timelines: he appears, waits for a tap, and shrinks into the button.</summary>
public sealed class FIMAController(
    ButtonPanel buttons,
    TimelinePlayer start,
    TimelinePlayer idle,
    TimelinePlayer complete
) : Component
{
    const float Breath = 0.5f;

    bool isCompleting = true;

    /// <summary>From the last word of his question on.</summary>
    public float FIMAIdleTime { get; init; } = 5;

    /// <summary>It is brought before the camera.</summary>
    public StageObject? PellixRobinButtonParent { get; init; }

    public Particles? RobinButtonParticles { get; init; }

    /// <summary>They are switched on at the end.</summary>
    public List<StageObject> TemporarilyDisabledObjects { get; } = [];

    /// <summary>Called once, at the end.</summary>
    public Action? Completed { get; set; }

    /// <summary>He waits to be tapped.</summary>
    public bool IsAsking => !isCompleting;

    public Story HandleFIMAStart()
    {
        // Who taps a bot meanwhile would have two voices.
        using (InputController.Disabled)
        {
            yield return Wait.Seconds(Breath);
            PellixRobinButtonParent?.WorldX(Camera.Main.Object.Position.X);
            yield return start.Play();
        }
        isCompleting = false;
        idle.Play();
        PellixRobinHologramInputHandler.OnPellixRobinHologramTapped += ContinueFIMASequence;
        yield return Wait.For(
            new Waiting(() => idle.Time < idle.Duration).For(
                () => isCompleting,
                Math.Max(FIMAIdleTime, Patience.Untouched),
                ContinueFIMASequence,
                AskAgain
            )
        );

        void AskAgain(bool maySpeak)
        {
            if (!maySpeak)
                return;
            idle.Stop();
            idle.Play();
        }
    }

    /// <summary>The child has tapped, or has waited long enough. A second call does nothing.</summary>
    [Operation]
    public void ContinueFIMASequence()
    {
        if (isCompleting)
            return;
        isCompleting = true;
        PellixRobinHologramInputHandler.OnPellixRobinHologramTapped -= ContinueFIMASequence;
        HandleFIMAComplete().Start(this);
    }

    protected override void OnDestroyed() =>
        PellixRobinHologramInputHandler.OnPellixRobinHologramTapped -= ContinueFIMASequence;

    Story HandleFIMAComplete()
    {
        using var closed = InputController.Disabled;
        FIMAAudioDB.Clips.RobinButtonTap.Play();
        idle.Stop();
        yield return complete.Play();
        TemporarilyDisabledObjects.ForEach(each => each.IsOn = true);
        yield return Wait.Seconds(Breath);

        buttons.DoubleScale();
        RobinButtonParticles?.Play();
        FIMAAudioDB.Clips.RobinButtonAppear.Play();
        yield return FIMAAudioDB.Clips.FIMA_06.Play();
        Completed?.Invoke();
        Completed = null;
    }
}
