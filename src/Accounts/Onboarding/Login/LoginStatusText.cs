namespace Corvanta.Onboarding.Muc;

/// <summary>The words for one outcome of a login or a reset.</summary>
public sealed record LoginStatusText(LoginStatusTextType Type)
{
    public string Message => SoundTable.Named(nameof(LoginStatusTextType))[Type.ToString()].Text;
}
