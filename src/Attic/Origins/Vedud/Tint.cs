/*
 * Show moves the object to depth -3 and fades the paper to 0.75; Hide fades it to 0 but leaves the
 * depth.
 */
namespace Corvanta.Origin.VedudRedo;

/// <summary>Darkens with its picture what lies behind it.</summary>
public sealed class Tint(SpriteRenderer paper, float tintDuration = 0.5f) : Component
{
    const float Dark = 0.75f;
    const float Depth = -3;

    public void Show()
    {
        UpdateZ(Depth);
        paper.FadeTo(Dark, tintDuration);
    }

    public void Hide() => paper.FadeTo(0, tintDuration);

    public void UpdateZ(float z) => Object.LocalPosition = Object.LocalPosition with { Z = z };
}
