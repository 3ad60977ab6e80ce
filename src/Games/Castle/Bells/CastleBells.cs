using Sounds = Corvanta.Games.Castle.BellsGame.BellsAudioDB;

namespace Corvanta.Games.Castle.BellsGame;

/// <summary>Bells of two words are mixed up. The child hangs them into two castles, each with one word, and both dance.</summary>
[Scene("Castle Bells"), NeedsLesson]
[Habits(Habit.LetsChoose, Habit.WantsSeveral)]
public sealed partial class CastleBells() : MiniGame(new AudioDB<Sounds>(), Colour.Rose)
{
    static readonly (Sounds Proud, Sounds Surprised, Sounds Asking)[] transitions =
    [
        (Sounds.Dialogue_TransitionStart_01, Sounds.Dialogue_Transition_01A, Sounds.Dialogue_Transition_01B),
        (Sounds.Dialogue_TransitionStart_02, Sounds.Dialogue_Transition_02A, Sounds.Dialogue_Transition_02B),
    ];

    readonly Actor hugo = new(HeraldPuppet.Hugo) { Sink = 1.2f };
    readonly Actor wanda = new(HeraldPuppet.Wanda) { Sink = 1.2f };
    readonly SpriteRenderer ropes = new(Castles.Ropes) { Order = 1 };
    readonly LetterColours colours = new();
    readonly List<BellTower> towers = [];
    readonly List<WordBell> bells = [];
    readonly List<Question> pairs = [];
    IReadOnlyList<Item> pair = [];
    List<int> arches = [];

    /// <summary>Two words at a time.</summary>
    public override IEnumerable<Question> Taught => pairs;

    protected override string Mechanic => "drag";

    protected override string Describe(Question question) => string.Join(',', question.Parts.Select(word => word.Text));

    protected override int Chances(Question question) => 2;

    protected override IEnumerable<Asset> Needs =>
        [Castles.Sheet, BellPuppet.Front, HeraldPuppet.Hugo, HeraldPuppet.Wanda];

