using Corvanta.Look.Screens;

namespace Corvanta.Zadarid.TimeOut;

/// <summary>For a child that comes in when its time is used up: no room that invites it, but the night.</summary>
[Scene(SceneName)]
[NeedsHandOver]
public sealed class LateVisit : Storyboard
{
    public const string SceneName = "LateVisit";

    protected override IEnumerable<Asset> Needs => [Bedtime.Template];

    // Seen through the night.
    protected override void Cast() =>
        Put("Dusk", new SpriteRenderer(CoverParts.Middle) { Colour = "#5A6CFF" }, Screen.Spot(0, 0));

    protected override Story Play()
    {
        Bedtime.Template.Copy().Need<Bedtime>().Begin(Countdown.instance!.PutToBed());
        yield break;
    }
}
