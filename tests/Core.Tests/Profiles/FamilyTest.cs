namespace Corvanta.Core.Tests.Profiles;

/// <summary>A started game whose calls pass through a <see cref="Wire"/>. Nobody has signed up yet.</summary>
public abstract class FamilyTest : IDisposable
{
    protected const string Email = "sam+home@example.org";

    protected FamilyTest() => Start();

    protected static IProfileManager Manager => ModuleRegistry.Instance.GetModule<IProfileManager>();

    protected static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    protected static IAvatarService Avatars => ModuleRegistry.Instance.GetModule<IAvatarService>();

    protected static List<ChildProfileData> Children => Family.UserData.AllChildProfiles;

    protected GameRehearsal Game { get; } = new();

    private protected Wire Wire { get; private set; } = null!;

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Plays on until what the task has set going in the background has ended too.</summary>
    protected T Finish<T>(Task<T> task)
    {
        var result = Game.Show.Finish(task);
        Game.Show.Step(10);
        return result;
    }

    /// <inheritdoc cref="Finish"/>
    protected void Finish(Task task)
    {
        Game.Show.Finish(task);
        Game.Show.Step(10);
    }

    protected ProfileManagerRegisterResponse Register(int age = 4, string email = Email) =>
        Finish(Manager.RegisterParent("Sam Ødegård", email, 20, "gb", "Zoë & co", age, selectedAvatarId: 3));

    protected void SignUp(params int[] ages)
    {
        Game.Show.Finish(TrialFamily.SignUp(ages));
        Game.Show.Step(10);
    }

    protected ProfileManagerLoginResponse LogInAgain() =>
        Finish(Manager.Login(Family.UserData.Username, Family.UserData.Password));

    protected void Restart(TimeSpan? later = null)
    {
        Game.Restart(later);
        Start();
    }

    protected void Start()
    {
        Wire = Wire.Lay();
        Game.Start();
    }
}
