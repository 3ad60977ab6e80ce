namespace Corvanta.Onboarding.Muc;

// Where everything stands, and what of it is shown.
public sealed partial class CreateProfileView
{
    const float Width = 1090;
    const int LongestParentName = 60;
    const int LongestEmail = 254;

    static readonly float[] rows = [362, 130, -102];

    readonly SignupView wizard;
    readonly ExistingEmailUsedView _existingEmailUsedView;
    readonly Volunteers volunteers;
    readonly Image shield;

    public CreateProfileView(SlidingPage page, SignupView wizard, ExistingEmailUsedView existing)
    {
        Page = page;
        this.wizard = wizard;
        _existingEmailUsedView = existing;
        var board = page.PutBoard(new(1274, 1080), Canvas.Spot(677, 636));
        ChildName = board.PutChildName(new(-215, rows[0]));
        ChildAge = board.PutAge(new(355, rows[0]));
        ParentName = board.PutField(Words["_parentName"].Text, new(0, rows[1]), Width, pretended: "Hanna Berg");
        Email = board.PutField(Words["_email"].Text, new(0, rows[2]), Width, pretended: PretendedEmail);
        ParentName.Input.Limit = LongestParentName;
        Email.Input.Limit = LongestEmail;
        foreach (var field in (IPlaced[])[ChildName, ChildAge, ParentName, Email])
            Rule(board, field.Panel());
        volunteers = Volunteers.Put(board);
        TimeOut = board.PutPlayTime(new(0, -340), Width);
        board.PutBackButton(new(-485, -440), wizard.ReturnToInitialState);
        if (Letter.IsReadHere)
            board.PutText(Words["all stays here"].Text, new(900, 100), new(75, -440), letters: 34).Face =
                Typeface.Regular;
        else
            PutTerms(board);
        Avatar = AvatarFrame.Put(page, Canvas.Spot(1618, 308));
        shield = page.Put("Shield", Panel.Whole(), new Image { Colour = Rgba.White with { A = 0 } });
        shield.Object.IsOn = false;
    }

    public SlidingPage Page { get; }
    public AvatarFrame Avatar { get; }
    public FormField ChildName { get; }
    public DropDown ChildAge { get; }
    public FormField ParentName { get; }
    public FormField Email { get; }
    public Slider TimeOut { get; }

    public bool HasAvatar => !Avatar.IsEmpty;

    static SoundTable Words => SoundTable.Named(nameof(CreateProfileView));

    // After a logout the pretend parent signs up again, and must not be known.
    static string PretendedEmail => $"hanna.{Clock.Now:MMddHHmmss}@example.org";

    /// <summary>Until a picture is chosen.</summary>
    public void AskWhoWantsToPlay() => volunteers.StepForward();

    public void HideAvatar() => Avatar.Object.IsOn = false;

    public void HideChildInfo() => ChildName.Object.IsOn = ChildAge.Object.IsOn = false;

    public void HideParentName() => ParentName.Object.IsOn = false;

    public void HideEmail() => Email.Object.IsOn = false;

    public void ShowAvatar() => Avatar.PopUp();

    public void ShowChildName()
    {
        volunteers.StepBack();
        ChildName.PopUp();
        // Under the avatars, which are only just leaving, it would lose the focus.
        CallAfter(nameof(OfferChildName), SlidingPage.Seconds);
    }

    public void ShowChildAge() => ChildAge.PopUp();

    public void ShowParentName() => ParentName.PopUp();

    public void ShowEmail() => Email.PopUp();

    [Operation]
    void OfferChildName()
    {
        if (ChildName.Input.Text == "" && Control.Focused == null)
            ChildName.Input.Focus();
    }

    static void Rule(Panel board, Panel field)
    {
        var line = new Panel(field.Size.X - 20, 12);
        var ruling = board.PutPicture("Ruling", StudyScenery.Ruling, line, field.Offset - new Vector2(0, 30));
        ruling.IsTiled = true;
        ruling.Object.SiblingIndex = field.Object.SiblingIndex;
    }

    // Nobody can accept what cannot be read.
    static void PutTerms(Panel board)
    {
        var (terms, privacy) = (GameSettings.Current.TermsPage, GameSettings.Current.PrivacyPage);
        if (terms + privacy == "")
            return;
        board.PutText(Words["terms line"].Text, new(940, 44), new(75, -408), letters: 30).Face = Typeface.Regular;
        PutLink("_termsOfUseBtn", terms, -100);
        PutLink("_privacyPolicyBtn", privacy, 250);

        void PutLink(string name, string address, float x)
        {
            if (address != "")
                board.PutLink(Words[name].Text, new(x, -462)).Clicked.Add(() => Device.OpenLink(address));
        }
    }
}
