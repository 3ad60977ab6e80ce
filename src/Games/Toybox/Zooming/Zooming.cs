using Sounds = Corvanta.Games.Toybox.ZoomingGame.ZoomingAudioDB;

namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>
/// The child pushes a rocket or a penguin along its way, from sound to sound. When all are on board, they make a word.
/// </summary>
[Scene("Rocket Zoom", Theme.Rockets)]
[Scene("Penguin Slide", Theme.Arctic)]
[NeedsLesson]
[Habits(Habit.NamesFirst)]
public sealed partial class Zooming(Theme theme) : MiniGame(new AudioDB<Sounds>())
{
    static readonly SoundTable openings = SoundTable.Named("Zooming.Timelines");

    readonly Journey journey = Journey.Of(theme);
    readonly SoundSource narrator = new();
    readonly LetterColours colours = new();
    readonly List<SpriteRenderer> trophies = [];
    readonly SpriteRenderer track = new();
    StageObject roads = null!;
    Traveller traveller = null!;
    Train train = null!;
    WordBoard board = null!;

    protected override IEnumerable<Asset> Needs =>
        [journey.Sheet, journey.Traveller, .. journey.Friends, WordBoard.Sheet, Train.Sheet, openings];

    protected override void Cast()
    {
        var scenery = Put("Scenery");
        scenery.Add(Sparkling(Sounds.SFX_Tap));
        journey.PutScenery(scenery);
        roads = new StageObject("Roads", scenery);
        roads.Put("Track", track, corner);
        traveller = Put("Traveller", new Traveller(journey), offStage);
        traveller.Touched += Touch;
        traveller.FlightChanged += Roar;
        if (journey.CanBeOutrun)
            traveller.Outrun += () => StartRoutine(SlowDown());
        train = Put("Train", new Train(traveller, journey.Ring));
        board = Put("Board", new WordBoard(colours));
        Put("Narrator", narrator);
    }

    public override IEnumerable<Question> Taught => Lesson.Questions.Where(each => journey.SoundsOf(each).Any());

    protected override string Mechanic => "drag";

    // No push is wrong.
    protected override float? Share(Question question) => null;

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        for (var i = 0; i < Agenda.Count; i++)
            trophies.Add(
                Put($"Trophy {i}", new SpriteRenderer(journey.Trophy), Screen.Spot(330 + i * 190, -20 + i % 2 * 40))
                    .With(new Toy(() => Sounds.SFX_GuidesAppear.Play()) { Swings = true })
            );
        foreach (var question in Done)
            train.Couple(journey.WordOf(question));
    }

    protected override Story Play()
    {
        Sounds.Music_Space_Main.Play();
        yield return Enter();

        foreach (var (number, question) in NumberedQuestions)
        {
            yield return Wait.For(ChooseWay(number));
            var treasures = LayOut(question);
            var fetched = treasures.FindAll(treasure => !treasure.Object.IsOn);
            yield return Wait.For(Arrive(fetched is [.., var last] ? last.Share : Start));
            if (number == 0 && fetched is [] && Chance.Value < 0.5f)
                narrator.Play(openings[$"{theme}.StartTimeline"]);

            foreach (var (place, treasure) in treasures.Index().Skip(fetched.Count))
            {
                if (place >= journey.UntilItRaces(treasures.Count) && traveller.Haste == 1)
                    SpeedUp();
                yield return Wait.For(Fetch(treasure, place, isLast: treasure == treasures[^1]));
            }
            yield return Wait.While(() => snatching is { IsRunning: true });
            (traveller.Haste, traveller.Hovers) = (1, true);
            if (number == 0)
                Analytics.RecordTapsForScreen1();

            yield return Wait.For(ShowWord(question));
            treasures.ForEach(treasure => treasure.Object.Destroy());
        }

        yield return Wait.For(Celebrate());
        Finish();
    }

    void Touch()
    {
        Sounds.SFX_Tap.Play();
        if (AskedNow == null && !traveller.IsRacing)
            traveller.Play("wiggle");
    }

    void Roar(bool isFlying)
    {
        if (isFlying)
            journey.Flight.Play();
        else
            journey.Flight.FadeOut(0.4f);
    }

    // All the sounds together are read as one, and what they mean comes along from now on.
    Story ShowWord(Question question)
    {
        var word = journey.WordOf(question);
        yield return board.Show(word.Image);
        yield return AudioHandler.Reading(StartRoutine(board.Read(word, question.Wanted)));
        yield return Guide.Say(Moment.Right);
        yield return Wait.Seconds(0.5f);

        Sounds.Space_LaserPowerUpFast.Play();
        var hop = train.Take(word, from: board.HandOver());
        board.GoAway();
        yield return hop;
        Sounds.SFX_TapOnMe.Play();
        traveller.Play("wiggle");
        yield return Wait.For(Depart());
    }

    Story Celebrate()
    {
        Sounds.Music_Space_Main.FadeOut(1);
        track.Object.IsOn = false;
        yield return Wait.For(journey.End(traveller, train));
        foreach (var (found, trophy) in train.Unhitch().Zip(trophies))
        {
            Sounds.Space_SpaceBurst.Play();
            // It swings along.
            found.Object.SetParent(trophy.Object);
            found.ScaleTo(0.85f, 0.5f);
            found
                .JumpTo(trophyMiddle, 1, 0.5f, local: true)
                .Then(() => Particles.Burst(ParticleKind.Confetti, found.Object.Position.AsVector2()));
            yield return Wait.Seconds(0.35f);
        }
        yield return Wait.Seconds(0.8f);
    }
}
