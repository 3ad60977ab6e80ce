namespace Corvanta.WorldScreens;

/// <summary>
/// Which facts of a world wait for a child. They come in their order, a few for each grade, and begin anew when too few
/// are left.
/// </summary>
public sealed class FactoidOffers(string scene, FactoidControllerSettings settings)
{
    readonly string place = Constants.USER_CHILD_PROFILE_ID + scene;

    string GradeKey => $"TwoFact_Factoid_Grade{place}";

    /// <summary>Those that wait now, counted from 1.</summary>
    public List<int> Current => [.. All.Where(IsFactoidSelectedForGrade).Take(Math.Max(0, settings.FactoidsPerGrade))];

    IEnumerable<int> All => Enumerable.Range(1, Math.Max(0, settings.TotalFactoidCount));

    public bool GetFactoidStatus(int index) => Settings.GetInt(OpenedKey(index)) == 1;

    public void SetFactoidStatus(int index, bool isOpened) => Settings.SetInt(OpenedKey(index), isOpened ? 1 : 0);

    /// <summary>Offers others if the child has risen since the last visit.</summary>
    public void PrepareFor(int grade)
    {
        var slot = GetCurrentGrade(grade);
        if (Settings.GetInt(GradeKey) == slot)
            return;
        Settings.SetInt(GradeKey, slot);
        if (Offer() >= settings.FactoidsPerGrade)
            return;
        foreach (var index in All)
            SetFactoidStatus(index, false);
        Offer();
    }

    int GetCurrentGrade(int grade)
    {
        var total = settings.TotalFactoidCount;
        return total == 0 ? grade
            : grade % total == 0 ? total
            : grade % total;
    }

    int Offer()
    {
        var offered = All.Where(index => !GetFactoidStatus(index)).Take(settings.FactoidsPerGrade).ToList();
        foreach (var index in All)
            Settings.SetInt(OfferedKey(index), offered.Contains(index) ? 1 : 0);
        return offered.Count;
    }

    bool IsFactoidSelectedForGrade(int index) => Settings.GetInt(OfferedKey(index)) == 1;

    string OfferedKey(int index) => $"TwoFact_SelectedFactoidForGrade{place}{index}";

    string OpenedKey(int index) => $"TwoFact_SelectedFactoidDone{place}{index}";
}
