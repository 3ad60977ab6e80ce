namespace Corvanta.Managers.Network;

/// <summary>Asks one of two pages whether the game is online. The first of them that answers is the only one asked again.</summary>
static class ConnectionProbe
{
    const string PrimaryRegion = "googleCountries";
    const string AlternativeRegion = "nonGoogleCountries";
    const string KeepRegionMarker = "CorvantaLoginCheck.xml";
    const float Patience = 10;
    const int ServerTrouble = 500;
    const int FullDisk = 507;

    /// <summary>A page on this machine needs no network.</summary>
    public static bool IsHopeless =>
        !(Uri.TryCreate(GameSettings.Current.Probe, UriKind.Absolute, out var page) && page.IsLoopback)
        && !Device.IsOnNetwork;

    static bool KnowsRegion => Constants.COUNTRY_NAME_USER_BELONGS_VALUE != "";

    public static void RecallRegion() =>
        SetRegion(
            Files.Exists(Path.Combine(Folders.Data, KeepRegionMarker))
                ? Settings.GetText(Constants.COUNTRY_NAME_USER_BELONGS_KEY)
                : Constants.COUNTRY_NAME_USER_BELONGS_VALUE
        );

    public static async Task Run()
    {
        var isOnline =
            await Reaches(Constants.INTERNET_CHECKING_URL, PrimaryRegion)
            || (!KnowsRegion && await Reaches(GameSettings.Current.AlternativeProbe, AlternativeRegion));
        GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE = isOnline;
    }

    static async Task<bool> Reaches(string page, string region)
    {
        var answer = await Web.Send(new WebRequest(HttpMethod.Get, page) { TimeLimit = Patience });
        // A server with trouble of its own can be reached all the same.
        var isReached = answer.Succeeded || answer.Status is ServerTrouble or FullDisk;
        if (isReached && !KnowsRegion)
            SetRegion(region);
        return isReached;
    }

    static void SetRegion(string region)
    {
        Settings.SetText(Constants.COUNTRY_NAME_USER_BELONGS_KEY, region);
        Constants.COUNTRY_NAME_USER_BELONGS_VALUE = region;
        Constants.INTERNET_CHECKING_URL =
            region == AlternativeRegion ? GameSettings.Current.AlternativeProbe : GameSettings.Current.Probe;
    }
}
