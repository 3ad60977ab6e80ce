namespace Corvanta.Zadarid.EmailValidaion;

/// <summary>A check that takes frames, on the component that is given.</summary>
public interface IEmailValidationAsynchronous
{
    bool IsValidEmail(string email, Component instance);
}
