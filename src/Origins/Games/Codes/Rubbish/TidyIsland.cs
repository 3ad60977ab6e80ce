using Corvanta.Look.Classic.Rubbish;
using Corvanta.Utilities.FuePellix;
using Zadarid.GameData.Zeridodoz;
using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>
/// An island full of things that nobody wants, but for the bins: the child sorts, counts and compares, and tells a robot
/// how to do it. Each level leaves less of it.
/// </summary>
[Scene("DiviDeduruduv")]
[Habits(Habit.LaysSome)]
public sealed partial class TidyIsland() : InGame("DiviDeduruduv", new AudioDB<Sounds>())
{
    const int MostTilt = 20;

    // Half of a sock looks out from behind the last heap.
    static readonly Vector2 behindHeap = new(0.5f, 1.4f);

    readonly Actor rerorore = new(Islanders.Rerorore) { Order = Beach.Guide };
    readonly Actor sock = new(LostSock.Body) { Order = Beach.Sock, HasShadow = false };
    readonly List<TalkingBin> bins = [];
    readonly List<Load> loads = [];
    GameSaveData save = null!;
    IReadOnlyList<IslandQuestion>? questions;
    SpriteRenderer lastHeap = null!;
    FlyingVacuum vacuum = null!;
    Speech speech = null!;
    Board board = null!;
    CakeClock clock = null!;
    int deeds;

    // What is asked for while the guide, who knows of hungry bins and of blocks only, is held back.
    Func<Beat>? followUp;

    public override IEnumerable<Question> Taught => questions ??= Levels.Read(LevelNow);

    protected override IEnumerable<Asset> Needs =>
        [
            Beach.Sheet,
            Flotsam.Sheet,
            Board.Sheet,
            CakeClock.Sheet,
            .. BinPuppets.All.Values,
            Islanders.Rerorore,
            Islanders.Vacuum,
            LostSock.Body,
            GuidingPellix.AtStart,
            .. Speech.Needs,
            Workshop.Sheet,
            ZovoPuppet.Front,
            Zovo.Needs,
            .. Gift.Needs,
        ];

    int LevelNow => Levels.Of(DataSystemUtility.LoadGameData(OpenedAs).CurrentGrade);

    // Who stands where, back to front.
    protected override void Cast()
    {
        save = GameSaveData.Load();
        (save.currentLevel, save.goToZovo) = (LevelNow, questions!.Any(question => question.IsForZovo));
        save.Save();
        PutWorkshop();
        var light = Beach.LightOf(LevelNow);
        Put("Sky", new SpriteRenderer(Beach.Sky) { Colour = light }, Beach.Corner).With(Sparkling(Sounds.Rustle));
        PutHeaps(light);
        PutTrees(light);
        Put("Sand", new SpriteRenderer(Beach.Ground) { Order = Beach.Sand, Colour = light }, Beach.Corner)
            .With(Sparkling(Sounds.Rustle));
        Put("Rerorore", rerorore.SpeaksAs("Rerorore"), Beach.Rerorore).Sized(1.12f).With(new Toy(Flap));
        rerorore.FacesLeft = true;
        vacuum = Put("Vacuum", new FlyingVacuum { Tilt = LevelNow * MostTilt / Levels.Count });
        board = Put("Board", new Board());
        clock = Put("Clock", new CakeClock());
        speech = Put("Speech", new Speech(FallSilent));
        Guide.Add(Moment.Again, "AgainNumber", () => IsGivingNumber, isAlone: true);
        Guide.Add(Moment.Again, "AgainOne", () => !IsGivingNumber && bins.Count == 1, isAlone: true);
    }

    // What happens.
    protected override Story Play()
    {
        Sounds.Music.Play();
        yield return Enter();
        if (!questions![0].IsForZovo)
            save.HandleFUE(GameSaveData.Maths);
        foreach (var question in Questions.Cast<IslandQuestion>())
        {
            yield return Wait.For(Explain(question));
            if (question is { IsForZovo: false, Letter: "b" } and not PilesQuestion)
                stroll = StartRoutine(Stroll());
            yield return Wait.For(
                question switch
                {
                    { IsForZovo: true } => Code(question),
                    SortingQuestion sorting => Sort(sorting),
                    CountingQuestion counting => Count(counting),
                    _ => Match((PilesQuestion)question),
                }
            );
            Report(question);
            Right();
            if (IsWon)
                NoteProgress();
            yield return Wait.For(question.IsForZovo ? Recycle(question) : Rejoice(question));
        }
        yield return Wait.For(IsAtZovos ? SayFarewell() : SwallowHeap());
        Finish();
    }

    // Only sorting is no counting.
    protected override float TimeToThink =>
        AskedNow is SortingQuestion { IsForZovo: false } ? Patience.Thinking : Patience.Reading;

    protected override string StepOf(LevelQuestion question) => $"{question.Number}";

    // The guide has no words for it.
    protected override Beat? ShowTask() => followUp?.Invoke();

    protected override int Chances(Question question) => ((IslandQuestion)question).Deeds;

