using Corvanta.Dovodizudud.Hammock;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Scenery that shakes when it is tapped.</summary>
public sealed class OEInteractableEnvironmentObject : OEInteractableObject
{
    const float Swing = 0.5f;

    bool _isShaking;

    public OEInteractableEnvironmentObject() => Role = CueRole.Toy;

    /// <summary>What is shaken; if none, its own object.</summary>
    public StageObject? environmentObject { get; init; }

    /// <summary>It is of wood or stone, not of leaves.</summary>
    public bool SolidObject { get; init; }

    protected override bool InputAvailable => base.InputAvailable && !_isShaking;

    public void PlayAudio()
    {
        if (SolidObject)
            HammockAudioHandler.Clips.SolidMovement.Play();
        else
            OEMAAudioDB.AudioEvent.BushShake.Play();
    }

    protected override void OnStartPointerDown()
    {
        ShakeObject().Start(this);
        PlayAudio();
        base.OnStartPointerDown();
    }

    Story ShakeObject()
    {
        var shaken = environmentObject ?? Object;
        var x = shaken.LocalPosition.X;
        _isShaking = true;
        yield return shaken.MoveXTo(x + Swing, 0.1f, local: true);
        yield return shaken.MoveXTo(x - Swing, 0.15f, local: true);
        yield return shaken.MoveXTo(x, 0.1f, local: true);
        _isShaking = false;
    }
}
