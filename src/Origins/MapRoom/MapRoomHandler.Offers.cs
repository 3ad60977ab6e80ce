using Corvanta.HQ;

namespace Corvanta.MapRoom;

// Where the child is called to, and how it is shown the way.
public sealed partial class MapRoomHandler
{
    const int Prompts = 3;

    static readonly Vector2 HomeSign = Screen.Spot(104, 108);

    IDestination? offeredPlace;
    IDestination? offeredWorld;
    string? justOpened;
    bool isHomeMeant;
    bool hasCalledHome;
    bool hasNamedVedud;

    // In all visits to the room, or each would begin with the same words.
    static ref int PromptsSaid => ref Theatre.Keep<State>().Of(0);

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
    /// The whole globe turns to a place that the child does not know yet, or where most can be won for the key, and then
    /// rests: nobody can aim at what turns away. After some flights Pellix first thinks of home, once, where something else
    /// waits.
    /// </summary>
    /// <param name="mayTurn">The child has not had a look yet.</param>
    Story OfferPlace(bool mayCallHome = true, bool mayTurn = false)
    {
        // A country is opening.
        if (!IsOpenToTaps)
            yield break;
        isHomeMeant = mayCallHome && !hasCalledHome && NextIdea.Now != NextIdea.Flight;
        if (isHomeMeant)
        {
            hasCalledHome = true;
            backButton.Call();
            // The bunnies have a little house, too, so he does not call it one.
            yield return Wait.All(Say($"Home {NextIdea.Now}"), hand.Tap(backButton, at: HomeSign));
            yield break;
        }
        if (offeredPlace is not { IsElsewhere: true, IsUp: true })
        {
            var inSight = Destinations.Where(place => place is { IsElsewhere: true, IsUp: true }).ToList();
            var best =
                Destinations.FirstOrDefault(IsJustOpened)
                ?? BestOf(mayTurn || Globe.IsAlone || inSight.Count == 0 ? Destinations : inSight);
            if (best is { IsUp: false, Location: { } location })
                yield return Globe.Show(location.Place with { Latitude = 10 }, 1);
            offeredPlace = best;
        }
        Globe.Stop();
        yield return Wait.While(() => DialoguePlayer.Instance!.IsPlaying);
        if (offeredPlace != null && silence.MaySpeak)
            DialoguePlayer.Say(offeredPlace == moon ? "MoonCalls" : $"PickCountry{NextPrompt()}");
        Beckon();
    }

    // The first one speaks of a round picture, and the way underground is none.
    int NextPrompt()
    {
        if (PromptsSaid % Prompts == 0 && offeredPlace == zipper)
            PromptsSaid++;
        return 1 + PromptsSaid++ % Prompts;
    }

    bool IsJustOpened(IDestination place) =>
        justOpened != null
        && place.IsElsewhere
        && (place == moon ? "Moon" : place.Location?.LocationName) == justOpened;

    static IDestination? BestOf(IEnumerable<IDestination> places)
    {
        var others = places.Where(place => place.IsElsewhere).ToLookup(place => place.Appeal);
        return others.Count == 0 ? null : Chance.Pick([.. others[others.Max(equals => equals.Key)]]);
    }

    // And the hand shows how. Once all has been said, the places only hop.
    Story Prompt()
    {
        var speaks = silence.MaySpeak;
        if (!Mask.IsOpen && !hasNamedVedud && Scenes.IsLoaded(VedudScene))
        {
            hasNamedVedud = true;
            yield return Say("VedudCalls");
            yield break;
        }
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
            if (speaks)
                DialoguePlayer.Say("Explore");
            Beckon();
        }
        if (!speaks)
            yield break;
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

    sealed class State : Pigeonholes;
}
