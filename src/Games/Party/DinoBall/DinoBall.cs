using System.Globalization;
using Sounds = Corvanta.Games.Party.DinoBallGame.DinoBallAudioDB;

namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>Two dinosaurs throw a ball each. The child throws the one that matches the board through its hoop.</summary>
[Scene("Dino Ball"), NeedsLesson]
public sealed partial class DinoBall() : MiniGame(new AudioDB<Sounds>(), Colour.Lilac)
{
    const float UntilItGoesByItself = 8;

    readonly LetterColours colours = new();
    readonly Player[] dinos = [new(DinoPuppet.Spiky, "Rory"), new(DinoPuppet.Shy) { FacesLeft = true }];
    readonly List<Ball> balls = [];
    readonly List<StageObject> fans = [];
    Camera view = null!;
    Emblem wish = null!;
    Hoop hoop = null!;
    Ball wanted = null!;
    Routine? goingByItself;
    Routine? telling;
    bool isFound;
    int misses;

    protected override IEnumerable<Asset> Needs => [Court.Sheet, Emblem.Sheet, DinoPuppet.Spiky, DinoPuppet.Shy];

    protected override void Cast()
    {
        view = Put("Camera", new Camera());
        view.Object.Tag = Camera.MainTag;
        var hall = Put("Hall", new SpriteRenderer(Court.Hall), Court.Corner).With(Sparkling(Sounds.SFX_Tap)).Object;
        PutFans("Back fans", Court.BackFans);
        Put("Back bench", new SpriteRenderer(Court.BackBench), Court.Corner);
        PutFans("Front fans", Court.FrontFans);
        Put("Floor", new SpriteRenderer(Court.Floor), Court.Corner).With(Sparkling(Sounds.SFX_Tap));
        PutWalls(hall);
        hoop = Put("Hoop", new Hoop(wish = new Emblem(colours, 2.8f, order: 1)), Court.Ring);
        hoop.Touched += () => Tell(Repeat());
        foreach (var (i, dino) in dinos.Index())
        {
            Put($"Dino {i}", dino, Court.Dinos[i] + (i * 2 - 1) * Court.Wings).Sized(1.25f);
            dino.Touched += () => Sounds.SFX_DinoReady.Play();
        }
    }

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        foreach (var question in lesson.Questions)
            Analytics.CreateQuestion(question, mechanic: "drag");
    }

    protected override Story Play()
    {
        Sounds.SFX_BGMusic.Play();
        yield return Enter();
        Sounds.SFX_SlideSports.Play();
        yield return Wait.All([.. dinos.Zip(Court.Dinos, (dino, place) => dino.Enter(place))]);

        foreach (var (number, question) in Lesson.Questions.Index())
        {
            using (InputController.Disabled)
                yield return Wait.For(BringBalls(question, isFirst: number == 0));

            Analytics.StartQuestion();
            yield return Offer(Wait.Until(() => isFound), Shimmer, () => Hand.Drag(wanted, Court.Ring));
            Analytics.QuestionInteracted();
            Analytics.CompleteQuestion(number, Accuracy(question));
            if (number == 0)
                Analytics.RecordTapsForScreen1();

            using (InputController.Disabled)
                yield return Wait.For(Score(number));
        }

        Complete();
        yield return Wait.For(RainBalls());
        Finish();
    }

    Story BringBalls(Question question, bool isFirst)
    {
        (isFound, misses) = (false, 0);
        Sounds.SFX_NextCurriculum.Play();
        wish.Show(question.Wanted, Lesson.GuiseOfWish, Lesson.IsColourCoded);
        yield return wish.Read();

        List<StandardCurriculumData> items = [question.Wanted, .. question.Others.Take(1)];
        items.Shuffle();
        Sounds.SFX_DinoGive.Play();
        foreach (var (i, item) in items.Index())
        {
            dinos[i].Play("throw");
            yield return Wait.Seconds(0.35f);
            var ball = PutBall(item, i, isWanted: item == question.Wanted);
            yield return ball.Object.JumpTo(Court.Rests[i], 2.2f, 0.7f).Eased(Ease.Linear);
            Sounds.SFX_BallDropped.Play();
            ball.Object.JumpTo(Court.Rests[i], 0.6f, 0.4f).Eased(Ease.Linear);
        }
        yield return isFirst
            ? Say(Sounds.Dialogue_InstructionalDialogue, insteadOf: Moment.Task)
            : Guide.Say(Moment.Task);
        foreach (var ball in balls)
            yield return ball.Read();
    }

    Ball PutBall(StandardCurriculumData item, int side, bool isWanted)
    {
        var emblem = new Emblem(colours, 1.3f, order: 23);
        var ball = Put($"Ball {item.Text}", new Ball(Court.Ball(side), emblem), Court.Dinos[side] + 3 * Vector2.UnitY);
        emblem.Show(item, Lesson.GuiseOfAnswers, Lesson.IsColourCoded);
        (ball.Home, ball.DropTarget) = (Court.Rests[side], hoop.Object);
        ball.Role = isWanted ? CueRole.Wanted : CueRole.Wrong;
        ball.Shot += Judge;
        balls.Add(ball);
        if (isWanted)
            wanted = ball;
        return ball;
    }

    void Judge(Ball ball)
    {
        goingByItself?.Stop();
        telling?.Stop();
        if (ball == wanted)
            isFound = true;
        else
            StartRoutine(Miss(ball));
    }

    string Accuracy(Question question) =>
        Math.Max(0, 1 - misses / (question.Others.Count + 1f)).ToString(CultureInfo.InvariantCulture);
}
