namespace Corvanta.Games.Words.Wormy;

/// <summary>
/// What holds for every stroke, frame by frame from the press to the bite: slow or fast, with rests and slips. Each law is
/// asked of thousands. The letters lie as in the game.
/// </summary>
public sealed class StrokeTests
{
    // In degrees. So far beside its aim is a small finger.
    const float Slip = 9;

    // Nobody could take one for the other.
    const float Apart = 35;

    [Fact]
    public void Who_points_clearly_at_a_letter_gets_it_from_wherever_it_swipes() =>
        Always(yard => yard.Points(yard.One, slip: 3) && yard.Others(yard.One).All(yard.IsApart), yard => [yard.One]);

    [Fact]
    public void Of_several_in_nearly_one_line_who_means_the_one_that_is_due_gets_that() =>
        Always(yard => yard.Points(yard.Due, Slip), yard => [yard.Due]);

    [Fact]
    public void Who_slips_more_gets_the_one_that_is_due_unless_another_lies_clearly_straighter_ahead() =>
        Always(
            yard =>
                yard.Points(yard.Due, slip: 19)
                && yard.Others(yard.Due).All(other => yard.Beside(other) > yard.Beside(yard.Due) - 11),
            yard => [yard.Due]
        );

    [Fact]
    public void Who_draws_the_way_from_its_head_to_a_letter_gets_that_one_whatever_lies_beside() =>
        Always(yard => yard.Draws(yard.One), yard => [yard.One]);

    [Fact]
    public void Who_corrects_its_aim_on_the_way_gets_only_what_it_has_meant_last() =>
        Always(
            yard =>
                yard.Points(yard.Other, Slip)
                && yard.Waits(atMost: 1)
                && yard.Points(yard.One, slip: 3)
                && yard.Others(yard.One).All(yard.IsApart),
            yard => [yard.One]
        );

    [Fact]
    public void Who_swipes_the_same_way_again_before_it_can_have_seen_the_bite_gets_nothing_wrong() =>
        Always(
            yard =>
            {
                var (worm, letter) = (yard.Worm, yard.Due);
                for (var sight = 0f; sight < 1; sight = yard.SinceBite)
                {
                    yard.Swipes(letter - worm, Slip);
                    yard.Waits(atMost: 1);
                }
                return true;
            },
            yard => yard.RightOnes
        );

    [Fact]
    public void Where_nothing_lies_it_eats_nothing_on_its_way() =>
        Always(
            yard => yard.Points(yard.One, slip: 180) && yard.Letters.TrueForAll(letter => yard.Beside(letter) > 72),
            _ => []
        );

    static void Always(Func<Yard, bool> plays, Func<Yard, IEnumerable<Vector2>> gets)
    {
        var dice = new Random(1);
        for (var asked = 0; asked < 2000; )
        {
            var yard = new Yard(dice);
            if (!plays(yard))
                continue;
            asked++;
            yard.Ends();
            Assert.True(
                yard.Eaten.SequenceEqual(gets(yard)),
                $"Of play {asked}, {string.Join(' ', yard.Eaten)} is eaten: {yard}"
            );
        }
    }

    /// <summary>One worm, some letters, and a finger.</summary>
    sealed class Yard
    {
        const float Second = 60;

        readonly Random dice;
        readonly List<string> story = [];
        readonly List<Vector2> left;
        Stroke? stroke;
        Vector2? goal;
        Vector2 next;
        Vector2 start;
        Vector2 way;
        bool isHeld;
        float now;
        float eatenAt = -9;

        public Yard(Random dice)
        {
            this.dice = dice;
            Worm = Somewhere();
            var places = Pavement.Places.Where(place => Vector2.Distance(place, Worm) > 2.4f).ToArray();
            dice.Shuffle(places);
            Letters = [.. places.Take(dice.Next(3, 8))];
            (One, Other, Due) = (Letters[0], Letters[1], Letters[dice.Next(Letters.Count)]);
            (left, next) = ([.. Letters], Due);
        }

        public Vector2 Worm { get; private set; }
        public List<Vector2> Letters { get; }
        public Vector2 One { get; }
        public Vector2 Other { get; }
        public Vector2 Due { get; }
        public List<Vector2> Eaten { get; } = [];
        public List<Vector2> RightOnes { get; } = [];
        public float SinceBite => eatenAt < 0 ? 0 : now - eatenAt;

        public IEnumerable<Vector2> Others(Vector2 letter) => Letters.Where(each => each != letter);

        public bool IsApart(Vector2 letter) => Beside(letter) > Apart;

        /// <summary>In degrees, of the last swipe.</summary>
        public float Beside(Vector2 letter) =>
            float.RadiansToDegrees(
                MathF.Acos(Math.Clamp(Vector2.Dot(Vector2.Normalize(letter - start), Vector2.Normalize(way)), -1, 1))
            );

