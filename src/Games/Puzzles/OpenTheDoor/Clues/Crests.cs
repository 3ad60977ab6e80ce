using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

/// <summary>So many shields, to be counted. Whoever counts with its finger sees each of them jump.</summary>
sealed class Crests(Question question, Sprite crest) : Clue(question)
{
    const float DelayBetweenCrestsAppearing = 0.2f;
    const float Size = 0.54f;

    // From one column to the next, and from the lower row to the upper.
    static readonly Vector2 offset = new(1.25f, 1.3f);
    static readonly Vector2 middle = new(0, 3.6f);

    readonly List<SpriteRenderer> crests = [];

    int Count => CountOf(Question);

    public override bool IsCounted => true;

    public override void Invite() => StartRoutine(Say());

    /// <summary>How many shields belong to it; one if it is no number.</summary>
    public static int CountOf(Question question) => int.TryParse(question.Wanted.Text, out var count) ? count : 1;

    public override Story Appear()
    {
        foreach (var each in crests)
        {
            Sounds.SFX_PopIn.Play();
            yield return each.ScaleTo(Size, DelayBetweenCrestsAppearing).Eased(Ease.OutBack);
        }
    }

    public override int Hearings => 0;

    /// <summary>The number itself stays a secret.</summary>
    public override Story Say()
    {
        foreach (var each in crests.ToList())
        {
            yield return Jump(each);
            yield return Wait.Seconds(0.15f);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.LocalPosition = new Vector3(middle, 0);
        for (var i = 0; i < Count; i++)
        {
            var each = Object.Put("Crest", new SpriteRenderer(crest) { Order = Order }, PlaceOf(i, Count)).Sized(0);
            each.Object.Add(new BoxCollider { Size = offset / Size });
            each.With(new Tappable { Tapped = { () => Jump(each) } });
            crests.Add(each);
        }
    }

    static Tween Jump(SpriteRenderer shield)
    {
        Sounds.SFX_Rune_Pop_Up.Play();
        return shield.ScaleBy(Swell, 0.15f).ThereAndBack();
    }

    // In columns of two; a single one stands in the middle.
    static Vector2 PlaceOf(int crest, int count) =>
        offset
        * new Vector2(
            crest / 2 - (count - 1) / 2 * 0.5f,
            crest % 2 == 1 ? 1
                : count == 1 ? 0.5f
                : 0
        );
}
