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
        }
        painter.Paint(picture->pixels, picture->pitch);
        if (SDL_BlitSurface(picture, null, SDL_GetWindowSurface(window), null))
            SDL_UpdateWindowSurface(window);
    }

    public void Dispose() => SDL_DestroySurface(picture);
}
