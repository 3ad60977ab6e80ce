using System.Reflection;

namespace Corvanta.App;

/// <summary>What the program is made of.</summary>
static class Game
{
    public const string Title = "Corvanta";
    public const string FirstScene = "_Empty";

    // A new project with scenes is named here; the scenes in it announce themselves.
    static readonly string[] projects = ["Games", "Tools"];

    public static Repertoire Repertoire =>
        field ??= Repertoire.Of([.. projects.Select(name => Assembly.Load($"Corvanta.{name}"))]);

    /// <summary>Where a family's state lies.</summary>
    public static string HomeFolder =>
        Path.Combine(
            Environment.GetFolderPath(
                Environment.SpecialFolder.LocalApplicationData,
                Environment.SpecialFolderOption.DoNotVerify
            ),
            Title
        );

    /// <summary>Begins to load the scene that a run starts with.</summary>
    public static SceneLoad Open(Request request) => Scenes.LoadInBackground(request.Scene ?? FirstScene);

    /// <summary>Pictures are baked for the size at which they are shown.</summary>
    public static void FitTo(ScreenFit fit) { }

    public static void DrawCurtain(SkiaSharp.SKCanvas canvas, ScreenFit fit) { }
}
