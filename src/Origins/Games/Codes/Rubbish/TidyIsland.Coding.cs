using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

// Some levels are played at Zovo's: the child tells him in blocks what to do, and he does just that.
public sealed partial class TidyIsland
{
    const float Journey = 2.4f;
    const int Spare = 3;

    const string Ready = "lets_do_some_coding";

    static readonly string[] greetings = ["hello", Ready, "nice_to_see_you"];

    readonly Camera view = new();
    Zovo zovo = null!;
    CodeDisplay display = null!;
    Dictionary<string, StageObject> funnels = [];
    ZovoTask task = null!;

    bool IsAtZovos => view.Object.Position.X > 0;

    // The task has been told, and he waits for blocks.
    bool IsCoding => display.OrNone() != null;

    void PutWorkshop()
    {
        Put("Camera", view).Object.Tag = Camera.MainTag;
        Put("Workshop", new SpriteRenderer(Workshop.Scenery) { Order = Workshop.Back }, Workshop.Corner)
            .With(Sparkling(Sounds.Rustle))
            .With(new Swipe(Peek, () => isPeeking = false));
        PutAsides();
        zovo = Put("Zovo", new Zovo(() => speech.SayAside(IsCoding && !display.IsFull ? Ready : greetings[0])));
    }

    // Rerorore flies along.
    Story VisitZovo()
    {
        save.HandleFUE(GameSaveData.Coding);
        Sounds.Flaps.Play();
        rerorore.JumpTo(Workshop.Rerorore, 1.2f, Journey, hops: 3);
        yield return view.MoveTo(new Vector2(Workshop.Away, 0), Journey).Eased(Ease.InOutSine);
        rerorore.FacesLeft = false;
        zovo.Actor.Play("glad");
        yield return speech.Say(Chance.Pick(greetings));
    }

    Story Code(IslandQuestion question)
    {
        if (!IsAtZovos)
            yield return Wait.For(VisitZovo());
        // From now on she reminds the child of blocks, not of bins.
        Guide.Note(Moment.Paint);
        task = Draw(() => ZovoTask.Of(question));
        funnels = task.Code.Contains(ZovoTask.Into) ? PutFunnels() : [];
        yield return Wait.For(BringToZovo(question));
        display = Put("Display", new CodeDisplay(task, block => speech.SayAside(WordOf(block.Code))));
        display.Laid = Recall(Programming(question));
        display.Changed = () => Note(Programming(question), display.Laid);
        Guide.IsHeldBack = false;
        speech.Begins += ShowWord;
        speech.Say(WishOf(question));
        var prank = question.Letter == "c" ? StartRoutine(Borrow()) : null;
        (incompleteCount, badCount) = (0, 0);
        var pulls = zovo.Pulls;
        while (true)
        {
            yield return Wait.For(LayBlocks(pulls, question));
            prank?.Stop();
            var verdict = task.Judge(display.Program);
            speech.Hush();
            if (verdict == Verdict.Done)
                break;
            Miss(isTold: false);
            using (InputController.Disabled)
                yield return Wait.For(Run(verdict));
            // Whoever lays a block meanwhile has understood him, and whoever pulls the lever is heard after him.
            (pulls, var changes) = (zovo.Pulls, display.Changes);
            var hasGoneOn = Wait.Until(() => display.Changes != changes);
            yield return Wait.Any(hasGoneOn, StartRoutine(Advise(hasGoneOn)));
        }
        Hit();
    }

    // With the lever it was answered. Now he does it.
    Story Recycle(IslandQuestion question)
    {
        using (InputController.Disabled)
            yield return Wait.For(Run(Verdict.Done));
        speech.Begins -= ShowWord;
        display.Leave();
        if (question is CountingQuestion counting)
            zovo.ShowFinalText(counting.Amount);
        yield return Wait.For(GiveGift(question));
        funnels.Values.ToList().ForEach(funnel => funnel.Destroy());
        loads.ForEach(load => load.Object.Destroy());
        loads.Clear();
    }

    Dictionary<string, StageObject> PutFunnels()
    {
        zovo.Make("funnel_in");
        var colours = GameUtils.ShuffleList(
            task.Code.Concat(task.Others).Where(Workshop.Funnels.ContainsKey).Distinct()
        );
        return colours.Zip(Workshop.FunnelPlaces).ToDictionary(each => each.First, PutFunnel);

        StageObject PutFunnel((string Colour, Vector2 Place) each)
        {
            var paper = new SpriteRenderer(Workshop.Funnels[each.Colour]) { Order = Workshop.Robot - 1 };
            var funnel = Put("Funnel", paper, each.Place).With(new Toy(() => Sounds.PickUp.Play())).Object;
            funnel.LocalScale = new Vector3(0, 0, 1);
            funnel.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
            return funnel;
        }
    }

