using Sounds = Corvanta.Games.Castle.BellsGame.BellsAudioDB;

namespace Corvanta.Games.Castle.BellsGame;

/// <summary>
/// A saucer comes with one Martian on board, who says a word. The child seats those who say the same. When all saucers
/// are full, they fly home together.
/// </summary>
[Scene("Martian Bells"), NeedsLesson]
[Habits(Habit.WantsSeveral)]
public sealed partial class MartianBells() : MiniGame(new AudioDB<Sounds>(), Colour.Coral)
{
    const int MostOthers = 2;

    readonly Actor conductor = new(ConductorPuppet.Front) { Sink = 1.25f };
    readonly LetterColours colours = new();
    readonly List<Saucer> fleet = [];
    readonly List<WordBell> waiting = [];
    Question question = null!;
    int saucerForTwo = -1;

    Saucer Saucer => fleet[^1];

    protected override IEnumerable<Asset> Needs => [Mars.Sheet, ConductorPuppet.Front, .. MartianPuppet.All];

    protected override void Cast()
    {
        Put("Mars", new SpriteRenderer(Mars.Landscape), Mars.Corner).With(Sparkling(Sounds.SFX_TapOnMeSingle));
        Put("Moon", new SpriteRenderer(Mars.Moon), Mars.MoonHook)
            .With(new Toy(() => Sounds.SFX_TapOnMeSingle.Play()) { Swings = true });
        Put("Conductor", conductor.SpeaksAs("Ollo"), Mars.Platform)
            .With(new BoxCollider { Size = new Vector2(1.9f, 3.5f), Offset = new Vector2(0, 1.7f) })
            .With(new Toy(Repeat));
        conductor.Order = 22;
        conductor.Play("away");
        Put("Rocks", new SpriteRenderer(Mars.Rocks) { Order = 23 }, Mars.Corner);
    }

    protected override string Mechanic => "drag";

