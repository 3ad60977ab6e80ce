using System.Diagnostics;
using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Corvanta.Look.Stage;

/// <summary>Opens a window, loads a scene and runs it.</summary>
public static unsafe class StageWindow
{
    const int StageWidth = 1920;
    const int StageHeight = 1200;

    // After a pause, for instance while the window is dragged, the scene does not jump further than this.
    const float LongestStep = .05f;
    const float FilmStep = 1 / 60f;

    // OpenGL's name for eight bits each of red, green, blue and alpha.
    const uint Rgba8 = 0x8058;

    /// <summary>Runs the scene until it ends or the window is closed. Returns 0, or 1 if there is no window.</summary>
    public static int Run(Func<Scene> make, StageOptions options)
    {
        float scale = options.Width / (float)StageWidth;
        Scene.High = MathF.Min(StageHeight, options.Height / scale);
        Scene.Top = (StageHeight - Scene.High) / 2;
        // The first SKPaint of a process looks for fonts, which takes 110 ms; here nobody waits for it.
        _ = Task.Run(() => new SKPaint().Dispose());
        var loading = Task.Run(() => Load(make, scale));
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            return Fail("no window");
        try
        {
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, 1);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
            var window = SDL_CreateWindow(
                "Paper theatre",
                options.Width,
                options.Height,
                SDL_WindowFlags.SDL_WINDOW_OPENGL
            );
            if (window == null)
                return Fail("no window");
            var context = SDL_GL_CreateContext(window);
            if (context == null)
                return Fail("no OpenGL");
            SDL_GL_SetSwapInterval(options.VSync ? 1 : 0);
            Play(window, loading, options, scale);
            SDL_GL_DestroyContext(context);
            SDL_DestroyWindow(window);
            return 0;
        }
        finally
        {
            SDL_Quit();
        }
    }

    static int Fail(string what)
    {
        Console.Error.WriteLine($"{what}: {SDL_GetError()}");
        return 1;
    }

    static Scene Load(Func<Scene> make, float scale)
    {
        var scene = make();
        Parallel.ForEach(scene.Sheets, sheet => sheet.Load(scale));
        return scene;
    }

    static void Play(SDL_Window* window, Task<Scene> loading, StageOptions options, float scale)
    {
        using var gl = GRGlInterface.CreateOpenGl(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        using var graphics = GRContext.CreateGl(gl, new GRContextOptions { AvoidStencilBuffers = true });
        var buffer = new GRGlFramebufferInfo(0, Rgba8);
        using var target = new GRBackendRenderTarget(options.Width, options.Height, 0, 0, buffer);
        using var surface = SKSurface.Create(graphics, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        var scene = loading.GetAwaiter().GetResult();
        foreach (var sheet in scene.Sheets)
            sheet.Upload(graphics);
        graphics.Flush();
        graphics.Submit(true);
        foreach (var sheet in scene.Sheets)
            sheet.Release();
        scene.Build();

        var batch = new Batch
        {
            Scale = scale,
            Width = options.Width,
            Height = options.Height,
        };
        using var film = new Film(options);
        var frames = new List<double>();
        var clock = Stopwatch.StartNew();
        double before = 0;
        float now = 0;
        while (Listen(scene, scale, options.Filming) && !film.Complete)
        {
            double start = clock.Elapsed.TotalSeconds;
            float step = options.Filming ? FilmStep : MathF.Min(LongestStep, (float)(start - before));
            before = start;
            now += step;
            scene.Update(step);
            batch.Begin(surface.Canvas);
            batch.Camera = new Vector2(0, Scene.Top);
            scene.Draw(batch);
            batch.End();
            graphics.Flush();
            graphics.Submit(false);
            film.Take(surface, now);
            SDL_GL_SwapWindow(window);
            frames.Add((clock.Elapsed.TotalSeconds - start) * 1000);
            if (!options.Filming && options.Seconds > 0 && now >= options.Seconds)
                break;
        }
        if (!options.Filming)
            Report(frames);
        foreach (var sheet in scene.Sheets)
            sheet.Dispose();
    }

    // Passes taps on to the scene. False: the window was closed.
    static bool Listen(Scene scene, float scale, bool deaf)
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            var top = new Vector2(0, Scene.Top);
            switch (e.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                case SDL_EventType.SDL_EVENT_KEY_DOWN when e.key.key == SDL_Keycode.SDLK_ESCAPE:
                    return false;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when !deaf:
                    scene.Click(new Vector2(e.button.x, e.button.y) / scale + top);
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_MOTION when !deaf:
                    scene.Point(new Vector2(e.motion.x, e.motion.y) / scale + top);
                    break;
            }
        }
        return true;
    }

    static void Report(List<double> frames)
    {
        if (frames.Count < 10)
            return;
        // The first tenth is slower: the graphics card sees everything for the first time.
        var steady = frames.Skip(frames.Count / 10).Order().ToArray();
        double median = steady[steady.Length / 2];
        double slow = steady[(int)(steady.Length * .95)];
        long memory = Process.GetCurrentProcess().WorkingSet64 >> 20;
        Console.WriteLine($"{frames.Count} frames, median {median:0.0} ms, 95% below {slow:0.0} ms, {memory} MB");
    }
}
