namespace Corvanta.Core;

/// <summary>A family for trying a scene and for tests, made by the same calls as any other.</summary>
public static class TrialFamily
{
    public const int Age = 4;

    const float Minutes = 60;

    static readonly string[] names = ["Mila", "Ada", "Theo", "Noor"];

    static IProfileManager Profiles => ModuleRegistry.Instance.GetModule<IProfileManager>();

    /// <summary>Signs up and logs in a parent with children of these ages, and selects the first.</summary>
    public static async Task SignUp(params int[] ages)
    {
        var email = $"trial-{Guid.NewGuid():N}@example.org";
        Demand(await Profiles.RegisterParent("Sam", email, Minutes, "us", names[0], ages[0], selectedAvatarId: 1));
        for (var index = 1; index < ages.Length; index++)
            await AddChild(index, ages[index]);
    }

    /// <summary>Sees to it that a child is selected. Whoever is logged in stays so.</summary>
    public static async Task SelectChild()
    {
        var family = ModuleRegistry.Instance.GetModule<IUserDataService>();
        if (!family.IsLoggedIn)
            await SignUp(Age);
        else if (family.UserData.AllChildProfiles.Count == 0)
            await AddChild(0, Age);
        family.OnSelectChildProfile(Math.Max(0, family.UserData.AllChildProfiles.IndexOf(family.CurrentChild!)));
    }

    static async Task AddChild(int index, int age) =>
        Demand(await Profiles.CreateChild(names[index % names.Length], age, Minutes, selectedAvatarId: index + 1));

    static void Demand(ProfileManagerResponse response)
    {
        if (!response.Status)
            throw new InvalidOperationException($"The trial family cannot be made. {response.ErrorMessage}");
    }
}
