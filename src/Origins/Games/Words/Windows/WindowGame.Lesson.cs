using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Words.Windows.WindowsAudioDB;

namespace Corvanta.Games.Words.Windows;

// A child's first visit: it opens its first pair with the hand beside it, while the other windows stay shut.
public abstract partial class WindowGame
{
    Story LearnToPair()
    {
        Guide.IsHeldBack = true;
        var before = found.Count;
        var first = windows.Find(window => window is { IsFound: false, Resident: not Portrait })!;
        var second = windows.Find(window => window.IsPartnerOf(first))!;
        windows.ForEach(window => window.IsLocked = window != first);
        Only(first);
        yield return ShowFuePellix(Sounds.Hello);

        yield return Teach(Sounds.TapWindow, Wait.Until(() => first.IsOpen), () => Hand.Tap(first));
        Only(null);
        yield return Wait.Seconds(1.2f);
        // Whoever would rather know who lives next door is led on, too.
        var touches = Touches;
        Only(first);
        yield return Teach(Sounds.TapAgain, Wait.Until(() => Touches > touches), () => Hand.Tap(first));
        Only(null);
        yield return Wait.Seconds(0.9f);

        yield return Say(Sounds.FindPicture);
        yield return first.Resident.Say(first.Word);
        second.IsLocked = false;
        Only(second);
        yield return Teach(Sounds.TryThis, Wait.Until(() => found.Count > before), () => Hand.Tap(second));
        KeepFound();
        UpdateFueStatus();
        yield return Wait.Seconds(1);
        yield return ShowFuePellix(Sounds.PairFound, InGameFuePellix.PELLIX_STATE_END_FUE);
        windows.ForEach(window => window.IsLocked = false);
        Guide.IsHeldBack = false;
        Guide.Note(Moment.Task);
        Expect();
    }

    int Touches => windows.Sum(window => window.Touches);

    void Only(Window? wanted) =>
        windows.ForEach(window => window.Role = window == wanted ? CueRole.Wanted : CueRole.Toy);
}
