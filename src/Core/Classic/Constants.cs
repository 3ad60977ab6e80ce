namespace Corvanta.Core;

/// <summary>What the classic half's screens and games tell each other for the length of a run.</summary>
public static class Constants
{
    public const string COUNTRY_NAME_USER_BELONGS_KEY = "UserCountryCode";

    /// <summary>Which of the two probe pages can be reached from here; empty until that is known.</summary>
    public static ref string COUNTRY_NAME_USER_BELONGS_VALUE => ref Kept.Region;

    /// <summary>The page whose answer means "online".</summary>
    public static ref string INTERNET_CHECKING_URL => ref Kept.Probe;

    static State Kept => Theatre.Keep<State>();

    sealed class State
    {
        public string Region = "";
        public string Probe = GameSettings.Current.Probe;
    }
}
