namespace Corvanta.Dovodizudud.Homeroom.Rurizu;

/// <summary>Where Rurizu hides. It is stored by its number.</summary>
public enum RurizuEventType
{
    HideUnderCarpet,
    RunAround,
    SitOnWindowSill,
    HideBehindDesk,
    None,
}
