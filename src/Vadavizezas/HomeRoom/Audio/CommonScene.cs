namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>What the front door and the home room share, so that it plays on while one gives way to the other.</summary>
[Scene(SceneName)]
public sealed class CommonScene : Storyboard
{
    public const string SceneName = "FDHRCommon";

    protected override IEnumerable<Asset> Needs => [.. AudioObject.Needs, .. PaperCover.Needs];

    protected override void Cast()
    {
        Put("Audio", new AudioObject());
    }

    /// <summary>Opened by itself, it plays the room's music behind a sheet of paper.</summary>
    protected override Story Play()
    {
        if (Scenes.All.Count > 1)
            yield break;
        Put("Cover", new PaperCover(Look.Paper.Colour.Teal)).Shut();
        yield return Wait.Any(HomeroomAudioDB.NAME.Background.Play(), Wait.Seconds(3));
        Object.Add(Cue.End());
    }
}
