namespace Corvanta.Games.Town.Shop;

/// <summary>Says names and amounts, put together from single words.</summary>
sealed class PriceVoice(Currency currency) : Component
{
    const int MostInARow = 3;

    static readonly SoundTable names = SoundTable.Named("ShoppingGame.AudioManager.Items");
    static readonly SoundTable numbers = SoundTable.Named("ShoppingGame.AudioManager.Prices");

    readonly SoundSource voice = new();
    Routine? saying;
    Routine? waiting;
    (string? Kind, int? Amount) aside;
    int inARow;

    public static Asset[] Needs => [names, numbers];

    public bool IsSpeaking => saying is { IsRunning: true };

    public bool HasMoreToSay => IsSpeaking || waiting is { IsRunning: true };

    /// <summary>In place of what it was saying.</summary>
    public Beat Say(string? kind, int? amount = null)
    {
        saying?.Stop();
        var mine = saying = StartRoutine(Saying(kind, amount));
        return Wait.While(() => mine.IsRunning);
    }

    public void Hush()
    {
        waiting?.Stop();
        saying?.Stop();
        voice.Stop();
    }

    /// <summary>The same for what the child touches: while somebody else speaks, it goes on listening.</summary>
    public void SayAside(string? kind, int? amount = null)
    {
        if (Ducking.IsAnyoneHeard(except: voice))
            return;
        (aside, inARow) = ((kind, amount), aside == (kind, amount) ? inARow + 1 : 1);
        // Who touches a thing again and again has heard what it is called.
        if (inARow <= MostInARow)
            Say(kind, amount);
    }

    /// <summary>As soon as nobody else speaks. What waits gives way to what comes after it.</summary>
    public void SayNext(string? kind, int? amount = null)
    {
        waiting?.Stop();
        waiting = StartRoutine(Waiting());

        Story Waiting()
        {
            yield return Wait.While(() => IsSpeaking || Ducking.IsAnyoneHeard());
            Say(kind, amount);
        }
    }

    protected override void OnCreated() => Object.Add(voice);

    Story Saying(string? kind, int? amount)
    {
        if (kind != null && names.Find(kind) is { } name)
            yield return voice.Play(name);
        if (amount is not { } sum)
            yield break;
        var whole = sum / Amount.One;
        if (whole > 0)
        {
            yield return voice.Play(numbers[$"{whole}"]);
            yield return voice.Play(numbers[$"{currency.Name} {(whole == 1 ? "one" : "more")}"]);
        }
        if (sum % Amount.One == 0)
            yield break;
        yield return voice.Play(numbers["50"]);
        yield return voice.Play(numbers[$"{currency.Name} parts"]);
    }
}
