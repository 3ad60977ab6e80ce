/*
 * Builds a small rainy scene and keeps it moving by unscaled time. OnCreated puts the pieces on
 * stage once, and Hang notes the drops and clouds with their resting places. LateUpdate then works
 * out their positions afresh from those places and the clock, so nothing drifts. The cups get
 * their place from the actors' shoulders through Hold. Pellix is open to the owner, which can lend
 * it a voice.
 */
using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Screens;

namespace Corvanta.Managers.Network;

/// <summary>Pellix and a bot call each other in the rain, but their string has snapped. It plays during a pause too.</summary>
sealed class BrokenTelephone : Component
{
    readonly List<(StageObject Piece, Vector2 Home)> hanging = [];
    readonly Actor bot = new(Bots.Front) { Unscaled = true, Gaze = new(.9f, -.3f) };
    readonly SpriteRenderer botsCup = new(OfflineScenery.LeftPhone);
    readonly SpriteRenderer pellixCup = new(OfflineScenery.RightPhone);

    public static Asset[] Needs => [OfflineScenery.Sheet, Bots.Front, Look.Cast.Pellix.Front];

    public Actor Pellix { get; } = new(Look.Cast.Pellix.Front) { Unscaled = true, Gaze = new(-1, -.3f) };

    protected override void OnCreated()
    {
        Object.LocalScale = new Vector3(Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        Object.Put("Town", new SpriteRenderer(OfflineScenery.Town), Screen.Spot(0, 0));
        foreach (var (x, y, size, isTeal) in OfflineScreen.Drops)
            Hang(isTeal ? OfflineScenery.TealDrop : OfflineScenery.GreyDrop, x, y, size / 1.35f);
        foreach (var (x, y, size) in OfflineScreen.Clouds)
            Hang(OfflineScenery.Cloud, x, y, size / 1.3f);
        Object.Put("Bot", bot, Screen.Spot(300, 722)).Wear("marigold sailor").Play(OfflineScenery.Call);
        bot.Object.LocalScale = new Vector3(1.5f, 1.5f, 1);
        Object.Put("Pellix", Pellix, Screen.Spot(1630, 672)).Play(OfflineScenery.Listen);
        Object.Put("Cup", botsCup);
        Object.Put("Cup", pellixCup);
        Object.Put("Board", new SpriteRenderer(OfflineScenery.Board), Screen.Spot(0, 0));
    }

    protected override void LateUpdate()
    {
        var time = (float)Clock.UnscaledTime;
        for (var i = 0; i < hanging.Count; i++)
        {
            var (piece, home) = hanging[i];
            // The index sets the rhythm: i % 3 picks a speed of 1.1, 1.4 or 1.7, and i * 2.4
            // shifts the phase, so neighbours do not bob together. Piece 4 runs at 1.4 and starts
            // 9.6 radians in.
            piece.LocalPosition = new Vector3(
                home.X,
                home.Y + .16f * MathF.Sin(time * (1.1f + i % 3 * .3f) + i * 2.4f),
                0
            );
        }
        Hold(botsCup, bot.PlaceOf("armR"), new(104, 62), 8 + 2 * MathF.Sin(1.7f * time));
        Hold(pellixCup, Pellix.PlaceOf("armL"), new(-104, 50), 2 * MathF.Sin(1.3f * time + 1));
    }

    /// <summary>
    /// Place and angle are overwritten at each call, so a cup follows its shoulder; swing is the
    /// whole angle, not a step added to the last one.
    /// </summary>
    static void Hold(SpriteRenderer cup, Vector2 shoulder, Vector2 reach, float swing) =>
        (cup.Object.Position, cup.Object.LocalAngle) = (new Vector3(shoulder + reach, 0), swing);

    /// <summary>
    /// The home kept here must be the spot where the piece is put, or it would jump at the first
    /// LateUpdate.
    /// </summary>
    void Hang(Sprite sprite, float x, float y, float size)
    {
        var piece = Object.Put(sprite.Name, new SpriteRenderer(sprite), Screen.Spot(x, y)).Object;
        piece.LocalScale = new Vector3(size, size, 1);
        hanging.Add((piece, Screen.Spot(x, y)));
    }
}
