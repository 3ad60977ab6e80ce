namespace Corvanta.Game.Tests;

/// <summary>Looks. What is written or painted on an answer is what it counts for, and what is taken is what is asked.</summary>
sealed class Faces(PlayedGame game)
{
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
        var items = asked.Others.Concat(asked.Parts).Append(asked.Wanted).ToList();
        foreach (var choice in Find.All<IChoice>())
            // It may stand for more than a word, such as "fruit", or for the rest of one.
            if (items.Exists(item => IsSame(item, choice.Means)) && Sight.Shows(choice.Object))
                LookAt(choice, items);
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
