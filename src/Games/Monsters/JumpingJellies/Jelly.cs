namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>A jelly with a letter, word or number on its belly. Tapped, it swells, says that, and bursts.</summary>
/// <param name="item">None for those that only hop about for joy.</param>
sealed class Jelly(JellyKind kind, SlimeScale scale, StandardCurriculumData? item, LetterColours colours, Hops hops)
    : Slime(hops, 1)
{
    const float FaceLate = 0.7f;
    const float LabelLate = 0.4f;
    const float SwellSeconds = 0.45f;

    static readonly float[] sizes = [1.5f, 1.04f, 0.78f, 0.72f];

    readonly TextRenderer letter = new(item?.Text ?? "", 0.9f)
    {
        Area = JellyKind.LabelRoom,
        AutoSize = (0.1f, 0.9f),
        Wraps = false,
        Colour = colours.TextNormalColor,
        Order = Usual,
    };
    float untilBlink = Chance.Range(1f, 5);
    Feeling feeling;

    public JellyKind Kind => kind;

    public SlimeScale Scale => scale;

    public StandardCurriculumData? Item => item;

    public static float RadiusOf(SlimeScale scale) => sizes[(int)scale];

    public bool IsSmall => scale >= SlimeScale.SmallSlime1;

    /// <summary>Out of the drain: thin as it squeezes through, and round when it lands.</summary>
    public Story HopOut(Vector2 place)
    {
        Hold();
        Paper.Object.LocalScale = new Vector3(0.18f, 0.5f, 1);
        Paper.ScaleTo(1, 1).Eased(Ease.InOutBack);
        yield return this.JumpTo(place, 4.4f, 1.15f).Eased(Ease.Linear);
        Release();
        Paper.Feel(new Vector2(0, 9));
    }

    /// <summary>Until it can hold itself together no longer.</summary>
    public Story Swell()
    {
        Hold();
        Show(Feeling.Startled);
        (Paper.Order, letter.Order) = (InFront, InFront);
        colours.Highlight(letter, isSpoken: true, seconds: 0.1f);
        Object.ScaleBy(1.2f, 0.12f).Eased(Ease.OutBack);
        yield return Wait.Seconds(SwellSeconds);
    }

    /// <summary>In front of the dimmed lamp, or back among the others.</summary>
    public void StandOut(bool isInFront) => Paper.Order = letter.Order = isInFront ? InFront : Usual;

    public void Show(Feeling now)
    {
        feeling = now;
        Paper.Sheets[1] = (kind.Faces[(int)now], FaceLate);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        var size = sizes[(int)scale];
        Object.Layer = IsSmall ? Room.Small : Room.Big;
        Object.LocalScale = new Vector3(size, size, 1);
        Paper.Sheets.AddRange([(kind.Body, 0), (kind.Faces[0], FaceLate)]);
        if (item == null)
            return;
        Paper.Sheets.Add((kind.Label, LabelLate));
        Paper.Object.Put("Letter", letter, JellyKind.LabelPlace);
    }

    protected override void Update()
    {
        base.Update();
        if (item != null)
            letter.Object.LocalPosition = new Vector3(Paper.PlaceOf(JellyKind.LabelPlace, LabelLate), 0);
        if (feeling == Feeling.Startled || (untilBlink -= Clock.Delta) > 0)
            return;
        var wasBlinking = feeling == Feeling.Blinking;
        Show(wasBlinking ? Chance.Pick([Feeling.Calm, Feeling.Happy]) : Feeling.Blinking);
        untilBlink = wasBlinking ? Chance.Range(2f, 5) : 0.12f;
    }
}
