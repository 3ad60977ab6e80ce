using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>What the whole search does with the layers, the camera and the badges.</summary>
public sealed partial class BotUtils(BackgroundScroller scroller, STBOptionManager optionManager)
{
    /// <summary>Its x says how far the area has scrolled.</summary>
    public StageObject Base => Director.aoBase.Object;

    public StageObject MidGround => Director.midLayer.Object;

    MissionAreaManager Director => scroller.Manager;

    StageObject[] Layers =>
        [
            Director.foreLayer.Object,
            MidGround,
            Director.backLayer.Object,
            Director.PatternParent,
            Director.GroundParent,
        ];

    public static bool IsOnScreen(Vector3 point) => BotGenerator.IsOnScreen(point);

    public static void AutoZoomCameraBy(float change, float seconds) =>
        Frame(Camera.Main.Object.Position.Y, Camera.Main.Size + change, seconds);

    public static void AutoResetZoomCamera(float seconds) => Frame(0, Camera.UsualSize, seconds);

    /// <summary>Brings the camera to a height and a size, and back to the middle if the door has drawn it aside.</summary>
    public static void Frame(float y, float size, float seconds) => Frame(new Vector2(0, y), size, seconds);

    public static void Frame(Vector2 centre, float size, float seconds)
    {
        var camera = Camera.Main;
        Tweens.Of(camera).Kill();
        camera.GlideTo(centre, size, seconds);
    }

    public static PuzzleBotOptionController GetGameOptionsForPuzzleBot(StageObject parent)
    {
        var icon = PuzzleBotOptionController.Template.Copy(parent);
        icon.LocalScale = new(0, 0, 1);
        return icon.Need<PuzzleBotOptionController>();
    }

    /// <summary>Of foreground, midground, background, pattern and ground.</summary>
    public List<Vector3> GetParallaxPositions() => [.. Layers.Select(layer => layer.Position)];

    public void SetParallaxPositions(List<Vector3> positions)
    {
        foreach (var (layer, position) in Layers.Zip(positions))
            layer.Position = position;
    }

    /// <param name="x">Where the base is to stand.</param>
    public Beat AutoScrollWorldBy(float x, float seconds, Action? callback = null) =>
        scroller.StartRoutine(scroller.ScrollToPositionInDuration(x, seconds, completed: callback));

    public Task<List<STBOptionController>> GetGameOptions(List<string> gameNames, StageObject parent) =>
        optionManager.GetGameOptionsAsync(gameNames, parent);
}
