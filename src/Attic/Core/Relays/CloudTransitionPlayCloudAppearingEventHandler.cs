namespace Corvanta.CloudTransition;

/// <summary>Lets an event of a clip tell a screen that the clouds are coming.</summary>
public sealed class CloudTransitionPlayCloudAppearingEventHandler : Component
{
    public event Action? CloudAppearing;

    [Operation]
    public void PlayCloudAppearing() => Guard.Raise(CloudAppearing, this);
}
