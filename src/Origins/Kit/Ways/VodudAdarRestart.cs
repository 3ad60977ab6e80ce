namespace Corvanta.Zadarid;

/// <summary>The song came before the washing: behind the clouds, the washroom is made ready anew.</summary>
[Scene(SceneName)]
[NeedsClassicChild]
public sealed class VodudAdarRestart : Storyboard
{
    public const string SceneName = "VodudAdarRestartScene";

    protected override void Cast() => Object.Add(new Intermission());

    protected override Story Play()
    {
        yield return Wait.Frame;
        Intermission.GoOnTo("GameVodudAdar&TheVirus");
    }
}
