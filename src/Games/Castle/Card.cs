namespace Corvanta.Games.Castle;

/// <summary>A piece of paper with a letter, a word or a number on it, or with a picture.</summary>
/// <param name="ink">In place of the lesson's colour.</param>
sealed class Card(Item item, CardCut cut, Rgba? ink, LetterColours colours, Vector2 home) : Piece(item, home)
{
    readonly Lettering letters = new(colours, cut.Letters, cut.Room);
    readonly SpriteRenderer glow = new(cut.Glow) { Enabled = false };

    /// <summary>It draws all eyes on itself.</summary>
    public bool Glows
    {
        set => glow.Enabled = value;
    }

    protected override float Size => cut.Size;

    public override Beat Speak()
    {
        if (Item.Image == null)
            return letters.Read(Item.Audio);
        Pulse();
        return Wait.Seconds(Item.Audio.PlayCurriculum());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Put("Glow", glow);
        Object.Put("Paper", new SpriteRenderer(cut.Paper) { Order = 1 });
        if (Item.Image != null)
        {
            var picture = Object.PutPrint(Item.Image, cut.Room.Y * 1.3f, order: 2);
            picture.Colour = ink ?? picture.Colour;
            return;
        }
        Object.Put("Letters", letters, cut.At);
        letters.Order = 2;
        letters.Write(Item.Text, taught: "");
        if (ink is { } own)
            letters.Colour = own;
    }
}

/// <summary>How a kind of card is cut: its papers, its size while it is free, and where its letters go.</summary>
sealed record CardCut(Sprite Paper, float Size, float Letters, Vector2 Room, Vector2 At = default, Sprite? Glow = null);
