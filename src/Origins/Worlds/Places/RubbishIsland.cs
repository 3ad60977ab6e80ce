/*
 * Shows an island whose scenery depends on how far the child has come in one game. Tidied turns
 * the stored record and grade into a step, which picks the picture and then decides in Cast which
 * things answer. Play compares that step with the one last seen and starts the routines that grow
 * the new thing, show the clean name and sway the bush. TakeNews gives the greeting a line when
 * the current grade has just completed a step. What has been seen is kept in Settings under keys
 * for each child profile.
 */
using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;
using Zadarid.GameData.Zeridodoz;

namespace Corvanta.Zadarid.Worlds;

/// <summary>An island of rubbish. The more levels a child has played there, the greener it is.</summary>
[Scene("WorldZeridodoz")]
public sealed class RubbishIsland() : WorldScreenController(pictures[Tidied], "ZeridodozIntro")
{
    const string Game = "DiviDeduruduv";
    const string Clean = " clean";
    const float BeforeNews = 1.4f;
    const float BeforeName = 3;

    // Pellix tells of each.
    static readonly int[] gradesOfSteps = [1, 5, 12, 20, 28, 30];

    // What is new at each step; the first two are parts of the scenery.
    static readonly string?[] news =
    [
        null,
        null,
        null,
        "flower bush",
        "crab with a tin house",
        "washing line",
        "tree on top",
    ];

    /// <summary>
    /// The index is the step, so there is one picture more than there are steps. Step 0 has no
    /// suffix, step 3 has " 3" and the last has " clean".
    /// </summary>
    static readonly WorldPicture[] pictures =
    [
        .. Enumerable
            .Range(0, RubbishIslandWorld.Steps + 1)
            .Select(tidied => new WorldPicture(
                RubbishIslandWorld.Scene(tidied),
                tidied switch
                {
                    0 => "",
                    RubbishIslandWorld.Steps => Clean,
                    _ => $" {tidied}",
                },
                flying: ["gull", "newspaper planes"]
            )),
    ];

    /// <summary>
    /// Read once and kept for the visit, so that the things, the routines and the picture agree
    /// even if the stored grade changes meanwhile.
    /// </summary>
    readonly int tidied = Tidied;

    protected override string Air => "shore-loop";

    protected override Vector2 FreePlace => Screen.Spot(560, 500);

    static string StepSeen => $"Layers{Constants.USER_CHILD_PROFILE_ID}";

    static string NameSeen => $"isZeridodozCleaned{Constants.USER_CHILD_PROFILE_ID}";

    // Once clean, it stays so.
    static int Tidied =>
        !DataSystem.IsChildProfileInitialized ? 0
        : DataSystem.GetRecord<ZeridodozGameData>().IsZeridodozCompleted ? RubbishIslandWorld.Steps
        : gradesOfSteps.Count(grade => grade <= LatestPlayed);

    /// <summary>
    /// The current grade counts once it has been completed; until then it is the one before. In
    /// grade 5 with nothing completed this gives 4, so Tidied counts just the 1 and returns step 1.
    /// A grade outside the list counts as not completed.
    /// </summary>
    static int LatestPlayed
    {
        get
        {
            var game = DataSystemUtility.LoadGameData(Game);
            var isPlayed = game.GradeList.ElementAtOrDefault(game.CurrentGrade - 1) is { Completed: > 0 };
            return game.CurrentGrade - (isPlayed ? 0 : 1);
        }
    }

