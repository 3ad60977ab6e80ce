using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>
/// Four parcels are caught one after another, as the tray shows them, and brought to somebody who is waiting for them. That
/// goes three times, each time in another order.
/// </summary>
[Scene("Gingerbread Pattern"), NeedsLesson]
public sealed class GingerbreadPattern() : RunGame(ShoppingStreet.Look, new PairPlan(), Colour.Rose)
{
    const int Length = 4;

    static readonly Puppet[] customers = [Friends.Bunny, Friends.Hazel, Friends.Mouse];

    // From there on a customer is beside Ginger.
    const float Doorstep = 0.4f;
    const float BetweenFriends = 5.2f;

    static readonly Vector2 parking = Course.Middle + new Vector2(-2.6f, 0);

    // Behind the seat, two and two.
    static readonly Vector2[] carrier = [new(-1.7f, 1.5f), new(-0.8f, 1.5f), new(-1.7f, 2.35f), new(-0.8f, 2.35f)];

    readonly List<Customer> served = [];
    Tray tray = null!;
    int caught;

    public override IEnumerable<Question> Taught => base.Taught.Take(Length);

    protected override float TimeToThink => Patience.Reading;

    /// <summary>The one that comes next in the row.</summary>
    public override Question? AskedNow =>
        base.AskedNow == null ? null : Agenda.First(question => question.Wanted == Wanted.Item);

    private protected override bool IsDone => served.Count == customers.Length - 1 && caught == tray.Slots.Count;

    Slot Wanted => tray.Slots[caught % tray.Slots.Count];

