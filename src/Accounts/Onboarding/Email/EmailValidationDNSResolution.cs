namespace Corvanta.Zadarid.EmailValidaion;

/// <summary>Whether an address's domain exists. If nobody can be asked it passes, and the server's answer counts.</summary>
public sealed class EmailValidationDNSResolution(IHostLookUp hosts)
{
    public static string? GetDomainFromEmail(string email) => email.Split('@') is [_, var domain] ? domain : null;

    public Task<bool> IsValidEmail(string email) => ValidateWithMailAddress(email);

    public async Task<bool> ValidateWithMailAddress(string email)
    {
        var domain = GetDomainFromEmail(email);
        var count = domain == null ? 0 : await hosts.CountAddresses(domain);
        if (count == 0)
            Log.Info($"Error resolving DNS for {domain}. Error: no such host");
        else if (count != null)
            Log.Info($"Domain {domain} has {count} IP addresses.");
        return count != 0;
    }
}
