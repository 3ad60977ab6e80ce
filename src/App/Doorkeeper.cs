using System.Diagnostics;

namespace Corvanta.App;

/// <summary>Lets in one game at a time for each state folder: impatient double-clicks would open one each.</summary>
sealed class Doorkeeper : IDisposable
{
    const int Taken = 11;
    const int TakenOnMac = 35;
    const int TakenOnWindows = unchecked((int)0x80070020);

    // A game that is played hears a knock within a second, and one that is closing has left by then.
    static readonly TimeSpan patience = TimeSpan.FromSeconds(10);
    static readonly TimeSpan betweenTries = TimeSpan.FromSeconds(0.1);

    // A home folder may lie on the network, with its game open on another machine.
    static readonly string here = Environment.MachineName;

    readonly string knock;
    readonly FileStream? door;

    public Doorkeeper(string folder)
    {
        knock = Path.Combine(folder, "knock");
        try
        {
            Directory.CreateDirectory(folder);
            door = Enter(folder);
            IsTaken = door == null;
            if (IsTaken)
                File.WriteAllText(knock, here);
            for (var knocked = Stopwatch.StartNew(); IsTaken && File.Exists(knock) && knocked.Elapsed < patience; )
            {
                Thread.Sleep(betweenTries);
                door = Enter(folder);
                IsTaken = door == null;
            }
            IsUnheard = IsTaken && File.Exists(knock);
            File.Delete(knock);
        }
        catch (Exception error) when (Files.IsDiskTrouble(error))
        {
            // In a folder that cannot be written to, nothing is lost by a second game.
        }
    }

    /// <summary>A game is being played already, and is asked to show itself.</summary>
    public bool IsTaken { get; }

    /// <summary>That one hangs, or shows itself where nobody here can see it.</summary>
    public bool IsUnheard { get; }

    /// <summary>Somebody has tried to start the game once more.</summary>
    public bool HearsKnock()
    {
        if (!File.Exists(knock))
            return false;
        try
        {
            if (File.ReadAllText(knock) != here)
                return false;
            File.Delete(knock);
            return true;
        }
        catch (Exception error) when (Files.IsDiskTrouble(error))
        {
            // Whoever knocks still holds it, and is heard with the next picture.
            return false;
        }
    }

    public void Dispose() => door?.Dispose();

    static FileStream? Enter(string folder)
    {
        try
        {
            return new FileStream(Path.Combine(folder, "playing"), FileMode.Create, FileAccess.Write, FileShare.None);
        }
        catch (IOException error) when (error.HResult is Taken or TakenOnMac or TakenOnWindows)
        {
            return null;
        }
    }
}
