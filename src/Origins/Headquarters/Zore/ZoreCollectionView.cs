using Corvanta.ProgressionSystem.Impl;

namespace Corvanta.ProgressionSystem;

/// <summary>Shows a child what painting or reading has earned, among clouds, before it leaves the art room or the library.</summary>
/// <param name="progressEventCheck">A manual one. What it shows lies in front of <see cref="Cover.Layer"/>.</param>
public sealed class ZoreCollectionView(ProgressEventCheckHandler progressEventCheck) : Component
{
    readonly CloudTransitionHandlerInUICanvas clouds = new();

    public static Asset[] Needs => CloudTransitionHandlerInUICanvas.Needs;

    /// <summary>Over at once, without clouds, if the child has done nothing new. The way back is the caller's.</summary>
    public Story CheckForZoreProgressEventAndResolve()
    {
        var response = ProgressEventCheckHandler.Ask();
        if (response is EmptyResponse)
            yield break;
        yield return clouds.Close(CloudTransitionHandlerInUICanvas.Seconds);
        yield return Wait.For(progressEventCheck.HandleProgressResponse(response));
        yield return clouds.ClearCloud();
    }

    protected override void OnCreated() => Object.Put("Clouds", clouds);
}