    protected override void Cast()
    {
        When("gull", () => Roam("gull", 4, (900, 400), (1500, 300), (600, 250)));
        When("whale", () => Glide("whale", 40, seconds: 3));
        When("newspaper planes", () => Roam("newspaper planes", 4, (1000, 300), (400, 450), (900, 600)));
        // The heaps give way to what has grown in their place: the left one at step 3, the right
        // one at step 5. Later lines must use these names, as the other thing may not be in the
        // scene.
        var (left, right) = (tidied >= 3 ? "flower bush" : "left heap", tidied >= 5 ? "washing line" : "right heap");
        When("crab with a tin house", () => Glide("crab with a tin house", tidied >= 4 ? 560 : -200, seconds: 5));
        When("guitar made of a tin", () => Dance("gull", "crab with a tin house", left, right));
        When(left, () => tidied >= 3 ? Throw(ParticleKind.Leaves, left) : Hop(left, 3, 0.6f));
        if (tidied < 5)
            When(right, () => Shake(right));
        When(tidied == RubbishIslandWorld.Steps ? "tree on top" : "top of the island", () => Wake(left, right));
    }

    protected override Story Play()
    {
        // Differs also when the step has gone down; Grow then just notes the new step.
        if (Settings.GetInt(StepSeen) != tidied)
            StartRoutine(Grow());
        if (tidied == RubbishIslandWorld.Steps)
            StartRoutine(ShowName());
        // The bush that Sway turns is there from step 3 on.
        if (tidied >= 3)
            StartRoutine(Sway());
        return base.Play();
    }

    // Once in a grade. After the last of them nothing changes any more.
    protected override int? TakeNews()
    {
        // The line is the index of the grade, one less than the step reached: completing grade 12
        // brings step 3 but returns 2. A grade that is not in the list, or not yet completed, has
        // no news.
        var island = DataSystem.GetRecord<ZeridodozGameData>();
        var grade = DataSystemUtility.LoadGameData(Game).CurrentGrade;
        var step = Array.IndexOf(gradesOfSteps, grade);
        if (step < 0 || LatestPlayed < grade || island.IsZeridodozCleanDialogueDone)
            return null;
        // Saved before the line is spoken, so a second call finds it done and returns null.
        island.IsZeridodozCleanDialogueDone = true;
        DataSystem.SaveRecord(island);
        return step;
    }

    // A breath of wind, now and then.
    Story Sway()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(4f, 18f));
            yield return this["flower bush"].PunchTurn(1.6f, 3, vibrato: 2);
        }
    }

    // What the last level has changed happens before the child's eyes.
    Story Grow()
    {
        // Must be read before the next line overwrites the stored step. As that is written before
        // any waiting, a child who leaves early does not see the growth again.
        var isCleaner = Settings.GetInt(StepSeen) < tidied;
        Settings.SetInt(StepSeen, tidied);
        if (!isCleaner)
            yield break;
        var thing = news[tidied] is { } name ? this[name] : null;
        // Made tiny before the first wait, so that it does not stand there full-grown until its
        // turn comes; ScaleTo below brings it back to full size.
        thing?.Object.LocalScale = new Vector3(0.01f, 0.01f, 1);
        yield return Wait.Frame;
        yield return Wait.While(() => VisualTransitionsCount > 0);
        yield return Wait.Seconds(BeforeNews);
        Sound("plants-grow");
        // Steps 1 and 2 have no thing of their own, so their leaves burst at x 100 or 700, low on
        // the screen.
        Particles.Burst(
            ParticleKind.Leaves with
            {
                Burst = 40,
            },
            thing?.Flipbook.Middle ?? Screen.Spot(tidied == 1 ? 100 : 700, 1100)
        );
        if (thing != null)
            yield return thing.ScaleTo(1, 0.9f).Eased(Ease.OutBack);
    }

    // It has earned another one.
    Story ShowName()
    {
        var board = Find.First<CountryNameboard>()!;
        // The board turns with a sound the first time and simply has the clean look afterwards.
        // The note is made after the pause, so a visit that ends within those 3 seconds leaves the
        // turn for the next.
        if (Settings.GetInt(NameSeen) == 0)
        {
            yield return Wait.Seconds(BeforeName);
            Settings.SetInt(NameSeen, 1);
            Sound("board-swings");
            yield return board.TurnTo(Clean);
        }
        else
            board.Look = Clean;
    }
}
