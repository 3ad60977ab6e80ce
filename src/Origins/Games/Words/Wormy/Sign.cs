using static Corvanta.Games.Words.Wormy.OriginAudioDataWormy;

namespace Corvanta.Games.Words.Wormy;

/// <summary>Shows what is to be spelt, and how far the worm has come. Touched, it reads that out.</summary>
sealed class Sign : InteractableObject
{
    const int Order = 8;
    const float LetterSize = 1.15f;
    const float Room = 3.1f;

    static readonly Rgba waiting = "#A68C69";
    static readonly Vector2 pictureAt = Screen.Spot(960 - 210, 600);
    static readonly Vector2 wordAt = Screen.Spot(960 + 92, 600);

    readonly List<TextRenderer> letters = [];
    readonly Springy spring = new();
    StageObject? picture;
    Item? word;
    Routine? reading;

    /// <summary>Where the letter at this place belongs.</summary>
    public Vector2 PlaceOf(int letter) => letters[letter].Object.Position.AsVector2();

    public Vector2 PicturePlace => Object.Position.AsVector2() + pictureAt;

    /// <summary>Of a word nobody has begun to spell.</summary>
    public void Show(Item shown)
    {
        Clear();
        word = shown;
        PictureUnfolds.Play();
        picture = new StageObject("Picture", Object) { LocalPosition = new Vector3(pictureAt, 0) };
        if (shown.Image != null)
            picture.PutPicture(shown.Image, 1.25f, Order + 2);
        picture.LocalScale = new Vector3(0.01f);
        picture.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        Write(shown.Text);
    }

    /// <summary>The letter has flown in.</summary>
    public void Fill(int letter)
    {
        LetterArrives.Play();
        letters[letter].Colour = Pavement.Pink;
        letters[letter].PunchScale(0.35f, 0.5f, vibrato: 6);
    }

    /// <summary>Lets the next letter call for attention, and marks it until it comes.</summary>
    public void Point(int letter)
    {
        letters[letter].Colour = Colour.Ink;
        letters[letter].PunchScale(0.25f, 0.9f, vibrato: 5);
    }

    /// <summary>Each of its sounds, with the letters that make it, and then the whole word.</summary>
    public Beat Read() => reading is { IsRunning: true } ? reading : reading = StartRoutine(Reading());

    /// <summary>Something else is to be heard.</summary>
    public void FallSilent() => reading?.Stop();

    public Beat Finishes() => Wait.While(() => reading is { IsRunning: true });

    public void Clear()
    {
        FallSilent();
        letters.ForEach(letter => letter.Object.Destroy());
        letters.Clear();
        picture?.Destroy();
        (picture, word) = (null, null);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(Pavement.Sign) { Order = Order });
        Object.Add(new BoxCollider { Size = new(5.4f, 1.9f) });
        Object.Add(spring);
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge(30);
        SignTouched.Play();
        if (word != null && !Ducking.IsAnyoneHeard() && Guide.MayAnswer)
            Read();
    }

    void Write(string text)
    {
        var size = LetterSize * Math.Min(1, Room / new TextRenderer(text, LetterSize).Width);
        var line = new TextRenderer(text, size);
        var x = wordAt.X - line.Width / 2;
        foreach (var letter in text)
        {
            var piece = new TextRenderer($"{letter}", size) { Order = Order + 2, Colour = waiting };
            letters.Add(Object.Put($"{letter}", piece, new Vector2(x + piece.Width / 2, wordAt.Y)));
            x += piece.Width;
        }
    }

    Story Reading()
    {
        var read = 0;
        foreach (var piece in word!.Phonemes)
        {
            foreach (var letter in letters.Skip(read).Take(piece.Text.Length))
                letter.NudgeBy(new Vector2(0, 0.18f), 0.12f).Eased(Ease.OutQuad).ThereAndBack();
            read += piece.Text.Length;
            yield return piece.Audio.PlayInTurn();
        }
        picture?.PunchScale(0.3f, 0.8f, vibrato: 5);
        yield return Wait.Seconds(word.Audio.PlayCurriculum() + 0.2f);
    }
}
