namespace Corvanta.Accounts;

/// <summary>The card which says where a new password is to be found.</summary>
static class ForgotPasswordScreen
{
    static SoundTable Words => SoundTable.Named(nameof(ForgotPasswordScreen));

    static string Folder => GameSettings.Current.LetterFolder;

    public static void Show()
    {
        if (Folder == "")
            NoticeCard.Show(Words["heading"].Text, Words["text"].Text, Words["button"].Text);
        else
            NoticeCard
                .Show(Words["heading, here"].Text, InWords(""), Words["open folder"].Text, Words["button"].Text)
                .Confirmed.Add(() => Device.OpenFolder(Folder));
    }

    /// <summary>What is said of any letter: the back end inside the game writes them, and has nobody to carry them.</summary>
    public static string InWords(string sent) => Folder == "" ? sent : $"{Words["text, here"].Text}\n{Folder}";
}
