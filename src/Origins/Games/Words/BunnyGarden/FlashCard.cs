using Sounds = Corvanta.Games.Words.BunnyGarden.OriginAudioDataDaderIravi;

namespace Corvanta.Games.Words.BunnyGarden;

/// <summary>The word that a bunny has shot: its picture, and its letters in the pieces in which it is said.</summary>
sealed class FlashCard(Item word) : InteractableObject
{
    const float PictureSize = 2.5f;
    const float LetterSize = 1.42f;
    const float Room = 3.5f;

    static readonly Vector3 picture = new(0, 0.76f, 0);
    static readonly Vector2 letters = new(0, -1.4f);

    readonly List<TextRenderer> pieces = [];
    bool isSwept;

    public Item Word => word;

    /// <summary>A finger slides along the word itself.</summary>
    public Action<Vector2>? Swept { get; set; }

    /// <summary>Where each piece ends, from the card's middle.</summary>
    public IReadOnlyList<float> Ends => [.. pieces.Select(piece => piece.Object.LocalPosition.X + piece.Width / 2)];

    /// <summary>The piece is lit, and heard.</summary>
    public Beat Read(int piece)
    {
        var shown = pieces[piece];
        shown.Colour = Colour.Coral;
        shown.PunchScale(0.25f, 0.5f, vibrato: 4);
        return word.Phonemes[piece].Audio.PlayInTurn();
    }

    public Beat ReadWhole()
    {
        this.PunchScale(0.08f, 0.8f, vibrato: 3);
        return Wait.Seconds(Math.Max(0.8f, word.Audio.PlayCurriculum() + 0.2f));
    }

    public override void OnDrag(Pointer pointer)
    {
        base.OnDrag(pointer);
        isSwept = Swept != null;
        Swept?.Invoke(Input.InWorld);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SortingGroup { Order = 30 });
        Object.Add(new SpriteRenderer(BurrowScenery.Card));
        Object.Add(new BoxCollider { Size = new(4.4f, 5.4f) });
        if (word.Image != null)
            new StageObject("Picture", Object) { LocalPosition = picture }.PutPicture(
                word.Image,
                PictureSize,
                order: 2
            );
        Write();
    }

    protected override void OnStartPointerDown()
    {
        Sounds.Unfolds.Play();
        isSwept = false;
    }

    // Whoever sweeps along it hears its pieces, and not first a bit of the whole word.
    protected override void OnPointerUpComplete()
    {
        if (!Draggable && !isSwept)
            word.Audio.PlayAside();
    }

    void Write()
    {
        var texts = word.Phonemes.Count > 0 ? word.Phonemes.Select(piece => piece.Text) : [word.Text];
        var size = LetterSize * Math.Min(1, Room / new TextRenderer(word.Text, LetterSize).Width);
        var line = texts.Select(text => new TextRenderer(text, size) { Order = 2 }).ToList();
        var x = letters.X - line.Sum(piece => piece.Width) / 2;
        foreach (var piece in line)
        {
            pieces.Add(Object.Put(piece.Text, piece, letters with { X = x + piece.Width / 2 }));
            x += piece.Width;
        }
    }
}
