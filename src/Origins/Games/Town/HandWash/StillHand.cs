/*
 * Shows one pose's hand with its germs and washes them while the other hand rubs. Touches on arm,
 * hand and germs go through RubbedHere to the ScrubHand; Update then reads that hand's place and
 * state and passes the time on to the germs nearby. Lens calls LookAt to find hidden germs, and
 * the counts and ways given out here are all worked out from the same list of germs.
 */
namespace Corvanta.Games.Town.HandWash;

/// <summary>The hand that is being washed. It gets its foam where it is rubbed.</summary>
/// <param name="isSecret">Nobody sees its germs.</param>
sealed class StillHand(WashPose pose, ScrubHand other, bool isSecret) : Component
{
    const float Reach = 1.25f;

    const float BetweenFoam = 0.16f;
    const int MostFoam = 16;

    // From the wrist to the fingertips.
    static readonly Box whole = new(new(-0.8f, 0), new(0.8f, 3.4f));

    static readonly Vector2 toLeft = new(-0.5f, 0.1f);

    readonly List<Germ> germs = [];
    float sinceFoam;
    int foam;

    public WashPose Pose => pose;

    public IReadOnlyList<Germ> Germs => germs;

    public int Washed => germs.Count(germ => germ.IsGone);

    /// <summary>Not by the paper hand.</summary>
    public int WashedByChild { get; private set; }

    /// <summary>
    /// Germs that were never seen count too, as IsGone only asks how long they were rubbed.
    /// </summary>
    public bool IsClean => Washed == germs.Count;

    /// <summary>For so long the child has been at it.</summary>
    public float SecondsSinceBegin { get; private set; }

    /// <summary>Once over the germs that are left, and back to the first.</summary>
    public IReadOnlyList<Vector2> Left
    {
        get
        {
            // Germs at A and B give A, B, A. When all are gone the list is empty, as Take(1) then
            // adds nothing.
            List<Vector2> places = [.. germs.Where(germ => !germ.IsGone).Select(germ => germ.Place)];
            return [.. places, .. places.Take(1)];
        }
    }

    /// <summary>To and fro, as a child rubs.</summary>
    public IReadOnlyList<Vector2> WayToRub =>
        [
            .. Enumerable
                .Range(0, 3)
                .SelectMany(_ => Left)
                .Select((place, turn) => place + (turn % 2 == 0 ? toLeft : -toLeft)),
        ];

    /// <summary>Germs are everywhere: under the glass there is always one, wherever it lies on the hand.</summary>
    public void LookAt(Vector2 place, float reach)
    {
        // The box is in the hand's own units, so the glass is brought there first. At (1.2, 2) the
        // nearest point is (0.8, 2), only 0.4 away; at (2, 2) it is 1.2 away, too far for a reach
        // of 0.95.
        var here = Object.ToLocal(new Vector3(place, 0)).AsVector2();
        var below = whole.Closest(here);
        // Any germ nearby is enough, even one seen or washed. A germ just moved here therefore
        // keeps the next frame from fetching another.
        if (Vector2.Distance(here, below) > reach || germs.Exists(IsNear))
            return;
        if (germs.Find(germ => !germ.IsSeen) is { } hidden)
            hidden.Object.LocalPosition = new Vector3(below, 0);

        bool IsNear(Germ germ) => Vector2.Distance(germ.Place, place) < reach;
    }

    public Tween Come()
    {
        WashSounds.SFX_NewHandUp.Play();
        Object.Position = new Vector3(Washroom.Wrist - new Vector2(0, 8), 0);
        return this.MoveTo(Washroom.Wrist, 0.5f).Eased(Ease.OutBack);
    }

    /// <summary>Down into the water, and gone.</summary>
    public Tween Go() => this.MoveYTo(Washroom.Wrist.Y - 8, 0.5f).Eased(Ease.InBack).Then(Object.Destroy);

    protected override void OnCreated()
    {
        Object
            .Put("Arm", new SpriteRenderer(WashPose.Arm) { Order = Washroom.Still })
            .With(new RubbedHere(other, () => WashSounds.SFX_BubblePop.Play()));
        Object
            .Put("Hand", new SpriteRenderer(pose.Still) { Order = Washroom.Still + 1 })
            .With(new RubbedHere(other, () => WashSounds.SFX_BubblePop.Play()));
        foreach (var (number, place) in pose.Germs.Index())
            germs.Add(
                Object.Put(
                    $"Germ {number + 1}",
                    new Germ(number % Washroom.GermKinds.Count, other, pose.IsFoamy),
                    place
                )
            );
    }

    protected override void Update()
    {
        // Zero means not begun. The first rubbing sets it to one frame's time below, and from then
        // on it also runs through pauses.
        if (SecondsSinceBegin > 0)
            SecondsSinceBegin += Clock.Delta;
        if (!other.IsRubbing)
            return;
        SecondsSinceBegin = Math.Max(SecondsSinceBegin, Clock.Delta);
        // Made into a list before anything is rubbed: germs that were gone already are left out,
        // so those gone afterwards were finished in this very frame and are counted once. A lazy
        // query would be asked again and miss them.
        List<Germ> near = [.. germs.Where(germ => !germ.IsGone && Vector2.Distance(germ.Place, other.Place) < Reach)];
        near.ForEach(germ => germ.Rub(Clock.Delta));
        WashedByChild += other.IsLed ? 0 : near.Count(germ => germ.IsGone);
        sinceFoam += Clock.Delta;
        // With more than 0.16 seconds between heaps, all 16 take over two and a half seconds of
        // rubbing.
        if (near.Count > 0 && sinceFoam > BetweenFoam && foam < MostFoam)
            PutFoam(Chance.Pick(near));
    }

    void PutFoam(Germ germ)
    {
        (sinceFoam, foam) = (0, foam + 1);
        // Goes by way of the world, as a germ that floats off leaves its parent.
        var place = Object.ToLocal(new Vector3(germ.Place, 0)).AsVector2();
        var spread = new Vector2(Chance.Range(-0.45f, 0.45f), Chance.Range(-0.4f, 0.4f));
        var order = isSecret ? Washroom.Germs + 1 : Washroom.Foam;
        var heap = Object.Put(
            "Foam",
            new SpriteRenderer(Chance.Pick(Washroom.Foams)) { Order = order },
            place + spread
        );
        heap.Object.LocalScale = new Vector3(0.1f);
        heap.ScaleTo(Chance.Range(0.8f, 1.15f), 0.4f).Eased(Ease.OutBack);
    }
}
