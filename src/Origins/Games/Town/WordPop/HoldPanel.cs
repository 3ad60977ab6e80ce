namespace Corvanta.Games.Town.WordPop;

/// <summary>
/// A word above and three answers below. The answers sleep until the word is held, and the right one only counts as long as
/// both are.
/// </summary>
/// <param name="type">One of <see cref="GameConstantsRevoVer"/>: how it is asked and answered.</param>
sealed class HoldPanel(int side, WordPair question, int type) : Board(side)
{
    const float UntilOpen = 0.2f;
    const float UntilJudged = 0.2f;
    const float UntilWrongPopsUp = 0.7f;

    readonly HoldButton target = new(Boards.Target, side == 0 ? Key.Digit1 : Key.Digit7);
    List<AnswerBox> boxes = [];
    Routine? opening;
    Routine? choosing;
    bool isOpen;
    bool isRight;

    public WordPair Question => question;

    /// <summary>One of the answers was chosen: is it right?</summary>
    public Action<HoldPanel, bool>? Chosen { get; set; }

    /// <summary>As the game counts them: once for each try, however quickly the child taps.</summary>
    public int Misses { get; set; }

    /// <summary>An answer was pressed that still sleeps.</summary>
    public Action? Early { get; set; }

    public override bool IsHeld => isRight;

    public override HoldButton? Next =>
        !isOpen ? target
        : IsHeld ? null
        : Right;

    public AnswerBox Right => boxes.Find(box => box.Means == question.Wanted)!;

    protected override IEnumerable<HoldButton> Buttons => [target, .. boxes];

    bool IsHeardOnly => type is GameConstantsRevoVer.AUDIO_TO_PIC or GameConstantsRevoVer.AUDIO_TO_WORD;

    bool IsAnsweredInLetters => type is GameConstantsRevoVer.PIC_TO_WORD or GameConstantsRevoVer.AUDIO_TO_WORD;

    public override void ShowRoles()
    {
        base.ShowRoles();
        foreach (var box in boxes.Where(box => isOpen && !IsHeld && box != Right))
            box.Role = CueRole.Wrong;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Put("Target", target, new(0, 0.9f));
        if (IsHeardOnly)
            target.Object.Put("Ear", new SpriteRenderer(Boards.Ear) { Order = 5 });
        else
            Boards.Show(target.Object, question.Wanted, !IsAnsweredInLetters, Boards.RoomOnTarget);
        target.Pressed = Open;
        target.PressedAgain = Sound;
        target.Lifted = Close;
        boxes = [.. question.Answers(others: 2).Select(PutBox)];
        // The longest sets the size for all.
        var words = boxes.Select(box => box.Letters).OfType<TextRenderer>().ToList();
        var size = words.Select(word => word.Size).DefaultIfEmpty().Min();
        words.ForEach(word => word.AutoSize = (size, size));
        ShowHelp();
    }

    AnswerBox PutBox(Item word, int number)
    {
        var box = Object.Put(
            "Answer",
            new AnswerBox(word, IsAnsweredInLetters, KeyOf(number + 1)),
            new(2.47f * (number - 1), -0.87f)
        );
        box.Pressed = () => Choose(box);
        box.PressedAgain = () => word.Audio.PlayAside();
        box.Lifted = () => LetGo(box);
        return box;
    }

    void Sound()
    {
        if (IsHeardOnly)
            question.Wanted.Audio.PlayCurriculum();
    }

    void Open()
    {
        Sound();
        opening = StartRoutine(Opening());

        Story Opening()
        {
            yield return Wait.Seconds(UntilOpen);
            isOpen = true;
            ShowHelp();
            PopSounds.HoldOn.Play();
            foreach (var box in boxes)
                box.PunchScale(0.07f, 0.5f, vibrato: 4);
            Changed?.Invoke();
        }
    }

    void Close()
    {
        opening?.Stop();
        (isOpen ? PopSounds.HoldOff : PopSounds.OnlyTapped).Play();
        isOpen = false;
        boxes.ForEach(box => box.Lift());
        ShowHelp();
        Changed?.Invoke();
    }

    void Choose(AnswerBox chosen)
    {
        if (!isOpen)
        {
            // First things first.
            PopSounds.OnlyTapped.Play();
            target.PunchScale(0.1f, 0.6f, vibrato: 4);
            chosen.Lift();
            Early?.Invoke();
            return;
        }
        if (isRight)
        {
            // What is solved stays solved, whatever else is tried.
            chosen.Means.Audio.PlayAside();
            chosen.Lift();
            return;
        }
        foreach (var box in boxes.Where(box => box != chosen))
            box.Lift();
        choosing?.Stop();
        choosing = StartRoutine(chosen == Right ? Accept() : Refuse(chosen));
    }

    Story Accept()
    {
        yield return Wait.Seconds(UntilJudged);
        isRight = true;
        PopSounds.Match.Play();
        ShowHelp();
        if (IsHeardOnly && IsAnsweredInLetters)
        {
            target.Object.Child("Ear")?.Destroy();
            Boards.Show(target.Object, question.Wanted, isWritten: false, Boards.RoomOnTarget);
        }
        Chosen?.Invoke(this, true);
        Changed?.Invoke();
    }

    Story Refuse(AnswerBox chosen)
    {
        PopSounds.AnotherBox.Play();
        chosen.PunchTurn(5, 0.5f, vibrato: 5);
        chosen.Means.Audio.PlayAside();
        Chosen?.Invoke(this, false);
        ShowHelp();
        yield return Wait.Seconds(UntilWrongPopsUp);
        chosen.Lift();
    }

    void LetGo(AnswerBox box)
    {
        if (box != Right)
            return;
        choosing?.Stop();
        if (isRight)
            PopSounds.HoldOff.Play();
        isRight = false;
        Changed?.Invoke();
    }

    void ShowHelp()
    {
        boxes.ForEach(box => box.IsAsleep = !isOpen);
        foreach (IChoice box in boxes)
            box.Show(
                !isOpen || isRight ? Help.None
                : box == Right ? (Misses >= 2 ? Help.PointOut : Help.None)
                : Misses >= 3 ? Help.StepBack
                : Help.None
            );
    }
}
