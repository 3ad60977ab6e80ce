using System.Runtime.InteropServices;
using SkiaSharp;

namespace Corvanta.Stage.Desktop;

/// <summary>Skia on the window's OpenGL context.</summary>
sealed unsafe class OpenGlEasel(SDL_Window* window, SDL_GLContextState* context, GRGlInterface gl, GRContext graphics)
    : IEasel
{
    // OpenGL's name for eight bits each of red, green, blue and alpha.
    const uint Rgba8 = 0x8058;
    const int Renderer = 0x1F01;

    GRBackendRenderTarget? target;
    SKSurface? surface;

    /// <summary>Else the processors play one, which only X11 has been seen to do.</summary>
    public bool HasGraphicsCard { get; } = SDL_GetCurrentVideoDriver() != "x11" || !IsPlayed();

    /// <summary>Before the window is made.</summary>
    public static void AskForContext()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
    }

    /// <summary>None if the machine has no OpenGL that Skia can work with.</summary>
    public static OpenGlEasel? TryOn(SDL_Window* window, bool waitsForDisplay)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null)
            return null;
        SDL_GL_SetSwapInterval(waitsForDisplay ? 1 : 0);
        // Under X11 the loader has an address even for EGL's names, and Skia would crash calling it.
        var gl = GRGlInterface.CreateOpenGl(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        if (gl != null && GRContext.CreateGl(gl, new GRContextOptions { AvoidStencilBuffers = true }) is { } graphics)
            return new OpenGlEasel(window, context, gl, graphics);
        gl?.Dispose();
        SDL_GL_DestroyContext(context);
        return null;
    }

    public void Show(Painter painter, ScreenFit fit)
    {
        if (target?.Width != fit.Width || target.Height != fit.Height)
        {
            DropSurface();
            target = new GRBackendRenderTarget(fit.Width, fit.Height, 0, 0, new GRGlFramebufferInfo(0, Rgba8));
            surface = SKSurface.Create(graphics, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        }
        // The processors' picture stays from frame to frame. A card may take turns with several.
        var isChanged = HasGraphicsCard
            ? painter.PaintIfChanged(surface!.Canvas, graphics)
            : painter.PaintChanges(surface!.Canvas, graphics).Count > 0;
        if (!isChanged)
            return;
        graphics.Flush(submit: true);
        SDL_GL_SwapWindow(window);
    }

    public void Dispose()
    {
        DropSurface();
        graphics.Dispose();
        gl.Dispose();
        SDL_GL_DestroyContext(context);
    }

    static bool IsPlayed()
    {
        var nameOf = (delegate* unmanaged<int, byte*>)SDL_GL_GetProcAddress("glGetString");
        var renderer = Marshal.PtrToStringUTF8((nint)nameOf(Renderer)) ?? "";
        return renderer.Contains("llvmpipe") || renderer.Contains("softpipe");
    }

    void DropSurface()
    {
        surface?.Dispose();
        target?.Dispose();
    }
}
