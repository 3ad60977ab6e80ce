namespace Corvanta.Services.Avatar;

public enum AvatarColors
{
    Blue,
    Green,
    Pink,
    Yellow,
}

/// <summary>One of the pictures among which a child chooses.</summary>
/// <param name="Id">What is stored for the child: never give it to another picture.</param>
/// <param name="ScreenPriority">The highest is offered first; -1 for those that come after all the others.</param>
public sealed record AvatarData(
    string Name,
    int Id,
    AvatarColors BackgroundColor,
    string Species,
    Sprite Image,
    int ScreenPriority = -1
)
{
    /// <summary>The id of the one that stands in for any other, and for a photo on a device that has not got it.</summary>
    public const int First = 1;
}
