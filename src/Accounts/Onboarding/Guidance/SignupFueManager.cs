/*
 * Guides a parent through the sign-up form by voice, bubble and flashing rims. When a field is
 * answered, its handler reveals the next one and calls GoOn, which reads the form afresh and asks
 * for the first thing still missing. Ask stops the running routines before it starts a new Remind,
 * so hints for an earlier field do not go on. The rims of the fields take turns through Highlight,
 * while the rim of the main button is switched on its own. OnAccentSelected begins it all, and
 * ResetFue silences it.
 */
namespace Corvanta.Onboarding.Managers;

/// <summary>For each step Pellix says a hint, and the field that is next appears with a flashing rim.</summary>
public sealed class SignupFueManager(SignupView wizard) : Component, ISignupFueManager
{
    const float SecondsToRepeat = 19;
    /// <summary>
    /// Counts the first asking too: Remind runs from 1 to below 3, so two reminders follow, 19 and
    /// 38 seconds after the question.
    /// </summary>
    const int MostTimes = 3;
    const float SecondsToSeeOff = 10;

    readonly CreateProfileView _createProfileView = wizard.Form;
    readonly OutlineHighlight _submitHighlight = OutlineHighlight.Under(wizard.MainButton);
    readonly OutlineHighlight _avatarHighlight = OutlineHighlight.Under(wizard.Form.Avatar, FormScenery.RoundHalo);
    readonly OutlineHighlight _childNameHighlight = OutlineHighlight.Under(wizard.Form.ChildName);
    readonly OutlineHighlight _childAgeHighlight = OutlineHighlight.Under(wizard.Form.ChildAge);
    readonly OutlineHighlight _parentNameHighlight = OutlineHighlight.Under(wizard.Form.ParentName);
    readonly OutlineHighlight _emailHighlight = OutlineHighlight.Under(wizard.Form.Email);
    /// <summary>
    /// The rim that flashes now, or null. Only Highlight sets it, which is how a new field finds
    /// the old one to switch off.
    /// </summary>
    OutlineHighlight? waiting;
    string _accent = "us";

    /// <summary>
    /// The names are keys: HintOf looks up a hint by the step's name, so renaming a member here
    /// means renaming its entry in the table.
    /// </summary>
    public enum SignupFueStep
    {
        First,
        Second,
        Third,
        Fourth,
        Fifth,
        Sixth,
        Seventh,
        Eighth,
        Ninth,
        Tenth,
    }

    static ISignupLoginAudioManager Audio => ModuleRegistry.Instance.GetModule<ISignupLoginAudioManager>();

    /// <summary>A parent who has been here before finds the form as it was left.</summary>
    public void OnAccentSelected(string accent)
    {
        _accent = accent;
        // The accent can be chosen again while Greet is still running; without this, two greetings
        // would talk across each other.
        StopAllRoutines();
        if (_createProfileView.HasAvatar)
            GoOn();
        else
            StartRoutine(Greet());
    }

    public void OnAvatarSelected()
    {
        _createProfileView.ShowAvatar();
        // The next field has to be visible before GoOn, which may flash its rim at once.
        _createProfileView.ShowChildName();
        GoOn();
    }

    public void OnChildNameEntered()
    {
        _createProfileView.ShowChildAge();
        GoOn();
    }

    public void OnChildAgeEntered()
    {
        _createProfileView.ShowParentName();
        GoOn();
    }

    public void OnParentNameEntered()
    {
        _createProfileView.ShowEmail();
        GoOn();
    }

    public void OnNextTappedTooEarly() => GoOn();

    public void OnEmailEntered()
    {
        // A reminder that still waits for the e-mail is not stopped, but it keeps silent while
        // there is text in the field.
        Highlight(null);
        wizard.Bubble.Clear();
    }

    public void OnAcceptableProfileValues()
    {
        if (!_submitHighlight.IsHighlighting)
            _submitHighlight.StartHighlighting();
    }

    public void OnUnAcceptableProfileValues() => _submitHighlight.StopHighlighting();

    public void OnRegisterButtonPressed() => ResetFue();

    public void OnMicrophoneWanted()
    {
        // Voice and bubble both take the seventh hint, so they say the same. No Remind follows, so
        // it is said once.
        Audio.PlaySubmitFueAudio(_accent);
        wizard.Bubble.Say(SignupLoginAudioManager.HintOf(SignupFueStep.Seventh).Text);
    }

