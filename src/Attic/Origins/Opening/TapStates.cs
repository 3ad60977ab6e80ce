/*
 * Lets a story wait for a tap on a thing. While ObjectTapInteractionState is visited, it is
 * registered with an OXInteractable, which passes each tap to its interactors. Either the tap or
 * the time limit ends the step through Exit, which also stops the timer and removes the
 * registration.
 */
namespace Corvanta.Zadarid.Platform.OX;

public interface IInteractor
{
    /// <summary>The tap has come.</summary>
    void UpdateInteractor();
}

/// <summary>A thing whose tap moves a story on.</summary>
public sealed class OXInteractable : Component, IPressed
{
    readonly List<IInteractor> interactors = [];

    public void Register(IInteractor interactor) => interactors.Add(interactor);

    public void Remove(IInteractor interactor) => interactors.Remove(interactor);

    public void UpdateState()
    {
        // Goes through a copy, newest first, because an interactor may remove itself while it is
        // told, which would break a loop over the list itself.
        foreach (var interactor in interactors.AsEnumerable().Reverse().ToList())
            interactor.UpdateInteractor();
    }

    void IPressed.OnPressed(Pointer pointer) => UpdateState();
}

/// <summary>Waits for a tap. If none comes in time, the story can take another way.</summary>
public sealed class ObjectTapInteractionState(Collider collider, OXInteractable interactable) : FlowState, IInteractor
{
    string? nextStateCachedName;

    /// <summary>In seconds; at 0 and below there is no limit.</summary>
    public float IfNotInteractedThenLoadNextStateAfterDelay { get; init; } = -1;

    public string IfNotInteractedThenLoadNextStateName { get; init; } = "";

    public string AnalyticsLocation { get; init; } = "";

    public string AnalyticsInteractedObject { get; init; } = "";

    public override void Enter()
    {
        base.Enter();
        // Keeps the regular way from the first visit. If that is A and a timeout has put B into
        // NextStateName, a tap on a later visit still leads to A.
        nextStateCachedName ??= NextStateName;
        collider.Enabled = true;
        interactable.Register(this);
    }

    public override void Execute()
    {
        if (IfNotInteractedThenLoadNextStateAfterDelay > 0)
            StartRoutine(GiveUp());
    }

    public void UpdateInteractor()
    {
        if (AnalyticsLocation != "" && AnalyticsInteractedObject != "")
            AnalyticsSystemManager.LogAnalyticsObjectInteracted?.Invoke(AnalyticsLocation, AnalyticsInteractedObject);
        NextStateName = nextStateCachedName ?? "";
        Exit();
    }

    public override void Exit()
    {
        base.Exit();
        collider.Enabled = false;
        interactable.Remove(this);
    }

    Story GiveUp()
    {
        yield return Wait.Seconds(IfNotInteractedThenLoadNextStateAfterDelay);
        // Without another name, the timeout leaves NextStateName as it stands.
        if (IfNotInteractedThenLoadNextStateName != "")
            NextStateName = IfNotInteractedThenLoadNextStateName;
        Exit();
    }
}
