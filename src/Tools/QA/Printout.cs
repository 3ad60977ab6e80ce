/*
 * Turns a game's data into one string with colour tags. Of makes a fresh Printout and calls Write
 * for the keys in their order, and Write lets WriteValues choose a layout by the value's type. The
 * order matters: texts written for one key are remembered, and a later key with colours paints
 * them. The count starts again with each key and ends up in place of the number signs.
 */
using System.Collections;
using System.Text;
using System.Text.RegularExpressions;

namespace Corvanta.Tools;

/// <summary>A game's data as coloured text: each key, and its values with commas between.</summary>
sealed partial class Printout
{
    readonly StringBuilder text = new();

    // What the colours of a later key belong to: texts, or single letters.
    List<string> remembered = [];
    int count;

    public static string Of(string[] keys, Dictionary<string, Dynamic> data)
    {
        var printout = new Printout();
        // No keys, or an empty first key, gives an empty printout.
        if (keys is not ([] or ["", ..]))
            foreach (var key in keys)
                printout.Write(key, data.GetValueOrDefault(key)?.val);
        return printout.text.ToString();
    }

    void Write(string key, object? value)
    {
        text.Append($"<color=red>{key} -> </color>");
        count = 0;
        // A key without "List" in its name is a mere heading, and its value is not printed.
        if (!key.Contains("List"))
        {
            text.Append('\n');
            return;
        }
        WriteValues(value, isColour: key.EndsWith("Color"));
        // The second part must be exactly "List" or "Sub": "Word_List_Color" is followed by a
        // blank line, "WordList" is not.
        var isNested = key.Split('_') is [_, "List" or "Sub", ..];
        Count();
        text.Append(isNested ? "\n\n" : "\n");
    }

    void WriteValues(object? value, bool isColour)
    {
        // The order of the cases counts, since the last one would take any list. Null matches none
        // of them, so such a key shows no values and counts 0.
        switch (value)
        {
            case List<List<List<string>>> groups:
                WriteColours(groups.Where(group => group != null).SelectMany(group => group).SelectMany(each => each));
                break;
            case List<List<string>> lists when isColour:
                lists.ForEach(WriteLetterColours);
                break;
            case List<List<string>> lists:
                WriteEntries(lists.SelectMany(list => list));
                // The texts are printed whole but remembered as letters: "cat" is kept as c, a, t,
                // for colours that go letter by letter.
                remembered = [.. lists.SelectMany(list => list).SelectMany(each => each).Select(letter => $"{letter}")];
                break;
            case List<string> texts:
                WriteEntries(remembered = texts);
                break;
            case IEnumerable media:
                WriteEntries(media.Cast<object?>().SelectMany(Unfold).Select(NameOf));
                break;
        }
    }

    void WriteEntries(IEnumerable<string> entries)
    {
        foreach (var entry in entries)
        {
            text.Append(entry).Append(", ");
            count++;
        }
    }

    /// <summary>Of one text, whose letters have a colour each.</summary>
    void WriteLetterColours(List<string> colours)
    {
        foreach (var (place, colour) in colours.Index())
            if (count >= remembered.Count)
                WriteColour(colour, "1");
            else if (place < remembered[count].Length)
                WriteColour(colour, $"{remembered[count][place]}");
            else
                Log.Warning($"Error \"{remembered[count]}\" has no letter for colour {place + 1}.");
    }

    void WriteColours(IEnumerable<string> colours)
    {
        // Colours and remembered entries are paired by place. With two entries remembered, a third
        // colour paints a "1".
        foreach (var (place, colour) in colours.Index())
            WriteColour(colour, remembered.ElementAtOrDefault(place) ?? "1");
    }

    void WriteColour(string colour, string painted)
    {
        text.Append($"<color={colour}>{painted}</color>, ");
        count++;
    }

    // A number sign stands for how many values there are, unless it begins a colour.
    void Count()
    {
        // This runs over the whole text so far, after the values are written, when the count is
        // known. The key "List#" with three values becomes "List3", and a sign in a heading above
        // is filled with the same number, as headings do not count.
        var counted = Place.Replace($"{text}", $"{count}");
        text.Clear().Append(counted);
    }

    /// <summary>
    /// Opens one level, so a list of sprite lists prints as a single row. A null entry stays one
    /// entry with an empty name, and is counted.
    /// </summary>
    static IEnumerable<object?> Unfold(object? entry) => entry is IEnumerable group ? group.Cast<object?>() : [entry];

    static string NameOf(object? medium) =>
        medium switch
        {
            SoundClip clip => clip.Name,
            Sprite picture => picture.Name,
            _ => $"{medium}",
        };

    [GeneratedRegex("(?<!<color=)#")]
    static partial Regex Place { get; }
}
