namespace Corvanta.Games.Travels.WordRace;

/// <summary>The word that the child's racer carries. It folds away before a gate.</summary>
/// <param name="tapped">The child wants to hear it.</param>
sealed class Sign(Road road, Action tapped) : Component
{
    const float LetterSize = 0.95f;
    const float BeforeGate = 1.9f;

    readonly TextRenderer text = new("", LetterSize) { Order = 1 };
    StageObject? meaning;
    bool isShown;

    /// <summary>What the word means looks over it.</summary>
    public void Show(Item word)
    {
        Show(word.Text);
        meaning = new StageObject("Meaning", Object) { LocalPosition = new Vector3(0, 1.35f, 0) };
        meaning.PutPicture(word.Image, 1.6f, order: 2);
    }

    public void Show(string word)
    {
        meaning?.Destroy();
        meaning = null;
        text.Text = word;
        Light(0, 0);
        text.Size = LetterSize;
        text.Size *= Math.Min(1, RaceParts.SignRoom / text.Width);
        isShown = true;
        this.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
    }

    public void Fold()
    {
        isShown = false;
        this.ScaleTo(0, 0.2f).Eased(Ease.InBack);
    }

    /// <summary>So many of its letters stand out, and no others.</summary>
    public void Light(int start, int length)
    {
        text.Tint(0, text.Plain.Length, null);
        text.Tint(start, Math.Clamp(text.Plain.Length - start, 0, length), Colour.Coral);
    }

    public void PointOut() => this.PunchScale(0.2f, 0.6f, vibrato: 4);

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = Course.Sign });
        Object.Put("Board", new SpriteRenderer(RaceParts.Sign));
        Object.Put("Word", text);
        Object.Add(new Toy(tapped));
        Object.LocalScale = default;
    }

    protected override void Update()
    {
        if (isShown && road.Gap < BeforeGate)
            Fold();
    }
}
