/*
 * Keeps one egg and the baby in it, from the closed shell to the word on its card. A touch on a
 * closed egg knocks and is passed on through Touched, and whoever listens there starts Hatch; once
 * hatched, a touch only makes the baby hop and giggle. OnCreated puts the parts in place with both
 * halves and the baby hidden, and Hatch shows them instead of the whole shell.
 */
using static Corvanta.Games.Animals.SeaTurtle.OriginAudioDataTurtleSwim;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>Today somebody comes out of it, who brings one of the words that were found.</summary>
sealed class Egg(int number, Item word) : InteractableObject
{
    const float Size = 0.95f;
    const float CardHeight = 1.95f;
    const float SecondsOfCard = 2.2f;

    /// <summary>
    /// One index picks the shell that the baby wears, the whole egg and both halves, so the other
    /// three lists must be at least as long as Shells.
    /// </summary>
    readonly int look = number % TurtlePuppets.Shells.Length;
    StageObject whole = null!;
    StageObject top = null!;
    StageObject foot = null!;

    public Actor Baby { get; } = new(TurtlePuppets.Baby) { HasShadow = false };

    public bool IsHatched { get; private set; }

    public Action<Egg>? Touched { get; set; }

    /// <summary>It cracks, and a head wears half of it for a moment.</summary>
    public Story Hatch()
    {
        // Set before the first pause, so a second touch during the cracking already counts as one
        // on a hatched egg and isn't passed on.
        IsHatched = true;
        EggCracks.Play();
        (whole.IsOn, top.IsOn, foot.IsOn) = (false, true, true);
        yield return Object.PunchTurn(10, 0.45f, vibrato: 9);
        Baby.Object.IsOn = true;
        BabyComes.Play();
        Baby.Play("hop");
        top.JumpTo(top.LocalPosition.AsVector2() + new Vector2(0.9f, -0.5f), 1.3f, 0.7f, local: true);
        top.TurnBy(-200, 0.7f);
        top.ScaleTo(0, 0.3f).After(0.9f);
        yield return Wait.Seconds(0.35f);
        (Baby.Order, Baby.HasShadow) = (3, true);
        var card = Object.Put("Card", new SpriteRenderer(Shore.Card) { Order = 5 }, new Vector2(0, 0.6f)).Object;
        card.PutItem(word, 1.1f, 6);
        card.LocalScale = new Vector3(0.05f);
        card.ScaleTo(1, 0.35f).Eased(Ease.OutBack);
        card.MoveYTo(CardHeight, 0.45f, local: true).Eased(Ease.OutBack);
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        // The card stays as long as the word lasts, but at least 2.2 s: a word of 1 s still gets
        // 2.2, one of 3 s gets 3.
        yield return Wait.Seconds(Math.Max(SecondsOfCard, word.Audio.PlayCurriculum()));
        card.ScaleTo(0, 0.3f).Eased(Ease.InBack).Then(card.Destroy);
    }

    /// <summary>The rest of the shell is put away for the night.</summary>
    public void Tidy()
    {
        foot.ScaleTo(0, 0.3f);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.LocalScale = new Vector3(Size, Size, 1);
        // Three eggs share an order: 0 to 2 get Nest, 3 to 5 get Nest + 1. The orders of the parts
        // count only within the group.
        Object.Add(new SortingGroup { Order = Shore.Nest + number / 3 });
        Object.Add(new BoxCollider { Size = new(1.4f, 1.6f), Offset = new(0, 0.5f) });
        Object.Put("Hollow", new SpriteRenderer(Shore.Hollow));
        Object.Put("Baby", Baby.Wear(TurtlePuppets.Shells[look]), new Vector2(0, -0.1f)).Object.IsOn = false;
        // Behind the shell at 2, until Hatch lifts it to 3.
        Baby.Order = 1;
        foot = Object.Put("Foot", new SpriteRenderer(Shore.EggFeet[look]) { Order = 2 }).Object;
        top = Object.Put("Top", new SpriteRenderer(Shore.EggTops[look]) { Order = 2 }).Object;
        whole = Object.Put("Whole", new SpriteRenderer(Shore.Eggs[look]) { Order = 2 }).Object;
        top.IsOn = foot.IsOn = false;
    }

    protected override void OnStartPointerDown()
    {
        if (IsHatched)
        {
            BabyGiggles.Play();
            Baby.Play("hop");
            return;
        }
        EggKnocks.Play();
        Object.PunchTurn(8, 0.6f, vibrato: 6);
        Touched?.Invoke(this);
    }
}
