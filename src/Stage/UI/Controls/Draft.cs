using System.Globalization;

namespace Corvanta.Stage;

/// <summary>A text that is being edited, with its caret. What lies between the caret and the anchor is selected.</summary>
sealed class Draft : IOwnState
{
    int anchor;

    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    public int Start => Math.Min(anchor, Caret);

    public int End => Math.Max(anchor, Caret);

    public string Selection => Text[Start..End];

    public void Reset(string text) => (Text, anchor, Caret) = (text, text.Length, text.Length);

    public void MoveTo(int index, bool selects = false)
    {
        Caret = index >= Text.Length ? Text.Length : Before(Math.Max(0, index) + 1);
        if (!selects)
            anchor = Caret;
    }

    public void SelectAll() => (anchor, Caret) = (0, Text.Length);

    public void SelectWord()
    {
        while (anchor > 0 && IsInWord(anchor - 1))
            anchor--;
        while (Caret < Text.Length && IsInWord(Caret))
            Caret++;
    }

    /// <summary>Puts as much in the place of the selection as the limit leaves room for.</summary>
    public void Replace(string typed, int limit)
    {
        var room = limit - Text.Length + End - Start;
        if (typed.Length > room)
            typed = typed[..StringInfo.ParseCombiningCharacters(typed).LastOrDefault(start => start <= room)];
        (Text, Caret) = (Text[..Start] + typed + Text[End..], Start + typed.Length);
        anchor = Caret;
    }

    /// <summary>One character back: a letter and its accents are one.</summary>
    public int Before(int index) => StringInfo.ParseCombiningCharacters(Text).LastOrDefault(start => start < index);

    public int After(int index) => index + StringInfo.GetNextTextElementLength(Text, index);

    public int WordBefore(int index)
    {
        while (index > 0 && !IsInWord(index - 1))
            index--;
        while (index > 0 && IsInWord(index - 1))
            index--;
        return index;
    }

    public int WordAfter(int index)
    {
        while (index < Text.Length && !IsInWord(index))
            index++;
        while (index < Text.Length && IsInWord(index))
            index++;
        return index;
    }

    bool IsInWord(int index) =>
        char.IsLetterOrDigit(Text[index]) || char.GetUnicodeCategory(Text[index]) == UnicodeCategory.NonSpacingMark;
}
