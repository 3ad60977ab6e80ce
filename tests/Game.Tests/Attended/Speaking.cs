namespace Corvanta.Game.Tests;

/// <summary>Whatever swells while it speaks, touched or not, says what is written or painted on it.</summary>
sealed class Speaking
{
    const float UntilSeen = 0.25f;
    const float MostApart = 0.02f;

    readonly HashSet<Playback> seen = [];
    readonly Dictionary<string, string> pictures = [];
    int mistakes;

    public void Learn(Item item)
    {
        if (item.Image != null)
            pictures[item.Image.Name] = item.Text;
    }

    /// <param name="names">Whatever the clip that is heard stands for.</param>
    /// <param name="isTouched">A finger has just asked for something.</param>
    public void Look(Playback playback, HashSet<string> names, bool isTouched)
    {
        if (playback.Time < UntilSeen || !seen.Add(playback))
            return;
        var speaking = Tweens
            .In(Scenes.Active)
            .Named(typeof(HighlightExtension))
            // What had to wait for its word may have lost it to another.
            .Where(each => Math.Abs(each.Seconds * each.Progress - playback.Time) < MostApart)
            .Select(each => ((IPlaced)each.Target).Object)
            .Where(thing => Contents(thing).Count > 0)
            .ToList();
        if (speaking is not [var first, ..] || speaking.Exists(Fits))
            return;
        // Once, a quick finger may have cut off a word by the next in the same moment.
        if (!isTouched || ++mistakes > 1)
            Attendance.Complain(
                $"{first.Path} shows \"{Contents(first)[0]}\", and says \"{string.Join('/', names)}\"."
            );

        // A word may say one of its sounds.
        bool Fits(StageObject thing) =>
            Contents(thing).Exists(text => names.Any(name => text.Contains(name, StringComparison.OrdinalIgnoreCase)));
    }

    List<string> Contents(StageObject thing) =>
        [
            .. thing.AllInChildren<TextRenderer>().Select(static text => text.Plain).Where(static text => text != ""),
            .. thing
                .AllInChildren<SpriteRenderer>()
                .Select(picture => pictures.GetValueOrDefault(picture.Sprite?.Name ?? "", ""))
                .Where(static text => text != ""),
        ];
}
