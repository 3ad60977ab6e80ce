namespace Corvanta.Accounts;

/// <summary>The game gives out passwords in small letters, so whoever types capitals means the same.</summary>
static class Passwords
{
    public static void HintAtCapitals(FormField password) =>
        password.Input.Changed += typed =>
        {
            if (typed.Any(char.IsUpper))
                password.Message = SoundTable.Named(nameof(FieldHints))["password in capitals"].Text;
        };

    /// <summary>Tries a password as it was typed, and if it is refused once more in small letters.</summary>
    public static async Task<T> Try<T>(string typed, Func<string, Task<T>> logIn, Func<T, bool> isWrong)
    {
        var answer = await logIn(typed);
        var meant = typed.Trim().ToLowerInvariant();
        return meant != typed && isWrong(answer) ? await logIn(meant) : answer;
    }

    public static Task<ProfileManagerLoginResponse> LogIn(string username, string password) =>
        Try(
            password,
            tried => ModuleRegistry.Instance.GetModule<IProfileManager>().Login(username, tried),
            answer => answer is { Status: false, ErrorCode: Refusals.WrongPassword }
        );
}
