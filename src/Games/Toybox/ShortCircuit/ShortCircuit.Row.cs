using Sounds = Corvanta.Games.Toybox.ShortCircuitGame.ShortCircuitDB;

namespace Corvanta.Games.Toybox.ShortCircuitGame;

// The child fills the row, and is helped more with each cog that does not fit.
public sealed partial class ShortCircuit
{
    // No slot has this number.
    const int Nowhere = -1;
    const float BeforeItMovesByItself = 7;

    int misses;
    int allMisses;

    /// <summary>In practice a cog goes only where it belongs.</summary>
    bool IsPractice => Lesson.Game.GameFunction.Equals("P");

    void PutSlots(Question question)
    {
        (misses, allMisses) = (0, 0);
        var answer = question.Wanted.Phonemes;
        foreach (var (i, sound) in answer.Index())
            slots.Add(
                Put(
                    $"Slot {i}",
                    new Slot(sound) { SlotLayer = IsPractice ? FirstWith(sound.Text) : 0 },
                    Workshop.PegPlace(i, answer.Count)
                )
            );

        int FirstWith(string text) => answer.FindIndex(sound => sound.Text == text);
    }

    // With sounds of other words, as far as there is room.
    void FillCupboard(Question question)
    {
        var answer = question.Wanted.Phonemes;
        var others = question
            .Others.SelectMany(word => word.Phonemes)
            .DistinctBy(other => other.Text)
            .Where(other => answer.TrueForAll(sound => sound.Text != other.Text));
        List<StandardPhonemeData> all =
        [
            .. answer,
            .. others.Take(Math.Min(Places - answer.Count, question.Others.Count)),
        ];
        int[] shelves = [.. Enumerable.Range(0, Places)];
        shelves.Shuffle();
        foreach (var (sound, shelf) in all.Zip(shelves))
            cogs.Add(PutCog(sound, shelf));
    }

    Cog PutCog(StandardPhonemeData sound, int shelf)
    {
        var place = slots.Find(slot => slot.Sound.Text == sound.Text);
        var cog = Put($"Cog {sound.Text}", new Cog(sound, Workshop.Cogs[shelf], colours), Workshop.Shelf(shelf));
        cog.SlotLayer = IsPractice ? place?.SlotLayer ?? Nowhere : 0;
        cog.Role = place == null ? CueRole.Wrong : CueRole.Toy;
        cog.Touched += HushRobot;
        cog.Placed += (placed, slot) => StartRoutine(Judge(placed, slot));
        cog.Missed += Return;
        return cog;
    }

    Story FillOne()
    {
        var open = slots.Count(slot => slot.SlotActive);
        foreach (var cog in cogs.Where(cog => !cog.IsFixed))
            cog.DropTarget = SlotFor(cog)?.Object;
        Guide.IsHeldBack = false;
        Func<Beat> demonstrate = () => StartRoutine(Demonstrate());
        yield return Ask(
            Wait.Until(() => slots.Count(slot => slot.SlotActive) < open && !isJudging),
            open == slots.Count ? [Bounce, demonstrate] : [demonstrate]
        );
    }

    Slot? SlotFor(Cog cog) => slots.Find(slot => slot.SlotActive && slot.Takes(cog));

    Cog? RightCog => cogs.Find(cog => !cog.IsFixed && SlotFor(cog) != null);

    bool isJudging;

    Story Judge(Cog cog, Slot slot)
    {
        (slot.SlotActive, isJudging) = (false, true);
        Analytics.QuestionInteracted();
        Sounds.CogLock.Play();
        if (slot.Takes(cog))
        {
            cog.Fix();
            misses = 0;
            Sounds.Correct.Play();
            Sounds.RobotCorrectShort.Play();
            robot.Play("yes");
            Particles.Burst(ParticleKind.Stars, slot.Object.Position.AsVector2());
            cogs.FindAll(other => other.IsDim).ForEach(other => other.Dim(false));
            cogs.FindAll(other => !other.Object.IsOn).ForEach(other => other.PopUp());
            yield return cog.Read();
        }
        else
        {
            Sounds.Wrong.Play();
            robot.Play("no");
            Miss();
            yield return cog.Shake(0.12f, 0.4f);
            Sounds.Kachunk.Play();
            slot.SlotActive = true;
            yield return cog.RollHome();
            allMisses++;
            StartRoutine(Help(++misses, cog, slot));
        }
        isJudging = false;
    }

    // The first time the word is heard again, then the right pair lights up, and at last only that is left.
    Story Help(int times, Cog wrong, Slot slot)
    {
        wrong.Dim(SlotFor(wrong) == null);
        var right = cogs.Find(cog => !cog.IsFixed && slot.Takes(cog)) ?? RightCog;
        if (times == 1)
        {
            yield return Wait.While(() => Guide.IsSpeaking);
            Repeat();
        }
        else if (right != null)
        {
            Sounds.CorrectAnswerHighlight.Play();
            SlotFor(right)?.Glow(2);
            yield return right.Pulse();
            if (times > 2)
                yield return Wait.For(LeaveOnly(right));
        }
    }

    Story LeaveOnly(Cog right)
    {
        Sounds.CogDrop.Play();
        cogs.FindAll(cog => cog != right && !cog.IsFixed).ForEach(cog => cog.DropOff());
        yield return Wait.Seconds(BeforeItMovesByItself);
        yield return Wait.While(() => Input.IsPressed || isJudging);
        if (!right.IsFixed && SlotFor(right) is { } slot)
            yield return right.GoTo(slot);
    }

    // Dropped beside all places that would take it.
    void Return(Cog cog)
    {
        Sounds.Kachunk.Play();
        SlotFor(cog)?.Glow(1);
    }

    Routine Bounce() => StartRoutine(Bouncing());

    Story Bouncing()
    {
        foreach (var cog in cogs.Where(cog => !cog.IsFixed && cog.Object.IsOn))
        {
            cog.Pulse();
            yield return Wait.Seconds(0.4f);
        }
    }

    // The hand pulls it all the way. Then it rolls back, and it is the child's turn.
    Story Demonstrate()
    {
        if (RightCog is not { } cog || SlotFor(cog) is not { } slot)
            yield break;
        var home = cog.Object.Position;
        yield return Hand.Drag(cog, slot.Object.Position.AsVector2(), moved: Carry);
        if (!Input.IsPressed && cog.Object.Position != home)
            yield return cog.RollHome();

        void Carry(Vector2 at)
        {
            if (!Input.IsPressed)
                cog.Object.Position = new Vector3(at, home.Z);
        }
    }
}
