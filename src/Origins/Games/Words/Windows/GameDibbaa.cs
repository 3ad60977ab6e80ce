/*
 * Stages the afternoon street, from the far-off first house to the party at its end. Prepare sets
 * the house small and Arrive brings it near on a tap; Celebrate then builds the box, waits for it
 * to be opened and hands over to LetJoinIn and RunOff. LetJoinIn opens and closes the party
 * through isParty and watches leaps, which the Leap handler of each dancer counts up. The order
 * cat, frog, dog matters, because landing places and the ride on the box go by index.
 */
using Sounds = Corvanta.Games.Words.Windows.WindowsAudioDB;

namespace Corvanta.Games.Words.Windows;

/// <summary>It is afternoon. Written words hang in the windows, and at the end of the street waits a box with a party.</summary>
[Scene("GameDibbaa")]
public sealed class GameDibbaa() : WindowGame("Dibba", look: "Dibba")
{
    const float FarAway = 0.82f;
    const float BeforeGoodbye = 0.7f;
    const float LandSeconds = 0.8f;
    const float LeapSeconds = 0.7f;

    // Then everybody is out of breath.
    const int MostLeaps = 30;

    static readonly Vector2 farPlace = new(0, -0.64f);
    static readonly Vector2 LegLength = new(0, 1.05f);
    static readonly Vector2 boxPlace = Screen.Spot(960, 1130);

    /// <summary>
    /// The toys of the dancers, kept together so that one leap can change the role of them all.
    /// </summary>
    readonly List<Toy> partyGuests = [];
    bool isParty;
    /// <summary>
    /// Counts the leaps of all dancers together, and only while isParty is set.
    /// </summary>
    int leaps;

    protected override Actor Friend { get; } = new(DayStreet.Lizard);

    protected override IEnumerable<Asset> StreetNeeds =>
        [DayStreet.Sheet, DayStreet.Lizard, Animals.Cat, Animals.Frog, Animals.Dog];

    protected override void Cast()
    {
        Put("Sky", new SpriteRenderer(DayStreet.Sky), StreetPlan.Corner).With(Sparkling(Sounds.WindowAppears));
        Put("Ground", new SpriteRenderer(DayStreet.Ground) { Order = 50 }, StreetPlan.Corner);
        Friend.Order = 60;
        Put("Lizard", Friend, StreetPlan.Right).With(new Toy(() => Sounds.Toss.Play()));
    }

    protected override Sprite HouseAt(int number) => DayStreet.Houses[number];

    private protected override Resident Teller(Item word, int number) => new WordCard(word);

    // The street begins far away. A tap on the house, and the child stands before it.
    protected override Story Arrive(StageObject firstHouse)
    {
        // From afar a finger takes the house for one thing.
        foreach (var window in Windows)
            window.IsInReach = false;
        // With the windows out of reach, this temporary collider lets the whole front answer as
        // one door.
        var facade = firstHouse.Add(new BoxCollider { Size = new(13.2f, 7.5f), Offset = new(0, 0.1f) });
        var door = firstHouse.Add(new Toy(() => Sounds.Opens.Play()));
        yield return Ask(door.Tap(), () => Hand.Tap(door));
        // Toy and collider must both go before the windows come back within reach, or the front
        // would still answer as a door.
        door.Destroy();
        facade.Destroy();
        Sounds.NextHouse.Play();
        // Undoes what Prepare set: scale 0.82 goes back to 1 and the far place to zero, in the
        // same second.
        yield return Wait.All(
            firstHouse.ScaleTo(1, 1).Eased(Ease.InOutSine),
            firstHouse.MoveTo(Vector2.Zero, 1).Eased(Ease.InOutSine)
        );
        foreach (var window in Windows)
            window.IsInReach = true;
    }

    protected override void Prepare(StageObject firstHouse) =>
        (firstHouse.LocalScale, firstHouse.Position) = (new Vector3(FarAway, FarAway, 1), new Vector3(farPlace, 0));

    protected override Story Celebrate()
    {
        Guide.IsHeldBack = true;
        yield return Wait.Seconds(1.6f);
        var street = Put("End of the street");
        var box = street.Put("Box", new SpriteRenderer(DayStreet.Box) { Order = 52 }, boxPlace);
        // Index 0, 1, 2 gives x -220, 0, 220, so the frog sits in the middle. Orders make the
        // depth: box 52, dancers 54, front 56, lid 57.
        var dancers = new[] { Animals.Cat, Animals.Frog, Animals.Dog }
            .Select((puppet, index) => PutDancer(street, puppet, 220 * (index - 1)))
            .ToList();
        box.Object.Put("Front", new SpriteRenderer(DayStreet.BoxFront) { Order = 56 });
        var lid = box.Object.Put("Lid", new SpriteRenderer(DayStreet.Lid) { Order = 57 }, new Vector2(0, 2.4f));
        yield return Wait.For(PassBy(street));

        var present = box.With(new Toy(() => Sounds.Wiggles.Play())).Object.Need<Toy>();
        Say(Sounds.WhatsInside);
        // Rattle loops without end, so it has to be stopped once the present is tapped.
        var rattling = StartRoutine(Rattle(box.Object));
        yield return Offer(present.Tap(), () => Hand.Tap(present));
        rattling.Stop();
        FallSilent();
        Sounds.Finale.Play();
        lid.TurnTo(-200, 0.9f);
        lid.JumpTo(lid.Object.Position.AsVector2() + new Vector2(14, 2), 3, 0.9f);
        Particles.Burst(ParticleKind.Confetti with { Burst = 140 }, boxPlace + new Vector2(0, 3));
        // These jumps are not awaited; LetJoinIn waits LandSeconds for them. Cat and dog land at x
        // 530 and 1390, while the frog comes down at 960, higher up over the box that it will
        // ride.
        foreach (var (index, dancer) in dancers.Index())
            dancer.JumpTo(Screen.Spot(960 + 430 * (index - 1), index == 1 ? 900 : 1120), 3, LandSeconds);
        // Pictures hang 252 apart in two alternating rows: index 0 at (330, 300), index 1 at (582,
        // 420), index 5 at (1590, 420).
        foreach (var (index, question) in Level.Questions.Index())
            ThrowOut(question.Wanted, Screen.Spot(330 + 252 * index, index % 2 == 0 ? 300 : 420));
        StartRoutine(Dance([Friend, .. dancers]));
        yield return Wait.For(LetJoinIn([.. dancers]));
        yield return Wait.For(RunOff(box.Object, dancers));
    }

