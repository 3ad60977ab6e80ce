using Corvanta.Look.Screens;

namespace Corvanta.Kit;

/// <summary>Three who pass the time for whoever waits: they hop in turn, and blink. Their row is measured in pixels.</summary>
public sealed class HoppingFriends
{
    const float SecondsOfTurn = 0.8f;
    const float Crouching = 0.25f;
    const float Height = 90;

    readonly List<SpriteRenderer> figures = [];

    public HoppingFriends(StageObject row)
    {
        Row = row;
        foreach (var (_, awake, _, _) in CurtainParts.Friends)
            figures.Add(Cover.Piece(row, awake));
    }

    public StageObject Row { get; }

    public void Play(float time)
    {
        for (var turn = 0; turn < figures.Count; turn++)
            Play(figures[turn], CurtainParts.Friends[turn], time, turn);
    }

    static void Play(
        SpriteRenderer figure,
        (float X, Sprite Awake, Sprite Blinking, Sprite Cheering) look,
        float time,
        int turn
    )
    {
        // Up to 1 it is this one's turn: it crouches, flies and lands.
        var hop = (time / SecondsOfTurn + 3 - turn) % 3;
        var flight = Math.Clamp((hop - Crouching) / (1 - 2 * Crouching), 0, 1);
        var isInTheAir = flight is > 0 and < 1;
        var squash =
            hop > 1 ? 0
            : isInTheAir ? -0.06f
            : 0.14f * MathF.Sin(MathF.PI * (hop < Crouching ? hop : 1 - hop) / Crouching);
        figure.Sprite =
            isInTheAir ? look.Cheering
            : (time + turn) % 2.7f < 0.12f ? look.Blinking
            : look.Awake;
        figure.Object.LocalPosition = new Vector3(look.X, 4 * Height * flight * (1 - flight), 0);
        figure.Object.LocalScale = new Vector3(new Vector2(1 + squash, 1 - squash) * Screen.PixelsPerUnit, 1);
    }
}
