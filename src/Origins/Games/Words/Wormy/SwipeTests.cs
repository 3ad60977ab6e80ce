namespace Corvanta.Games.Words.Wormy;

/// <summary>What holds for every swipe: each law is asked of ten thousand. The letters lie as in the game.</summary>
public sealed class SwipeTests
{
    // In degrees. So far beside its aim is a small finger.
    const float Slip = 9;

    // Nobody could take one for the other.
    const float Apart = 35;

    [Fact]
    public void Who_points_clearly_at_a_letter_means_that_one() =>
        Always(
            yard => yard.Swipe(yard.One, slip: 3),
            applies: yard => yard.OthersThan(yard.One).All(yard.IsApart),
            meant: yard => yard.One
        );

    [Fact]
    public void Of_several_in_nearly_one_line_the_one_that_is_due_is_meant() =>
        Always(yard => yard.Swipe(yard.Due, Slip), applies: _ => true, meant: yard => yard.Due);

    [Fact]
    public void Who_slips_more_means_the_one_that_is_due_unless_another_lies_clearly_straighter_ahead() =>
        Always(
            yard => yard.Swipe(yard.Due, slip: 19),
            applies: yard => yard.OthersThan(yard.Due).All(other => yard.Beside(other) > yard.Beside(yard.Due) - 11),
            meant: yard => yard.Due
        );

    [Fact]
    public void Who_swipes_the_same_way_again_means_the_same_letter_however_far_the_worm_has_come() =>
        Always(
            yard => yard.Swipe(yard.One, Slip).CrawlTo(yard.One),
            applies: yard => yard.One == yard.Due || yard.IsApart(yard.Due),
            meant: yard => yard.One
        );

    [Fact]
    public void Who_corrects_its_aim_on_the_way_is_heard() =>
        Always(
            yard => yard.CrawlTo(yard.Other).Swipe(yard.One, slip: 3),
            applies: yard => yard.OthersThan(yard.One).All(yard.IsApart),
            meant: yard => yard.One
        );

    [Fact]
    public void After_a_bite_a_swipe_too_many_means_nothing_that_still_lies_there() =>
        Always(
            yard => yard.Swipe(yard.One, Slip).CrawlTo(yard.One).Eat(yard.One),
            applies: yard => yard.One != yard.Due && yard.IsApart(yard.Due),
            meant: yard => yard.One
        );

    [Fact]
    public void Who_leads_the_worm_by_its_head_means_the_letter_where_the_finger_ends() =>
        Always(yard => yard.Lead(yard.One), applies: _ => true, meant: yard => yard.One);

    [Fact]
    public void Where_nothing_lies_nothing_is_meant() =>
        Always(
            yard => yard.Swipe(yard.One, slip: 180),
            applies: yard => yard.Letters.TrueForAll(letter => yard.Beside(letter) > 61),
            meant: _ => null
        );

    static void Always(Action<Yard> play, Func<Yard, bool> applies, Func<Yard, Vector2?> meant)
    {
        var dice = new Random(1);
        for (var asked = 0; asked < 10_000; )
        {
            var yard = new Yard(dice);
            play(yard);
            if (!applies(yard))
                continue;
            asked++;
            Assert.True(yard.Means == meant(yard), $"Of swipe {asked}, {yard.Means} is meant: {yard}");
        }
    }

    /// <summary>One worm, some letters, and a finger.</summary>
    sealed class Yard
    {
        readonly Random dice;
        (Vector2 From, Vector2 To)? before;
        Vector2 worm;
        Vector2 from;
        Vector2 to;

        public Yard(Random dice)
        {
            this.dice = dice;
            worm = Somewhere();
            var places = Pavement.Places.Where(place => Vector2.Distance(place, worm) > 2.4f).ToArray();
            dice.Shuffle(places);
            Letters = [.. places.Take(dice.Next(3, 8))];
            (One, Other, Due) = (Letters[0], Letters[1], Letters[dice.Next(Letters.Count)]);
        }

        public List<Vector2> Letters { get; }
        public Vector2 One { get; }
        public Vector2 Other { get; }
        public Vector2 Due { get; }

        public Vector2? Means =>
            Wormy.Swipe.Means(worm, Letters, Letters.FindAll(letter => letter == Due), before, from, to);

        public IEnumerable<Vector2> OthersThan(Vector2 letter) => Letters.Where(each => each != letter);

        public bool IsApart(Vector2 letter) => Beside(letter) > Apart;

        /// <summary>From where the worm is, and from where it was.</summary>
        public float Beside(Vector2 letter) =>
            Math.Min(Turn(letter - worm, to - from), before is { } last ? Turn(letter - last.From, to - from) : 180);

        /// <summary>Wherever the worm is not.</summary>
        public Yard Swipe(Vector2 aim, float slip)
        {
            var way = Vector2.Normalize(aim - worm);
            var angle = float.DegreesToRadians(slip * (2 * dice.NextSingle() - 1));
            from = Somewhere() + 9 * Vector2.UnitY;
            to = from + (0.4f + 4 * dice.NextSingle()) * Vector2.Transform(way, Matrix3x2.CreateRotation(angle));
            return this;
        }

        public void Lead(Vector2 letter) =>
            (from, to) = (worm, letter + 0.8f * Stone.Radius * Vector2.Normalize(Somewhere() - letter));

        /// <summary>A part of the way, along and then across.</summary>
        public Yard CrawlTo(Vector2 letter)
        {
            before = (worm, letter);
            do
            {
                var share = 2 * dice.NextSingle();
                worm =
                    before.Value.From
                    + (letter - before.Value.From) * new Vector2(Math.Min(1, share), Math.Max(0, share - 1));
            } while (Vector2.Distance(worm, letter) < Worm.Reach);
            return this;
        }

        public void Eat(Vector2 letter) => Letters.Remove(letter);

        public override string ToString() =>
            $"from {from} to {to}, worm {worm}, due {Due}, before {before}, letters {string.Join(' ', Letters)}";

        Vector2 Somewhere()
        {
            var (low, high) = (Pavement.Field.Min, Pavement.Field.Max);
            return low + new Vector2(dice.NextSingle(), dice.NextSingle()) * (high - low);
        }

        static float Turn(Vector2 a, Vector2 b) =>
            float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector2.Dot(a, b) / a.Length() / b.Length(), -1, 1)));
    }
}
