namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>What a giraffe thinks of while it asks. So a child that has missed the words knows what is sought.</summary>
/// <param name="head">Where the thought comes from, as seen from the cloud.</param>
sealed class Wish(Kind kind, IEnumerable<Sprite> signs, Vector2 head, Action tapped) : Component
{
    const int Order = Treetop.BoxOrder - 3;
    const float PictureSize = 0.72f;

    // Smaller and smaller, from the cloud to the head.
    static readonly (float Share, float Size)[] puffs = [(0.52f, 1), (0.72f, 0.7f), (0.88f, 0.45f)];
    static readonly Vector2[] places = [new(-0.62f, 0.12f), new(0.62f, 0.12f), new(0, -0.26f)];

    public Kind Kind => kind;

    public Story Appear()
    {
        yield return this.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
    }

    public Story Go()
    {
        yield return this.ScaleTo(0, 0.2f).Eased(Ease.InBack);
        Object.Destroy();
    }

    protected override void OnCreated()
    {
        foreach (var (share, size) in puffs)
            Object.Put("Puff", new SpriteRenderer(Treetop.Puff) { Order = Order }, head * share).Sized(size);
        Object.Put("Cloud", new SpriteRenderer(Treetop.Thought) { Order = Order });
        var pictures = signs.ToList();
        foreach (var (picture, place) in pictures.Zip(places))
            new StageObject("Sign", Object) { LocalPosition = new Vector3(place, 0) }.PutPrint(
                picture,
                PictureSize,
                Order + 1
            );
        if (pictures.Count == 0)
            Object.Put("Name", new TextRenderer(kind.Name, 0.32f) { Order = Order + 1, Colour = Colour.Ink });
        Object.Add(new Toy(tapped));
        Object.LocalScale = new Vector3(0, 0, 1);
    }
}
