namespace Corvanta.Stage;

/// <summary>A place to write, in the <see cref="Panel"/> of its object. It brings its lettering, caret and highlight.</summary>
/// <param name="size">Of its letters.</param>
public sealed partial class TextField(float size) : Control
{
    const float SecondsInBlink = 1.06f;
    const char Dot = '•';

    readonly Draft draft = new();
    Panel? window;
    double movedAt;

    /// <summary>After every change of its text.</summary>
    public event Action<string>? Changed;

    /// <summary>Enter was struck. Unless a listener gives the focus to it or another, it then goes to the next control.</summary>
    public event Action<string>? Submitted;

    /// <summary>It lost the focus, however that came about.</summary>
    public event Action<string>? EditEnded;

    /// <summary>Setting another raises <see cref="Changed"/>.</summary>
    public string Text
    {
        get => draft.Text;
        set
        {
            var before = draft.Text;
            SetQuietly(value);
            if (draft.Text != before)
                Guard.Raise(Changed, draft.Text, this);
        }
    }

    public string Selection => draft.Selection;

    /// <summary>The most characters that it holds.</summary>
    public int Limit { get; set; } = 1000;

    /// <summary>With this, other characters are dropped: <c>Accepts = char.IsAsciiDigit</c>.</summary>
    public Func<char, bool>? Accepts { get; set; }

    /// <summary>It shows dots, and nothing can be copied from it.</summary>
    public bool IsSecret
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>Its lines wrap, and Enter begins a new one.</summary>
    public bool IsMultiline { get; init; }

    /// <summary>Kept free inside its panel.</summary>
    public Borders Padding { get; init; }

    public TextRenderer Lettering { get; } = new("", size) { Face = Typeface.Regular, HasTags = false };

    /// <summary>Shown while it is empty.</summary>
    public TextRenderer Placeholder { get; } = new("", size) { Face = Typeface.Regular, HasEllipsis = true };

    public Image Caret { get; } = new() { Colour = Rgba.Black, Catches = false };

    /// <summary>Behind what is selected.</summary>
    public Rgba SelectionColour { get; set; } = new(0.5f, 0.5f, 0.5f, 0.5f);

    private protected override bool ShowsFocus => HasFocus;

    /// <summary>Without <see cref="Changed"/>.</summary>
    public void SetQuietly(string text)
    {
        if (text == draft.Text)
            return;
        draft.Reset("");
        draft.Replace(Cleaned(text), Limit);
        Show();
    }

    internal override void Enter()
    {
        Focus();
        if (HasFocus && !IsMultiline)
            draft.SelectAll();
        Show();
    }

    internal override void OnAttached()
    {
        window = this.Put("Window", Panel.Whole(Padding), new Clipping()).Panel();
        // The caret at either end is seen whole.
        window.Put("Placeholder", Panel.Whole(new Borders(CaretWidth, 0, CaretWidth, 0)), Placeholder);
        window
            .Put("Lettering", Panel.Whole(new Borders(CaretWidth, 0, CaretWidth, 0)), new Highlight(this))
            .Object.Add(Lettering);
        Lettering.Put("Caret", new Panel(CaretWidth * 0.8f, Lettering.Size * 1.15f), Caret);
        foreach (var text in (TextRenderer[])[Placeholder, Lettering])
            (text.Align, text.Level, text.Wraps) = (Align.Left, IsMultiline ? Level.Top : Level.Middle, IsMultiline);
        Show();
    }

    protected override void Update()
    {
        base.Update();
        if (!HasFocus)
            return;
        FollowDrag();
        Caret.Colour = Caret.Colour with { A = (Clock.UnscaledTime - movedAt) / SecondsInBlink % 1 < 0.6 ? 1 : 0 };
    }

    private protected override void OnFocusChanged()
    {
        draft.MoveTo(Text.Length);
        // Nobody can mend what they cannot read: a secret that is asked for again is typed anew.
        if (HasFocus && IsSecret && IsMarked)
            draft.SelectAll();
        if (!HasFocus && !IsDestroyed)
            Guard.Raise(EditEnded, Text, this);
    }

    private protected override void Show()
    {
        if (window == null || IsDestroyed)
            return;
        // The blank gives the caret a place after the last character.
        Lettering.Text = (IsSecret ? new string(Dot, Text.Length) : Text) + ' ';
        Placeholder.Enabled = Text == "";
        Caret.Enabled = HasFocus && draft.Start == draft.End;
        var next = Lettering.Characters[draft.Caret].Box;
        Caret.Object.LocalPosition = new Vector3(next.Min.X, next.Centre.Y, 0);
        KeepInSight(HasFocus ? next : Lettering.Characters[0].Box);
        movedAt = Clock.UnscaledTime;
        base.Show();
    }

    float CaretWidth => Lettering.Size / 9;

    void KeepInSight(Box place)
    {
        var (panel, last) = (Lettering.Panel(), Lettering.Characters[^1].Box.Min);
        var (box, offset) = (panel.Box, panel.Offset);
        if (IsMultiline)
            offset.Y = Within(
                offset.Y,
                box.Min.Y - place.Min.Y,
                Math.Min(box.Max.Y - place.Max.Y, Math.Max(0, box.Min.Y - last.Y))
            );
        else
            offset.X = -Within(
                -offset.X,
                place.Min.X - box.Max.X,
                Math.Min(place.Min.X - box.Min.X, Math.Max(0, last.X - box.Max.X))
            );
        panel.Offset = offset;

        static float Within(float value, float least, float most) => Math.Min(Math.Max(value, least), most);
    }

    string Cleaned(string text) =>
        string.Concat(
            text.ReplaceLineEndings("\n")
                .Where(each =>
                    (!char.IsControl(each) || (each == '\n' && IsMultiline)) && Accepts?.Invoke(each) != false
                )
        );

    sealed class Highlight(TextField owner) : Renderer
    {
        public override Box LocalBounds => default;

        protected internal override void Draw(Batch batch)
        {
            foreach (var character in owner.Lettering.Characters[owner.draft.Start..owner.draft.End])
                batch.Fill(character.Box, Object.LocalToPlane, owner.SelectionColour);
        }
    }
}
