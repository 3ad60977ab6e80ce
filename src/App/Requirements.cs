using System.Runtime.InteropServices;

namespace Corvanta.App;

/// <summary>What must be there before .NET asks for it, since it would end the program without a word to the parent.</summary>
static class Requirements
{
    // The fourth is known to .NET from 10.0.15 on.
    static readonly string[] versionsOfOpenSsl =
    [
        "libssl.so.3",
        "libssl.so.1.1",
        "libssl.so",
        .. Environment.Version >= new Version(10, 0, 15) ? ["libssl.so.4"] : Array.Empty<string>(),
    ];

    /// <exception cref="DllNotFoundException" />
    public static void Check()
    {
        if (OperatingSystem.IsLinux() && !versionsOfOpenSsl.Any(name => NativeLibrary.TryLoad(name, out _)))
            throw new DllNotFoundException("OpenSSL is missing.");
    }
}
