using Sounds = Corvanta.Games.Monsters.MonsterEggGame.MonsterEggAudioDB;

namespace Corvanta.Games.Monsters.MonsterEggGame;

// One egg, from the straw to its place.
public sealed partial class MonsterEgg
{
    Egg? current;
    Question asked = null!;
    Routine? telling;
    bool hasLaidOne;
    bool hasTouched;
    int advices;
    int repeats;

    Story HandOut(Egg egg, Question word)
    {
        Sounds.EggAppear.Play();
        var right = PlaceFor(egg);
        (egg.Places, egg.DropTarget, egg.Order) = (places, right.Object, Depths.InNest);
        egg.OtherPlaces = [.. places.Select(static place => place.Object)];
        egg.RightPlaces = [.. places.Where(place => place.Takes(egg)).Select(static place => place.Object)];
        foreach (var wrong in places.Where(place => !place.IsTaken && !place.Takes(egg)))
            egg.Object.Add(
                Cue.Drag(wrong.Object, CueRole.Wrong).While(() => !egg.IsHome && InputController.InputAvailable)
            );
        if (mode == GameMode.PRACTICE)
            places.ForEach(place => place.Fade(!place.Takes(egg)));
        Sounds.EggIntro.Play();
        yield return egg.Rise();
        host.LookAt(egg.Middle);

        (current, repeats) = (egg, 0);
        yield return Offer(Wait.Until(() => egg.IsHome), () => Call(egg), () => ShowTheWay(egg));
        current = null;
        yield return Wait.For(Rejoice(word));
    }

    Place PlaceFor(Egg egg) => places.Find(place => place.Takes(egg))!;

    static Beat Call(Egg egg)
    {
        Sounds.EggScaffolding.Play();
        return egg.Call();
    }

    Beat ShowTheWay(Egg egg) => Hand.Drag(egg, PlaceFor(egg).Foot, Sounds.EggDragScaffolding.GetClipLength() / 2);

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
        FallSilent();
        if (!hasTouched)
            Analytics.RecordLegitimateTap();
        hasTouched = true;
    }

    void Judge(Egg egg, Place place)
    {
        Sounds.EggLock.Play();
        if (!place.Takes(egg))
        {
            StartRoutine(Refuse(egg, place));
            return;
        }
        Lay(egg, place);
        Hit();
        Note(Laying(place));
        if (places.TrueForAll(each => each.IsTaken))
            Right();
    }

    static void Lay(Egg egg, Place place)
    {
        place.Egg = egg;
        place.ShowLetters(false);
        place.Light(false);
        egg.LieIn(place);
    }

    string Laying(Place place) => $"Egg {places.IndexOf(place)} of {Done.Count}";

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
            place.Hide(false);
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
        if (MissesNow == 1)
            telling = StartRoutine(Tell(asked, withWord: false));
        if (MissesNow >= MissesBeforePointing)
        {
            places.ForEach(each => each.ShowLetters(!each.IsTaken));
            Sounds.Highlight.Play();
            right.PointOut();
        }
        if (MissesNow >= MissesBeforeLeavingOne)
            places.ForEach(each => each.Hide(each != right && !each.IsTaken));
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
        if (current == null || Guide.IsSpeaking || IsSaying || telling is { IsRunning: true })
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