    public void OnAccountCreated() => StartRoutine(SeeOff());

    public void ResetFue()
    {
        // Otherwise a waiting Remind would speak up again after the voice was silenced. The accent
        // is kept for the next round.
        StopAllRoutines();
        Highlight(null);
        _submitHighlight.StopHighlighting();
        wizard.Bubble.Clear();
        Audio.StopSpeaking();
    }

    protected override void OnCreated() => ModuleRegistry.Instance.RegisterModule<ISignupFueManager>(this);

    protected override void OnDestroyed() =>
        ModuleRegistry.Instance.UnregisterModuleIfRegistered<ISignupFueManager>(this);

    /// <summary>
    /// Counted from the start: the wave at 1 second, the question for the avatar at 5, its rim at 8
    /// and the first reminder at 27. It does not go through Ask, which would stop this very
    /// routine.
    /// </summary>
    Story Greet()
    {
        _createProfileView.HideAvatar();
        _createProfileView.HideChildInfo();
        _createProfileView.HideParentName();
        _createProfileView.HideEmail();
        yield return Wait.Seconds(1);
        Say(SignupFueStep.First, "wave");
        _createProfileView.AskWhoWantsToPlay();
        yield return Wait.Seconds(4);
        Say(SignupFueStep.Second, "point");
        _createProfileView.ShowAvatar();
        yield return Wait.Seconds(3);
        Highlight(_avatarHighlight);
        yield return Wait.For(Remind(SignupFueStep.Second));
    }

    // What is there already is not asked for again.
    void GoOn()
    {
        // The checks follow the order of the form, and the first gap wins: with an avatar and a
        // name but no age (Index below 0), the sixth hint is said, whatever stands further down. A
        // name of mere spaces counts as missing.
        var form = _createProfileView;
        if (!form.HasAvatar)
        {
            // A tap on the main button can come before Greet has shown the avatar, and Ask is
            // about to stop that routine.
            form.ShowAvatar();
            Ask(SignupFueStep.Second, _avatarHighlight);
        }
        else if (form.ChildName.Input.Text.Trim() == "")
            Ask(SignupFueStep.Fifth, _childNameHighlight, form.ChildName);
        else if (form.ChildAge.Index < 0)
            Ask(SignupFueStep.Sixth, _childAgeHighlight);
        else if (form.ParentName.Input.Text.Trim() == "")
            Ask(SignupFueStep.Eighth, _parentNameHighlight, form.ParentName);
        else if (!FieldHints.IsEmail(form.Email.Input.Text.Trim()))
            Ask(SignupFueStep.Ninth, _emailHighlight, form.Email);
        else
            _submitHighlight.StartHighlighting();
    }

    Story SeeOff()
    {
        yield return Wait.Seconds(SecondsToSeeOff);
        _submitHighlight.StartHighlighting();
    }

    void Ask(SignupFueStep step, OutlineHighlight highlight, FormField? field = null)
    {
        StopAllRoutines();
        Say(step, "point");
        Highlight(highlight);
        StartRoutine(Remind(step, field));
    }

    // Only of what nobody has begun, and not while the wheel of pictures hides it.
    Story Remind(SignupFueStep step, FormField? field = null)
    {
        for (var times = 1; times < MostTimes; times++)
        {
            yield return Wait.Seconds(SecondsToRepeat);
            // The avatar and the age pass no field, so their text counts as null and the hint is
            // repeated until the routine is stopped. In a text field, a single character is enough
            // to silence it.
            if (field?.Input.Text is null or "" && Find.First<UseAvatarView>() == null)
                Say(step, "point");
        }
    }

    void Say(SignupFueStep step, string motion)
    {
        Audio.PlaySignupFueWithStep(step, _accent);
        wizard.Bubble.Say(SignupLoginAudioManager.HintOf(step).Text);
        wizard.Bubble.Speaker.Play(motion);
    }

    void Highlight(OutlineHighlight? field)
    {
        // The old rim goes out first, even if the same one is lit again. Null only puts it out.
        waiting?.StopHighlighting();
        (waiting = field)?.StartHighlighting();
    }
}
