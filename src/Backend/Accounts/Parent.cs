namespace Corvanta.Backend.Accounts;

/// <summary>A parent's account as it stood when the call began.</summary>
sealed class Parent(JsonObject row)
{
    static readonly string[] TrackingFields =
    [
        "utm_inappabtesting",
        "utm_source",
        "utm_medium",
        "utm_campaign",
        "utm_term",
        "utm_abtestversion",
    ];

    public string Id => row.Text("id");
    public string Email => row.Text("email");
    public string Name => row.Text("name");
    public string Accent => (string?)row["accent"] ?? "us";
    public long Rating => row.Number("rating");
    public string PasswordHash => row.Text("password_hash");

    /// <summary>The hash of the password that the last reset offered, until it is used.</summary>
    public string? OfferedHash => (string?)row["offered_hash"];

    public DateTimeOffset? OfferedAt => Stamps.Read((string?)row["offered_at"]);

    /// <summary>When the session by which the parent was found was last prolonged.</summary>
    public string SeenAt => row.Text("used_at");

    public JsonObject Tracking => new(TrackingFields.Select(name => KeyValuePair.Create(name, row[name]?.DeepClone())));

    /// <summary>The accent a call names; "0" stands for none.</summary>
    public static string? AccentIn(Fields fields) => fields.Line("accent") is { } accent and not "0" ? accent : null;

    public static void SaveTracking(Database database, string id, Fields fields)
    {
        foreach (var name in TrackingFields)
            if (fields.Line(name) is { } value)
                database.Set("parents", id, name, value);
    }

    public JsonObject Describe(int childrenAllowed) =>
        new()
        {
            ["dummy_email"] = "",
            ["profiles_allowed"] = childrenAllowed,
            ["tracking_fields"] = Tracking,
            ["name"] = Name,
            ["country"] = row.Text("country"),
            ["accent"] = Accent,
            ["ip_address"] = "",
            ["RatingPopupAutoDisplayed"] = row.Number("RatingPopupAutoDisplayed").ToString(),
        };
}
