using System.Reflection;
using Corvanta.Core;
using Corvanta.Look;

namespace Corvanta.App;

/// <summary>What the program is made of.</summary>
static class Game
{
    public const string Title = "Corvanta";

    // A new project with scenes is named here, unless it is a shelf; the scenes in it announce themselves.
    static readonly string[] projects =
    [
        "Accounts",
        "Children",
        "ClassicKit",
        "Core",
        "Kit",
        "Look",
        "NewerKit",
        "Origins",
        "Tools",
        "Vadavizezas",
        .. Shelves,
    ];

    public static Repertoire Repertoire =>
        field ??= Repertoire.Of([.. projects.Select(name => Assembly.Load($"Corvanta.{name}"))]);

    static IEnumerable<string> Shelves =>
        typeof(Game)
            .Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
            .Where(note => note.Value == "Shelf")
            .Select(note => note.Key);

    public static string Icon => Path.Combine(AppContext.BaseDirectory, "Icon.png");

    /// <summary>Where a family's state lies.</summary>
    public static string HomeFolder =>
        Path.Combine(
            Environment.GetFolderPath(
                Environment.SpecialFolder.LocalApplicationData,
                Environment.SpecialFolderOption.DoNotVerify
            ),
            Title
        );

    /// <summary>Prepares the scene that a run starts with, and begins to load it.</summary>
    public static async Task<SceneLoad> Open(Request request)
    {
        var scene = request.Scene ?? Bootstrapper.SceneName;
        ChooseCache(request);
        Files.RoomWanted += Bakery.Shared.MakeRoom;
        // Whoever opens a single scene in a window is a developer.
        if (request is { Scene: not null, IsHeadless: false } && !GameSettings.Current.Debug)
            WayToDrawing.Offer();
        var backEnd = Theatre.Keep<BackEndInside>();
        StartUp.BackEndInside = () => backEnd.Start(isThrownAway: request is { IsTrial: true, DataFolder: null });
        StartUp.ForgetInside = backEnd.Forget;
        await Scenes.Prepare(scene);
        if (request.Voice != null)
            GiveVoice(SoundClip.At(request.Voice));
        if (request.Camera != null)
            Webcam.Source = new PretendWebcam(Texture.Load(request.Camera));
        return Scenes.LoadInBackground(scene);
    }

    /// <summary>Pictures are baked for the size at which they are shown.</summary>
    public static void FitTo(ScreenFit fit) => Bakery.Shared.FitTo(fit);

    static void GiveVoice(SoundClip words)
    {
        words.Hold();
        (Microphone.Source, Microphone.Permission) = (new PretendVoice(words), Permission.Granted);
    }

    // A trial shares the checkout's baked sheets with the tests.
    static void ChooseCache(Request request)
    {
        if (request.DataFolder is { } data)
            Bakery.Shared.Folder = Path.Combine(data, "sheets");
        else if (!request.IsTrial)
            Bakery.Shared.Folder = Bakery.UsersFolder;
    }
}
