namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>A place in a treetop: so far back from a fork, on the way that leads there.</summary>
readonly record struct Spot(int Fork, float Back);

/// <summary>The ways of a <see cref="Maze"/> as a giraffe has them before it that stands at one of its entries.</summary>
sealed class Ways
{
    // Only what lies so near is looked at around a corner; a neck never jumps through the leaves.
    const float Corner = 0.9f;
    const float DetourCost = 0.02f;

    readonly List<Vector2> forks;
    readonly int[] before;

    public Ways(Maze maze, int column)
    {
        forks = [.. maze.Places.Select(place => Screen.Spot(place.X, place.Y))];
        var entry = maze.Entry(column);
        Door = forks[entry] with { Y = Treetop.Shoulder };
        before = new int[forks.Count + 1];
        before[forks.Count] = -1;
        forks.Add(Door);
        Follow(entry, forks.Count - 1);
        Start = new(entry, forks[entry].Y - Door.Y);

        void Follow(int fork, int from)
        {
            before[fork] = from;
            foreach (var (a, b) in maze.Ways)
                if (a == fork && b != from)
                    Follow(b, fork);
                else if (b == fork && a != from)
                    Follow(a, fork);
        }
    }

    /// <summary>Where the neck grows out of the giraffe.</summary>
    public Vector2 Door { get; }

    public Spot Start { get; }

    public Vector2 At(Spot spot) =>
        forks[spot.Fork] + Vector2.Normalize(forks[before[spot.Fork]] - forks[spot.Fork]) * spot.Back;

    /// <summary>All corners from the shoulder to a place, and the place itself.</summary>
    public List<Vector2> Upto(Spot spot) =>
        [.. Before(before[spot.Fork]).AsEnumerable().Reverse().Select(fork => forks[fork]), At(spot)];

    /// <summary>The way from a place to a fork.</summary>
    public List<Vector2> Between(Spot from, int fork)
    {
        var there = Before(fork);
        var back = there.Contains(from.Fork) ? [from.Fork] : Before(before[from.Fork]);
        var turn = back.Find(there.Contains);
        IEnumerable<int> forth = there.TakeWhile(each => each != turn).Reverse();
        return
        [
            At(from),
            .. back.TakeWhile(each => each != turn).Append(turn).Concat(forth).Select(each => forks[each]),
        ];
    }

    /// <summary>The place nearest to a finger, at most one corner away.</summary>
    public Spot Nearest(Spot here, Vector2 finger)
    {
        var (best, least) = (here, float.MaxValue);
        Look(here.Fork, 0);
        var origin = before[here.Fork];
        for (var way = 0; way < forks.Count - 1; way++)
            if (way != here.Fork && before[way] == here.Fork)
                Look(way, here.Back);
            else if (way != here.Fork && (way == origin || before[way] == origin))
                Look(way, Length(here.Fork) - here.Back);
        return best;

        void Look(int way, float detour)
        {
            if (detour > Corner)
                return;
            var back = forks[before[way]] - forks[way];
            var share = Math.Clamp(Vector2.Dot(finger - forks[way], back) / back.LengthSquared(), 0, 1);
            var spot = new Spot(way, share * back.Length());
            var cost = Vector2.Distance(At(spot), finger) + DetourCost * detour;
            if (cost < least)
                (best, least) = (spot, cost);
        }
    }

    /// <summary>So much further towards a place that <see cref="Nearest"/> has found.</summary>
    public Spot Towards(Spot here, Spot to, float length)
    {
        if (here.Fork == to.Fork)
            return here with { Back = here.Back + Math.Clamp(to.Back - here.Back, -length, length) };
        var end = before[to.Fork] == here.Fork ? 0 : Length(here.Fork);
        var rest = length - Math.Abs(end - here.Back);
        if (rest < 0)
            return here with { Back = here.Back + Math.Clamp(end - here.Back, -length, length) };
        return Towards(new(to.Fork, before[here.Fork] == to.Fork ? 0 : Length(to.Fork)), to, rest);
    }

    /// <summary>So much nearer to the shoulder.</summary>
    public Spot Back(Spot here, float length)
    {
        while (here != Start && here.Back + length > Length(here.Fork))
        {
            length -= Length(here.Fork) - here.Back;
            if (before[before[here.Fork]] < 0)
                return Start;
            here = new(before[here.Fork], 0);
        }
        return here with { Back = Math.Min(here.Back + length, Length(here.Fork)) };
    }

    float Length(int way) => Vector2.Distance(forks[way], forks[before[way]]);

    List<int> Before(int fork)
    {
        List<int> all = [];
        for (; fork >= 0; fork = before[fork])
            all.Add(fork);
        return all;
    }
}
