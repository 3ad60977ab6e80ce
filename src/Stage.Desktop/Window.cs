using System.Runtime.InteropServices;

namespace Corvanta.Stage.Desktop;

/// <summary>There is nowhere to open a window.</summary>
public sealed class NoDisplayException(string reason) : Exception(reason);

/// <summary>
/// The current theatre's window, with the machine's mouse, keys, clipboard, loudspeaker, microphones and cameras. F11
/// and Alt+Enter switch to the full screen and back. Main thread only.
/// </summary>
public sealed unsafe class Window : IDisposable
{
    const string FullScreenKey = "FullScreen";
    const string OpenGlKey = "OpenGL";
    const string BusAddress = "DBUS_SESSION_BUS_ADDRESS";

    // Nobody can tell before there is a window.
    const int TitleBar = 40;

    // No hand is so fast: some window managers hand a short click on, and SDL then tells of it twice.
    const ulong ShortestPause = 2_000_000;

    // In milliseconds: a closed terminal, or a logout, sends several signals at once.
    const int OneWish = 1000;

    // A driver that fails does so at once, and whoever loses a good one misses it for ever.
    const int PicturesOfOpenGl = 5;

    readonly WindowOptions options;
    readonly InputQueue input = new();
    readonly Fingers fingers = new();
    readonly Webcams webcams = new();
    readonly Probation probation = new();
    readonly Vector2 firstSize;
    readonly PosixSignalRegistration[] signals;
    SDL_Window* handle;
    IEasel? easel;
    SoundCard? soundCard;
    SDL_MouseButtonEvent lifted;
    bool isDisturbed;
    long askedAt;

