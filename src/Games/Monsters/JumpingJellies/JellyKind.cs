using Corvanta.Look.Games.JellyBath;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>Jellies of one colour. All their pictures have the pivot at the foot.</summary>
/// <param name="Faces">One for each <see cref="Feeling"/>.</param>
/// <param name="Splat">What is left of one.</param>
sealed record JellyKind(string Hue, Sprite Body, Sprite[] Faces, Sprite Label, Sprite Splat)
{
    const int FaceHeight = 172;
    const int LabelHeight = 68;
    const float LabelRadius = 60;

    /// <summary>The middle of its label, in units above the foot.</summary>
    public static readonly Vector2 LabelPlace = new(0, LabelHeight / Screen.PixelsPerUnit);

    /// <summary>The room for letters on it.</summary>
    public static readonly Vector2 LabelRoom = new Vector2(1.6f, 2.4f) * LabelRadius / Screen.PixelsPerUnit;

    /// <param name="shape">Of <see cref="JellyParts"/>: "home", "ocean" or "fairy".</param>
    public static JellyKind[] Draw(Sheet sheet, string shape, params string[] hues)
    {
        var faces = Feelings.Draw(
            sheet,
            shape,
            (c, mood) => Look.Cast.Faces.Face(c, 0, -FaceHeight, 13.5f, mood, 1.9f, 1.6f, .85f)
        );
        var label = sheet.Add(
            $"{shape} label",
            c => c.Cut(Scallop(0, -LabelHeight, LabelRadius, 16, .03f), Colour.Cream, 3),
            lift: 3
        );
        return
        [
            .. hues.Select(
                (hue, i) =>
                    new JellyKind(
                        hue,
                        sheet.Add($"{shape} {hue}", c => JellyParts.JellyBody(c, shape, hue), lift: 8),
                        faces,
                        label,
                        sheet.Add($"{shape} splat {i} {hue}", c => JellyParts.Splat(c, 0, 0, 110, hue, i + 3), lift: 3)
                    )
            ),
        ];
    }
}
