namespace Corvanta.Onboarding.Managers;

/// <summary>Hears all that a parent does on the pages of the sign-up.</summary>
public interface IRegistrationViewManager
{
    void OnSignupButtonClicked();

    /// <param name="accent">"us", "gb" or "au".</param>
    void OnAccentSelected(string accent);

    void OnUseAvatarButtonPressed();

    void OnEmailEntered(string email);

    void OnParentNameEntered(string value);

    void OnAgeSelected(int value);

    void OnChildNameEntered(string value);

    /// <param name="value">Minutes.</param>
    void OnTimeOutSelected(float value);

    /// <summary>Answers whether the account and its child were made.</summary>
    Task<bool> OnRegisterButtonPressed(SpeechBubble statusText);

    void OnSignupFlowComplete();

    void OnLoginErrorFromExistingEmail(string email);

    void OnExistingEmailViewClose();
}
