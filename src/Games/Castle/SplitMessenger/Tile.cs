using Item = Corvanta.Dovodizudud.StandardCurriculumData;

namespace Corvanta.Games.Castle.MessengerGame;

/// <summary>A piece of the message: a sound of its word, or a word of its sentence.</summary>
sealed class Tile(Item part, Rgba? colour, LetterColours colours, Vector2 home) : Piece(part, home)
{
    readonly Lettering letters = new(colours, 0.74f, new Vector2(1.02f, 0.76f));

    protected override float Size => Court.TileSize;

    public override Beat Speak() => letters.Read(Item.Audio);

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(new SpriteRenderer(Court.Tile));
        Object.Put("Letters", letters);
        letters.Order = 1;
        letters.Write(Item.Text, taught: "");
        if (colour is { } own)
            letters.Colour = own;
    }
}
