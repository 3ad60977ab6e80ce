namespace Corvanta.Dovodizudud.Utilities.AffordanceAndTapVisualization;

/// <summary>Gives something its size.</summary>
public interface IObjectScaler
{
    void SetScale();
}

/// <summary>Gives an object the same scale on all axes.</summary>
public sealed class TransformScale(StageObject transform, float scale) : IObjectScaler
{
    readonly StageObject target = transform ?? throw new ArgumentNullException(nameof(transform));

    public void SetScale() => target.LocalScale = new Vector3(scale);
}
