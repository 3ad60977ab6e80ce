using System.Diagnostics;
using System.Runtime.InteropServices;
using Corvanta.Core;
using Corvanta.Look;
using Corvanta.Stage.Desktop;

namespace Corvanta.App;

/// <summary>One run of the game, in a window or without, from its first frame to its exit code.</summary>
sealed class Run
{
    // What a run is given that nobody could end: no window to close, no child to finish, no --seconds.
    const float UnwatchedSeconds = 10;

    static readonly TimeSpan patience = TimeSpan.FromSeconds(0.25);
    static readonly TimeSpan betweenGlances = TimeSpan.FromSeconds(0.1);

    static readonly ScreenFit Photographed = new(1280, 800);
    static readonly ScreenFit Measured = new(1280, 720);

    readonly Request request;
    readonly Theatre theatre;
    readonly Transcript transcript = new();
    readonly Meter meter;
    readonly FilmStrip? strip;
    readonly SoundRecorder? soundRecorder;
    readonly float? seconds;
    readonly Repose repose = new();
    long tidied;
    Task<SceneLoad> opening = null!;
    PretendChild? child;
    long frames;

    Run(Request request, Theatre theatre)
    {
        (this.request, this.theatre) = (request, theatre);
        var endsByItself = request is { Child: not null, Scene: not null };
        seconds =
            request.Seconds ?? (!endsByItself && (request.IsHeadless || request.Measures) ? UnwatchedSeconds : null);
        meter = new Meter(request.Measures);
        strip = request.Strip == null ? null : new FilmStrip(request.From);
        soundRecorder = request.Sound == null ? null : new SoundRecorder();
    }

    bool IsOver =>
        theatre.IsQuitting
        || opening is { IsFaulted: true } or { IsCompletedSuccessfully: true, Result.Failed: true }
        || frames >= seconds * Clock.FramesPerSecond
        || child is { Stuck: not null }
        // How soon the next scene opens is measured, too.
        || (child is { IsDone: true } && !(request.Measures && Scenes.IsOpeningAnother));

    /// <summary>0 if all went well; 1 if an error was logged or the pretend child got stuck.</summary>
    public static int Play(Request request)
    {
        Allocator.GiveBackLargeBlocks();
        using var scratch = request is { IsTrial: true, DataFolder: null } ? new ScratchFolder() : null;
        var folder = request.DataFolder ?? scratch?.Path ?? Game.HomeFolder;
        using var doorkeeper = request.IsHeadless ? null : new Doorkeeper(folder);
        if (doorkeeper is { IsUnheard: true })
            Alarm.Tell(
                $"{Game.Title} is open already",
                "The game is open already, perhaps on another computer with the same user account.\n"
                    + "Please close it there, or start this computer anew."
            );
        if (doorkeeper is { IsTaken: true })
            return 0;
        // To look through the whole game for its scenes takes as long as to find the display.
        var repertoire = Task.Run(() => Game.Repertoire);
        if (doorkeeper != null)
        {
            _ = Task.Run(() => Rehearse(Path.Combine(folder, "Rehearsal")));
            Window.FindDisplay(Game.Title);
        }
        var options = new TheatreOptions(folder)
        {
            Repertoire = repertoire.GetAwaiter().GetResult(),
            Seed = request.Seed,
            StartsAt = request.StartsAt,
            LockStep = request.IsHeadless || request is { Seed: not null, Measures: false },
        };
        Run run;
        using (var theatre = new Theatre(options))
        {
            run = new Run(request, theatre);
            try
            {
                if (doorkeeper == null)
                    run.PlayUnseen();
                else
                    run.PlayInWindow(doorkeeper);
            }
            catch (Exception fault) when (fault is not NoDisplayException)
            {
                Log.Error(fault);
                throw;
            }
        }
        return run.Report();
    }

    // What the first picture takes longest for is to get ready the code that paints it. So it is painted once, empty and
    // unseen, while the display is being found. It is wide, to have something hang beside the stage. Its folder is one
    // of the game's own: below the folder in which the game was started, a theatre might tidy somebody else's files.
    static void Rehearse(string unusedFolder)
    {
        _ = FrontCurtain.Needs;
        using var emptyHouse = new Theatre(new TheatreOptions(unusedFolder));
        using var painter = new Painter(PaperCurtain.Draw);
        emptyHouse.Step();
        painter.Photograph(200, 100).Dispose();
    }

