namespace Corvanta.Stage;

/// <summary>What is copied and pasted. The window supplies the machine's; without one it stays in the theatre.</summary>
public interface IClipboard
{
    string Text { get; set; }
}

sealed class OwnClipboard : IClipboard
{
    public string Text { get; set; } = "";
}
