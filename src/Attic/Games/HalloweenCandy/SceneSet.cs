namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>Scenes that are opened and closed together. Entries without a name are passed over.</summary>
public sealed record SceneSet(IReadOnlyList<string> SetScenes)
{
    IEnumerable<string> Named => SetScenes.Where(name => name != "");

    /// <param name="additive">Whatever is open stays; otherwise the first scene takes its place.</param>
    public void LoadSceneSet(bool additive)
    {
        foreach (var (i, name) in Named.Index())
            Scenes.LoadInBackground(name, ModeOf(i, additive));
    }

    /// <summary>One after the other, with a rest after each entry.</summary>
    /// <param name="loaded">Is told each entry and its place, counted from 1.</param>
    public Story LoadSceneSetAsync(bool additive, float artificialWait, Action<string, int>? loaded = null)
    {
        var opened = 0;
        foreach (var (i, name) in SetScenes.Index())
        {
            if (name != "")
                yield return Scenes.LoadInBackground(name, ModeOf(opened++, additive));
            loaded?.Invoke(name, i + 1);
            yield return Wait.Seconds(artificialWait);
        }
    }

    public void UnloadSceneSet()
    {
        foreach (var name in Named)
            Scenes.Unload(name);
    }

    static LoadMode ModeOf(int place, bool additive) => place == 0 && !additive ? LoadMode.Single : LoadMode.Additive;
}
