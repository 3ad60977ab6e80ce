using Corvanta.Dovodizudud.BotSystem;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Small reckonings of the first trip.</summary>
public static class OEMAUtils
{
    /// <summary>Lets the area scroll only between two of its places.</summary>
    public static void SetScreenEdges(
        OEMissionAreaBindings bindings,
        StageObject leftEdge,
        StageObject rightEdge,
        float delay = 0
    )
    {
        Log.Info("Called set screen edges");
        bindings.Invoke(SetEdges, delay);

        void SetEdges()
        {
            var origin = bindings.MissionAreaManager.midLayer.Object.Position.X + bindings.camera.Object.Position.X;
            bindings.BackgroundScroller.SetScreenEdges(origin - rightEdge.Position.X, origin - leftEdge.Position.X);
        }
    }

    /// <summary>The swerving flight of a bot into its pouch. The start is not among the points; the end is the last.</summary>
    public static List<Vector3> GetPath(Vector3 source, Vector3 target, float curveDrama, BotConfig config) =>
        new BotSystem.Curve(config).GetPath_3(source, target, curveDrama);
}
