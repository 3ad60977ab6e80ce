using static Corvanta.Games.Animals.Beavers.OriginAudioDataDamBeavers;

namespace Corvanta.Games.Animals.Beavers;

/// <summary>A hole in the wall. The river runs out of it until a log with the same letters is in it.</summary>
/// <param name="light">The water of this dam.</param>
sealed class Gap(Item piece, Joint joint, Rgba light, Sayer sayer) : InteractableObject
{
    const float Sill = 0.55f;
    const float Speed = 3.6f;
    const float Narrow = 0.62f;
    const float FallWidth = 152 / Screen.PixelsPerUnit;
    const float Pause = 0.5f;
    const float Flood = 1.45f;

    readonly TextRenderer letters = new(LetteringExtensions.Played.OnGap(piece.Text), Timber.LetterSize)
    {
        Order = Valley.Wall + 3,
        Colour = "#CFE8DC",
    };
    readonly SpriteRenderer rim = new(Timber.Rim(joint, piece.Text.Length)) { Order = Valley.Wall + 1 };
    readonly SortingGroup fall = new() { Order = Valley.Falls };
    readonly SpriteRenderer foam = new(Timber.Foam) { Order = Valley.Foam };
    readonly float number = Chance.Range(0, 9f);
    SpriteRenderer water = null!;
    float height;
    float top;
    float flowed = Chance.Range(0, 9f);
    float force = 1;

    public Item Piece => piece;

    public Joint Joint => joint;

    public Vector2 Place => Object.Position.AsVector2();

    public bool IsOpen { get; private set; }

    /// <summary>It is to be filled now.</summary>
    public bool IsNext
    {
        set
        {
            rim.Object.IsOn = value;
            if (value)
                rim.PunchScale(0.06f, 0.6f, vibrato: 4);
        }
    }

    /// <summary>The water finds it.</summary>
    public void Open()
    {
        (IsOpen, top) = (true, 0);
        fall.Object.IsOn = foam.Object.IsOn = true;
        Tween.Over(this, 0.5f, share => height = share * (Place.Y - Sill - Valley.RiverTop)).Eased(Ease.InQuad);
    }

    /// <summary>It is the last one, and the whole river wants through it.</summary>
    public void Gush()
    {
        Tween.Over(this, 0.8f, share => force = float.Lerp(1, Flood, share)).Eased(Ease.OutBack);
        letters.PunchScale(0.3f, 0.8f, vibrato: 5);
    }

    /// <summary>Not a drop more. What was on its way still comes down.</summary>
    public void Close()
    {
        (IsOpen, IsNext) = (false, false);
        letters.Object.IsOn = false;
        Tween.Over(this, 0.4f, share => top = share * height).Eased(Ease.InQuad).Then(() => fall.Object.IsOn = false);
        foam.ScaleTo(0, 0.7f).Eased(Ease.InBack);
    }

    /// <summary>It calls for its log.</summary>
    public Beat Say()
    {
        Call();
        var call = Object.Add(Cue.Hint());
        return Tween.Rest(this, Math.Max(1, piece.Audio.PlayCurriculum()) + Pause).Finally(call.Destroy);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new BoxCollider { Size = new(Timber.WidthOf(piece.Text.Length), 1.3f) });
        Object.Put("Hole", new SpriteRenderer(Timber.Gap(joint, piece.Text.Length)) { Order = Valley.Wall + 2 });
        Object.Put("Rim", rim).Object.IsOn = false;
        Object.Put("Letters", letters, new Vector2(Timber.LetterX, 0));
        water = Object.Put("Fall", fall, new Vector2(0, -Sill)).Object.Put("Water", new SpriteRenderer(Timber.Fall));
        water.Colour = light;
        fall.Object.IsOn = false;
        Object.Put("Foam", foam).Object.IsOn = false;
    }

    protected override void Update()
    {
        var time = (float)Clock.Time + number;
        flowed += Speed * force * force * Clock.Delta;
        water.Object.LocalPosition = new Vector3(0, Timber.FallPeriod - flowed % Timber.FallPeriod, 0);
        var narrowing = Narrow * Timber.WidthOf(piece.Text.Length) / FallWidth;
        water.Object.LocalScale = new Vector3(force * narrowing, 1, 1);
        fall.Clip = new Box(new(-3, -height), new(3, -top));
        foam.Object.Position = new Vector3(Place.X, Valley.RiverTop, 0);
        if (IsOpen)
            foam.Object.LocalScale =
                force * force * new Vector3(1 + 0.1f * MathF.Sin(9 * time), 1 + 0.16f * MathF.Sin(11 * time), 1);
    }

    protected override void OnStartPointerDown()
    {
        Drip.Play();
        Call();
        sayer.Say(piece);
    }

    void Call() => letters.PunchScale(0.3f, 0.6f, vibrato: 4);
}
