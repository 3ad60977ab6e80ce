namespace Corvanta.Accounts;

/// <summary>Says that a new password is on its way, or asks for the address to which it should go.</summary>
public sealed class ResetPasswordPopup : Component
{
    static readonly SoundTable words = SoundTable.Named(nameof(ResetPasswordPopup));

    readonly NoticeCard card;
    readonly TextRenderer message;
    readonly FormField emailId;
    readonly Button enter;
    readonly Button close;

    ResetPasswordPopup(StageObject holder)
    {
        card = NoticeCard.Blank(holder, words["heading"].Text, 780);
        message = card.Card.PutText("", new(900, 170), letters: 44);
        message.Face = Typeface.Regular;
        emailId = card.Card.PutField(words["emailId"].Text, new(0, -50), width: 900);
        enter = card.Card.PutTextButton(words["enter"].Text, new(-240, -260), width: 410);
        enter.Clicked.Add(() => Send().Forget(this));
        close = card.Card.PutTextButton(words["close"].Text, colour: Colour.Plum, role: CueRole.GrownUp, width: 410);
        close.TakesEscape = true;
        close.Clicked.Add(card.Close);
    }

    [BuiltIn("ResetPasswordScreen")]
    public static Template Template { get; } =
        new("ResetPasswordScreen", made => made.Add(new ResetPasswordPopup(made)), Widget.Kit);

    public static void ShowSent() => Template.Copy();

    public void UpdateScreen(bool success)
    {
        message.Text = success ? ForgotPasswordScreen.WhereItIs : words["enterEmail"].Text;
        message.Panel().Offset = new Vector2(0, success ? 20 : 130);
        card.Card.Size = card.Card.Size with { Y = success ? 640 : 780 };
        emailId.Object.IsOn = enter.Object.IsOn = !success;
        emailId.Message = success ? "" : words["invalidEmail"].Text;
        close.Panel().Offset = success ? new(0, -190) : new(240, -260);
        (success ? close : (Control)emailId.Input).Focus();
    }

    protected override void OnCreated() => UpdateScreen(success: true);

    async Task Send()
    {
        enter.Interactable = false;
        var answer = await ModuleRegistry
            .Instance.GetModule<IProfileManager>()
            .OnForgotPassword(emailId.Input.Text.Trim());
        if (IsDestroyed)
            return;
        enter.Interactable = true;
        UpdateScreen(answer.Status);
        if (!answer.Status)
            emailId.Message = Refusals.InWords(answer.ErrorCode, emailId.Message);
    }
}
