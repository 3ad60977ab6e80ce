namespace Corvanta.Stage;

/// <summary>Nothing on its object or below is seen or touched beyond its object's <see cref="Panel"/>.</summary>
public sealed class Clipping : SortingGroup
{
    public override Box? Clip => base.Clip ?? Object.Get<Panel>()?.Box;
}
