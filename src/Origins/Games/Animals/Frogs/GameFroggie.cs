/*
 * Plays a listening game: two frogs speak, and the child picks a plate to say whether the words
 * were the same. Cast sets the scene and fills the tummies from what was noted before; Play then
 * runs Compare and Feed for each question and ends with LetFliesGo. Compare gives the frogs their
 * Word and takes it away again, and Repeat goes by that to know if there is something to say. The
 * speaking is done by one routine, kept in speaking, which SayAgain stops before it starts
 * another.
 */
using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Animals.Frogs.FroggieAudioDB;

namespace Corvanta.Games.Animals.Frogs;

/// <summary>Two frogs say a word each. Is it the same one? Whoever hears it feeds them a firefly, and night falls.</summary>
[Scene("GameFroggie")]
[Habits(Habit.LetsChoose, Habit.TellsMore)]
public sealed partial class GameFroggie() : WordGame("Froggie", new AudioDB<Sounds>())
{
    static readonly Item same = new("Same", null, null, null);
    static readonly Item different = new("Different", null, null, null);

    readonly Frog mrs = new(FrogPuppets.Mrs, "Mrs. Frog", side: -1);
    readonly Frog mr = new(FrogPuppets.Mr, "Mr. Frog", side: 1);
    readonly List<SpriteRenderer> scenery = [];
    readonly List<Firefly> flies = [];
    /// <summary>
    /// Empty except while Compare offers an answer; SayBoth goes by that when it points to them.
    /// </summary>
    AnswerPlate[] plates = [];
    Routine? speaking;

    protected override IEnumerable<Asset> Needs =>
        [Echo, Pond.Sheet, FrogPuppets.Mrs, FrogPuppets.Mr, GuidingPellix.AtStart];

    /// <summary>
    /// Made when first asked for and then kept, so Level is read at that moment and not again.
    /// </summary>
    Echoes Echo => field ??= new(Level);

    /// <summary>
    /// Mrs. Frog comes first, and so she speaks first.
    /// </summary>
    Frog[] Frogs => [mrs, mr];

    // Who stands where, back to front.
    protected override void Cast()
    {
        PutScenery("Shore", Pond.Shore, Pond.Corner, order: 0).With(Sparkling(Sounds.Splash));
        PutScenery("Water", Pond.Water, Pond.Corner, order: 1);
        PutScenery("Pad", Pond.Pad, Pond.Left, order: 2);
        PutScenery("Pad", Pond.Pad, Pond.Right, order: 2).FlipX = true;
        PutScenery("Lily", Pond.Lily, Pond.Middle, order: 3).With(new Toy(Repeat));
        Put("Mrs. Frog", mrs, Pond.Left);
        Put("Mr. Frog", mr, Pond.Right);
        PutScenery("Wave", Pond.Wave, Pond.Corner, Pond.Front).With(Sparkling(Sounds.Splash));
        // Feed has noted the eater's name under the flavour, and here it is read back. The meals
        // come in the order of the enum, whatever the order they were eaten in.
        foreach (var frog in Frogs)
            frog.Meals = Enum.GetValues<Flavour>().Where(flavour => Recall($"{flavour}") == frog.Name);
        var left = Enum.GetValues<Flavour>().Except(Frogs.SelectMany(frog => frog.Meals));
        // Zip stops at the shorter of the two, so no place gets two fireflies and no firefly goes
        // without a place.
        foreach (var (place, flavour) in Pond.Swarm.Zip(GameUtils.ShuffleList(left)))
            flies.Add(Put("Firefly", new Firefly(flavour), place));
        foreach (var leaves in Pond.Leaves)
            PutScenery("Leaves", leaves, Pond.Corner, order: 100);
        // Comes last because it tints what is in scenery by now. With 0 seconds there is no
        // fading, and a child who comes back finds the evening as far on as it was.
        TurnLight(seconds: 0);
    }

    // What happens.
    protected override Story Play()
    {
        Sounds.Music.Play();
        Sounds.Pond.Play();
        yield return Enter();
        // Whoever was called away before the meal has earned a firefly, and may still give it.
        if (Frogs.Sum(frog => frog.Eaten) < Answered)
            yield return Wait.For(Feed());
        foreach (var question in Questions.Cast<WordPair>())
        {
            TurnLight(seconds: 3);
            yield return Wait.For(Compare(question));
            yield return Wait.For(Feed());
        }
        // By now the meals are over, so whatever is left to fly comes out of the tummies.
        yield return Wait.For(LetFliesGo());
        Finish();
    }

    SpriteRenderer PutScenery(string name, Sprite sprite, Vector2 place, int order)
    {
        // What is put through here darkens with TurnLight. Frogs, fireflies and plates are put
        // without it and keep their colours.
        scenery.Add(Put(name, new SpriteRenderer(sprite) { Order = order }, place));
        return scenery[^1];
    }

    void TurnLight(float seconds)
    {
        // When there are more answers than lights, the last light stays: with four of them,
        // Answered 6 still takes index 3.
        foreach (var sheet in scenery)
            sheet.TintTo(Pond.Light[Math.Min(Answered, Pond.Light.Count - 1)], seconds);
    }

