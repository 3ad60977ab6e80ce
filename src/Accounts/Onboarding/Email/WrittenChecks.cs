/*
 * Judges an address by its text alone, in three independent ways that share no state;
 * EmailValidator joins them with &&, so the first refusal spares the later checks and the look-up
 * of the domain.
 */
using System.Net.Mail;
using System.Text.RegularExpressions;

namespace Corvanta.Zadarid.EmailValidaion;

/// <summary>Asks the parser of mail addresses.</summary>
public sealed class EmailValidationMailAddress : IEmailValidation
{
    public static bool ValidateWithMailAddress(string email) => MailAddress.TryCreate(email, out _);

    public bool IsValidEmail(string email) => ValidateWithMailAddress(email);
}

/// <summary>Allows only the usual characters.</summary>
public sealed partial class EmailValidationRegex : IEmailValidation
{
    [GeneratedRegex(@"^[a-zA-Z0-9_.+'-]+@[a-zA-Z0-9-]+\.[a-zA-Z0-9-.]+$")]
    static partial Regex Pattern { get; }

    public static bool ValidateWithRegex(string email) => Pattern.IsMatch(email);

    public bool IsValidEmail(string email) => ValidateWithRegex(email);
}

/// <summary>Looks at lengths, and at where dots and hyphens stand.</summary>
public sealed class EmailValidationCustomChecks : IEmailValidation
{
    const char Dot = '.';
    const char AtSymbol = '@';
    const char Space = ' ';

    public static bool ValidateWithCustomChecks(string email) =>
        email.Split(AtSymbol)
            is [{ Length: > 0 and < 64 } and not ([Dot, ..] or [.., Dot]), [not '-', _, .., not (Dot or '-')] domain]
        && domain.Contains(Dot)
        && !domain.Contains(Space);

    public bool IsValidEmail(string email) => ValidateWithCustomChecks(email);
}
