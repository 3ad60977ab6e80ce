namespace Corvanta.Stage;

/// <summary>
/// Whom a track or a cue means: an object, a component, or a slash path. A path is looked for below the player
/// ("" is the player's own object), then in the player's scene, when it is first needed.
/// </summary>
public sealed class Binding : IOwnState
{
    readonly IPlaced? thing;
    readonly string? path;

    Binding(IPlaced? thing, string? path) => (this.thing, this.path) = (thing, path);

    public static implicit operator Binding(StageObject? thing) => new(thing, null);

    public static implicit operator Binding(Component? thing) => new(thing, null);

    public static implicit operator Binding(string path) => new(null, path);

    internal IPlaced? Find(StageObject player) =>
        path switch
        {
            null => thing,
            "" => player,
            _ => player.Child(path)
                ?? StageObject.Follow([.. player.Scene.RootList.SelectMany(Everybody)], path, includeInactive: true),
        };

    internal IEnumerable<string> Faults(StageObject player) =>
        path != null && Find(player) == null ? [$"There is no object \"{path}\"."] : [];

    static List<StageObject> Everybody(StageObject root) => root.Family(includeInactive: true);
}