    Story BringToZovo(IslandQuestion question)
    {
        if (question is PilesQuestion piles)
            foreach (var heap in piles.Piles.Append(piles.Decoy).OfType<Heap>())
                PutForZovo(new Load(Flotsam.Any(heap.Trash), heap.Size) { Size = 0.68f });
        else
        {
            IReadOnlyList<(string Trash, int Amount)> wanted = question is SortingQuestion sorting
                ? [.. sorting.Wishes.Select(wish => (wish.Value, wish.Amount))]
                : [(((CountingQuestion)question).Trash, ((CountingQuestion)question).Amount)];
            foreach (var (trash, amount) in wanted)
                for (var i = 0; i < amount; i++)
                    PutForZovo(new Load(Flotsam.Any(trash)) { Size = 0.92f });
            for (var i = 0; i < Spare; i++)
                PutForZovo(new Load(Flotsam.AnyBut([.. wanted.Select(each => each.Trash)])) { Size = 0.92f });
        }
        var spots = question is PilesQuestion ? Workshop.Trays.Take(loads.Count) : Workshop.Lying;
        return vacuum.Shoot(loads.Zip(GameUtils.ShuffleList(spots)), Workshop.Vacuum);
    }

    void PutForZovo(Load load)
    {
        load.Touched = () =>
        {
            if (IsCoding && InputController.InputAvailable)
                speech.SayAside("lets-get-zovo-to-do-that-for-us");
        };
        Put(load.Trash.Name, load).Object.IsOn = false;
        loads.Add(load);
    }

    // What she says, and the block for it: for a child that has not touched any yet. When he reads, he points himself.
    void ShowWord(string piece)
    {
        if (InputController.InputAvailable)
            display.Show(piece);
    }

    // Until the lever is pulled. That can be done at any time: he shows what a program does that is not complete.
    Story LayBlocks(int pulls, IslandQuestion question)
    {
        var showings = 0;
        while (zovo.Pulls == pulls)
        {
            var (seen, right, next) = (display.Changes, display.Right, display.Next);
            zovo.IsReady = next == null;
            zovo.Lever.Role = next == null ? CueRole.Wanted : CueRole.Wrong;
            // The guide knows of blocks only.
            Guide.IsHeldBack = next == null;
            followUp = next == null ? () => IsAside ? Wait.Frame : RemindOfLever() : null;
            var isOver = Wait.Until(() =>
            {
                // What was taken away can be laid again.
                right = Math.Min(right, display.Right);
                return zovo.Pulls != pulls || (next == null ? display.Changes != seen : display.Right > right);
            });
            if (next != null)
                yield return Offer(
                    isOver,
                    WhenBack(() => speech.Say(WishOf(question))),
                    WhenBack(() => display.Next is var (block, socket) ? Hand.Drag(block, socket) : Wait.Frame)
                );
            else
                yield return Offer(isOver, WhenBack(() => ShowLever(isFirst: showings++ == 0)));
            Hand.Hide();
            if (display.Changes != seen && task.Judge(display.Program) == Verdict.Incomplete && Chance.Range(0, 8) == 2)
                speech.SayAside("we_are_missing_some_code_what_more_could_we_add");
        }
        zovo.Lever.Role = CueRole.Toy;
        (followUp, Guide.IsHeldBack) = (null, true);
    }

    static string Programming(IslandQuestion question) => $"{question.Id} program";

    Tween RemindOfLever()
    {
        speech.SayAside("LetPlayYourCode");
        return zovo.Lever.PunchTurn(15, 1, vibrato: 4);
    }

    Beat ShowLever(bool isFirst)
    {
        if (isFirst)
            speech.SayAside("TapThisButtonToRunYourCode");
        return Hand.Tap(zovo.Lever);
    }

    static string WordOf(string code) => code == ZovoTask.Into ? "goes_into" : code;

    static IEnumerable<string> WishOf(IslandQuestion question) =>
        question switch
        {
            SortingQuestion sorting => sorting.Wishes.SelectMany(
                (wish, i) =>
                    (string[])
                        [
                            i == 0 ? "zovo-should-put-the" : "all-of-the",
                            wish.Value,
                            $"into-the-{ZovoTask.ColourOf(wish.Bin)}-funnel",
                        ]
            ),
            CountingQuestion counting => ["zovo-should-count-the", counting.Trash],
            _ => ((PilesQuestion)question).Piles.SelectMany(
                (pile, i) =>
                    (string[])
                        [
                            .. i == 0 ? (string[])["zovo-should-find-the-pile-with"] : ["And", "find-the-pile-with"],
                            $"{pile.Size}",
                        ]
            ),
        };
}
