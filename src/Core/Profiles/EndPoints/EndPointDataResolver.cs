namespace Mirolune.ProfileSystem.Utils;

/// <summary>A table of calls. The first row with exactly the key counts.</summary>
public sealed class EndPointDataResolver(params EndPointData[] endPointDatas) : IEndPointDataResolver
{
    public static EndPointDataResolver OfTheGame { get; } =
        new(
            new("Authenticate", "users/authenticate", DataConverter.Json),
            new("SignUpParent", "users/createParentalAccountSimple", DataConverter.Form),
            new("ForgotPassword", "users/resetpassword", DataConverter.Form),
            new("CreateChildProfile", "users/createChildProfile", DataConverter.Form),
            new("EditChildProfile", "users/editChildProfile", DataConverter.Form),
            new("DeleteChildProfile", "users/deleteChildProfile", DataConverter.Form),
            new("GetChildProfiles", "users/getNumberOfChildProfilesInParentalAccount", DataConverter.Form),
            new("GetGameDataKey", "users/getGameData", DataConverter.Json),
            new("SaveGameDataKey", "users/saveGameData", DataConverter.Json)
        );

    public string? GetEndPointForKey(string key) =>
        Row(key)?.ProdEndPoint is { } address
            ? address.Contains("://")
                ? address
                : GameSettings.Current.Server + address
            : null;

    public IDataConverter? GetDataConverterForKey(string key) =>
        DataConverterTypeResolver.GetConverter(Row(key)?.DataConverter ?? DataConverter.None);

    EndPointData? Row(string key) => Array.Find(endPointDatas, row => row.Key == key);
}
