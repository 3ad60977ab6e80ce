using Sounds = Corvanta.Games.Monsters.JumpingJelliesGame.JumpingJelliesAudioDB.NAME;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>
/// Each jelly says what is on its belly and splits into four smaller ones. In the end the crowned jelly bursts all over
/// the screen.
/// </summary>
[Scene("Jumping Jellies", SkinName.HOME)]
[Scene("Jumping Jellies Ocean", SkinName.OCEAN)]
[Scene("Jumping Jellies Fairytale", SkinName.FAIRYTALES)]
[NeedsLesson]
[Habits(Habit.LightsUpAtOnce)]
public sealed partial class JumpingJellies(SkinName skin) : MiniGame(new AudioDB<Sounds>(), Colour.Egg)
{
    // The crowned jelly takes turns with the first two.
    const int FewestItems = 2;

    static readonly string[] competencies =
    [
        "Letter Sounds",
        "Letter Blends 1",
        "Letter Blends 2",
        "Sight Words 1",
        "Number Recognition 1",
        "Number Recognition 2",
    ];

    readonly Dressing dressing = Dressing.Of(skin);
    readonly LetterColours colours = new();
    readonly List<StandardCurriculumData> items = [];
    readonly List<Jelly> jellies = [];
    Hops hops = Hops.Party;
    Camera view = null!;

    protected override IEnumerable<Asset> Needs => [dressing.Sheet, dressing.JellySheet, Pieces.Sheet];

    protected override void Cast()
    {
        view = Put("Camera", new Camera());
        view.Object.Tag = Camera.MainTag;
        var scenery = Put("Scenery");
        scenery.Add(new Tappable { Tapped = { TouchBeside } });
        dressing.PutScenery(scenery);
        Put("Room", new Room());
        Put("Front", new SpriteRenderer(dressing.Front) { Order = Slime.BehindFront + 1 }, Screen.Spot(0, 0));
        Put("Dark", dark);
        dark.Sprite.Masking = Masking.Outside;
        Put("Light", light.Covering(dark.Sprite.Order, dark.Sprite.Order));
    }

    public override IEnumerable<Question> Taught => items.Select(item => new Question(item, [], []));

    // No tap is wrong.
    protected override float? Share(Question question) => null;

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        hops = Hops.For(lesson.Game);
        if (competencies.Contains(lesson.Game.Competency))
            items.AddRange(lesson.Wanted);
        foreach (var (number, question) in Done.Index())
            ShowStain(number, KindOf(number), question.Wanted);
    }

    protected override Story Play()
    {
        Sounds.BGM.Play();
        yield return Enter();
        if (items.Count < FewestItems)
        {
            Log.Warning($"Wrong curriculum from system {Lesson.Game.Competency}: {items.Count} items");
            Back.OnBackToMissionArea();
            yield break;
        }

        foreach (var (number, question) in NumberedQuestions)
        {
            yield return Wait.For(LetOut(question.Wanted, number));
            yield return Ask(Wait.Until(() => jellies.Count == 0), PointOut);
            if (number == 0)
                Analytics.RecordTapsForScreen1();
        }

        yield return Wait.For(MeetBoss());
        Complete();
        yield return Wait.For(CoverScreen());
        yield return Wait.For(dressing.End(this));
        Finish(isStageEmpty: true);
    }

    protected override void OnDestroyed() => Bodies.Pace = 1;

    // The drain gurgles, and spits out a big one.
    Story LetOut(StandardCurriculumData item, int number)
    {
        Particles.Burst(ParticleKind.Bubbles with { Rate = 14, Duration = 1.4f }, dressing.Drain + Vector2.UnitY);
        yield return Sounds.slime.Play();
        var kind = KindOf(number);
        var jelly = Add(new Jelly(kind, SlimeScale.BigSlime, item, colours, hops), dressing.Drain);
        Sounds.jellyHopin.Play();
        Particles.Burst(Drops(kind.Hue), dressing.Drain + Vector2.UnitY);
        yield return Wait.For(jelly.HopOut(new Vector2(Chance.Range(-1.5f, 1.5f), Room.Floor + jelly.Radius)));
        Sounds.bounce.Play();
        ShowStain(number, kind, item);
        if (number == 0)
            Say(Sounds.JellyIntro1, insteadOf: Moment.Task);
        else
            Guide.Say(Moment.Task);
    }

    JellyKind KindOf(int number) => dressing.Jellies[number % dressing.Jellies.Length];

    // It stays on the wall: what the jellies have said can be heard again there.
    void ShowStain(int number, JellyKind kind, StandardCurriculumData? item)
    {
        var stain = Put("Stain", new Stain(kind, item, colours), dressing.Stains[number % dressing.Stains.Length]);
        stain.Object.LocalScale = default;
        stain.ScaleTo(1, 0.3f).Eased(Ease.OutBack);
        stains.Add(stain);
    }

    Jelly Add(Jelly jelly, Vector2 place)
    {
        Put("Jelly", jelly, place);
        jelly.Role = CueRole.Wanted;
        jelly.Touched += Touch;
        jelly.Bumped += Bump;
        jellies.Add(jelly);
        return jelly;
    }

    static ParticleKind Drops(string hue) =>
        ParticleKind.Splash with
        {
            Colours = [hue, Craft.Tone(hue, .3f), Craft.Tone(hue, -.15f)],
            Burst = 12,
        };
}
