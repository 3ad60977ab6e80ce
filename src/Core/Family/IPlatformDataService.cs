namespace Corvanta.Services.PlatformData;

/// <summary>Knows which half of the game the selected child plays.</summary>
public interface IPlatformDataService
{
    /// <summary>"Zadarid" or "Dovodizudud"; none until a child is selected.</summary>
    string? CurrentPlatform { get; }

    void OnChildProfileSelected();
}
