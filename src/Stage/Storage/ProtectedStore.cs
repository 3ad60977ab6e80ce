using System.Security.Cryptography;
using System.Text;

namespace Corvanta.Stage;

/// <summary>
/// Texts that nobody should come across, such as the remembered login. They are sealed with a random key in a file
/// that only this user can read: safe in a bug report or a copied settings file, not from whoever is logged in as them.
/// </summary>
public static class ProtectedStore
{
    static Drawer Drawer => Theatre.Keep<SealedDrawer>();

    /// <inheritdoc cref="Settings.Keys"/>
    public static IReadOnlyList<string> Keys => Drawer.Keys;

    public static bool Has(string key) => Drawer[key] != null;

    public static string GetText(string key, string fallback = "") => Drawer[key] as string ?? fallback;

    public static void SetText(string key, string? value) => Drawer[key] = value ?? "";

    public static void Delete(string key) => Drawer[key] = null;

    public static void DeleteAll() => Drawer.Clear();

    /// <inheritdoc cref="Settings.Save"/>
    public static Task<bool> Save() => Drawer.Save();

    sealed class SealedDrawer() : Drawer("protected.txt")
    {
        const int KeySize = 32;
        const int NonceSize = 12;
        const int TagSize = 16;

        static string KeyFile => Path.Combine(Folders.Settings, "protected.key");

        protected override string Unwrap(string stored)
        {
            var bytes = Convert.FromBase64String(stored).AsSpan();
            var secret = bytes[(NonceSize + TagSize)..];
            using var cipher = new AesGcm(
                Files.ReadBytes(KeyFile) ?? throw new FormatException("Its key is lost."),
                TagSize
            );
            cipher.Decrypt(bytes[..NonceSize], secret, bytes.Slice(NonceSize, TagSize), secret);
            return Encoding.UTF8.GetString(secret);
        }

        protected override byte[] Wrap(string json)
        {
            byte[] bytes =
            [
                .. RandomNumberGenerator.GetBytes(NonceSize),
                .. new byte[TagSize],
                .. Encoding.UTF8.GetBytes(json),
            ];
            var secret = bytes.AsSpan(NonceSize + TagSize);
            using var cipher = new AesGcm(Key(), TagSize);
            cipher.Encrypt(bytes.AsSpan(0, NonceSize), secret, secret, bytes.AsSpan(NonceSize, TagSize));
            return Encoding.ASCII.GetBytes(Convert.ToBase64String(bytes));
        }

        static byte[] Key()
        {
            if (Files.ReadBytes(KeyFile) is { Length: KeySize } known)
                return known;
            var key = RandomNumberGenerator.GetBytes(KeySize);
            Files.Save(KeyFile, key).Forget();
            return key;
        }
    }
}
