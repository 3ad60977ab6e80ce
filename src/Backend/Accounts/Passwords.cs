using System.Security.Cryptography;
using System.Text;

namespace Corvanta.Backend.Accounts;

/// <summary>Salted PBKDF2 hashes. Each names its own work factor, so that the factor can rise.</summary>
static class Passwords
{
    // None of these is mistaken for another when it is copied from a letter, and together they spell nothing rude.
    const string ClearLetters = "bcdfghjmnpqrsvwxyz";

    public static string Invent() => RandomNumberGenerator.GetString(ClearLetters, 12);

    public static string Hash(string password, int iterations)
    {
        var salt = RandomNumberGenerator.GetBytes(16);
        var key = Derive(password, salt, iterations);
        return $"pbkdf2-sha256:{iterations}:{Convert.ToBase64String(salt)}:{Convert.ToBase64String(key)}";
    }

    public static bool Match(string password, string? hash) =>
        hash?.Split(':') is [_, var iterations, var salt, var key]
        && CryptographicOperations.FixedTimeEquals(
            Derive(password, Convert.FromBase64String(salt), int.Parse(iterations)),
            Convert.FromBase64String(key)
        );

    /// <summary>A quick one, for what nobody could guess, or what is not stored.</summary>
    public static string Digest(string secret) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));

    static byte[] Derive(string password, byte[] salt, int iterations) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, iterations, HashAlgorithmName.SHA256, 32);
}