        static bool IsOn(Vector2 letter, Vector2 finger) => Vector2.Distance(letter, finger) < Stone.Radius;

        /// <summary>From anywhere, or from its head, but then not up to a letter.</summary>
        public bool Points(Vector2 letter, float slip) => Swipes(letter - Worm, slip);

        public bool Swipes(Vector2 aim, float slip)
        {
            var angle = float.DegreesToRadians(slip * Chance(-1, 1));
            way = Chance(0.85f, 4) * Vector2.Transform(Vector2.Normalize(aim), Matrix3x2.CreateRotation(angle));
            Vector2 from;
            do from = dice.Next(2) == 0 ? Worm + new Vector2(Chance(-0.5f, 0.5f), Chance(-0.5f, 0.5f)) : Somewhere();
            while (
                Vector2.Distance(from, Worm) < Wormy.Worm.Reach && Letters.Exists(letter => IsOn(letter, from + way))
            );
            return Moves(from, from + way);
        }

        /// <summary>Round a corner or two, and not quite to its middle.</summary>
        public bool Draws(Vector2 letter)
        {
            var end = letter + Chance(0, 0.9f) * Stone.Radius * Vector2.Normalize(Somewhere() - letter);
            return Moves([Worm, .. Enumerable.Range(0, dice.Next(3)).Select(_ => Somewhere()), end]);
        }

        public bool Waits(float atMost)
        {
            Pass(null, Chance(0, atMost));
            return Eaten.Count == 0;
        }

        public void Ends() => Pass(null, 12);

        // Slow or fast. It stops on its way, and rests at the end, as it likes.
        bool Moves(params Vector2[] places)
        {
            start = Worm;
            isHeld = Vector2.Distance(places[0], Worm) < Wormy.Worm.Reach;
            story.Add($"{now:0.00} s, worm {Worm}: {string.Join(" to ", places)}");
            var pace = MathF.Exp(Chance(-0.5f, 3.5f));
            var at = places[0];
            Pass(at, 0);
            foreach (var place in places.Skip(1))
            {
                for (var left = Vector2.Distance(at, place); left > 0; left = Vector2.Distance(at, place))
                {
                    at = left <= pace / Second ? place : at + pace / Second / left * (place - at);
                    Pass(at, 0);
                }
                if (dice.Next(3) == 0)
                    Pass(at, Chance(0, isHeld && !Letters.Exists(letter => IsOn(letter, at)) ? 3 : 0.9f));
            }
            if (dice.Next(3) == 0)
                Pass(at, Chance(0, 3));
            // Lifted, it is still where it was.
            Step(at, isDown: false);
            stroke = null;
            return true;
        }

        void Pass(Vector2? finger, float seconds)
        {
            for (var frame = 0; frame <= seconds * Second; frame++)
                Step(finger, isDown: finger is { } at && (frame < Second || IsThinking(at)));
        }

        // With the worm's head in its hand, and not on the letter to which it has pulled that.
        bool IsThinking(Vector2 finger) => isHeld && stroke != null && !(goal is { } place && IsOn(place, finger));

        // As the game does.
        void Step(Vector2? finger, bool isDown)
        {
            now += 1 / Second;
            if (isDown)
                stroke ??= new Stroke(Worm, finger!.Value, isHasty: now < eatenAt + 1.2f);
            goal = stroke?.Lead(finger!.Value, left.Select(letter => (letter, letter == next))) ?? goal;
            if (goal is not { } place)
                return;
            var ahead = Worm + 2 / Second * Vector2.Normalize(place - Worm);
            if (Vector2.Distance(Worm, place) > 2 / Second && Pavement.Field.Contains(ahead))
                Worm = ahead;
            if (!isDown && left.Contains(place) && Vector2.Distance(Worm, place) <= Wormy.Worm.Reach)
                Eat(place);
        }

        void Eat(Vector2 letter)
        {
            story.Add($"{now:0.00} s, worm {Worm}: eats {letter}");
            (goal, stroke, eatenAt) = (null, null, now);
            Eaten.Add(letter);
            left.Remove(letter);
            if (letter != next)
                return;
            RightOnes.Add(letter);
            next = left.FirstOrDefault();
        }

        public override string ToString() =>
            $"letters {string.Join(' ', Letters)}, due {Due}. {string.Join("; ", story)}";

        float Chance(float from, float to) => from + (to - from) * dice.NextSingle();

        Vector2 Somewhere()
        {
            var (low, high) = (Pavement.Field.Min, Pavement.Field.Max);
            return new(Chance(low.X, high.X), Chance(low.Y, high.Y));
        }
    }
}
