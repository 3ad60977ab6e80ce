namespace Corvanta.Zadarid;

/// <summary>Keeps its object's children in the order in which they stand, from left to right: the last is in front.</summary>
public sealed class RearrangeChildren : Component
{
    protected override void LateUpdate()
    {
        foreach (var (place, child) in Object.Children.OrderBy(child => child.Position.X).Index())
            if (child.SiblingIndex != place)
                child.SiblingIndex = place;
    }
}
