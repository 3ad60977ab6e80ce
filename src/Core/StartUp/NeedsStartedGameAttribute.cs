namespace Corvanta.Core;

/// <summary>
/// The scene needs the game's services. A scene that needs more, such as a child or a lesson, carries an attribute
/// derived from this one, which awaits this preparation and then adds its own.
/// </summary>
public class NeedsStartedGameAttribute : PreparationAttribute
{
    public override Task Prepare(string sceneName) => StartUp.Services();
}