    // So many words wait there.
    protected override int Chances(Question question) => waiting.DistinctBy(martian => martian.Item.Text).Count();

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        // Who repeats a lesson gets one easy saucer, early on.
        if (Has(lesson.Game.GameFunction, "r"))
            saucerForTwo = Draw(() => Chance.Range(0, 2));
        // Three signs with one of these letters are read as something else. No lesson has both.
        if (lesson.Wanted.ToList().FindIndex(letter => letter.Text is "k" or "K" or "x" or "X") is >= 0 and var i)
            saucerForTwo = i;
        foreach (var done in Done)
            PutFullSaucer(done.Wanted);
    }

    protected override Story Play()
    {
        Sounds.SFX_Music.Play();
        Guide.Add(Moment.Miss, "MissOne", () => sentBack == 1);
        yield return Enter();
        foreach (var (number, next) in NumberedQuestions)
        {
            question = next;
            using (InputController.Disabled)
                yield return Wait.For(Arrive(number));

            yield return Wait.For(FillSeats());
            if (number == 0)
                Analytics.RecordTapsForScreen1();

            using (InputController.Disabled)
                yield return Wait.For(Rejoice(isLast: number == Lesson.Questions.Count - 1));
        }

        Complete();
        yield return Wait.For(TakeOff());
        Finish();
    }

    // It has left already, and waits for the others. Ollo has seen it off.
    void PutFullSaucer(Item word)
    {
        var looks = PutSaucer(word, Mars.LeftWings);
        foreach (var (seat, look) in Saucer.Seats.Where(seat => seat.IsFree).Zip(looks))
            Put("Rider", new WordBell(word, look, Mars.Martian, colours, seat.Middle)).PutInto(seat);
        Saucer.Close();
        conductor.Play("idle");
    }

    // Somebody sits in it who says the word. All others look different.
    List<Puppet> PutSaucer(Item word, Vector2 place)
    {
        var looks = GameUtils.ShuffleList(MartianPuppet.All);
        var freeSeats = Has(Lesson.Game.CurriculumDifficulty, "easy") || fleet.Count == saucerForTwo ? 1 : 2;
        fleet.Add(Put("Saucer", new Saucer(fleet.Count, freeSeats), place));
        Saucer.Welcome(Put("Passenger", new WordBell(word, looks[0], Mars.Martian, colours, place)));
        return looks[1..];
    }

    Story Arrive(int number)
    {
        var looks = PutSaucer(question.Wanted, Mars.RightWings);
        Saucer.Passenger.IsWritten = false;
        var freeSeats = Saucer.Seats.Count - 1;
        List<StandardCurriculumData> words =
        [
            .. Enumerable.Repeat(question.Wanted, freeSeats),
            // As often as what is right: who counts the labels is none the wiser.
            .. question.Others.Take(MostOthers / freeSeats).SelectMany(other => Enumerable.Repeat(other, freeSeats)),
        ];
        var count = words.Count;
        // From the second time on, one of them waits on Ollo's cap.
        var onCap = Math.Min(number, Mars.MostOnCap);
        // Who was seated before comes along.
        foreach (var seat in Saucer.Seats.Where(seat => HasDone(Sitting(seat))))
        {
            var word = words.Find(word => word.Text == Recall(Sitting(seat)))!;
            words.Remove(word);
            PutMartian(word, seat);
        }
        foreach (var seat in Saucer.Seats)
            seat.Object.Add(new Tappable { Tapped = { () => Shimmer() } });
        (number == 0 ? Sounds.Aliens_Intro : Sounds.SFX_CameraZoomIn).Play();
        yield return Saucer.GlideTo(Mars.Berth, 1.5f);

        if (number == 0)
        {
            Sounds.Conducter_PopUp.Play();
            yield return conductor.Play("pop");
        }
        conductor.Play("worry");
        if (waiting is [])
            yield return Say(
                number switch
                {
                    0 => freeSeats == 1 ? Sounds.Dialogue_Intro_Dialogue01 : Sounds.Dialogue_Intro_Plural,
                    1 when saucerForTwo == 0 => Sounds.Dialogue_Transition_Plural,
                    1 => Sounds.Dialogue_Transition_01,
                    _ => Sounds.Dialogue_Transition_02,
                }
            );
        if (!HasBegun)
            yield return Say(Sounds.Dialogue_Instructional_Dialogue, insteadOf: Moment.Task);
        yield return Saucer.Passenger.Speak();

        words.Shuffle();
        Sounds.FadeIn.Play();
        foreach (var word in words)
        {
            var martian = PutMartian(word);
            Sounds.Alien_PopIn.Play();
            yield return martian.JumpTo(martian.Home, 0.7f, 0.4f);
            if (waiting.Count <= onCap)
                StandOnCap(martian, [.. waiting.SkipLast(1)]);
        }
        if (number > 0)
            foreach (var (i, martian) in waiting.Skip(onCap).Index())
                LetBounce(martian, martian.Home, late: i);
        Direct();

        WordBell PutMartian(Item word, Place? seat = null)
        {
            var i = waiting.Count;
            var home = i < onCap ? Mars.OnCap(CapPlace, i) : Mars.Waiting(i - onCap, count - onCap);
            var martian = new WordBell(word, looks[i], Mars.Martian, colours, home);
            Put($"Martian {word.Text}", martian, home - 5 * Vector2.UnitY);
            if (seat != null)
                martian.PutInto(seat);
            martian.Touched += _ => StartRoutine(ListenTo(martian));
            martian.Touched += _ => Saucer.Shine(true);
            martian.LetGo += _ => Saucer.Shine(false);
            martian.Landed = Seated;
            martian.Left = gone => Forget(Sitting(gone.Place!));
            martian.Meant = Saucer.SeatFor;
            waiting.Add(martian);
            return martian;
        }
    }

    // Everybody on board says the word once more, and is glad.
    Story Rejoice(bool isLast)
    {
        Sounds.General_CorrectAnswer.FromTake(0).Play();
        conductor.Play("cheer");
        Saucer.Rock();
        foreach (var rider in Saucer.Riders)
            rider.Play("joy");
        Particles.Burst(ParticleKind.Confetti, Mars.Berth + Vector2.UnitY);
        yield return Wait.Seconds(1.2f);

        Sounds.Alien_PopOut.Play();
        foreach (var left in waiting.FindAll(martian => martian.Place == null))
        {
            left.Play("wave");
            left.MoveYTo(-9, 0.6f).Eased(Ease.InBack).Then(left.Object.Destroy);
        }
        waiting.Clear();
        refused.Clear();
        if (isLast)
            yield break;
        yield return Say(Sounds.Dialogue_AllBoarded);
        foreach (var rider in Saucer.Riders)
            rider.Play("wave");
        Sounds.Aliens_Loop.Play();
        yield return Saucer.GlideTo(Mars.LeftWings, 1.4f);
    }

    static bool Has(string cell, string word) => cell.Contains(word, StringComparison.OrdinalIgnoreCase);
}
