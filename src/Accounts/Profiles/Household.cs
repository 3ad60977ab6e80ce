namespace Corvanta.Accounts;

/// <summary>The family that is logged in, at hand for its screens.</summary>
static class Household
{
    public static IUserDataService Service => ModuleRegistry.Instance.GetModule<IUserDataService>();

    public static List<ChildProfileData> Children => Service.UserData.AllChildProfiles;

    public static IAvatarService Avatars => ModuleRegistry.Instance.GetModule<IAvatarService>();
}
