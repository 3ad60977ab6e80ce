namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>A mirror ball comes down, and its spots of light wander through the room.</summary>
sealed class LightShow : Component
{
    /// <summary>In front of the dark.</summary>
    public const int Order = 110;

    const int Spots = 14;
    const float BallHeight = 3.4f;

    static readonly string[] colours = [Colour.Marigold, Colour.Rose, Colour.Egg, Colour.Cream, Colour.Lilac];

    public Tween Begin()
    {
        for (var i = 0; i < Spots; i++)
        {
            var spot = Object.Put(
                "Spot",
                new SpriteRenderer(TidyRoom.Spot) { Order = Order, Colour = colours[i % colours.Length] }
            );
            spot.Object.LocalScale = new Vector3(Chance.Range(0.7f, 1.5f));
            Wander(spot.Object, i * 360f / Spots);
        }
        var ball = Object.Put("Ball", new SpriteRenderer(TidyRoom.Ball) { Order = Order }, new Vector2(0, BallHeight));
        return ball.MoveYTo(0, 0.9f, local: true).Eased(Ease.OutBack);
    }

    static void Wander(StageObject spot, float angle) =>
        Tween.Over(spot, 9, share => spot.LocalPosition = Place(angle + 360 * share)).Eased(Ease.Linear).Forever();

    static Vector3 Place(float angle) =>
        new(
            Angles.Direction(angle) * new Vector2(7.4f, 3.4f) * (0.75f + 0.25f * MathF.Sin(angle / 20))
                - new Vector2(1.6f, 4.6f),
            0
        );
}
