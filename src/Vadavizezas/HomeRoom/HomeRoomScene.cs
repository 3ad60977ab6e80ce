using Corvanta.Dovodizudud.Homeroom.Rurizu;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The room to which a child comes through the front door, and back from every trip.</summary>
/// <param name="visit">The further names show a certain visit, without waiting for it to come about.</param>
[Scene(SceneName, Visit.AsItComes)]
[Scene("HomeRoom Return", Visit.WithBots)]
[Scene("HomeRoom Rurizu", Visit.WithRurizu)]
[NeedsResident]
public sealed class HomeRoomScene(HomeRoomScene.Visit visit) : Storyboard
{
    public const string SceneName = "HomeRoom";

    public enum Visit
    {
        AsItComes,
        WithBots,
        WithRurizu,
    }

    protected override IEnumerable<Asset> Needs =>
        [.. HomeRoomCast.Needs, .. RurizuEventHandler.Needs, .. Graduation.Needs];

    HomeRoomSettings Tuning =>
        visit switch
        {
            Visit.WithBots => HomeRoomSettings.Usual with { ForceCollectScatterbots = true },
            Visit.WithRurizu => HomeRoomSettings.Usual with
            {
                PercentChanceOfRurizuEvent = 100,
                AllowRurizuToAppearOnSameDay = true,
            },
            _ => HomeRoomSettings.Usual,
        };

    protected override void Cast()
    {
        var room = HomeRoomCast.PutOn(Object, Tuning);
        var rurizu = Object.Add(new RurizuEventHandler(room));
        Object.Add(
            new HomeRoomEventHandler(room)
            {
                StandardEventHandlerStrategy = Object.Add(new StandardHomeRoomEventHandlerStrategy(room)),
                RurizuEventsEventHandlerStrategy = Object.Add(new RurizuHomeRoomEventHandlerStrategy(room, rurizu)),
                debugHomeRoomReturn = visit == Visit.WithBots,
            }
        );
    }
}
