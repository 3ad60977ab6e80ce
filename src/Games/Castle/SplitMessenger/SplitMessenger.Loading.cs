using Sounds = Corvanta.Games.Castle.SplitMessengerGame.SplitMessengerAudioDB;

namespace Corvanta.Games.Castle.SplitMessengerGame;

// At the first court, each horse gets its piece of the message.
public sealed partial class SplitMessenger
{
    const float QueensReach = 3.2f;
    const float BeforeAdvice = 1;

    Routine? reminding;
    Routine? explaining;
    int timesExplained;

    Story CallHorses()
    {
        var parts = Parts();
        rosalind.Play("call");
        yield return Say(Sounds.HorseEnter);
        Sounds.HorseRun.Play();
        foreach (var i in Enumerable.Range(0, parts.Count))
        {
            PutHorse(i, parts.Count, road.Wings).GallopTo(road.Stand(i, parts.Count, isFirstCourt: true), 1.6f);
            yield return Wait.Seconds(0.25f);
        }
        yield return Wait.Seconds(1.4f);
        Sounds.HorseRun.FadeOut(0.4f);
        Sounds.SFX_TiresScreech.Play();

        foreach (var i in Enumerable.Range(0, parts.Count))
        {
            PutTile(i, parts).Pulse();
            Sounds.ScaleUp.Play();
            yield return Wait.Seconds(0.12f);
        }
        yield return Wait.For(ReadOut());
        rosalind.Play("talk");
        yield return Say(Sounds.QueenDeliver1, insteadOf: Moment.Task);
    }

    Horse PutHorse(int number, int of, Vector2 place)
    {
        var coat = HorsePuppet.All[number % HorsePuppet.All.Length];
        horses.Add(new Horse(coat, FirstHorse + number * BetweenHorses, road.LeadsLeft));
        return Put($"Horse {number}", horses[^1], place).Sized(Road.HorseSize(of));
    }

    Card PutTile(int number, List<Item> parts)
    {
        var (part, home) = (parts[number], road.OnLine(number, parts.Count));
        var ink = Lesson.ColoursOfParts(Message).ElementAtOrDefault(number);
        var tile = Put($"Tile {part.Text}", new Card(part, Court.Letter, ink, colours, home), home);
        tiles.Add(tile);
        tile.IsEager = true;
        // Twins may change places.
        tile.SlotLayer = horses[number].Saddle.SlotLayer = parts.FindIndex(other => tile.Says(other));
        return tile;
    }

    // A word without parts travels in one piece.
    List<StandardCurriculumData> Parts() =>
        Message.Parts.Where(part => part.Text.Trim() != "").ToList() is [_, ..] parts ? parts : [Message.Wanted];

    Story LoadHorses()
    {
        horses.ForEach(horse => horse.Touched = AskForPiece);
        foreach (var tile in tiles)
        {
            tile.Touched = ShowHorse;
            tile.LetGo = Return;
            tile.Landed = Load;
            // Who does so again and again needs help.
            tile.Strayed = () => Miss(isTold: false);
        }
        Direct();
        yield return Offer(Wait.Until(() => horses.TrueForAll(horse => horse.Tile != null)), PulseTiles, ShowWay);
        FallSilent();
        using (InputController.Disabled)
        {
            Sounds.VictoryDelivery.Play();
            horses.ForEach(horse => horse.Play("proud"));
            Sounds.HorseProud.Play();
            yield return Guide.Finishes();
            yield return Wait.Seconds(0.8f);
            yield return Wait.For(ReadOut());
        }
    }

    /// <summary>Those that the child can take: they hang on the line, or are held out by a horse.</summary>
    IEnumerable<Card> Free => tiles.Where(tile => tile.Place == null);

    Horse? HorseFor(Piece tile) =>
        horses.Find(horse => horse.Saddle.IsFree && horse.Saddle.SlotLayer == tile.SlotLayer);

    void Direct()
    {
        foreach (var tile in tiles)
            tile.Suits(HorseFor(tile)?.Saddle, isRight: true);
    }

    // Touched, the first queen reads her message once more, and says what to do.
    void Remind()
    {
        if (horses.Exists(horse => horse.Tile == null) && !Ducking.IsAnyoneHeard())
            reminding = StartRoutine(Reminding());
        else
            Reply(rosalind, Sounds.QueenEnding1);
    }

    Story Reminding()
    {
        rosalind.Play("call");
        foreach (var tile in tiles)
            yield return tile.Speak();
        yield return Wait.Seconds(0.3f);
        Explain();
    }

    void Explain()
    {
        explaining?.Stop();
        rosalind.Play("talk");
        Say(Sounds.Scaffolding_TapMessage);
    }

    void Hush()
    {
        reminding?.Stop();
        FallSilent();
        Sounds.LetterTap.Play();
    }

    void ShowHorse(Piece tile)
    {
        Hush();
        if (tile.Place != null || HorseFor(tile) is not { } horse)
            return;
        horse.Saddle.Shines = true;
        horse.Play("paw");
        Sounds.HorseIndicate.Play();
    }

    void Return(Piece tile)
    {
        horses.ForEach(horse => horse.Saddle.Shines = false);
        if (tile.Place != null)
            return;
        if (tile.Object.Position.AsVector2() == tile.Home)
        {
            // It has only been tapped.
            if (explaining is not { IsRunning: true } && timesExplained < 2)
                explaining = StartRoutine(ExplainAfterTap());
            return;
        }
        Sounds.Return.Play();
        if (Vector2.Distance(tile.Object.Position.AsVector2(), road.Rosalind + 2 * Vector2.UnitY) < QueensReach)
        {
            rosalind.Play("surprise");
            Say(Sounds.Dialogue_4);
        }
    }

    // The next touch would cut it off, so it waits for a pause. Told twice, a child that goes on tapping needs to be shown.
    Story ExplainAfterTap()
    {
        var free = Free.Count();
        yield return Wait.Until(() => Free.Count() < free || Guide.Idle > BeforeAdvice);
        if (Free.Count() < free)
            yield break;
        timesExplained++;
        yield return Say(Sounds.Scaffolding_TapMessage);
    }

    void Load(Piece tile)
    {
        var horse = horses.Find(each => each.Saddle == tile.Place)!;
        tile.Draggable = false;
        Note(Loading(horses.IndexOf(horse)));
        Hit();
        Sounds.LockedInHorse.Play();
        Sounds.HorseHappy.Play();
        horse.Play("happy");
        horse.Saddle.Shines = false;
        Direct();
    }

    void Neigh(Horse horse)
    {
        Sounds.HorseIndicate.Play();
        horse.Play("paw");
        horse.Tile?.Speak();
    }

    // Whoever taps a horse sees which piece it waits for.
    void AskForPiece(Horse horse)
    {
        Neigh(horse);
        if (horse.Tile != null || Free.FirstOrDefault(each => HorseFor(each) == horse) is not { } wanted)
            return;
        Sounds.BoxHint.Play();
        wanted.Pulse();
        if (!horse.IsBroughtPiece && !Ducking.IsAnyoneHeard())
            Explain();
    }

    Routine PulseTiles() => StartRoutine(Free.PulseInTurn(Sounds.ScaleUp));

    Routine ShowWay() =>
        StartRoutine(
            Free.FirstOrDefault() is { } tile && HorseFor(tile) is { } horse
                ? tile.ShownBy(Hand, horse.Saddle)
                : Free.PulseInTurn(Sounds.ScaleUp)
        );
}