    protected override IEnumerable<Asset> Needs => [.. base.Needs, .. customers];

    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        tray = Put(
            "Tray",
            new Tray(ShoppingStreet.Look, [.. Taught.Select(question => question.Wanted)], Pen),
            Course.Tray
        );
    }

    private protected override Story Introduce()
    {
        Sounds.TrayDown.Play();
        yield return tray.ComeDown();
        if (!HasBegun)
            yield return Wait.For(TellOrder());
        Wanted.Glows = true;
    }

    Story TellOrder()
    {
        yield return Say(Sounds.IntroButton);
        foreach (var slot in tray.Slots)
        {
            slot.Glows = true;
            Sounds.TapOnMeSingle.Play();
            yield return slot.Say();
            slot.Glows = false;
        }
    }

    // Which of two comes next in the row?
    private protected override Encounter SendOut(Kind kind)
    {
        if (kind == Kind.Hurdle)
            return PutHurdle();
        var right = PutToken(Wanted.Item, Kind.Answer);
        if (tray.Slots.Where(slot => slot != Wanted).ToList() is not [_, ..] others)
            return right;
        List<Token> pair = [right, PutToken(Chance.Pick(others).Item, Kind.Other)];
        pair.Shuffle();
        pair[1].StandBeside(pair[0]);
        return pair[0];
    }

    private protected override void Keep(Token token, bool isKnown)
    {
        var slot = Wanted;
        slot.Glows = false;
        caught++;
        Send(token, slot, () => Fill(slot));
    }

    // Whoever has had her four parcels stands somewhere behind. The last four travel by scooter.
    private protected override void PutAway(string item, bool isKnown)
    {
        Fill(Wanted);
        if (++caught < tray.Slots.Count || IsDone)
            return;
        served.Add(PutAhead("Customer", new Customer(customers[served.Count]), beyond: -3 * Course.Wings));
        foreach (var parcel in tray.Slots)
        {
            served[^1].Take(parcel);
            Tweens.Of(parcel.Object).Complete();
        }
        caught = 0;
        tray.Refill();
    }

    private protected override Story GoOn()
    {
        if (caught == tray.Slots.Count)
        {
            yield return Wait.For(MeetCustomer());
            yield return Wait.For(BeginAnew());
        }
        Wanted.Glows = true;
    }

    private protected override Story Explain(Token token)
    {
        yield return Say(Sounds.WrongButton);
        yield return Remind();
    }

    private protected override Beat Remind()
    {
        Sounds.TapOnMeTwice.Play();
        return Wanted.Say();
    }

    static void Fill(Slot slot)
    {
        slot.Filled = LandWithTray.Quarters;
        slot.Show();
        slot.Pulse();
    }

    Story MeetCustomer()
    {
        var customer = PutAhead("Customer", new Customer(customers[served.Count]));
        served.Add(customer);
        yield return Wait.Until(() => customer.Object.Position.X < Doorstep);
        Stop(seconds: 0.35f);
        Runner.Stand();
        yield return Wait.For(Deliver(customer));
        Runner.Play("beckon");
    }

    // In the order of the row, and each is named as it arrives.
    Story Deliver(Customer customer)
    {
        customer.Play("surprise");
        foreach (var parcel in tray.Slots)
        {
            Sounds.ButtonFlyToCharacter.Play();
            yield return customer.Take(parcel);
            Sounds.sliding_down_buttons.Play();
            yield return parcel.Say();
        }
        yield return Wait.For(OpenOne(customer));
        Particles.Burst(ParticleKind.Hearts, customer.Object.Position.AsVector2() + 2 * Vector2.UnitY);
        customer.Play("wave");
    }

    // Nobody can wait with all of them, and the child says which. Where nobody is there, it is any of them.
    Story OpenOne(Customer customer)
    {
        Slot? chosen = null;
        foreach (var parcel in tray.Slots)
        {
            parcel.Role = CueRole.Wanted;
            parcel.Touched += Choose;
        }
        Guide.IsHeldBack = true;
        Say(Sounds.OpenOne);
        yield return LeaveToChild(Wait.Until(() => chosen != null), CallInTurn, () => Hand.Tap(tray.Slots[0]));
        Guide.IsHeldBack = false;
        foreach (var parcel in tray.Slots)
        {
            parcel.Role = CueRole.Toy;
            parcel.Touched -= Choose;
        }
        yield return Wait.For(customer.Open(chosen ?? Chance.Pick(tray.Slots)));

        void Choose(Slot parcel)
        {
            FallSilent();
            chosen ??= parcel;
        }
    }

    Routine CallInTurn()
    {
        return StartRoutine(Calling());

        Story Calling()
        {
            Say(Sounds.OpenOne);
            foreach (var parcel in tray.Slots)
            {
                Sounds.TapOnMeSingle.Play();
                parcel.Pulse();
                yield return Wait.Seconds(0.35f);
            }
        }
    }

    Story BeginAnew()
    {
        caught = 0;
        var line = Say(served.Count == 1 ? Sounds.Distractor1 : Sounds.Distractor2);
        Sounds.TrayUp.Play();
        yield return tray.GoUp();
        tray.Refill();
        Sounds.TrayDown.Play();
        yield return tray.ComeDown();
        yield return line;
        SetOff();
    }

    // Out of the bakery, already on the way.
    private protected override Story Appear()
    {
        Runner.Object.Position -= new Vector3(Course.Beyond, 0);
        Runner.Run();
        yield return Runner.MoveTo(Runner.Home, 1).Eased(Ease.OutSine);
        Runner.Stand();
    }

    // The last row travels by scooter, past all who have theirs, to the one who is still waiting.
    private protected override Story Celebrate()
    {
        yield return Wait.For(ComeForward());
        var scooter = Put(
            "Scooter",
            new SpriteRenderer(ShoppingStreet.Look.Scooter) { Order = Runner.Order - 2 },
            parking
        );
        scooter.Object.Position -= new Vector3(12, 0, 0);
        Sounds.CameraZoomIn.Play();
        yield return scooter.MoveTo(parking, 0.9f).Eased(Ease.OutBack);
        foreach (var (slot, place) in tray.Slots.Zip(carrier))
        {
            Sounds.ButtonFlyToCharacter.Play();
            slot.Object.SetParent(scooter.Object);
            slot.ScaleTo(0.74f, 0.5f);
            slot.JumpTo(place, 1, 0.5f, local: true).Eased(Ease.Linear);
            yield return Wait.Seconds(0.2f);
        }
        Sounds.Jump.Play();
        yield return Runner.LeapOnto(() => parking + ShoppingStreet.Footboard, 0.6f, 1.2f);
        Runner.Play("ride");
        Runner.Object.SetParent(scooter.Object);
        scooter.PunchScale(new Vector2(0.06f, -0.1f), 0.5f, vibrato: 5);
        Sounds.BGM.FadeOut(0.5f);
        Sounds.Victory.Play();
        Track.Run();

        foreach (var (i, friend) in served.Index())
        {
            friend.Object.Position = new Vector3(Course.Wings + i * BetweenFriends, Course.Ground, 0);
            friend.Play("cheer");
        }
        // When the scooter stops, the friend behind it is still to be seen.
        var last = PutAhead("Customer", new Customer(customers[^1]), beyond: 3 * BetweenFriends);
        yield return Wait.Until(() => last.Object.Position.X < 4.6f);
        Track.Halt(0.5f);
        scooter.PunchTurn(-7, 0.7f, vibrato: 3);
        yield return Wait.For(Deliver(last));
        Particles.Burst(ParticleKind.Confetti, last.Object.Position.AsVector2() + 3 * Vector2.UnitY);
        yield return Say(Sounds.GM_End);
        yield return Encore.IsOver([Runner, last, .. tray.Slots]);
        scooter.MoveBy(new Vector2(13, 0), 1.8f).Eased(Ease.InBack);
        foreach (var friend in served.Append(last))
            friend.Play("cheer");
        yield return Wait.Seconds(2);
    }
}
