using System.Runtime.CompilerServices;

namespace Corvanta.Game.Tests;

/// <summary>
/// Somebody who can read and count sits in every game that any test plays, whatever its lesson and its child. What does not
/// agree there is logged as an error, and so fails that test.
/// </summary>
sealed class Attendance
{
    const int FramesBetweenLooks = Clock.FramesPerSecond / 2;

    readonly HashSet<string> told = [];
    PlayedGame? game;
    ReadAlong? reading;
    Faces? faces;
    Terms? terms;
    Hands? hands;
    Counting? counting;
    Pictures? pictures;

    /// <summary>Where a child touches one thing while another is still heard, nobody can tell what belongs together.</summary>
    public bool IsAway { get; set; }

    [ModuleInitializer]
    internal static void AttendAll() =>
        GameRehearsal.Opening = static () => Theatre.Current.On(FrameStage.EndOfFrame, Theatre.Keep<Attendance>().Look);

    void Look()
    {
        var isDue = Clock.Frame % FramesBetweenLooks == 0;
        if (game is null or { IsDestroyed: true })
        {
            if (!isDue || (game = Find.First<PlayedGame>()) == null)
                return;
            (reading, faces, terms, hands) = (new(game), new(game), new(game), new(game));
            (counting, pictures) = (new(game), new(game));
        }
        if (game.IsLeaving || IsAway)
            return;
        Theatre.Keep<Names>().Look(game);
        reading!.Look();
        Theatre.Keep<OpenEnds>().Look(game);
        Theatre.Keep<Scribes>().Look(game);
        faces!.Look(isDue);
        hands!.Look();
        counting!.Look();
        pictures!.Look();
        List<string> faults =
        [
            .. reading.TakeFaults(),
            .. faces.TakeFaults(),
            .. hands.TakeFaults(),
            .. counting.TakeFaults(),
            .. pictures.TakeFaults(),
        ];
        foreach (var fault in faults.Concat(isDue ? terms!.Faults() : []))
            if (told.Add(fault))
                Log.Error($"At {Clock.Time:0.0} s {fault}", game);
    }
}
