namespace Corvanta.Origins.Tests.Children;

/// <summary>A family with two children, of whom the first is selected and the classic half knows nothing yet.</summary>
public abstract class ClassicTest : IDisposable
{
    protected GameRehearsal Game { get; } = GameRehearsal.WithFamily(5, 6);

    protected static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    protected static ChildProfileData Child => Family.CurrentChild!;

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
        ClassicChild.Load(Child.profID, Child.level);
    }
}
