using Sounds = Corvanta.Games.Words.MyReved.RevedSounds;

namespace Corvanta.Games.Words.MyReved;

// The children dance, she takes a bow, and one word was too much.
public partial class GameMyReved
{
    Story SayGoodbye()
    {
        foreach (var child in children)
            child.Dance();
        Sounds.character_celebrate.Play();
        for (var burst = 0; burst < 3; burst++)
            Particles.Burst(ParticleKind.Confetti, Screen.Spot(480 + 480 * burst, 300));
        if (!IsReadAlready)
            yield return Say(Sounds.finish_book, insteadOf: Moment.Right);
        yield return Wait.Seconds(1.2f);
        children.ForEach(child => child.Leave());
        yield return Wait.For(FlyShut());

        yield return reved.Play("bow");
        yield return Say(Sounds.goodbye);
        yield return Wait.For(Burp(lastJoke ?? Chance.Pick(Level.Questions).Wanted));
    }

    Story FlyShut()
    {
        Sounds.page_flip.Play();
        yield return book.ScaleXTo(0.15f, 0.4f).Eased(Ease.InQuad);
        Sounds.transition_game.Play();
        yield return book.MoveBy(new Vector2(0, 11), 0.7f).Eased(Ease.InBack);
        book.IsOn = false;
        yield return MoveOn(places.Length + 1, 1);
        if (eaten == 0)
            foreach (var question in Level.Questions)
                StickOn(question.Wanted);
        (reved.Object.IsOn, reved.Object.Position) = (true, new Vector3(carpet + new Vector2(0, 11), 0));
        yield return reved.MoveTo(carpet, 0.5f).Eased(Ease.InQuad);
        reved.Play("swallow");
        Sounds.book_popup.Play();
    }

    Story Burp(Item word)
    {
        Sounds.burp.Play();
        reved.Play("surprise");
        var card = Put("Word", new Card(word, BookParts.WordCard), mouth).Show(0.46f, 1);
        card.Object.LocalScale = new Vector3(0.1f);
        card.ScaleTo(1, 0.5f);
        card.TurnBy(360, 0.8f);
        yield return card.JumpTo(mouth + new Vector2(3.6f, -1.4f), 2, 0.8f);
        yield return Tell(word);
        Sounds.giggle.Play();
        yield return Say(Sounds.pardon);
        reved.Play("cheer");
        yield return Wait.Seconds(0.8f);
    }
}
