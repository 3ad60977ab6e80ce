using Sounds = Corvanta.Games.Toybox.ZoomingGame.ZoomingAudioDB;

namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>
/// The child pushes a rocket or a penguin along its way, from sound to sound. When all are on board, they make a word.
/// </summary>
[Scene("Rocket Zoom", Theme.Rockets)]
[Scene("Penguin Slide", Theme.Arctic)]
[NeedsLesson]
public sealed partial class Zooming(Theme theme) : MiniGame(new AudioDB<Sounds>())
{
    static readonly SoundTable openings = SoundTable.Named("Zooming.Timelines");

    readonly Journey journey = Journey.Of(theme);
    readonly SoundSource narrator = new();
    readonly LetterColours colours = new();
    readonly List<SpriteRenderer> trophies = [];
    readonly SpriteRenderer track = new();
    Traveller traveller = null!;
    WordBoard board = null!;
    Question? asked;

    protected override IEnumerable<Asset> Needs =>
        [journey.Sheet, journey.Traveller, .. journey.Friends, WordBoard.Sheet, openings];

    protected override void Cast()
    {
        var scenery = Put("Scenery");
        scenery.Add(Sparkling(Sounds.SFX_Tap));
        journey.PutScenery(scenery);
        scenery.Put("Track", track, Screen.Spot(0, 0));
        traveller = Put("Traveller", new Traveller(journey), offStage);
        traveller.Touched += Touch;
        traveller.FlightChanged += Roar;
        if (journey.CanBeOutrun)
            traveller.Outrun += () => StartRoutine(SlowDown());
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
    }

    protected override Story Play()
    {
        Sounds.Music_Space_Main.Play();
        yield return Enter();

        foreach (var (number, question) in Questions.Index())
        {
            var treasures = LayOut(number, question);
            yield return Arrive();
            if (number == 0 && Chance.Value < 0.5f)
                narrator.Play(openings[$"{theme}.StartTimeline"]);

            asked = question;
            foreach (var treasure in treasures)
                yield return Wait.For(Fetch(treasure, isFirst: treasure == treasures[0]));
            Right();
            if (number == 0)
                Analytics.RecordTapsForScreen1();

            yield return Wait.For(ShowWord(question, trophies[number]));
            treasures.ForEach(treasure => treasure.Object.Destroy());
        }

        Complete();
        yield return Wait.For(Celebrate());
        Finish();
    }

    // Whole it is heard at each push, and in pieces on the way.
    void Touch()
    {
        Hit();
        Sounds.SFX_Tap.Play();
        asked?.Wanted.Audio.PlayCurriculum();
    }

    void Roar(bool isFlying)
    {
        if (isFlying)
            journey.Flight.Play();
        else
            journey.Flight.FadeOut(0.4f);
    }

    // All the sounds together are read as one, and the picture is kept.
    Story ShowWord(Question question, SpriteRenderer trophy)
    {
        var word = journey.WordOf(question);
        yield return Wait.All(Guide.Say(Moment.Right), Leave());
        yield return board.Show(word.Image);
        if (word != question.Wanted)
            yield return board.Read(question.Wanted);
        yield return board.Read(word, question.Wanted.Text);
        yield return Wait.Seconds(0.7f);

        var picture = board.HandOver();
        board.GoAway();
        Sounds.Space_LaserPowerUpFast.Play();
        picture.ScaleTo(0.33f, 0.6f);
        yield return picture.JumpTo(trophy.Object.ToWorld(trophyMiddle).AsVector2(), 1, 0.6f);
        picture.SetParent(trophy.Object);
        Particles.Burst(ParticleKind.Stars, picture.Position.AsVector2());
    }

    Story Celebrate()
    {
        Sounds.Music_Space_Main.FadeOut(1);
        track.Object.IsOn = false;
        yield return Wait.For(journey.End(traveller));
        foreach (var trophy in trophies)
        {
            Sounds.Space_SpaceBurst.Play();
            Particles.Burst(ParticleKind.Confetti, trophy.Object.ToWorld(trophyMiddle).AsVector2());
            yield return Wait.Seconds(0.35f);
        }
        yield return Wait.Seconds(0.8f);
    }
}
