using Sounds = Corvanta.Games.Toybox.ShortCircuitGame.ShortCircuitDB;

namespace Corvanta.Games.Toybox.ShortCircuitGame;

// The child fills the row.
public sealed partial class ShortCircuit
{
    // No slot has this number.
    const int Nowhere = -1;

    /// <summary>In practice a cog goes only where it belongs.</summary>
    bool IsPractice => Lesson.Game.GameFunction.Equals("P");

    bool IsRowOpen => slots.Exists(slot => slot.SlotActive);

    void PutWheels(Question question)
    {
        PutSlots(question);
        FillCupboard(question);
    }

    void PutSlots(Question question)
    {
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

    /// <summary>Sounds of other words, as far as there is room. One of several letters takes the room of two.</summary>
    internal static List<Item> OthersFor(Question question)
    {
        var answer = question.Wanted.Phonemes;
        List<StandardPhonemeData> all = [.. answer];
        foreach (var sound in question.Others.SelectMany(word => word.Phonemes).Where(sound => !IsUnlucky(sound)))
            if (all.Sum(RoomOf) + sound.Text.Length <= Places && all.TrueForAll(other => other.Text != sound.Text))
                all.Add(sound);
        return all[answer.Count..]
            .ConvertAll(sound => new Item(sound.Text, sound.Audio, null, null) { Phonemes = [sound] });

        static int RoomOf(StandardPhonemeData sound) => sound.Text.Length > 1 ? 2 : 1;

        // In place of a right one.
        bool IsUnlucky(StandardPhonemeData sound) =>
            answer.Exists(right =>
                UnluckyWords.AreIn([string.Concat(answer.Select(each => (each == right ? sound : each).Text))])
            );
    }

    void FillCupboard(Question question)
    {
        var answer = question.Wanted.Phonemes;
        List<StandardPhonemeData> all = [.. answer, .. question.Others.SelectMany(other => other.Phonemes)];
        var shelves = Draw(() => Agenda.Select(_ => GameUtils.ShuffleList(Enumerable.Range(0, Places))).ToList())[
            Done.Count
        ];
        // An empty place parts its neighbours.
        var row = Enumerable
            .Range(0, Places)
            .Select(shelf => all.ElementAtOrDefault(shelves.IndexOf(shelf))?.Text ?? " ");
        if (UnluckyWords.AreIn(row))
            shelves = shelves.ConvertAll(shelf => Places - 1 - shelf);
        foreach (var (sound, shelf) in all.Zip(shelves))
            cogs.Add(PutCog(sound, shelf, Cased(sound.Text, isFirst: sound == answer[0])));
        foreach (var slot in slots.Where(slot => HasDone(Filling(slot))))
            cogs.Find(cog => !cog.IsFixed && slot.Takes(cog))!.PutOn(slot);
        // Behind closed doors, nobody can touch them.
        cogs.ForEach(cog => cog.Object.IsOn = cog.IsFixed);
    }

    string Filling(Slot slot) => $"Slot {slots.IndexOf(slot)} of {Done.Count}";

    // A title has one capital, however many sounds the word has.
    string Cased(string text, bool isFirst) =>
        Lesson.Game.LetterCase.GetCurrentData() switch
        {
            "L" => text.ToLowerInvariant(),
            "T" when !isFirst => text.ToLowerInvariant(),
            _ => text.ToUpperInvariant(),
        };

    Cog PutCog(StandardPhonemeData sound, int shelf, string text)
    {
        var place = slots.Find(slot => slot.Sound.Text == sound.Text);
        var cog = Put($"Cog {sound.Text}", new Cog(sound, text, Workshop.Cogs[shelf], colours), Workshop.Shelf(shelf));
        cog.SlotLayer = IsPractice ? place?.SlotLayer ?? Nowhere : 0;
        // Whoever is quick takes it while the doors still open.
        cog.DropTarget = place?.Object;
        cog.Role = place == null ? CueRole.Wrong : CueRole.Toy;
        cog.Touched += HushRobot;
        cog.Placed += (placed, slot) => StartRoutine(TryOut(placed, slot));
        cog.Missed += Return;
        return cog;
    }

    Story FillOne()
    {
        var open = slots.Count(slot => slot.Cog == null);
        // Also where another one is still being tried out.
        foreach (var cog in cogs.Where(cog => !cog.IsFixed))
            cog.DropTarget = slots.Find(slot => slot.Cog == null && slot.Takes(cog))?.Object;
        yield return Offer(
            Wait.Until(() => slots.Count(slot => slot.Cog == null) < open),
            open == slots.Count ? [Bounce, Demonstrate] : [Demonstrate]
        );
    }

    Slot? SlotFor(Cog cog) => slots.Find(slot => slot.SlotActive && slot.Takes(cog));

    // Still to be had, and to be put somewhere.
    static bool IsFree(Cog cog) => cog is { IsFixed: false, Help: not Help.StepBack };

    Cog? RightCog => cogs.Find(cog => IsFree(cog) && SlotFor(cog) != null);

    // Any place may be filled first, so that several cogs are right at a time.
    Story TryOut(Cog cog, Slot slot)
    {
        slot.SlotActive = false;
        Sounds.CogLock.Play();
        if (slot.Takes(cog))
        {
            Hit();
            Note(Filling(slot));
            if (slots.TrueForAll(each => HasDone(Filling(each))))
                Right();
            repeating?.Stop();
            cog.Fix();
            Sounds.Correct.Play();
            Sounds.RobotCorrectShort.Play();
            robot.Play("yes");
            Particles.Burst(ParticleKind.Stars, slot.Object.Position.AsVector2());
            pointedOut = null;
            foreach (var other in cogs)
            {
                other.Dim(false);
                other.Show(Help.None);
            }
            yield return cog.Read();
            slot.Cog = cog;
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
            cog.Dim(SlotFor(cog) == null);
            HelpWith(slot);
        }
    }
}
