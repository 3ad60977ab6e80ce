namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>What the front door and the home room share, so that it plays on while one gives way to the other.</summary>
[Scene(SceneName)]
public sealed class CommonScene : Storyboard
{
    public const string SceneName = "FDHRCommon";

    protected override IEnumerable<Asset> Needs => AudioObject.Needs;

    protected override void Cast()
    {
        Put("Audio", new AudioObject());
        Object.Add(Cue.End());
    }
}
