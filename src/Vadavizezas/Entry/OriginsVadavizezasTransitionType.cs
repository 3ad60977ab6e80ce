namespace Corvanta.Dovodizudud;

/// <summary>Why a child enters or leaves the newer half. It is stored by its number.</summary>
public enum OriginsVadavizezasTransitionType
{
    OpeningExperienceComplete,

    /// <summary>The child has played it all, and moves to the classic half.</summary>
    VadavizezaComplete,
    GoBackToProfile,
    CheatLoadVadavizezas,
    LaunchFrontDoor,

    /// <summary>From the kids-only screen.</summary>
    LaunchThemesong,
    AddressablesScreen,

    /// <summary>While the child's play time is used up.</summary>
    LaunchTimeOutLockedScreen,
    None,
}
