namespace Corvanta.Services.RateUs;

/// <summary>Remembers how often the rating prompt has shown itself.</summary>
public interface IRateUsDataService
{
    void UpdateDisplayedCounter(int value);
}