    /// <summary>Settles the size, so that loading can begin before <see cref="Open"/>.</summary>
    /// <exception cref="NoDisplayException" />
    public Window(WindowOptions options)
    {
        this.options = options;
        FindDisplay(options.Title);
        var display = SDL_GetPrimaryDisplay();
        firstSize = SizeOn(display, new Vector2(options.Width, options.Height));
        var pixels = firstSize * SDL_GetDesktopDisplayMode(display)->pixel_density;
        Fit = new ScreenFit((int)pixels.X, (int)pixels.Y);
        signals =
        [
            PosixSignalRegistration.Create(PosixSignal.SIGINT, Close),
            PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close),
            PosixSignalRegistration.Create(PosixSignal.SIGHUP, Close),
        ];
        Input.Source = input;
        Input.Clipboard = new Clipboard();
        Microphone.Source = new Microphones();
        Webcam.Source = webcams;
        // Windows finds nothing by an address in which a letter such as "ë" is written as two bytes.
        Device.LinkOpened += link =>
            SDL_OpenURL(link.IsFile && OperatingSystem.IsWindows() ? link.LocalPath : link.AbsoluteUri);
    }

    /// <summary>How the virtual screen lies in the window's real pixels.</summary>
    public ScreenFit Fit { get; private set; }

    /// <summary>Somebody has asked to close it.</summary>
    public bool IsClosing { get; private set; }

    /// <summary>
    /// Minimised, taken off the screen or wholly covered: painting would be wasted. That it is covered, Windows never tells.
    /// </summary>
    public bool IsHidden =>
        Has(
            SDL_WindowFlags.SDL_WINDOW_MINIMIZED
                | SDL_WindowFlags.SDL_WINDOW_HIDDEN
                | SDL_WindowFlags.SDL_WINDOW_OCCLUDED
        );

    /// <summary>There is no graphics card, so every picture costs the machine some effort.</summary>
    public bool IsPaintedByProcessors => easel is ProcessorEasel or OpenGlEasel { HasGraphicsCard: false };

    /// <summary>Something has come from the child or the display since the last frame.</summary>
    public bool HasNews { get; private set; }

    /// <summary>Takes a moment, in which others can get ready. It needs no theatre yet, and is done but once.</summary>
    /// <exception cref="NoDisplayException" />
    public static void FindDisplay(string title)
    {
        if (SDL_WasInit(SDL_InitFlags.SDL_INIT_VIDEO) != 0)
            return;
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        // A pen is a mouse. Left alone, SDL tells of each of its taps as a finger's, too.
        SDL_SetHint(SDL_HINT_PEN_TOUCH_EVENTS, "0");
        // Left alone, SDL would carry the processors' picture to the window through the OpenGL that has just failed.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        if (OperatingSystem.IsLinux())
            AskOnlyWhoIsThere();
        // Task bars show this name, and find the menu's entry by it.
        SDL_SetAppMetadata(title, Device.AppVersion, title);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new NoDisplayException(SDL_GetError() ?? "");
        if (SDL_GetCurrentVideoDriver() is "offscreen" or "dummy")
            throw new NoDisplayException("nobody could see it");
    }

    /// <summary>Puts it on the screen: with OpenGL if the machine has it, else painted by the processors.</summary>
    /// <exception cref="NoDisplayException" />
    public void Open()
    {
        if (options.UsesOpenGl && !TryOpenGl())
            Log.Info($"There is no OpenGL here, so the processors paint. {SDL_GetError()}");
        if (easel == null)
            easel = Create(0) ? new ProcessorEasel(handle) : throw new NoDisplayException(SDL_GetError() ?? "");
        SDL_ShowWindow(handle);
        SDL_SetWindowMinimumSize(handle, Screen.Width / 4, Screen.Height / 4);
        if (Settings.GetInt(FullScreenKey) == 1)
            FillScreen(true);
        Measure();
    }

    /// <summary>Brings it to the front, also from the task bar.</summary>
    public void Raise()
    {
        SDL_RestoreWindow(handle);
        SDL_RaiseWindow(handle);
    }

    /// <summary>Connects the loudspeaker and hangs up the icon. Both take a moment, so the first picture comes before.</summary>
    public void MoveIn()
    {
        if (soundCard != null)
            return;
        soundCard = new SoundCard();
        if (options.Icon is { } icon)
            PutIcon(icon);
    }

    /// <summary>Hands what has happened since the last call to the theatre's input.</summary>
    public void Listen()
    {
        _ = Device.StaysAwake ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
        soundCard?.LookForDevice();
        FollowFocus();
        HasNews = false;
        SDL_Event news;
        while (SDL_PollEvent(&news))
        {
            HasNews = true;
            isDisturbed |=
                news.Type is >= SDL_EventType.SDL_EVENT_WINDOW_FIRST and <= SDL_EventType.SDL_EVENT_WINDOW_LAST;
            if (news.Type is SDL_EventType.SDL_EVENT_QUIT)
                IsClosing = true;
            else if (news.Type is SDL_EventType.SDL_EVENT_CAMERA_DEVICE_REMOVED)
                webcams.Lose(news.cdevice.which);
            else if (IsEcho(news))
                continue;
            else if (news.Type is SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED)
                Measure();
            else if (news.Type is >= SDL_EventType.SDL_EVENT_FINGER_DOWN and <= SDL_EventType.SDL_EVENT_FINGER_CANCELED)
                Take(fingers.Translate(news.tfinger, Fit));
            else
            {
                var told = Events.Translate(news, Fit, SDL_GetWindowPixelDensity(handle));
                Take(told is PointerEvent pen && Events.IsPen(news) ? fingers.Follow(pen) : fingers.Sift(told));
            }
        }
    }

    /// <summary>
    /// Shows the frame that the painter has composed for <see cref="Fit"/>. What has not changed is not painted, unless
    /// something has happened to the window, which may have lost its picture.
    /// </summary>
    public void Show(Painter painter)
    {
        if (isDisturbed)
            painter.Forget();
        isDisturbed = false;
        easel!.Show(painter, Fit);
        probation.NotePicture();
    }

    /// <summary>Its painter must have been disposed of before.</summary>
    public void Dispose()
    {
        if (IsClosing)
            probation.End();
        foreach (var signal in signals)
            signal.Dispose();
        soundCard?.Dispose();
        easel?.Dispose();
        SDL_Quit();
    }

    // Asked in vain, Wayland and ALSA each print their complaints before SDL goes on to the next.
    static void AskOnlyWhoIsThere()
    {
        if (Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") == null)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11");
        // A message bus that SDL had to start would serve nobody, and outlive the game.
        if (Environment.GetEnvironmentVariable(BusAddress) == null && !HasSession())
            SDL_setenv_unsafe(BusAddress, "disabled:", 0);
        if (!Directory.Exists("/dev/snd/by-path"))
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "pipewire,pulseaudio");
    }

    static bool HasSession() =>
        Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") is { } folder && Path.Exists(Path.Combine(folder, "bus"));

    // As large as asked on a display of the usual density, and never larger than there is room for.
    static Vector2 SizeOn(SDL_DisplayID display, Vector2 wanted)
    {
        SDL_Rect room;
        var scale = Math.Max(1, SDL_GetDisplayContentScale(display));
        if (SDL_GetDisplayUsableBounds(display, &room))
            scale = Math.Min(scale, Math.Min(room.w / wanted.X, (room.h - TitleBar) / wanted.Y));
        return Vector2.Round(wanted * scale);
    }

    bool TryOpenGl()
    {
        if (!WindowOptions.InsistsOnOpenGl && Settings.GetInt(OpenGlKey, 1) == 0)
            return false;
        probation.Begin(OpenGlKey, enough: PicturesOfOpenGl);
        OpenGlEasel.AskForContext();
        if (!Create(SDL_WindowFlags.SDL_WINDOW_OPENGL))
            return false;
        var found = OpenGlEasel.TryOn(handle, options.WaitsForDisplay);
        if (found is { HasGraphicsCard: true } || WindowOptions.InsistsOnOpenGl)
            easel = found;
        else
            found?.Dispose();
        if (easel == null)
            SDL_DestroyWindow(handle);
        return easel != null;
    }

    // Unseen, since it may have to make room for another.
    bool Create(SDL_WindowFlags flags)
    {
        flags |=
            SDL_WindowFlags.SDL_WINDOW_RESIZABLE
            | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY
            | SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        handle = SDL_CreateWindow(options.Title, (int)firstSize.X, (int)firstSize.Y, flags);
        return handle != null;
    }

    // Ctrl+C, a logout or a closed terminal: the game ends as if by its window's button, and at once if asked again. At a
    // logout, Windows does not ask.
    void Close(PosixSignalContext signal)
    {
        if (!IsClosing)
            askedAt = Environment.TickCount64;
        IsClosing = true;
        signal.Cancel = Environment.TickCount64 < askedAt + OneWish;
    }

    void Measure()
    {
        int width,
            height;
        if (SDL_GetWindowSizeInPixels(handle, &width, &height) && width > 0 && height > 0)
            Fit = new ScreenFit(width, height);
    }

    void Take(InputEvent? news)
    {
        if (
            news
            is KeyDown { IsRepeat: false }
                and (KeyDown { Key: Key.F11 } or KeyDown { Key: Key.Enter, Modifiers: KeyModifiers.Alt })
        )
            FillScreen(!Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));
        else if (news != null)
            input.Add(news);
    }

    // A tablet shows its keys for as long as somebody can write.
    void FollowFocus()
    {
        var canWrite = Control.Focused is TextField;
        if (canWrite != SDL_TextInputActive(handle))
            _ = canWrite ? SDL_StartTextInput(handle) : SDL_StopTextInput(handle);
    }

    void FillScreen(bool isFull)
    {
        if (isFull)
            probation.Begin(FullScreenKey);
        SDL_SetWindowFullscreen(handle, isFull);
        Settings.SetInt(FullScreenKey, isFull ? 1 : 0);
    }

    bool IsEcho(SDL_Event news)
    {
        var button = news.button;
        if (news.Type is SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP)
            lifted = button;
        return news.Type is SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN
            && (button.x, button.y) == (lifted.x, lifted.y)
            && button.timestamp - lifted.timestamp < ShortestPause;
    }

    void PutIcon(string file)
    {
        var picture = SDL_LoadPNG(file);
        if (picture == null || !SDL_SetWindowIcon(handle, picture))
            Log.Info($"The window gets no picture of its own. {SDL_GetError()}");
        SDL_DestroySurface(picture);
    }

    bool Has(SDL_WindowFlags flags) => (SDL_GetWindowFlags(handle) & flags) != 0;

    sealed class Clipboard : IClipboard
    {
        public string Text
        {
            get => SDL_GetClipboardText() ?? "";
            set => SDL_SetClipboardText(value);
        }
    }
}
