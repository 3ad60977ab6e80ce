namespace Corvanta.Services.Avatar;

/// <summary>The avatar that a child has chosen.</summary>
public sealed class UserAvatarData
{
    public int Id { get; set; }
}
