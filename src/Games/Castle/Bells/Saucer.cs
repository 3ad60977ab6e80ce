namespace Corvanta.Games.Castle.BellsGame;

/// <summary>Hangs on two threads. One Martian is on board; the seats beside it are free.</summary>
sealed class Saucer(int number, int freeSeats) : Component
{
    const int Far = 9;
    const int Near = 20;

    // From the middle of its hull.
    static readonly Box outline = new(new Vector2(-5.3f, -1.2f), new Vector2(5.3f, 2.5f));

    readonly List<SpriteRenderer> threads = [];

    public List<Place> Seats { get; } = [];

    public WordBell Passenger { get; private set; } = null!;

    /// <summary>From left to right.</summary>
    public IEnumerable<WordBell> Riders => Seats.Select(seat => seat.Piece).OfType<WordBell>();

    public Place? FreeSeat => Seats.Find(seat => seat.IsFree);

    /// <summary>For a Martian that is let go there, wherever on board.</summary>
    public Place? SeatFor(Vector2 finger) => outline.Contains(finger - Object.Position.AsVector2()) ? FreeSeat : null;

    /// <summary>The first passenger sits in the middle, or on the left of two.</summary>
    public void Welcome(WordBell passenger)
    {
        Passenger = passenger;
        passenger.Draggable = false;
        passenger.PutInto(Seats[freeSeats / 2]);
    }

    /// <summary>Nobody gets off any more.</summary>
    public void Close()
    {
        foreach (var rider in Riders)
            rider.Draggable = false;
    }

    public void Shine(bool isOn) => Seats.ForEach(seat => seat.Shines = isOn);

    /// <summary>It swings out as it stops.</summary>
    public Tween GlideTo(Vector2 place, float seconds) =>
        this.MoveTo(place, seconds).Eased(Ease.InOutSine).Then(() => this.PunchTurn(2.5f, 1.4f, vibrato: 2));

    public void Rock() => this.PunchTurn(4, 1.2f, vibrato: 3);

    public void CutThreads() => threads.ForEach(thread => thread.Enabled = false);

    protected override void OnCreated()
    {
        var (back, front) = Mars.Hulls[number % Mars.Hulls.Length];
        foreach (var side in new[] { -1, 1 })
        {
            var thread = new SpriteRenderer(Mars.Thread) { Order = Far - 1 };
            threads.Add(Object.Put("Thread", thread, new Vector2(side * Mars.ThreadAt, 0)));
        }
        Object.Put("Back", new SpriteRenderer(back) { Order = Far });
        for (var i = 0; i <= freeSeats; i++)
        {
            var seat = new Place(Mars.Seat, Mars.ShiningSeat, Far + 1);
            Seats.Add(Object.Put($"Seat {i}", seat, Mars.SeatPlace(i, freeSeats + 1)));
        }
        Object.Put("Front", new SpriteRenderer(front) { Order = Near });
    }
}
