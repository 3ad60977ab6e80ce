namespace Corvanta.Accounts;

/// <summary>
/// Asks a parent whose password was changed on another device for the new one. If the server has lost the whole account, it
/// offers to make it anew.
/// </summary>
sealed class NewPasswordCard
{
    static readonly SoundTable words = SoundTable.Named(nameof(GrownUpScreen));

    readonly NoticeCard card = NoticeCard.Blank(
        new StageObject("New password"),
        words["password changed"].Text,
        height: 960
    );
    readonly FormField password;
    readonly Button submit;
    readonly OneErrand errand = new();

    NewPasswordCard()
    {
        var login = SoundTable.Named(nameof(LoginView));
        card.Card.PutText(words["password changed, text"].Text, new(900, 130), new(0, 230), letters: 44).Face =
            Typeface.Regular;
        password = card.Card.PutField(login["_password"].Text, new(0, 20), width: 900);
        password.Input.IsSecret = true;
        Passwords.HintAtCapitals(password);
        password.Input.Submitted += _ => Submit();
        submit = card.Card.PutTextButton(login["_loginBtn"].Text, new(-240, -190), width: 410);
        submit.Clicked.Add(Submit);
        var later = card.Card.PutTextButton(
            words["later"].Text,
            new(240, -190),
            Colour.Plum,
            CueRole.GrownUp,
            width: 410
        );
        later.TakesEscape = true;
        later.Clicked.Add(card.Close);
        card.Card.PutLink(login["_forgotPasswordButton"].Text, new(0, -350))
            .Clicked.Add(() => errand.Run(card, WriteLetter));
    }

    public static void Show()
    {
        if (SessionWeb.IsFamilyLost)
            OfferNewAccount(Household.Service.UserData.Password).Forget();
        else
            new NewPasswordCard().password.Input.Focus();
    }

    /// <summary>Answers whether there is one now.</summary>
    static async Task<bool> OfferNewAccount(string password)
    {
        var offer = NoticeCard.Show(
            words["account lost"].Text,
            words["account lost, question"].Text,
            words["account lost, yes"].Text,
            words["later"].Text
        );
        await Wait.Until(() => offer.IsDestroyed);
        if (offer.IsConfirmed != true)
            return false;
        var refusal = await SessionWeb.LogInAgain(password, isLost: true);
        if (refusal != null)
            NoticeCard.Show(words["account lost"].Text, Refusals.InWords(refusal.ResponseCode, words["refused"].Text));
        else
            // What the children have reached goes there with it.
            await ModuleRegistry.Instance.GetModule<IProfileManager>().RefreshChildren(() => false);
        return refusal == null;
    }

    void Submit()
    {
        if ((password.Message = FieldHints.OfPassword(password.Input.Text)) == "")
            errand.Run(card, LogIn);
    }

    async Task LogIn()
    {
        submit.Interactable = false;
        var refusal = await Passwords.Try(
            password.Input.Text,
            typed => SessionWeb.LogInAgain(typed),
            answer => answer?.ResponseCode == Refusals.WrongPassword
        );
        if (card.IsDestroyed)
            return;
        submit.Interactable = true;
        if (refusal == null)
            card.Close();
        else if (refusal.ResponseCode == Refusals.NotKnown)
            await BeginAnew(password.Input.Text);
        else
            Explain(refusal.ResponseCode, "password changed, refused");
    }

    async Task WriteLetter()
    {
        var answer = await ModuleRegistry
            .Instance.GetModule<IProfileManager>()
            .OnForgotPassword(Household.Service.UserData.UserId);
        if (card.IsDestroyed)
            return;
        if (answer.Status)
            ForgotPasswordScreen.Show(Household.Service.UserData.Username, password, Submit, isGrownUp: true);
        else if (answer.ErrorCode == Refusals.NotKnown)
            await BeginAnew(Household.Service.UserData.Password);
        else
            Explain(answer.ErrorCode, "refused");
    }

    async Task BeginAnew(string secret)
    {
        if (await OfferNewAccount(secret) && !card.IsDestroyed)
            card.Close();
    }

    void Explain(long errorCode, string otherwise)
    {
        password.Message = Refusals.InWords(errorCode, words[otherwise].Text);
        password.Input.Focus();
    }
}
