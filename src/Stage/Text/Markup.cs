/*
 * Splits a tagged text into its bare characters and a mark for each, which Galley and TextRenderer
 * look up by the same index. The constructor walks the text once and hands what stands between '<'
 * and '>' to Obey, which changes the running mark or refuses.
 */
using System.Globalization;
using System.Text;

namespace Corvanta.Stage;

/// <summary>What the tags before a character say of it.</summary>
readonly record struct Mark(Rgba? Colour, float Alpha, bool IsBold);

/// <summary>A text without its tags, and a mark for each character that is left. What is no tag of ours is text.</summary>
sealed class Markup
{
    readonly Stack<Rgba?> coloursBefore = new();
    Mark now = new(null, 1, false);

    public Markup(string text, bool hasTags)
    {
        var plain = new StringBuilder();
        // A refused '<' is kept as text and the walk goes on right behind it, so in "a < b <b>"
        // the later tag is still found.
        for (var i = 0; i < text.Length; i++)
            if (hasTags && text[i] == '<' && text.IndexOf('>', i) is > 0 and var end && Obey(text[(i + 1)..end]))
                i = end;
            else
            {
                plain.Append(text[i]);
                Marks.Add(now);
            }
        Plain = plain.ToString();
    }

    public string Plain { get; }

    public List<Mark> Marks { get; } = [];

    bool Obey(string tag)
    {
        switch (tag.Split('='))
        {
            case ["color", var name] when Rgba.TryParse(name.Trim('"'), out var colour):
                coloursBefore.Push(now.Colour);
                now = now with { Colour = colour, Alpha = 1 };
                return true;
            case ["/color"]:
                // Without an opening tag the stack is empty, and the colour falls back to none.
                now = now with { Colour = coloursBefore.TryPop(out var before) ? before : null, Alpha = 1 };
                return true;
            case ["alpha", ['#', .. var digits]]
                when byte.TryParse(digits, NumberStyles.AllowHexSpecifier, null, out var alpha):
                now = now with { Alpha = alpha / 255f };
                return true;
            case ["b" or "/b"]:
                now = now with { IsBold = tag == "b" };
                return true;
            default:
                return false;
        }
    }
}
