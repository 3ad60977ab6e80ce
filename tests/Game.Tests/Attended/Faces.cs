namespace Corvanta.Game.Tests;

/// <summary>Looks. What is written or painted on an answer is what it counts for, and what is taken is what is asked.</summary>
sealed class Faces(PlayedGame game)
{
    const float Faint = 0.2f;

    Dictionary<Renderer, object> before = [];

    /// <summary>Twice a second.</summary>
    public void Look()
    {
        if (game.AskedNow is not { } asked)
        {
            before = Signs();
            return;
        }
        LookAtPlaces();
        LookAtSigns(asked);
        LookAtThings(asked);
        var items = asked.Others.Concat(asked.Parts).Append(asked.Wanted).ToList();
        foreach (var choice in Seen.All<IChoice>())
            // It may stand for more than a word, such as "fruit", or for the rest of one.
            if (items.Exists(item => IsSame(item, choice.Means)) && Seen.Shows(choice.Object))
                LookAt(choice, items);
    }

    // Among places of a kind, those step back where nothing belongs now.
    static void LookAtPlaces()
    {
        foreach (var cue in Cue.All)
        {
            if (
                cue
                is not {
                    Gesture: Gesture.Drag { To: { Parent: { } parent } right },
                    Role: CueRole.Wanted,
                    IsShown: true
                }
            )
                continue;
            var others = parent.Children.Where(other => other != right && other.Name == right.Name).ToList();
            if (others.Count > 0 && others.TrueForAll(other => Opacity(other) > Opacity(right) + Faint))
                Attendance.Complain($"{right.Path} steps back, and is where {cue.Object.Name} belongs.");
        }

        static float Opacity(StageObject place) =>
            place.AllInChildren<SpriteRenderer>().Select(static paper => paper.Colour.A).DefaultIfEmpty(1).Max();
    }

    // What stands there since it is asked, and not on an answer, tells what is asked.
    void LookAtSigns(Question asked)
    {
        if (!game.IsChoosing || Seen.All<IChoice>().Count == 0)
            return;
        var signs = Signs();
        if (signs.Values.Any(asked.Wanted.IsShownBy))
            return;
        foreach (var (sign, content) in signs)
            if (before.GetValueOrDefault(sign) is not { } old || !old.Equals(content))
                if (asked.Others.FirstOrDefault(other => other.IsShownBy(content)) is { } wrong)
                    Attendance.Complain($"{sign.Object.Path} shows \"{wrong.Text}\", and \"{asked}\" is asked.");
    }

    static Dictionary<Renderer, object> Signs()
    {
        var choices = Seen.All<IChoice>();
        var texts = Seen.All<TextRenderer>().Select(static text => ((Renderer)text, (object?)text.Plain));
        var pictures = Seen.All<SpriteRenderer>()
            .Select(static picture => ((Renderer)picture, (object?)picture.Sprite));
        return texts
            .Concat(pictures)
            .Where(sign => sign.Item2 is not (null or ""))
            .Where(sign => !choices.Exists(choice => sign.Item1.Object.IsWithin(choice.Object)))
            .Where(sign => Seen.Shows(sign.Item1.Object))
            .ToDictionary(sign => sign.Item1, sign => sign.Item2!);
    }

    // What is to be touched now has nothing on it that is asked later, or was before.
    void LookAtThings(Question asked)
    {
        // Where something can be wrong, or several are asked together, more is in the child's hands.
        if (game is not MiniGame || asked.Others.Count > 0 || game.TimesAsked < game.Taught.Count())
            return;
        var now = asked.Parts.Append(game.Sought ?? asked.Wanted).ToList();
        var later = game.Taught.SelectMany(question => question.Parts.Append(question.Wanted)).ToList();
        foreach (var cue in Cue.All)
        {
            if (cue is not { Role: CueRole.Wanted, Gesture: Gesture.Press, IsShown: true } || IsToy(cue.Object))
                continue;
            var contents = Contents(cue.Object);
            if (contents.Exists(content => now.Exists(item => item.IsShownBy(content)) || IsPart(content)))
                continue;
            if (later.Find(item => contents.Exists(item.IsShownBy)) is { } wrong)
                Attendance.Complain(
                    $"{cue.Object.Path}, with \"{wrong.Text}\", is to be touched, and \"{asked}\" is asked."
                );
        }

        bool IsPart(object content) =>
            content is string text && asked.Wanted.Text.Contains(text, StringComparison.OrdinalIgnoreCase);

        static bool IsToy(StageObject thing) => thing.Get<Touchable>() is { Role: CueRole.Toy };
    }

    static List<object> Contents(StageObject thing) =>
        [
            .. thing.AllInChildren<TextRenderer>().Select(static text => text.Plain).Where(static text => text != ""),
            .. thing.AllInChildren<SpriteRenderer>().Select(static picture => picture.Sprite).OfType<Sprite>(),
        ];

    void LookAt(IChoice choice, List<Item> items)
    {
        var texts = choice.Object.AllInChildren<TextRenderer>().Select(static text => text.Plain).ToList();
        var pictures = choice.Object.AllInChildren<SpriteRenderer>().Select(static picture => picture.Sprite).ToList();
        var shown = items.FindAll(item =>
            (item.Text != "" && texts.Contains(item.Text, StringComparer.OrdinalIgnoreCase))
            || (item.Image != null && pictures.Contains(item.Image))
        );
        if (shown.Count == 0)
        {
            if (choice.Means.Text != "" && texts.Find(static text => text != "") is { } written)
                Attendance.Complain($"\"{written}\" is on an answer that counts for \"{choice.Means.Text}\".");
            return;
        }
        if (!shown.Exists(item => IsSame(item, choice.Means)))
            Attendance.Complain($"\"{shown[0].Text}\" is on an answer that counts for \"{choice.Means.Text}\".");
        if (
            choice.Object.Get<Cue>() is { Role: CueRole.Wanted, IsShown: true }
            && game.Sought is { } sought
            && items.Exists(item => IsSame(item, sought))
            && !shown.Exists(item => IsSame(item, sought))
        )
            Attendance.Complain($"\"{shown[0].Text}\" is right where \"{sought.Text}\" is asked.");
    }

    static bool IsSame(Item one, Item other) =>
        one == other
        || (one.Text != "" && one.Text.Equals(other.Text, StringComparison.OrdinalIgnoreCase))
        || (one.Image != null && one.Image == other.Image);
}

static class Showing
{
    /// <summary>By a text or a picture.</summary>
    public static bool IsShownBy(this Item item, object content) =>
        content is string text
            ? text.Equals(item.Text, StringComparison.OrdinalIgnoreCase)
            : item.Image != null && content == item.Image;
}
