using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Travels.CargoPlane.OriginAudioDataAirdrop;

namespace Corvanta.Games.Travels.CargoPlane;

/// <summary>
/// A plane pulls a word and drops its first letters. The child pulls the train, so that they land in the wagon with the
/// rest; and out of the parcel comes what the word means.
/// </summary>
[Scene("GameAirDrop")]
[Habits(Habit.SetsOff, Habit.KeepsMoving, Habit.CarriesOthers, Habit.NamesFirst)]
public sealed partial class GameAirDrop() : InGame("AirDrop", new AudioDB<Sounds>())
{
    const float WindOfQuestion = 0.2f;

    // Whoever needs a reminder after that finds the parcel waiting.
    const float SecondsToWatch = 1;

    const float SecondsBetweenPulls = 1.5f;

    // No two in a row, and each wagon twice: all of them are full in the end.
    static readonly int[] rightWagons = [1, 2, 0, 2, 0, 1];

    readonly Train train = new();
    readonly Plane plane = new();
    StageObject landing = null!;
    Parcel? parcel;
    Func<Wagon, bool> fits = _ => false;
    Routine? spelling;

    protected override float TimeToThink => Patience.Reading;

    protected override IEnumerable<Asset> Needs =>
        [
            Countryside.Sheet,
            TrainParts.Sheet,
            TrainParts.Rider,
            PlaneParts.Sheet,
            Bots.Front,
            Pellix.Front,
            GuidingPellix.AtStart,
        ];

    static float Wind => WindOfQuestion * (1 + Answered);

    // Who stands where, back to front.
    protected override void Cast()
    {
        Put("Fields", new SpriteRenderer(Countryside.Fields), Countryside.Corner).With(Sparkling(Sounds.Rustle));
        PutCloud(Screen.Spot(1300, 500), 1);
        PutCloud(Screen.Spot(330, 560), 0.86f);
        PutCloud(Screen.Spot(1690, 560), 0.8f);
        Put("Plane", plane);
        landing = Put("Landing");
        Put("Train", train, Countryside.Station - new Vector2(16, 0));
        train.Pony.SpeaksAs("Pony");
        train.Settled = TryToLoad;
        Put("Left", new Arrow(train, -1), Countryside.ArrowLeft);
        Put("Right", new Arrow(train, 1), Countryside.ArrowRight);
    }

    // What happens.
    protected override Story Play()
    {
        Sounds.Music.Play();
        train.Wagons.ForEach(wagon => wagon.Chosen = Choose);
        for (var known = 0; known < Answered; known++)
            RightWagon(known).Load(Level.Questions[known].Wanted, train.Object.Position.AsVector2());
        yield return Enter();
        yield return train.Arrive();
        train.IsHeld = false;
        if (IsFirstVisit)
            yield return Wait.For(LearnToPull());
        foreach (var question in Questions.Cast<WordPair>())
        {
            var wagon = RightWagon(Answered);
            yield return Wait.For(Deliver(question, wagon));
            Right();
            yield return Wait.For(Unpack(question, wagon));
        }
        yield return Wait.For(CatchPellix());
        Finish(isStageEmpty: true);
    }

