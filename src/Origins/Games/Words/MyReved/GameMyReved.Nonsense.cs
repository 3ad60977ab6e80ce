using static Corvanta.Games.Words.MyReved.BookParts;
using Sounds = Corvanta.Games.Words.MyReved.RevedSounds;

namespace Corvanta.Games.Words.MyReved;

// Her story is told, but for one page. On that the child tells it with whatever it likes, and nothing is wrong. Nobody
// does it for the child, and it is over when the child has had enough.
public partial class GameMyReved
{
    const int MostJokes = 4;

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
        yield return Say(Sounds.your_story);
        // Something silly wants to be thought of first.
        yield return Wait.Any(Wait.Until(() => chosen != null), Wait.Seconds(Patience.Thinking));
        for (var jokes = 0; jokes < MostJokes; jokes++)
        {
            yield return Wait.Any(Encore.IsOver([.. answers]), Wait.Until(() => chosen != null));
            if (chosen is not { } picked)
                break;
            yield return Wait.For(Retell(story, picked, page));
            chosen = null;
        }
        answers.Clear();
        TakeAway(rack);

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
