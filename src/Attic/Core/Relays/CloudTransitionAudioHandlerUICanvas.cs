namespace Corvanta.CloudTransition;

/// <summary>Lets an event of a clip have the cloud curtain, on the parent object, play its sound.</summary>
public sealed class CloudTransitionAudioHandlerUICanvas : Component
{
    Call PlaySfx => new(Object.Parent, nameof(PlaySfx));

    [Operation]
    public void PlayCloudAppearing() => PlaySfx.Make();

    protected override IEnumerable<string> CheckWiring() => PlaySfx.Faults();
}
