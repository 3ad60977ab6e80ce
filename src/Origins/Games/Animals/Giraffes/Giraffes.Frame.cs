using Sounds = Corvanta.Games.Animals.GiraffesGame.GiraffesAudioDB;

namespace Corvanta.Games.Animals.GiraffesGame;

// Before the first giraffe, and after the last.
public sealed partial class Giraffes
{
    const int Snacks = 5;
    const float BetweenThrows = 0.18f;

    // Where a monkey sits on a giraffe's head.
    static readonly Vector2 crown = new(0, 0.8f);

    // What was sorted on an earlier day lies in its box already.
    Story ThrowCards()
    {
        (IsFirstVisit ? Sounds.MonkeyThrows : Sounds.CardsFly).Play();
        yield return monkey.Play(IsFirstVisit ? "cheer" : "surprise");
        var (places, sorted) = (maze.Cards.ToList(), Done);
        places.Shuffle();
        foreach (var (i, card) in cards.Index())
        {
            card.Place(maze, places[i]);
            if (sorted.Contains(card.Question))
                boxes.Find(box => box.Kind == card.Kind)!.Keep(card);
            else
            {
                monkey.Play("throw");
                StartRoutine(card.Fly(monkey.PlaceOf("armR")));
                yield return Wait.Seconds(BetweenThrows);
            }
        }
        PutSnacks();
        yield return Wait.Until(() => cards.Count(card => card.IsInTree) == cards.Count - sorted.Count);
    }

    // Halfway, it fetches all that is left, and mixes it up once more.
    Story ThrowAgain()
    {
        using var _ = InputController.Disabled;
        var left = cards.FindAll(card => card.IsInTree);
        yield return Wait.While(() => left.Exists(card => !card.IsAtHome));
        Sounds.MonkeyThrows.Play();
        monkey.Play("cheer");
        yield return Wait.All([.. left.Select(card => StartRoutine(card.GoBack(Treetop.Swing)))]);
        Say(Sounds.ThrownAgain);
        yield return monkey.Play("surprise");
        var places = maze.Cards.ToList();
        places.Shuffle();
        foreach (var (card, place) in left.Zip(places))
        {
            card.Place(maze, place);
            monkey.Play("throw");
            StartRoutine(card.Fly(monkey.PlaceOf("armR")));
            yield return Wait.Seconds(BetweenThrows);
        }
        yield return Wait.Until(() => left.TrueForAll(card => card.IsInTree));
    }

    // A giraffe finds what the monkey has done. The boxes come up.
    Story Greet()
    {
        var ways = new Ways(maze, Maze.Entries[^1]);
        var first = Put("Giraffe", new Giraffe(ways, Neighbour.All[0]), ways.Door with { Y = Treetop.Ground });
        yield return Wait.For(first.Come());
        yield return Say(Sounds.Intro);
        StartRoutine(first.Go());
        Sounds.BoxesUp.Play();
        yield return Wait.All([.. boxes.Select(box => box.ComeUp())]);
        if (!IsFirstVisit)
            yield break;
        yield return ShowFuePellix(Sounds.FirstVisit);
        UpdateFueStatus();
    }

    // All come once more, and take the monkey along.
    Story LeaveTogether()
    {
        yield return Wait.All([.. boxes.Select(box => StartRoutine(box.Cheer()))]);
        boxes.ForEach(box => box.HasCompany = true);
        var herd = Neighbour.All.Select(Return).ToList();
        yield return Wait.Seconds(1.2f);
        // It tells of the boxes.
        yield return Announce(Sounds.Ending);
        Sounds.BoxesDown.Play();
        boxes.ForEach(box => box.GoDown());
        var mount = herd[^1];
        monkey.Order = Treetop.HeadOrder + 1;
        Sounds.MonkeyThrows.Play();
        monkey.Play("cheer");
        yield return monkey.JumpTo(mount.Head.Object.Position.AsVector2() + crown, 1.5f, 0.7f);
        monkey.Object.SetParent(mount.Head.Object);
        mount.Head.Play("bump");
        yield return Wait.Seconds(0.5f);
        Sounds.AllWalk.Play();
        Particles.Burst(ParticleKind.Dust, Treetop.Root);
        var going = herd.ConvertAll(each => StartRoutine(each.Go()));
        yield return Wait.Until(() => going.TrueForAll(each => !each.IsRunning));
    }

    Giraffe Return(Neighbour who, int place)
    {
        var at = Screen.Spot(260 + 270 * place, 1130 + place % 2 * 40);
        var back = Put("Giraffe", new Giraffe(new Ways(maze, Maze.Entries[0]), who), at);
        StartRoutine(back.PopUp());
        return back;
    }

    void PutSnacks()
    {
        var places = maze.Places;
        var ways = maze.Ways.FindAll(way => !maze.Cards.Contains(way.From) && !maze.Cards.Contains(way.To));
        ways.Shuffle();
        foreach (var (from, to) in ways.Take(Snacks))
        {
            var middle = (places[from] + places[to]) / 2;
            var at = Screen.Spot(middle.X, middle.Y);
            snacks.Add(Put("Snack", new SpriteRenderer(Treetop.Snack) { Order = Treetop.CardOrder }, at));
        }
    }

    void Tease()
    {
        Sounds.MonkeyThrows.Play();
        monkey.Play("wave");
    }
}
