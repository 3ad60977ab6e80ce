using System.Runtime.CompilerServices;

namespace Corvanta.Game.Tests;

/// <summary>
/// Somebody who can read and count sits in every game that any test plays, whatever its lesson and its child. What does not
/// agree there is logged as an error, and so fails that test.
/// </summary>
sealed class Attendance
{
    const int FramesBetweenGlances = Clock.FramesPerSecond / 2;

    readonly HashSet<string> told = [];
    PlayedGame? game;

    // In every frame, and now and then.
    Action[] looks = [];
    Action[] glances = [];

    /// <summary>Where a child touches one thing while another is still heard, nobody can tell what belongs together.</summary>
    public bool IsAway { get; set; }

    [ModuleInitializer]
    internal static void AttendAll() =>
        GameRehearsal.Opening = static () => Theatre.Current.On(FrameStage.EndOfFrame, Theatre.Keep<Attendance>().Look);

    /// <summary>Each fault is told once, with the name of the one who has noticed it.</summary>
    public static void Complain(string fault, [CallerFilePath] string noticedBy = "")
    {
        var own = Theatre.Keep<Attendance>();
        if (own.told.Add(fault))
            Log.Error($"{Path.GetFileNameWithoutExtension(noticedBy)}: At {Clock.Time:0.0} s {fault}", own.game!);
    }

    void Look()
    {
        var isDue = Clock.Frame % FramesBetweenGlances == 0;
        if (game is null or { IsDestroyed: true })
        {
            if (!isDue || (game = Find.First<PlayedGame>()) == null)
                return;
            TakeSeats(game);
        }
        if (game.IsLeaving || IsAway)
            return;
        Theatre.Keep<Names>().Look(game);
        foreach (var look in looks)
            look();
        if (isDue)
            foreach (var glance in glances)
                glance();
    }

    void TakeSeats(PlayedGame played)
    {
        looks =
        [
            new ReadAlong(played).Look,
            new OpenEnds(played).Look,
            new Fingers(played).Look,
            new Spelling(played).Look,
            new Hands(played).Look,
            new Counting(played).Look,
            new Pictures(played).Look,
            new Fairness(played).Look,
        ];
        glances = [new Faces(played).Look, new Terms(played).Look, new Pens(played).Look];
    }
}
