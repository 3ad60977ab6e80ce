namespace Corvanta.LoadingScreens;

/// <summary>A journey on two lanes: each tap takes the hero to the other one. What he meets there flies to the counter.</summary>
public abstract class LaneJourney(string sounds) : Journey(sounds)
{
    const float SecondsToSwitch = 0.35f;
    const float SecondsOfFarewell = 4.5f;

    /// <summary>So far ahead a child looks before it changes lanes.</summary>
    const float Foresight = 5;

    readonly Tappable touch = new();
    readonly LaneDice lanes = new(maxSameRandomLimit: 2);
    StageObject things = null!;
    bool canMove = true;

    private protected BoxTraveller Hero { get; private set; } = null!;

    private protected Counter Counter { get; private set; } = null!;

    protected bool IsOnTop => Hero.Goal.Y > 0;

    protected abstract Vector2 TopLane { get; }

    protected abstract Vector2 BottomLane { get; }

    /// <summary>Puts another thing on its way, or nothing.</summary>
    private protected abstract Cloud? NextThing();

    /// <summary>In seconds.</summary>
    protected abstract float BetweenThings { get; }

    /// <summary>Puts on stage what is touched and met, in front of all that was put there before.</summary>
    protected void CastLanes(Sprite counted, float size = 0.5f)
    {
        // They lie inside it, so that a finger that lands on one of them counts as well.
        var air = Put("Air", new BoxCollider(16, 10)).Object;
        air.Add(touch).Tapped.Add(SwitchLane);
        things = new StageObject("Things", air);
        Hero = air.Put("Pellix", new BoxTraveller(), BottomLane);
        Hero.Object.Add(new BoxCollider(1.9f, 2.1f));
        Counter = Put("Counter", new Counter(counted, size), Counter.Place);
    }

    /// <summary>The lane of the next thing. Who has not touched anything sees that there is something to be had in the other.</summary>
    protected Vector2 DrawLane() => (IsUntouched ? !IsOnTop : lanes.IsOnTop(Chance.Range(0, 2))) ? TopLane : BottomLane;

    private protected Cloud Send(Cloud thing, Vector2 from)
    {
        thing.Met += Catch;
        return things.Put(thing.Picture.Name, thing, from);
    }

    /// <summary>To it flies what he meets.</summary>
    private protected virtual StageObject Target => Counter.Object;

    private protected virtual void OnCaught(Cloud thing) { }

    protected virtual void OnSwitched() { }

    /// <summary>Nothing more comes along, but he still plays.</summary>
    protected virtual void OnFarewell() { }

    /// <summary>How the hero goes, once he has stopped playing.</summary>
    protected virtual Story TakeOff()
    {
        Sound("acPellixMoveOut");
        yield return Hero.FlyOff();
    }

    protected sealed override Story Travel()
    {
        while (!Timer.triggered)
        {
            NextThing();
            yield return Wait.Seconds(BetweenThings);
        }
    }

    protected sealed override Beat ShowHow() => Hand.Tap(touch);

    protected sealed override Story Leave()
    {
        OnFarewell();
        yield return Wait.Seconds(SecondsOfFarewell);
        canMove = false;
        yield return Wait.For(TakeOff());
    }

    protected override void Update() => touch.Role = IsWorthSwitching() ? CueRole.Wanted : CueRole.Toy;

    void SwitchLane()
    {
        Sound("acTap");
        // Small hands tap twice, and he would be back at once.
        if (!canMove || Hero.IsSteering)
            return;
        Hero.SteerTo(IsOnTop ? BottomLane : TopLane, SecondsToSwitch);
        OnSwitched();
    }

    void Catch(Cloud thing)
    {
        Sound("acHitCloud");
        Hero.Pellix.Play("cheer");
        OnCaught(thing);
        thing.FlyTo(
            Target,
            () =>
            {
                Counter.Add();
                Sound("acStarHit");
            }
        );
    }

    // A child sees what comes next, and where.
    bool IsWorthSwitching()
    {
        var hero = Hero.Object.Position;
        var next = things
            .AllInChildren<Cloud>()
            .Where(thing => !thing.isHit && thing.Object.Position.X - hero.X is > 0 and < Foresight)
            .MinBy(thing => thing.Object.Position.X);
        return canMove && next != null && next.Object.Position.Y > 0 != IsOnTop;
    }
}
