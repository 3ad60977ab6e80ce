/*
 * Tells how a bunny asks for food and water, drinks, and deals with piles. Ask chooses between
 * asking and grazing by a count that Graze sets back. The longer errands walk first and set IsBusy
 * only on arrival, so on the way there Accept can still begin a meal instead. What they change
 * lies in Status and in the room's tank, piles and dialogue.
 */
namespace Corvanta.PetRoom;

// Asking, drinking, and what comes of it. Whom nobody serves helps itself after a while.
public sealed partial class Bunny
{
    const float Grass = 2;
    const float DrinkingSeconds = 3;
    const int TimesToAsk = 2;

    int asked;
    double asksAgain;

    /// <summary>Twice, with time for other things between. Then grass and dew will do until somebody comes.</summary>
    Story Ask()
    {
        asksAgain = Clock.Time + Chance.Range(6, 12);
        // With a limit of 2, the calls that find 0 and 1 ask, and the one that finds 2 grazes. The
        // count goes up at the call, even if the story is cut short later.
        return asked++ >= TimesToAsk ? Graze()
            : Status.IsHungry ? AskForFood()
            : AskForDrink();
    }

    Story AskForFood()
    {
        focus = () => room.Shed.Middle;
        yield return Wait.For(Do("hungry", 2.6f));
        room.Dialogue.CountHungry(this);
    }

    Story AskForDrink()
    {
        focus = () => room.Tank.TroughPlace;
        yield return Wait.For(Do("thirsty", 2.4f));
        // Looked at after the gesture: if there is water by then, nobody is told.
        if (room.Tank.IsEmpty)
            room.Dialogue.CountThirsty(this);
    }

    Story Graze()
    {
        yield return Wait.For(Do("nibble", 2.6f));
        // Only after the nibbling. A bunny disturbed before this grazes again the next time
        // instead of asking.
        asked = 0;
        Status.Drink();
        Status.Eat(Grass);
    }

    Story Drink()
    {
        // Held until the story ends, also when it leaves early because the tank is empty.
        using var place = room.Tank.Engage();
        var upper = room.Tank.Meadow;
        if (upper != Meadow)
            yield return Wait.For(GoTo(upper));
        yield return Wait.For(HopTo(room.Tank.DrinkingPlace));
        // The tank may have run dry during the walk. Nothing has been marked as busy or drunk yet,
        // so it can simply leave.
        if (room.Tank.IsEmpty)
            yield break;
        IsBusy = true;
        focus = () => room.Tank.TroughPlace;
        room.Remarks.Note(this, "drink");
        Play("drink");
        Sound("BunnyDrinking");
        room.Tank.OnDrinkWater(DrinkingSeconds);
        yield return Wait.Seconds(DrinkingSeconds + 0.2f);
        // Has to come before the question below, which is about the water including this drink.
        Status.Drink();
        if (Status.IsTooMuchWater)
            yield return Wait.For(BeStuffed());
    }

    Story MakePile()
    {
        // From the lawn with index 3 it goes to another one first. The spot below is worked out
        // after that, on the lawn it then stands on.
        if (Meadow.Index == 3)
            yield return Wait.For(GoTo(Meadow.All[2]));
        yield return Wait.For(HopTo(Meadow.Spot(Chance.Range(0.62f, 0.88f), Chance.Range(0.3f, 0.9f))));
        IsBusy = true;
        Status.Go();
        room.Remarks.Note(this, "poop");
        Play("poop");
        yield return Wait.Seconds(1);
        Sound("BunnyPoop", 0.7f);
        room.Poops.CreatePoop(Chance.Range(4, 6), Here + new Vector2(0.5f * Meadow.Size, -0.02f), Meadow);
        yield return Wait.Seconds(1.2f);
        // Nobody stays there.
        yield return Wait.For(HopTo(Here - new Vector2(1.6f * Meadow.Size, 0)));
    }

    /// <summary>Until there are fewer piles.</summary>
    Story Sulk()
    {
        Play("stomp");
        yield return Wait.Seconds(Chance.Range(1.9f, 2.4f));
        while (room.IsDirty)
        {
            Play("sulk");
            // Wakes as soon as the room is clean enough, and otherwise starts the sulking afresh
            // after 3.2 to 4 seconds.
            yield return Wait.Any(Wait.Until(() => !room.IsDirty), Wait.Seconds(Chance.Range(3.2f, 4)));
        }
        Play("cheer");
        yield return Wait.Seconds(1.9f);
    }

    /// <summary>Digs a pile under.</summary>
    internal Story Bury(PoopController pile)
    {
        if (pile.Meadow != Meadow)
            yield return Wait.For(GoTo(pile.Meadow));
        // Stops to the left of the pile, 0.9 times the size of the lawn away, so that it doesn't
        // dig under its own feet.
        yield return Wait.For(HopTo(pile.Here - new Vector2(0.9f * Meadow.Size, 0)));
        IsBusy = true;
        room.Remarks.Note(this, "bury");
        Play("dig");
        for (var scoop = 0; scoop < 3; scoop++)
        {
            yield return Wait.Seconds(0.4f);
            Particles.Burst(PetSounds.Earth, pile.Here);
        }
        // Comes after three scoops, 1.2 seconds in all. If the story is broken off before, the
        // pile stays.
        room.Poops.GrowOver(pile);
        Play("cheer");
        yield return Wait.Seconds(1.9f);
    }
}
