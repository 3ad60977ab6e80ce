namespace Corvanta.Dovodizudud;

/// <summary>Remembers what a tester chose, for the next time, and then asks for a game.</summary>
public sealed class QAScreenHelper(DropDown GamesDropdown, List<DropDown> Dropdowns) : Component
{
    const string Key = "DROPDOWN_DATA_";

    public static void SaveDropdownValue(DropDown list, int index) => Settings.SetInt(Key + list.Object.Name, index);

    public static int LoadDropdownValue(DropDown list) => Settings.GetInt(Key + list.Object.Name);

    /// <summary>In their order, because each choice decides what the next list offers.</summary>
    public Story LoadDropdownData()
    {
        yield return Wait.Frame;
        foreach (var list in Dropdowns)
        {
            list.Index = LoadDropdownValue(list);
            list.Changed += index => SaveDropdownValue(list, index);
        }
        GamesDropdown.Open();
    }

    protected override void OnFirstFrame() => StartRoutine(LoadDropdownData());
}
