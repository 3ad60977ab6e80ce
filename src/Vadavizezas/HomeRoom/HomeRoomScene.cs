namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The room to which a child comes through the front door, and back from every trip.</summary>
/// <param name="isHomecoming">Opened by itself, it begins with bots that come home.</param>
[Scene(SceneName, false)]
[Scene("HomeRoom Return", true)]
[NeedsResident]
public sealed class HomeRoomScene(bool isHomecoming) : Storyboard
{
    public const string SceneName = "HomeRoom";

    protected override IEnumerable<Asset> Needs => [.. HomeRoomCast.Needs, .. Graduation.Needs];

    protected override void Cast()
    {
        var settings = HomeRoomSettings.Usual;
        var room = HomeRoomCast.PutOn(
            Object,
            isHomecoming ? settings with { ForceCollectScatterbots = true } : settings
        );
        Object.Add(
            new HomeRoomEventHandler(room)
            {
                StandardEventHandlerStrategy = Object.Add(new StandardHomeRoomEventHandlerStrategy(room)),
                debugHomeRoomReturn = isHomecoming,
            }
        );
    }
}
