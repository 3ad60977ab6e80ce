using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

// Some levels are played at Zovo's: the child tells him in blocks what to do, and he does just that.
public sealed partial class TidyIsland
{
    const float Journey = 2.4f;
    const int Spare = 3;

    static readonly string[] greetings = ["hello", "lets_do_some_coding", "nice_to_see_you"];

    readonly Camera view = new();
    readonly List<Sprite> toys = [];
    Zovo zovo = null!;

    void PutWorkshop()
    {
        Put("Camera", view).Object.Tag = Camera.MainTag;
        Put("Workshop", new SpriteRenderer(Workshop.Scenery) { Order = Workshop.Back }, Workshop.Corner)
            .With(Sparkling(Sounds.Rustle));
        zovo = Put("Zovo", new Zovo());
        toys.AddRange(Shuffled(Workshop.Gifts));
    }

    // Rerorore flies along.
    Story VisitZovo()
    {
        Sounds.Flaps.Play();
        rerorore.JumpTo(Workshop.Rerorore, 1.2f, Journey, hops: 3);
        yield return view.MoveTo(new Vector2(Workshop.Away, 0), Journey).Eased(Ease.InOutSine);
        rerorore.FacesLeft = false;
        zovo.Actor.Play("glad");
        yield return speech.Say(Chance.Pick(greetings));
    }

    Story LeaveZovo()
    {
        yield return speech.Say("goodbye");
        Sounds.Flaps.Play();
        rerorore.FacesLeft = true;
        rerorore.JumpTo(Beach.Rerorore, 1.2f, Journey, hops: 3);
        yield return view.MoveTo(Vector2.Zero, Journey).Eased(Ease.InOutSine);
    }

    Story Code(IslandQuestion question)
    {
        if (view.Object.Position.X == 0)
            yield return Wait.For(VisitZovo());
        // From now on she reminds the child of blocks, not of bins.
        Guide.Note(Moment.Paint);
        var task = ZovoTask.Of(question);
        var funnels = task.Code.Contains(ZovoTask.Into) ? PutFunnels(task) : [];
        yield return Wait.For(BringToZovo(question));
        var display = Put("Display", new CodeDisplay(task, block => speech.SayAside(WordOf(block.Code))));
        speech.Say(WishOf(question));
        var verdict = Verdict.Wrong;
        while (verdict != Verdict.Done)
        {
            yield return Wait.For(LayBlocks(display));
            verdict = task.Judge(display.Program);
            speech.Hush();
            using (InputController.Disabled)
                yield return Wait.For(Run(task, display, verdict, funnels));
            if (verdict == Verdict.Done)
                continue;
            Miss(isTold: false);
            speech.Say(Advice(task.Missing(display.Program), verdict));
        }
        Hit();
        display.Leave();
        yield return Wait.For(GiveToy());
        funnels.Values.ToList().ForEach(funnel => funnel.Destroy());
        loads.ForEach(load => load.Object.Destroy());
        loads.Clear();
    }

    Dictionary<string, StageObject> PutFunnels(ZovoTask task)
    {
        zovo.Make("funnel_in");
        var colours = Shuffled(task.Code.Concat(task.Others).Where(Workshop.Funnels.ContainsKey));
        return colours.Zip(Workshop.FunnelPlaces).ToDictionary(each => each.First, PutFunnel);

        StageObject PutFunnel((string Colour, Vector2 Place) each)
        {
            var paper = new SpriteRenderer(Workshop.Funnels[each.Colour]) { Order = Workshop.Robot - 1 };
            return Put("Funnel", paper, each.Place).With(new Toy(() => Sounds.PickUp.Play())).Object;
        }
    }

    Story BringToZovo(IslandQuestion question)
    {
        if (question is PilesQuestion piles)
            foreach (var heap in piles.Piles.Append(piles.Decoy).OfType<Heap>())
                PutForZovo(new Load(Flotsam.Any(heap.Trash), heap.Size) { Size = 0.68f });
        else
        {
            var (wanted, amount) = question is SortingQuestion sorting
                ? (sorting.Wishes[0].Value, sorting.Wishes[0].Amount)
                : (((CountingQuestion)question).Trash, ((CountingQuestion)question).Amount);
            for (var i = 0; i < amount + Spare; i++)
                PutForZovo(new Load(i < amount ? Flotsam.Any(wanted) : Flotsam.AnyBut(wanted)) { Size = 0.92f });
        }
        var spots = question is PilesQuestion ? Workshop.Trays : Workshop.Lying;
        return vacuum.Shoot(loads.Zip(Shuffled(spots)), Workshop.Vacuum);
    }

    void PutForZovo(Load load)
    {
        load.Touched = () => speech.SayAside("lets-get-zovo-to-do-that-for-us");
        Put(load.Trash.Name, load).Object.IsOn = false;
        loads.Add(load);
    }

    // Until the lever is pulled. That can be done at any time: he shows what a program does that is not complete.
    Story LayBlocks(CodeDisplay display)
    {
        var pulls = zovo.Pulls;
        while (zovo.Pulls == pulls)
        {
            var (seen, next) = (display.Changes, display.Next);
            zovo.Lever.Role = next == null ? CueRole.Wanted : CueRole.Wrong;
            yield return Offer(
                Wait.Until(() => display.Changes != seen || zovo.Pulls != pulls),
                () => next is var (block, socket) ? Hand.Drag(block, socket) : ShowLever()
            );
            Hand.Hide();
        }
        zovo.Lever.Role = CueRole.Toy;
    }

