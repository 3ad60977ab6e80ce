using SkiaSharp;

namespace Corvanta.Stage.Desktop;

/// <summary>The machine's cameras, looked for anew at each question: they are plugged in and out.</summary>
sealed unsafe class Webcams : IDevices<ILiveView>
{
    // Enough for a child's picture; many a camera films larger ones only haltingly.
    const int WidestPicture = 640;

    readonly HashSet<SDL_CameraID> lost = [];
    int open;

    public IReadOnlyList<string> Names => Devices().ConvertAll(device => device.Name);

    public ILiveView? Open(string name)
    {
        if (Devices().Find(device => device.Name == name) is not { Name: not null } found)
            return null;
        var format = FormatOf(found.Id);
        var camera = SDL_OpenCamera(found.Id, &format);
        if (camera != null)
            return new LiveView(this, found.Id, camera);
        Log.Info($"The camera cannot be opened. {SDL_GetError()}");
        return null;
    }

    /// <summary>The system says that it has been pulled out.</summary>
    public void Lose(SDL_CameraID id) => lost.Add(id);

    List<(SDL_CameraID Id, string Name)> Devices()
    {
        var found = new List<(SDL_CameraID, string)>();
        // Those that are lost stay in the list for good, and not every system tells of new ones. At its start, SDL looks.
        if (open == 0)
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_CAMERA);
        if (SDL_WasInit(SDL_InitFlags.SDL_INIT_CAMERA) == 0 && !Begin())
            return found;
        using var ids = SDL_GetCameras();
        for (var index = 0; index < ids?.Count; index++)
            found.Add((ids[index], SDL_GetCameraName(ids[index]) ?? $"Camera {index + 1}"));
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

    sealed class LiveView : ILiveView
    {
        readonly Webcams all;
        readonly SDL_CameraID id;
        SDL_Camera* camera;

        public LiveView(Webcams all, SDL_CameraID id, SDL_Camera* camera)
        {
            (this.all, this.id) = (all, id);
            this.camera = camera;
            all.open++;
        }

        public WebcamState State =>
            // It goes on with blank pictures.
            all.lost.Contains(id)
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
            if (Next() is var frame && frame == null)
                return null;
            // They queue up, and the child wants to see itself now.
            for (var newer = Next(); newer != null; newer = Next())
            {
                SDL_ReleaseCameraFrame(camera, frame);
                frame = newer;
            }
            IsUpsideDown =
                SDL_GetFloatProperty(SDL_GetSurfaceProperties(frame), SDL_PROP_SURFACE_ROTATION_FLOAT, 0) == 180;
            var texture = Copy(frame);
            SDL_ReleaseCameraFrame(camera, frame);
            return texture;
        }

        public void Dispose()
        {
            if (camera == null)
                return;
            // With the window, all cameras have been closed.
            if (SDL_WasInit(SDL_InitFlags.SDL_INIT_CAMERA) != 0)
                SDL_CloseCamera(camera);
            camera = null;
            all.open--;
        }

        SDL_Surface* Next()
        {
            ulong takenAt;
            return SDL_AcquireCameraFrame(camera, &takenAt);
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
