using Sounds = Corvanta.Games.Animals.GiraffesGame.GiraffesAudioDB;

namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>A card that the monkey has thrown into the tree. Tapped, it comes close, says its word, and goes back.</summary>
sealed class Card(WordPair question, Kind kind) : Component, IChoice
{
    const float Size = 0.95f;
    const float Large = 3;
    const float AboveWord = 0.77f;
    const int InFront = 100;

    // It makes room for another.
    const int Leaving = InFront - 5;
    const float Seconds = 0.35f;
    const float ShortestLook = 0.6f;

    // Until whoever is speaking has finished.
    const float MostPatience = 3;

    readonly TextRenderer text = new(question.Wanted.Text, 0.22f) { Colour = Colour.Ink, Enabled = false };
    StageObject picture = null!;
    Routine? visit;
    bool isClose;

    /// <summary>Answers whether somebody comes for it. Its word is then heard when that arrives.</summary>
    public Func<Card, bool>? Tapped { get; init; }

    /// <summary>In the middle of the stage only one can be read. Answers whether it may come there.</summary>
    public required Func<Card, bool> TakesMiddle { get; init; }

    public WordPair Question => question;

    public Kind Kind => kind;

    public Item Means => kind.Item;

    /// <summary>Where it lies in the tree.</summary>
    public Vector2 Home { get; private set; }

    /// <summary>The same, as the maze counts.</summary>
    public int Fork { get; private set; }

    /// <summary>A giraffe can touch it.</summary>
    public bool IsInTree { get; set; }

    /// <summary>And the child is not looking at it.</summary>
    public bool IsAtHome => IsInTree && !isClose;

    /// <summary>A giraffe has brought it to the middle, and it goes into its box from there.</summary>
    public bool IsFetched => isClose && !IsInTree;

    /// <summary>Of its paper; what is printed on it lies right above.</summary>
    public int Order
    {
        get;
        set
        {
            Object.AllInChildren<Renderer>(includeInactive: true).ForEach(part => part.Order += value - field);
            field = value;
        }
    } = Treetop.CardOrder;

    public void Place(Maze maze, int fork) =>
        (Fork, Home) = (fork, Screen.Spot(maze.Places[fork].X, maze.Places[fork].Y));

    /// <summary>In the tree it comes close; in a box it only speaks.</summary>
    public void Answer()
    {
        if (Tapped?.Invoke(this) == true)
            Jiggle();
        else if (IsAtHome && TakesMiddle(this))
            visit = StartRoutine(Visit());
        else
            question.Wanted.Audio.PlayAside();
    }

    public Story Fly(Vector2 from)
    {
        Object.Position = new Vector3(from, 0);
        Object.LocalScale = new Vector3(0.3f, 0.3f, 1);
        this.TurnBy(360, 0.6f);
        yield return Wait.All(this.JumpTo(Home, 1.6f, 0.6f), this.ScaleTo(1, 0.6f));
        Sounds.CardLands.Play();
        Particles.Burst(ParticleKind.Leaves, Home);
        IsInTree = true;
    }

    /// <summary>To whoever has thrown it.</summary>
    public Story GoBack(Vector2 to)
    {
        IsInTree = false;
        yield return Wait.All(this.JumpTo(to, 1.2f, 0.5f), this.ScaleTo(0.3f, 0.5f));
    }

    /// <summary>Large, in the middle of the stage.</summary>
    public Beat ComeClose()
    {
        isClose = true;
        Order = InFront;
        text.Enabled = true;
        picture.ScaleTo(AboveWord, Seconds);
        return Wait.All(this.MoveTo(Treetop.Middle, Seconds).Eased(Ease.OutBack), this.ScaleTo(Large, Seconds));
    }

    /// <summary>Only if the child has called it there to look at it.</summary>
    public void MakeRoom()
    {
        if (visit is not { IsRunning: true })
            return;
        visit.Stop();
        visit = null;
        StartRoutine(GoHome());
    }

    public Story GoInto(CategoryBox box)
    {
        HideWord();
        yield return Wait.All(this.JumpTo(box.Opening, 1.5f, 0.5f), this.ScaleTo(0.8f, 0.5f));
        isClose = false;
        box.Keep(this);
    }

    public void Jiggle() => this.PunchScale(0.2f, 0.6f, vibrato: 5);

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(Treetop.Card) { Order = Treetop.CardOrder });
        // It hangs from its upper edge: smaller, it leaves room for the word.
        var top = new Vector3(0, Size / 2, 0);
        picture = new StageObject("Picture", Object) { LocalPosition = top };
        Renderer print =
            question.Wanted.Image != null
                ? picture.PutPrint(question.Wanted.Image, Size, Treetop.CardOrder + 1)
                : picture.PutItem(question.Wanted, Size, Treetop.CardOrder + 1);
        print.Object.LocalPosition -= top;
        text.Order = Treetop.CardOrder + 2;
        Object.Put("Text", text, new Vector2(0, -0.385f));
        Object.Add(new Toy(Answer));
    }

    void HideWord()
    {
        text.Enabled = false;
        picture.ScaleTo(1, Seconds);
    }

    Story Visit()
    {
        yield return ComeClose();
        yield return Wait.Any(Wait.While(() => Ducking.IsAnyoneHeard()), Wait.Seconds(MostPatience));
        yield return Wait.Seconds(Math.Max(ShortestLook, question.Wanted.Audio.PlayAside()) + 0.4f);
        visit = null;
        yield return Wait.For(GoHome());
    }

    Story GoHome()
    {
        HideWord();
        Order = Leaving;
        yield return Wait.All(this.MoveTo(Home, Seconds), this.ScaleTo(1, Seconds));
        Order = Treetop.CardOrder;
        isClose = false;
    }
}
