namespace Corvanta.Bundles;

/// <summary>A scene, and the labels of the content it plays.</summary>
public sealed record SceneData(string Name, IReadOnlyList<string> Labels);

/// <summary>The table of scenes. They are code and announce themselves; their labels come from the catalogue.</summary>
public sealed class SceneDB
{
    readonly Repertoire repertoire = Theatre.Current.Options.Repertoire;

    [BuiltIn("Addressables/SceneDB")]
    public static SceneDB Current => Theatre.Keep<SceneDB>();

    public IReadOnlyList<SceneData> Scenes => [.. repertoire.Names.Select(name => new SceneData(name, LabelsOf(name)))];

    public bool Contains(string sceneName) => repertoire.Contains(sceneName);

    public List<string> GetScensByLabel(string label) =>
        [.. Scenes.Where(scene => scene.Labels.Contains(label)).Select(scene => scene.Name)];

    static List<string> LabelsOf(string sceneName) =>
        [
            .. Packages
                .Catalogue.Packages.Where(package => package.Scenes.Contains(sceneName))
                .SelectMany(package => package.Labels)
                .Distinct(),
        ];
}
