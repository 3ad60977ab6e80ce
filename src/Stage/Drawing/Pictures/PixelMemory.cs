using System.Runtime.InteropServices;

namespace Corvanta.Stage;

/// <summary>The pixels that a texture owns: freed when it is disposed of, or else when it is forgotten.</summary>
sealed unsafe class PixelMemory : SafeHandle
{
    readonly long bytes;

    public PixelMemory(int width, int height)
        : base(0, ownsHandle: true)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(width);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(height);
        bytes = 4L * width * height;
        handle = (nint)NativeMemory.AllocZeroed((nuint)bytes);
        GC.AddMemoryPressure(bytes);
    }

    public nint Address => handle;

    public override bool IsInvalid => handle == 0;

    protected override bool ReleaseHandle()
    {
        NativeMemory.Free((void*)handle);
        GC.RemoveMemoryPressure(bytes);
        return true;
    }
}
