using static Corvanta.Games.Town.WordPop.GameConstantsRevoVer;
using Sounds = Corvanta.Games.Town.WordPop.PopSounds;

namespace Corvanta.Games.Town.WordPop;

// A word and its match are held, at each board that is played.
public sealed partial class GameRevoVer
{
    const float UntilHeldLongEnough = 2;
    const float BetweenSparks = 0.13f;
    const int ShowingsToAWord = 3;
    const int MostWords = 3;

    static readonly int[] ways = [WORD_TO_PIC, PIC_TO_WORD, AUDIO_TO_PIC, AUDIO_TO_WORD];

    readonly List<Board> boards = [];
    readonly List<int> waysLeft = [.. ways];
    Routine? result;
    Beat telling = Wait.Frame;
    bool isHeldLongEnough;
    int changes;
    int reminders;
    int shown;

    /// <summary>Until all that play hold what they should, and something has come of it.</summary>
    Story LetHold(Func<bool> isDone)
    {
        while (!isDone())
        {
            var (seen, held) = (changes, HeldBoards);
            boards.ForEach(board => board.ShowRoles());
            yield return Offer(Wait.Until(() => changes != seen || isDone()), ShowNext);
            Hand.Hide();
            // Who plays both sides alone may not see that the other one waits.
            if (HeldBoards > held && HeldBoards < boards.Count)
                Announce(PopLines.OtherSide, unless: () => Next == null);
        }
    }

    int HeldBoards => boards.Count(board => board.IsHeld);

    protected override StandardCurriculumData? StillSought =>
        boards.OfType<HoldPanel>().FirstOrDefault(panel => !panel.IsHeld)?.Question.Wanted;

    /// <summary>To be pressed now; none while all that play hold what they should.</summary>
    HoldButton? Next => boards.Select(board => board.Next).FirstOrDefault(button => button != null);

    Beat ShowNext()
    {
        if (Next is not { } next)
            return Wait.Frame;
        // In the practice, nobody else speaks.
        if (Guide.IsHeldBack && shown++ % ShowingsToAWord == 0 && shown < MostWords * ShowingsToAWord)
            Guide.Say(Moment.Help);
        return Hand.Tap(next);
    }

    T PutBoard<T>(T board)
        where T : Board
    {
        Put("Board", board);
        board.Changed = () => changes++;
        board.Enter();
        boards.Add(board);
        return board;
    }

    // Each bunny that plays throws a word, and where it lands a board comes up.
    Story ThrowWords()
    {
        var type = CURRICULUM_TYPE;
        if (type == RANDOM)
            waysLeft.Remove(type = Chance.Pick(waysLeft));
        Say(Sounds.WordsCome);
        foreach (var side in Sides)
        {
            // Neighbours have their wrong answers in common: who plays alone gets others at each stage.
            var question = QuestionAt(2 * stage + (side + stage) % 2);
            if (side == Sides[0])
                Begin(question);
            var bunny = bunnies[side];
            bunny.Play("throw");
            yield return Wait.Seconds(0.45f);
            (stage == 1 ? Sounds.SpringThrows : Sounds.BunnyThrows).Play();
            var card = Put(
                "Card",
                new SpriteRenderer(Boards.Answer.Face) { Order = Heavens.InTheAir },
                bunny.PlaceOf("head")
            );
            card.Sized(0.5f).TurnBy(side == 0 ? -360 : 360, 0.7f);
            yield return card.JumpTo(Boards.PlaceOf(side) - new Vector2(0, 1.6f), 1.6f, 0.7f);
            card.Object.Destroy();
            var panel = PutBoard(new HoldPanel(side, question, type));
            panel.Chosen = Judge;
            panel.Changed += ShowStrain;
            panel.Early = Remind;
            yield return Wait.Seconds(0.6f);
        }
    }

    Story Answer()
    {
        isHeldLongEnough = false;
        Guide.IsHeldBack = false;
        StartRoutine(Feed());
        yield return Wait.For(LetHold(() => isHeldLongEnough));
        Guide.IsHeldBack = true;
    }

    void Judge(HoldPanel panel, bool isRight)
    {
        if (!isRight)
        {
            var before = Misses;
            Miss(panel.Question);
            panel.Misses += Misses - before;
            return;
        }
        Hit();
        FallSilent();
        telling = Tell(panel.Question.Wanted);
        result?.Stop();
        result = StartRoutine(CheckResult());
    }

    // Whoever lets go meanwhile begins anew.
    Story CheckResult()
    {
        yield return Wait.Seconds(UntilHeldLongEnough);
        yield return telling;
        Guide.Praise();
        isHeldLongEnough = boards.TrueForAll(board => board.IsHeld);
    }

    /// <summary>The more is held, the more the boss has to strain himself.</summary>
    void ShowStrain()
    {
        var held = HeldBoards;
        var isStraining = boss.Doing == "strain";
        if (held > 0 && !isStraining)
        {
            Strain.Play();
            boss.Play("strain");
        }
        else if (held == 0 && isStraining)
        {
            Strain.Stop();
            boss.Play("idle");
        }
        boss.ScaleTo(1 + 0.24f * held / boards.Count, 0.4f).Eased(Ease.OutBack);
    }

    Sounds Strain => stage == Heavens.Stages - 1 ? Sounds.BoxShakes : Sounds.BossShakes;

    // What is held sends sparks up to him.
    Story Feed()
    {
        while (!isHeldLongEnough)
        {
            foreach (var board in boards.Where(board => board.IsHeld))
            {
                var spark = Put(
                    "Spark",
                    new SpriteRenderer(PaperBits.Star) { Colour = Colour.Marigold, Order = Heavens.InTheAir },
                    board.Place + new Vector2(Chance.Range(-2f, 2f), 1.8f)
                );
                spark.Sized(0.34f).TurnBy(240, 0.6f);
                spark
                    .JumpTo(Heavens.BossPlace + new Vector2(Chance.Range(-1f, 1f), 1.8f), 0.8f, 0.6f)
                    .Then(spark.Object.Destroy);
            }
            yield return Wait.Seconds(BetweenSparks);
        }
    }

    // Of what is still to be pressed.
    void Remind()
    {
        if (Guide.IsSpeaking || IsSaying || isHeldLongEnough || Next is not { } next)
            return;
        if (boards.Exists(board => board is ReadyPanel))
            Say(PopLines.CanYouHold);
        else if (next is AnswerBox)
            Say(Sounds.ThenItsMatch);
        else
            Say(reminders++ % 2 == 0 ? Sounds.HoldTheBigOne : Sounds.PressBoth);
    }
}
