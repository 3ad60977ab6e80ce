using System.Xml.Linq;

namespace Corvanta.Zadarid;

/// <summary>The texts of a table in one of its languages, broken into lines.</summary>
/// <param name="table">XML with an element "language" for each of them.</param>
/// <param name="languageSelected">Its number, as in <see cref="TextConstants"/>.</param>
public sealed class LoadText(string table, int languageSelected = TextConstants.ENGLISH)
{
    const string Break = "|";
    const float LineHeight = 1.75f;

    readonly string[] text =
    [
        .. XDocument
            .Parse(table)
            .Descendants("language")
            .ElementAt(languageSelected - 1)
            .Elements()
            .Select(entry => entry.Value),
    ];

    public string getString(int index) => text[index];

    public string WrapText(int index, int lineLength) => WrapText(getString(index), lineLength);

    /// <summary>A "|" that stands alone begins a new line, too, and that one is indented by a space.</summary>
    public static string WrapText(string message, int lineLength)
    {
        var (wrapped, line) = ("", "");
        foreach (var word in message.Split(' '))
        {
            var longer = $"{line} {word}";
            if (word == Break || longer.Length > lineLength)
            {
                wrapped += $"{line}\n";
                longer = word == Break ? "" : word;
            }
            line = longer;
        }
        return (wrapped + line)[1..];
    }

    /// <summary>How far below the first line the last one stands.</summary>
    public float WrapTextHeight(int index, int lineLength, float fontSize) =>
        LineHeight * fontSize * WrapText(index, lineLength).Count(letter => letter == '\n');
}
