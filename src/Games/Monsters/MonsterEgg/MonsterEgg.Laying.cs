using Sounds = Corvanta.Games.Monsters.MonsterEggGame.MonsterEggAudioDB;

namespace Corvanta.Games.Monsters.MonsterEggGame;

// One egg, from the straw to its place.
public sealed partial class MonsterEgg
{
    const float UntilItGoesByItself = 6;

    Egg? current;
    Question asked = null!;
    Routine? telling;
    Routine? goingByItself;
    bool hasLaidOne;
    bool hasTouched;
    int misses;
    int advices;

    Story Bring(Egg egg, Question word)
    {
        Sounds.EggAppear.Play();
        var right = PlaceFor(egg);
        (egg.Places, egg.DropTarget, egg.Order) = (places, right.Object, Depths.InNest);
        if (places.Find(place => !place.IsTaken && !place.Takes(egg)) is { } wrong)
            egg.Object.Add(
                Cue.Drag(wrong.Object, CueRole.Wrong).While(() => !egg.IsHome && InputController.InputAvailable)
            );
        if (mode == GameMode.PRACTICE)
            places.ForEach(place => place.Fade(!place.Takes(egg)));
        Sounds.EggIntro.Play();
        yield return egg.Rise();
        host.LookAt(egg.Middle);

        current = egg;
        yield return Offer(Wait.Until(() => egg.IsHome), () => Call(egg), () => StartRoutine(ShowTheWay(egg)));
        current = null;
        Analytics.QuestionInteracted();
        yield return Wait.For(Rejoice(word));
    }

    Place PlaceFor(Egg egg) => places.Find(place => place.Takes(egg))!;

    static Beat Call(Egg egg)
    {
        Sounds.EggScaffolding.Play();
        return egg.Call();
    }

    // The egg goes along, and comes back: it is the child who lays it.
    Story ShowTheWay(Egg egg)
    {
        yield return Hand.Drag(egg, PlaceFor(egg).Middle, Sounds.EggDragScaffolding.GetClipLength() / 2, egg.CarryTo);
        yield return egg.FlyHome();
    }

    // Until the child knows how it goes, all places show that they are free.
    void Watch(Egg egg, bool isCarried)
    {
        if (!hasLaidOne)
            places.ForEach(place => place.Light(isCarried && !place.IsTaken));
    }

    protected override void Update()
    {
        if (current is { IsHeld: true })
            host.LookAt(current.Middle);
    }

    void Press()
    {
        telling?.Stop();
        if (!hasTouched)
            Analytics.RecordLegitimateTap();
        hasTouched = true;
    }

    void Judge(Egg egg, Place place)
    {
        goingByItself?.Stop();
        Sounds.EggLock.Play();
        if (place.Takes(egg))
            Lay(egg, place);
        else
            StartRoutine(Refuse(egg, place));
    }

    static void Lay(Egg egg, Place place)
    {
        place.Egg = egg;
        place.ShowLetters(false);
        place.Light(false);
        egg.LieIn(place);
    }

    Story Rejoice(Question word)
    {
        // Whoever cheers at every egg is soon not heard any more.
        var isComplete = places.TrueForAll(place => place.IsTaken);
        if (!hasLaidOne || isComplete)
            Sounds.MonsterHappy.Play();
        hasLaidOne = true;
        foreach (var place in places)
        {
            place.Light(false);
            place.Fade(false);
            place.ShowLetters(mode == GameMode.PRACTICE && !place.IsTaken);
        }
        Sounds.Correct.Play();
        host.Play("happy");
        yield return Wait.Seconds(0.9f);
        Guide.Praise();

        // The next egg does not wait for the end of the row.
        if (isComplete)
            yield return Wait.For(Tell(word, withWord: false));
        else if (mode != GameMode.TESTING)
            telling = StartRoutine(Tell(word, withWord: false));
    }

    // It sits there for a moment, says what it is, and flies back. Each time the child gets more help.
    Story Refuse(Egg egg, Place place)
    {
        Miss();
        misses++;
        using (InputController.Disabled)
        {
            egg.FlyTo(place.Foot);
            yield return egg.Say();
            Sounds.MonsterSad.Play();
            host.Play("puzzled");
            yield return Wait.Seconds(0.4f);
            Sounds.Wrong.Play();
            yield return egg.FlyHome();
        }
        var right = PlaceFor(egg);
        if (misses == 1)
            telling = StartRoutine(Tell(asked, withWord: false));
        if (misses >= 2)
        {
            places.ForEach(each => each.ShowLetters(!each.IsTaken));
            Sounds.Highlight.Play();
            right.Light(true);
            right.Pulse();
        }
        if (misses >= 3)
        {
            places.ForEach(each => each.Fade(each != right && !each.IsTaken));
            goingByItself = StartRoutine(GoByItself(egg, right));
        }
    }

    Story GoByItself(Egg egg, Place place)
    {
        yield return Wait.Seconds(UntilItGoesByItself);
        yield return Wait.Until(() => InputController.InputAvailable && !egg.IsHeld);
        using (InputController.Disabled)
            yield return egg.FlyTo(place.Foot);
        Judge(egg, place);
    }

    // The monster's other advice: all free places beckon twice.
    Story ShowPlaces()
    {
        yield return Say(Sounds.EggDragScaffolding);
        for (var i = 0; i < 2; i++)
        {
            Sounds.Highlight.Play();
            yield return Wait.All([.. places.Where(place => !place.IsTaken).Select(place => place.Pulse())]);
        }
    }

    // Whoever touches the host hears what the egg wants.
    void Advise()
    {
        if (current == null || Guide.IsSpeaking || telling is { IsRunning: true })
            return;
        if (skin == Skin.MONSTER && ++advices % 2 == 0)
            StartRoutine(ShowPlaces());
        else
        {
            Say(Sounds.MonsterScaffolding);
            Call(current);
        }
    }
}
