namespace Corvanta.Games.Castle.BellsGame;

/// <summary>A bell that carries its word on a label, and says it as it rings. Martians are such bells, too.</summary>
sealed class WordBell(Item word, Puppet looks, BellCut cut, LetterColours colours, Vector2 home) : Piece(word, home)
{
    readonly Lettering label = new(colours, cut.Letters, cut.Room);

    /// <summary>Where it is to be heard who belongs together, its label stays blank until then.</summary>
    public bool IsWritten
    {
        set => label.Write(value ? Item.Text : "", taught: "");
    }

    public Actor Paper { get; } = new(looks) { HasShadow = cut.Stands };

    public Beat Play(string motion) => Paper.Play(motion);

    public override Beat Speak()
    {
        Paper.Play("say");
        return label.Read(Item.Audio);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Put("Paper", Paper).Sized(cut.Size);
        Paper.Pin("body").Put("Label", new SpriteRenderer(cut.Label) { Order = 1 }, cut.LabelAt);
        Paper.Pin("body").Put("Word", label, cut.LabelAt);
        label.Order = 2;
        IsWritten = true;
    }
}

/// <summary>How large a kind of bell is, and where its label is: from the pivot of its body.</summary>
/// <param name="Stands">On the ground, with a shadow.</param>
/// <param name="Letters">The size of the word, as long as it fits the room.</param>
sealed record BellCut(float Size, bool Stands, Sprite Label, Vector2 LabelAt, float Letters, Vector2 Room);
