using Corvanta.Look.Cast;

namespace Corvanta.Services.Avatar;

/// <summary>The avatars that are offered. A scene that shows any names <see cref="Pictures"/> among its needs.</summary>
public sealed record AvatarConfig(IReadOnlyList<AvatarData> AvatarData)
{
    public static Asset Pictures => AvatarPictures.Sheet;

    /// <summary>Those without a priority fill pages of one in each colour, so there are equally many of each.</summary>
    public static AvatarConfig Default { get; } =
        new([
            new("Bear", 1, AvatarColors.Blue, "Bear", AvatarPictures.Bear, ScreenPriority: 4),
            new("Fox", 2, AvatarColors.Green, "Fox", AvatarPictures.Fox, ScreenPriority: 3),
            new("Frog", 3, AvatarColors.Pink, "Frog", AvatarPictures.Frog, ScreenPriority: 2),
            new("Owl", 4, AvatarColors.Yellow, "Owl", AvatarPictures.Owl, ScreenPriority: 1),
            new("Tiger", 5, AvatarColors.Blue, "Tiger", AvatarPictures.Tiger),
            new("Rabbit", 6, AvatarColors.Green, "Rabbit", AvatarPictures.Rabbit),
            new("Elephant", 7, AvatarColors.Pink, "Elephant", AvatarPictures.Elephant),
            new("Hedgehog", 8, AvatarColors.Yellow, "Hedgehog", AvatarPictures.Hedgehog),
            new("Puffs", 9, AvatarColors.Blue, "Child", AvatarPictures.Puffs),
            new("Glasses", 10, AvatarColors.Green, "Child", AvatarPictures.Glasses),
            new("Headscarf", 11, AvatarColors.Pink, "Child", AvatarPictures.Headscarf),
            new("Bob", 12, AvatarColors.Yellow, "Child", AvatarPictures.Bob),
            new("Fringe", 13, AvatarColors.Blue, "Child", AvatarPictures.Fringe),
            new("Topknot", 14, AvatarColors.Green, "Child", AvatarPictures.Topknot),
            new("Curls", 15, AvatarColors.Pink, "Child", AvatarPictures.Curls),
            new("Plaits", 16, AvatarColors.Yellow, "Child", AvatarPictures.Plaits),
        ]);
}
