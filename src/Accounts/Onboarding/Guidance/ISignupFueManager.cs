namespace Corvanta.Onboarding.Managers;

/// <summary>Leads a parent through the form, one field at a time.</summary>
public interface ISignupFueManager
{
    void OnAccentSelected(string accent);

    /// <summary>The account is there, and the question is about to come.</summary>
    void OnMicrophoneWanted();

    void OnAccountCreated();

    void OnAvatarSelected();

    void OnChildNameEntered();

    void OnChildAgeEntered();

    void OnParentNameEntered();

    void OnEmailEntered();

    /// <summary>Somebody wants to go on already, and hears what is still missing.</summary>
    void OnNextTappedTooEarly();

    void ResetFue();

    void OnAcceptableProfileValues();

    void OnUnAcceptableProfileValues();

    void OnRegisterButtonPressed();
}
