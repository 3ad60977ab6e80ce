using Corvanta.LoadingScreens;
using static Corvanta.Games.Town.WordPop.GameConstantsRevoVer;
using Sounds = Corvanta.Games.Town.WordPop.PopSounds;

namespace Corvanta.Games.Town.WordPop;

/// <summary>
/// Vodo flies one or two children, and two bunnies, from space through the sky down to the park. At each stage they pop
/// what is in his way, and then have to hold a word and its match to burst the last thing there.
/// </summary>
[Scene("GameRevoVer")]
public sealed partial class GameRevoVer() : WordGame("RevoVer", new AudioDB<Sounds>(table: "RevoVer.Data.sounds"))
{
    internal const string MapRoom = ProfileSceneSelector.HQ;

    const string Landing = "GameRevoVerVideo";

    static readonly AudioDB<PopLines> lines = new(table: "RevoVer.Data.introSounds");

    readonly Camera view = new();
    readonly Vodo vodo = new();
    readonly List<Actor> bunnies = [];
    readonly List<StageObject> stages = [];
    StageObject world = null!;
    Func<Beat>? task;
    double askedAt;
    int stage;

    protected override IEnumerable<Asset> Needs =>
        [Heavens.Sheet, Boards.Sheet, .. PopPuppets.Bunnies, .. PopPuppets.Bosses, .. Vodo.Needs, lines];

    /// <summary>All of this stage lies on it, and leaves with it.</summary>
    StageObject Here => stages[stage];

    // Who stands where, back to front.
    protected override void Cast()
    {
        TakeUpStage();
        Back.Leaving += () => Back.LeadsTo ??= HeroPop.GoOn() ?? MapRoom;
        Put("Camera", view).Object.Tag = Camera.MainTag;
        Put("Lines", new AudioHandler(lines));
        world = Put("World", new Vector2(0, Heavens.Height * stage));
        for (var each = 0; each < Heavens.Stages; each++)
        {
            var place = new StageObject($"Stage {each}", world)
            {
                LocalPosition = new Vector3(0, -Heavens.Height * each, 0),
            };
            var backdrop = new SpriteRenderer(Heavens.Backdrops[each]) { Order = Heavens.Farthest + each };
            place.Put("Backdrop", backdrop, Heavens.Corner).With(Sparkling(Sounds.OnlyTapped));
            stages.Add(place);
        }
        var wires = new SpriteRenderer(Heavens.Lines) { Order = Heavens.Farthest + Heavens.Stages };
        stages[^1].Put("Lines", wires, Heavens.Corner);
        foreach (var side in (int[])[0, 1])
            PutBunny(side);
        Put("Vodo", vodo, Heavens.BelowAll).With(new Toy(TickleVodo));
    }

    // What happens.
    protected override Story Play()
    {
        Hand.Speaks = false;
        Guide.IsHeldBack = true;
        ProfileHandlingBackendMethods
            .PostUserAnalyticsToServer(
                ("CurrentGameStarted", "1"),
                ("CurrentGameCompleted", "0"),
                ("CurrentGame", "GameRevover")
            )
            .Forget();
        Sounds.Music.Play();
        yield return Enter();
        if (!RevoVerStatus.IsPractised)
            yield return Wait.For(Practise());
        while (true)
        {
            yield return Wait.For(ClearTheWay());
            yield return Wait.For(MeetBoss());
            yield return Wait.For(ThrowWords());
            yield return Wait.For(Answer());
            yield return Wait.For(BurstBoss());
            if (stage == Heavens.Stages - 1)
                break;
            yield return Wait.For(FlyOn());
        }
        Back.LeadsTo = Landing;
        Finish();
    }

    // Before the words float down: nobody loses the game who leaves meanwhile.
    void KeepStage()
    {
        Right(QuestionAt(2 * stage));
        Right(QuestionAt(2 * stage + 1));
        if (stage == Heavens.Stages - 1)
        {
            if (Rewards.HasDataLoaded)
                Rewards.ShouldTriggerRevoVer = false;
            Complete();
        }
        RevoVerStatus.StagesDone = stage + 1;
    }

