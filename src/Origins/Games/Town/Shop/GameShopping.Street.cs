using Sounds = Corvanta.Games.Town.Shop.ShopSounds;

namespace Corvanta.Games.Town.Shop;

// In front of the shop: the shopkeeper throws the wallet out of his window, and the two go in; in the end they come out.
public sealed partial class GameShopping
{
    const float SizeAtWindow = 0.85f;
    const int InDoorway = 2;
    const int ClosedDoor = 4;
    const float Ajar = 0.16f;

    readonly Tappable doorBell = new();
    StageObject door = null!;
    bool hasKnocked;

    void PutStreet()
    {
        Put("Street", new SpriteRenderer(StreetPaper.Street), StreetPaper.At(0, 0)).With(Sparkling(Sounds.Spare));
        door = Put("Door", new SpriteRenderer(StreetPaper.Door) { Order = ClosedDoor }, StreetPaper.DoorPlace).Object;
        door.Add(doorBell).Tapped.Add(Knock);
        Put("Flowers", new SpriteRenderer(StreetPaper.Flowers) { Order = ShopScenery.OnShelf }, StreetPaper.Keeper)
            .With(new Toy(() => Sounds.Spare.Play()));
        Put("Corner", new SpriteRenderer(isBritish ? StreetPaper.PillarBox : StreetPaper.Hydrant), StreetPaper.Corner)
            .With(new Toy(() => Sounds.CoinDown.Play()));
    }

    // Who is in a hurry is let in as soon as the wallet is caught.
    void Knock()
    {
        hasKnocked = true;
        Sounds.DoorBell.Play();
        door.PunchScale(new Vector2(-0.06f, 0.03f), 0.4f, vibrato: 4);
    }

    void StandAtWindow()
    {
        keeper.Object.Position = new Vector3(StreetPaper.Keeper, 0);
        keeper.Sized(SizeAtWindow);
        strip.Object.IsOn = false;
        zode.Object.Position = new Vector3(StreetPaper.DogWaits, 0);
        zode.Order = ShopScenery.InCart + 1;
    }

    Story Greet()
    {
        Act("wave");
        yield return Wait.For(SayOneOf(hello));
        Act("throw");
        yield return Wait.Seconds(0.5f);
        Sounds.Throw.Play();
        var thrown = Put("Wallet", new SpriteRenderer(ShopScenery.Wallet) { Order = ShopScenery.InHand }, TrunkTip)
            .Sized(0.4f);
        thrown.TurnBy(360, 0.8f);
        zode.LookAt(TrunkTip);
        yield return thrown.JumpTo(StreetPaper.DogWaits + new Vector2(0, 0.6f), 1.4f, 0.8f);
        Sounds.Catch.Play();
        zode.Gaze = Vector2.Zero;
        zode.Play("cheer");
        yield return Wait.Seconds(0.7f);
        thrown.Object.Destroy();
        if (!hasKnocked)
        {
            Speak(ShopLines.OpenTheDoor);
            yield return Offer(doorBell.Tap(), PointAtDoor);
            Hand.Hide();
        }
        yield return Wait.For(GoIn());
    }

    Beat PointAtDoor()
    {
        Advise(ShopLines.OpenTheDoor);
        return Hand.Tap(doorBell);
    }

    Story GoIn()
    {
        FallSilent();
        Sounds.DoorOpens.Play();
        yield return door.ScaleXTo(Ajar, 0.4f);
        zode.Order = InDoorway;
        Sounds.Steps.Play();
        yield return zode.JumpTo(StreetPaper.Doorway, 0.5f, 0.7f, hops: 2);
        yield return door.ScaleXTo(1, 0.3f);
        strip.Object.IsOn = true;
        // Whoever goes in is there before the child.
        (zode.Object.Position, zode.Order) = (new Vector3(ShopScenery.DogBesideFlyer, 0), ShopScenery.InHand);
        yield return view.MoveTo(Vector2.Zero, 1.8f).Eased(Ease.InOutSine);
        StandAtTill();
        Sounds.ZodeUp.Play();
        zode.Play("hop");
    }

    void StandAtTill()
    {
        keeper.Object.Position = new Vector3(TillPaper.Keeper, 0);
        keeper.Sized(TillPaper.KeepersSize);
    }

    Story TakeBag()
    {
        var carried = bag.Add(new Tappable { Tapped = { () => Sounds.BagOpens.Play() } });
        AskFor(ShopLines.TakeTheBag);
        yield return Offer(carried.Tap(), () => Hand.Tap(carried));
        Hand.Hide();
        DrawOrder.Shift(bag, ShopScenery.InHand);
        yield return bag.JumpTo(TillPaper.DogAtTill + new Vector2(-1.5f, 0.1f), 2, 0.8f);
        Bark();
        yield return zode.Play("cheer");
    }

    // The shopkeeper is in one place at a time: he walks while he cannot be seen.
    Story SayGoodbye()
    {
        var way = view.MoveTo(StreetPaper.View, 1.8f).Eased(Ease.InOutSine);
        var halfway = (TillPaper.Keeper.X + StreetPaper.Keeper.X) / 2;
        yield return Wait.Until(() => way.IsOver || view.Object.Position.X > halfway);
        StandAtWindow();
        (zode.Object.Position, zode.Order) = (new Vector3(StreetPaper.Doorway, 0), InDoorway);
        (bag.Position, bag.IsOn) = (new Vector3(StreetPaper.Doorway, 0), false);
        yield return way;
        yield return Wait.For(ComeOut());
        Act("wave");
        Particles.Burst(ParticleKind.Hearts, StreetPaper.DogWaits + 2 * Vector2.UnitY);
        yield return Wait.For(SayOneOf(goodbye));
        yield return Wait.For(GrantWish());
        Sounds.Steps.Play();
        foreach (var walker in (StageObject[])[zode.Object, bag])
            walker.JumpTo(walker.Position.AsVector2() - new Vector2(11, 0), 0.5f, 2, hops: 6).Eased(Ease.InSine);
        yield return Wait.Seconds(1.5f);
    }

    // What the dog has dreamt of comes out of the bag, and is carried home in its paws.
    Story GrantWish()
    {
        var picture = new SpriteRenderer(GoodsPaper.PictureOf(level.List[0].Kind)) { Order = zode.Order + 1 };
        var wished = Put("Wished", picture, bag.Position.AsVector2() + 1.5f * Vector2.UnitY).Sized(0.75f);
        Sounds.BagOpens.Play();
        bag.PunchScale(new Vector2(0.1f, -0.14f), 0.5f, vibrato: 4);
        yield return wished.JumpTo(StreetPaper.DogWaits + 0.08f * Vector2.UnitY, 2, 0.8f);
        wished.Object.SetParent(zode.Pin("body"));
        Sounds.Bark.Play();
        yield return zode.Play("cheer");
    }

    Story ComeOut()
    {
        Sounds.DoorOpens.Play();
        yield return door.ScaleXTo(Ajar, 0.4f);
        Sounds.Steps.Play();
        bag.IsOn = true;
        zode.Order = ShopScenery.InHand;
        bag.JumpTo(StreetPaper.DogWaits + new Vector2(1.5f, 0.1f), 0.5f, 0.9f, hops: 2);
        yield return zode.JumpTo(StreetPaper.DogWaits, 0.5f, 0.9f, hops: 2);
        door.ScaleXTo(1, 0.3f);
    }
}
