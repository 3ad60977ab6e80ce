/*
 * Looks up whether the domain of an e-mail address answers a ping, and writes the outcome to the
 * log. IsValidEmail starts PingDomain as a routine on the given component and returns at once; the
 * verdict reaches the log frames later.
 */
namespace Corvanta.Zadarid.EmailValidaion;

/// <summary>Pings an address's domain. Its verdict comes too late to be answered, and stands in the log.</summary>
public sealed class EmailValidationDomainPing : IEmailValidationAsynchronous
{
    public static string? GetDomainFromEmail(string email) => EmailValidationDNSResolution.GetDomainFromEmail(email);

    public static Story PingDomain(string domain, Action<bool> callback)
    {
        var ping = IHostLookUp.Current.Ping(domain);
        yield return Wait.For(ping);
        Log.Info(
            ping.Result < 0
                ? $"Ping to {domain} failed."
                : $"Ping to {domain} successful. Response time: {ping.Result} ms"
        );
        // A negative result stands for failure, so a reply within 0 ms still counts as an answer.
        callback(ping.Result >= 0);
    }

    public bool IsValidEmail(string email, Component instance)
    {
        if (GetDomainFromEmail(email) is { } domain)
            instance.StartRoutine(
                PingDomain(domain, answers => Log.Info($"Email '…@{domain}' is {(answers ? "valid" : "not valid")}."))
            );
        else
            Log.Info("Invalid email format.");
        // The same for every address: callers can't read a verdict from it.
        return false;
    }
}
