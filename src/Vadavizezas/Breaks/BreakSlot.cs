namespace Corvanta.Vadavizeza;

/// <summary>Holds the one object of a break that plays in front of a room, from the start of its loading on.</summary>
sealed class BreakSlot
{
    /// <summary>The order of a break's canvas.</summary>
    public const int InFront = MiniGame.ButtonsOrder + 200;

    bool isLoading;

    public StageObject? Placed
    {
        get => field.OrNone();
        private set;
    }

    public bool IsTaken => isLoading || Placed != null;

    /// <inheritdoc cref="Template.CopyWhenReady"/>
    public async Task<StageObject?> Place(Template template, float depth, Func<bool>? wanted = null)
    {
        isLoading = true;
        try
        {
            Placed = await template.CopyWhenReady(wanted);
            Placed?.Position = Placed.Position with { Z = depth };
            return Placed;
        }
        finally
        {
            isLoading = false;
        }
    }
}
