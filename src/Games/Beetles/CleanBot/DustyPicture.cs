namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>A word's picture with dust in its corners.</summary>
sealed class DustyPicture(Item word, StageObject robot, StageObject bucket) : Hanging(word, robot, bucket)
{
    const float PictureSize = 1.95f;
    const float ShelfSize = 0.46f;
    const float DancingSize = 0.78f;
    const float ScrubbingSize = 1.7f;
    const int InFront = 30;

    public Dust Dust { get; } = new();

    /// <summary>Large enough for a finger, until nothing is left of its dust.</summary>
    public Tween HangUpForScrubbing()
    {
        Keep();
        Role = CueRole.Wanted;
        Dust.Wiped += _ =>
        {
            Cue.Renew();
            Role = Dust.IsGone ? CueRole.Toy : CueRole.Wanted;
        };
        this.ScaleTo(ScrubbingSize, 0.5f);
        return this.MoveTo(TidyRoom.OnLine, 0.5f).Eased(Ease.InOutSine).Then(() => Dust.IsLoose = true);
    }

    /// <summary>Shows its name below itself while it says it.</summary>
    public Beat SayWord()
    {
        var board = Handle
            .Put("Name", new SpriteRenderer(TidyRoom.Name) { Order = InFront }, new Vector2(0, -1.7f))
            .Sized(0.7f);
        var text = new TextRenderer(Means.Text, 0.7f) { Order = InFront + 1, Colour = Colour.Ink };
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
        Object.JumpUp(0.6f, 0.5f);
    }

    protected override IEnumerable<Renderer> Build(StageObject middle)
    {
        yield return middle.Put("Card", new SpriteRenderer(TidyRoom.Card));
        yield return Means.Image != null
            ? middle.PutPicture(Means.Image, PictureSize)
            : middle.Put("Word", new TextRenderer(Means.Text, 0.8f) { Colour = Colour.Ink });
        foreach (var fluff in middle.Put("Dust", Dust).Fluffs)
            yield return fluff;
    }
}
