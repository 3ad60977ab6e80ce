using Sounds = Corvanta.Games.Toybox.ZoomingGame.ZoomingAudioDB;

namespace Corvanta.Games.Toybox.ZoomingGame;

// From one sound to the next.
public sealed partial class Zooming
{
    // So far in that nothing of the traveller is cut off by the edge of the screen.
    const float Start = 0.04f;
    const float FirstTreasure = 0.28f;
    const float LastTreasure = 0.9f;
    const int FlicksUntilWords = 3;
    const float FullTilt = 1.8f;

    // Of the way to the next sound, while the hand shows how it is done.
    const float ShareShown = 0.9f;

    static readonly Rgba[] roadColours = [Rgba.White, new(1, 0.78f, 0.72f)];
    static readonly Vector2 corner = Screen.Spot(0, 0);
    static readonly Vector2 onBoard = new(0, 1);
    static readonly Vector2 offStage = Screen.Spot(-300, 700);
    static readonly Vector2 trophyMiddle = new(0, -200 / Screen.PixelsPerUnit);
    Routine? snatching;
    int flicks;

    // Where several ways lead there, the child says which.
    Story ChooseWay(int number)
    {
        var ways = Enumerable
            .Range(number, journey.WaysAtATime)
            .Select(i => journey.Ways[i % journey.Ways.Length])
            .ToList();
        var choice = $"Way to {number}";
        _ = int.TryParse(Recall(choice), out var chosen);
        if (ways.Count > 1 && !HasDone(choice))
        {
            track.Object.IsOn = false;
            var open = ways.Zip(roadColours)
                .Select(road => roads.Put("Road", new Road(road.First.Way, road.First.Track, road.Second), corner))
                .ToList();
            var taps = open.ConvertAll(road => road.Tap());
            Guide.IsHeldBack = true;
            AskForWay();
            NameTask(AskForWay);
            yield return LetChoose(Wait.Any([.. taps]), () => Hand.Tap(open[0]));
            Guide.IsHeldBack = false;
            FallSilent();
            Sounds.SFX_Tap.Play();
            chosen = Math.Max(0, taps.FindIndex(tap => tap.IsOver));
            open.ForEach(road => road.FallAway());
            open[chosen].Object.Destroy();
            track.Object.IsOn = true;
            Note(choice, $"{chosen}");
        }
        (traveller.Way, track.Sprite) = (ways[chosen].Way.Route, ways[chosen].Track);
    }

    Beat AskForWay() => Say(Sounds.Dialogue_ChooseWay);

    List<Treasure> LayOut(Question question)
    {
        List<StandardPhonemeData> sounds = [.. journey.SoundsOf(question)];
        List<Treasure> treasures = [.. sounds.Select((sound, i) => PutTreasure(sound, ShareOf(i, sounds.Count)))];
        foreach (var (place, treasure) in treasures.Index())
            treasure.Object.IsOn = !HasDone(Fetching(place));
        return treasures;
    }

    string Fetching(int place) => $"Sound {place} of {Done.Count}";

    Treasure PutTreasure(StandardPhonemeData sound, float share) =>
        Put(
            $"Sound {sound.Text}",
            new Treasure(sound, journey, colours) { Share = share },
            traveller.Way!.At(share).AsVector2()
        );

    static float ShareOf(int i, int count) =>
        count == 1 ? LastTreasure : float.Lerp(FirstTreasure, LastTreasure, i / (count - 1f));

    // Whoever keeps the finger down flies on from one to the next.
    Story Fetch(Treasure treasure, int place, bool isLast)
    {
        var goal = treasure.Share - journey.Reach / traveller.Way!.Length;
        treasure.IsNext = true;
        traveller.DropTarget = treasure.Object;
        Func<Beat> demonstrate = () => Demonstrate(goal);
        yield return Offer(
            Wait.Until(() => traveller.Share >= goal),
            place == 0 ? [() => StartRoutine(ShowTheWay(goal)), demonstrate] : [demonstrate]
        );
        if (isLast)
            Right();
        else
            Note(Fetching(place));
        traveller.DropTarget = null;
        if (traveller.Haste > 1)
        {
            snatching = StartRoutine(Snatch(treasure, after: snatching));
            yield break;
        }

        traveller.Hovers = true;
        yield return Wait.While(AudioHandler.IsCurriculumPlaying);
        yield return treasure.Read();
        Sounds.Space_PowerAbsorb.Play();
        yield return treasure.FlyInto(traveller);
        Sounds.Space_SpaceBurst.Play();
        Particles.Burst(ParticleKind.Stars, traveller.Object.Position.AsVector2());
        traveller.Play("power");
        yield return traveller.FlyTo(treasure.Share, 0.5f);
        traveller.Hovers = false;
    }

