/*
 * Jolts its object sideways, and turns it too if asked, with a strength that falls by shakeDecay
 * in each frame, then sets it down at a fixed place. DoShake does nothing while a shake is
 * running.
 */
namespace Corvanta.Games.Animals.Beavers;

/// <summary>Shakes its object ever less, and leaves it in the middle of the dam.</summary>
sealed class ShakeCameraDamBeaver : Component
{
    static readonly Vector3 end = new(-0.73f, 1.57f, -10);

    public bool shakePosition { get; init; } = true;

    public bool shakeRotation { get; init; }

    public float shakeIntensity { get; init; } = 0.3f;

    /// <summary>In each frame.</summary>
    public float shakeDecay { get; init; } = 0.002f;

    public bool isShakeRunning { get; private set; }

    public void DoShake()
    {
        if (!isShakeRunning)
            StartRoutine(Shake());
    }

    /// <summary>Back to the middle of the stage.</summary>
    public void ShakeToNormal() => Object.Position = new Vector3(0, 0, Object.Position.Z);

    Story Shake()
    {
        isShakeRunning = true;
        var angle = Object.LocalAngle;
        // From 0.3 down by 0.002 takes about 150 frames. The decay must be above zero for the loop
        // to end.
        for (var strength = shakeIntensity; strength > 0; strength -= shakeDecay)
        {
            // These shifts add up from frame to frame, while the turn below is always measured
            // from the first angle, at most 6 to either side at strength 0.3.
            if (shakePosition)
                Object.Position += new Vector3(strength * Chance.Range(-1f, 1f), 0, 0);
            if (shakeRotation)
                Object.LocalAngle = angle + 20 * strength * Chance.Range(-1f, 1f);
            yield return Wait.Frame;
        }
        isShakeRunning = false;
        Object.Position = end;
    }
}
