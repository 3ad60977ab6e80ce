using System.Runtime.InteropServices;
using SkiaSharp;

namespace Corvanta.Stage.Desktop;

/// <summary>
/// OpenGL without a graphics card, under X11. Its picture stays in memory from frame to frame, and any part of it can be
/// brought to the window, so only what has changed costs anything.
/// </summary>
sealed unsafe class SoftwareScreen
{
    const int Renderer = 0x1F01;

    readonly delegate* unmanaged<nint, nuint, int, int, int, int, void> copy;
    readonly nint display;
    readonly nuint window;

    SoftwareScreen(nint copy, nint display, nuint window)
    {
        this.copy = (delegate* unmanaged<nint, nuint, int, int, int, int, void>)copy;
        (this.display, this.window) = (display, window);
    }

    /// <summary>Of the current context; none if that has a graphics card, or cannot show parts.</summary>
    public static SoftwareScreen? Find()
    {
        if (SDL_GetCurrentVideoDriver() != "x11")
            return null;
        var nameOf = (delegate* unmanaged<int, byte*>)SDL_GL_GetProcAddress("glGetString");
        var renderer = Marshal.PtrToStringUTF8((nint)nameOf(Renderer)) ?? "";
        if (!renderer.Contains("llvmpipe") && !renderer.Contains("softpipe"))
            return null;
        var display = ((delegate* unmanaged<nint>)SDL_GL_GetProcAddress("glXGetCurrentDisplay"))();
        var window = ((delegate* unmanaged<nuint>)SDL_GL_GetProcAddress("glXGetCurrentDrawable"))();
        var extensions = (delegate* unmanaged<nint, int, byte*>)SDL_GL_GetProcAddress("glXQueryExtensionsString");
        var known = Marshal.PtrToStringUTF8((nint)extensions(display, 0)) ?? "";
        return known.Contains("GLX_MESA_copy_sub_buffer")
            ? new SoftwareScreen(SDL_GL_GetProcAddress("glXCopySubBufferMESA"), display, window)
            : null;
    }

    public void Show(SKRectI area, int height) =>
        copy(display, window, area.Left, height - area.Bottom, area.Width, area.Height);
}
