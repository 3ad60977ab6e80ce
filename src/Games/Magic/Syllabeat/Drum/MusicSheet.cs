using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>Words as music: it hangs from above, and has a line for each.</summary>
sealed class MusicSheet : Component
{
    const float BetweenLines = 0.08f;

    // Between the rods.
    const float Height = 2.4f;

    readonly List<List<Syllable>> lines = [];
    StageObject? words;

    /// <summary>The parts of each word that it shows.</summary>
    public IReadOnlyList<IReadOnlyList<Syllable>> Lines => lines;

    /// <summary>Of the parts of a word, in their order.</summary>
    public ColorCode? Colours { get; set; }

    public event Action? Touched;

    /// <summary>It comes down with these words, or is drawn up again.</summary>
    public Beat Hang(bool isDown)
    {
        Sounds.Slide.Play();
        return this.MoveYTo(isDown ? Bandstand.SheetPlace.Y : Bandstand.SheetPlace.Y + 6, 0.7f)
            .Eased(isDown ? Ease.OutBack : Ease.InBack);
    }

    /// <summary>One word large, or several with their pictures.</summary>
    public void Write(params Question[] questions)
    {
        words?.Destroy();
        words = new StageObject("Words", Object);
        lines.Clear();
        if (questions.Length == 1)
            lines.Add(WriteLine(questions[0], size: 1.25f, room: 4.5f, at: new Vector2(0, 0.2f)));
        else
            WriteScore(questions);
    }

    /// <summary>The word flies off to the side with whoever has pushed it.</summary>
    public void LetGo()
    {
        words?.MoveBy(new Vector2(9, 1.5f), 0.5f).Eased(Ease.InQuad);
        words?.TurnBy(-25, 0.5f);
    }

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(Bandstand.Music));
        var touch = Object.Add(new Tappable());
        touch.Tapped.Add(() => this.PunchScale(0.06f, 0.3f));
        touch.Tapped.Add(() => Sounds.Tap.Play());
        touch.Tapped.Add(() => Touched?.Invoke());
    }

    void WriteScore(Question[] questions)
    {
        var step = Height / questions.Length;
        var size = Math.Min(0.7f, (step - BetweenLines) / Syllable.Height);
        foreach (var (row, question) in questions.Index())
        {
            var height = Height / 2 - step * (row + 0.5f);
            var picture = new StageObject("Place", words) { LocalPosition = new Vector3(-1.95f, height, 0) };
            picture.PutPicture(question.Wanted.Image, Math.Min(step, 1) * 0.85f);
            // Its letters are above the middle of the line, and its bars below.
            lines.Add(WriteLine(question, size, room: 3.6f, at: new Vector2(0.55f, height + 0.34f * size)));
        }
    }

    // The parts stand so close that they are read as one word: only the beats take it apart.
    List<Syllable> WriteLine(Question question, float size, float room, Vector2 at)
    {
        var usual = question.Parts.Sum(part => new TextRenderer(part.Text, size).Width);
        size *= Math.Min(1, room / usual);
        var line = question
            .Parts.Select((part, i) => words!.Put(part.Text, new Syllable(part, size, Colours.OfPart(i))))
            .ToList();
        var left = -line.Sum(syllable => syllable.Width) / 2;
        foreach (var syllable in line)
        {
            syllable.Object.LocalPosition = new Vector3(at.X + left + syllable.Width / 2, at.Y, 0);
            left += syllable.Width;
        }
        return line;
    }
}