    // In the child's record they are called by their order.
    WordPair QuestionAt(int place) => Level.Questions[place % Level.Questions.Count] with { Id = $"Word{place + 1}" };

    // Who comes back hears it once more. There are many rocks, and the same words at each of them would help nobody.
    void AskFor<T>(T line)
        where T : struct, Enum
    {
        askedAt = Clock.Time;
        task = () => Say(line);
        task();
    }

    protected override Beat? ShowTask()
    {
        if (!Guide.IsHeldBack || task == null || Clock.Time < askedAt + Patience.Untouched)
            return null;
        askedAt = Clock.Time;
        // Then it may hear once more how that goes.
        told = Math.Min(told, TimesToTell - 1);
        return task();
    }

    // There are words on the boards.
    protected override float TimeToThink => boards.Count > 0 ? Patience.Reading : Patience.Thinking;

    protected override bool ReportsItself => true;

    // The stages are the steps.
    protected override string? StepOf(LevelQuestion question) => null;

    // The game goes on at the stage that was not finished, and asks what belongs there.
    void TakeUpStage()
    {
        if (Settings.GetInt(PauseMenuController.RestartingKey) == 1)
            RevoVerStatus.StagesDone = 0;
        stage = RevoVerStatus.StagesDone;
        Constants.CORRECT_ANSWER = 2 * stage;
        DataSystem.GetCurrentGameData()!.GetGradeDataForCurrentGradeIndex().CurrentQuestion = 2 * stage;
    }

    void PutBunny(int side)
    {
        var swing = Put("Swing", Heavens.SwingPlaces[side]);
        swing.LocalAngle = -2.5f;
        swing.TurnTo(2.5f, 1.7f + 0.2f * side).Eased(Ease.InOutSine).ThereAndBack().Forever();
        var seat = new Vector2(0, -Heavens.SwingLength);
        swing.Put("Seat", new SpriteRenderer(Heavens.Swing) { Order = Heavens.Swings }, seat);
        var bunny = new Actor(PopPuppets.Bunnies[side]) { Order = Heavens.Swings + 1, HasShadow = false };
        swing.Put("Bunny", bunny, seat + new Vector2(0, 0.06f)).Sized(0.86f).Wear(PopPuppets.Costumes[stage]);
        bunny.With(new Toy(() => Wonder(bunny)));
        bunnies.Add(bunny);
    }

    static void Wonder(Actor bunny)
    {
        Sounds.BunniesWonder.Play();
        bunny.Play("wonder");
    }

    // He knows what there is to do, but only beeps.
    void TickleVodo()
    {
        Sounds.VodoTickled.Play();
        vodo.Play("surprise");
        if (elements.Count > 0)
            PointOut(3);
        else
            Remind();
    }

    /// <summary>The bunnies of those who play.</summary>
    IEnumerable<Actor> Players => Sides.Select(side => bunnies[side]);

    // Down to the next stage, where the bunnies dress for the weather.
    Story FlyOn()
    {
        Sounds.NextStage.Play();
        (stage == 0 ? Sounds.FliesOn : Sounds.FliesDown).Play();
        vodo.Haste = 2.4f;
        var flight = world.MoveYTo(Heavens.Height * (stage + 1), 2.6f).Eased(Ease.InOutCubic);
        vodo.FlyTo(Heavens.BelowAll, 2.6f);
        foreach (var bunny in bunnies)
            bunny.Object.Parent!.PunchTurn(12, 3, vibrato: 3);
        yield return Wait.Seconds(1.3f);
        stage++;
        foreach (var bunny in bunnies)
        {
            Particles.Burst(ParticleKind.Dust, bunny.Object.Position.AsVector2() + Vector2.UnitY);
            bunny.Wear(PopPuppets.Costumes[stage]);
            bunny.Play("hop");
        }
        yield return flight;
        vodo.Haste = 1;
        (stage == 1 ? Sounds.SkyReached : Sounds.Touchdown).Play();
        stages[stage - 1].IsOn = false;
    }
}