    // Whoever it touches leaps, and as long as it joins in, the party goes on.
    Story LetJoinIn(Actor[] dancers)
    {
        // LetLeap reads where a dancer stands, so the dancers must have landed first.
        yield return Wait.Seconds(LandSeconds);
        isParty = true;
        foreach (var dancer in dancers)
            LetLeap(dancer);
        Guide.IsHeldBack = false;
        yield return Wait.Any(Encore.IsOver(dancers), Wait.Until(() => leaps == MostLeaps));
        // From here a tap still makes its sound but starts no leap, so none can disturb the jumps
        // in RunOff. The wait after it lets the last leap land.
        isParty = false;
        yield return Wait.Seconds(LeapSeconds);
    }

    void LetLeap(Actor dancer)
    {
        // Remembered once and used for every leap. A tap in mid-air kills the running leap and
        // jumps to this same spot, so a dancer does not drift or stay hanging.
        var ground = dancer.Object.Position.AsVector2();
        Tween? leap = null;
        var toy = new Toy(Leap) { Role = CueRole.Wanted };
        partyGuests.Add(toy);
        dancer.With(toy);

        void Leap()
        {
            Sounds.Toss.Play();
            if (!isParty)
                return;
            leaps++;
            partyGuests.ForEach(guest => guest.Role = CueRole.Toy);
            leap?.Kill();
            leap = dancer.JumpTo(ground, 2.4f, LeapSeconds);
        }
    }

    // The box has legs! It has waited all day to dance, and takes the frog along.
    static Story RunOff(StageObject box, List<Actor> dancers)
    {
        // The frog is taken by index, so the list must keep its order. Box and frog get the same
        // moves, since the frog is not a child of the box.
        IPlaced[] riding = [box, dancers[1]];
        Sounds.Opens.Play();
        foreach (var side in new[] { -1, 1 })
        {
            var leg = box.Put("Leg", new SpriteRenderer(DayStreet.Leg) { Order = 51 }, new Vector2(1.6f * side, 0));
            // Zero seconds sets the starting angle at once. The right leg swings from -18 to 18
            // and the left from 18 to -18, so they mirror each other.
            leg.TurnTo(-18 * side, 0);
            leg.TurnTo(18 * side, 0.18f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        }
        // Rising by the leg length uncovers the legs, which are layered behind the box at 51.
        yield return Wait.All([.. riding.Select(each => each.MoveBy(LegLength, 0.4f).Eased(Ease.OutBack))]);
        yield return Wait.All([.. riding.Select(each => Hop(each, 0, hops: 4))]);
        Sounds.NextHouse.Play();
        // The last hops are not awaited: 9 hops take 3.15 seconds and 8 take 2.8, but the story
        // ends after BeforeGoodbye, while they are still running.
        foreach (var follower in new[] { dancers[0], dancers[2] })
            Hop(follower, 15, hops: 9).After(0.6f);
        foreach (var each in riding)
            Hop(each, 15, hops: 8);
        yield return Wait.Seconds(BeforeGoodbye);

        static Tween Hop(IPlaced who, float way, int hops) =>
            who.JumpTo(who.Object.Position.AsVector2() + new Vector2(way, 0), 0.5f, hops * 0.35f, hops);
    }

    // Somebody in there can hardly wait.
    static Story Rattle(StageObject box)
    {
        while (true)
        {
            yield return Wait.Seconds(1.4f);
            Sounds.Wiggles.Play();
            yield return box.JumpUp(0.35f, 0.6f, hops: 2);
        }
    }

    static Story Dance(Actor[] dancers)
    {
        while (true)
        {
            Sounds.Toss.Play();
            yield return Wait.All([.. dancers.Select(dancer => dancer.Play("cheer"))]);
        }
    }

    /// <summary>
    /// x is in pixels from the middle of the box and is turned into stage units here.
    /// </summary>
    static Actor PutDancer(StageObject street, Puppet puppet, float x) =>
        street
            .Put("Dancer", new Actor(puppet) { Order = 54 }, boxPlace + new Vector2(x / Screen.PixelsPerUnit, 0))
            .Sized(1.1f);

    // All words of the street. Each can be touched once more.
    void ThrowOut(Item word, Vector2 place)
    {
        var picture = Put("Word", boxPlace + new Vector2(0, 2));
        // A word without a picture puts nothing on show and gets no toy.
        if (word.Image == null)
            return;
        picture.Put("Thread", new SpriteRenderer(DayStreet.Thread) { Order = 69 });
        picture.PutPicture(word.Image, 1.7f, 70);
        picture.Add(new Toy(() => word.Audio.PlayAside()) { Swings = true }).With(new BoxCollider { Size = new(1.9f) });
        // Random times keep the pictures from arriving all at once.
        picture.JumpTo(place, 2, Chance.Range(0.7f, 1.2f));
    }
}
