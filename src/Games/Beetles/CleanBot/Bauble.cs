namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>A number for the tree.</summary>
sealed class Bauble(Item number, StageObject elf, Sprite paper) : Hanging(number, elf)
{
    const float SizeInBag = 0.3f;
    const float SizeOnTree = 0.5f;

    /// <summary>Hops into the bag, out of sight.</summary>
    public Tween HideIn(Vector2 bag)
    {
        Keep();
        Object.ScaleTo(SizeInBag, 0.6f);
        return Object.JumpTo(bag, 2, 0.6f).Then(() => Object.IsOn = false);
    }

    /// <summary>Out of the bag, in a high bow.</summary>
    public Tween FlyToTree(Vector2 place)
    {
        var peg = place + SizeOnTree * (Object.Position.AsVector2() - Middle) / Object.LocalScale.Y;
        Object.IsOn = true;
        Object.ScaleTo(SizeOnTree, 0.8f);
        Object.TurnBy(-360, 0.8f);
        return Object.JumpTo(peg, 2.2f, 0.8f).Then(() => this.PunchTurn(16, 0.8f, vibrato: 4));
    }

    protected override IEnumerable<Renderer> Build(StageObject middle)
    {
        yield return middle.Put("Paper", new SpriteRenderer(paper));
        yield return middle.Put(
            "Number",
            new TextRenderer(Means.Text, Means.Text.Length > 1 ? 0.95f : 1.2f)
            {
                Align = Align.Centre,
                Level = Level.Middle,
                Colour = Colour.Ink,
            }
        );
    }
}
