namespace Corvanta.Utilities;

/// <summary>Lets its object outlive every scene.</summary>
public sealed class DontDestroy : Component
{
    protected override void OnCreated()
    {
        Log.Info($"<color=#3ddb12>{Object.Name}</color>");
        Object.Survive();
    }
}
