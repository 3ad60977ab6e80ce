using System.Text.RegularExpressions;

namespace Corvanta.Accounts;

/// <summary>What is wrong with something typed, in plain words; nothing if all is well.</summary>
public static partial class FieldHints
{
    public static string OfChildName(string name) => OfName(name, "child's name empty");

    public static string OfParentName(string name) => OfName(name, "grown-up's name empty");

    /// <summary>The name is taken all the same, and then has gaps.</summary>
    public static string OfLetters(string name) => Typeface.Bold.CanWrite(name) ? "" : Text("letters missing");

    public static string OfPassword(string password) => password == "" ? Text("password empty") : "";

    public static string OfEmail(string email) =>
        IsEmail(email)
            ? ""
            : Text(
                email switch
                {
                    "" => "e-mail empty",
                    ['.', ..] => "e-mail starts with a dot",
                    _ when email.Contains(' ') => "e-mail with a space",
                    _ when !email.Contains('@') => "e-mail without @",
                    _ when !Ending.IsMatch(email) => "e-mail without ending",
                    _ => "e-mail otherwise refused",
                }
            );

    public static bool IsEmail(string email) => Address.IsMatch(email);

    /// <summary>
    /// What is sent to gmial.com goes astray. So an account lies under the address that was meant, and whoever logs in
    /// may slip again, or have the older name of the same mailbox in mind.
    /// </summary>
    public static void MendSlips(FormField email) =>
        email.Input.EditEnded += typed =>
        {
            if (
                typed.Trim().Split('@') is [var name, var domain]
                && GameConstantsTrainer.CorrectDomain(NoSuchEnding.Replace(domain, ".com")) is var meant
                && meant != domain
            )
                email.Input.Text = $"{name}@{meant}";
        };

    [GeneratedRegex(@"^(?!\.)[a-zA-Z0-9._%+'-]+@[a-zA-Z0-9.-]+\.[a-zA-Z]{2,}$")]
    static partial Regex Address { get; }

    [GeneratedRegex(@"@.*\.[a-zA-Z]{2,}$")]
    static partial Regex Ending { get; }

    [GeneratedRegex(@"\.con$")]
    static partial Regex NoSuchEnding { get; }

    static string OfName(string name, string ifEmpty) =>
        string.IsNullOrWhiteSpace(name) ? Text(ifEmpty) : OfLetters(name);

    static string Text(string name) => SoundTable.Named(nameof(FieldHints))[name].Text;
}
