using Sounds = Corvanta.Games.Beetles.BugDriveGame.BugDriveAudioDB;

namespace Corvanta.Games.Beetles.BugDriveGame;

// Until the bug stands at the start.
public abstract partial class BugGame
{
    // A "d" is over before music could make room for it.
    const float BehindLetters = 0.5f;

    // From the bug, which stays in view.
    const float Farthest = 4.3f;
    const float Nudge = 0.4f;

    // It moves a word from under a button out of the view.
    const float Aside = 1.9f;

    int shown;
    Vector2 thought;

    static Vector2 ChoicePlace(int place) => new((place - 1) * 5.2f, 0.4f);

    // Three wait on the lawn before the way. The others run off.
    Story Choose()
    {
        foreach (var each in bugs)
        {
            each.Touched += () => bug ??= each;
            each.Play("hello");
            Sounds.SFX_MenuScaleUp.Play();
            each.PunchScale(0.15f, 0.5f, vibrato: 4);
            yield return Wait.Seconds(0.25f);
        }
        bugs.ForEach(each => each.Role = CueRole.Wanted);
        yield return LetChoose(Wait.Until(() => bug != null), Invite);
        Note(Driver, $"{bug!.Kind}");
        bugs.ForEach(each => each.Role = CueRole.Toy);
        Sounds.SFX_Tap.Play();
        Sounds.SFX_Menu.FadeOut(0.6f);
        Sounds.SFX_WipeDown.Play();
        foreach (var other in bugs.Where(other => other != bug))
            other.MoveBy(new Vector2(other.Object.Position.X < bug.Object.Position.X ? -14 : 14, 2), 1);
        bug.Play("hello");
        Sounds.SFX_WipeOff.Play();
        bug.ScaleTo(1, 0.8f);
        yield return bug.MoveTo(Vector2.Zero, 0.8f);
        foreach (var other in bugs.Where(other => other != bug))
            other.Object.Destroy();
        PlayBehindLetters();
    }

    static void PlayBehindLetters()
    {
        Sounds.Audio_BGM.Play();
        Sounds.Audio_BGM.FadeVolume(BehindLetters, 0);
    }

    Beat Invite()
    {
        Sounds.Tap_On_Me.Play();
        return Hand.Tap(bugs[++shown % bugs.Count]);
    }

    // From the friend at the other end, back to the bug.
    Story FlyOverTheWay()
    {
        ahead = AheadOf(maze.Leaves[0]);
        Sounds.SFX_CameraFlying.Play();
        yield return view.Object.MoveTo(friend.Object.Position.AsVector2(), 1.6f).Eased(Ease.InOutSine);
        Sounds.SFX_BugWaving.Play();
        yield return friend.Play("hello");
        // It is on the way back that one sees what is spoken of.
        var greeting = Greet();
        yield return view.Object.MoveTo(bug.Object.Position.AsVector2() + ahead, 1.6f).Eased(Ease.InOutSine);
        Sounds.SFX_CameraFlying.FadeOut(0.3f);
        following = StartRoutine(Follow());
        yield return greeting;
    }

    // Far enough for all leaves among which the child turns at this step, and where fewest others lie under a button.
    Vector2 AheadOf(int step)
    {
        var highest = Cell
            .Directions.Select(direction => maze.Way[step - 1] + direction)
            .Where(leaves.ContainsKey)
            .Max(cell => cell.Place.Y);
        var least = Math.Max(0, highest + RoomAboveLeaf - CloseUp - bug.At.Place.Y);
        return Enumerable
            .Range(0, 1 + (int)(Math.Max(Farthest - least, 0) / Nudge))
            .SelectMany(more => new[] { 0, -Aside, Aside }.Select(x => new Vector2(x, least + more * Nudge)))
            .OrderBy(view => Vector2.Distance(view, onTheWay))
            .MinBy(view => WordsUnderButtons(bug.At.Place + view) + WordsUnderButtons(maze.Way[step - 1].Place + view));
    }

    int WordsUnderButtons(Vector2 view) =>
        leaves.Count(leaf =>
            !leaf.Value.IsEaten
            && leaf.Key.Place - view is var place
            && Math.Abs(place.X) is > 5.8f and < 9.3f
            && place.Y is > CloseUp - 2.5f and < CloseUp + 0.6f
        );

    // From the bug, where no leaf is to be read.
    Vector2 PlaceOfThought =>
        new(
            leaves.ContainsKey(bug.At + Cell.Right) ? -1.6f : 1.6f,
            leaves.ContainsKey(bug.At + Cell.Up) ? -0.4f : 1.5f
        );

    Story Follow()
    {
        Sounds.SFX_CameraSlide.Play();
        for (var wasWalking = false; ; wasWalking = bug.IsWalking)
        {
            if (bug.IsWalking != wasWalking)
                Sounds.SFX_BugWalk.FadeVolume(bug.IsWalking ? 1 : 0, 0.1f);
            var here = view.Object.Position.AsVector2();
            var wanted = bug.Object.Position.AsVector2() + ahead;
            thought = Vector2.Lerp(thought, PlaceOfThought, Math.Min(1, 6 * Clock.Delta));
            bubble.Object.Position = bug.Object.Position + new Vector3(thought, 0);
            view.Object.Position = new Vector3(Vector2.Lerp(here, wanted, Math.Min(1, 2.5f * Clock.Delta)), 0);
            yield return Wait.Frame;
        }
    }
}
