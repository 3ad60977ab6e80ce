namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>A word's picture with dust in its corners.</summary>
sealed class DustyPicture(Item word, StageObject robot) : Hanging(word, robot)
{
    const float PictureSize = 1.95f;
    const float ShelfSize = 0.46f;
    const float DancingSize = 0.78f;
    const int InFront = 30;

    readonly SpriteRenderer dust = new(TidyRoom.Dust);

    /// <summary>The dust flies off.</summary>
    public override void Keep()
    {
        base.Keep();
        dust.ScaleTo(0, 0.9f).Eased(Ease.InBack);
    }

    /// <summary>Shows its name below itself while it says it.</summary>
    public Beat SayWord()
    {
        var board = Handle.Put("Name", new SpriteRenderer(TidyRoom.Name) { Order = InFront }, new Vector2(0, -1.75f));
        var text = new TextRenderer(Means.Text, 0.7f)
        {
            Order = InFront + 1,
            Align = Align.Centre,
            Level = Level.Middle,
            Colour = Colour.Ink,
        };
        board.Object.Put("Text", text);
        return board
            .DoAudioHighlight(Means.Audio, text, Colour.Teal, Colour.Cream)
            .Then(board.ScaleYTo(0, 0.2f).Then(board.Object.Destroy));
    }

    public Tween StandOn(Vector2 shelf)
    {
        Object.ScaleTo(ShelfSize, 0.7f);
        return Object.JumpTo(shelf, 1.4f, 0.7f).Then(() => Raise(0));
    }

    /// <summary>Down from the shelf, and larger again.</summary>
    public Tween JoinDance(Vector2 place, int order)
    {
        Raise(order);
        Object.ScaleTo(DancingSize, 0.6f);
        return Object.JumpTo(place, 1.4f, 0.6f);
    }

    public void Hop()
    {
        Object.JumpTo(Object.Position, 0.6f, 0.5f);
    }

    protected override IEnumerable<Renderer> Build(StageObject middle)
    {
        yield return middle.Put("Card", new SpriteRenderer(TidyRoom.Card));
        yield return Means.Image != null
            ? middle.PutPicture(Means.Image, PictureSize)
            : middle.Put(
                "Word",
                new TextRenderer(Means.Text, 0.8f)
                {
                    Align = Align.Centre,
                    Level = Level.Middle,
                    Colour = Colour.Ink,
                }
            );
        yield return middle.Put("Dust", dust);
    }
}