    Story Compare(WordPair question)
    {
        (mrs.Word, mr.Word) = (question.Wanted, Echo[question]);
        var answer = mr.Word == mrs.Word ? same : different;
        yield return IsFirstVisit ? Wait.For(LearnToListen()) : SayAgain();
        // A reminder for the second and third question; later ones go without.
        if (Answered is 1 or 2)
            Say(Sounds.SameOrNot);
        // The words have been waited for, so the plates come after both frogs have spoken. The
        // order matters: the hint below takes 0 for same and 1 for different.
        plates = [PutPlate(same, Pond.Same, Pond.SamePlace), PutPlate(different, Pond.Different, Pond.DifferentPlace)];
        yield return Offer(answer, plates, SayAgain, () => Hand.Tap(plates[answer == same ? 0 : 1]));
        Right();
        // The words may be under way again when the answer comes, and would run into the praise.
        speaking?.Stop();
        UpdateFueStatus();
        Sounds.Right.Play();
        foreach (var plate in plates)
            plate.ScaleTo(0, 0.25f).Eased(Ease.InBack).Then(plate.Object.Destroy);
        // Emptied at once, while the old plates are still shrinking, so that SayBoth finds none to
        // point to.
        plates = [];
        yield return Guide.Finishes();
        foreach (var frog in Frogs)
        {
            frog.ShowWord();
            yield return frog.Say();
        }
        foreach (var frog in Frogs)
            frog.Actor.Play("cheer");
        yield return Say(
            answer == same ? Sounds.SameWord
            : SoundNearlySame(mrs.Word!, mr.Word!) ? Sounds.NearlySame
            : Sounds.TwoWords
        );
        yield return Wait.Seconds(0.4f);
        foreach (var frog in Frogs)
        {
            frog.HideWord();
            // From here on a touched frog makes its belly sound instead of speaking, and the lily
            // just splashes.
            frog.Word = null;
        }
    }

    // All but one of their sounds are the same, as in "dog" and "cog".
    static bool SoundNearlySame(Item one, Item other) =>
        one.Phonemes.Count > 2
        && one.Phonemes.Count == other.Phonemes.Count
        && one.Phonemes.Zip(other.Phonemes).Count(pair => pair.First.Audio?.Name != pair.Second.Audio?.Name) == 1;

    /// <summary>
    /// The plate grows from almost nothing and handles its own touch: it hushes the frogs, then
    /// asks Judge. If that says no, it shakes, the frogs shake their heads and the words are said
    /// again.
    /// </summary>
    AnswerPlate PutPlate(Item means, Sprite look, Vector2 place)
    {
        (means == same ? Sounds.Buttonsoundyes : Sounds.Buttonsoundno).Play();
        var plate = Put(means.Text, new AnswerPlate(means, look), place);
        plate.Touched = () =>
        {
            // The second half of a double tap finds the question answered.
            if (plate.Role == CueRole.Toy)
                return;
            speaking?.Stop();
            FallSilent();
            if (Judge(plate))
                return;
            plate.Shake();
            ShakeHeads();
            SayAgain();
        };
        plate.Object.LocalScale = new Vector3(0.01f);
        plate.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        return plate;
    }

    /// <summary>
    /// Odd and even counts of Misses give the two sounds in turn.
    /// </summary>
    void ShakeHeads()
    {
        (Misses % 2 == 1 ? Sounds.wrongfemale : Sounds.wrongmale).Play();
        foreach (var frog in Frogs)
            frog.Actor.Play("no");
    }

    Story SayBoth()
    {
        yield return Guide.Finishes();
        // Lets other speech end first, so that the words to be compared are heard on their own.
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        foreach (var frog in Frogs)
        {
            // After a miss the words are shown as well. ShowWord does nothing while a bubble is
            // up, so this can run again and again.
            if (Misses > 0)
                frog.ShowWord();
            yield return frog.Say();
            yield return Wait.Seconds(0.5f);
        }
        // On the first telling there are no plates yet, and so no sound to point them out.
        if (plates.Length > 0)
            Sounds.Highlight.Play();
        foreach (var plate in plates)
            plate.PunchScale(0.12f, 0.6f, vibrato: 4);
    }

    // Who has erred sees what they mean, too.
    Routine SayAgain()
    {
        speaking?.Stop();
        return speaking = StartRoutine(SayBoth());
    }

    void Repeat()
    {
        Sounds.Splash.Play();
        // Tapping during the telling doesn't start it over. If nothing has been told yet, speaking
        // is null and the telling begins.
        if (mrs.Word != null && speaking is not { IsRunning: true })
            SayAgain();
    }

    // A child's first visit: it has each of them say its word.
    Story LearnToListen()
    {
        // Held back until both frogs have been tapped and heard, as this lesson gives its own
        // hints.
        Guide.IsHeldBack = true;
        yield return ShowFuePellix(Sounds.Hello);
        yield return Teach(Sounds.TapHer, mrs.Tap(), () => Hand.Tap(mrs));
        // Ends the guide's words, or they would cover the frog's.
        FallSilent();
        yield return mrs.Say();
        yield return Teach(Sounds.TapHim, mr.Tap(), () => Hand.Tap(mr));
        FallSilent();
        yield return mr.Say();
        Guide.IsHeldBack = false;
    }
}
