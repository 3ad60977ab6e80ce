namespace Corvanta.Stage;

/// <summary>
/// What has happened before a scene in the game, and must be made up for when it is opened by itself. A storyboard
/// has one: its own, or else its base class's.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public abstract class PreparationAttribute : Attribute
{
    public abstract Task Prepare(string sceneName);
}
