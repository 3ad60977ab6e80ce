namespace Corvanta.Games.Beetles.BeetleBotsGame;

/// <summary>Each beetle draws one stripe of it across the sky.</summary>
sealed class Rainbow(IEnumerable<BotColour> colours) : Component
{
    const float StripeWidth = 0.56f;
    const float OuterRadius = 6.1f;
    const float BetweenPoints = 0.4f;
    const float Seconds = 2.5f;

    static readonly Vector2 middle = Screen.Spot(1000, 900);

    // From the outer edge inwards.
    readonly List<(BotColour Colour, PaperLine Line)> stripes =
    [
        .. colours.Order().Select(colour => (colour, new PaperLine(StripeWidth) { Colour = colour.Paper })),
    ];

    /// <summary>At its left foot.</summary>
    public Vector2 Start(BotColour colour) => At(colour, 0);

    public Tween Draw(BeetleBot bot)
    {
        var stripe = stripes[PlaceOf(bot.Colour)].Line;
        return Tween.Over(bot, Seconds, Go).Eased(Ease.InOutSine);

        void Go(float share)
        {
            var place = At(bot.Colour, share);
            if (stripe.Points.Count == 0 || share == 1 || Vector2.Distance(stripe.Points[^1], place) > BetweenPoints)
                stripe.Add(place);
            bot.Object.Position = new Vector3(place, bot.Object.Position.Z);
        }
    }

    protected override void OnCreated()
    {
        foreach (var (colour, line) in stripes)
            Object.Put($"Stripe {colour}", line);
    }

    int PlaceOf(BotColour colour) => stripes.FindIndex(stripe => stripe.Colour == colour);

    Vector2 At(BotColour colour, float share) =>
        middle + Angles.Direction(180 * (1 - share)) * (OuterRadius - PlaceOf(colour) * (StripeWidth - 0.03f));
}
