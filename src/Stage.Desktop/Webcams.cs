using SkiaSharp;

namespace Corvanta.Stage.Desktop;

/// <summary>The machine's cameras, looked for anew at each question: they are plugged in and out.</summary>
sealed unsafe class Webcams : IWebcams
{
    // More than a child's picture needs would only take time.
    const int WidestPicture = 1280;

    public IReadOnlyList<string> Names => Devices().ConvertAll(device => device.Name);

    public ILiveView? Open(string name)
    {
        if (Devices().Find(device => device.Name == name) is not { Name: not null } found)
            return null;
        var format = FormatOf(found.Id);
        var camera = SDL_OpenCamera(found.Id, &format);
        if (camera != null)
            return new LiveView(found.Id, camera);
        Log.Info($"The camera cannot be opened. {SDL_GetError()}");
        return null;
    }

    static List<(SDL_CameraID Id, string Name)> Devices()
    {
        var found = new List<(SDL_CameraID, string)>();
        if (SDL_WasInit(SDL_InitFlags.SDL_INIT_CAMERA) == 0 && !Begin())
            return found;
        using var ids = SDL_GetCameras();
        for (var index = 0; index < ids?.Count; index++)
            found.Add((ids[index], SDL_GetCameraName(ids[index]) ?? $"Camera {index + 1}"));
        // Not every system tells of one that is plugged in later, but all look around at the start.
        if (found.Count == 0)
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_CAMERA);
        return found;
    }

    static bool Begin()
    {
        // Left alone, SDL would first have the desktop ask whether it may look for cameras at all.
        if (OperatingSystem.IsLinux())
            SDL_SetHint(SDL_HINT_CAMERA_DRIVER, "v4l2");
        return SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_CAMERA);
    }

    // The size is one of the camera's own, or SDL would stretch the picture; the colours are ours.
    static SDL_CameraSpec FormatOf(SDL_CameraID id)
    {
        var best = new SDL_CameraSpec();
        using var formats = SDL_GetCameraSupportedFormats(id);
        for (var index = 0; index < formats?.Count; index++)
            if (formats[index] is { width: <= WidestPicture } format && format.width > best.width)
                best = format;
        best.format = SDL_PIXELFORMAT_RGBA32;
        best.colorspace = SDL_Colorspace.SDL_COLORSPACE_SRGB;
        return best;
    }

    sealed class LiveView(SDL_CameraID id, SDL_Camera* opened) : ILiveView
    {
        SDL_Camera* camera = opened;

        public WebcamState State =>
            // One that is pulled out goes on with blank pictures, but has no name any more.
            SDL_GetCameraName(id) == null
                ? WebcamState.Lost
                : SDL_GetCameraPermissionState(camera) switch
                {
                    SDL_CameraPermissionState.SDL_CAMERA_PERMISSION_STATE_DENIED => WebcamState.Forbidden,
                    SDL_CameraPermissionState.SDL_CAMERA_PERMISSION_STATE_PENDING => WebcamState.Awaited,
                    _ => WebcamState.Clear,
                };

        public bool IsUpsideDown { get; private set; }

        public Texture? Read()
        {
            ulong takenAt;
            var frame = SDL_AcquireCameraFrame(camera, &takenAt);
            if (frame == null)
                return null;
            IsUpsideDown =
                SDL_GetFloatProperty(SDL_GetSurfaceProperties(frame), SDL_PROP_SURFACE_ROTATION_FLOAT, 0) == 180;
            var texture = Copy(frame);
            SDL_ReleaseCameraFrame(camera, frame);
            return texture;
        }

        public void Dispose()
        {
            // With the window, all cameras have been closed.
            if (camera != null && SDL_WasInit(SDL_InitFlags.SDL_INIT_CAMERA) != 0)
                SDL_CloseCamera(camera);
            camera = null;
        }

        static Texture Copy(SDL_Surface* frame)
        {
            var info = new SKImageInfo(frame->w, frame->h, SKColorType.Rgba8888, SKAlphaType.Opaque);
            using var image = SKImage.FromPixels(info, frame->pixels, frame->pitch);
            return Texture.Drawn(
                frame->w,
                frame->h,
                canvas => canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default),
                "camera"
            );
        }
    }
}
