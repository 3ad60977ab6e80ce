namespace Corvanta.Games.Monsters.MonsterFingerGame;

/// <summary>It sleeps on the palm until it is woken. Then it stretches, and shows and says its sound or number.</summary>
sealed class SleepyFinger(StandardCurriculumData unit, Rgba ink, LetterColours colours, HandPaper paper) : Component
{
    const float PixelsPerUnit = Screen.PixelsPerUnit;

    // Within the hand: fingers are behind the palm, and bend over it in front. What hides in leaves buds behind it.
    const int Behind = 2;
    const int InFront = 12;

    readonly SpriteRenderer stalk = new(paper.Finger) { Order = Behind };
    readonly SpriteRenderer knuckle = new(paper.Knuckle) { Order = paper.Leaf == null ? InFront : Behind };
    readonly TextRenderer text = new(unit.Text, 0.84f)
    {
        Area = new Vector2(0.86f, 0.86f),
        AutoSize = (0.3f, 0.84f),
        Wraps = false,
        Colour = ink,
        Order = Behind + 2,
    };
    StageObject plate = null!;

    public bool IsUp { get; private set; }

    /// <summary>The plate with its letters, for whoever looks at it.</summary>
    public Vector2 Tip => plate.Position.AsVector2();

    /// <summary>Its turn has come: whoever was hidden peeps out.</summary>
    public void Peep()
    {
        if (knuckle.Object.IsOn)
            return;
        (knuckle.Object.IsOn, knuckle.Object.LocalScale) = (true, default);
        knuckle.ScaleTo(1, 0.3f).Eased(Ease.OutBack);
    }

    /// <summary>Stretches, with a crouch before and a wobble after.</summary>
    public Beat Rise()
    {
        IsUp = true;
        return knuckle
            .ScaleTo(new Vector2(1.1f, 0.5f), 0.1f)
            .Then(() => (knuckle.Object.IsOn, stalk.Object.IsOn) = (false, true))
            .Then(stalk.ScaleTo(1, 0.3f).Eased(Ease.OutBack))
            .Then(plate.ScaleTo(1, 0.2f).Eased(Ease.OutBack));
    }

    /// <summary>Until it has said its sound.</summary>
    public Beat Say() =>
        plate.DoAudioHighlight(unit.Audio, text, colours.TextHighlightColor, colours.StrokeHighlightColor, scale: 1.3f);

    /// <summary>It longs to be woken.</summary>
    public Beat Stir() => knuckle.PunchScale(new Vector2(0.12f, 0.24f), 0.9f, vibrato: 4);

    public Tween Nod() => this.PunchTurn(9, 0.7f, vibrato: 4);

    protected override void OnCreated()
    {
        Object.Put("Stalk", stalk).Object.IsOn = false;
        stalk.Object.LocalScale = new Vector3(0.9f, 0.2f, 1);
        plate = Object.Put("Plate", new SpriteRenderer(paper.Plate) { Order = Behind + 1 }, PlaceOfPlate).Object;
        plate.LocalAngle = -Object.LocalAngle;
        plate.Put("Text", text);
        // The hand can be touched there, too.
        plate.Add(new CircleCollider(0.6f));
        plate.LocalScale = default;
        Object.Put("Knuckle", knuckle).Object.IsOn = paper.Leaf == null;
        // All sleep side by side, however they spread later.
        if (paper.Leaf == null)
            knuckle.Object.LocalAngle = -Object.LocalAngle;
    }

    Vector2 PlaceOfPlate => new(0, paper.Reach / PixelsPerUnit);
}
