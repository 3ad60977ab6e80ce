using Corvanta.Platform.TransitionBetOriginAndVadavizeza;

namespace Corvanta.Core;

/// <summary>Takes its object, which belongs to the classic half, away when a scene of the newer half opens.</summary>
public sealed class GameSpeedControllerOrigin : Component
{
    protected override void OnCreated() => Scenes.Loaded += LeaveTheNewerHalf;

    protected override void OnDestroyed() => Scenes.Loaded -= LeaveTheNewerHalf;

    void LeaveTheNewerHalf(Scene scene)
    {
        if (VadavizezaToOriginTransition.CURRENT_SCENE_BELONGS_TO_VADAVIZEZA)
            Object.Destroy();
    }
}
