namespace Corvanta.Zadarid.EmailValidaion;

/// <summary>Whether a letter could reach an address.</summary>
public sealed class EmailValidator(
    IEmailValidation emailValidationMailAddress,
    IEmailValidation emailValidationRegex,
    IEmailValidation emailValidationCustomChecks,
    EmailValidationDNSResolution emailValidationDnsResolution,
    string verifiedDomains
)
{
    public const int Invalid = -1;

    /// <summary>With the game's own checks and its list of providers.</summary>
    public static EmailValidator Usual =>
        new(
            new EmailValidationMailAddress(),
            new EmailValidationRegex(),
            new EmailValidationCustomChecks(),
            new EmailValidationDNSResolution(IHostLookUp.Current),
            GameSettings.Current.VerifiedDomains
        );

    /// <summary><see cref="Invalid"/>, or 1 at a well-known provider, or 0 anywhere else.</summary>
    public async Task<int> ValidateEmail(string email)
    {
        var isValid =
            emailValidationMailAddress.IsValidEmail(email)
            && emailValidationRegex.IsValidEmail(email)
            && emailValidationCustomChecks.IsValidEmail(email)
            && await emailValidationDnsResolution.IsValidEmail(email);
        return !isValid ? Invalid
            : verifiedDomains.Contains(email.Split('@')[1]) ? 1
            : 0;
    }
}
