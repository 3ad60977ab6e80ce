namespace Corvanta.Kit;

/// <summary>What letters that are dealt by chance must not spell: no parent wants to read it on a child's screen.</summary>
public static class UnluckyWords
{
    const int MostTries = 20;

    static readonly string[] all = """
        abo arse ass bitch cnt cock cok coon cum cunt dic dick dik fag fck fuc fuck fuk gook jap kike nazi nig nigger paki
        pis piss poof porn rape sex shit shite sht slut spic tard tit twat wank whore wog wop
        """.Split(' ', '\n');

    /// <summary>Whether one of the texts is such a word, or neighbours together are.</summary>
    public static bool AreIn(IEnumerable<string> row)
    {
        List<string> texts = [.. row];
        for (var first = 0; first < texts.Count; first++)
        {
            var read = "";
            foreach (var text in texts[first..])
                if (all.Contains(read += text, StringComparer.OrdinalIgnoreCase))
                    return true;
        }
        return false;
    }

    /// <summary>Shuffles the row again while it spells one.</summary>
    public static List<T> Avoid<T>(List<T> row, Func<T, string> text)
    {
        for (var tries = 0; tries < MostTries && AreIn(row.Select(text)); tries++)
            row.Shuffle();
        return row;
    }
}
