namespace Corvanta.Dovodizudud.Utilities.AffordanceAndTapVisualization;

/// <summary>Shows that something was tapped.</summary>
public interface ITapVisualization
{
    void PerformTapVisualization();
}

/// <summary>Puts a copy of a template where its target stands. The copy clears itself away.</summary>
public sealed class TapVisualizationParticles(Template? particles, StageObject? target, float scale = 1)
    : Component,
        ITapVisualization
{
    [Operation]
    public void PerformTapVisualization()
    {
        Log.Info("^^^^^^^^^PerformTapVisualization");
        if (particles == null || !target.IsAlive())
        {
            Log.Error("Particle object or target object is not assigned.", this);
            return;
        }
        Log.Info("^^^^^^^^^initiated");
        var copy = particles.Copy();
        (copy.Position, copy.Rotation, copy.LocalScale) = (target.Position, Quaternion.Identity, new Vector3(scale));
    }
}
