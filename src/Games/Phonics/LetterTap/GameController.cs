using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>What <see cref="LetterDoors"/> and <see cref="NumberTrain"/> share: levels, doors, tracing and leaving.</summary>
[NeedsLesson]
abstract partial class GameController(string? look, string paper) : MiniGame(new AudioDB<Sounds>(look), paper)
{
    public static readonly IReadOnlyDictionary<string, string> numberTextConversions =
        "zero one two three four five six seven eight nine ten"
            .Split(' ')
            .Index()
            .ToDictionary(name => $"{name.Index}", name => name.Item);

    public static GameController? Instance => Find.First<GameController>();

    public Configuration Configuration { get; } = new();

    /// <summary>The letters that carry the sound take the skill's colour also in a word that brings no colours.</summary>
    public bool ColorCoding { get; set; }

    public Camera GameCamera { get; } = new();

    public DarkBackground DarkBackground { get; } = new(DrawOrder.Dark);

    public TraceDoor traceDoor { get; protected set; } = null!;

    /// <summary>The doors of the present level, from left to right.</summary>
    public List<Door> DoorsInPlay { get; } = [];

    public int activeLevel { get; protected set; }

    public int completedDoors { get; protected set; }

    /// <summary>The child is painting.</summary>
    public bool tracing { get; private set; }

    public Question Level => Configuration.Levels[activeLevel];

    /// <summary>The doors may be tapped, and none of them has the word.</summary>
    public bool IsChildsTurn => DoorsInPlay.Count > 0 && DoorsInPlay.TrueForAll(door => door.IsReady);

    /// <summary>The child is being shown something.</summary>
    public bool IsHinting => Guide.IsHinting || Hand.IsShowing;

    protected override float TimeToThink => tracing ? Patience.Reading : base.TimeToThink;

    /// <summary>The curriculum's pillar that these doors can teach.</summary>
    public abstract string Pillar { get; }

    /// <summary>Whoever stands by, and is glad with the child.</summary>
    protected List<Actor> Onlookers { get; } = [];

    /// <summary>What of a question there is to find.</summary>
    public abstract IEnumerable<StandardCurriculumData> BehindDoors(Question question);

    /// <summary>The onlookers all make this motion.</summary>
    public void Rejoice(string motion) => Onlookers.ForEach(onlooker => onlooker.Play(motion));

    public void GoToMenu() => Tweens.In(Object.Scene).Named(Configuration.TweenId.General).Kill();

    /// <summary>Leaves without reporting the game as completed.</summary>
    public void EndGame()
    {
        GoToMenu();
        ((IWayBack)Back).OnBackToMissionArea();
    }

    public static void FadeOutBGM()
    {
        Sounds.BGM.FadeOut(1);
        Sounds.NatureAmbience.FadeOut(0.5f);
    }

    protected override void Learn(Lesson lesson)
    {
        new DataListener(this).OnReceiveData(lesson);
        activeLevel = Done.Count;
        foreach (var level in Configuration.Levels)
            Analytics.CreateQuestion(level, mechanic: "trace");
    }

    protected sealed override Story Play() => StartGame();

    Story StartGame()
    {
        yield return Enter();
        if (Configuration.Levels is [])
        {
            Log.Warning("The lesson has nothing to put behind the doors.", this);
            EndGame();
            yield break;
        }
        AudioController.PlayBGM();
        yield return Wait.For(PlayLevels());
        Finish(isStageEmpty: true);
    }

    /// <summary>From the first level to the end of the ending.</summary>
    protected abstract Story PlayLevels();

    /// <summary>The doors are there: what is to be done with them?</summary>
    protected virtual Beat SayTask()
    {
        Guide.Note(Moment.Task);
        // Some may be open from an earlier visit.
        return Guide.Say(completedDoors == 0 ? Moment.Task : Moment.Again);
    }

    /// <summary>Deals the level's words to these doors, by chance.</summary>
    protected void InitLevel(IEnumerable<Door> doors)
    {
        var hidden = ShuffleForLevel(Level.Parts);
        DoorsInPlay.Clear();
        DoorsInPlay.AddRange(doors.Take(hidden.Count));
        foreach (var (door, entry) in DoorsInPlay.Zip(hidden))
            door.Fill(Level, entry);
        completedDoors = DoorsInPlay.Count(IsOpen);
    }

    /// <summary>Each level in an order of its own, which is the same for a child that comes back to it.</summary>
    protected List<T> ShuffleForLevel<T>(IReadOnlyList<T> things) =>
        Draw(() => Configuration.Levels.Select(_ => GameUtils.ShuffleList(things)).ToList())[activeLevel];

    /// <summary>The child has done it, maybe at an earlier visit.</summary>
    protected bool IsOpen(Door door) => HasDone(DeedOf(door));

    protected static string DeedOf(Door door) => $"{door.Level.Wanted.Text} {door.Curriculum.Text}";

    // Nothing behind a door is wrong.
    protected override float? Share(Question question) => null;

    protected override int PlaceInReport(Question question) => activeLevel;

    protected void CompleteQuestion()
    {
        if (activeLevel == 0)
            Analytics.RecordTapsForScreen1();
        Right();
    }

    /// <summary>
    /// Hands the brush to the child, and ends when the letter is painted. Who waits before a new one sees all of it written.
    /// </summary>
    protected Story OpenTracingMode()
    {
        tracing = true;
        var (painting, painted) = (traceDoor.BrushableTextHandler, traceDoor.Trace());
        // Who comes back to paint has opened all doors.
        Guide.Note(Moment.Task);
        // Several wagons want the same number. From the second on, it is only named.
        if (lettersAsked.Add(Level.Wanted.Text))
            Guide.Say(Moment.Paint);
        else
        {
            Guide.Note(Moment.Paint);
            Tell(Level.Wanted);
        }
        yield return Offer(painted, PulseDots, ShowWriting);
        tracing = false;

        Beat ShowWriting() =>
            !Hand.Acts && lettersShown.Add(Level.Wanted.Text)
                ? painting.DemonstrateWriting(Hand)
                : painting.Demonstrate(Hand);
    }

    /// <summary>It hangs on a thread, never quite comes to rest, and swings when it is touched.</summary>
    protected StageObject Hang(Sprite picture, Vector2 hook)
    {
        var hanging = Put(
            picture.Name,
            new SpriteRenderer(picture) { Order = DrawOrder.BackgroundPattern },
            hook
        ).Object;
        var spring = hanging.Add(new Springy());
        hanging.Add(new Tappable { Tapped = { () => spring.Nudge(40), () => Sounds.Open.Play() } });
        hanging.LocalAngle = -1.5f;
        hanging.TurnTo(1.5f, Chance.Range(2.2f, 3f)).Eased(Ease.InOutSine).ThereAndBack().Forever();
        return hanging;
    }

    /// <summary>Puts an onlooker on stage, who hops when touched.</summary>
    protected Actor Invite(Actor actor, Vector2 at, float size)
    {
        Onlookers.Add(Put("Onlooker", actor, at).Sized(size));
        actor.Order = DrawOrder.Onlookers;
        if (actor.Puppet == Bots.Front)
            actor.Play("bob");
        return actor.With(new Tappable { Tapped = { () => actor.Play("hop"), () => Sounds.EndingJump.Play() } });
    }
}
