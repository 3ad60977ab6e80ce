using static Corvanta.Onboarding.Muc.CreateProfileView;

namespace Corvanta.Accounts;

/// <summary>The form on which a child is added or changed. It tells the manager of all that is entered.</summary>
public sealed class CreateEditProfileMiniView : Component
{
    const int Order = 10;
    const float Width = 1090;

    static readonly SoundTable words = SoundTable.Named(nameof(CreateEditProfileMiniView));
    static readonly Vector2 agePlace = new(355, 190);

    readonly Flat flat;
    readonly Panel board;
    readonly TextRenderer heading;
    readonly AvatarFrame _useAvatarBtn;
    readonly OutlineHighlight _emptyFrame;
    readonly FormField _nameField;
    readonly DropDown _ageField;
    readonly Slider _timeOutSlider;
    readonly TextRenderer _statusText;
    readonly Button _submitBtn;
    readonly UseAvatarView _useAvatarView;
    readonly Actor robin;
    float timeOutBefore;
    bool isEditing;

    CreateEditProfileMiniView(StageObject holder)
    {
        flat = Flat.On(holder, Order);
        flat.Page.PutScenery(ProfileScenery.Valley);
        board = flat.Page.PutBoard(new(1274, 1020), Canvas.Spot(690, 620));
        heading = board.PutText(words["heading, Create"].Text, new(Width, 100), new(0, 400), letters: 72);
        _nameField = board.PutChildName(new(-215, 190));
        _ageField = board.PutAge(agePlace);
        _timeOutSlider = board.PutPlayTime(new(0, -50), Width);
        _statusText = board.PutText("", new(Width, 130), new(0, -210));
        _statusText.Face = Typeface.Regular;
        board.PutBackButton(new(-470, -370), OnCancelPressed);
        _submitBtn = board.PutTextButton(
            words["_submitBtn"].Text,
            new(335, -370),
            role: CueRole.GrownUp,
            sign: Sign.Check,
            width: 420
        );
        _useAvatarBtn = AvatarFrame.Put(flat.Page, Canvas.Spot(1625, 300));
        _emptyFrame = OutlineHighlight.Under(_useAvatarBtn, FormScenery.RoundHalo);
        robin = flat.Page.PutActor(Robin.Front, Canvas.Spot(1625, ProfileScenery.Rails), .72f);
        _useAvatarView = UseAvatarView.Put(flat.Page);
    }

    [BuiltIn("CreateEditProfile")]
    public static Template Template { get; } =
        new(
            "CreateEditProfile",
            made => made.Add(new CreateEditProfileMiniView(made)),
            [ProfileScenery.Sheet, Robin.Front, .. UseAvatarView.Needs]
        );

    static IProfileSelectionViewManager Manager => ModuleRegistry.Instance.GetModule<IProfileSelectionViewManager>();

    /// <summary>The age has chosen where the child began, so other ones are offered only on request.</summary>
    public void SetEditMode(int childIndex)
    {
        var child = Household.Children[childIndex];
        (isEditing, heading.Text, _ageField.Object.IsOn) = (true, words["heading, Edit"].Text, false);
        _ageField.SetQuietly(child.age - Ages.Youngest);
        var wrongAge = board.PutLink(string.Format(words["wrong age"].Text, child.age), agePlace);
        wrongAge.Clicked.Add(() => OfferAgesFor(wrongAge));
        _nameField.Input.SetQuietly(child.name);
        _timeOutSlider.SetQuietly(child.timeOut);
        _useAvatarBtn.ShowChild(childIndex);
        WelcomePicture();
    }

    public void OnAvatarSelected(int id)
    {
        _useAvatarBtn.Show(id);
        WelcomePicture();
    }

    public void OnPhotoTaken(ChildPhoto photo)
    {
        _useAvatarBtn.Show(photo);
        WelcomePicture();
    }

