namespace Corvanta.Games.Animals.Frogs;

/// <summary>One of the two. It says its word, and says it again when it is touched.</summary>
/// <param name="side">-1 for who sits on the left, 1 on the right.</param>
sealed class Frog(Puppet puppet, string speaker, int side) : InteractableObject
{
    const float Size = 1.5f;
    const float Aside = 2.6f;
    const float Above = 4.35f;

    Stack<Flavour> eaten = [];
    StageObject? bubble;
    double speaksUntil;

    public Actor Actor { get; } = new(puppet) { Order = Pond.Frogs };

    public string Name => speaker;

    public Item? Word { get; set; }

    /// <summary>So many fireflies.</summary>
    public int Eaten => eaten.Count;

    /// <summary>What they tasted of, the first one first. They can be seen on its tummy.</summary>
    public IEnumerable<Flavour> Meals
    {
        get => eaten.Reverse();
        set
        {
            eaten = new(value);
            WearTummy();
        }
    }

    public Action<Frog>? Touched { get; set; }

    public Vector2 Mouth => Actor.PlaceOf("jaw");

    public Vector2 Tummy => Actor.PlaceOf("belly");

    /// <summary>Over when the word has been heard.</summary>
    public Beat Say()
    {
        Actor.Play("say");
        var seconds = Math.Max(0.5f, Word?.Audio.PlayCurriculum() ?? 0);
        speaksUntil = Clock.Time + seconds;
        return Wait.Seconds(seconds);
    }

    /// <summary>At its friend.</summary>
    public void LookAcross() => Actor.Gaze = new Vector2(-0.7f * side, 0);

    /// <summary>What its word looks like.</summary>
    public void ShowWord()
    {
        if (bubble != null || Word == null)
            return;
        FroggieAudioDB.bubbleup.Play();
        bubble = new StageObject("Bubble") { Position = Object.Position + new Vector3(-side * Aside, Above, 0) };
        bubble.Add(new SpriteRenderer(Pond.Bubble) { Order = Pond.Flies + 5, FlipX = side > 0 });
        bubble.PutItem(Word, 1.5f, Pond.Flies + 6);
        bubble.LocalScale = new Vector3(0.01f);
        bubble.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
    }

    public void HideWord()
    {
        if (bubble is not { } shown)
            return;
        bubble = null;
        FroggieAudioDB.bubbledown.Play();
        shown.ScaleTo(0, 0.2f).Eased(Ease.InBack).Then(shown.Destroy);
    }

    public Beat Swallow(Flavour flavour)
    {
        eaten.Push(flavour);
        FroggieAudioDB.frogcatchesfly.Play();
        WearTummy();
        return Actor.Play("gulp");
    }

    /// <summary>The last one is out again.</summary>
    public Flavour GiveBack()
    {
        var flavour = eaten.Pop();
        WearTummy();
        return flavour;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.LocalScale = new Vector3(Size, Size, 1);
        Object.Add(Actor.SpeaksAs(speaker));
        LookAcross();
        Object.Add(Cue.Hint().While(() => Clock.Time < speaksUntil));
        // From the toes to the hat.
        Object.Add(new BoxCollider { Size = new(2.5f, 3.2f), Offset = new(0, 1.4f) });
    }

    protected override void OnStartPointerDown()
    {
        Touched?.Invoke(this);
        if (Word == null)
        {
            (side < 0 ? FroggieAudioDB.touchbellyfemale : FroggieAudioDB.touchbellymale).Play();
            return;
        }
        Actor.Play("say");
        Word.Audio.PlayAside();
    }

    void WearTummy() => Actor.Wear(FrogPuppets.Tummies[Math.Min(Eaten, FrogPuppets.Tummies.Length - 1)]);
}
