using SkiaSharp;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

enum Feeling
{
    Calm,
    Happy,
    Startled,
    Blinking,
}

static class Feelings
{
    static readonly Pose[] moods =
    [
        Faces.Mood("open", "smile"),
        Faces.Mood("happy", "open"),
        Faces.Mood("wide", "o"),
        Faces.Mood("shut", "smile"),
    ];

    /// <summary>A picture for each of them.</summary>
    public static Sprite[] Draw(Sheet sheet, string owner, Action<SKCanvas, Pose> draw) =>
        [.. moods.Select((mood, i) => sheet.Add($"{owner} {(Feeling)i}", c => draw(c, mood), lift: 0))];
}
