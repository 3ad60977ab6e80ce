using System.Security.Cryptography;

namespace Corvanta.Managers.Profile;

/// <summary>
/// The making of an account. It keeps the password until all is done, also when the program ends: after a lost answer
/// the account may exist, and the parent's next try must not be told that the address is taken.
/// </summary>
static class Registration
{
    const string Entry = "UnfinishedSignUp";
    const int PasswordLength = 8;
    const int WrongPassword = 401;
    const int Taken = 406;

    static CorvantaLoginApiRequest? Unfinished =>
        ProtectedStore.Has(Entry) ? GeneralJson.Read<CorvantaLoginApiRequest>(ProtectedStore.GetText(Entry)) : null;

    /// <summary>Answers the step that has failed, if one has.</summary>
    public static async Task<(string Step, ServerErrorResponse Error)?> SignUpAndLogIn(
        string parentName,
        string email,
        string accent,
        IUserDataService family
    )
    {
        var unfinished = Unfinished;
        var isRepeated = unfinished?.userID == email;
        var secret = isRepeated ? unfinished! : Begin(email);
        var refusal = await ProfileSystem.SignUpParent(Request(parentName, secret, accent)) as ServerErrorResponse;
        if (refusal is { ResponseCode: Taken } && !isRepeated)
            Finish();
        if (refusal != null && !(refusal.ResponseCode == Taken && isRepeated))
            return ("Register Parent", refusal);

        var (login, session) = await ProfileSystem.Authenticate(secret);
        if (login is ServerErrorResponse failure)
            return refusal != null && failure.ResponseCode == WrongPassword
                ? ("Register Parent", refusal)
                : ("User Authentication", failure);
        family.OnUserLogin(email, secret.password, session, (LoginApiResponse)login);
        return null;
    }

    public static void Finish() => ProtectedStore.Delete(Entry);

    static CorvantaLoginApiRequest Begin(string email)
    {
        var secret = new CorvantaLoginApiRequest(email, CreatePassword(PasswordLength));
        ProtectedStore.SetText(Entry, GeneralJson.Write(secret));
        return secret;
    }

    // A parent copies it by hand: no letter that could be a number, and none that a rude word would need.
    static string CreatePassword(int length) => RandomNumberGenerator.GetString("bcdfghjmnpqrsvwxyz", length);

    static CorvantaSignupApiRequest Request(string parentName, CorvantaLoginApiRequest secret, string accent) =>
        new()
        {
            name = parentName,
            email = secret.userID,
            password = secret.password,
            accent = accent,
            signupDevice = Device.Model,
            signupOS = Device.Platform == "Android" ? "android" : "iOS",
            signupOSVersion = Device.SystemVersion,
            signupGameVersion = Device.AppVersion,
            // Through which advertisement the family has come, if anybody knows.
            utmSource = AnalyticsScript.instance?.attributionMedia,
            utmCampaign = AnalyticsScript.instance?.attributionCampaign,
        };
}