    void PlayUnseen()
    {
        using var painter = new Painter(PaperCurtain.Draw);
        Begin(request.Measures ? Measured : Photographed);
        var pixels = GC.AllocateArray<byte>(request.Measures ? Measured.Width * Measured.Height * 4 : 0, pinned: true);
        while (!IsOver)
        {
            meter.BeginFrame();
            Step(painter);
            if (!request.Measures)
                continue;
            painter.Compose(Measured);
            meter.EndOwnWork();
            painter.Paint(Marshal.UnsafeAddrOfPinnedArrayElement(pixels, 0), Measured.Width * 4);
            meter.EndFrame(updates: 1);
        }
        End(painter);
    }

    void PlayInWindow(Doorkeeper doorkeeper)
    {
        var size = request.Measures ? Measured : Photographed;
        using var window = new Window(
            new WindowOptions(Game.Title, size.Width, size.Height)
            {
                WaitsForDisplay = !request.Measures,
                Icon = Game.Icon,
            }
        );
        using var painter = new Painter(PaperCurtain.Draw);
        Bakery.Shared.LooksAhead = true;
        Begin(window.Fit);
        window.Open();
        if (!request.IsTrial)
            Workers.Run(() => MenuEntry.Write(Game.Icon)).Forget();
        // To paint the empty stage first would only hold the first scene up, unless that must be baked.
        if (opening.IsCompletedSuccessfully)
            opening.Result.WaitFor(patience);
        var pacer = new Pacer();
        var updates = 1;
        for (var before = Stopwatch.GetTimestamp(); !IsOver && !window.IsClosing; )
        {
            // What nobody sees stands still, as soon as the game has heard that it has lost the focus.
            var isUnseen = window.IsHidden && !Input.HasFocus;
            Mixer.Hold(isUnseen);
            if (doorkeeper.HearsKnock())
                window.Raise();
            if (isUnseen)
            {
                Thread.Sleep(betweenGlances);
                window.Listen();
            }
            else if (updates == 0)
                Thread.Sleep(TimeSpan.FromSeconds(Math.Max(0.001, pacer.Rest)));
            else
                Show(window, painter, updates, pacer.Rest);
            var now = Stopwatch.GetTimestamp();
            updates = pacer.UpdatesAfter(Stopwatch.GetElapsedTime(before, now).TotalSeconds);
            before = now;
        }
        End(painter);
    }

    void Show(Window window, Painter painter, int updates, double secondsToNext)
    {
        meter.BeginFrame(secondsToNext);
        window.Listen();
        Game.FitTo(window.Fit);
        for (var update = 0; update < updates && !IsOver; update++)
            Step(painter);
        if (window.IsHidden || window.IsPaintedByProcessors && repose.Skips(window.HasNews))
            return;
        painter.Compose(window.Fit);
        meter.EndOwnWork();
        window.Show(painter);
        meter.EndFrame(updates);
        if (meter.HasSeenPicture)
            window.MoveIn();
    }

    void Begin(ScreenFit fit)
    {
        Game.FitTo(fit);
        Scenes.Loaded += meter.NoteOpening;
        Scenes.Loaded += _ => TidyUp();
        opening = Game.Open(request);
        opening.Forget();
    }

    // Getting a scene ready leaves more garbage than an hour of it. Its first frame is a long one anyway, but that of a
    // small one, such as the pause menu beside a game, would make the show stumble.
    void TidyUp()
    {
        const long worthIt = 8 << 20;
        if (GC.GetTotalAllocatedBytes() < tidied + worthIt)
            return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        Allocator.GiveBackAll();
        tidied = GC.GetTotalAllocatedBytes();
    }

    void Step(Painter painter)
    {
        theatre.Step();
        soundRecorder?.Listen();
        if (opening is not { IsCompletedSuccessfully: true, Result.Scene: { } scene })
            return;
        if (frames++ == 0 && request.Child is { } temper)
            child = PretendChild.Start(temper, request.Scene == null ? null : scene).ShowFinger();
        strip?.Watch(painter, frames, seconds);
    }

    void End(Painter painter)
    {
        if (request.Shot != null)
        {
            using var shot = painter.Photograph(Photographed.Width, Photographed.Height);
            Write(request.Shot, shot);
        }
        if (strip != null)
        {
            using var sheet = strip.Develop(painter, frames);
            Write(request.Strip!, sheet);
        }
        if (soundRecorder != null)
            Write(request.Sound!, soundRecorder.ToWav());
    }

    int Report()
    {
        if (request.Measures)
            Console.WriteLine(meter.Report());
        if ((child?.Stuck ?? transcript.FirstError) is not { } trouble)
            return 0;
        Console.WriteLine(trouble);
        return 1;
    }

    static void Write(string file, Texture picture) => Write(file, picture.ToPng());

    static void Write(string file, byte[] content)
    {
        try
        {
            File.WriteAllBytes(file, content);
        }
        catch (Exception error) when (Files.IsDiskTrouble(error))
        {
            Log.Error($"{file} cannot be written. {error.Message}");
        }
    }
}