    public void OnUnAcceptableProfileValues() =>
        (_submitBtn.Interactable, _statusText.Text) = (
            false,
            words[isEditing ? "incomplete, Edit" : "incomplete, Create"].Text
        );

    public void OnAcceptableProfileValues() => (_submitBtn.Interactable, _statusText.Text) = (true, "");

    public void OnChildProfileCreated(ProfileManagerResponse answer)
    {
        if (answer.Status)
            ReportProfile(Household.Children[^1], Household.Children[^1].age);
        Conclude(answer, answer.ErrorCode == Refusals.Taken ? "family is full" : "_createProfileFailedText");
    }

    public void OnChildProfileEdited(ProfileManagerResponse answer) =>
        Conclude(answer, answer.ErrorCode == Refusals.NotKnown ? "child is gone" : "_editFailedText");

    protected override void OnCreated()
    {
        Manager.SetCurrentCreateEditProfileMiniView(this, _useAvatarView);
        Manager.OnTimeOutSelected(_timeOutSlider.Value);
        _useAvatarBtn.Button.Clicked.Add(Manager.OnUseAvatarButtonPressed);
        _nameField.Input.Changed += Manager.OnChildNameEntered;
        _nameField.Input.Submitted += _ => (_ageField.Object.IsOn ? (Control)_ageField : _submitBtn).Focus();
        _ageField.Changed += index => Manager.OnAgeSelected(Ages.At(index));
        _timeOutSlider.Changed += Manager.OnTimeOutSelected;
        _submitBtn.Clicked.Add(OnSubmitPressed);
    }

    protected override void OnFirstFrame()
    {
        timeOutBefore = _timeOutSlider.Value;
        StartRoutine(OfferTheName());
        if (isEditing)
            return;
        _emptyFrame.StartHighlighting();
        _nameField.Input.EditEnded += ReportName;
        _ageField.Changed += index => Report.That(CHILD_AGE_SELECTED, (AGE_KEY, Ages.At(index)));
    }

    // Once a form.
    void ReportName(string name)
    {
        if (string.IsNullOrWhiteSpace(name))
            return;
        _nameField.Input.EditEnded -= ReportName;
        Report.That(CHILD_NAME_ENTERED);
    }

    void WelcomePicture()
    {
        _emptyFrame.StopHighlighting();
        robin.Play("cheer");
    }

    // The check may still be leaving, and the key that held it open must not type into the name.
    Story OfferTheName()
    {
        yield return Wait.While(() =>
            Find.First<GrownUpPopup>() != null || Input.IsHeld(Key.Space) || Input.IsHeld(Key.Enter)
        );
        if (Control.Focused == null)
            _nameField.Input.Focus();
    }

    void OnSubmitPressed()
    {
        if (_timeOutSlider.Value != timeOutBefore)
            Report.That(TIMEOUT_ADJUSTED, (TIMEOUT_KEY, timeOutBefore = _timeOutSlider.Value));
        (flat.IsBlocked, _statusText.Text) = (
            true,
            words[isEditing ? "_startEditText" : "_startCreateProfileText"].Text
        );
        if (isEditing)
            Manager.OnEditProfileSubmit();
        else
            Manager.OnRegisterButtonPressed();
    }

    void OfferAgesFor(Button wrongAge)
    {
        (wrongAge.Object.IsOn, _ageField.Object.IsOn) = (false, true);
        _ageField.Focus();
    }

    void OnCancelPressed()
    {
        Manager.OnCreateEditViewClose();
        flat.Leave();
    }

    void Conclude(ProfileManagerResponse answer, string failure)
    {
        if (IsDestroyed)
            return;
        if (answer.Status)
        {
            OnCancelPressed();
            return;
        }
        (flat.IsBlocked, _statusText.Text) = (false, Refusals.InWords(answer.ErrorCode, words[failure].Text));
        _statusText.PunchScale(.08f, .4f, vibrato: 4);
        _submitBtn.Focus();
        robin.Play("surprise");
    }
}
