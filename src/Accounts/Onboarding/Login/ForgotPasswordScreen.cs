namespace Corvanta.Accounts;

/// <summary>The card which says where a new password is to be found.</summary>
static class ForgotPasswordScreen
{
    static SoundTable Words => SoundTable.Named(nameof(ForgotPasswordScreen));

    /// <param name="field">Where the new password belongs.</param>
    /// <param name="logIn">With what stands in that field.</param>
    /// <param name="isGrownUp">The check has been passed already.</param>
    public static void Show(string address, FormField field, Action logIn, bool isGrownUp = false)
    {
        if (Letter.IsReadHere)
            Offer(() => Read(address, field, logIn).Forget(field), isGrownUp).Forget();
        else
            NoticeCard.Show(Words["heading"].Text, WhereItIs, Words["button"].Text);
    }

    /// <summary>
    /// What is said of any letter in the grown-ups' area, where all of them can be read. A server for several machines puts
    /// them into a folder of its own, so nobody is sent to a mailbox.
    /// </summary>
    public static string WhereItIs => Words[Letter.IsReadHere ? "text, among letters" : "text, at a server"].Text;

    static async Task Offer(Action read, bool isGrownUp)
    {
        var card = NoticeCard.Show(
            Words["heading"].Text,
            Words["text, here"].Text,
            Words["read"].Text,
            Words["later"].Text
        );
        // Under a card that is only just leaving, nothing can get the focus.
        await Wait.Until(() => card.IsDestroyed);
        if (card.IsConfirmed != true)
            return;
        if (isGrownUp)
            read();
        else
            GrownUpErrand.AskFirst(read);
    }

    static async Task Read(string address, FormField field, Action logIn)
    {
        string? chosen = null;
        var letter = LetterCard.Show(address, password => chosen = password);
        await Wait.Until(() => letter.IsDestroyed && Find.First<GrownUpPopup>() == null);
        field.Input.Text = chosen ?? "";
        if (chosen == null)
            field.Input.Focus();
        else
            logIn();
    }
}
