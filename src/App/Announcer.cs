using System.Text;

namespace Corvanta.App;

/// <summary>
/// What the program says may go onto a full disk, or into a terminal that has closed: then it is lost, and the play goes on.
/// </summary>
sealed class Announcer(TextWriter output) : TextWriter
{
    public override Encoding Encoding => output.Encoding;

    /// <summary>To be called before the first word.</summary>
    public static void Begin()
    {
        Console.SetOut(new Announcer(Console.Out));
        Console.SetError(new Announcer(Console.Error));
    }

    public override void WriteLine(string? line) => Write(line + NewLine);

    public override void Write(char letter) => Write($"{letter}");

    public override void Write(string? text)
    {
        try
        {
            output.Write(text);
        }
        catch (Exception error) when (Files.IsDiskTrouble(error)) { }
    }
}
