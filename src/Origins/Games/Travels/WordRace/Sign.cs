namespace Corvanta.Games.Travels.WordRace;

/// <summary>The word that the child's racer carries. In a gate it is folded away.</summary>
/// <param name="tapped">The child wants to hear it.</param>
sealed class Sign(Road road, Action tapped) : Component
{
    const float LetterSize = 0.88f;

    // Room for the tails of g and p.
    static readonly Vector2 line = new(0, 0.06f);

    readonly TextRenderer text = new("", LetterSize) { Order = 1 };
    StageObject? meaning;
    bool isWanted;
    bool isUp;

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
        isWanted = true;
    }

    public void Fold() => isWanted = false;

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
        Object.Put("Word", text, line);
        Object.Add(new Steering(road) { Call = tapped + PointOut });
        Object.LocalScale = default;
    }

    protected override void Update()
    {
        var fits = isWanted && road.Gate?.IsNarrowAt(road.Rider.Position.Y) != true;
        if (fits == isUp)
            return;
        isUp = fits;
        this.ScaleTo(isUp ? 1 : 0, isUp ? 0.4f : 0.2f).Eased(isUp ? Ease.OutBack : Ease.InBack);
    }
}
