namespace Corvanta.Stage.Desktop;

/// <summary>For machines without OpenGL: the processors paint a picture, which is copied into the window.</summary>
sealed unsafe class ProcessorEasel(SDL_Window* window) : IEasel
{
    // Red, green, blue and a byte that is not looked at, in this order in memory.
    const SDL_PixelFormat Bytes = SDL_PixelFormat.SDL_PIXELFORMAT_XBGR8888;

    SDL_Surface* picture;

    public void Show(Painter painter, ScreenFit fit)
    {
        if (picture == null || picture->w != fit.Width || picture->h != fit.Height)
        {
            Dispose();
            picture = SDL_CreateSurface(fit.Width, fit.Height, Bytes);
            painter.Forget();
        }
        // Memory is short. The window keeps what it shows, and the next frame tries again.
        if (picture == null)
            return;
        var changes = painter.PaintChanges(picture->pixels, picture->pitch);
        if (changes.Count == 0)
            return;
        var shown = SDL_GetWindowSurface(window);
        var parts = stackalloc SDL_Rect[changes.Count];
        for (var i = 0; i < changes.Count; i++)
        {
            var area = changes[i];
            (parts[i].x, parts[i].y, parts[i].w, parts[i].h) = (area.Left, area.Top, area.Width, area.Height);
            SDL_BlitSurface(picture, &parts[i], shown, &parts[i]);
        }
        SDL_UpdateWindowSurfaceRects(window, parts, changes.Count);
    }

    public void Dispose() => SDL_DestroySurface(picture);
}
