/*
 * Plays the child's program aloud and gives advice when it falls short. Run reads the display row
 * by row and hands each row that makes sense to Do, which picks the matching loads and has Zovo
 * swallow them. The list taken passes through all rows, so that nothing is swallowed twice and a
 * failed run can give everything back. Advise works apart from this: it asks the task what is
 * missing and chooses its words by how often it has advised before.
 */
using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

// Zovo reads the program, and does what it says: not less, and not more.
public sealed partial class TidyIsland
{
    const float BetweenFastBlocks = 0.09f;

    /// <summary>
    /// Programs with gaps and full but wrong ones are counted apart, so each sort of advice starts
    /// with its own mildest words.
    /// </summary>
    int incompleteCount;
    int badCount;

    Story Run(Verdict verdict)
    {
        yield return zovo.PullDown();
        yield return speech.Say("reading_code_now");
        var taken = new List<Load>();
        foreach (var row in display.Rows.Where(row => row.Any(block => block != null)))
        {
            CodeBlock[] blocks = [.. row.OfType<CodeBlock>()];
            foreach (var block in blocks)
            {
                zovo.Make("code_UI_is_read_scales_up");
                block.Hop();
                yield return speech.Say(WordOf(block.Code));
            }
            // The row goes in with its gaps. Understand gives null for one without sense; the
            // pattern then fails, and the row is read but not carried out. Unless the verdict is
            // Done there are no funnels, so nothing is tossed away.
            if (task.Understand([.. row.Select(block => block?.Code)]) is var (meant, isRepeated))
                yield return Wait.For(Do(meant, isRepeated, blocks, taken, verdict == Verdict.Done ? funnels : []));
        }
        if (verdict != Verdict.Done)
            yield return zovo.Actor.Play("confused");
        // After a failed run all that was swallowed comes out again. It was never removed from
        // loads, so the next run can find it.
        if (verdict != Verdict.Done && taken.Count > 0)
            yield return Wait.All([.. taken.Select(Zovo.SpitOut)]);
        zovo.LetUp();
    }

    // With "again and again", the same blocks hop once more for each thing.
    Story Do(
        IReadOnlyList<string> row,
        bool isRepeated,
        CodeBlock[] blocks,
        List<Load> taken,
        Dictionary<string, StageObject> funnels
    )
    {
        zovo.Make("zovo_arm_out");
        zovo.Actor.Play("suck");
        // A pile is matched by the last word, its number, and a single thing by the first. FindAll
        // makes a list of its own, so removing from loads below does not disturb the loop.
        var meant = loads.FindAll(load =>
            !taken.Contains(load) && (load.IsPile ? $"{load.Count}" == row[^1] : load.Trash.Is(row[0]))
        );
        // With three matches, a repeated row takes three and a plain one only the first. Without
        // any match the arm just goes out and in.
        foreach (var (i, load) in meant.Take(isRepeated ? meant.Count : 1).Index())
        {
            if (i > 0)
                yield return Wait.For(ReadFast(blocks));
            yield return Wait.For(zovo.Swallow(load));
            taken.Add(load);
            if (row.Contains(ZovoTask.Count))
            {
                ShowCount(i + 1, Workshop.Nozzle + new Vector2(0, 1.4f));
                yield return speech.Say($"{i + 1}");
            }
            // The funnel is named by the third word, or by the last in a shorter row: of two
            // words, index 1. Any other word finds no funnel, and the load stays swallowed.
            if (funnels.GetValueOrDefault(row[Math.Min(2, row.Count - 1)]) is { } funnel)
            {
                loads.Remove(load);
                // Not waited for, so the next thing can be swallowed while this one still flies.
                StartRoutine(Zovo.Toss(load, funnel.Position.AsVector2()));
            }
        }
        zovo.IsFast = false;
        zovo.Make("zovo_arm_in");
        zovo.Actor.Play("idle");
        yield return Wait.Seconds(0.4f);
    }

