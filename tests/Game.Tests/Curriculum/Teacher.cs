namespace Corvanta.Game.Tests;

/// <summary>Reads a lesson as a child would hear and see it, and knows by herself what is right.</summary>
static class Teacher
{
    // They sound the same, whatever stands there.
    static readonly string[][] homophones =
    [
        ["c", "k", "ck"],
        ["to", "two"],
        ["see", "sea"],
        ["for", "four"],
    ];

    // Who has only just met one of them takes it for another.
    static readonly string[][] lookalikes =
    [
        ["b", "d", "p", "q"],
        ["m", "n", "h", "u"],
    ];

    public static IEnumerable<string> Mistakes(Lesson lesson) =>
        (
            from question in lesson.Questions
            from mistake in Naming(question, lesson.Game)
                .Concat(Counting(question, lesson.Game))
                .Concat(Showing(question, lesson.Game))
                .Concat(Distracting(question))
            select $"\"{question}\" {mistake}"
        ).Concat(Spelling(lesson));

    // A clip is called after what it says; the beats of a word are numbered.
    static IEnumerable<string> Naming(Question question, GameData game)
    {
        if (!Says(question.Wanted, question.Wanted.Text))
            yield return $"is said as \"{question.Wanted.Audio!.Name}\"";
        foreach (var other in question.Others.Where(other => !Says(other, other.Text)))
            yield return $"has a wrong answer \"{other.Text}\" that says \"{other.Audio!.Name}\"";
        if (game.Competency == "Syllables")
            foreach (var (place, beat) in question.Parts.Index())
                if (!Says(beat, $"{question}{place + 1}"))
                    yield return $"has a beat {place + 1} that says \"{beat.Audio!.Name}\"";
    }

    static IEnumerable<string> Counting(Question question, GameData game)
    {
        var steps = question.Parts.Select(part => GameCellData.NumberIn(part.Text)).ToList();
        if (question.Parts.Any(part => !part.Text.All(char.IsDigit)))
            yield break;
        if (question.Parts.Any(part => !Says(part, part.Text)))
            yield return "is counted with other numbers than are written";
        if (game.Template is "Lemon" or "Pear" or "Durian" && !steps.SequenceEqual(UpTo(question.Wanted.Text)))
            yield return $"is counted {string.Join(' ', steps)}";
        var step = game.Competency == "Counting Backwards" ? -1 : 1;
        if (
            game.Template == "Watermelon"
            && game.Competency != "Sequencing"
            && steps.Zip(steps.Skip(1)).Any(pair => pair.Second != pair.First + step)
        )
            yield return "is not in counting order";
    }

    static IEnumerable<int> UpTo(string number) => Enumerable.Range(1, GameCellData.NumberIn(number));

    static IEnumerable<string> Showing(Question question, GameData game)
    {
        var isOfWord = game.Competency.StartsWith("Letter");
        foreach (var item in question.Parts.Concat(question.Others).Prepend(question.Wanted))
            if (item.Image is { } picture && !IsOf(picture.Name, item, isOfWord))
                yield return $"shows {picture.Name} for \"{item.Text}\"";
        if (isOfWord && question.Parts.Any(word => word.Image != null && !Contains(word.Text, question.Wanted.Text)))
            yield return $"is shown by {string.Join(' ', question.Parts.Select(word => word.Text))}";
    }

    // A blend is shown by a word that has it.
    static bool IsOf(string picture, Item item, bool isOfWord) =>
        picture.Equals(item.Text, StringComparison.OrdinalIgnoreCase) || (isOfWord && Contains(picture, item.Text));

    static IEnumerable<string> Distracting(Question question) =>
        from other in question.Others
        where
            other.Text.Equals(question.Wanted.Text, StringComparison.OrdinalIgnoreCase)
            || homophones
                .Concat(lookalikes)
                .Any(same => same.Contains(other.Text) && same.Contains(question.Wanted.Text))
        select $"has \"{other.Text}\" for a wrong answer";

    // Many games write all that is asked in a row, and each beat on a card of its own.
    static IEnumerable<string> Spelling(Lesson lesson)
    {
        List<IEnumerable<Item>> rows = [lesson.Wanted];
        if (lesson.Game.Competency == "Syllables")
            rows.AddRange(lesson.Questions.Select(question => question.Parts));
        return from row in rows
            let texts = row.Select(item => item.Text)
            where UnluckyWords.AreIn(texts)
            select $"it can be read as another word: {string.Join(' ', texts)}";
    }

    static bool Says(Item item, string text) =>
        item.Audio is not { } clip || clip.Name.Equals(text, StringComparison.OrdinalIgnoreCase);

    static bool Contains(string word, string letters) => word.Contains(letters, StringComparison.OrdinalIgnoreCase);
}
