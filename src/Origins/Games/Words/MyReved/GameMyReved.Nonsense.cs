using static Corvanta.Games.Words.MyReved.BookParts;
using Sounds = Corvanta.Games.Words.MyReved.RevedSounds;

namespace Corvanta.Games.Words.MyReved;

// Her story is told, but for one page. On that the child tells it with whatever it likes, and nothing is wrong. Nobody
// does it for the child, and it is over when the child turns the last leaf.
public partial class GameMyReved
{
    // It lies heavily on her stomach.
    Item? lastJoke;

    int WidestWord => WidestOf(Level.Questions.Select(question => question.Wanted.Text), Leaf.LargeTextSize);

    Story TellNonsense()
    {
        // What sleeps in other sentences, too, if there is any.
        var sleepers = Level.Questions.Where(question => question["ChallengeSentence"].Contains("nap")).ToList();
        var sleeper = Chance.Pick(sleepers.Count > 0 ? sleepers : Level.Questions);
        var text = new Dictionary<Question, string> { [sleeper] = $"The {sleeper.Wanted.Text} had a nap." };
        spreads.Add(new Spread(Missing.Nothing, [sleeper], text));
        yield return Wait.For(TurnLeaf());
        var (page, story) = (leaves[0], leaves[1].Sentence!);
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        yield return Wait.For(story.Read());
        yield return Wait.For(Laugh());

        Card? chosen = null;
        var others = Level.Questions.Where(question => question != sleeper).Select(question => question.Wanted);
        var rack = HangUp(others.Take(Choices), areWritten: false, Choose);
        yield return Wait.For(LowerRack(rack));
        answers.ForEach(card => card.DropTarget = page.Panel);
        task = () => Say(Sounds.your_story);
        yield return task();
        List<Leaf> last = [];
        Corner? fold = null;
        var isAsked = false;
        Func<Beat>[] hints = [() => Hand.Drag(answers[0], PlaceOf(page.Panel)), AskWhetherItIsOver];
        while (true)
        {
            yield return LeaveToChild(Wait.Until(() => chosen != null || fold is { IsTurned: true }), hints);
            if (chosen is not { } picked)
                break;
            FoldLast();
            last[0].Swap(picked.Means);
            yield return Wait.For(Retell(story, picked, page));
            answers.ForEach(card => card.IsForFun = true);
            (chosen, task, hints) = (null, null, [AskWhetherItIsOver]);
        }
        FoldLast().GoOver();
        yield return Wait.Until(() => fold!.IsTurned);
        OpenAt(last, fold!);
        answers.Clear();
        TakeAway(rack);

        // Once in words.
        Beat AskWhetherItIsOver()
        {
            if (!isAsked)
                Say(Sounds.complete_page2);
            isAsked = true;
            return Tug(FoldLast());
        }

        Corner FoldLast()
        {
            if (fold != null)
                return fold;
            last = LayEmpty(spreads.Count);
            last[0].ShowPicture(sleeper.Wanted);
            last[1].WriteEnd();
            return fold = PutCorner(last, PlaceOf(turned));
        }

        // Anywhere on the book will do.
        bool Choose(Card card)
        {
            if (chosen != null || card.Place.Y > spine.Y + PageHeight / 2 / Screen.PixelsPerUnit)
                return false;
            chosen = card;
            return true;
        }
    }

    Story Retell(Sentence story, Card card, Leaf page)
    {
        FallSilent();
        lastJoke = card.Means;
        using (InputController.Disabled)
        {
            yield return card.MoveTo(PlaceOf(page.Panel), 0.25f);
            page.Swap(card.Means);
            card.GoHome();
            Sounds.correct.Play();
            var gap = story.Subject;
            gap.Laid?.Object.Destroy();
            gap.Open();
            gap.Laid = gap.Object.Put("Joke", new Card(card.Means, Slips[WidestWord])).Show(Leaf.LargeTextSize);
            gap.Laid.Draggable = false;
            yield return Wait.For(story.Read());
        }
        yield return Wait.For(Laugh());
        yield return Say(Sounds.silly);
    }

    Story Laugh()
    {
        Sounds.giggle.Play();
        head.Play("cheer");
        Chance.Pick(children).BeHappy(Sounds.character_happy);
        yield return Wait.Seconds(0.8f);
    }
}
