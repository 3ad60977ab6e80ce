using System.IO.MemoryMappedFiles;
using System.Runtime.InteropServices;

namespace Corvanta.Look;

/// <summary>Bytes at an address that stays: a mapped file, or plain memory.</summary>
sealed unsafe partial class Slab(nint address, int length, MemoryMappedViewAccessor? view = null, string path = "")
    : IDisposable
{
    public nint Address => address;
    public int Length => length;

    /// <summary>All zero.</summary>
    public static Slab Allocate(int length) => new((nint)NativeMemory.AllocZeroed((nuint)length), length);

    /// <summary>For reading only. Others may go on deleting or replacing the file.</summary>
    public static Slab Map(string path)
    {
        const MemoryMappedFileAccess read = MemoryMappedFileAccess.Read;
        using var file = File.OpenHandle(path, share: FileShare.Read | FileShare.Delete);
        var length = RandomAccess.GetLength(file);
        if (length is 0 or > int.MaxValue)
            throw new IOException($"{path} is no sheet.");
        using var map = MemoryMappedFile.CreateFromFile(file, null, 0, read, HandleInheritability.None, true);
        var view = map.CreateViewAccessor(0, 0, read);
        return new Slab(view.SafeMemoryMappedViewHandle.DangerousGetHandle(), (int)length, view, path);
    }

    /// <summary>From beginning to end this is several times as fast as at the address, where each page must be mapped.</summary>
    public Stream Read() =>
        view == null
            ? new UnmanagedMemoryStream((byte*)address, length)
            : new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete, bufferSize: 0);

    /// <summary>Gives a file's pages back to the system. One that is read again comes back by itself.</summary>
    public void DropPages()
    {
        const int notNeeded = 4;
        if (view == null)
            return;
        if (OperatingSystem.IsWindows())
            VirtualUnlock(address, length);
        else
            Advise(address, length, notNeeded);
    }

    /// <summary>
    /// Gives back what a drawing leaves behind: paths and filters that nobody disposed of and whose size the collector
    /// does not know, blurs that Skia keeps, and the gaps between small blocks.
    /// </summary>
    public static void SweepUp()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        SKGraphics.PurgeResourceCache();
        Allocator.GiveBackAll();
    }

    public void Dispose()
    {
        if (view == null)
            NativeMemory.Free((void*)address);
        else
            view.Dispose();
    }

    [LibraryImport("libc", EntryPoint = "madvise")]
    private static partial void Advise(nint address, nint length, int advice);

    // Unlocking pages that are not locked takes them out of the working set.
    [LibraryImport("kernel32")]
    private static partial void VirtualUnlock(nint address, nint length);
}
