using static Corvanta.Games.Words.MyReved.BookParts;

namespace Corvanta.Games.Words.MyReved;

/// <summary>One page of the open book, with a sentence and its picture. It turns around the binding.</summary>
/// <param name="side">-1 on the left, 1 on the right.</param>
sealed class Leaf(int side, int design) : InteractableObject
{
    const float PictureSize = 2.1f;
    const float AllOfPage = 1.08f;

    /// <summary>Of a sentence beside its picture, and of one that has a page of its own.</summary>
    public const float TextSize = 0.66f;
    public const float LargeTextSize = 0.86f;
    const float SmallTextSize = 0.62f;
    const int Lines = 3;
    const int LinesOfSmall = 4;

    static readonly float middle = PageWidth / 2 / Screen.PixelsPerUnit;
    static readonly Vector2 upper = new(0, 0.96f);
    static readonly Vector2 lower = new(0, -0.85f);

    readonly SortingGroup group = new();
    SpriteRenderer? frame;
    Item? word;

    public int Side => side;

    /// <summary>Which question is asked here; none on a page that only shows something.</summary>
    public Question? Question { get; private set; }

    public Sentence? Sentence { get; private set; }

    /// <summary>So often something else was tried here.</summary>
    public int Misses { get; set; }

    /// <summary>Where what is missing belongs.</summary>
    public StageObject Gap => frame?.Object ?? Sentence!.Subject.Object;

    public int Order
    {
        set => group.Order = value;
    }

    /// <summary>How much of it is seen while it turns, from 0 to 1.</summary>
    public float Breadth
    {
        set => (Object.LocalScale, Object.IsOn) = (new Vector3(Math.Max(0.01f, value), 1, 1), value > 0);
    }

    /// <summary>The picture is there, and its word is missing in the sentence.</summary>
    public Leaf AskForWord(Question question, string text, int gap)
    {
        Question = question;
        PutPicture(upper, question.Wanted);
        var words = text.Split(' ').ToList();
        Write(text, question.Wanted, [words.FindIndex(word => IsSame(word, question.Wanted))], gap, new(0, -1.36f));
        Sentence!.Subject.Open();
        return this;
    }

    /// <summary>The sentence is there, and its picture is missing.</summary>
    public Leaf AskForPicture(Question question, string text)
    {
        Question = question;
        Write(text, question.Wanted, [], 0, new(0, 1.5f));
        PutPicture(lower, null);
        frame = Object.Put("Missing picture", new SpriteRenderer(PictureGap) { Order = 3 }, At(lower));
        frame.Object.EnsureCollider();
        return this;
    }

    public Leaf ShowPicture(Item word)
    {
        PutPicture(default, word, AllOfPage);
        Panel.EnsureCollider();
        return this;
    }

    public void WriteEnd() => Object.Put("End", new TextRenderer("The End", LargeTextSize) { Order = 2 }, At(default));

    /// <summary>Where its picture is.</summary>
    public StageObject Panel => Object.Child("Panel")!;

    /// <summary>Another picture on a page that only shows one.</summary>
    public void Swap(Item shown)
    {
        Object.Child("Picture")?.Destroy();
        PutItem(default, shown, PictureSize * AllOfPage);
    }

    /// <summary>All of its words are there until the wind comes. Gaps that need too much room make them all smaller.</summary>
    /// <param name="gap">Their width, if not as wide as they need.</param>
    public Leaf ShowSentence(Question question, string text, IReadOnlyCollection<int> loose, int? gap = null)
    {
        Question = question;
        var words = text.TrimEnd('.').Split(' ');
        WriteIn(LargeTextSize, Lines);
        if (gap == null && !Sentence!.Fits)
        {
            Sentence.Object.Destroy();
            WriteIn(SmallTextSize, LinesOfSmall);
        }
        return this;

        void WriteIn(float size, int lines)
        {
            var width = gap ?? GameMyReved.WidestOf(loose.Select(place => words[place]), size);
            Write(text, question.Wanted, loose, width, default, size, lines);
        }
    }

    /// <summary>What is missing has been found: it belongs to the page from now on.</summary>
    public void Complete(Card? found = null)
    {
        if (frame == null)
            Sentence!.Subject.Fill();
        else
        {
            frame.Enabled = false;
            PutItem(lower, Question!.Wanted, PictureSize);
        }
        found.OrNone()?.Object.Destroy();
    }

    /// <summary>The given part, which tells what is missing, draws the eye.</summary>
    public void GiveHint() =>
        (frame == null ? Object.Child("Picture") ?? Sentence?.Subject.Object : Sentence!.Subject.Object)?.PunchScale(
            0.2f,
            0.9f,
            vibrato: 4
        );

    /// <summary>The gap calls.</summary>
    public void Pulse()
    {
        RevedSounds.scale_updown.Play();
        Gap.PunchScale(0.14f, 0.9f, vibrato: 3);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(group);
        Object.Add(new SpriteRenderer(side < 0 ? LeftPage : RightPage));
        Object.Add(new BoxCollider(2 * middle, PageHeight / Screen.PixelsPerUnit) { Offset = new(side * middle, 0) });
    }

    protected override void OnStartPointerDown()
    {
        RevedSounds.play_button_tap.Play();
        word?.Audio.PlayAside();
        GiveHint();
    }

    static bool IsSame(string word, Item wanted) =>
        word.TrimEnd('.').Equals(wanted.Text, StringComparison.OrdinalIgnoreCase);

    Vector2 At(Vector2 place) => place + new Vector2(side * middle, 0);

    void PutPicture(Vector2 place, Item? shown, float scale = 1)
    {
        Object.Put("Panel", new SpriteRenderer(Grounds[design % Grounds.Count]) { Order = 1 }, At(place)).Sized(scale);
        if (shown != null)
            PutItem(place, shown, PictureSize * scale);
    }

    void PutItem(Vector2 place, Item shown, float size)
    {
        word = shown;
        Object.Put("Picture", new SortingGroup { Order = 2 }, At(place)).Object.PutItem(shown, size);
    }

    void Write(
        string text,
        Item subject,
        IReadOnlyCollection<int> loose,
        int gap,
        Vector2 place,
        float size = TextSize,
        int lines = Lines
    ) => Sentence = Object.Put("Sentence", new Sentence(text, subject, loose, gap, size, lines), At(place));
}
