using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

// What there is to look at in Zovo's corner beside the task: his shelf, what his blocks mean, and the beach behind the child's back.
public sealed partial class TidyIsland
{
    const float ToZovo = 0;
    const float ToBeach = 180;

    ToyShelf shelf = null!;
    Tutorial tutorial = null!;
    StageObject arrow = null!;
    bool isPeeking;
    int peeks;
    Routine? peek;

    bool IsAside => peek is { IsRunning: true } || shelf.IsForward || tutorial.IsOpen;

    // Whoever looks at something else is left in peace until then.
    Func<Beat> WhenBack(Func<Beat> hint)
    {
        return () => StartRoutine(Waiting());

        Story Waiting()
        {
            yield return Wait.While(() => IsAside);
            if (Guide.IsHinting)
                yield return hint();
        }
    }

    void PutAsides()
    {
        gifts.Shuffle();
        shelf = Put("Shelf", new ToyShelf(save, ShowShelf));
        tutorial = Put("Tutorial", new Tutorial(code => speech.Say(WordOf(code))));
        Put("Question mark", new SpriteRenderer(Workshop.Question) { Order = Workshop.Blocks }, Workshop.QuestionMark)
            .With(new Toy(OpenTutorial));
        var pole = Put("Arrow pole", new SpriteRenderer(Workshop.Post) { Order = Workshop.Back + 2 }, Workshop.Pole);
        pole.Object.Add(new BoxCollider(1.3f, 2.2f) { Offset = new Vector2(0, 0.9f) });
        pole.Object.Add(new Toy(Toggle));
        arrow = pole
            .Object.Put("Arrow", new SpriteRenderer(Workshop.Arrow) { Order = Workshop.Back + 3 }, new Vector2(0, 1.4f))
            .Object;
    }

    bool ShowShelf()
    {
        if (Hand.IsShowing)
            return false;
        SayAside(shelf.Toys > 0 ? Sounds.FullShelf : Sounds.EmptyShelf);
        return true;
    }

    // While somebody speaks, the child goes on listening.
    void SayAside(Sounds line)
    {
        if (!Ducking.IsAnyoneHeard())
            Say(line);
    }

    void OpenTutorial()
    {
        Sounds.TickTapped.Play();
        if (IsAside || !IsCoding || Hand.IsShowing)
            return;
        StartRoutine(tutorial.StartTutorial([.. display.Codes]));
    }

    void Toggle()
    {
        Sounds.PickUp.Play();
        if (isPeeking)
            isPeeking = false;
        else
            Peek();
    }

    void Peek()
    {
        // What the hand shows is seen to its end. Later, somebody else leads the child's eyes.
        if (IsAtZovos && !IsWon && !IsAside && !Hand.IsShowing && InputController.InputAvailable)
            peek = StartRoutine(LookBack());
    }

    // There is a sock that thinks nobody sees him.
    Story LookBack()
    {
        isPeeking = true;
        arrow.TurnTo(ToBeach, 0.5f).Eased(Ease.OutBack);
        sock.Play("dance");
        yield return view.MoveTo(new Vector2(Workshop.Away - Workshop.Glance, 0), 0.9f).Eased(Ease.InOutSine);
        yield return Wait.Any(Wait.Seconds(1.8f), Wait.While(() => isPeeking));
        sock.Play("idle");
        sock.Play("surprise");
        if (++peeks <= Patience.Remarks)
            SayAside(Sounds.NoPeeking);
        yield return Wait.Seconds(1.4f);
        Sounds.SockDown.Play();
        sock.MoveBy(new Vector2(0, -1.6f), 0.3f).Eased(Ease.InBack);
        arrow.TurnTo(ToZovo, 0.5f).Eased(Ease.OutBack);
        yield return view.MoveTo(new Vector2(Workshop.Away, 0), 0.9f).Eased(Ease.InOutSine);
        sock.MoveBy(new Vector2(0, 1.6f));
        isPeeking = false;
    }
}
