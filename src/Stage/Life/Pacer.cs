namespace Corvanta.Stage;

/// <summary>Turns the time between two pictures of any display into exactly sixty updates a second.</summary>
public sealed class Pacer
{
    const int MostMissed = 5;

    // A display's sixtieth is never quite ours. Owing a little keeps it at one update a picture, not none and then two.
    const double Slack = 0.75;

    double owed;

    /// <summary>Seconds until the next update is due.</summary>
    public double Rest => Math.Max(0, 1 - owed) / Clock.FramesPerSecond;

    /// <summary>How many updates to play now. Time beyond five missed ones is dropped.</summary>
    public int UpdatesAfter(double seconds)
    {
        owed += seconds * Clock.FramesPerSecond;
        var steady = Math.Round(seconds * Clock.FramesPerSecond);
        var due = (int)(Math.Abs(owed - steady) < Slack ? steady : owed);
        owed = due > 1 + MostMissed ? 0 : owed - due;
        return Math.Min(due, 1 + MostMissed);
    }
}
