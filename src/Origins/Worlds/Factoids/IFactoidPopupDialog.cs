namespace Corvanta.WorldScreens;

/// <summary>The card on which a fact is shown and read aloud.</summary>
public interface IFactoidPopupDialog
{
    /// <param name="place">Where it was found.</param>
    void DisplayFactoid(SelectedFactoid fact, FactoidObject place);

    void EnableDisableSFX(bool on);
}
