namespace Corvanta.Game.Tests;

/// <summary>Looks. What is written or painted on an answer is what it counts for, and what is taken is what is asked.</summary>
sealed class Faces(PlayedGame game)
{
    const float Faint = 0.2f;

    readonly List<string> faults = [];

    public List<string> TakeFaults()
    {
        List<string> taken = [.. faults];
        faults.Clear();
        return taken;
    }

    public void Look(bool isDue)
    {
        if (!isDue || game.AskedNow is not { } asked)
            return;
        LookAtPlaces();
        var items = asked.Others.Concat(asked.Parts).Append(asked.Wanted).ToList();
        foreach (var choice in Find.All<IChoice>())
            // It may stand for more than a word, such as "fruit", or for the rest of one.
            if (items.Exists(item => IsSame(item, choice.Means)) && Sight.Shows(choice.Object))
                LookAt(choice, items);
    }

    // Among places of a kind, those step back where nothing belongs now.
    void LookAtPlaces()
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
                faults.Add($"{right.Path} steps back, and is where {cue.Object.Name} belongs.");
        }

        static float Opacity(StageObject place) =>
            place.AllInChildren<SpriteRenderer>().Select(static paper => paper.Colour.A).DefaultIfEmpty(1).Max();
    }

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
                faults.Add($"\"{written}\" is on an answer that counts for \"{choice.Means.Text}\".");
            return;
        }
        if (!shown.Exists(item => IsSame(item, choice.Means)))
            faults.Add($"\"{shown[0].Text}\" is on an answer that counts for \"{choice.Means.Text}\".");
        if (
            choice.Object.Get<Cue>() is { Role: CueRole.Wanted, IsShown: true }
            && game.Sought is { } sought
            && items.Exists(item => IsSame(item, sought))
            && !shown.Exists(item => IsSame(item, sought))
        )
            faults.Add($"\"{shown[0].Text}\" is right where \"{sought.Text}\" is asked.");
    }

    static bool IsSame(Item one, Item other) =>
        one == other
        || (one.Text != "" && one.Text.Equals(other.Text, StringComparison.OrdinalIgnoreCase))
        || (one.Image != null && one.Image == other.Image);
}
