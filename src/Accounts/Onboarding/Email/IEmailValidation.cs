namespace Corvanta.Zadarid.EmailValidaion;

/// <summary>One way to tell whether a text is an e-mail address. None throws.</summary>
public interface IEmailValidation
{
    bool IsValidEmail(string email);
}

/// <summary>A check that takes frames, on the component that is given.</summary>
public interface IEmailValidationAsynchronous
{
    bool IsValidEmail(string email, Component instance);
}
