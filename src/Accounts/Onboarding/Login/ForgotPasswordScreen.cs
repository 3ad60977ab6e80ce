namespace Corvanta.Accounts;

/// <summary>The card which says that a new password is on its way.</summary>
static class ForgotPasswordScreen
{
    public static void Show()
    {
        var words = SoundTable.Named(nameof(ForgotPasswordScreen));
        NoticeCard.Show(words["heading"].Text, words["text"].Text, words["button"].Text);
    }
}
