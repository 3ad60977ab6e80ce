using Corvanta.Zadarid.EmailValidaion;

namespace Corvanta.Accounts;

/// <summary>Where a parent corrects the name and the e-mail address of the account.</summary>
public sealed class NameAndEmailVerification : Component
{
    static readonly SoundTable words = SoundTable.Named(nameof(NameAndEmailVerification));

    readonly NoticeCard card;
    readonly FormField nameInput;
    readonly FormField emailInput;
    readonly TextRenderer pleaseWait;
    readonly Button submit;
    Action? saved;

    NameAndEmailVerification(StageObject holder)
    {
        card = NoticeCard.Blank(holder, words["heading"].Text, 920);
        nameInput = card.Card.PutField(words["nameInput"].Text, new(0, 150), width: 900, pretended: "Hanna Berg");
        emailInput = card.Card.PutField(
            words["emailInput"].Text,
            new(0, -50),
            width: 900,
            pretended: "hanna@example.org"
        );
        emailInput.Input.Submitted += _ => submit!.Focus();
        pleaseWait = card.Card.PutLabel(words["pleaseWait"].Text, new(0, -190));
        pleaseWait.Enabled = false;
        card.Card.PutBackButton(new(-380, -320), card.Close);
        submit = card.Card.PutTextButton(words["submit"].Text, new(235, -320), role: CueRole.GrownUp, width: 410);
        submit.Clicked.Add(CallBackSubmit);
    }

    [BuiltIn("NameAndEmailPopup")]
    public static Template Template { get; } =
        new("NameAndEmailPopup", made => made.Add(new NameAndEmailVerification(made)), Widget.Kit);

    /// <param name="saved">The server knows the new ones.</param>
    public static void Show(Action saved) => Template.Copy().Need<NameAndEmailVerification>().saved = saved;

    /// <summary>-1 if it cannot be an address, 1 at a well-known provider, 0 anywhere else.</summary>
    public static int VerifyEmail(string email) =>
        email.Split('@') is not [[not '.', ..], { Length: > 2 } domain and [not '-', .., not '-']]
        || domain.Contains(' ')
        || domain.Split('.') is not [_, _, ..] labels
        || labels.Contains("")
            ? EmailValidator.Invalid
        : GameSettings.Current.VerifiedDomains.Contains(domain) ? 1
        : 0;

    public void CallBackSubmit()
    {
        var network = ModuleRegistry.Instance.GetModule<INetworkCheckManager>();
        if (VerifyEmail(emailInput.Input.Text.Trim()) == EmailValidator.Invalid)
            ShowError("Please enter valid email.");
        else if (network.IsConnected)
            Save().Forget(this);
        else
            network.ShowInternetConnectionPopup(null);
    }

    public void ShowError(string message)
    {
        emailInput.Message = message;
        emailInput.Input.Focus();
    }

    protected override void OnFirstFrame()
    {
        var parent = Household.Service.UserData;
        nameInput.Input.Text = parent.User?.name ?? "";
        emailInput.Input.Text = parent.Username;
        nameInput.Input.Focus();
    }

    protected override void Update() =>
        submit.Interactable = nameInput.Input.Text != "" && emailInput.Input.Text != "" && !pleaseWait.Enabled;

    async Task Save()
    {
        (emailInput.Message, pleaseWait.Enabled) = ("", true);
        var answer = await ProfileHandlingBackendMethods.ReplaceNameAndEmailInServer(
            nameInput.Input.Text.Trim(),
            emailInput.Input.Text.Trim()
        );
        if (IsDestroyed)
            return;
        pleaseWait.Enabled = false;
        if (answer.Succeeded)
        {
            saved?.Invoke();
            card.Close();
        }
        else
            ShowError(Refusals.InWords(answer.Status, "Please enter valid email address."));
    }
}