    void PutCloud(Vector2 place, float size)
    {
        var cloud = Put("Cloud", new SpriteRenderer(Countryside.Cloud) { Order = Countryside.Clouds }, place)
            .Sized(size);
        clouds.Add(cloud);
        cloud.With(new Toy(() => Sounds.Rustle.Play()));
        cloud.MoveBy(new Vector2(-1.6f * size, 0), 24).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    // Each game begins with one of chance. Who only comes back finds everything in its wagon.
    Wagon RightWagon(int question) =>
        train.Wagons[(rightWagons[question % rightWagons.Length] + Draw(() => Chance.Range(0, 3))) % 3];

    Story Deliver(WordPair question, Wagon wagon)
    {
        var (letters, end) = (question["Alphabet"], new Item(question["CorrectOption"], null, null, null));
        plane.Show(question.Wanted, letters.Length);
        yield return Wait.For(plane.Come(loops: Answered % 2 == 1));
        yield return Tell(question.Wanted);
        var others = new Queue<string>([question["FirstOption"], question["SecondOption"]]);
        foreach (var each in train.Wagons)
            each.Write(each == wagon ? end : new Item(others.Dequeue(), null, null, null));

        Drop(letters, Countryside.Landings[Answered % Countryside.Landings.Count], Judge);
        yield return Tell(question.Wanted.Phonemes.Take(1).Select(piece => piece.Audio));
        yield return Offer(end, train.Wagons, Hint, () => Show(wagon));
        UpdateFueStatus();

        Beat Hint()
        {
            if (IsFirstVisit)
                ((IChoice)wagon).Show(Help.PointOut);
            return SpellOut();
        }
    }

    /// <summary>The child need not wait until it has come down.</summary>
    void Drop(string letters, float x, Func<Wagon, bool> isWanted)
    {
        train.IsSteered = false;
        // There each wagon is a good pull away.
        if (!Input.IsDragging)
            train.GoHome();
        fits = isWanted;
        landing.Position = new Vector3(x, Countryside.Hanging, 0);
        train.Landing = x;
        parcel = Put("Parcel", new Parcel(letters), plane.Hatch);
        foreach (var wagon in train.Wagons)
            wagon.DropTarget = landing;
        Guide.LetsWatch = true;
        StartRoutine(Land(parcel));
    }

    Story Land(Parcel falling)
    {
        yield return Wait.For(falling.Fall(landing.Position.X));
        yield return Wait.For(Befall(falling));
        var sinking = StartRoutine(falling.Sink(landing.Position.X, Wind));
        yield return Wait.Seconds(SecondsToWatch);
        Guide.LetsWatch = false;
        yield return sinking;
        TryToLoad();
    }

    Beat Show(Wagon wagon) => Hand.Drag(wagon, wagon.Object.Position.AsVector2() with { X = landing.Position.X });

    Routine SpellOut()
    {
        spelling?.Stop();
        return spelling = StartRoutine(plane.SpellOut());
    }

    // The train has been let go, or the parcel has come.
    void TryToLoad()
    {
        if (
            parcel is { Hangs: true }
            && train is { IsSteered: true, IsHeld: false }
            && train.Under(landing.Position.X) is { } wagon
        )
            StartRoutine(wagon.Role == CueRole.Wrong ? LoadAtRest(wagon) : Load(wagon));
    }

    // Who brings the right one in several pulls, or by short taps on an arrow, comes past others.
    Story LoadAtRest(Wagon wagon)
    {
        var x = train.X;
        // Who has just taken hold of it again may want to go on.
        do yield return Wait.Seconds(SecondsBetweenPulls);
        while (Input.IsPressed);
        if (train.X == x && !train.IsHeld)
            yield return Wait.For(Load(wagon));
    }

    void Choose(Wagon wagon)
    {
        if (parcel == null || train.IsHeld)
            return;
        if (parcel.Hangs)
            StartRoutine(Load(wagon));
        else
            train.Bring(wagon, landing.Position.X).Then(train.Settle);
    }

    Story Load(Wagon wagon)
    {
        train.IsHeld = true;
        // Also out of the paper hand, which would take it back.
        InteractableObject.ResetCurrentObject();
        spelling?.Stop();
        var falling = parcel!;
        yield return train.Bring(wagon, landing.Position.X);
        yield return Wait.For(falling.DropInto(wagon));
        if (fits(wagon))
            yield break;
        train.Pony.Play("snort");
        Sounds.Grumpy.Play();
        // So that all wagons are in sight again.
        train.GoHome();
        yield return Wait.For(falling.BounceBack(Wind));
        (train.IsHeld, train.IsSteered) = (false, false);
    }

    // The letters find each other, and what they mean looks out.
    Story Unpack(WordPair question, Wagon wagon)
    {
        Sounds.Right.Play();
        wagon.Write(wagon.Means, question.Wanted.Text, question["Alphabet"].Length);
        yield return Wait.Seconds(0.5f);
        wagon.Load(question.Wanted, parcel!.Place);
        parcel.Burst();
        parcel = null;
        plane.Go();
        yield return Tell(question.Wanted);
        train.Pony.Play("laugh");
        Sounds.Horse.Play();
        yield return Wait.Seconds(1.2f);
        PraiseChild();
        foreach (var each in train.Wagons)
        {
            each.DropTarget = null;
            each.Wipe();
        }
        yield return train.GoHome();
        train.IsHeld = false;
    }

    // A child's first visit: it feels how the train rolls.
    Story LearnToPull()
    {
        Guide.IsHeldBack = true;
        yield return ShowFuePellix(Sounds.Hello);
        var wagon = train.Wagons[1];
        var place = Put("Way", wagon.Object.Position.AsVector2() + new Vector2(3, 0));
        wagon.DropTarget = place;
        train.IsSteered = false;
        yield return Teach(
            Sounds.PullTheTrain,
            Wait.Until(() => train.IsSteered),
            () => Hand.Drag(wagon, place.Position.AsVector2())
        );
        wagon.DropTarget = null;
        place.Destroy();
        yield return Say(Sounds.ItRolls);
        train.GoHome();
        Guide.IsHeldBack = false;
    }
}
