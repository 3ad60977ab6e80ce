using Corvanta.Look.Games.JellyBath;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>The pictures of the crowned jelly, with the pivot at its foot.</summary>
/// <param name="Faces">One for each <see cref="Feeling"/>.</param>
sealed record BossKind(string Hue, Sprite Belly, Sprite Head, Sprite[] Faces, Sprite Crown, Sprite Label)
{
    const int LabelHeight = 80;
    const float LabelRadius = 84;

    public static readonly Vector2 LabelPlace = new(0, LabelHeight / Screen.PixelsPerUnit);
    public static readonly Vector2 LabelRoom = new Vector2(1.6f, 2.4f) * LabelRadius / Screen.PixelsPerUnit;

    /// <param name="shape">Of <see cref="JellyParts"/>: "home", "ocean" or "fairy".</param>
    public static BossKind Draw(Sheet sheet, string shape, string hue) =>
        new(
            hue,
            sheet.Add($"boss {shape} belly {hue}", c => JellyParts.BossBelly(c, shape, hue), lift: 12),
            sheet.Add(
                $"boss {shape} head {hue}",
                c =>
                {
                    using var _ = c.At(0, -306);
                    JellyParts.BossHead(c, hue);
                },
                lift: 10
            ),
            Feelings.Draw(
                sheet,
                $"boss {shape}",
                (c, mood) =>
                {
                    using var _ = c.At(0, -46);
                    JellyParts.BossFace(c, hue, mood);
                }
            ),
            sheet.Add(
                $"boss {shape} crown",
                c =>
                {
                    using var _ = c.At(8, -500, rot: -5);
                    JellyParts.Crown(c);
                },
                lift: 9
            ),
            sheet.Add(
                $"boss {shape} label",
                c => c.Cut(Scallop(0, -LabelHeight, LabelRadius, 16, .03f), Colour.Cream, 4),
                lift: 4
            )
        );
}
