using Mirolune.DataService.Attributes.Runtime.Attributes;

namespace Mirolune.ProfileSystem.Data;

/// <summary>The parent's account as the server describes it.</summary>
public sealed class User
{
    public string dummy_email = "";
    public int profiles_allowed;
    public TrackingFields? tracking_fields;
    public string name = "";

    [SaveLocal]
    public string password = "";

    public string country = "";

    /// <summary>"0" stands for the default accent.</summary>
    public string accent = "";

    public string ip_address = "";

    /// <summary>How often the rating prompt has shown itself, as a text.</summary>
    public string RatingPopupAutoDisplayed = "";
}

/// <summary>Where an account came from.</summary>
public sealed class TrackingFields
{
    public string utm_inappabtesting = "";
    public string utm_source = "";
    public string utm_medium = "";
    public string utm_campaign = "";
    public string utm_abtestversion = "";
}
