namespace Corvanta.Accounts;

/// <summary>A multiplication that no small child can do, with a pad for whoever has no keyboard at hand.</summary>
sealed class SumBoard
{
    const float Gap = 164;
    const int LongestAnswer = 3;

    readonly Panel board;
    readonly TextRenderer question;
    readonly TextField _answer;
    readonly Button _submit;
    readonly Action<bool> answered;
    int _firstInt;
    int _secondInt;

    /// <param name="answered">Hears whether an answer was right.</param>
    public SumBoard(IPlaced page, Vector2 at, Action<bool> answered)
    {
        this.answered = answered;
        board = page.Put("Sum", new Panel(660, 930), new ReadTogether(), at).Panel();
        question = board.PutText("", new(310, 100), new(-110, 335), letters: 72);
        question.Wraps = false;
        _answer = board.PutField("", new(150, 335), width: 180).Input;
        (_answer.Object.Name, _answer.Limit, _answer.Accepts) = ("Answer", LongestAnswer, char.IsAsciiDigit);
        for (var digit = 1; digit <= 9; digit++)
            PutDigit(digit, place: digit - 1);
        PutKey(Sign.Back, Colour.Plum, place: 9)
            .Clicked.Add(() => _answer.Text = _answer.Text is [.. var rest, _] ? rest : "");
        PutDigit(0, place: 10);
        _submit = PutKey(Sign.Check, Colour.Coral, place: 11);
        _submit.Clicked.Add(Submit);
        _submit.Interactable = false;
        _answer.Changed += text => _submit.Interactable = text != "";
        _answer.Submitted += _ => Submit();
    }

    public void Ask()
    {
        // Whoever has just learned the tables at school knows ten times and eleven times, too.
        (_firstInt, _secondInt) = (Chance.Range(13, 20), Chance.Range(6, 10));
        question.Text = string.Format(
            SoundTable.Named(nameof(GrownUpPopup))["_firstInt, _secondInt"].Text,
            _firstInt,
            _secondInt
        );
        question.PunchScale(.15f, .4f, vibrato: 4);
        _answer.Text = "";
        Listen();
    }

    public void Listen() => _answer.Focus();

    void PutDigit(int digit, int place) =>
        PutKey(StageDoorScenery.Digits[digit], Colour.Teal, place)
            .Clicked.Add(() => _answer.Text += _answer.Text.Length < LongestAnswer ? $"{digit}" : "");

    Button PutKey(Sprite sign, string colour, int place)
    {
        var key = board.PutRoundButton(sign, new((place % 3 - 1) * Gap, 170 - place / 3 * Gap), colour, radius: 68);
        key.IsTyped = true;
        key.Clicked.Add(Listen);
        return key;
    }

    void Submit()
    {
        if (_answer.Text == "")
        {
            _answer.Focus();
            return;
        }
        var isRight = _answer.Text == $"{_firstInt * _secondInt}";
        if (isRight)
            board.Object.AllInChildren<Control>().ForEach(control => control.Interactable = false);
        answered(isRight);
    }
}