    Beat ShowLever()
    {
        speech.SayAside("TapThisButtonToRunYourCode");
        return Hand.Tap(zovo.Lever);
    }

    Story Run(ZovoTask task, CodeDisplay display, Verdict verdict, Dictionary<string, StageObject> funnels)
    {
        yield return zovo.PullDown();
        foreach (var block in display.Read)
        {
            zovo.Make("code_UI_is_read_scales_up");
            block.Hop();
            yield return speech.Say(WordOf(block.Code));
        }
        if (verdict is Verdict.Done or Verdict.OnlyOnce)
            yield return Wait.For(TakeAll(task, verdict == Verdict.OnlyOnce, funnels));
        else
            yield return zovo.Actor.Play("confused");
        zovo.LetUp();
    }

    Story TakeAll(ZovoTask task, bool isOnlyOnce, Dictionary<string, StageObject> funnels)
    {
        zovo.Make("zovo_arm_out");
        zovo.Actor.Play("suck");
        var meant = loads.FindAll(load => load.IsPile ? $"{load.Count}" == task.Code[^1] : load.Trash.Is(task.Code[0]));
        foreach (var (i, load) in meant.Take(isOnlyOnce ? 1 : meant.Count).Index())
        {
            yield return Wait.For(zovo.Swallow(load));
            if (task.Code.Contains(ZovoTask.Count))
                yield return speech.Say($"{i + 1}");
            if (isOnlyOnce)
                yield return Zovo.SpitOut(load);
            else if (funnels.Count > 0)
                StartRoutine(Zovo.Toss(load, funnels[task.Code[2]].Position.AsVector2()));
            if (!isOnlyOnce)
                loads.Remove(load);
        }
        zovo.Make("zovo_arm_in");
        zovo.Actor.Play("idle");
        yield return Wait.Seconds(0.4f);
    }

    // What was rubbish is a toy now. It joins the others on the shelf.
    Story GiveToy()
    {
        zovo.Make("recycling_mode");
        zovo.Actor.Play("recycle");
        yield return Wait.Seconds(1.6f);
        zovo.Actor.Play("idle");
        zovo.Actor.Play("glad");
        zovo.Make("special_item_appears");
        var picture = new SpriteRenderer(toys[Answered % toys.Count]) { Order = Beach.Hanging };
        var toy = Put("Toy", picture, Workshop.Drawer).Object.Add(new Tappable());
        toy.Object.LocalScale = new Vector3(0.2f, 0.2f, 1);
        Particles.Burst(ParticleKind.Stars, Workshop.Drawer);
        yield return toy.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        speech.Say("TapOnTheGiftToCollectIt");
        yield return Offer(toy.Tap(), () => Hand.Tap(toy));
        Hand.Hide();
        speech.Hush();
        zovo.Make("special_item_goes_into_gallery");
        toy.ScaleTo(0.5f, 0.8f);
        yield return toy.JumpTo(Workshop.Shelf(Answered % 4), 1.5f, 0.8f);
        Particles.Burst(ParticleKind.Hearts, toy.Object.Position.AsVector2());
    }

    static string WordOf(string code) => code == ZovoTask.Into ? "goes_into" : code;

    static string[] WishOf(IslandQuestion question) =>
        question switch
        {
            SortingQuestion { Wishes: [var wish, ..] } =>
            [
                "zovo-should-put-the",
                wish.Value,
                $"into-the-{ZovoTask.ColourOf(wish.Bin)}-funnel",
            ],
            CountingQuestion counting => ["zovo-should-count-the", counting.Trash],
            _ => ["zovo-should-find-the-pile-with", $"{((PilesQuestion)question).Piles[0].Size}"],
        };

    // First what Zovo has noticed, then where to look, and then which block it is.
    string Advice(string? missing, Verdict verdict)
    {
        string[] words =
            verdict == Verdict.Wrong
                ? ["IMConfused", "TryADifferentBlock", "ThisBlockWillWorkHere"]
                : missing switch
                {
                    ZovoTask.Loop =>
                    [
                        "ICantRepeatTheCode",
                        "WhatCodeWouldHelpRepeatTheCommand",
                        "CodeIsIncompleteNeedsLoopFunction",
                    ],
                    ZovoTask.Count => ["MissingFunction", "WhichFunctionWouldGetZovoToCount", "HelpMeCount"],
                    ZovoTask.Into =>
                    [
                        "MissingFunction",
                        "HowCanZovoPutTrashIntoTheFunnels",
                        "HelpMePutTrashIntoTheFunnel",
                    ],
                    ZovoTask.Find => ["MissingFunction", "WhatWillHelpZovoFindTheCorrectPile", "LetFindTheCorrectPile"],
                    ZovoTask.Same => ["MissingFunction", "WhichPileEqualsTheNumber", "PutThisBeforeTheNumber"],
                    ZovoTask.Pile => ["MissingFunction", "HowDoWeTellZovoToPickAPile", "LetPickAPile"],
                    null => ["different_code_needed"],
                    _ => ["CodeIncomplete", "WhoopsIThinkWeNeedToAddMoreCode", "AddMoreCode"],
                };
        return words[Math.Min(Math.Max(Misses, 1), words.Length) - 1];
    }
}
