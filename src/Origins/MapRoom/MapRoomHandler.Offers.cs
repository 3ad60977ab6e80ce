using Corvanta.HQ;

namespace Corvanta.MapRoom;

// Where the child is called to, and how it is shown the way.
public sealed partial class MapRoomHandler
{
    const int Prompts = 3;
    const int HomeCalls = 2;

    IDestination? offeredPlace;
    IDestination? offeredWorld;
    bool isHomeMeant;
    int prompts;

    IEnumerable<IDestination> Destinations =>
        Mask.IsOpen ? openWorld!.Worlds
        : zipper == null ? [.. dots, moon]
        : [.. dots, zipper, moon];

    IDestination? Offered => Mask.IsOpen ? offeredWorld : offeredPlace;

    /// <summary>What is said now is said of this one, or of all that lead elsewhere.</summary>
    internal bool Means(IDestination place) =>
        place.IsElsewhere
        && (
            Mask.IsOpen ? place == offeredWorld
            : isHomeMeant ? false
            : offeredPlace is { IsUp: true } ? place == offeredPlace
            // Who knows the room waits for what the globe turns up.
            : offeredPlace != null || FirstTime < 2
        );

    // What can be tapped hops up.
    void Beckon()
    {
        if (IsLeaving)
            return;
        foreach (var place in Destinations)
            if (place is { IsElsewhere: true, IsUp: true })
                place.PlayScaffolding();
    }

    /// <summary>
    /// The whole globe turns to a place that the child does not know yet, or where most can be won for the key. After some
    /// flights Pellix first thinks of home, where something else waits.
    /// </summary>
    Story OfferPlace(bool mayCallHome = true)
    {
        isHomeMeant = mayCallHome && !isHomeMeant && NextIdea.Now != NextIdea.Flight;
        if (isHomeMeant)
        {
            backButton.Call();
            yield return Say($"Home{1 + prompts++ % HomeCalls}");
            yield break;
        }
        var best = BestOf(Destinations);
        if (best?.Location is { } location)
        {
            yield return Globe.Show(location.Place with { Latitude = 10 }, 1);
            Globe.Stop();
        }
        offeredPlace = best;
        yield return Wait.While(() => DialoguePlayer.Instance!.IsPlaying);
        if (offeredPlace != null)
            DialoguePlayer.Say(offeredPlace == moon ? "MoonCalls" : $"PickCountry{1 + prompts++ % Prompts}");
        Beckon();
    }

    static IDestination? BestOf(IEnumerable<IDestination> places)
    {
        var others = places.Where(place => place.IsElsewhere).ToLookup(place => place.Appeal);
        return others.Count == 0 ? null : Chance.Pick([.. others[others.Max(equals => equals.Key)]]);
    }

    // And the hand shows how.
    Story Prompt()
    {
        if (!Mask.IsOpen)
            yield return Wait.For(OfferPlace());
        else if (offeredWorld == null)
        {
            // Nothing is left to choose here.
            Mask.ZoomOut();
            yield break;
        }
        else
        {
            DialoguePlayer.Say("Explore");
            Beckon();
        }
        yield return Wait.Seconds(1.2f);
        if (Offered is { IsUp: true } offered && Means(offered) && !IsLeaving)
            yield return hand.Tap(offered, at: MiddleOf(offered.Object));
    }

    // Pins stand on their points. Where the hand is, the head of one may be seen elsewhere than where it stands.
    Vector2? MiddleOf(StageObject place)
    {
        var middle = place.Need<Collider>().Offset;
        return DrawOrder.ViewOf(place) is { } view
            ? Picking.ToWorld(Vector2.Transform(place.ToWorld(new(middle, 0)).AsVector2(), view), hand.Object)
            : null;
    }
}