    Story ReadFast(CodeBlock[] blocks)
    {
        // Stays on through the swallowing that follows, until Do switches it off after its last
        // thing.
        zovo.IsFast = true;
        zovo.Make("ff_compiling");
        foreach (var block in blocks)
        {
            block.Hop(0.3f);
            yield return Wait.Seconds(BetweenFastBlocks);
        }
    }

    // A number rises, and is gone.
    void ShowCount(int count, Vector2 from)
    {
        var number = Put(
            "Count",
            new TextRenderer($"{count}", 1.5f) { Order = Beach.InHand, Colour = Colour.Coral },
            from
        );
        number.PunchScale(0.4f, 0.4f, vibrato: 2);
        number
            .MoveBy(new Vector2(0, 0.9f), 0.7f)
            .Then(number.ScaleTo(0, 0.2f).Eased(Ease.InBack))
            .Then(number.Object.Destroy);
    }

    // First what Zovo has noticed, then where to look, and then which block it is.
    Story Advise(Beat hasGoneOn)
    {
        // Both are read before anything is said, since the child can change the program during the
        // words.
        var (missing, isFull) = (task.Missing(display.Program), display.IsFull);
        // Runs 0, 1, 2 and then stays at 2: the first advice gives 1 - 1 = 0, the fifth 3 - 1 = 2.
        var step = Math.Min(3, isFull ? ++badCount : ++incompleteCount) - 1;
        string[] words =
            missing == null ? ["different_code_needed"]
            : isFull ? ["IMConfused", "TryADifferentBlock", "ThisBlockWillWorkHere"]
            : AdviceOn(missing);
        // Lists may be shorter than three: with the single line for a different code, step 2 still
        // takes index 0. The words only start here and are waited for below, so the block is
        // called while they are spoken.
        var hint = speech.Say(words[Math.Min(step, words.Length - 1)]);
        if (step == 2)
            display.Call(missing);
        yield return hint;
        // Only with the second advice on an unfinished program, and not if the child has gone on
        // meanwhile.
        if (step == 1 && !isFull && missing != null && !hasGoneOn.IsOver)
            yield return Wait.For(tutorial.PlayTutorial(missing));
    }

    /// <summary>
    /// Gives three phrases, from vague to plain, for Advise to pick by step.
    /// </summary>
    string[] AdviceOn(string missing)
    {
        var gaps = display.Program.Count(block => block == null);
        // "I see the blocks", he says; if there are any.
        var noticed = gaps < display.Program.Count ? "MissingFunction" : "CodeIncomplete";
        // The order matters. A missing loop gets its own words only if some row already makes
        // sense; otherwise it passes the "not Loop" case as well and ends at the last one, even
        // with a single gap.
        return missing switch
        {
            ZovoTask.Loop when display.Rows.Any(DoesSomething) =>
            [
                "ICantRepeatTheCode",
                "WhatCodeWouldHelpRepeatTheCommand",
                "CodeIsIncompleteNeedsLoopFunction",
            ],
            ZovoTask.Count => [noticed, "WhichFunctionWouldGetZovoToCount", "HelpMeCount"],
            ZovoTask.Into => [noticed, "HowCanZovoPutTrashIntoTheFunnels", "HelpMePutTrashIntoTheFunnel"],
            ZovoTask.Find => [noticed, "WhatWillHelpZovoFindTheCorrectPile", "LetFindTheCorrectPile"],
            ZovoTask.Same => [noticed, "WhichPileEqualsTheNumber", "PutThisBeforeTheNumber"],
            ZovoTask.Pile => [noticed, "HowDoWeTellZovoToPickAPile", "LetPickAPile"],
            not ZovoTask.Loop when gaps == 1 => ["CodeIncomplete", "WhoopsIThinkWeNeedToAddMoreCode", "AddMoreCode"],
            _ => ["CodeIncomplete", "we_are_missing_some_code_what_more_could_we_add", "AddMoreCode"],
        };

        bool DoesSomething(CodeBlock?[] row) => task.Understand([.. row.Select(block => block?.Code)]) != null;
    }
}
