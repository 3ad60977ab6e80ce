namespace Corvanta.Accounts;

/// <summary>The letters of a family, one at a time. They hold passwords, so a grown-up check stands before it.</summary>
sealed class LetterCard
{
    const float Height = 1080;
    const float ButtonRow = -410;

    static readonly SoundTable words = SoundTable.Named(nameof(LetterCard));

    readonly NoticeCard card = NoticeCard.Blank(new StageObject("Letters"), "", Height);
    readonly List<Letter> letters;
    readonly Letter? password;
    readonly TextRenderer text;
    readonly Button newer;
    readonly Button older;
    readonly Button print;
    readonly Button use;
    readonly Button copy;
    readonly Button close;
    int shown;

    LetterCard(string address, Action<string>? logIn)
    {
        letters = Letter.Of(address);
        // An older one has been replaced.
        password = logIn == null ? null : letters.Find(letter => letter.Password != null);
        text = card.Card.PutText("", new(900, 640), new(0, 5), letters: 40);
        (text.Face, text.Align) = (Typeface.Regular, Align.Left);
        newer = PutArrow(Sign.Back, "Newer", -440, -1);
        older = PutArrow(Sign.Next, "Older", 440, 1);
        print = PutOffer("print", () => Device.OpenPage(letters[shown].Page!));
        use = PutOffer(
            "use password",
            () =>
            {
                card.Close();
                logIn!(password!.Password!);
            }
        );
        copy = PutOffer("copy", Copy);
        close = card.Card.PutTextButton(
            words["close"].Text,
            new(170, ButtonRow),
            Colour.Plum,
            CueRole.GrownUp,
            width: 310
        );
        close.TakesEscape = true;
        close.Clicked.Add(card.Close);
        Turn(0);
        new[] { use, copy, close }.First(button => button.Object.IsOn).Focus();
    }

    /// <summary>The latest one first. Answers the card on which they are read.</summary>
    /// <param name="logIn">Offered with the latest password.</param>
    public static NoticeCard Show(string address, Action<string>? logIn = null) => new LetterCard(address, logIn).card;

    // Each letter has one at most.
    Button PutOffer(string name, Action use)
    {
        var button = card.Card.PutTextButton(words[name].Text, new(-170, ButtonRow), width: 310);
        button.Clicked.Add(use);
        return button;
    }

    Button PutArrow(Sprite sign, string name, float x, int by)
    {
        var arrow = card.Card.PutRoundButton(sign, new(x, ButtonRow), Colour.Plum, radius: 60);
        (arrow.Object.Name, arrow.IsTyped) = (name, true);
        arrow.Clicked.Add(() => Turn(by));
        return arrow;
    }

    void Copy()
    {
        Input.Clipboard.Text = letters[shown].Text;
        LabelCopy("copied");
    }

    void LabelCopy(string name) => copy.Object.GetInChildren<TextRenderer>()!.Text = words[name].Text;

    void Turn(int by)
    {
        shown += by;
        var letter = letters.ElementAtOrDefault(shown);
        (card.Heading.Text, text.Text) = (letter?.Subject ?? words["heading"].Text, letter?.Text ?? words["none"].Text);
        copy.Object.IsOn = letter is { IsToAFriend: true };
        LabelCopy("copy");
        if (copy.Object.IsOn)
            text.Text = $"{string.Format(words["to a friend"].Text, letter!.To)}\n\n{text.Text}";
        TintHeadings();
        newer.Object.IsOn = shown > 0;
        older.Object.IsOn = shown < letters.Count - 1;
        print.Object.IsOn = letter?.Page != null;
        use.Object.IsOn = letter != null && letter == password;
        var isAlone = !(print.Object.IsOn || use.Object.IsOn || copy.Object.IsOn);
        close.Panel().Offset = new Vector2(isAlone ? 0 : 170, ButtonRow);
    }

    void TintHeadings()
    {
        var start = 0;
        foreach (var line in text.Plain.Split('\n'))
        {
            if (line.EndsWith(':'))
                text.Tint(start, line.Length, FormField.Rust);
            start += line.Length + 1;
        }
    }
}
