using Sounds = Corvanta.Games.Party.DinoBallGame.DinoBallAudioDB;

namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>Two players throw a ball each. The child throws the one that matches the board up to it.</summary>
[Scene("Dino Ball", Theme.Sports)]
[Scene("Moon Ball", Theme.NurseryRhymes)]
[NeedsLesson]
public sealed partial class DinoBall(Theme theme)
    : MiniGame(new AudioDB<Sounds>(theme == Theme.Sports ? null : "FF1"), Colour.Lilac)
{
    const int MostLeaning = 1;

    readonly LetterColours colours = new();
    readonly Arena arena = Arena.Of(theme);
    readonly List<Ball> balls = [];
    readonly DarkBackground dark = new();
    Camera view = null!;
    Emblem wish = null!;
    Ball wanted = null!;
    Routine? telling;

    // How many more right answers have come from the left than from the right.
    int leaning;

    internal Hoop Hoop { get; private set; } = null!;

    internal List<Player> Players { get; } = [];

    public override IEnumerable<Question> Taught => Lesson.InTurn();

    protected override string Mechanic => "drag";

    protected override float TimeToThink => Lesson.GuiseOfAnswers == Guise.Text ? Patience.Reading : base.TimeToThink;

    protected override IEnumerable<Asset> Needs =>
        [arena.Sheet, Pitch.Sheet, Emblem.Sheet, .. arena.Players, .. arena.Onlookers];

    protected override void Cast()
    {
        view = Put("Camera", new Camera());
        view.Object.Tag = Camera.MainTag;
        var scenery = Put("Scenery", Sparkling(Sounds.SFX_Tap), Pitch.Corner).Object;
        arena.PutScenery(scenery);
        PutWalls();
        Hoop = Put("Hoop", new Hoop(wish = new Emblem(colours, 2.4f, order: 1), arena), Pitch.Ring);
        Hoop.Touched += Repeat;
        Put("Dark", dark);
        var team = Chance.Range(0, Player.Teams.Length);
        foreach (var (i, puppet) in arena.Players.Index())
        {
            var player = new Player(puppet, arena.TeamWear, i == 0 ? arena.Speaker : null)
            {
                FacesLeft = i == 1,
                Team = team,
            };
            Players.Add(
                Put($"Player {i}", player, Pitch.Players[i] + (i * 2 - 1) * Pitch.Wings).Sized(arena.PlayerSize)
            );
            player.Touched += () => Sounds.SFX_DinoReady.Play();
        }
    }

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        if (Done is not [])
            foreach (var (player, place) in Players.Zip(Pitch.Players))
                player.Object.Position = new Vector3(place, 0);
    }

    protected override Story Play()
    {
        Sounds.SFX_BGMusic.Play();
        yield return Enter();
        if (Done is [])
        {
            Sounds.SFX_SlideSports.Play();
            yield return Wait.All([.. Players.Zip(Pitch.Players, (player, place) => player.Enter(place))]);
        }

        foreach (var (number, question) in NumberedQuestions)
        {
            using (InputController.Disabled)
                yield return Wait.For(BringBalls(question));

            // Who knows the ball throws it, whatever is still to be said.
            telling = StartRoutine(Explain(isFirst: number == 0));
            yield return Offer(question.Wanted, balls, Shimmer, () => Hand.Drag(wanted, Pitch.Ring));
            if (number == 0)
                Analytics.RecordTapsForScreen1();
            Right();

            using (InputController.Disabled)
                yield return Wait.For(Score(number));
        }

        Sounds.SFX_BGMusic.FadeOut(1);
        Sounds.SFX_Victory.Play();
        yield return Wait.For(arena.Celebrate(this));
        Finish();
    }

    internal Beat SayGoodbye() => Say(Sounds.Dialogue_VictoryDialogue, insteadOf: Moment.Done);

    Story BringBalls(Question question)
    {
        Sounds.SFX_NextCurriculum.Play();
        wish.Show(question.Wanted, Lesson.GuiseOfWish, Lesson.IsColourCoded);
        yield return wish.Read();

        Sounds.SFX_DinoGive.Play();
        balls.AddRange(Deal(question).Select(dealt => PutBall(dealt.Item, dealt.Side)));
        wanted = balls.Find(ball => ball.Means == question.Wanted)!;
        foreach (var ball in balls)
            yield return Wait.For(ThrowIn(ball));
    }

    Story Explain(bool isFirst)
    {
        yield return isFirst
            ? Say(Sounds.Dialogue_InstructionalDialogue, insteadOf: Moment.Task)
            : Guide.Say(Moment.Task);
        // What is written on them is for the child to read.
        if (Lesson.GuiseOfAnswers == Guise.Sound)
            yield return Wait.For(InTheLight(ReadBalls()));
    }

    // From the left to the right. Neither side has the right ball much oftener than the other. For practice, without a wrong one, a single ball comes.
    List<(int Side, Item Item)> Deal(Question question)
    {
        var side =
            leaning > MostLeaning ? 1
            : leaning < -MostLeaning ? 0
            : Chance.Range(0, 2);
        leaning += side == 0 ? 1 : -1;
        List<(int Side, Item Item)> dealt = [(side, question.Wanted)];
        if (question.Others is [var other, ..])
            dealt.Insert(1 - side, (1 - side, other));
        return dealt;
    }

    Ball PutBall(Item item, int side)
    {
        var emblem = new Emblem(colours, 1.5f, order: 23);
        var ball = new Ball(arena, side, item, emblem) { Home = Pitch.Rests[side] };
        Put($"Ball {item.Text}", ball, Pitch.Hands(side)).Object.IsOn = false;
        emblem.Show(item, Lesson.GuiseOfAnswers, Lesson.IsColourCoded);
        ball.DropTarget = Hoop.Net;
        ball.Touched += FallSilentAtBoard;
        return ball;
    }

    Story ThrowIn(Ball ball)
    {
        Players[ball.Side].Play("throw");
        yield return Wait.Seconds(0.35f);
        ball.Object.IsOn = true;
        yield return ball.Object.JumpTo(Pitch.Rests[ball.Side], 2.2f, 0.7f).Eased(Ease.Linear);
        Sounds.SFX_BallDropped.Play();
        yield return ball.Object.JumpTo(Pitch.Rests[ball.Side], 0.6f, 0.4f).Eased(Ease.Linear);
    }
}
