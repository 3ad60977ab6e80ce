namespace Corvanta.Games.Town.WordPop;

/// <summary>For the practice: a round button, and a square one that only works along with it.</summary>
sealed class ReadyPanel(int side) : Board(side)
{
    readonly HoldButton round = new(Boards.Round, side == 0 ? Key.Digit1 : Key.Digit7);
    readonly HoldButton square = new(Boards.Square, side == 0 ? Key.Digit2 : Key.Digit8);

    public override bool IsHeld => round.IsDown && square.IsDown;

    public override HoldButton? Next =>
        !round.IsDown ? round
        : !square.IsDown ? square
        : null;

    protected override IEnumerable<HoldButton> Buttons => [round, square];

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Put("Round", round, new(-1.55f, 0));
        Object.Put("Square", square, new(1.55f, 0));
        round.Pressed = () =>
        {
            PopLines.RoundPressed.Play();
            square.PunchScale(0.12f, 0.7f, vibrato: 4);
            Changed?.Invoke();
        };
        round.Lifted = () =>
        {
            PopLines.RoundReleased.Play();
            square.Lift();
            Changed?.Invoke();
        };
        square.Pressed = () =>
        {
            if (round.IsDown)
            {
                PopLines.RoundStays.Play();
                Changed?.Invoke();
                return;
            }
            PopSounds.OnlyTapped.Play();
            round.PunchScale(0.12f, 0.7f, vibrato: 4);
            square.Lift();
        };
        square.Lifted = () => Changed?.Invoke();
    }
}