    // Whoever stands there has eyes only for what is carried.
    protected override void Update()
    {
        var carried = loads.Concat(bins.SelectMany(bin => bin.Held)).FirstOrDefault(load => load.IsCarried);
        foreach (var bin in bins)
        {
            bin.Notice(carried != null && bin.IsBelow(carried.Place));
            if (carried != null)
                bin.Actor.LookAt(carried.Place);
        }
        if (carried != null)
            rerorore.LookAt(carried.Place);
    }

    // One after the other: what is put together from single words, and the lines of the island.
    Beat Say(Sounds line, Moment? insteadOf = null)
    {
        speech.Hush();
        return base.Say(line, insteadOf);
    }

    void PutHeaps(Rgba light)
    {
        // Once clean, it stays so, also when the first level comes again. Only one heap is washed ashore each time.
        var isClean = DataSystem.GetRecord<ZeridodozGameData>().IsZeridodozCompleted;
        var tidied = Beach.Tidied(isClean ? Levels.Count : LevelNow);
        foreach (var (i, (picture, place)) in Beach.Heaps.Index())
        {
            lastHeap = new SpriteRenderer(i < tidied ? Beach.Green : picture) { Order = Beach.Heap, Colour = light };
            Put("Heap", lastHeap, place).With(new Toy(() => Sounds.Rustle.Play()));
        }
        Put("Sock", sock.SpeaksAs("Vedoviz"), lastHeap.Object.Position.AsVector2() + behindHeap)
            .Sized(0.8f)
            .With(new Toy(Tickle));
    }

    // The first time that the child meets a kind of question, Pellix drops in.
    Story Explain(IslandQuestion question)
    {
        if (question.Letter != "a")
            yield break;
        if (question.Level == 1)
            yield return ShowFuePellix(Sounds.FirstSorting);
        else if (question.Level == 3)
            yield return ShowFuePellix(Sounds.FirstCounting);
        else if (question.Level == 9)
            yield return ShowFuePellix(Sounds.FirstPiles);
        UpdateFueStatus();
    }

    // The globe and the island itself look different from now on.
    void NoteProgress()
    {
        save.currentRemovedLayer = Beach.Tidied(LevelNow + 1);
        (save.currentLevel, save.goToZovo) = (LevelNow + 1, false);
        save.Save();
        var isClean = LevelNow == Levels.Count;
        // Once clean, it stays so, also when the first level comes again.
        if (!isClean)
            return;
        Settings.SetInt($"ZeridodozCompleted{DataSystem.ChildID}", 1);
        var island = DataSystem.GetRecord<ZeridodozGameData>();
        island.IsZeridodozCompleted = true;
        DataSystem.SaveRecord(island);
        if (!island.IsZeridodozEnd)
            Back.LeadsTo = IslandFilm.SceneName;
    }

    // Only the first try counts. A level may be played in several sittings.
    void Report(IslandQuestion question)
    {
        var grade = DataSystemUtility.LoadGameData(OpenedAs).CurrentGrade;
        var isRight = Share(question) == 1;
        if (isRight)
            Note(AtOnce(question));
        var key = $"P1_{OpenedAs}_L{grade}_{question.Competency}";
        if (grade == 1)
            JsonParser.SaveCustomPedagogyFields($"{key}_Q{question.Number}", isRight ? 1 : 0);
        if (question == questions![^1])
            JsonParser.SaveCustomPedagogyFields($"{key}_Score", questions.Count(each => HasDone(AtOnce(each))));

        static string AtOnce(IslandQuestion question) => $"{question.Id} at once";
    }

    Story Rejoice(IslandQuestion question)
    {
        if (question is CountingQuestion counting)
            yield return Wait.For(Digest(counting));
        // The last bite is still being chewed.
        yield return Wait.Seconds(1);
        bins.ForEach(bin => bin.Cheer());
        rerorore.Play("cheer");
        if (!IsWon)
            StartRoutine(GrowTree(Answered - 1));
        yield return Say(
            Answered == 1 ? Sounds.TreeGrows
            : IsHelped ? Sounds.LessTrash
            : Sounds.Solved
        );
        bins.ForEach(bin => bin.Leave());
        bins.Clear();
        if (loads.Count > 0 && (IsWon || loads[0].IsPile))
        {
            yield return Wait.For(vacuum.SuckUp(loads));
            loads.Clear();
        }
        else
            yield return Wait.Seconds(0.5f);
    }

    // She says once more what is still wanted.
    void Flap()
    {
        Sounds.Flaps.Play();
        rerorore.Play("wave");
        if (!Guide.MayAnswer)
            return;
        if (IsAtZovos)
        {
            if (IsCoding && !speech.IsSpeaking && AskedNow is IslandQuestion question)
                speech.Say(WishOf(question));
        }
        else if (bins.Find(bin => bin.IsHungry) is { } hungry)
            hungry.Describe();
        else
            AskAgain();
    }

    void AskAgain()
    {
        if (!Ducking.IsAnyoneHeard())
            followUp?.Invoke();
    }
}
