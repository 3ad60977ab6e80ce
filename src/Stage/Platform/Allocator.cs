using System.Runtime.InteropServices;

namespace Corvanta.Stage;

/// <summary>The C library's allocator, from which pixels and Skia's layers come.</summary>
public static partial class Allocator
{
    const int TrimThreshold = -1;
    const int MapThreshold = -3;

    // Above the layers of a frame's tiles, which are wanted again at once.
    const int LargeBytes = 512 << 10;

    /// <summary>Left alone, on Linux every thread that has once baked a large picture keeps the room for another.</summary>
    public static void GiveBackLargeBlocks()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            SetOption(MapThreshold, LargeBytes);
            SetOption(TrimThreshold, LargeBytes);
        }
        catch (EntryPointNotFoundException)
        {
            // The C libraries without this option give them back anyway.
        }
    }

    /// <summary>The gaps between small blocks go back as well. It takes about a millisecond.</summary>
    public static void GiveBackAll()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = Trim(0);
        }
        catch (EntryPointNotFoundException)
        {
            // Only one C library has gaps worth the call.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial void SetOption(int option, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nint keep);
}
