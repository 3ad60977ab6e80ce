namespace Corvanta.Stage.Tests;

/// <summary>A plain square of paper, two units wide.</summary>
sealed class Card : Renderer
{
    public override Box LocalBounds => new Box().Grown(1);

    /// <summary>A card that can be touched.</summary>
    public static StageObject At(string name, float x = 0, float y = 0, StageObject? parent = null)
    {
        var card = new StageObject(name, parent) { LocalPosition = new Vector3(x, y, 0) };
        card.Add(new Card());
        card.Add(new BoxCollider(2, 2));
        return card;
    }

    protected internal override void Draw(Batch batch) => batch.Fill(LocalBounds, Object.LocalToPlane, Colour);
}
