namespace Corvanta.Zadarid.EmailValidaion;

/// <summary>One way to tell whether a text is an e-mail address. None throws.</summary>
public interface IEmailValidation
{
    bool IsValidEmail(string email);
}
