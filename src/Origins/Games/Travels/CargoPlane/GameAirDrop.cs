using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Travels.CargoPlane.OriginAudioDataAirdrop;

namespace Corvanta.Games.Travels.CargoPlane;

/// <summary>
/// A plane pulls a word and drops its first letters. The child pulls the train, so that they land in the wagon with the
/// rest; and out of the parcel comes what the word means.
/// </summary>
[Scene("GameAirDrop")]
[Habits(Habit.SetsOff, Habit.KeepsMoving, Habit.CarriesOthers, Habit.NamesFirst, Habit.TellsMore)]
public sealed partial class GameAirDrop() : WordGame("AirDrop", new AudioDB<Sounds>())
{
    const float WindOfQuestion = 0.2f;

    // Long enough for a small child to see where it comes down, and to pull on.
    const float SecondsToSink = 4.5f;

    // Whoever brings one wagon after the other reads each before it goes on.
    const float SecondsToPass = 9;

    // Who has brought so many, and waited for none, is guessing.
    const int MostPassed = 8;
    const float SecondsOfGuesser = 1.5f;

    const float BeforeAnswer = 1;

    readonly Train train = new();
    readonly Plane plane = new();
    readonly SpriteRenderer shadow = new(Countryside.Shadow) { Order = 1 };
    Parcel? parcel;
    Wagon? read;
    Routine? spelling;
    Routine? tellingOfBox;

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
        PutCloud(Screen.Spot(480, 560), 0.86f);
        PutCloud(Screen.Spot(1590, 560), 0.8f);
        Put("Plane", plane);
        Put("Train", train, Countryside.Station - new Vector2(16, 0));
        train.Pony.SpeaksAs("Pony");
        Put("Shadow", shadow).Object.IsOn = false;
        PutArrow("Left", -1, Countryside.ArrowLeft);
        PutArrow("Right", 1, Countryside.ArrowRight);
    }

    // What happens.
    protected override Story Play()
    {
        Sounds.Music.Play();
        train.Wagons.ForEach(wagon => wagon.Touched = () => Read(wagon));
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

    void PutArrow(string name, int way, Vector2 place) =>
        Put(name, new SpriteRenderer(Countryside.Arrow) { Order = Countryside.Buttons, FlipX = way < 0 }, place)
            .With(
                new Toy(() =>
                {
                    Sounds.ArrowPressed.Play();
                    train.RollOn(way);
                })
            );

    void PutCloud(Vector2 place, float size)
    {
        var cloud = Put("Cloud", new SpriteRenderer(Countryside.Cloud) { Order = Countryside.Clouds }, place)
            .Sized(size);
        clouds.Add(cloud);
        cloud.With(new Toy(() => Sounds.Rustle.Play()));
        cloud.MoveBy(new Vector2(-1.6f * size, 0), 24).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    // Never the same one twice running. Who only comes back finds everything in its wagon.
    Wagon RightWagon(int question) =>
        Draw(() =>
        {
            var place = Chance.Range(0, 3);
            for (; question > 0; question--)
                place = (place + Chance.Range(1, 3)) % 3;
            return train.Wagons[place];
        });

    Story Deliver(WordPair question, Wagon wagon)
    {
        var (letters, end) = (question["Alphabet"], new Item(question["CorrectOption"], null, null, null));
        plane.Show(question.Wanted, letters.Length);
        yield return Wait.For(plane.Come(loops: Answered % 2 == 1));
        yield return Tell(question.Wanted);
        var others = new Queue<string>([question["FirstOption"], question["SecondOption"]]);
        foreach (var each in train.Wagons)
            each.Write(each == wagon ? end : new Item(others.Dequeue(), null, null, null));

        var falling = Drop(letters, Countryside.Landings[Answered % Countryside.Landings.Count]);
        yield return Tell(question.Wanted.Phonemes.Take(1).Select(piece => piece.Audio));
        StartRoutine(Land(falling, Judge, each => each == train.Pulled ? SecondsToSink : SecondsToPass));
        yield return Offer(end, train.Wagons, Hint, () => StartRoutine(Show(wagon)));
        UpdateFueStatus();

        Beat Hint()
        {
            if (IsFirstVisit)
            {
                NoteShown();
                ((IChoice)wagon).Show(Help.PointOut);
            }
            return Spell(plane.SpellOut());
        }
    }

    /// <summary>The child need not wait until it has come down: its shadow shows where it will.</summary>
    Routine Drop(string letters, float x)
    {
        parcel = Put("Parcel", new Parcel(letters, Wind) { Touched = AnswerForBox }, plane.Hatch);
        shadow.Object.Position = new Vector3(x, Countryside.Shadows, 0);
        shadow.Object.IsOn = true;
        foreach (var wagon in train.Wagons)
            wagon.DropTarget = shadow.Object;
        train.Landing = x;
        // There each wagon is a good pull away.
        train.GoHome();
        Guide.LetsWatch = true;
        return StartRoutine(Fall(parcel));
    }

    Story Fall(Parcel falling)
    {
        yield return Wait.For(falling.Fall(train.Landing));
        yield return Wait.For(Befall(falling));
        yield return Wait.For(falling.Glide(train.Landing));
    }

    // Into whichever wagon stands below, and it tells none from another. Whoever pulls on has all the time anew.
    Story Land(Beat falling, Func<Wagon, bool> fits, Func<Wagon, float> seconds)
    {
        yield return falling;
        var passed = 0;
        while (true)
        {
            Guide.LetsWatch = false;
            yield return Wait.Until(() => train.Below != null);
            // Whoever errs again and again does not only watch.
            Guide.LetsWatch = MissesNow < MissesBeforePointing;
            var (wagon, isShown) = (train.Below!, Hand.IsShowing);
            var isGuessed = passed >= MostPassed && !isShown;
            var sinking = parcel!.SinkTo(wagon, isGuessed ? SecondsOfGuesser : seconds(wagon));
            yield return Wait.Any(sinking, Wait.Until(() => train.Below != wagon));
            if (!sinking.IsOver)
            {
                sinking.Kill();
                passed += isShown ? 0 : 1;
                yield return parcel.Rise();
                continue;
            }
            train.IsHeld = true;
            // Also a hand that goes on resting there has to take hold of it anew.
            InteractableObject.ResetCurrentObject();
            spelling?.Stop();
            yield return Wait.For(parcel.DropInto(wagon));
            if (fits(wagon))
                yield break;
            train.Pony.Play("snort");
            Sounds.Grumpy.Play();
            // From here the child goes on, unless a wagon is out of its sight.
            if (train.IsPartlyAway)
                train.GoHome();
            train.IsHeld = false;
            yield return Wait.For(parcel.BounceBack());
            Guide.LetsWatch = false;
            yield return Wait.Until(() => train.Below != wagon);
        }
    }

    // What the hand has left there comes down as slowly.
    Story Show(Wagon wagon)
    {
        // What it only shows goes back to where it was, and there the parcel would come down into another one again. Nor does
        // anybody see what is shown beside the picture.
        if (train.IsPartlyAway || train.Below != null && !Guide.LetsWatch)
            yield return train.GoHome();
        // The child may have taken hold of it meanwhile.
        if (!Guide.IsHinting)
            yield break;
        yield return Hand.Drag(wagon, wagon.Object.Position.AsVector2() with { X = train.Landing });
        yield return Wait.While(() => train.Below != null);
    }

    // Whoever pulls at the box itself is told what to pull at, unless its tap there has brought a wagon.
    void AnswerForBox()
    {
        if (tellingOfBox is not { IsRunning: true })
            tellingOfBox = StartRoutine(Telling());

        Story Telling()
        {
            yield return Wait.Until(() => Guide.Untouched >= BeforeAnswer);
            if (Guide.LetsWatch)
                yield break;
            yield return Guide.Say(Guide.TableOf(GuidedAs)!["AgainBox"], Moment.Again, () => !Guide.LetsWatch);
            yield return Wait.Seconds(Patience.BetweenReminders);
        }
    }

    // Whoever taps on hears its letters to the end.
    void Read(Wagon wagon)
    {
        Sounds.Knock.Play();
        if (read != wagon || spelling is not { IsRunning: true })
            Spell(wagon.Read());
        read = wagon;
    }

    Routine Spell(Story letters)
    {
        read = null;
        spelling?.Stop();
        return spelling = StartRoutine(letters);
    }

    // The letters find each other, and what they mean looks out.
    Story Unpack(WordPair question, Wagon wagon)
    {
        Sounds.Right.Play();
        train.Wagons.ForEach(each => each.Wipe());
        wagon.Write(question.Wanted, question["Alphabet"].Length);
        yield return Wait.Seconds(0.5f);
        wagon.Load(question.Wanted, parcel!.Place);
        OpenParcel();
        plane.Go();
        yield return Tell(question.Wanted);
        train.Pony.Play("laugh");
        Sounds.Horse.Play();
        yield return Wait.Seconds(1.2f);
        PraiseChild();
        wagon.Wipe();
        yield return train.GoHome();
        train.IsHeld = false;
    }

    void OpenParcel()
    {
        parcel!.Burst();
        parcel = null;
        shadow.Object.IsOn = false;
        train.Wagons.ForEach(wagon => wagon.DropTarget = null);
    }

    // A child's first visit: it feels how the train rolls.
    Story LearnToPull()
    {
        Guide.IsHeldBack = true;
        yield return ShowFuePellix(Sounds.Hello);
        var wagon = train.Wagons[1];
        var place = Put("Way", wagon.Object.Position.AsVector2() + new Vector2(3, 0));
        wagon.DropTarget = place;
        yield return Teach(
            Sounds.PullTheTrain,
            Wait.Until(() => !Hand.IsShowing && Math.Abs(train.X - Countryside.Station.X) > 1),
            () => Hand.Drag(wagon, place.Position.AsVector2())
        );
        wagon.DropTarget = null;
        place.Destroy();
        yield return Say(Sounds.ItRolls);
        train.GoHome();
        Guide.IsHeldBack = false;
    }
}
