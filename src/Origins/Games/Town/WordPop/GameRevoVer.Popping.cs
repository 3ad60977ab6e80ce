using static Corvanta.AnalyticsSystem.Zadarid.AnalyticsSystemEventsConstantOrigins;
using Sounds = Corvanta.Games.Town.WordPop.PopSounds;

namespace Corvanta.Games.Town.WordPop;

// Eighteen rocks, clouds or crows are in the way.
public sealed partial class GameRevoVer
{
    const int InTheWay = 18;
    const int GoneAlong = 5;
    const int CrowsGoneAlong = 1;
    const int NearlyAll = 3;
    const int TimesToTell = 3;

    static readonly string[] cleared = [RevoverAsteroidsCompleted, RevoverCloudsCompleted, RevoverBirdsCompleted];

    readonly List<PopElement> elements = [];
    readonly List<PopElement> leaving = [];
    int told;

    Story ClearTheWay()
    {
        told = 0;
        for (var number = 0; number < InTheWay; number++)
            PutInTheWay(number);
        (stage == 1 ? Sounds.CloudsCome : Sounds.RocksCome).Play();
        if (stage == 0)
            Sounds.RocksDrift.Play();
        yield return Wait.Seconds(1.2f);
        AskFor(
            stage switch
            {
                0 => Sounds.TapTheRocks,
                1 => Sounds.TapTheClouds,
                _ => Sounds.TapTheBirds,
            }
        );
        while (elements.Count > 0)
        {
            var left = elements.Count;
            yield return Offer(Wait.Until(() => elements.Count < left), Wiggle, ShowOne);
            Hand.Hide();
            if (left > InTheWay / 2 && elements.Count <= InTheWay / 2)
                Say(Sounds.HalfIsGone);
            else if (left > NearlyAll && elements.Count is > 0 and <= NearlyAll)
                Say(Sounds.NearlyAllGone);
        }
        Sounds.AllGone.Play();
        Sounds.RocksDrift.Stop();
        AnalyticsSystemManager.LogAnalyticsPropertiesGameEvents?.Invoke(cleared[stage], false);
        yield return Wait.Until(() => leaving.TrueForAll(element => element.IsDestroyed));
        leaving.Clear();
    }

    void PutInTheWay(int number)
    {
        PopElement element = stage switch
        {
            0 => new Asteroid(number),
            1 => new Cloud(number),
            _ => new Crow(number),
        };
        elements.Add(Here.Put("In the way", element, Heavens.PlaceInTheWay(number, stage)));
        element.Tapped = Pop;
        element.Enter(0.04f * (number * 7 % InTheWay));
    }

    // While nobody is there to pop them, several go at a time. And a crow doesn't fly home alone.
    void Pop(PopElement tapped)
    {
        var place = tapped.Object.Position;
        vodo.LookAt(place.AsVector2());
        tapped.Pop();
        Leave(tapped);
        var company =
            DoneBy == Doer.Hand ? GoneAlong
            : tapped is Crow ? CrowsGoneAlong
            : 0;
        var nearest = elements.OrderBy(each => WayTo(each.Object.Position)).Take(company).ToList();
        foreach (var (i, element) in nearest.Index())
        {
            Leave(element);
            StartRoutine(PopLater(element, 0.13f * (i + 1)));
        }

        // Rather along the line than across.
        float WayTo(Vector3 other) => ((other - place) * new Vector3(1, 2, 0)).Length();

        static Story PopLater(PopElement element, float after)
        {
            yield return Wait.Seconds(after);
            element.Pop();
        }

        void Leave(PopElement element)
        {
            elements.Remove(element);
            leaving.Add(element);
        }
    }

    void PointOut(int count)
    {
        foreach (var element in elements.Take(count))
            element.Pulse();
    }

    Beat Wiggle()
    {
        PointOut(6);
        return SayTap();
    }

    // The same words again and again help nobody.
    Beat SayTap() => told++ < TimesToTell ? Say(PopLines.SeeThemWiggle) : Wait.Seconds(1);

    Beat ShowOne()
    {
        PointOut(1);
        SayTap();
        return Hand.Tap(elements[0]);
    }
}