    protected override void Cast()
    {
        Put("Valley", new SpriteRenderer(Castles.Valley), Castles.Corner).With(Sparkling(Sounds.SFX_TapOnMeSingle));
        Put("Cloud", new SpriteRenderer(Castles.Cloud), Castles.CloudHook)
            .With(new Toy(() => Sounds.SFX_TapOnMeSingle.Play()) { Swings = true });
        Put("Ropes", ropes, Castles.RopesUp);
        PutHerald(hugo, "Hugo", Castles.Hugo);
        PutHerald(wanda, "Wanda", Castles.Wanda);
        Put("Bushes", new SpriteRenderer(Castles.Bushes) { Order = 21 }, Castles.Corner);
    }

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        // A word without a partner is left out.
        pairs.AddRange(
            lesson.Wanted.Chunk(2).Where(two => two.Length == 2).Select(two => new Question(two[0], two, []))
        );
        arches = Draw(() => pairs.ConvertAll(_ => ArchesOf()));
        if (Done is [_, ..])
            foreach (var herald in new[] { hugo, wanda })
                herald.Play("idle");
    }

    protected override Story Play()
    {
        Sounds.SFX_Music.Play();
        yield return Enter();
        foreach (var (number, question) in NumberedQuestions)
        {
            pair = question.Parts;
            using (InputController.Disabled)
                yield return Wait.For(Arrive(number));

            // Whoever has hung one knows all that.
            if (!towers.Exists(tower => tower.Bells.Any()))
                explaining = StartRoutine(Explain(number));
            isRestless = number > 0 && !towers.Exists(tower => tower.IsDone);
            yield return Wait.For(HangAll());
            if (number == 0)
                Analytics.RecordTapsForScreen1();

            if (number < pairs.Count - 1)
                using (InputController.Disabled)
                    yield return Wait.For(MakeRoom(transitions.IndexBounded(number)));
        }

        Complete();
        if (towers is [_, ..])
            yield return Wait.For(Dance());
        Finish(isStageEmpty: true);
    }

    void PutHerald(Actor herald, string name, Vector2 place)
    {
        Put(name, herald.SpeaksAs(name), place)
            .Sized(0.76f)
            .With(new BoxCollider { Size = new Vector2(1.7f, 2.4f), Offset = new Vector2(0, 1.2f) })
            .With(new Toy(() => Toot(herald)));
        herald.Order = 20;
        herald.Play("away");
    }

    static void Toot(Actor herald)
    {
        Sounds.General_Popup.Play();
        herald.Play("hop");
    }

    Story Arrive(int number)
    {
        Sounds.General_Popup.Play();
        foreach (var (side, foot) in Castles.Feet.Index())
            towers.Add(Put($"Castle {side}", new BellTower(number % 2 * 2 + side, arches[number], colours), foot));
        yield return Wait.All([.. towers.Select(tower => tower.Unfold(isUp: true))]);
        towers.ForEach(HangAgain);
        ropes.MoveTo(Castles.Corner, 0.6f).Eased(Ease.OutBack);
        if (number == 0)
        {
            Sounds.General_Popup.Play();
            wanda.Play("pop");
            yield return hugo.Play("pop");
        }

        yield return Wait.For(Unload(arches[number]));
    }

    // The child may begin meanwhile.
    Story Explain(int number)
    {
        Guide.Note(Moment.Task);
        hugo.Play("talk");
        yield return Say(number == 0 ? Sounds.Dialogue_Intro_01 : transitions.IndexBounded(number - 1).Surprised);
        wanda.Play("talk");
        // Only with the first castles, a child that has hung a bell may not know yet what belongs together.
        yield return Announce(
            number == 0 ? Sounds.Dialogue_Intro_02 : transitions.IndexBounded(number - 1).Asking,
            unless: () => towers.Exists(tower => number == 0 ? tower.IsRight : tower.Bells.Any())
        );
    }

    // The bells jump from a cart onto the ropes.
    Story Unload(int ofEach)
    {
        List<Item> words =
        [
            .. pair.SelectMany(word => Enumerable.Repeat(word, ofEach - bells.Count(bell => bell.Says(word)))),
        ];
        words.Shuffle();
        var cart = Put("Cart", new BellCart(), Castles.CartStart);
        Sounds.SFX_CameraZoomIn.Play();
        var rolling = cart.Roll(Castles.CartEnd, 3.6f);
        yield return Wait.Until(() => cart.Object.Position.X > -3);
        foreach (var word in words)
        {
            var from = cart.Object.Position.AsVector2() + 3 * Vector2.UnitY;
            var bell = PutBell(word);
            bell.Object.Position = new Vector3(from, 0);
            Sounds.Alien_PopIn.Play();
            bell.JumpTo(bell.Home, 1.6f, 0.6f).Then(() => bell.Play("puzzled"));
            yield return Wait.Seconds(0.22f);
        }
        yield return rolling;
        cart.Object.Destroy();
        Direct();
    }

    /// <param name="hook">Where it hangs already.</param>
    WordBell PutBell(Item word, Place? hook = null)
    {
        var home = Castles.OnRope(bells.Count, towers.Sum(tower => tower.Hooks.Count));
        var bell = Put($"Bell {word.Text}", new WordBell(word, BellPuppet.Front, Castles.Bell, colours, home), home);
        if (hook != null)
            bell.PutInto(hook);
        bell.Touched += _ =>
            towers.ForEach(tower => tower.Shine(Misses < MissesBeforePointing || tower == TowerOf(bell)));
        bell.LetGo += _ => towers.ForEach(tower => tower.Shine(false));
        bell.IsWritten = towers.Exists(tower => tower.Word != null);
        bell.Landed = Hung;
        bell.Left = gone => Forget(Hanging(gone.Place!));
        bell.Meant = finger => towers.Select(tower => tower.HookFor(finger)).FirstOrDefault(hook => hook != null);
        bells.Add(bell);
        return bell;
    }

    Story MakeRoom((Sounds Proud, Sounds, Sounds) lines)
    {
        hugo.Play("fanfare");
        yield return Say(lines.Proud, insteadOf: Moment.Right);
        Sounds.General_PopDown.Play();
        ropes.MoveTo(Castles.RopesUp, 0.5f).Eased(Ease.InBack);
        yield return Wait.All([.. towers.Select(tower => tower.Unfold(isUp: false))]);
        towers.ForEach(tower => tower.Object.Destroy());
        towers.Clear();
        bells.Clear();
    }

    // Awake as they are, the castles jump for whoever taps them, each time higher, and with the owls on them. Then they walk
    // off.
    Story Dance()
    {
        Sounds.SFX_Music.FadeOut(1);
        ropes.MoveTo(Castles.RopesUp, 0.5f).Eased(Ease.InBack);
        hugo.Play("fanfare");
        wanda.Play("fanfare");
        Sounds.SFX_Victory.Play();
        foreach (var bell in bells)
            bell.Play("peal");
        yield return Wait.Seconds(1);
        Sounds.General_Popup.Play();
        yield return Wait.All(towers[0].Mount(hugo), towers[1].Mount(wanda));
        var jumping = StartRoutine(JumpWhenTapped());
        yield return Encore.IsOver(towers);
        jumping.Stop();
        Sounds.SFX_TowerExplosion.Play();
        yield return Wait.All([.. towers.Select(tower => tower.Hop(0))]);
        hugo.Play("fanfare");
        wanda.Play("fanfare");
        var goodbye = Say(Sounds.Dialogue_Ending_B, insteadOf: Moment.Done);
        yield return Wait.All([.. towers.Select(tower => tower.WaddleTo(Castles.Beyond(tower.Top), 3.4f)), goodbye]);
    }

    Story JumpWhenTapped()
    {
        const int Highest = 9;
        const float Higher = 0.24f;

        for (var jump = 0; ; jump++)
        {
            var taps = towers.ConvertAll(tower => tower.Tap());
            yield return Wait.Any([.. taps]);
            var tower = towers[taps.FindIndex(tap => tap.IsOver)];
            if (!Ducking.IsAnyoneHeard())
                tower.Read();
            yield return tower.Hop(jump % 4 < 2 ? 2 : -2, 0.5f + Math.Min(jump, Highest) * Higher);
            Sounds.SFX_Locked.Play();
            Particles.Burst(ParticleKind.Dust, tower.Object.Position.AsVector2());
            Particles.Burst(jump % 2 == 0 ? ParticleKind.Confetti : ParticleKind.Stars, tower.Top + Vector2.UnitY);
        }
    }

    // Hard ones differ from castle to castle.
    int ArchesOf() => Has("easy") || Has("hard") && Chance.Value < 0.5f ? 2 : 3;

    bool Has(string word) =>
        Lesson.Game.CurriculumDifficulty.GetCurrentData().Contains(word, StringComparison.OrdinalIgnoreCase);
}
