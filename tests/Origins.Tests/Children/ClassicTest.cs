namespace Corvanta.Origins.Tests.Children;

/// <summary>A family with two children on one device or more. The first of them is selected.</summary>
public abstract class ClassicTest : IDisposable
{
    string device = "first";

    protected ClassicTest()
    {
        Start();
        Game.Show.Finish(TrialFamily.SignUp(5, 6));
    }

    protected GameRehearsal Game { get; } = new();

    protected static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    protected static ChildProfileData Child => Family.CurrentChild!;

    private protected Wire Wire { get; private set; } = null!;

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>As when a child is chosen.</summary>
    protected static void LoadChild(int index = 0)
    {
        Family.OnSelectChildProfile(index);
        ProfileToGameFlow.ProfileToGameFlow.TakeInChild();
        ClassicHalf.TakeInChild(Child.profID, Child.level);
    }

    /// <summary>The parent logs in there, and the first child is chosen. What the other device knew stays on it.</summary>
    protected void MoveToDevice(string name)
    {
        var (email, password) = (Family.UserData.Username, Family.UserData.Password);
        Game.Restart();
        foreach (var folder in new[] { Folders.Data, Folders.Settings })
        {
            Directory.Move(folder, $"{folder} {device}");
            if (Directory.Exists($"{folder} {name}"))
                Directory.Move($"{folder} {name}", folder);
        }
        device = name;
        Start();
        Game.Show.Finish(ModuleRegistry.Instance.GetModule<IProfileManager>().Login(email, password));
        LoadChild();
    }

    void Start()
    {
        Wire = Wire.Lay();
        Game.Start();
    }
}
