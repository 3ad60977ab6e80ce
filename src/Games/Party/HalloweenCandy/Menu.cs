/*
 * Turns a lesson into the wishes of the two eaters, the treats that come and those that nobody
 * wants. Of chooses by the competency's name: shapes, sizes and lengths are made up here and
 * counted out by Things, while other lessons take their questions through Words. Questions is then
 * derived from Coming, one for each name.
 */
namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>Who wants what, and what will come along. A lesson on shapes and sizes brings nothing but its number.</summary>
sealed record Menu(Wish Left, Wish Right, IReadOnlyList<Wish> Coming, IReadOnlyList<Wish> Unwanted)
{
    const float BigSize = 1.2f;
    const float SmallSize = 0.62f;
    const int FewestTreats = 4;
    const int FewestWords = 5;

    /// <summary>Each kind is asked about once, however many of it come.</summary>
    public IReadOnlyList<Question> Questions { get; } =
    [
        .. Coming
            .DistinctBy(wish => wish.Name)
            .Select(wish => new Question(wish.Item, [], [.. Unwanted.Select(other => other.Item)])),
    ];

    public static Menu Of(Lesson lesson)
    {
        var kinds = lesson.Game.Competency.ToLowerInvariant() switch
        {
            var name when name.Contains("shape sorting") => Shapes(),
            var name when name.Contains("big/small") => Sizes(),
            var name when name.Contains("long/short") => Lengths(),
            _ => null,
        };
        // A lesson that is neither a known kind nor has questions falls back to shapes, so there
        // is always something to play.
        return kinds == null && lesson.Questions.Count > 0 ? Words(lesson) : Things(lesson, kinds ?? Shapes());
    }

    static Menu Words(Lesson lesson)
    {
        var asked = lesson.Wanted.ToList();
        var count = Math.Max(FewestWords, asked.Count);
        // Repeats what is asked until there are at least five: a, b, c becomes a, b, c, a, b. At
        // least one wanted item is needed.
        List<Wish> coming = [.. Enumerable.Range(0, count).Select(i => Word(asked[i % asked.Count]))];
        List<Wish> unwanted =
        [
            .. lesson.Questions.SelectMany(question => question.Others).DistinctBy(item => item.Text).Select(Word),
        ];
        unwanted.RemoveAll(wish => coming.Exists(wish.IsSameAs));
        var left = coming[0];
        // With only one word asked, the right eater wishes for an unwanted one, or for the same as
        // the left if there is none. Its wish is then struck from the unwanted.
        var right = coming.Find(wish => !wish.IsSameAs(left)) ?? unwanted.FirstOrDefault() ?? left;
        unwanted.RemoveAll(right.IsSameAs);
        return new Menu(left, right, coming, unwanted);
    }

    static Wish Word(Item item) => new(item, Treats.Sweets);

    static Menu Things(Lesson lesson, List<Wish> kinds)
    {
        // A number that is missing or unreadable parses as 0, and the minimum of four applies.
        _ = int.TryParse(lesson.Game.NumberOfQuestions, out var asked);
        var count = Math.Max(FewestTreats, asked);
        List<Wish> coming = [.. Enumerable.Range(0, count).Select(i => kinds[i < count / 2 ? 0 : 1])];
        coming.Shuffle();
        return new Menu(kinds[0], kinds[1], coming, lesson.Game.Distractor == "yes" ? [.. kinds.Skip(2)] : []);
    }

    static List<Wish> Shapes() =>
        [
            .. GameUtils
                .ShuffleList(Treats.Biscuits)
                .Take(3)
                .Select((shape, i) => new Wish(Kind(i), shape) { Said = voice => voice.ThisShape }),
        ];

    static List<Wish> Sizes() =>
        [
            new(Kind(0), Treats.Sweets) { Size = BigSize, Said = voice => voice.Big },
            new(Kind(1), Treats.Sweets) { Size = SmallSize, Said = voice => voice.Small },
        ];

    /// <summary>
    /// Shuffled before Kind numbers them, so long may be left or right, whereas big is always left.
    /// </summary>
    static List<Wish> Lengths()
    {
        List<(Sprite[] Treats, Func<Voice, HalloweenCandyAudioDB.Clips> Said)> both =
        [
            (Treats.LongSticks, voice => voice.Long),
            (Treats.ShortSticks, voice => voice.Short),
        ];
        both.Shuffle();
        return [.. both.Select((kind, i) => new Wish(Kind(i), kind.Treats) { Said = kind.Said })];
    }

    // The curriculum counts what went to the left and to the right.
    static Item Kind(int number) =>
        new(
            number switch
            {
                0 => "Left",
                1 => "Right",
                _ => "Distractor",
            },
            null,
            null,
            null
        );
}
