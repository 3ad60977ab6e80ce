/*
 * A bubble with a word or its picture, from its rise to its end. OnCreated builds it tiny; Rise
 * brings it home and only then sets IsThere, from which moment Update lets it dance. Burst or Fade
 * ends that: after Burst the word is left for Read to colour and SwimTo to carry off, while Fade
 * destroys the bubble. The whole object dances around home, and the body inside it wobbles and
 * shakes on its own, so Place and the collider are untouched by the wobble.
 */
using static Corvanta.Games.Animals.SeaTurtle.OriginAudioDataTurtleSwim;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>It carries a word. She bursts it with her nose.</summary>
/// <param name="isPictured">What the word means is on it, and the word only comes to light when it bursts.</param>
sealed class WordBubble(Item word, Vector2 home, bool isPictured) : InteractableObject, IChoice
{
    /// <summary>From its middle, for fingers and noses.</summary>
    public const float Reach = 1.25f;

    const float LetterSize = 0.98f;
    /// <summary>
    /// The widest a word may be, and the size given to a picture.
    /// </summary>
    const float Room = 1.72f;
    const float BetweenNudges = 0.9f;

    /// <summary>On each dive they move in another way. All of them start from where they are.</summary>
    public static readonly Func<float, Vector2>[] Dances =
    [
        _ => default,
        time => new(0, 0.45f * MathF.Sin(1.1f * time)),
        time => new(0.45f * MathF.Sin(0.9f * time), 0.45f - 0.45f * MathF.Cos(0.9f * time)),
        _ => default,
        time => new(0.5f * MathF.Sin(1.2f * time), 0.3f * MathF.Sin(2.4f * time)),
        time => new(0.5f * MathF.Sin(0.8f * time), 0),
    ];

    /// <summary>
    /// Shifts the wobble in time, so that bubbles do not sway in step.
    /// </summary>
    readonly float number = Chance.Range(0, 20f);
    readonly SpriteRenderer glow = new(Reef.Glow);
    TextRenderer text = null!;
    StageObject body = null!;
    StageObject? picture;
    double nextNudge;
    bool isAsleep;
    /// <summary>
    /// Seconds spent dancing, counted only while it is there. Every dance gives zero at time 0, so
    /// it sets off from home without a jump.
    /// </summary>
    float danced;

    public Item Means => word;

    public Vector2 Place => Object.Position.AsVector2();

    public bool IsThere { get; private set; }

    /// <summary>She can burst it, or bounce off. Through one that sleeps she swims.</summary>
    public bool IsAwake => IsThere && !isAsleep;

    public Action<WordBubble>? Touched { get; set; }

    public Func<float, Vector2> Dance { get; init; } = Dances[0];

    protected override bool InputAvailable => base.InputAvailable && !isAsleep;

    /// <summary>Out of the octopus, and up.</summary>
    public Story Rise()
    {
        BubbleBlown.Play();
        this.ScaleTo(1, 0.9f).Eased(Ease.OutBack);
        yield return this.JumpTo(home, 0.8f, 1).Eased(Ease.OutSine);
        // Not before the jump has ended: Update would otherwise set the position in every frame
        // and fight with it.
        IsThere = true;
    }

    /// <summary>She has brushed against it.</summary>
    public void Nudge()
    {
        if (Clock.Time < nextNudge)
            return;
        nextNudge = Clock.Time + BetweenNudges;
        BubbleTapped.Play();
        body.PunchScale(new Vector2(0.1f, -0.1f), 0.7f, vibrato: 5);
    }

    /// <summary>It wobbles, and says its word.</summary>
    public Story Refuse()
    {
        body.ShakeTurn(13, 0.9f);
        yield return Wait.Seconds(0.5f);
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        // It may have burst or faded during the waits, and then it keeps silent.
        if (IsThere)
            word.Audio.PlayCurriculum();
    }

    /// <summary>Only its word is left.</summary>
    public void Burst()
    {
        IsThere = false;
        Pop.Play();
        Particles.Burst(ParticleKind.Bubbles with { Rate = 0, Burst = 16, Duration = 0, Area = new(1.6f) }, Place);
        // The skin is found by the name under which OnCreated put it there.
        body.Child("Skin")!.IsOn = glow.Object.IsOn = false;
        picture?.Destroy();
        text.Object.IsOn = true;
        (text.Colour, text.OutlineColour, text.OutlineWidth) = (Colour.Ink, Colour.Cream, 0.14f);
        text.ScaleTo(1.35f, 0.4f).Eased(Ease.OutBack);
    }

    /// <summary>Sound by sound.</summary>
    public Story Read()
    {
        // Where the next piece begins in the text, so the pieces must spell the word in order:
        // "sh", "i", "p" begin at 0, 2 and 3. Letters already read keep their colour.
        var start = 0;
        foreach (var piece in word.Phonemes)
        {
            text.Tint(start, piece.Text.Length, Colour.Coral);
            start += piece.Text.Length;
            yield return piece.Audio.PlayInTurn();
        }
    }

    /// <summary>
    /// Jump and shrinking take the same 0.9 seconds, and then the bubble is destroyed. It has to
    /// have burst before, or Update would keep pulling it back to its dance.
    /// </summary>
    public Beat SwimTo(Vector2 place) =>
        this.JumpTo(place, 0.9f, 0.9f).With(this.ScaleTo(0.6f, 0.9f)).Then(Object.Destroy);

    /// <summary>Nobody needs it any more.</summary>
    public void Fade()
    {
        // At once, and not after the shrinking, so that she cannot burst it or bounce off it
        // meanwhile.
        IsThere = false;
        this.ScaleTo(0, 0.3f).Eased(Ease.InBack).Then(Object.Destroy);
    }

    void IChoice.Show(Help help)
    {
        glow.Object.IsOn = help == Help.PointOut;
        if (help == Help.PointOut)
            body.PunchScale(0.16f, 0.8f, vibrato: 4);
        // Asleep, it takes no finger and is not awake for her, though it is still there and dances
        // on.
        isAsleep = help == Help.StepBack;
        if (isAsleep)
            body.Need<SortingGroup>().TintTo("#93A7A8", 0.4f);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        OriginalSize = Vector3.One;
        Object.LocalScale = new Vector3(0.05f);
        Object.Add(new CircleCollider(Reach));
        Object.Put("Glow", glow).Order = Reef.Bubbles - 1;
        glow.Object.IsOn = false;
        body = Object.Put("Body", new SortingGroup { Order = Reef.Bubbles }).Object;
        body.Put("Skin", new SpriteRenderer(Reef.Bubble));
        text = body.Put("Word", new TextRenderer(word.Text, LetterSize) { Order = 1 });
        // Only ever makes it smaller: a word 2.15 wide is brought to 0.8 of its size, while one of
        // 1.2 stays as it is.
        text.Size *= Math.Min(1, Room / text.Width);
        if (!isPictured)
            return;
        text.Object.IsOn = false;
        picture = body.PutItem(word, Room, order: 1).Object;
    }

    protected override void Update()
    {
        if (IsThere)
            Object.Position = new Vector3(home + Dance(danced += Clock.Delta), Object.Position.Z);
        var time = (float)Clock.Time + number;
        // The two speeds differ, so the path repeats only after about 63 seconds.
        body.LocalPosition = new Vector3(0.07f * MathF.Sin(1.1f * time), 0.09f * MathF.Sin(1.5f * time), 0);
    }

    protected override void OnStartPointerDown()
    {
        // A finger is answered each time, even within the pause that holds back her nose.
        nextNudge = 0;
        Nudge();
        Touched?.Invoke(this);
    }
}