    void SpeedUp()
    {
        traveller.Haste = FullTilt;
        Sounds.Space_LaserPowerUpFast.Play();
        Particles.Burst(ParticleKind.Sparkles, traveller.Object.Position.AsVector2());
    }

    // At full tilt nobody stops: it hops on, is read on the way, and then swallowed.
    Story Snatch(Treasure treasure, Routine? after)
    {
        treasure.IsNext = false;
        treasure.Object.SetParent(traveller.Object);
        treasure.JumpTo(onBoard, 0.4f, 0.25f, local: true);
        yield return Wait.While(() => after is { IsRunning: true } || AudioHandler.IsCurriculumPlaying());
        yield return treasure.Read();
        Sounds.Space_PowerAbsorb.Play();
        yield return treasure.FlyInto(traveller);
        Sounds.Space_SpaceBurst.Play();
        Particles.Burst(ParticleKind.Stars, traveller.Object.Position.AsVector2());
    }

    // Beads of light from the traveller to where it is wanted.
    Story ShowTheWay(float goal)
    {
        Sounds.SFX_TapOnMe.Play();
        yield return traveller.Play("wiggle");
        for (var step = 1; step <= 5; step++)
        {
            Sounds.SFX_GuidesAppear.Play();
            var place = traveller.Way!.At(float.Lerp(traveller.Share, goal, step / 5f));
            Particles.Burst(ParticleKind.Stars, place.AsVector2());
            yield return Wait.Seconds(0.22f);
        }
    }

    // Most of the way is flown with the hand, and back again: the child is to do it. Only one that nobody pushes stays there.
    Beat Demonstrate(float goal)
    {
        return Hand.Acts ? Push(goal) : StartRoutine(FlyThereAndBack());

        Story FlyThereAndBack()
        {
            var from = traveller.Share;
            yield return Push(
                float.Lerp(from, goal, ShareShown),
                moved: place =>
                    (traveller.IsRacing, traveller.Share) = (true, traveller.Way!.ShareNear(new Vector3(place, 0)))
            );
            traveller.IsRacing = false;
            // The child has taken over.
            if (traveller.Dragged)
                yield break;
            Sounds.Space_LaserPowerUpFast.Play();
            yield return traveller.FlyTo(from, 0.6f).Eased(Ease.InOutSine);
        }
    }

    Beat Push(float to, Action<Vector2>? moved = null)
    {
        var (from, way) = (traveller.Share, traveller.Way!);
        var places = Enumerable.Range(0, 5).Select(i => way.At(float.Lerp(from, to, i / 4f)).AsVector2());
        return Hand.Trace(traveller, [.. places], moved, HandMoves.Drag);
    }

    // A finger that shoots off leaves the rocket behind. It shakes, and now and then says so.
    Story SlowDown()
    {
        LegacyInteractableObject.ResetCurrentObject();
        Sounds.Space_ShipShake.Play();
        traveller.Play("shake");
        if (++flicks % FlicksUntilWords == 0)
            yield return Say(Sounds.Dialogue_SlowDown);
    }

    // A finger on it halts it, and it flies on.
    Story Arrive(float share)
    {
        (traveller.Hovers, traveller.Share) = (true, share);
        var start = traveller.Object.Position;
        traveller.Object.Position = start - 6 * Vector3.UnitX;
        while (traveller.Object.Position != start)
            yield return traveller.MoveTo(start, 0.9f).Eased(Ease.OutCubic);
        traveller.Hovers = false;
    }

    Story Depart()
    {
        traveller.IsRacing = true;
        yield return traveller.FlyTo(1, 0.4f);
        yield return traveller.MoveBy(new Vector2(10, 5), 0.7f).Eased(Ease.InCubic);
        traveller.IsRacing = false;
    }
}
