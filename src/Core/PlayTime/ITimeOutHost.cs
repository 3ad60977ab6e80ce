namespace Corvanta.Core;

/// <summary>A component of a room that knows when its child must not be interrupted.</summary>
public interface ITimeOutHost
{
    /// <summary>Everybody is ready for the end of the day's play, and nothing covers the stage.</summary>
    static bool IsQuiet =>
        Find.All<ITimeOutHost>().TrueForAll(host => host.TimeOutCanBeShown)
        && Find.All<Cover>().TrueForAll(cover => cover.Opening == 1);

    bool TimeOutCanBeShown { get; }

    /// <summary>Night falls on the room. Whoever brings the news is not in two places, and nobody else calls the child.</summary>
    void MakeWay() { }
}
