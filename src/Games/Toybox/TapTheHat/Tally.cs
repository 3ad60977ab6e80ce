/*
 * Shows a row of empty places that drops in from above when created; Fill lays a star on one of
 * them, and Leave lifts the row out again and destroys it only once it has gone.
 */
namespace Corvanta.Games.Toybox.TapTheHatGame;

/// <summary>So often somebody is to be caught: a place hangs there for each, and gets a star.</summary>
sealed class Tally(int many) : Component
{
    const float Apart = 1;
    const float AboveTheStage = 2;

    static readonly Vector2 middle = Screen.Spot(420, 96);

    /// <param name="place">The first is 1.</param>
    public void Fill(int place)
    {
        var star = Object.Put("Star", new SpriteRenderer(Treats.Star) { Order = Treats.InFront + 1 }, PlaceOf(place));
        star.Object.LocalScale = default;
        star.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        Particles.Burst(ParticleKind.Sparkles, star.Object.Position.AsVector2());
    }

    public void Leave() => this.MoveYTo(middle.Y + AboveTheStage, 0.5f).Eased(Ease.InBack).Then(Object.Destroy);

    protected override void OnCreated()
    {
        for (var place = 1; place <= many; place++)
            Object.Put("Place", new SpriteRenderer(Treats.Blank) { Order = Treats.InFront }, PlaceOf(place));
        Object.Position = new Vector3(middle + new Vector2(0, AboveTheStage), 0);
        this.MoveYTo(middle.Y, 0.6f).Eased(Ease.OutBack);
    }

    /// <summary>
    /// Centres the row on the object, for places and stars alike, so a star lands on its place.
    /// Three places give x -1, 0 and 1; four give -1.5 to 1.5.
    /// </summary>
    Vector2 PlaceOf(int place) => new((place - (many + 1) / 2f) * Apart, 0);
}
